/*
 * Shows the week card without a list of rows: its benefits stand in three fixed labels, filled
 * once at setup. Drawing, buying and the rest come from CardTabUI, which works on weekCard.
 */
import { SN } from '../../boot/SN';
import { setGrey } from '../../common/uiTouch';
import type { Label, Parts } from '../../platform/ui/controls';
import { FuliUtil } from '../fuli/FuliUtil';
import { type Card, weekCard } from './cards';
import { CardTabUI } from './CardTabUI';

/** The week card of mini-game builds. */
export class SubFuliWeekCardUI extends CardTabUI {
  readonly pskinName = 'subFuliWeekCardUISkin';
  declare descLabelList: Parts<Label, 3>;
  /** The caption of the time that is left. */
  declare timeTitleLabel: Label;
  protected readonly card: Card = weekCard;

  protected cardRows(): undefined {}
  protected override initCommon(): void {
    super.initCommon();
    this.timeTitleLabel.text = `${SN.GS('limit_time')} : `;
    setGrey(this.hasDrawImg, true);
    const details = FuliUtil.weekCardType2Detail();
    // A label without a matching detail is emptied, so fewer than three details do no harm.
    this.descLabelList.forEach((label, i) => (label.htmlText = details[i] ? SN.GS(details[i]) : ''));
  }
  protected override showsTime(): boolean {
    // Once the card has run out, no time is shown.
    return this.card.held();
  }
}

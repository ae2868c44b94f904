import { SN } from '../../boot/SN';
import { setGrey } from '../../common/uiTouch';
import type { Label } from '../../platform/ui/controls';
import { FuliUtil } from '../fuli/FuliUtil';
import { type Card, weekCard } from './cards';
import { CardTabUI } from './CardTabUI';

/** The week card of mini-game builds. */
export class SubFuliWeekCardUI extends CardTabUI {
  readonly pskinName = 'subFuliWeekCardUISkin';
  declare descLabel1: Label;
  declare descLabel2: Label;
  declare descLabel3: Label;
  /** Before the time that is left. */
  declare timeTitleLabel: Label;
  protected readonly card: Card = weekCard;

  protected cardRows(): undefined {}
  protected override initCommon(): void {
    super.initCommon();
    this.timeTitleLabel.text = `${SN.GS('limit_time')} : `;
    setGrey(this.hasDrawImg, true);
    const details = FuliUtil.weekCardType2Detail();
    this.numbered(this.descLabel1).forEach((label, i) => (label.htmlText = details[i] ? SN.GS(details[i]) : ''));
  }
  protected override showsTime(): boolean {
    return this.card.held();
  }
}

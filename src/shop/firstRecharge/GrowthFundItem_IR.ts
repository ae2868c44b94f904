/*
 * Draws one level of a growth fund and claims its gold. Everything specific to a fund, such as its
 * levels, rewards, state and claim message, comes through the fund field, so a subclass can show
 * another fund by replacing it. The entry's order affects just the look of the row.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { followLabel } from '../../common/uiLayout';
import { setGrey } from '../../common/uiTouch';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { fundState, type GrowthFund, isFundReady, openingFund } from './growthFund';

export interface GrowthFundEntry {
  id: number;
  /** The place in the list, from 0. */
  order: number;
}
/** The amounts of striped rows, and of the others. */
const STRIPED = 0x9c3f00;
const PLAIN = 0x6b3f1d;

export class GrowthFundItem_IR extends PanelRow<GrowthFundEntry> {
  declare stripeImg: Image;
  declare levelLabel: Label;
  /** The words that follow the level. */
  declare backLabel: Label;
  declare goldLabel: Label;
  declare goldbindLabel: Label;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;
  protected readonly fund: GrowthFund = openingFund;

  protected override onUIComplete(): void {
    this.bindTap(this.drawBtn, () => this.draw());
  }
  override dataChanged(): void {
    const { id, order } = this.data;
    // Takes the amounts from the first two rewards: [[1, 500], [2, 300]] gives gold 500 and bound
    // 300. The defaults make a missing reward count as 0 instead of throwing.
    const [[, gold = 0] = [], [, bound = 0] = []] = this.fund.reward(id);
    // Rows 0, 2, 4 have the stripe image and the matching text colour; odd rows have neither.
    this.stripeImg.source = order % 2 ? '' : '134neirongdi';
    this.goldLabel.textColor = this.goldbindLabel.textColor = order % 2 ? PLAIN : STRIPED;
    this.levelLabel.text = `${this.fund.level(id) ?? ''} ${SN.GS('ji')}，`;
    followLabel(this.levelLabel, this.backLabel);
    this.goldLabel.text = String(gold);
    this.goldbindLabel.text = String(bound);
    this.refreshClaim();
  }
  private refreshClaim(): void {
    const { fund, data } = this;
    const state = fundState(fund, data.id);
    const taken = fund.isBought() && state === 'taken';
    show(taken, this.hasDrawImg);
    show(!taken, this.drawBtn);
    show(isFundReady(fund, data.id), this.dotImg);
    setGrey(this.drawBtn, state === 'locked');
    // Only a locked level blocks the tap. A level that is reached stays tappable before the fund
    // is bought, so that draw can tell the player to invest.
    this.drawBtn.touchEnabled = state !== 'locked';
  }

  private draw(): void {
    // isBought is called detached from the fund, so an implementation must not rely on this.
    const { activityId, claim, isBought } = this.fund;
    if (isBought()) this.requestOnce(claim, { activityId, cfgId: this.data.id });
    else SN.AMTK('not_invest');
  }
}

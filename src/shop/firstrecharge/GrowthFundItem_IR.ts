/*
 * Draws one row of the growth fund list and lets the player claim its reward. dataChanged fills
 * the texts from GrowthFundCfg and ends in refreshClaim, which derives the claimed mark, the
 * button and the badge from fundState and the purchase flag. A tap runs draw, which sends the
 * claim and hands over refreshClaim as the callback, so the row keeps no claim state of its own.
 */
import { KaifuActivityMgr } from '../../activity/kaifu/KaifuActivityMgr';
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { followLabel } from '../../common/uiLayout';
import { setGrey } from '../../common/uiTouch';
import { Activity_KaifuGrowthFund } from '../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet } from '../../ids/netMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { fundState, isFundReady } from './growthFund';
import { GrowthFundCfg } from './GrowthFundCfg';

export interface GrowthFundEntry {
  id: number;
  /** The place in the list, from 0. */
  order: number;
}
/** The amounts of striped rows, and of the others. */
const [STRIPED, PLAIN] = [0x9c3f00, 0x6b3f1d];

export class GrowthFundItem_IR extends PanelRow<GrowthFundEntry> {
  declare stripeImg: Image;
  declare levelLabel: Label;
  /** What follows the level. */
  declare backLabel: Label;
  declare goldLabel: Label;
  declare goldbindLabel: Label;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.drawBtn, () => this.draw());
  }
  override dataChanged(): void {
    const { id, order } = this.data;
    // The amount is the second element of a reward: the first reward gives gold, the second bound.
    // A reward that is absent counts as 0.
    const [[, gold = 0] = [], [, bound = 0] = []] = GrowthFundCfg.ins().getReward(id);
    this.stripeImg.source = order % 2 ? '' : '134neirongdi';
    this.goldLabel.textColor = this.goldbindLabel.textColor = order % 2 ? PLAIN : STRIPED;
    this.levelLabel.text = `${GrowthFundCfg.ins().getLv(id) ?? ''} ${SN.GS('ji')}，`;
    followLabel(this.levelLabel, this.backLabel);
    this.goldLabel.text = String(gold);
    this.goldbindLabel.text = String(bound);
    this.refreshClaim();
  }
  private refreshClaim(): void {
    const { id } = this.data;
    // fundState ignores the purchase, so a reached row stays tappable without the fund and draw
    // can answer with not_invest.
    const reached = fundState(id) !== 'locked';
    const taken = KaifuActivityMgr.ins().getIsInvested() && fundState(id) === 'taken';
    show(taken, this.hasDrawImg);
    show(!taken, this.drawBtn);
    show(isFundReady(id), this.dotImg);
    setGrey(this.drawBtn, !reached);
    this.drawBtn.touchEnabled = reached;
  }

  private draw(): void {
    if (!KaifuActivityMgr.ins().getIsInvested()) return SN.AMTK('not_invest');
    // Blocks a second tap while the claim is under way; refreshClaim sets the touch again from the
    // state.
    this.drawBtn.touchEnabled = false;
    const claim = { activityId: Activity_KaifuGrowthFund, cfgId: this.data.id };
    this.requestMsg(NetMsg_KAIFUACTIVITY_KaifuActivityGet, claim, undefined, () => this.refreshClaim());
  }
}

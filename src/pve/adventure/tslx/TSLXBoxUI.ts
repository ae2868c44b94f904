/*
 * Sells the openings of one box and lists what the latest of them held. The stage is read once,
 * when the panel is created, so price and request keep to the same box even if the role's current
 * stage changes. An opening is paid for and requested, its reply leaves the gains in TSLXMgr, and
 * the callback then counts it and redraws.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { NetMsg_TSLX_TslxOpenBox } from '../../../ids/netMessages';
import type { Button, Group, Label, Scroller } from '../../../platform/ui/controls';
import { GainTipsNty2Reward } from '../../../role/GainReward';
import { payGold } from '../../../shop/pay';
import { TSLXBoxGetReward_IR } from './TSLXBoxGetReward_IR';
import { TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';

/** A treasure box: it can be opened several times, each time for more gold. */
export class TSLXBoxUI extends PanelUILayer {
  readonly pskinName = 'TSLXBoxUISkin';
  declare bgComp: BgComp;
  declare guanqiaLabel: Label;
  declare displayScroller: Scroller;
  declare gainGrp: Group;
  declare gainScroller: Scroller;
  declare timesLabel: Label;
  declare costGrp: Group;
  declare costLabel: Label;
  declare openBtn: Button;
  private readonly stage = TSLXMgr.ins().getCurGuanqiaId();
  /**
   * Counts the openings made in this panel, from 0; price, counter and button all follow from it.
   */
  private opened = 0;

  protected override initCommon(): void {
    const cfg = TSLXCfg.ins();
    this.bindFrame(this.bgComp);
    this.bindTap(this.openBtn, () => this.open());
    this.guanqiaLabel.text = SN.GS('di') + this.stage + SN.GS('guan');
    rewardStrip(this.displayScroller, cfg.getBoxDisplayRewards(cfg.getRewardBoxId(this.stage)), { irsn: 'reward_item21', gap: 8 });
  }
  /**
   * The price of the next opening, not of the last: with none made it asks for the first. A price
   * of 0 is shown as free.
   */
  private get cost(): number {
    return TSLXCfg.ins().getRewardBoxCost(this.opened + 1, this.stage);
  }
  protected override refresh(): void {
    const max = TSLXCfg.ins().getRewardBoxMaxOpenTimes();
    this.timesLabel.text = `${this.opened}/${max}`;
    tapMeans(this.openBtn, this.cost);
    this.openBtn.enabled = this.opened < max;
    this.costGrp.visible = this.openBtn.enabled;
    this.costLabel.text = this.cost > 0 ? String(this.cost) : SN.GS('mianfei');
    this.gainGrp.visible = this.opened > 0;
    this.showGains();
  }
  private showGains(): void {
    // TSLXMgr keeps the gains after a panel has closed, so they are passed over until this panel
    // has opened its box once; otherwise those of an earlier box could appear.
    const gains = this.opened ? TSLXMgr.ins().getGainTipsInfo() : null;
    const rewards = gains ? BattleUtil.BattleReward2RewardList(GainTipsNty2Reward(gains)) : [];
    rewardStrip(this.gainScroller, rewards, { ir: TSLXBoxGetReward_IR, irsn: 'tslx_boxrewarditem', gap: 8 });
  }
  private open(): void {
    const opened = (): void => {
      this.opened++;
      this.refresh();
    };
    // The count grows in the request's callback and not at the tap, so a payment that is declined
    // leaves counter and price as they were.
    payGold(this.cost, () => this.requestOnce(NetMsg_TSLX_TslxOpenBox, { guanqiaId: this.stage }, opened));
  }
}

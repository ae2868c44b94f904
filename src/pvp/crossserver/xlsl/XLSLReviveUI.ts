import { PanelUILayer } from '../../../app/PanelUILayer';
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { toRewards } from '../../../common/event/EventResultUI';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { CommonRewardItem1_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { NetMsg_XLSL_KFXiuluoRevive, NetMsg_XLSL_onKFXiuluoReviveInfoNty } from '../../../ids/netMessages';
import { Scene_XLSL1 } from '../../../ids/scenes';
import type { Button, Label, Scroller } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';
import { intoScene } from '../../../task/play/playActivities';
import { XLSLMgr } from './XLSLMgr';

/** Seconds in which a revival is offered. */
const DECIDE = 5;

/** A chest that the death has cost. */
export class XLSLReviveItem_IR extends CommonRewardItem1_IR {}

/** Dead on the second map: the role pays, or goes back to the first one. */
export class XLSLReviveUI extends PanelUILayer {
  readonly pskinName = 'xlslReviveUISkin';
  protected override readonly redrawsOn = [NetMsg_XLSL_onKFXiuluoReviveInfoNty];
  declare goldLabel: Label;
  declare timeLabel: Label;
  declare rewardScroller: Scroller;
  declare notBoxsLabel: Label;
  declare reviveBtn: Button;
  private remaining = DECIDE;

  protected override initCommon(): void {
    const cost = GlobalUtil.ins().getPrice('xlsl_revive_cost');
    this.goldLabel.text = String(cost ?? '');
    this.bindTap(this.reviveBtn, () => payGold(cost, () => this.revive()));
    this.showLeft();
  }
  /** The role can be seen dead before the server tells what that has cost. */
  protected override refresh(): void {
    const lost = toRewards(XLSLMgr.ins().getLostBoxs());
    rewardStrip(this.rewardScroller, lost, { ir: XLSLReviveItem_IR, irsn: 'reward_item19', gap: 10, centre: [5, 84, 10] });
    this.notBoxsLabel.visible = !lost.length;
  }
  private revive(): void {
    this.close();
    requestOnce(NetMsg_XLSL_KFXiuluoRevive, undefined);
  }

  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.closed) return;
    this.remaining = Math.max(this.remaining - dt, 0);
    this.showLeft();
    if (this.remaining > 0) return;
    this.close();
    intoScene(Scene_XLSL1)();
  }
  private showLeft(): void {
    this.timeLabel.text = String(Math.floor(this.remaining));
  }
}

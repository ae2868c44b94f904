/*
 * Sets out what real money buys as one list of rows, with the way to the next VIP level and the
 * buttons of two offers around it. Setup binds the buttons, builds the list from the scroller and
 * keeps it. Each message in `openChanges` has that same list filled again, with its renderer and
 * ids chosen afresh, before the rest is redrawn. A plain `refresh` keeps the ids and only has the
 * rows draw themselves again.
 */
import { openChanges } from '../../activity/base/CommonActivityHubUI';
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { show } from '../../common/item/cellParts';
import { openPanel } from '../../common/openPanel';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { Panel_FirstRecharge, Panel_FiveTimesRechargeUI, Panel_VipUI } from '../../ids/panels';
import { ArrayCollection, type Button, type Group, type Label, type List, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { isFirstRechargeOffered } from '../firstRecharge/offers';
import { isFiveTimesOffered } from './fiveTimes';
import { RechargeItem_IR } from './RechargeItem_IR';
import { RechargeMostone_IR } from './RechargeMostone_IR';
import { RechargeMostoneCfg } from './RechargeMostoneCfg';
import { RechargeMostoneMgr } from './RechargeMostoneMgr';
import { VipUtil } from './VipUtil';
import { showWayToVip } from './wayToVip';

/** Gold and cards for real money. While stones come with the gold, its rows tell how many. */
export class RechargeUI extends PanelUILayer {
  readonly pskinName = 'rechargeUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_PLAYER_onVipChange,
    Net.NetMsg_RECHARGE_FiveTimesFstRechargeRwd,
  ];
  declare bgComp: BgComp;
  declare vipLabel: Label;
  declare vipBar: ProgressBar;
  declare nextGrp: Group;
  declare nextTipLabel: Label;
  declare vipBtn: Button;
  declare fiveTimesBtn: Button;
  /** Rewards for all that the role has recharged. */
  declare firstBtn: Button;
  /** Says that the first purchase brings more than the rows tell. */
  declare firstTimeLabel?: Label;
  declare itemScroller: Scroller;
  private readonly tiers = new ArrayCollection<{ id: number }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindPanel(this.fiveTimesBtn, Panel_FiveTimesRechargeUI);
    this.bindPanel(this.firstBtn, Panel_FirstRecharge);
    this.bindTap(this.vipBtn, () => {
      // The VIP panel gets `from_recharge`, by which its return button leads back to this one.
      this.close();
      openPanel(Panel_VipUI, { from_recharge: true });
    });
    const list = this.initTiers(this.itemScroller);
    const renew = (): void => {
      this.initTiers(list); // what comes with the gold may have ended
      this.refresh();
    };
    for (const id of openChanges) this.addNetMsgHdlr(id, renew);
  }
  private initTiers(place: List | Scroller): List {
    // Renderer, skin and ids all hang on this one array, since the ids come from different configs
    // and a row can read only its own kind. When the stones are open but have no ids, the ordinary
    // products are listed.
    const stones = RechargeMostoneMgr.ins().isOpen() ? RechargeMostoneCfg.ins().getAllIds() : [];
    if (stones.length) RechargeMostoneMgr.ins().setIsOnce();
    const look = stones.length ? { ir: RechargeMostone_IR, irsn: 'recharge_mostoneitem' } : { ir: RechargeItem_IR, irsn: 'recharge_item01' };
    const list = this.bindList(place, { dp: this.tiers, ...look });
    this.tiers.source = (stones.length ? stones : VipUtil.getShownRechargeIds()).map((id) => ({ id }));
    return list;
  }
  protected override regDots(): void {
    this.regDot(Badge.Vip, this.vipBtn);
    this.regDot(Badge.FiveTimesRecharge, this.fiveTimesBtn);
    this.regDot(Badge.FirstRecharge, this.firstBtn);
  }
  protected override refresh(): void {
    showWayToVip(this);
    this.fiveTimesBtn.visible = isFiveTimesOffered();
    // The label goes once the first purchase has used up the offer, while the button above stays
    // until the reward is taken too.
    show(VipUtil.canFiveTimesRecharge(), this.firstTimeLabel);
    this.firstBtn.visible = isFirstRechargeOffered();
    this.tiers.refresh();
  }
}

/*
 * Shows one VIP level at a time: its privileges, its reward and the state of that reward, beside
 * the role's own way to the next level. `vipSel` is the state that all of it hangs on; the arrows
 * change it and call `refresh`, which draws everything from it again. Claiming only sends a
 * request, and the button changes when the server's push brings a redraw. The panel can be left
 * for good or back to the recharge panel it was opened from.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { showClaim } from '../../common/claim/showClaim';
import { CommonRewardItem2_DCBG_IR } from '../../common/item/rewardCells';
import { rewardStrip } from '../../common/item/rewardStrip';
import { openPanel } from '../../common/openPanel';
import * as Net from '../../ids/netMessages';
import { Panel_Recharge } from '../../ids/panels';
import { clamp } from '../../platform/math';
import { ArrayCollection, type Button, type Group, type Image, type Label, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeMgr } from './RechargeMgr';
import { RechargeVipCfg } from './RechargeVipCfg';
import { type Privilege, VipPrivilege_IR } from './VipPrivilege_IR';
import { VipPrivilegeCfg } from './VipPrivilegeCfg';
import { VipUtil } from './VipUtil';
import { canRecharge, showWayToVip } from './wayToVip';

/** Cells that are seen at once, their width, and how far apart they stand. */
const REWARDS = { irsn: 'reward_item04', gap: 10, centre: [5, 84, 10] } as const;

/** What each VIP level may do, and its one reward. */
export class VipUI extends PanelUILayer<{ vipSel?: number; from_recharge?: boolean } | undefined> {
  readonly pskinName = 'vipUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_PLAYER_onVipChange, Net.NetMsg_RECHARGE_onVipRewardNty, Net.NetMsg_RECHARGE_RechargeRmbNty];
  declare closeBtn: Button;
  declare returnBtn: Button;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare lvImg: Image;
  declare titleImg: Image;
  declare descImg: Image;
  declare privilegeScroller: Scroller;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;
  declare vipLabel: Label;
  declare vipBar: ProgressBar;
  declare nextGrp: Group;
  declare nextTipLabel: Label;
  declare nextVipLabel: Label;
  declare nextVipImg: Image;
  declare rechargeBtn: Button;
  /**
   * The level being looked at, not the role's own. It runs from 1 to the highest level in the
   * table.
   */
  private vipSel = 1;
  private readonly privileges = new ArrayCollection<Privilege>();

  protected override initCommon(): void {
    // A `vipSel` of 0 counts as none given, so the panel then picks the level itself. The upper
    // bound holds for a level that was handed in as well.
    this.vipSel = Math.min(this.data?.vipSel || firstSelected(), RechargeVipCfg.ins().getMaxVip());
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.returnBtn, () => this.leave());
    this.bindTap(this.rechargeBtn, () => this.goToRecharge());
    this.bindTap(this.drawBtn, () => this.draw());
    this.initArrows();
    this.rechargeBtn.visible = canRecharge();
    const layout = new VerticalLayout({ gap: 0, paddingTop: 12, paddingLeft: 10 });
    this.bindList(this.privilegeScroller, { dp: this.privileges, ir: VipPrivilege_IR, irsn: 'vip_privilegelist01', layout });
    this.privilegeScroller.scrollPolicyH = this.rewardScroller.scrollPolicyV = 'off';
  }
  private initArrows(): void {
    [this.preBtn, this.nextBtn].forEach((arrow, i) => {
      this.addDotImg(arrow, -10, 0);
      // The first arrow steps down and the second up; `select` keeps the result in range.
      this.bindTap(arrow, () => this.select(this.vipSel + (i ? 1 : -1)));
    });
  }
  private select(vipLv: number): void {
    this.vipSel = clamp(vipLv, 1, RechargeVipCfg.ins().getMaxVip());
    this.refresh();
  }

  protected override refresh(): void {
    const max = RechargeVipCfg.ins().getMaxVip();
    this.preBtn.visible = this.vipSel > 1;
    this.nextBtn.visible = this.vipSel < max;
    this.refreshLevel();
    this.refreshReward();
    showWayToVip(this);
    // Looks for a reward to claim on the levels from `from` to `to`, both included. At either end
    // of the levels the range is empty, as with 1 to 0, and the answer is false.
    const waits = (from: number, to: number): boolean => {
      for (let lv = from; lv <= to; lv++) if (RechargeMgr.ins().canDrawVipReward(lv)) return true;
      return false;
    };
    this.switchDotImg(this.preBtn, waits(1, this.vipSel - 1));
    this.switchDotImg(this.nextBtn, waits(this.vipSel + 1, max));
  }
  private refreshLevel(): void {
    const cfg = RechargeVipCfg.ins();
    const privileges = VipPrivilegeCfg.ins();
    this.lvImg.source = cfg.getLvImgUrl(this.vipSel);
    this.titleImg.source = cfg.getTitleImgUrl(this.vipSel);
    this.descImg.source = cfg.getDescImgUrl(this.vipSel);
    const listed = privileges.getPrivilegeIds().filter((id) => !privileges.isInvisible(id));
    const all = listed.map((id) => ({ id, value: privileges.getPrivilegeParam(id, this.vipSel) }));
    // A value of 0 means that this level lacks the privilege, so its row is left out.
    this.privileges.source = all.filter(({ value }) => value > 0);
  }
  private refreshReward(): void {
    const lv = this.vipSel;
    const taken = RechargeMgr.ins().hasVipRewardDraw(lv);
    const state = taken ? 'taken' : RechargeMgr.ins().canDrawVipReward(lv) ? 'ready' : 'locked';
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, dot: this.dotImg }, state);
    // The button is seen for a claimable reward alone; a locked one shows neither the button nor
    // the taken mark.
    this.drawBtn.visible = state === 'ready';
    rewardStrip(this.rewardScroller, RechargeVipCfg.ins().getReward(lv), { ...REWARDS, ir: CommonRewardItem2_DCBG_IR });
  }

  /** The push with what is taken draws the panel again. */
  private draw(): void {
    // While an answer is outstanding, further taps send nothing; a refusal lets the player ask
    // again.
    this.requestOnce(Net.NetMsg_RECHARGE_VipReward, { id: this.vipSel });
  }
  /**
   * Unlike the close button, this returns to the recharge panel if the player came from there.
   */
  private leave(): void {
    this.close();
    if (this.data?.from_recharge) openPanel(Panel_Recharge);
  }
  private goToRecharge(): void {
    this.close();
    VipUtil.openRechargeUI();
  }
}

/** A reward that waits, else what comes next. */
function firstSelected(): number {
  // With six levels, a role at level 0 gets 1 and a role at level 6 gets min(7, 6) = 6. The lowest
  // claimable level goes before that; it is 0 when nothing waits.
  const next = Math.min(RoleMgr.ins().getVip() + 1, RechargeVipCfg.ins().getMaxVip());
  return RechargeMgr.ins().getCanDrawMinVip() || Math.max(next, 1);
}

/*
 * Draws the page of three stages that holds the current one, the role's star counts and buffs, and
 * the reset button with its price. What it shows is read from TSLXMgr, which the server's messages
 * fill, and from the tables in TSLXCfg; nothing is counted here. A tap on the current stage opens
 * the panel for its kind, while resets and sweeps pass their own checks first. A sweep leaves the
 * buff stages it will pass in the static `buffData` before the settings panel opens.
 */
import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { SN } from '../../../boot/SN';
import { confirm } from '../../../common/tip/confirm';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Privilege_TSLXReset } from '../../../ids/privileges';
import { RankType_TSLX } from '../../../ids/rankTypes';
import { Sound_BtnTap } from '../../../ids/sounds';
import { Ev_Tap } from '../../../platform/events';
import { keepStaticsOfRole } from '../../../platform/single';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { hasGold, type Sale, sellWhile } from '../../../shop/pay';
import { RechargeVipCfg } from '../../../shop/recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from '../../../shop/recharge/VipPrivilegeCfg';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { buffLines } from './buffLines';
import { sweptBuffStages } from './sweep';
import { type BuffData, TSLXBuffUI } from './TSLXBuffUI';
import { Stage_Buff, Stage_Monster, Stage_Player, Stage_Recovery, TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';
import { ShopTab_TSLX } from './TSLXShopUI';
import type { TSLXStageCell } from './TSLXStageCell';
import { TSLXUtil } from './TSLXUtil';

/**
 * Has to equal the number of cells in `stageCompList`: a different value would make pages overlap
 * or leave stages out.
 */
const PER_PAGE = 3;
/** Pixels between a number of stars and the star. */
const STAR_GAP = 3;
/**
 * Stage_Box has no entry: `onStageTab` falls back to the box panel for a kind that is not listed
 * here, and so also for type 0, which TSLXCfg gives for a stage without a type.
 */
const panelOfKind: Readonly<Record<number, number>> = {
  [Stage_Monster]: Panel.Panel_TSLXMonsterUI,
  [Stage_Buff]: Panel.Panel_TSLXBuffUI,
  [Stage_Player]: Panel.Panel_TSLXPlayer,
  [Stage_Recovery]: Panel.Panel_TSLXRecoveryUI,
};

/** The tower above the clouds: the next stages, and what the role has gained on the way. */
export class SubTSLXUI extends PanelUILayer {
  /** The buff stages that a sweep passes, until the player has chosen there. */
  static buffData: BuffData | null = null;
  readonly pskinName = 'subTSLXUISkin';
  /**
   * After these messages the stage, the stars, the buffs or the reset count in TSLXMgr may differ
   * from what is drawn.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_TSLX_TslxResetGuqnqia,
    Net.NetMsg_DUNGEON_DungeonCleanout,
    Net.NetMsg_TSLX_TslxBuyBuff,
    Net.NetMsg_TSLX_TslxOpenBox,
    Net.NetMsg_TSLX_onTslxUserInfoNty,
    Net.NetMsg_TSLX_onTslxImageInfoNty,
  ];
  declare stageCompList: Parts<TSLXStageCell, 3>;
  declare maxStarLabel: Label;
  declare maxStarImg: Image;
  declare curMaxStarLabel: Label;
  declare curMaxStarImg: Image;
  declare curStarLabel: Label;
  declare curStarImg: Image;
  declare buffLabel: Label;
  declare shopBtn: Button;
  declare rankBtn: Button;
  declare resetBtn: Button;
  declare resetCostGrp: Group;
  declare resetCostLabel: Label;
  declare freeLabel: Label;
  declare sweepBtn: Button;
  declare teamBtn: Button;
  private readonly mgr = TSLXMgr.ins();
  private readonly cfg = TSLXCfg.ins();

  protected override initCommon(): void {
    this.bindPanel(this.shopBtn, Panel.Panel_TSLXShopUI, { tabType: ShopTab_TSLX });
    this.bindPanel(this.rankBtn, Panel.Panel_DungeonRankUI, { rankType: RankType_TSLX });
    this.bindPanel(this.teamBtn, Panel.Panel_TSLXTeamUI);
    this.bindTap(this.resetBtn, () => sellWhile(this, () => this.nextReset()));
    this.bindTap(this.sweepBtn, () => this.onSweepBtnTab());
    this.requestMsg(Net.NetMsg_TSLX_TslxViewTeam, undefined);
    this.stageCompList.forEach((cell, i) =>
      cell.on(Ev_Tap, () => {
        SN.playEffect(Sound_BtnTap);
        // `pageStart` is read at the tap and not when the handler is bound, so the same three
        // handlers stay right when the role moves on to another page. `i` counts from 0 and stages
        // from 1, hence the 1.
        this.onStageTab(this.pageStart + i + 1);
      }),
    );
  }
  /** The stage before the page, of three stages, that has the current one. */
  private get pageStart(): number {
    // The current stage is held between 1 and the last one, then made to count from 0. Stage 7
    // gives 6, and the page shows 7 to 9; stage 6 gives 5, less its remainder of 2 is 3, and the
    // page shows 4 to 6. A current stage of 0, as before any user info has come, gives the first
    // page, and one past the top gives the last page.
    const before = Math.max(Math.min(this.mgr.getCurGuanqiaId(), this.cfg.getMaxGuanqiaId()) - 1, 0);
    return before - (before % PER_PAGE);
  }
  private onStageTab(stage: number): void {
    const current = this.mgr.getCurGuanqiaId();
    // Passed stages, a finished tower and a current stage of 0 ignore the tap without a word; only
    // a stage still ahead gets the tip that it is locked.
    if (TSLXUtil.isFinished() || stage < current || !current) return;
    if (stage > current) SN.AMTK('tslx_guanqia_lock_tip');
    else openPanel(panelOfKind[this.cfg.getGuanqiaType(stage)] ?? Panel.Panel_TSLXBox);
  }

  protected override refresh(): void {
    this.refreshStages();
    this.refreshBuffs();
    this.refreshResetGrp();
  }
  private refreshStages(): void {
    const top = this.cfg.getMaxGuanqiaId();
    const current = this.mgr.getCurGuanqiaId();
    const allPassed = TSLXUtil.isFinished();
    this.stageCompList.forEach((cell, i) => {
      const stage = this.pageStart + i + 1;
      // The last page can have fewer stages than cells. With 31 stages it begins after 30, so only
      // the first cell is used, and the others are hidden without being given a stage that has no
      // row.
      cell.visible = stage <= top;
      // With stage 5 as the current one, 4 is passed, 5 waits and is selected, and 6 only waits.
      // Once the tower is finished every stage counts as passed and none is selected, whatever the
      // current stage says.
      if (cell.visible)
        cell.show(stage, { waits: !allPassed && stage >= current, passed: allPassed || stage < current, sel: !allPassed && stage === current });
    });
  }
  private refreshBuffs(): void {
    const { mgr } = this;
    for (const [label, img, count] of [
      [this.maxStarLabel, this.maxStarImg, mgr.getMaxStar()],
      [this.curMaxStarLabel, this.curMaxStarImg, mgr.getCurMaxStar()],
      [this.curStarLabel, this.curStarImg, mgr.getCurStar()],
    ] as const) {
      label.text = String(count);
      UIUtil.followLabel(label, img, STAR_GAP);
    }
    // TSLXMgr holds only the ids of the buffs; the type and the value of each are looked up here,
    // in the form that `buffLines` takes.
    const buffs = mgr
      .getRoleBuffs()
      .map((id) => ({ type: ActivityBuffCfg.ins().getPlayerHurtBuffType(id), val: TSLXUtil.getActivityBuffAttrVal(id) }));
    this.buffLabel.htmlText = buffLines(buffs).join('\n');
  }
  /** The highest VIP level could still reset it so often. */
  private refreshResetGrp(): void {
    const shown = this.mgr.getResetBtnVisible();
    const used = this.mgr.getResetCount();
    // This is the allowance of the highest VIP level, not the role's own, which `nextReset`
    // checks. A role that has used up its own resets therefore still sees the price, and learns of
    // the limit when it taps.
    const allowed = VipPrivilegeCfg.ins().getPrivilegeParam(Privilege_TSLXReset, RechargeVipCfg.ins().getMaxVip());
    this.resetBtn.visible = shown;
    this.freeLabel.visible = shown && used === 0;
    // Before the first reset the free label stands in place of the price. With 2 resets used and 5
    // allowed, the price of the third is shown; with 5 used, neither label nor price is left.
    this.resetCostGrp.visible = shown && used > 0 && used < allowed;
    this.resetCostLabel.text = String(this.cfg.getResetCost(used + 1) ?? '');
  }

  /**
   * Works out the next reset from the present count, and returns the sale to be confirmed, or
   * nothing once it has told the player why there is none. The allowance is checked before the
   * gold, so that nobody is sent to buy gold for a reset that they may not have.
   */
  private nextReset(): Sale | void {
    const used = this.mgr.getResetCount();
    const allowed = VipUtil.getPrivilegeParam(Privilege_TSLXReset);
    if (used >= allowed) return this.tellNoReset(allowed);
    const price = this.cfg.getResetCost(used + 1);
    if (!hasGold(price)) return VipUtil.openGoldNotEnougthTip();
    // The first reset is asked about with the text for a free one, the later ones with their price
    // put in for GOLD.
    const ask = used ? SN.GS('tslx_gold_reset_tip').replace('GOLD', String(price)) : SN.GS('tslx_free_reset_tip');
    return { ask, price, send: () => this.requestOnce(Net.NetMsg_TSLX_TslxResetGuqnqia, undefined, () => this.refreshResetGrp()) };
  }
  /** Says that no reset is left. On the day on which the role finds the tower it has one less. */
  private tellNoReset(allowed: number): void {
    // The comparison counts as 1 when true: an allowance of 3 is told as 2 on that first day, and
    // as 3 on any other.
    const isFirstDay = this.mgr.getSysFirstOpenDay() === KaifuActivityMgr.ins().getOpenServerDays();
    confirm({ msg: SN.GS('tslx_reset_count_max_tip').replace('NUM', String(allowed - Number(isFirstDay))) });
  }
  private onSweepBtnTab(): void {
    const current = this.mgr.getCurGuanqiaId();
    // A sweep needs a current stage that is not beyond the last one it may reach, and that is not
    // the highest ever passed. If a sweep reaches stage 10 and the record is 12, it can start from
    // 8 or 10, but not from 11.
    if (current > this.mgr.getCleanUpGuanqiaId() || current === this.mgr.getMaxGuanqiaId()) return SN.AMTK('tslx_no_sweep_count_tip');
    const stages = sweptBuffStages();
    // Has to be set before the panel opens, so that the stages are already there for whatever
    // reads them.
    SubTSLXUI.buffData = TSLXBuffUI.genTipData(current, stages, stages.length);
    openPanel(Panel.Panel_TSLXSweepSettingUI);
  }

  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, ({ fight_type }) => {
      // The battle message comes for other kinds of fights too; only those of the tower change
      // what is drawn here.
      if (fight_type === FightType_TSLX) this.refresh();
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.TSLXShop, this.shopBtn);
    this.regDot(Badge.TSLXReset, this.resetBtn);
    this.regDot(Badge.TSLXTeam, this.teamBtn);
  }
}
// `buffData` outlives the panel and belongs to one role, which is why the class is registered
// here.
keepStaticsOfRole(SubTSLXUI);

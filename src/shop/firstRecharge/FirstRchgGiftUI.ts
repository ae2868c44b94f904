/*
 * Shows the gift of a chosen day and lets the player claim it, or lists the recharges that start
 * the gifts while none has been made. The selected day is the state that the drawing hangs on: the
 * day buttons change it, rewardId turns it into a table row, and refresh draws everything from
 * that row. Progress lives in RechargeMgr, and the gift push redraws the panel after a claim.
 */
import { SubLayer_FiveTimesRchgTips } from '../../hud/values';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { loadCommonItemTip } from '../../common/item/uiItemTip';
import { showcase } from '../../common/model/showcase';
import { Activity_KaifuFirstRechargeGift } from '../../ids/activities';
import { LocalMsg_MainBattleUI_CloseFiveTimesRchgTips } from '../../ids/localMessages';
import { NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_RECHARGE_FirstRechargeGiftNty } from '../../ids/netMessages';
import type { SceneNode } from '../../platform/SceneNode';
import { ArrayCollection, type Button, type Group, type Image, type Parts, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import type { OfferRewardCell } from '../recharge/OfferRewardCell';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { FirstRchgGiftCfg } from './FirstRchgGiftCfg';
import { FirstRchgGiftItem_IR } from './FirstRchgGiftItem_IR';

/**
 * Maps a button's index to its day: index 0 is day 1. The wait buttons and firstDay count on the
 * same run without gaps.
 */
const DAYS = [1, 2, 3];

/** Gifts on the day of the first recharge and the two after it. Before it, the panel sells what starts them. */
export class FirstRchgGiftUI extends PanelUILayer {
  readonly pskinName = 'firstRchgGiftUISkin';
  protected override readonly redrawsOn = [NetMsg_RECHARGE_FirstRechargeGiftNty];
  declare bkImg: SceneNode;
  declare closeBtn: Button;
  declare dayBtnList: Parts<Button, 3>;
  declare bannerImg: Image;
  declare valueImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  declare rewardItemList: Parts<OfferRewardCell>;
  declare rechargeGrp: Group;
  declare tierScroller: Scroller;
  declare drawGrp: Group;
  declare drawBtn: Button;
  declare day2DrawBtn: Button;
  declare day3DrawBtn: Button;
  declare hasDrawImg: Image;
  private readonly plan = RechargeMgr.ins().getFirstRchgGiftPlan();
  /**
   * Must stay below plan, because field initialisers run in order and this one reads it. Both are
   * read once, so an open panel keeps its plan.
   */
  private readonly ids = FirstRchgGiftCfg.ins().getFirstRechargeGiftRewardIds(this.plan);
  private day = 0;

  protected override initCommon(): void {
    SN.DLM(LocalMsg_MainBattleUI_CloseFiveTimesRchgTips, { id: SubLayer_FiveTimesRchgTips });
    this.closesOnTap(this.bkImg);
    this.bindTap(this.closeBtn, () => this.close());
    this.initDays();
    this.bindTap(this.drawBtn, () => this.draw());
    this.addDotImg(this.drawBtn);
    // The reward is looked up at the tap, so the tip belongs to the day selected then. Cells
    // without a reward are hidden by refreshRewards, which keeps the index within the list.
    this.rewardItemList.forEach((cell, i) => this.bindTap(cell.iconImg, () => loadCommonItemTip(this.rewards[i][0]), false));
    const tiers = new ArrayCollection(FirstRchgGiftCfg.ins().getFirstRechargeGiftGoldIds(this.plan));
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 20, verticalGap: 14 });
    this.bindList(this.tierScroller, { dp: tiers, ir: FirstRchgGiftItem_IR, irsn: 'recharge_typeitem', layout });
    // refresh reads the day, so it has to be set before the first drawing; 0 matches no button.
    this.day = this.firstDay();
  }
  private initDays(): void {
    this.dayBtnList.forEach((button, i) => {
      // Buttons after the first get leading spaces. The label is extended in place, so a second
      // run would pad it again.
      if (i) button.label = '     ' + button.label;
      this.addDotImg(button);
      this.bindTap(button, () => this.select(DAYS[i]));
    });
  }

  /** The row of the selected day. */
  private get rewardId(): number {
    // Worked out on each read, so changing the day is enough to move all the lookups. It is -1
    // when the plan has no row for that day.
    return FirstRchgGiftCfg.ins().getRewardId(this.plan, this.day);
  }
  private get rewards(): ReturnType<FirstRchgGiftCfg['getReward']> {
    return FirstRchgGiftCfg.ins().getReward(this.rewardId);
  }
  private firstDay(): number {
    // Picks the first gift not yet taken: with the first of three taken, findIndex gives 1 and the
    // day is 2. When all are taken it gives -1, the sum is 0 and day 1 is chosen. This needs the
    // rows to be in day order.
    return this.ids.findIndex((id) => !RechargeMgr.ins().isFirstRchgGiftHasDraw(id)) + 1 || 1;
  }
  private select(day: number): void {
    // A tap on the current day changes nothing, so the redraw is spared.
    if (day === this.day) return;
    this.day = day;
    this.refresh();
  }

  protected override refresh(): void {
    this.refreshRewards();
    this.refreshClaim();
    this.refreshShowcase();
    this.refreshDays();
    this.bannerImg.source = FirstRchgGiftCfg.ins().getBannerUrl(this.rewardId);
    this.valueImg.source = FirstRchgGiftCfg.ins().getGiftValueImgUrl(this.rewardId);
  }
  private refreshRewards(): void {
    const rares = FirstRchgGiftCfg.ins().getRewardRare(this.rewardId);
    const effects = FirstRchgGiftCfg.ins().getRewardEffect(this.rewardId);
    this.rewardItemList.forEach((cell, i) => {
      const reward = this.rewards[i];
      // The skin has a fixed set of cells; those beyond the day's rewards are hidden and not
      // drawn.
      show(!!reward, cell);
      // Rarity and effect are matched to the reward by index. A missing or zero entry means not
      // rare and no effect, while 12 becomes "UI_12".
      if (reward) cell.drawReward(reward, { rare: !!rares[i], effect: effects[i] ? `UI_${effects[i]}` : '' });
    });
  }
  private refreshClaim(): void {
    const mgr = RechargeMgr.ins();
    const id = this.rewardId;
    // A time above 0 means the starting recharge was made. It decides between the claim group and
    // the recharge group, so one of them is shown and the other hidden.
    const started = mgr.getFirstRchgGiftRechargeZeroTime() > 0;
    const taken = mgr.isFirstRchgGiftHasDraw(id);
    const ready = mgr.isFirstRchgGiftCanDraw(id);
    show(started, this.drawGrp);
    show(!started, this.rechargeGrp);
    show(taken, this.hasDrawImg);
    show(ready, this.drawBtn);
    this.drawBtn.touchEnabled = ready;
    this.switchDotImg(this.drawBtn, ready);
    // Index 0 belongs to day 2 and index 1 to day 3, hence i + 2; day 1 has no such button. They
    // appear while the gift is neither taken nor ready, and the check on id leaves out days
    // without a row.
    [this.day2DrawBtn, this.day3DrawBtn].forEach((wait, i) => show(!taken && !ready && this.day === i + 2 && id > 0, wait));
  }
  private refreshShowcase(): void {
    const cfg = FirstRchgGiftCfg.ins();
    const id = this.rewardId;
    // A particle number of 0 stays 0 here and becomes an empty name below, so no "UI_0" is asked
    // for.
    const particle = cfg.getParticle(id) && `UI_${cfg.getParticle(id)}`;
    const shown = showcase(
      { model: this.mcGrp, particle: this.particleGrp },
      { model: cfg.getModel(id), particle: particle || '' },
      { y: cfg.getYOffset(id) },
    );
    if (!shown) show(false, this.mcGrp, this.particleGrp);
  }
  private refreshDays(): void {
    this.dayBtnList.forEach((button, i) => {
      button.enabled = DAYS[i] !== this.day;
      // A plan may have fewer rows than there are buttons, and the length check keeps undefined
      // from being passed as an id. Row and button are matched by index, so this too relies on day
      // order.
      this.switchDotImg(button, i < this.ids.length && RechargeMgr.ins().isFirstRchgGiftCanDraw(this.ids[i]));
    });
  }

  /** The push with what is taken draws the panel again. */
  private draw(): void {
    const claim = { activityId: Activity_KaifuFirstRechargeGift, cfgId: this.rewardId };
    this.requestOnce(NetMsg_KAIFUACTIVITY_KaifuActivityGet, claim);
  }
}

/*
 * Draws and drives the soul part of the tianxian panel. The manager decides which of two steps is
 * due: while canHuahunUpgrade holds, a slot can be raised, otherwise the stage is next, and
 * refreshHuahunGrp shows the matching group. Slot steps go through a StepRun, which asks slotBill
 * for the price and raiseSlot for the request, while the stage step is sent directly but settles
 * with the same payment object. A subclass has to call initHuahunGrp once before the buttons work,
 * and refreshHuahunGrp whenever the tab is to be redrawn.
 */
import { SN } from '../../../boot/SN';
import { isCovered } from '../../../common/growth/Line';
import type { Bill, StepPayment } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import type { Button, CheckBox, Group, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { Aux2Mgr } from '../Aux2Mgr';
import { CompanionPanel } from '../CompanionPanel';
import type { Aux2TianxianCfg } from './Aux2TianxianCfg';
import type { Aux2TianxianMgr } from './Aux2TianxianMgr';
import type { HuahunExpCell, HuahunSlotCell } from './huahunCells';
import { slotLine, soulStageLine } from './lines';
import type { TianxianSkillCell } from './TianxianSkillCell';

/** The tab on which the soul of a tianxian rises: slot by slot, then a stage, which raises its xian skill. */
export abstract class TianxianHuahunTab extends CompanionPanel {
  declare huahunGrp: Group;
  declare huahunInfoGrp: Group;
  declare huahunMaxLabel: Label;
  declare huahunLvLabel: Label;
  declare huahunFcComp: FcCell;
  /** Says that the xian skill sleeps until a bond wakes it. */
  declare huahunTipLabel: Label;
  declare huahunUpSrcLabel: Label;
  declare xianyuanSkillComp: TianxianSkillCell;
  declare huahunCompList: Parts<HuahunSlotCell, 5>;
  declare huahunUpgradeGrp: Group;
  declare huahunExpComp: HuahunExpCell;
  declare huahunExpLabel: Label;
  /** The price with its caption. */
  declare huahunUpgradeCostGrp?: Group;
  declare huahunUpgradeCostLabel: Label;
  declare huahunUpgradeCostImg: Image;
  declare huahunAutoBuyCheck: CheckBox;
  declare huahunUpgradeBtn: Button;
  declare huahunAutoUpgradeBtn: Button;
  declare huahunCancelUpgradeBtn: Button;
  declare huahunUpstageGrp: Group;
  declare huahunNowskillImg: Image;
  declare huahunNowskillLabel: Label;
  declare huahunNowskilldescLabel: Label;
  declare huahunNowSkillScroller: Scroller;
  declare huahunNextskillImg: Image;
  declare huahunNextskillLabel: Label;
  declare huahunNextskilldescLabel: Label;
  declare huahunNextSkillScroller: Scroller;
  declare huahunUpstageCostLabel: Label;
  declare huahunUpstageCostNameLabel: Label;
  declare huahunUpstageCostComp: ItemCell;
  declare huahunUpstageBtn: Button;

  protected readonly auxType = AuxType_tianxian;
  /**
   * The callbacks look up the selected tianxian when they are called, not when the run is built,
   * so a step is billed and sent for whichever one is selected at that moment.
   */
  private readonly slots = new StepRun({
    panel: this,
    bill: () => this.slotBill(),
    send: (costType, replied) => this.raiseSlot(costType, replied),
    changed: () => this.refresh(),
    useGold: true,
  });
  protected get mgr(): Aux2TianxianMgr {
    return Aux2Mgr.ins().getMgr(AuxType_tianxian);
  }
  protected get cfg(): Aux2TianxianCfg {
    return Aux2Mgr.ins().getCfg(AuxType_tianxian);
  }
  /**
   * The stage step borrows the payment of the slot run, so the two share one object and the cost
   * type it holds.
   */
  private get payment(): StepPayment {
    return this.slots.payment;
  }

  protected initHuahunGrp(): void {
    this.slots.bind({
      up: this.huahunUpgradeBtn,
      auto: this.huahunAutoUpgradeBtn,
      cancel: this.huahunCancelUpgradeBtn,
      autoBuy: this.huahunAutoBuyCheck,
    });
    this.bindTap(this.huahunUpstageBtn, () => this.huahunUpstage());
    // The item is looked up at the tap, as it is for the item's tip below.
    this.bindTap(this.huahunUpSrcLabel, () => SysFuncSkipUtil.skipByItemId(this.cfg.getHuahunUpstageItemId(), true));
    this.huahunUpstageCostComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.cfg.getHuahunUpstageItemId()));
    for (const button of [this.huahunUpgradeBtn, this.huahunAutoUpgradeBtn, this.huahunUpstageBtn]) this.addDotImg(button);
  }

  protected refreshHuahunGrp(): void {
    const { auxIdSel: id, mgr } = this;
    const stage = mgr.getHuahunStage(id);
    const raisesSlot = mgr.canHuahunUpgrade(id);
    // Once no slot can be raised, an automatic run has nothing left to do. It is stopped here
    // because the branch for the stage step below never looks at the run.
    if (!raisesSlot) this.slots.auto.stop();
    this.huahunLvLabel.text = String(stage);
    this.xianyuanSkillComp.showXianSkill(id, stage);
    // Slots count from 1 and the marks from 0. A mark is lit once its slot's level is above the
    // stage plus the slot's own gap: at stage 2 with a gap of 0, a slot at level 3 is lit and one
    // at level 2 is dark.
    this.huahunCompList.forEach((mark, i) => mark.light(mgr.getHuahunLv(id, i + 1) > stage + this.cfg.getHuahunMinLvGap(i + 1, id)));
    // These two are reset on each refresh because showHuahunTop swaps them. Without the reset, a
    // tianxian at its top would leave the max label standing when another one is selected.
    show(true, this.huahunInfoGrp);
    show(false, this.huahunMaxLabel);
    show(raisesSlot, this.huahunUpgradeGrp);
    show(!raisesSlot, this.huahunUpstageGrp);
    if (raisesSlot) this.refreshHuahunUpgradeGrp();
    else this.refreshHuahunUpstageGrp();
    UIUtil.setFcComp(this.huahunFcComp, mgr.getHuahunFc(id));
    // The hint shows while the manager reports the xian skill as not active, whatever the stage of
    // the soul.
    show(!mgr.checkXianyuanSkillActive(id), this.huahunTipLabel);
    UIUtil.underlineByItemId(this.cfg.getHuahunUpstageItemId(), this.huahunUpSrcLabel);
  }
  private refreshHuahunUpgradeGrp(): void {
    const { auxIdSel: id, mgr, cfg } = this;
    // The manager names the slot whose turn it is; the player does not choose one. Its experience
    // and the amount needed are both read for that slot.
    const slot = mgr.getHuahunUpgradeId(id);
    const lv = slotLine.lv(id);
    const exp = mgr.getHuahunExp(id, slot);
    const full = cfg.getHuahunUpgradeExp(slot, id, lv);
    const price = slotLine.price(id);
    const [[itemId, need]] = price;
    this.huahunExpLabel.text = `${exp}/${full}`;
    // Guards against dividing by 0 when no experience is needed. Otherwise 30 of 120 fills a
    // quarter.
    this.huahunExpComp.fill(full ? exp / full : 0);
    this.huahunUpgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.huahunUpgradeCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    const isTop = lv >= slotLine.top(id);
    // The dots light only if a step can be paid now, the experience is still short of full and no
    // automatic run is going.
    const ready = !isTop && isCovered(price) && full > exp && !this.slots.running;
    for (const button of [this.huahunUpgradeBtn, this.huahunAutoUpgradeBtn]) this.switchDotImg(button, ready);
    const costs = [this.huahunUpgradeCostGrp, this.huahunUpgradeCostImg, this.huahunUpgradeCostLabel, this.huahunAutoBuyCheck];
    showEnd(isTop, costs, [this.huahunUpgradeBtn, this.huahunAutoUpgradeBtn]);
    // The automatic button and the cancel button trade places according to the state of the run.
    show(!this.slots.running, this.huahunAutoUpgradeBtn);
    show(this.slots.running, this.huahunCancelUpgradeBtn);
    // Has to come last, because it overwrites the experience text and the fill set above, and also
    // the marks that refreshHuahunGrp lit slot by slot.
    if (isTop) this.showHuahunTop();
  }
  private showHuahunTop(): void {
    show(false, this.huahunInfoGrp);
    show(true, this.huahunMaxLabel);
    this.huahunExpLabel.text = 'max';
    this.huahunExpComp.fill(1);
    for (const mark of this.huahunCompList) mark.light(true);
  }
  private refreshHuahunUpstageGrp(): void {
    const { auxIdSel: id, mgr, cfg } = this;
    const stage = mgr.getHuahunStage(id);
    const isTop = stage >= soulStageLine.top(id);
    const icon = cfg.getPassiveSkillIconUrl2(cfg.getPassiveSkillId(id));
    const now = this.skillTexts(stage);
    // At the top this asks for a stage past the last one. The result is then dropped, since the
    // two labels for the next stage test isTop first.
    const next = this.skillTexts(stage + 1);
    this.huahunNowskillImg.source = this.huahunNextskillImg.source = icon;
    this.huahunNowskillLabel.text = now.name;
    this.huahunNowskilldescLabel.htmlText = now.desc;
    this.huahunNextskillLabel.text = isTop ? SN.GS('aux_skill_maxlv') : next.name;
    this.huahunNextskilldescLabel.htmlText = isTop ? '' : next.desc;
    // The descriptions have just been replaced, so both scrollers go back to the start. A scroller
    // may have no viewport, hence the check.
    for (const scroller of [this.huahunNowSkillScroller, this.huahunNextSkillScroller]) if (scroller.viewport) scroller.viewport.scrollV = 0;
    this.refreshHuahunUpstageCost(isTop);
  }
  /** The xian skill at a stage of the soul. */
  private skillTexts(stage: number): { name: string; desc: string } {
    const { cfg, auxIdSel: id } = this;
    const skillId = cfg.getPassiveSkillId(id);
    // The skill's level is derived from the stage passed in, which lets one method serve both the
    // current and the next column. At level 0 the name still shows the level, but the description
    // gives way to the inactive text.
    const lv = this.mgr.getHuahunSkillLv(id, stage);
    return {
      name: `${cfg.getPassiveSkillName2(skillId)}(${lv}${SN.GS('ji')})`,
      desc: lv > 0 ? cfg.getPSkillDescByLv(skillId, lv) : SN.GS('aux_skill_inactive'),
    };
  }
  private refreshHuahunUpstageCost(isTop: boolean): void {
    const price = soulStageLine.price(this.auxIdSel);
    const [[itemId, need]] = price;
    this.huahunUpstageCostLabel.text = String(BagMgr.ins().getItemCountByItemId(itemId));
    this.huahunUpstageCostNameLabel.htmlText = UIUtil.fontTag('6A3705', BagCfg.ins().getItemName(itemId)) + UIUtil.fontTag('0B9F00', `*${need}`);
    UIUtil.initBagItem2ById(this.huahunUpstageCostComp, itemId);
    const parts = [this.huahunUpstageCostComp, this.huahunUpstageCostNameLabel, this.huahunUpstageCostLabel, this.huahunUpSrcLabel];
    showEnd(isTop, parts, [this.huahunUpstageBtn]);
    // The dot needs both a stage left to reach and enough of the item in the bag.
    this.switchDotImg(this.huahunUpstageBtn, !isTop && isCovered(price));
  }

  /**
   * Gives the price of the next slot step, or undefined if there is none. An inactive tianxian, or
   * one whose stage is due instead, ends it silently; a slot at its top level, or a price of 0,
   * also shows the message.
   */
  private slotBill(): Bill | undefined {
    const id = this.auxIdSel;
    if (!this.isActive || !this.mgr.canHuahunUpgrade(id)) return undefined;
    const [[itemId, need]] = slotLine.price(id);
    if (slotLine.lv(id) < slotLine.top(id) && need) return { itemId, need, backToBound: 'never' };
    SN.AMTK('aux_maxlv_tip');
    return undefined;
  }
  private raiseSlot(costType: number, replied: (goOn: boolean) => void): void {
    // The slot is read again at sending, so in an automatic run each request carries the slot that
    // is due by then.
    const params = { tianxianId: this.auxIdSel, huahunId: this.mgr.getHuahunUpgradeId(this.auxIdSel), costType };
    const done = ({ retcode }: { retcode: number }): void => {
      // A retcode of 0 becomes true and lets the run go on; any other becomes false. The run is
      // told first and changed() follows. If the request itself fails, the last callback below
      // still answers false, so the run is not left waiting.
      replied(!retcode);
      this.changed();
    };
    this.requestMsg(Net.NetMsg_AUX2_TianxianHuahun, params, done, () => replied(false));
  }
  /**
   * Checks run from cheap to costly: active, then top or no price, then payment, and only then the
   * request.
   */
  private huahunUpstage(): void {
    const id = this.auxIdSel;
    if (!this.isActive) return;
    const [[itemId, need]] = soulStageLine.price(id);
    if (soulStageLine.lv(id) >= soulStageLine.top(id) || !need) return SN.AMTK('tianxian_huahun_max_stage');
    // If settle gives false, this pass ends here. The callback enters the whole method again, so
    // the selection, the top and the price are checked afresh instead of being carried over.
    if (!this.payment.settle({ itemId, need, backToBound: 'never' }, () => this.huahunUpstage())) return;
    const params = { tianxianId: id, costType: this.payment.kind };
    // The key holds the id, so requests for two different tianxian do not share one.
    this.requestOnce(Net.NetMsg_AUX2_TianxianHuahunUpstage, params, () => this.changed(), `stage ${id}`);
  }
}

/*
 * Shows the equipment slots on several tabs and sends the upgrades of the growth tabs to the
 * server. What differs between those tabs comes from growthTabs; the rank-up tab has no entry
 * there and is drawn by a sub-layer. An upgrade first plays on the screen, slot by slot, and is
 * requested once the run ends; the answer then redraws the levels from EquipMgr. Two guards keep
 * this in order: upgradeLock while a run plays, and asking, per kind of growth, until the answer
 * comes.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import * as CommonUtil from '../../common/CommonUtil';
import { flash } from '../../common/growth/flash';
import { showEnd } from '../../common/growth/showEnd';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Badge } from '../../ids/badges';
import { Func_EquipShengpin } from '../../ids/functions';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Ev_Change, Ev_Complete } from '../../platform/events';
import { forThisLogin } from '../../platform/single';
import type { Button, CheckBox, Group, Label, Parts } from '../../platform/ui/controls';
import type { FcCell } from '../FcCell';
import type { AttrLinesCell } from './AttrLinesCell';
import { EquipCfg } from './EquipCfg';
import type { EquipGrowth } from './EquipGrowth';
import { GemCfg } from './EquipGrowthCfg';
import { EquipMgr } from './EquipMgr';
import type { GemAttrCell } from './GemAttrCell';
import type { GrowthSlotCell } from './GrowthSlotCell';
import { type GrowthTab, growthTabs, Tab_Qianghua, Tab_Shengpin } from './growthTabs';
import type { MasterCell } from './MasterCell';
import { affordableRun, costItemOf, heldFor, upgradeLimit } from './slotUpgrade';
import type { StepCostCell } from './StepCostCell';
import { SubEquipShengpinUI } from './SubEquipShengpinUI';

interface TabButton {
  tabType: number;
  button: Button;
  dotType: number;
}
/** Plays over the slots while they rise. */
const RISE = 'UI_113';

/** Raises the ten places for equipment: by strengthening, refining, tempering and with gems; and ranks up gold pieces. */
export class EquipUI extends PanelUILayer<{ tabType?: number } | void> {
  readonly pskinName = 'equipUISkin';
  /** Milliseconds from slot to slot while a run of them rises. */
  static readonly UP_TICK = 120;
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare qianghuaBtn: Button;
  declare jinglianBtn: Button;
  declare duanlianBtn: Button;
  declare gemBtn: Button;
  declare shengpinBtn: Button;
  declare equipGrp: Group;
  declare equipCompList: Parts<GrowthSlotCell, 10>;
  declare mcGrp: Group;
  declare masterComp: MasterCell;
  declare fcComp?: FcCell;
  declare attrGrp: Group;
  declare curAttrComp: AttrLinesCell;
  declare nextAttrComp: AttrLinesCell;
  declare gemGrp: Group;
  declare gemAttrCompList: Parts<GemAttrCell, 4>;
  declare costComp: StepCostCell;
  declare sourceLabel: Label;
  declare upQianghuaBtn: Button;
  declare upJinglianBtn: Button;
  declare upDuanlianBtn: Button;
  declare upGemBtn: Button;
  declare hideDotCheck: CheckBox;
  /**
   * A missing tabType, or 0, gives the strengthening tab. The initializer runs right after the
   * base constructor, so it sees only data that is set by then.
   */
  tabType = this.data?.tabType || Tab_Qianghua;
  /** The selected slot, from 0. */
  selEquipIdx = 0;
  /** Slots are rising on the screen; the request follows when the last one has. */
  upgradeLock = false;
  /** The kinds of growth whose next levels cost more than the player reads, until the answer to the last ones has come. */
  private readonly asking = new Set<string>();

  private get tabBtnList(): TabButton[] {
    // Object.entries() yields string keys. They are turned back into numbers because tabType is
    // compared with ===.
    const growth = Object.entries(growthTabs).map(([id, { tabButton, dotType }]) => ({ tabType: Number(id), button: this[tabButton], dotType }));
    return [...growth, { tabType: Tab_Shengpin, button: this.shengpinBtn, dotType: Badge.EquipUpShengpin }];
  }
  /** The shown tab; none on the rank-up tab. */
  private get tab(): GrowthTab | undefined {
    return growthTabs[this.tabType];
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    for (const { tabType, button } of this.tabBtnList) this.bindTap(button, () => this.selTab(tabType));
    this.equipCompList.forEach((comp, i) => this.bindTap(comp, () => this.onSlotTap(i), false));
    this.bindTap(this.masterComp, () => this.openMaster());
    this.initUpgradeGrp();
    // Goes to refreshCost() and not refreshGrowth(), which would select the lowest slot anew.
    this.onNewDay(() => this.refreshCost()); // the chosen slot stays
  }
  private initUpgradeGrp(): void {
    for (const { upButton } of Object.values(growthTabs)) {
      this.bindTap(this[upButton], () => this.upgrade());
      this.addDotImg(this[upButton]);
    }
    this.bindLink(this.sourceLabel, () => this.openSource());
    this.hideDotCheck.selected = EquipMgr.ins().getHideDotFlag();
    this.hideDotCheck.on(Ev_Change, () => EquipMgr.ins().setHideDotFlag(this.hideDotCheck.selected));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_EQUIPMENT_onEquipmentInfoNty, () => {
      this.initEquipCompList();
      this.refreshGrowth();
    });
    // Coins and items affect just the price line and the dot, so levels and selection are left
    // alone.
    for (const id of [Net.NetMsg_PLAYER_onCoinChange, Net.NetMsg_BAG_onItemChange]) this.addNetMsgHdlr(id, () => this.refreshCost());
  }
  protected override regDots(): void {
    for (const { dotType, button } of this.tabBtnList) this.regDot(dotType, button);
  }
  protected override onDotChange(dotType: number): void {
    super.onDotChange(dotType);
    // The dot on the upgrade button also depends on this badge, so it is worked out again when the
    // badge of the shown tab changes.
    if (dotType === this.tab?.dotType) this.refreshCost();
  }

  protected override refresh(): void {
    this.initEquipCompList();
    this.refreshTabBtn();
    this.refreshTab();
  }
  selTab(tabType: number): void {
    // A playing run advances from the selected slot and draws on the slots of its own tab, so the
    // tab must not change under it.
    if (this.upgradeLock || tabType === this.tabType) return;
    if (tabType === Tab_Shengpin && !FuncUtil.checkFuncOpen(Func_EquipShengpin)) return;
    this.tabType = tabType;
    this.refreshTabBtn();
    this.refreshTab();
  }
  refreshTabBtn(): void {
    for (const { tabType, button } of this.tabBtnList) button.enabled = tabType !== this.tabType;
  }
  refreshTab(): void {
    this.refreshTitle();
    this.equipGrp.visible = !!this.tab;
    // Without a growth tab the slots are hidden and the rank-up layer takes over; nothing below
    // applies to it.
    if (!this.tab) return this.showSubLayer(Tab_Shengpin, () => new SubEquipShengpinUI(), false);
    this.hideSubLayers();
    this.refreshUpgradeBtn(this.tab);
    this.refreshSourceLabel(this.tab);
    this.refreshGrowth();
  }
  private refreshTitle(): void {
    this.titleLabel.text = UIUtil.getTitleStr(this.tab?.title ?? 'zhuangbeishengpin');
  }
  /** Redraws the growth tab, also on the reply to an upgrade. By then another tab may be shown, or a run be playing whose selection must not move. */
  private refreshGrowth(): void {
    if (!this.tab || this.upgradeLock) return;
    const growth = this.growthOf(this.tab);
    this.refreshEqupCompLvs(growth);
    this.masterComp.refreshMaster(growth, this.tab.masterImg);
    this.refreshFc(growth);
    this.autoSel(growth);
  }
  private refreshFc(growth: EquipGrowth): void {
    // The level bonus and the master bonus are added up, and both belong to the shown kind of
    // growth alone.
    UIUtil.setFcComp(this.fcComp, growth.getFc() + growth.getMasterFc());
  }
  private refreshEqupCompLvs(growth: EquipGrowth): void {
    // Components count from 0 and slots from 1: component 0 shows slot 1, component 9 shows slot
    // 10.
    this.equipCompList.forEach((comp, i) => comp.showLv(growth.getLv(i + 1)));
  }
  /** Selects the lowest slot, so that the slots rise evenly. */
  private autoSel(growth: EquipGrowth): void {
    this.selEquipComp(growth.getLowestSlot() - 1);
  }
  private growthOf = ({ kind }: GrowthTab): EquipGrowth => EquipMgr.ins().getGrowth(kind);

  initEquipCompList(): void {
    this.equipCompList.forEach((comp, i) => comp.show(i + 1));
  }
  private refreshUpgradeBtn({ kind, upButton }: GrowthTab): void {
    // Goes through all upgrade buttons, so that the one of the former tab disappears as this tab's
    // own appears.
    for (const one of Object.values(growthTabs)) this[one.upButton].visible = one.upButton === upButton;
    this.hideDotCheck.visible = kind === 'qianghua';
  }
  private refreshSourceLabel({ source }: GrowthTab): void {
    this.sourceLabel.text = SN.GS(source);
    this.sourceLabel.visible = !CommonUtil.isShenheVer();
  }

  private onSlotTap(index: number): void {
    // Taps are ignored during a run, because each of its steps starts from selEquipIdx and a tap
    // would make it raise the wrong slot.
    if (!this.upgradeLock) this.selEquipComp(index);
  }
  /**
   * Marks the slot and redraws what depends on it: the attributes or gems, then the cost. Steps of
   * a run come through here too, so these follow the moving selection.
   */
  selEquipComp(index: number): void {
    this.selEquipIdx = index;
    this.equipCompList.forEach((comp, i) => (comp.selImg.visible = i === index));
    if (!this.tab) return;
    this.attrGrp.visible = this.tab.kind !== 'gem';
    this.gemGrp.visible = this.tab.kind === 'gem';
    if (this.tab.kind === 'gem') this.refreshGemGrp();
    else this.refreshAttr(this.growthOf(this.tab));
    this.refreshCost();
  }
  private refreshAttr(growth: EquipGrowth): void {
    const slot = this.selEquipIdx + 1;
    const lv = growth.getLv(slot);
    const now = growth.cfg.getAttrs(slot, lv);
    const next = growth.cfg.getAttrs(slot, lv + 1);
    this.curAttrComp.show(now);
    // At the highest level the next values are hidden, yet they are still read below. getAttrs()
    // must therefore give as many pairs for lv + 1 as for lv.
    this.nextAttrComp.visible = lv < growth.cfg.maxLv;
    this.nextAttrComp.show(now.map(([attrType], i) => [attrType, next[i][1]]));
  }
  private refreshGemGrp(): void {
    const slot = this.selEquipIdx + 1;
    const lv = EquipMgr.ins().getGemLv(slot);
    const cfg = EquipCfg.ins();
    // The getters are called detached from cfg, so they must not rely on it being their this.
    const values = [cfg.getGemAttrVal1, cfg.getGemAttrVal2, cfg.getGemAttrVal3, cfg.getGemAttrVal4];
    this.gemAttrCompList.forEach((comp, i) => {
      // Each of the four lines has its own threshold, and the level must exceed it, not just reach
      // it. Until then the line gets undefined in place of a value.
      const isSet = lv > GemCfg.ACTIVE_ABOVE[i];
      comp.show(cfg.getGemAttrType(slot, lv), isSet ? values[i](slot, lv) : undefined);
    });
  }
  refreshCost(): void {
    if (!this.tab) return;
    const { kind, costIcon, upButton, dotType } = this.tab;
    const slot = this.selEquipIdx + 1;
    const growth = EquipMgr.ins().getGrowth(kind);
    // The price of the step from the current level to the next. A cost of 0 means that there is no
    // further step, and showEnd() is told so.
    const cost = growth.cfg.getCost(slot, growth.getLv(slot));
    const held = heldFor(kind);
    showEnd(!cost, [this.costComp], [this[upButton]]);
    this.costComp.show(costIcon(), held, cost);
    // The dot needs a real price that is covered, and an active badge. With a price of 100,
    // holding 100 is enough; a price of 0 gives no dot.
    this.switchDotImg(this[upButton], cost > 0 && held >= cost && this.isDotActive(dotType));
  }

  /** Raises the selected slot and those behind it, as far as the player can pay. */
  upgrade(): void {
    // The asking guard works by kind: while one kind waits for its answer, another tab can still
    // be upgraded.
    if (!this.tab || this.upgradeLock || this.asking.has(this.tab.kind)) return;
    const { kind, tips, request } = this.tab;
    const slot = this.selEquipIdx + 1;
    const limit = upgradeLimit(kind, slot);
    if (limit) return SN.AMTK(tips[limit]);
    const run = affordableRun(kind, slot);
    // An empty run means that not even the selected slot can be paid for, so the player is shown
    // where to get more.
    if (!run.length) return this.openSource();
    // Given for both callbacks of the request, so the kind is released whichever of them is
    // called. The redraw replaces the levels shown in advance by those EquipMgr holds.
    const answered = (): void => {
      this.asking.delete(kind);
      this.refreshGrowth();
    };
    this.playRun(this.growthOf(this.tab), run.length, () => {
      // finish() has cleared upgradeLock just before, in the same call, so no tap can slip in
      // between the two guards.
      this.asking.add(kind);
      this.requestMsg(request, { typelist: run }, answered, answered);
    });
  }
  /** Plays an upgrade of several slots. The request follows after the last one, or as the panel closes: what the player saw rise is not lost. */
  private playRun(growth: EquipGrowth, count: number, done: () => void): void {
    this.upgradeLock = true;
    this.playMcGrp();
    // Steps still to play. A run of 3 counts 2, 1, 0, and the third step calls finish().
    let left = count;
    const finish = (): void => {
      // Zero marks the run as finished, so closing the panel later does not send the request a
      // second time.
      left = 0;
      this.upgradeLock = false;
      done();
    };
    const raise = (): void => {
      this.fakeEquipCompUp(growth);
      if (!--left) finish();
    };
    this.every(EquipUI.UP_TICK, raise, count);
    // Closing after one step of three leaves 2, so finish() runs at once and the request still
    // carries the whole run.
    this.onClose(forThisLogin(() => left && finish()));
  }
  private playMcGrp(): void {
    const clip = UIUtil.addMcToGrp(this.mcGrp, RISE, 0, 0, RISE, 1);
    clip.once(Ev_Complete, () => clip.removeSelf());
  }
  /** The selected slot shows its next level before the server has said so, and the selection moves on. */
  private fakeEquipCompUp(growth: EquipGrowth): void {
    const comp = this.equipCompList[this.selEquipIdx];
    // Just the display moves ahead; the growth data stays as it is, so a redraw from it shows the
    // stored level again.
    comp.showLv(growth.getLv(this.selEquipIdx + 1) + 1);
    flash(comp);
    // Wraps around after the last slot: from index 9, (9 + 1) % 10 gives 0.
    this.selEquipComp((this.selEquipIdx + 1) % this.equipCompList.length);
  }

  private openMaster(): void {
    if (this.tab) openPanel(Panel.Panel_GoldEquipMaster, { master: this.tab.kind });
  }
  /** Shows where the tab's coin or item can be got. */
  private openSource(): void {
    if (!this.tab) return;
    const { kind, itemSrcType } = this.tab;
    // A tab without an itemSrcType leads to the coin panel. Otherwise the item's source panel
    // opens, or just a message appears while isShenheVer() holds, when the source label is hidden
    // too.
    if (!itemSrcType) openPanel(Panel.Panel_CoinNotEnough);
    else if (CommonUtil.isShenheVer()) SN.AMTK('bag_item_not_enough');
    else openPanel(Panel.Panel_ItemSource, { itemId: costItemOf(kind), itemSrcType });
  }
}

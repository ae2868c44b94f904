/*
 * Drives the artifact page around one piece of state, the id selected in the icon strip. Picking
 * an icon sets that id and runs refresh, which shows either the upgrade group or the activation
 * group, depending on whether the artifact is active. Costs, badges, requests and the layer panels
 * read the id through selId at the moment they need it, so no second copy has to be kept in step.
 * Upgrading and activating only send requests; what is shown afterwards comes from the managers on
 * the next redraw.
 */
import { openChanges } from '../../../activity/base/CommonActivityHubUI';
import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncUtil } from '../../../app/FuncUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { showcase } from '../../../common/model/showcase';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Activity_KaifuShenqiGift } from '../../../ids/activities';
import * as Func from '../../../ids/functions';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import * as Kind from './dotKinds';
import { artifactPushes } from './LayerUI';
import { mayStep, stages } from './layers';
import { type Cost, ShenqiCfg } from './ShenqiCfg';
import { ShenqiItem_IR } from './ShenqiItem_IR';
import { ShenqiMgr } from './ShenqiMgr';
import { Tab_Shenyuan } from './shenqiTabs';
import { ShenqiUtil } from './ShenqiUtil';

/**
 * Lifts active artifacts above the others. For positive ids an inactive one scores 1,000,000 - 99
 * * id, which is below a million: id 1 gives 999,901 and id 2 gives 999,802, so 1 comes before 2.
 * Active ones score 10,000,001 and 10,000,002, so there 2 comes before 1.
 */
const ACTIVE_FIRST = 10_000_000;
/** Active artifacts come first, of them the latest; the others in the order of their ids. */
const order = (id: number): number => (ShenqiUtil.checkShenqiActive(id) ? id + ACTIVE_FIRST : id + 100 * (10_000 - id));

/** All divine artifacts: activates and raises the chosen one, and leads to its other layers. */
export class SubShenqiUI extends PanelUILayer {
  readonly pskinName = 'subShenqiUISkin';
  /**
   * The changes in openChanges matter for the gift button, whose visibility refresh takes from
   * isActivityOpen.
   */
  protected override readonly redrawsOn = [
    ...artifactPushes,
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_PLAYER_onCoinChange,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    ...openChanges,
  ];
  declare shenqiScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare stageLabel: Label;
  declare stageNameLabel: Label;
  declare notActiveLabel: Label;
  declare fcLabel: Label;
  declare yuanhunBtn: Button;
  declare shenyuanBtn: Button;
  declare awakeBtn: Button;
  declare jilingBtn: Button;
  declare jilingImg: Image;
  declare jilingLvLabel: Label;
  declare qilingBtn: Button;
  declare addBtn: Button;
  declare detailBtn: Button;
  declare shenqiGiftBtn: Button;
  declare upgradeGrp: Group;
  declare coinLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare upgradeBtn: Button;
  declare activeGrp: Group;
  declare shenqiComp: ItemCell;
  declare costNameLabel: Label;
  declare activeCostLabel: Label;
  declare activeBtn: Button;
  private shenqis!: IconStrip<ShenqiItem_IR['data']>;

  private get selId(): number {
    return this.shenqis.selected;
  }
  /** The buttons that have a badge, with its kind. */
  private get lightables(): [Button, number][] {
    const layers: [Button, number][] = [
      [this.yuanhunBtn, Kind.Dot_Yuanhun],
      [this.shenyuanBtn, Kind.Dot_Abyss],
      [this.awakeBtn, Kind.Dot_ShenqiAwake],
      [this.jilingBtn, Kind.Dot_Jiling],
    ];
    // Upgrade and activation are both listed although refresh shows only one of their groups at a
    // time. A new button with a badge belongs in this list, as both initCommon and refreshMyDots
    // walk through it.
    return [[this.upgradeBtn, Kind.Dot_ShenqiLevel], [this.activeBtn, Kind.Dot_ShenqiActive], ...layers];
  }

  protected override initCommon(): void {
    // The strip has to exist before anything reads selId, since the field is unset until initList
    // assigns it.
    this.initList();
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.activeBtn, () => this.activate());
    this.bindLayers();
    for (const [button] of this.lightables) this.addDotImg(button);
    // The cost is looked up on the tap, not here, so the tip follows the artifact that is selected
    // then.
    this.shenqiComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.activeCost[0]));
    this.bindPanel(this.qilingBtn, Panel.Panel_ShenqiQilingTipUI);
    this.bindPanel(this.shenqiGiftBtn, Panel.Panel_CommonGiftUI, { activityId: Activity_KaifuShenqiGift });
    this.bindTap(this.addBtn, () => openPanel(Panel.Panel_ShenqiAddUI, { shenqiId: this.selId }));
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_ShenqiDetailUI, { shenqiId: this.selId }));
  }
  private initList(): void {
    // The picked callback goes through this.shenqis, which is assigned only after the constructor
    // has returned. The first show is therefore a separate call below.
    this.shenqis = new IconStrip(this, {
      scroller: this.shenqiScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: ShenqiItem_IR,
      irsn: 'shenqi_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isShenqiDotActive(id, Kind.Dot_Shenqi),
    });
    // The page starts on the first id in the sorted order: the active artifact with the highest
    // id, or the lowest id when none is active.
    const ids = this.sortedIds();
    this.shenqis.show(ids, ids[0]);
  }
  private bindLayers(): void {
    // The function is checked on each tap, and the panel opens only if it is open. The id is also
    // read on the tap, so a binding made once serves every selection.
    const bind = (button: Button, func: number, open: (shenqiId: number) => void): void =>
      this.bindTap(button, () => FuncUtil.checkFuncOpen(func) && open(this.selId));
    bind(this.yuanhunBtn, Func.Func_ShenqiYuanhun, (shenqiId) => openPanel(Panel.Panel_ShenqiYuanhunUI, { shenqiId }));
    bind(this.shenyuanBtn, Func.Func_ShenqiShenyuan, (shenqiId) => openPanel(Panel.Panel_ShenqiShenyuanUI, { tabType: Tab_Shenyuan, shenqiId }));
    bind(this.awakeBtn, Func.Func_ShenqiAwake, (shenqiId) => openPanel(Panel.Panel_ShenqiAwakeUI, { shenqiId }));
    bind(this.jilingBtn, Func.Func_ShenqiJiling, (shenqiId) => openPanel(Panel.Panel_ShenqiJilingUI, { shenqiId }));
  }
  /** The badges of the list follow their rules a little after the push. */
  protected override onDotsChanged(): void {
    // Passing the ids that the strip already has keeps their order. Only badges change here, so
    // the full refresh with its model and costs is not run.
    this.shenqis.show(this.shenqis.ids);
    this.refreshMyDots();
  }
  private sortedIds(): number[] {
    // The score is negated because the highest one has to come first.
    return sortBy(ShenqiCfg.ins().getShenqiIds(), (id) => -order(id));
  }
  private select(id: number): void {
    // The selection is set before the redraw, because refresh and its helpers read it back through
    // selId.
    this.shenqis.selected = id;
    this.refresh();
  }

  protected override refresh(): void {
    // Without a selection there is no artifact to look up, so everything below is skipped.
    if (!this.selId) return;
    const active = ShenqiUtil.checkShenqiActive(this.selId);
    // Sorting again on each redraw moves an artifact that has just become active to the front part
    // of the list. If 1 was active and 4 joins it, the list begins with 4, 1.
    this.shenqis.show(this.sortedIds());
    show(
      active,
      this.yuanhunBtn,
      this.shenyuanBtn,
      this.awakeBtn,
      this.detailBtn,
      this.jilingBtn,
      this.jilingImg,
      this.jilingLvLabel,
      this.upgradeGrp,
    );
    show(!active, this.activeGrp);
    show(KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuShenqiGift), this.shenqiGiftBtn);
    // Only the visible group is filled. The other one may hold old texts, which is harmless while
    // it is hidden.
    if (active) this.refreshUpgradeGrp();
    else this.refreshActiveGrp();
    this.refreshFcGrp(active);
    this.refreshMyDots();
  }
  private refreshUpgradeGrp(): void {
    const cfg = ShenqiCfg.ins();
    const id = this.selId;
    // At the last stage there is no next one, so the present stage stands in and the labels below
    // still have a cost to look up. The call to showEnd then tells that the end is reached.
    const [target] = stages.next(id) ?? stages.at(id);
    const [itemId, need] = cfg.getUpItem(id, target);
    this.jilingLvLabel.text = ShenqiMgr.ins().getJilingLv(id) + SN.GS('jie');
    this.coinLabel.text = String(cfg.getUpCoin(id, target));
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    showEnd(!stages.next(id), [], [this.upgradeBtn]);
  }
  private refreshActiveGrp(): void {
    const [itemId, need] = this.activeCost;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    UIUtil.initBagItem2ById(this.shenqiComp, itemId);
    this.costNameLabel.htmlText = UIUtil.getNameTextFlowByQuality(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
    this.activeCostLabel.text = `(${held}/${need})`;
    // Exactly enough counts as enough: 50 of 50 is green, 49 of 50 is red.
    this.activeCostLabel.textColor = held >= need ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
  }
  private refreshFcGrp(active: boolean): void {
    const cfg = ShenqiCfg.ins();
    const id = this.selId;
    showcase(this.mcGrp, { model: cfg.getResKey(cfg.getShenqiResId(id)) }, { scale: 1.6 });
    this.nameLabel.text = cfg.getShenqiName(id);
    this.stageLabel.text = active ? String(ShenqiMgr.ins().getShenqiStage(id)) : '';
    // An inactive artifact has no stage to show, and its number comes from calcShenqiActiveFc
    // instead of calcShenqiFc.
    this.fcLabel.text = String(active ? ShenqiUtil.calcShenqiFc(id) : ShenqiUtil.calcShenqiActiveFc(id));
    show(active, this.stageNameLabel);
    show(!active, this.notActiveLabel);
  }
  private refreshMyDots(): void {
    // The kind says which badge is asked for, the id for which artifact, so the same button can be
    // lit for one selection and dark for the next.
    for (const [button, kind] of this.lightables) this.switchDotImg(button, DotUtil.isShenqiDotActive(this.selId, kind));
  }

  private get activeCost(): Cost {
    return ShenqiCfg.ins().getActivateItem(this.selId);
  }
  private upgrade(): void {
    // The step is checked here on the client first; if mayStep refuses, no request goes out.
    if (mayStep(stages, this.selId)) this.requestOnce(Net.NetMsg_SHENQI_ShenQiUpgrade, { shenQiId: this.selId });
  }
  private activate(): void {
    const [itemId, need] = this.activeCost;
    // Only the shortfall is handed on: with 50 needed and 30 held, the source panel is opened for
    // 20.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // A need of 0 leads to neither branch, so nothing is sent for an artifact without an
    // activation cost.
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else if (need) this.requestOnce(Net.NetMsg_SHENQI_ShenQiActive, { shenQiId: this.selId }, () => SN.AMTK('aux_active_success'));
  }
}

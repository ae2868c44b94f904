/*
 * Draws the page of worn mingge and turns taps on it into opened panels, changes of the shown set
 * and upgrade requests. Three fields steer it: the kind, the golden set and the chosen part. Part
 * numbers run on through both golden sets, so a change of kind or set goes through keepPlace,
 * which moves the chosen part into the set now shown and then redraws everything. A tap that
 * merely chooses another part redraws just the upgrade area and the badges. What is worn is not
 * stored here; a redraw asks MinggeBagMgr again.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fcOfMerged } from '../../../common/growth/fcSums';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { Func_GoldenMingge } from '../../../ids/functions';
import { LocalMsg_MINGGEUI_Skip } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { type MinggeCell, showMingge } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { MinggeMgr } from './MinggeMgr';
import { MinggeUtil } from './MinggeUtil';
import { MinggePartTypeList1 } from './parts';
import { showUpgrade, type UpgradeParts } from './upgradeView';

/**
 * Parts in one set. With six of them, parts 1 to 6 make the first set and 7 to 12 the second
 * golden one.
 */
const SET = MinggePartTypeList1.length;

/** The mingge that the role wears, six ordinary ones and two sets of golden ones, and how one of them is raised. */
export class SubMinggeUI extends PanelUILayer implements UpgradeParts {
  readonly pskinName = 'subMinggeUISkin';
  /**
   * The reply to an upgrade is not among these, because upgrade() redraws in its own callback.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_MINGGE_EquipMingge,
    Net.NetMsg_MINGGE_EquipGoldenMingge,
    Net.NetMsg_MINGGE_Hunt,
    Net.NetMsg_MINGGE_GoldenMinggeAwake,
    Net.NetMsg_MINGGE_CompoundMingge,
    Net.NetMsg_MINGGE_DecomposeMingge,
    Net.NetMsg_MINGGE_onMinggeBagNty,
    Net.NetMsg_MINGGE_onMinggeEquipNty,
  ];
  declare titleLabel: Label;
  declare fcComp: FcCell;
  declare minggeGrp: Group;
  declare minggeCompList: Parts<MinggeCell>;
  declare goldenGrp: Group;
  declare goldenCompList: Parts<MinggeCell>;
  declare goldToggleBtn1: Button;
  declare goldToggleBtn2: Button;
  declare detailBtn: Button;
  declare tujianBtn: Button;
  declare fenjieBtn: Button;
  declare composeBtn: Button;
  declare goldenBtn: Button;
  declare normalBtn: Button;
  declare awakeBtn: Button;
  declare upgradeGrp: Group;
  declare curAttrGrp: Group;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare nextAttrGrp: Group;
  declare nextNameLabel: Label;
  declare nextFcLabel: Label;
  declare nextAttr1Label: Label;
  declare nextAttr2Label: Label;
  declare costGrp?: Group;
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  declare upgradeBtn: Button;
  declare equipBtn1: Button;
  declare unEquipedGrp: Group;
  declare equipBtn: Button;
  declare srcLabel: Label;
  /** The part that the player has chosen, and which kind and golden set are shown. */
  private selType = 1;
  private minggeType = Mingge_Ordinary;
  /**
   * Either 1 or 2, and put back to 1 by a change of kind. selType has to lie in the same set, from
   * SET * (page - 1) + 1 to SET * page, or the chosen part would have no visible cell.
   */
  private page = 1;

  private get isGolden(): boolean {
    return this.minggeType === Mingge_Golden;
  }
  private wornAt(part: number): BagItem | undefined {
    return MinggeBagMgr.ins().getEquipedByType(part, this.minggeType);
  }
  /**
   * The cell at index i stands for part i + 1, and the golden list runs through both sets.
   */
  private get allCells(): readonly MinggeCell[] {
    return this.isGolden ? this.goldenCompList : this.minggeCompList;
  }
  /**
   * Rounding up maps parts 1 to 6 to set 1 and 7 to 12 to set 2. The ordinary kind has a single
   * set, so page is ignored for it.
   */
  private isSeen(part: number): boolean {
    return Math.ceil(part / SET) === (this.isGolden ? this.page : 1);
  }

  protected override initCommon(): void {
    this.bindWays();
    for (const cells of [this.minggeCompList, this.goldenCompList])
      cells.forEach((cell, i) => {
        this.bindTap(cell.iconImg, () => this.tapIcon(i + 1), false);
        this.bindTap(cell.addImg, () => this.tapEmpty(i + 1), false);
      });
    for (const button of [this.equipBtn, this.equipBtn1]) this.bindTap(button, () => this.openChoice(this.selType));
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindLink(this.srcLabel, () => SN.DLM(LocalMsg_MINGGEUI_Skip), false);
    for (const button of [this.goldenBtn, this.normalBtn, this.awakeBtn, this.goldToggleBtn1, this.goldToggleBtn2, this.equipBtn1])
      this.addDotImg(button);
  }
  private bindWays(): void {
    this.bindPanel(this.detailBtn, Panel.Panel_MinggeDetailTipUI);
    this.bindPanel(this.tujianBtn, Panel.Panel_MinggeTujianUI);
    this.bindPanel(this.fenjieBtn, Panel.Panel_MinggeFenjieSelUI);
    this.bindTap(this.composeBtn, () => FuncUtil.checkFuncOpen(Func_GoldenMingge) && openPanel(Panel.Panel_MinggeComposeUI));
    this.bindTap(this.goldenBtn, () => FuncUtil.checkFuncOpen(Func_GoldenMingge) && this.showKind(Mingge_Golden));
    this.bindTap(this.normalBtn, () => this.showKind(Mingge_Ordinary));
    this.bindTap(this.awakeBtn, () => this.openAwakening());
    for (const arrow of [this.goldToggleBtn1, this.goldToggleBtn2]) this.bindTap(arrow, () => this.changeSet());
  }
  protected override regNetMsgHdlrs(): void {
    // The price label shows how many fragments are held, so a change of them redraws the upgrade
    // area. Other items are passed over.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => itemId === MinggeCfg.ins().fragItemId && this.refreshUpgrade());
  }
  protected override regDots(): void {
    this.regDot(Badge.MinggeTakeApart, this.fenjieBtn);
    this.regDot(Badge.MinggeCompose, this.composeBtn);
  }

  protected override refresh(): void {
    this.allCells.forEach((cell, i) => {
      // Cells of the other set keep their old content while hidden. They are drawn anew when
      // keepPlace shows their set, as it calls refresh.
      cell.visible = this.isSeen(i + 1);
      if (cell.visible) showMingge(cell, this.wornAt(i + 1));
    });
    this.refreshUpgrade();
    this.refreshDetail();
    this.refreshBadges();
  }
  private refreshUpgrade(): void {
    const worn = this.wornAt(this.selType);
    this.allCells.forEach((cell, i) => show(i + 1 === this.selType, cell.selImg));
    show(!!worn, this.upgradeGrp);
    show(!worn, this.unEquipedGrp);
    if (worn) showUpgrade(this, worn);
  }
  private refreshDetail(): void {
    show(this.isGolden, this.normalBtn, this.awakeBtn, this.goldenGrp);
    show(!this.isGolden, this.goldenBtn, this.minggeGrp);
    show(this.page === 2, this.goldToggleBtn1);
    show(this.page === 1, this.goldToggleBtn2);
    this.titleLabel.text = UIUtil.getTitleStr(this.isGolden ? 'mingge_jinsemingge' : 'mingge_mingge');
    const attrs = MinggeBagMgr.ins().getAllAttrList();
    // getAllAttrList is not told the kind, so the number does not depend on which kind is shown.
    UIUtil.setFcComp(this.fcComp, fcOfMerged(attrs.map(({ type, val }) => [type, val])));
  }

  protected override onDotsChanged(): void {
    this.refreshBadges();
  }
  private refreshBadges(): void {
    this.allCells.forEach((cell, i) => this.isSeen(i + 1) && show(this.isLit(i + 1), cell.dotImg));
    this.switchDotImg(this.equipBtn1, this.canChange(this.selType));
    // The awakening badge depends on the set of the chosen part, so selType must be settled before
    // this runs: part 7 is above SET and takes the badge of the second set.
    for (const [button, dotType] of [
      [this.goldenBtn, Badge.MinggeGolden],
      [this.normalBtn, Badge.MinggeOrdinary],
      [this.awakeBtn, this.selType > SET ? Badge.MinggeSecondSetAwake : Badge.MinggeFirstSetAwake],
      [this.goldToggleBtn1, Badge.MinggeFirstSet],
      [this.goldToggleBtn2, Badge.MinggeSecondSet],
    ] as const)
      this.switchDotImg(button, this.isDotActive(dotType));
  }
  /** An empty part takes whatever fits. */
  private canChange(part: number): boolean {
    const worn = this.wornAt(part);
    if (!worn) return MinggeBagMgr.ins().getUnequipedMinggeListByPartType(part, this.minggeType).length > 0;
    return this.isGolden ? MinggeUtil.isGoldenEquipDotActive(worn, part) : MinggeUtil.isNormalEquipDotActive(worn.itemId, worn.lv, part);
  }
  /**
   * A part is lit for a change, an upgrade or an awakening. The change is asked first because it
   * alone can light an empty part.
   */
  private isLit(part: number): boolean {
    const worn = this.wornAt(part);
    if (this.canChange(part)) return true;
    if (!worn) return false;
    const quality = this.isGolden ? MinggeCfg.ins().getGoldenQuality(worn.itemId) : worn.quality;
    return MinggeUtil.isUpgradeDotActive(quality, worn.lv) || (this.isGolden && MinggeUtil.isAwakeDotActive(worn));
  }

  private openChoice(partType: number): void {
    openPanel(Panel.Panel_MinggeEquipUI, { partType, minggeType: this.minggeType });
  }
  /** The first tap chooses the part, the next one what it wears. */
  private tapIcon(part: number): void {
    if (part === this.selType) this.openChoice(part);
    else this.select(part);
  }
  private tapEmpty(part: number): void {
    this.openChoice(part);
    this.select(part);
  }
  /**
   * The set stays as it is, so the title, the total and what the cells wear need no redraw.
   */
  private select(part: number): void {
    this.selType = part;
    this.refreshUpgrade();
    this.refreshBadges();
  }

  private showKind(kind: number): void {
    this.minggeType = kind;
    this.page = 1;
    this.keepPlace();
  }
  /**
   * 3 - page turns 1 into 2 and 2 into 1. While the second set is locked, a tip appears and
   * nothing changes.
   */
  private changeSet(): void {
    if (!MinggeMgr.ins().getIsUnlockSecondGoldMingge()) return SN.AMTK('mingge_second_golden_open_tip');
    this.page = 3 - this.page;
    this.keepPlace();
  }
  /** Keeps the chosen place when another set of parts is shown. */
  private keepPlace(): void {
    // Takes the position inside the set, 1 to SET, and adds the parts of the sets before. From
    // part 12 back to the first set: 11 % 6 + 1 + 0 = 6. From part 1 to the second set: 0 + 1 + 6
    // = 7.
    this.selType = ((this.selType - 1) % SET) + 1 + SET * (this.page - 1);
    this.refresh();
  }
  private openAwakening(): void {
    if (!MinggeBagMgr.ins().getAllEquiped(Mingge_Golden).length) return SN.AMTK('mingge_unequiped_golden');
    openPanel(Panel.Panel_MinggeAwakeUI, { selType: this.selType });
  }
  /** Raises the mingge. At the last level the request is sent too, and the server says no. */
  private upgrade(): void {
    const worn = this.wornAt(this.selType);
    if (!worn) return;
    const { id, quality, lv } = worn;
    const { fragItemId, maxLv } = MinggeCfg.ins();
    const need = MinggeCfg.ins().getUpgradeCost(quality, lv);
    // With a price of 90 and 89 fragments held, 1 is missing, and the player is led to a source or
    // the shop for that one.
    const missing = need - BagMgr.ins().getItemCountByItemId(fragItemId);
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(fragItemId, missing);
    // Below maxLv a price of 0 sends nothing. The page is redrawn when the reply comes.
    if (need || lv >= maxLv) this.requestOnce(Net.NetMsg_MINGGE_UpgradeMingge, { id, quality }, () => this.refresh());
  }
}

/*
 * Shows the recipe of the golden mingge picked on the strip, fills its slots with red ones from
 * the bag and sends the composing request. Picking another recipe or composing with success runs
 * `refresh`, which fills the slots anew. Bag news and a choice from the selection panel run only
 * `refreshSlots`, so what the player has put in stays. The slots hold bag ids, which are looked up
 * at each drawing.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillWords } from '../../../common/fillMarkup';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show, write } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { initMinggeItem01, initMinggeItem02, initMinggeItem03 } from '../../../common/item/uiMinggeCell';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { askOnce } from '../../../common/tip/confirm';
import { getQualityBaseImg, getQualityImg } from '../../../common/uiQuality';
import { setGrey } from '../../../common/uiTouch';
import { LocalMsg_MINGGE_ComposeSel, LocalMsg_MINGGEUI_Skip } from '../../../ids/localMessages';
import { NetMsg_MINGGE_CompoundMingge, NetMsg_MINGGE_onMinggeBagNty } from '../../../ids/netMessages';
import { Panel_MinggeComposeSelUI, Panel_MinggeTipUI } from '../../../ids/panels';
import type { Button, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { fillSlots, formulaOf } from './compose';
import { Mingge_Ordinary, MinggeBagMgr, Quality_Red } from './MinggeBagMgr';
import type { MinggeCell } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { MinggeComposeItem_IR } from './MinggeStripItem_IR';
import { MinggeTipUI } from './MinggeTipUI';
import { MinggeUtil } from './MinggeUtil';

/**
 * The dot is asked for by the type of the golden mingge, not by its item id.
 */
const isLit = (itemId: number): boolean => MinggeUtil.isComposeDotActive(MinggeCfg.ins().getGoldenType(itemId));

/** Makes a golden mingge of three red ones. */
export class MinggeComposeUI extends PanelUILayer {
  readonly pskinName = 'minggeComposeUISkin';
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare formulaLabel: Label;
  declare minggeCompList: Parts<MinggeCell>;
  declare composeBtn: Button;
  private strip!: IconStrip<{ itemId: number; sel: boolean }>;
  /** Slot by slot: what the recipe asks for, and the bag ids of what has been put in, 0 for an empty slot. */
  private formulaIds: readonly number[] = [];
  /**
   * Runs parallel to `formulaIds`: the same index means the same slot in both, and in
   * `minggeCompList`.
   */
  private composeIds: number[] = [];

  private get minggeIdSel(): number {
    return this.strip.selected;
  }
  private get formulaList(): (BagItem | undefined)[] {
    // An id that has left the bag gives undefined just like an empty slot, so a red mingge that is
    // gone is neither drawn nor sent.
    return this.composeIds.map((id) => MinggeBagMgr.ins().getItemById(id));
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.strip = new IconStrip(this, {
      scroller: this.itemScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: MinggeComposeItem_IR,
      irsn: 'mingge_titleitem01',
      item: (itemId, sel) => ({ itemId, sel }),
      picked: (itemId) => this.select(itemId),
      lit: isLit,
    });
    const ids = MinggeCfg.ins().getAllGoldenItemIds();
    // Opens at the first recipe with a dot, else at the first of all.
    this.strip.show(ids, ids.find(isLit) ?? ids[0]);
    this.strip.reveal(this.minggeIdSel);
    this.onNewDay(() => this.refreshSlots()); // what the player has put in stays
    this.bindTap(this.composeBtn, () => this.compose());
    this.minggeCompList.forEach((cell, i) => {
      this.bindTap(cell.iconImg, () => this.openTip(i), false);
      // The selection panel counts slots from 1, while the lists here count from 0.
      this.bindTap(cell.selBtn, () => this.openChoice(i + 1));
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_MINGGE_onMinggeBagNty, () => {
      this.strip.redraw();
      this.refreshSlots();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MINGGE_ComposeSel, ({ id, selIndex }) => {
      // With 11, 0 and 13 in the slots, choosing 13 for slot 1 gives 13, 0, 0: it moves, so one
      // mingge never fills two slots.
      this.composeIds = this.composeIds.map((put, slot) => (slot === selIndex - 1 ? id : put === id ? 0 : put)); // the bag may have put it in meanwhile
      this.refreshSlots();
    });
    this.addLocalMsgListener(LocalMsg_MINGGEUI_Skip, () => this.close()); // the hunt lies behind it
  }

  /** Fills the slots anew from the bag. */
  protected override refresh(): void {
    this.strip.show(this.strip.ids);
    // The recipe must be read first, as the filling of the slots depends on it.
    this.formulaIds = formulaOf(this.minggeIdSel);
    this.composeIds = fillSlots(this.formulaIds).map((red) => red?.id ?? 0);
    // No level is passed, so these are the attributes at level 1.
    fillAttrs([this.attr1Label, this.attr2Label], MinggeCfg.ins().getGoldenUpgradeAttrs(this.minggeIdSel), { sep: '+' });
    this.refreshFormula();
    this.refreshSlots();
  }
  private select(itemId: number): void {
    this.strip.selected = itemId;
    this.refresh();
  }
  private refreshFormula(): void {
    const cfg = MinggeCfg.ins();
    const part = (slot: number): string => {
      const itemId = this.formulaIds[slot];
      // A slot with 0 or no entry in the recipe takes any red mingge.
      return itemId ? SN.GS('red_mingge') + cfg.getName(itemId) : SN.GS('any_red_mingge');
    };
    const words = { ITEM: cfg.getGoldenName(this.minggeIdSel), PARAM1: part(0), PARAM2: part(1), PARAM3: part(2) };
    this.formulaLabel.htmlText = fillWords(SN.GS('mingge_compose_formula'), words);
  }
  private refreshSlots(): void {
    const put = this.formulaList;
    tapMeans(this.composeBtn, this.minggeIdSel, this.composeIds); // after each composing they fill by themselves
    this.minggeCompList.forEach((cell, slot) => {
      const red = put[slot];
      const asked = this.formulaIds[slot];
      // Each cell is set up anew before it is drawn, then one of three cases holds: the red mingge
      // put in, the one asked for, or neither. Without a red one the base picture is replaced and
      // the icon turns grey.
      initMinggeItem02(cell);
      cell.bgImg.source = getQualityImg(1);
      if (red) initMinggeItem01(cell, red.itemId, red.lv, Mingge_Ordinary);
      else if (asked) initMinggeItem03(cell, asked, Quality_Red);
      if (!red) cell.baseImg.source = getQualityBaseImg(1);
      setGrey(cell.iconImg, !red);
      write(cell.nameLabel, red ? `Lv.${red.lv}` : '');
      write(cell.cntLabel, red ? '1/1' : '0/1');
      show(true, cell.cntLabel);
      show(!!asked, cell.requiredImg);
    });
  }

  private openTip(slot: number): void {
    const red = this.formulaList[slot];
    const asked = this.formulaIds[slot];
    // A slot that is empty and takes any red mingge has nothing to tell about.
    if (!red && !asked) return;
    const minggeItem = red
      ? MinggeTipUI.genTipData(red.itemId, red.lv, Mingge_Ordinary, red.count)
      : MinggeTipUI.genTipData(asked, 1, Mingge_Ordinary, 0);
    openPanel(Panel_MinggeTipUI, { minggeItem });
  }
  private openChoice(selIndex: number): void {
    const { composeIds, formulaIds, minggeIdSel: minggeId } = this;
    // Both lists are replaced when they change, never altered in place, so the selection panel
    // works with the slots as they were when it was opened.
    openPanel(Panel_MinggeComposeSelUI, { composeIds, formulaIds, selIndex, minggeId });
  }
  private compose(): void {
    const reds = this.formulaList.filter((red) => red !== undefined);
    // Empty slots were dropped just before, so fewer than three left means the recipe is not
    // filled.
    if (reds.length < 3) return SN.AMTK('mingge_compose_not_enough');
    // The ids are fixed before the question is asked; bag news that comes while it is open does
    // not change what is sent.
    const params = { cfgId: this.minggeIdSel, id: reds.map(({ id }) => id) };
    const confirmFunc = (): void => this.requestOnce(NetMsg_MINGGE_CompoundMingge, params, () => this.refresh(), 'compose');
    // Asks only if a red mingge above level 1 would be used up; three of level 1 go at once.
    if (reds.some(({ lv }) => lv > 1)) askOnce('mingge_compose', { msg: SN.GS('mingge_compose_tip_text'), confirmFunc });
    else confirmFunc();
  }
}

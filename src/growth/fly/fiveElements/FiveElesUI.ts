/*
 * Draws the figure of the elements with its effects, the attributes and price of the chosen one,
 * and the dots on the ways to other panels. Payment, single steps and runs are left to
 * LevelStepUI, which gets what it needs through step, mayStep and stepMsg. Both classes share
 * selectId, and a run reads it anew for each step. That is why choosing another element stops the
 * run first: it would otherwise go on with the new element.
 */
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_LINGBAO_WxlbUpgrade } from '../../../ids/netMessages';
import { Panel_CoinNotEnough, Panel_EightDiasUI, Panel_EleResoUI, Panel_HunyuanUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { EightDiasMgr } from './EightDiasMgr';
import type { EleCell } from './EleCell';
import { EleResoMgr } from './EleResoMgr';
import { FiveElesCfg } from './FiveElesCfg';
import { FiveElesMgr } from './FiveElesMgr';
import { HunyuanCfg } from './HunyuanCfg';
import { type LevelStep, LevelStepUI } from './LevelStepUI';
import { Break_Ready, Ele_CoinShort, Ele_Ready, Ele_Top } from './steps';
import { WxlbUtil } from './WxlbUtil';

/** The lines of the figure: each is turned by so many fifths of a circle and joins two elements. */
const LINES = [
  { turn: 0, ends: [2, 3] },
  { turn: 1, ends: [3, 4] },
  { turn: 3, ends: [0, 1] },
  { turn: 4, ends: [1, 2] },
  { turn: 2, ends: [4, 0] },
];
const FIFTH = 72;
const LINE = 'UI_112';
const AWAKE = 'UI_113';
const LINKED = 'UI_114';

/** The five elements, and the ways to the diagrams, the links and the resonance. */
export class FiveElesUI extends LevelStepUI {
  readonly pskinName = 'fiveElesUISkin';
  declare descBtn?: Button;
  declare eleCompList: Parts<EleCell, 5>;
  declare lineMcGrpList: Parts<Group, 5>;
  declare lingbaoMcGrpList: Parts<Group, 5>;
  declare hunyuanImg: Image;
  declare hunyuanMcGrp: Group;
  /** The levels of all links together. */
  declare hunyuanLvLabel: Label;
  declare eightDiagramsBtn: Button;
  declare eleResonanceBtn: Button;
  declare fcComp: FcCell;
  declare lbTitleLabel: Label;
  declare attrAddLabel1: Label;
  declare attrAddLabel2: Label;
  declare hunyuanAddLabel1: Label;
  declare hunyuanAddLabel2: Label;
  protected override readonly descKey = 'wxlb_main_desc';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  protected readonly stepMsg = NetMsg_LINGBAO_WxlbUpgrade;
  /**
   * The order of this list ties the parts together: cell i, effect i and the ends in LINES are
   * positions in it, not element ids.
   */
  private readonly eleIds = FiveElesCfg.ins().getAllEleIds();
  /** The effects on elements and lines that have been reached. */
  private lineMcs: SceneNode[] = [];
  private lingbaoMcs: SceneNode[] = [];
  private hunyuanMc!: SceneNode;

  protected override initCommon(): void {
    super.initCommon();
    // The first element that can be raised is chosen at the start, else the first in the table,
    // else 0.
    this.selectId = this.eleIds.find((eleId) => FiveElesMgr.ins().checkEleUpgrade(eleId) === Ele_Ready) ?? this.eleIds[0] ?? 0;
    this.eles.forEach((cell, i) => this.bindTap(cell, () => this.selectTab(i), false));
    this.bindWay(this.eightDiagramsBtn, Panel_EightDiasUI);
    this.bindWay(this.hunyuanImg, Panel_HunyuanUI);
    this.bindWay(this.eleResonanceBtn, Panel_EleResoUI);
    for (const place of [this.hunyuanMcGrp, this.eightDiagramsBtn, this.eleResonanceBtn]) this.addDotImg(place);
    this.initMcs();
  }
  private bindWay(place: SceneNode, panel: typeof Panel_EightDiasUI | typeof Panel_HunyuanUI | typeof Panel_EleResoUI): void {
    this.bindTap(place, () => {
      openPanel(panel);
      this.cancelAuto();
    });
  }
  private initMcs(): void {
    this.hunyuanMc = UIUtil.addMcToGrp(this.hunyuanMcGrp, LINKED);
    const lines = this.lineMcGrpList;
    // The same skew on both axes turns the group without bending it: a turn of 3 gives 216
    // degrees.
    lines.forEach((group, i) => (group.skewX = group.skewY = FIFTH * LINES[i].turn));
    this.lineMcs = lines.map((group) => UIUtil.addMcToGrp(group, LINE));
    this.lingbaoMcs = this.lingbaoMcGrpList.map((group) => UIUtil.addMcToGrp(group, AWAKE));
  }
  private get eles(): EleCell[] {
    // Cells beyond the number of elements are left out, since they would have no id to show or
    // select.
    return this.eleCompList.slice(0, this.eleIds.length);
  }
  private selectTab(position: number): void {
    this.cancelAuto();
    this.selectId = this.eleIds[position];
    this.refresh();
  }

  protected override refresh(): void {
    const mgr = FiveElesMgr.ins();
    this.eles.forEach((cell, i) => {
      const eleId = this.eleIds[i];
      cell.show(eleId, { lv: mgr.getEleLv(eleId), sel: eleId === this.selectId, lit: mgr.checkEleUpgrade(eleId) === Ele_Ready });
    });
    UIUtil.setFcComp(this.fcComp, mgr.getAllFc());
    this.hunyuanLvLabel.htmlText = WxlbUtil.getHunyuanHrefTextFlow(mgr.getHunyuanTotalLv());
    this.refreshMcs();
    this.refreshEleInfo();
    this.refreshCostInfo();
    this.refreshMyDots();
  }
  /** An element shines from its first level on, a line from that of both its ends. */
  private refreshMcs(): void {
    const awake = this.eleIds.map((eleId) => FiveElesMgr.ins().getEleLv(eleId) > 0);
    // An effect without an element reads undefined here, which becomes false and hides it.
    this.lingbaoMcs.forEach((mc, i) => (mc.visible = !!awake[i]));
    // The line with the ends 4 and 0 shows only when the fifth and the first element of the list
    // both have a level above 0.
    this.lineMcs.forEach((mc, i) => (mc.visible = LINES[i].ends.every((end) => awake[end])));
    this.hunyuanMc.visible = FiveElesMgr.ins().getHunyuanTotalLv() > 0;
  }
  private refreshEleInfo(): void {
    const mgr = FiveElesMgr.ins();
    const cfg = FiveElesCfg.ins();
    const eleId = this.selectId;
    const attrs = mgr.getAttrArr(eleId);
    // The values in attrs already contain this addition through getAttrArr; it is read again just
    // for the labels beside them and must not be applied twice.
    const addition = HunyuanCfg.ins().getAddition(eleId, mgr.getHunyuanLv(eleId));
    this.lbTitleLabel.text = cfg.getEleInfoName(eleId);
    const rows = [
      [this.attrAddLabel1, this.hunyuanAddLabel1],
      [this.attrAddLabel2, this.hunyuanAddLabel2],
    ];
    rows.forEach(([attrLabel, hunyuanLabel], i) => {
      // Rows without an attribute are hidden, so an element with one attribute shows the first row
      // alone; a third attribute would find no row.
      attrLabel.visible = hunyuanLabel.visible = i < attrs.length;
      if (i >= attrs.length) return;
      attrLabel.htmlText = WxlbUtil.getAttrTextFlow(...attrs[i]);
      hunyuanLabel.htmlText = WxlbUtil.getEleHunyuanAddTextFlow(addition);
    });
  }
  private refreshMyDots(): void {
    const dias = EightDiasMgr.ins();
    this.switchDotImg(this.hunyuanMcGrp, FiveElesMgr.ins().isHunyuanCanUp());
    // Index 0 is a valid hit, so the test is for 0 or more and not for a truthy value.
    this.switchDotImg(this.eightDiagramsBtn, dias.getCanUpIndex() >= 0 || dias.checkBreak() === Break_Ready);
    this.switchDotImg(this.eleResonanceBtn, EleResoMgr.ins().checkCanUp());
  }

  /** A tap makes one step and ends a run. */
  protected override up(): void {
    this.cancelAuto();
    super.up();
  }
  /**
   * Worked out anew at each read, so it follows the choice and the latest info. Code that needs a
   * value from before a request has to keep it, as send does with the level.
   */
  protected get step(): LevelStep {
    const mgr = FiveElesMgr.ins();
    const cfg = FiveElesCfg.ins();
    const lv = mgr.getEleLv(this.selectId);
    const status = mgr.checkEleUpgrade(this.selectId);
    const [, need] = mgr.getItemCountAndCost(this.selectId);
    const exp = { exp: mgr.getEleExp(this.selectId), fullExp: cfg.getEleExp(lv) };
    const cost = { itemId: cfg.getCostItemId(this.selectId), need, coin: cfg.getCostCoinNum(lv) };
    // A shortage of items or coin makes isReady false but not isTop, so the price stays in view
    // while the dots go out.
    return { lv, isTop: status === Ele_Top, isReady: status === Ele_Ready, ...exp, ...cost };
  }
  protected mayStep(): boolean {
    const status = FiveElesMgr.ins().checkEleUpgrade(this.selectId);
    if (status === Ele_Top) SN.AMTK('elements_max_lv');
    if (status === Ele_CoinShort) openPanel(Panel_CoinNotEnough);
    // Ele_ItemShort counts as true here, so bill still hands the item and its count to the
    // payment; just the top and missing coin stop a step at this point.
    return status !== Ele_Top && status !== Ele_CoinShort;
  }
}

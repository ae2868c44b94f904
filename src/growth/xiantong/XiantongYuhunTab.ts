/*
 * Draws the six jade slots of the selected xiantong and what the worn jades give together. It also
 * supplies auxType, mgr and cfg, on which the tabs built upon it rely. A tap on a slot marks it
 * and opens either the worn jade or the bag to choose from. The worn jades are read from
 * XiantongYuhunMgr at each refresh; only the chosen slot is kept here.
 */
import { fillAttrs } from '../../common/growth/attrLines';
import { draw, drawQuality, show } from '../../common/item/cellParts';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { AuxType_xiantong } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import type { Button, Group, Label, Parts } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { sumByType, toAttrPairs } from '../aux2/attrVals';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { CompanionPanel } from '../aux2/CompanionPanel';
import type { Aux2XiantongCfg } from './Aux2XiantongCfg';
import type { Aux2XiantongMgr } from './Aux2XiantongMgr';
import type { YuhunSlotCell } from './cells';
import { XiantongUtil } from './XiantongUtil';
import { XiantongYuhunCfg } from './yuhun/XiantongYuhunCfg';
import { XiantongYuhunMgr } from './yuhun/XiantongYuhunMgr';
import { isYuhunSlotReady } from './yuhun/yuhunPrice';
import { showYuhunCell, suitLines, yuhunValue } from './yuhun/yuhunTexts';

/** The tab with the soul jades (yuhun) of a xiantong. */
export abstract class XiantongYuhunTab extends CompanionPanel {
  declare yuhunGrp: Group;
  /** A figure among the soul jades, where the skin hides the other one. */
  declare yuhunMcGrp?: Group;
  declare yuhunCompList: Parts<YuhunSlotCell, 6>;
  declare yuhunAttrLabelList: Parts<Label, 10>;
  declare yuhunSuitLabelList: Parts<Label, 3>;
  declare yuhunSkillLabelList: Parts<Label, 3>;
  declare fenjieBtn: Button;
  declare tujianBtn: Button;
  declare yuhunSrcLabel: Label;

  /**
   * Set in this class because subclasses read it while their own fields are being initialised.
   */
  protected readonly auxType = AuxType_xiantong;
  /** The chosen slot. */
  private yuhunSel = 1;
  private readonly yuhunMcCompGrp = new McCompGrp(RoleMgr.ins().getProfession());

  protected get mgr(): Aux2XiantongMgr {
    return Aux2Mgr.ins().getMgr(AuxType_xiantong);
  }
  protected get cfg(): Aux2XiantongCfg {
    return Aux2Mgr.ins().getCfg(AuxType_xiantong);
  }

  protected initYuhunGrp(): void {
    // Not every skin has this group. refreshYuhunGrp makes the same check, so the figure is
    // refreshed only where it was put in.
    if (this.yuhunMcGrp) this.yuhunMcCompGrp.standIn(this.yuhunMcGrp);
    this.yuhunCompList.forEach((cell, i) => {
      // Slots count from 1 and the list from 0: the first cell opens slot 1, the last slot 6.
      cell.aett(() => this.openSlot(i + 1));
      this.addDotImg(cell);
    });
    this.bindPanel(this.fenjieBtn, Panel.Panel_XiantongYuhunFenjieSelUI);
    this.bindPanel(this.tujianBtn, Panel.Panel_XiantongYuhunTujianUI);
    this.bindLink(this.yuhunSrcLabel, () => XiantongUtil.openYuhunSource(), false);
  }
  private openSlot(type: number): void {
    const xiantongId = this.auxIdSel;
    // No id means an empty slot. That decides below between the bag and the details of the worn
    // jade.
    const yuhunUId = XiantongYuhunMgr.ins().getYuhunWearingId(xiantongId, type);
    this.yuhunSel = type;
    // Only the selection frame has changed, so the other parts are not redrawn.
    this.refreshYuhunCompSel();
    if (yuhunUId) openPanel(Panel.Panel_XiantongYuhunPropertyUI, { xiantongId, type, yuhunUId });
    else openPanel(Panel.Panel_XiantongYuhunBagUI, { xiantongId, type });
  }

  protected refreshYuhunGrp(): void {
    if (this.yuhunMcGrp) this.yuhunMcCompGrp.refresh(this.looks);
    this.refreshYuhunCompList();
    this.refreshYuhunCompSel();
    this.refreshYuhunEffects();
  }
  private refreshYuhunCompSel(): void {
    // Goes through all the cells, so that the frame of the slot chosen before disappears.
    this.yuhunCompList.forEach((cell, i) => show(i + 1 === this.yuhunSel, cell.selImg));
  }
  private refreshYuhunCompList(): void {
    const mgr = XiantongYuhunMgr.ins();
    this.yuhunCompList.forEach((cell, i) => {
      const uid = mgr.getYuhunWearingId(this.auxIdSel, i + 1);
      if (uid) showYuhunCell(cell, mgr.getItemId(uid));
      else {
        // An empty slot has to be drawn as well, or the cell would keep the jade of the xiantong
        // shown before.
        drawQuality(cell, 1);
        draw(cell, { icon: '84tianjiakuang' });
      }
      // A jade of level 3 reads "+3". Level 0 and an empty slot give no text, which also removes
      // an earlier one.
      if (cell.lvLabel) cell.lvLabel.text = uid && mgr.getYuhunLv(uid) > 0 ? `+${mgr.getYuhunLv(uid)}` : '';
      this.switchDotImg(cell, isYuhunSlotReady(this.auxIdSel, i + 1));
    });
  }
  /** What all of them give together, and the suits that are complete enough. */
  private refreshYuhunEffects(): void {
    const mgr = XiantongYuhunMgr.ins();
    const cfg = XiantongYuhunCfg.ins();
    // Empty slots are dropped here, so the lookups below get only ids of worn jades.
    const worn = this.yuhunCompList.map((_cell, i) => mgr.getYuhunWearingId(this.auxIdSel, i + 1)).filter((uid) => uid);
    // The attributes of all worn jades go into one list and are summed by type: 100 and 50 of the
    // same type become one entry of 150.
    const attrs = toAttrPairs(sumByType(worn.flatMap((uid) => mgr.getYuhunAttrs(uid))));
    fillAttrs(this.yuhunAttrLabelList, attrs, { sep: '', valueText: yuhunValue });
    // The set names each suit once, however many of its pieces are worn; otherwise a suit would
    // fill several labels.
    const suits = [...new Set(worn.map((uid) => cfg.getYuhunSuitId(mgr.getItemId(uid))))];
    // The index picks both the labels and the line of the suit: 0 is the effect of two pieces, 1
    // that of six. Six slots hold at most three pairs, so three labels are enough. Labels left
    // over are emptied.
    ([2, 6] as const).forEach((pieces, i) => {
      const active = suits.filter((suitId) => mgr.isActiveYuhunSuit(this.auxIdSel, suitId, 0, pieces));
      const labels = i ? this.yuhunSkillLabelList : this.yuhunSuitLabelList;
      labels.forEach((label, place) => (label.text = active[place] ? cfg.getYuhunSuitName(active[place]) + suitLines(active[place])[i] : ''));
    });
  }
}

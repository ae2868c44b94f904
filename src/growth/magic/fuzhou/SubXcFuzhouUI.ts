/*
 * Shows the worn talismans by kind, with the fuzhou level, their joint attributes and the rating
 * drawn from these. A refresh reads the worn state from `XiuchanMgr` and the item records from
 * `XiuchanFuzhouBagMgr`, then feeds one summed list to the labels, the empty hint and the rating.
 * Slots and kinds are matched by index. Tapping a slot opens the tip of its talisman, or the
 * juning panel when there is no record to show.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { fillAttrs } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach, sumAttrs } from '../../../common/growth/fcSums';
import { openPanel } from '../../../common/openPanel';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { type FcComp, setFcComp } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import { NetMsg_BAG_onItemChange, NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty } from '../../../ids/netMessages';
import { Panel_XiuchanFuzhouTipUI, Panel_XiuchanJuningUI } from '../../../ids/panels';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import type { FuzhouSlotCell } from './FuzhouSlotCell';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

/** The talismans that the role wears, and what they give together. Everything else happens in the juning panel. */
export class SubXcFuzhouUI extends PanelUILayer {
  readonly pskinName = 'subXcFuzhouUISkin';
  protected override readonly redrawsOn = [NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty, NetMsg_BAG_onItemChange];
  declare slotCompList: Parts<FuzhouSlotCell, 6>;
  declare lvLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare noneLabel: Label;
  declare fcComp: FcComp;
  declare juningBtn: Button;
  /**
   * Read once; slot `i` stands for `types[i]` both when it is drawn and when it is tapped.
   */
  private readonly types = XiuchanCfg.ins().getFuzhouIds();

  protected override initCommon(): void {
    this.slotCompList.forEach((cell, i) => this.bindTap(cell, () => this.openSlot(this.types[i])));
    this.bindPanel(this.juningBtn, Panel_XiuchanJuningUI, {});
  }
  protected override regDots(): void {
    this.regDot(Badge.FuzhouHub, this.juningBtn);
  }
  protected override refresh(): void {
    this.slotCompList.forEach((cell, i) => {
      // There are six slots whatever the configuration holds. With four kinds, slots 4 and 5 are
      // hidden and `showType` isn't called for them.
      cell.visible = i < this.types.length;
      if (cell.visible) cell.showType(this.types[i], false);
    });
    this.lvLabel.text = String(XiuchanMgr.ins().getFuzhouLv());
    const attrs = sumAttrs(this.types.flatMap(attrsOf));
    fillAttrs(this.attrLabelList, attrs, { sep: '+', colour: GREEN_COLOR1_STR });
    // Depends on the summed list, so the hint also appears when talismans are worn but give no
    // attributes.
    this.noneLabel.visible = !attrs.length;
    setFcComp(this.fcComp, fcOfEach(attrs));
  }
  private openSlot(type: number): void {
    const id = XiuchanMgr.ins().getFuzhouEquipIdByType(type);
    // An empty slot yields id 0, which finds no record. The lookup covers worn talismans as well,
    // since these have left the bag.
    if (XiuchanFuzhouBagMgr.ins().getItemById(id)) openPanel(Panel_XiuchanFuzhouTipUI, { id });
    else openPanel(Panel_XiuchanJuningUI, {});
  }
}

/** What the worn talisman itself, its tempering and its seal give. */
function attrsOf(type: number): AttrPair[] {
  const mgr = XiuchanMgr.ins();
  // Tempered attributes come as records with `ck` and `cv`; they are turned into pairs so that all
  // three sources can be joined.
  const tempered = mgr.getFuzhouQiangzhouAttrsByType(type).map(({ ck, cv }): AttrPair => [ck, cv]);
  // A kind that isn't worn needs no check, as each of the three sources gives an empty list for
  // it.
  return [...XiuchanFuzhouBagMgr.ins().getFuzhouAttrs(mgr.getFuzhouEquipIdByType(type)), ...tempered, ...mgr.getFuzhouZhouyinAttrListByType(type)];
}

/*
 * Lets the player choose a mingge for one part. The part and kind that the panel is opened with
 * decide both the worn mingge shown in selGrp and the list of candidates, which leaves out mingge
 * that are already worn. A tap on a row sends the request, and its reply closes the panel.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import * as Net from '../../../ids/netMessages';
import type { Group, Label } from '../../../platform/ui/controls';
import { MinggeBagMgr } from './MinggeBagMgr';
import type { MinggeCell } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { type MinggeChoice, MinggeEquipItem_IR } from './MinggeEquipItem_IR';
import { showLines } from './MinggeRow';

/** The mingge that fit one part, the strongest first. */
export class MinggeEquipUI extends ChooserUI<MinggeChoice, { partType: number; minggeType: number }> {
  readonly pskinName = 'minggeEquipUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MINGGE_onMinggeBagNty];
  /** The mingge that the part holds now. */
  declare selGrp: Group;
  declare itemComp: MinggeCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  protected readonly cell = { ir: MinggeEquipItem_IR, irsn: 'mingge_equipitem', columns: 1 };

  protected override regNetMsgHdlrs(): void {
    // Either reply closes the panel, since a row sends one or the other depending on the kind.
    for (const id of [Net.NetMsg_MINGGE_EquipMingge, Net.NetMsg_MINGGE_EquipGoldenMingge]) this.addNetMsgHdlr(id, () => this.close());
  }
  protected things(): MinggeChoice[] {
    const { partType, minggeType } = this.data;
    const fitting = MinggeBagMgr.ins().getUnequipedMinggeListByPartType(partType, minggeType);
    // The key is negated to turn the order round: capacities 300 and 900 become -300 and -900, so
    // 900 comes first.
    return sortBy(fitting, (mingge) => -MinggeCfg.ins().getTotalFc(mingge)).map((item) => ({ item, partType, minggeType }));
  }
  protected refreshWorn(): void {
    const worn = MinggeBagMgr.ins().getEquipedByType(this.data.partType, this.data.minggeType);
    show(!!worn, this.selGrp);
    // An empty part has nothing to draw, and its group is hidden. The panel itself serves as the
    // set of lines, so its label fields must keep the names in MinggeLines.
    if (worn) showLines(this, worn);
  }
}

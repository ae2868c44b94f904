/*
 * Shows one part with its awake level, the attributes that level gives and the extra attributes.
 * Two static builders make the same kind of record: one reads the extra attributes from
 * GodEquipMgr, the other takes them from its caller, so a state that the manager does not hold can
 * be shown as well. The record arrives as `data`, from which `piece` names the part and its levels
 * and `refresh` fills the three labels.
 */
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import type { Messages } from '../../../ids/messages';
import type { Label } from '../../../platform/ui/controls';
import { awakeAttrs, GodEquipMgr } from './GodEquipMgr';
import { GodPieceTipUI } from './GodPieceTipUI';

type Pairs = readonly Messages['CommonKV1'][];
interface DetailedTipData {
  partType: number;
  lv: number;
  /** The extra attributes. */
  advAttrs: Pairs;
  equipId?: number;
  awakeLv: number;
}

/** The piece of a part with all that it gives, as it is or as it will be. */
export class GodEquipDetailedTipUI extends GodPieceTipUI<DetailedTipData> {
  readonly pskinName = 'godEquipDetailedTipUISkin';
  declare awakeLvLabel: Label;
  declare awakeAttrLabel: Label;
  declare advAttrLabel: Label;

  /** The tip's record for the worn piece. */
  static genSelfGodEqiupTipData(partType: number, lv: number, equipId: number, awakeLv: number): DetailedTipData {
    // The manager's records use attrType and attrVal, the tip's use ck and cv, so the fields are
    // renamed here. A part without info gives an empty list.
    const advAttrs = GodEquipMgr.ins()
      .getAdvAttrs(partType)
      .map(({ attrType, attrVal }) => ({ ck: attrType, cv: attrVal }));
    return { partType, lv, advAttrs, equipId, awakeLv };
  }
  static genGodEqiupTipData(partType: number, lv: number, advAttrs: Pairs, equipId: number | undefined, awakeLv: number): DetailedTipData {
    return { partType, lv, advAttrs, equipId, awakeLv };
  }

  protected get piece(): { part: number; lv: number; awakeLv: number } {
    return { part: this.data.partType, lv: this.data.lv, awakeLv: this.data.awakeLv };
  }
  protected override refresh(): void {
    super.refresh();
    const { partType, awakeLv, advAttrs } = this.data;
    this.awakeLvLabel.text = String(awakeLv);
    // Built from part and awake level alone, so a level not yet reached can be shown too.
    this.awakeAttrLabel.text = linesOf(awakeAttrs(partType, awakeLv));
    this.advAttrLabel.text = linesOf(advAttrs.map(({ ck, cv }) => [ck, cv]));
  }
}
/**
 * One line for each attribute; an empty list falls through `||` to the text of 'wu'.
 */
const linesOf = (attrs: readonly AttrPair[]): string => attrs.map((attr) => attrLine(attr, { sep: ': ' })).join('\n') || SN.GS('wu');

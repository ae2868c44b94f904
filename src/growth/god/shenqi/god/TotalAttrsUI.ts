import { PanelUILayer } from '../../../../app/PanelUILayer';
import * as UIUtil from '../../../../common/UIUtil';
import * as Attr from '../../../../ids/attrTypes';
import type { Label } from '../../../../platform/ui/controls';
import type { FcCell } from '../../../../role/FcCell';
import { calculateFcByAttrList } from '../../../../role/fightingCapacity';

const TYPES = [
  Attr.AttrType_Hp,
  Attr.AttrType_Atk,
  Attr.AttrType_Defense,
  Attr.AttrType_Hit,
  Attr.AttrType_Dodge,
  Attr.AttrType_Speed,
  Attr.AttrType_Crit,
  Attr.AttrType_CritDef,
];

/** A page with the totals of what it is about. */
export abstract class TotalAttrsUI extends PanelUILayer {
  /** For life, attack, defence, hits, dodging, speed, critical hits and the defence against these. */
  protected abstract get totalLabels(): readonly Label[];
  protected abstract get totalFc(): FcCell;

  protected showTotals(totals: Record<number, number>): void {
    this.totalLabels.forEach((label, i) => (label.text = String(totals[TYPES[i]] ?? 0)));
    UIUtil.setFcComp(this.totalFc, calculateFcByAttrList(Object.fromEntries(TYPES.map((attrType) => [attrType, totals[attrType] ?? 0]))));
  }
}

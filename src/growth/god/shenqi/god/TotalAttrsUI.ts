import { PanelUILayer } from '../../../../app/PanelUILayer';
import * as UIUtil from '../../../../common/UIUtil';
import * as Attr from '../../../../ids/attrTypes';
import type { Label } from '../../../../platform/ui/controls';
import type { FcCell } from '../../../../role/FcCell';
import { calculateFcByAttrList } from '../../../../role/fightingCapacity';

/** A page with the totals of what it is about. */
export abstract class TotalAttrsUI extends PanelUILayer {
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare hitLabel: Label;
  declare dodgeLabel: Label;
  declare speedLabel: Label;
  declare critLabel: Label;
  declare critDefLabel: Label;
  declare fcComp: FcCell;

  protected showTotals(totals: Record<number, number>): void {
    const labels: [number, Label][] = [
      [Attr.AttrType_Hp, this.hpLabel],
      [Attr.AttrType_Atk, this.atkLabel],
      [Attr.AttrType_Defense, this.defLabel],
      [Attr.AttrType_Hit, this.hitLabel],
      [Attr.AttrType_Dodge, this.dodgeLabel],
      [Attr.AttrType_Speed, this.speedLabel],
      [Attr.AttrType_Crit, this.critLabel],
      [Attr.AttrType_CritDef, this.critDefLabel],
    ];
    for (const [attrType, label] of labels) label.text = String(totals[attrType] ?? 0);
    UIUtil.setFcComp(this.fcComp, calculateFcByAttrList(Object.fromEntries(labels.map(([attrType]) => [attrType, totals[attrType] ?? 0]))));
  }
}

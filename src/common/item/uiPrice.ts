import type { Group, Image, Label } from '../../platform/ui/controls';

export interface CostComp {
  visible: boolean;
  costGrp0: Group;
  costImg0: Image;
  costLab0: Label;
  costGrp1: Group;
  costImg1: Image;
  costLab1: Label;
}

/** One or two prices; false when there is none to show. pending */
export function setCost2Currency(_comp: CostComp, _type0: number, _value0: number, _type1 = 0, _value1 = 0, _center = false): boolean {
  return false;
}
/** The icon of a currency. pending */
export function getAttrTypeImg(_attrType: number): string {
  return '';
}

import { SN } from '../boot/SN';
import { roundDown } from '../common/growth/roundDown';
import { COMBAT_ATTRS } from './combatAttrs';

/** Values by attribute type. */
export type AttrList = Readonly<Record<number, number>>;

export const fcWeight = (column: string): number => SN.CNFVAL('fccalcfactor', 1, column) ?? 0;

/** The capacity that these attributes give. Each call rounds down, so two lists together can give more than one after the other. */
export function calculateFcByAttrList(attrs: AttrList): number {
  let sum = 0;
  for (const [attrType, column] of COMBAT_ATTRS) if (attrs[attrType]) sum += attrs[attrType] * fcWeight(column);
  return roundDown(sum);
}

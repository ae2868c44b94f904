import type { IconItem_IR, IconLook } from '../../../common/growth/IconItem_IR';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import { sortBy } from '../../../common/lists/sortBy';
import { backgroundOf, iconOf } from './looks';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinMgr } from './ShenyinMgr';

/** A seal in a strip. */
export interface SealEntry {
  id: number;
  sel: boolean;
}
/** How its icon is drawn. */
export interface SealRow {
  ir: new () => IconItem_IR<SealEntry>;
  irsn: string;
}

/** A seal's name and, once it is active, what it has reached. */
export function sealLook({ id, sel }: SealEntry, level: string, lit: boolean): IconLook {
  const isActive = ShenyinMgr.ins().isShenyinActive(id);
  const icon = isActive ? iconOf(id) : backgroundOf(id);
  return { name: ShenyinCfg.ins().getShenyinName(id), nameColor: BROWN_COLOR1, icon, level: isActive ? level : '', sel, lit };
}
/** The seals in the order of the strip: active ones first. */
export function activeFirst(): number[] {
  const ids = ShenyinCfg.ins().getShenyinIds();
  return sortBy(ids, (id) => Number(!ShenyinMgr.ins().isShenyinActive(id)));
}

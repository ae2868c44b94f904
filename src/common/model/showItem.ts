import * as Aux from '../../ids/auxTypes';
import type { Group } from '../../platform/ui/controls';
import { BagCfg } from '../item/BagCfg';
import { showcase } from './showcase';
import { wearing } from './wearing';

/** Looks that are shown larger than others. */
const large: readonly number[] = [
  Aux.AuxType_fashion,
  Aux.AuxType_pet,
  Aux.AuxType_partner,
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_shenbing,
  Aux.AuxType_jingling,
];
/** An item that shows itself as particles. */
const SPARKLING = { itemId: 1056, particle: 'UI_403', scale: 1.5 };

/** Puts on show what an item is about: the role with the look that it activates, else its icon in the middle. */
export function showItem(group: Group, itemId: number): void {
  const isLarge = large.includes(BagCfg.ins().getAuxActItemFirstType(itemId));
  if (BagCfg.ins().isAuxActItem(itemId)) showcase(group, { figure: wearing(itemId, { large: isLarge }) });
  else if (itemId === SPARKLING.itemId) showcase(group, { particle: SPARKLING.particle }, { scale: SPARKLING.scale });
  else showcase(group, { image: BagCfg.ins().getItemIconUrl(itemId) }, { y: -group.height / 2 });
}

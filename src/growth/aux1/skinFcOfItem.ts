import { BagCfg } from '../../common/item/BagCfg';
import { AuxMgr } from './AuxMgr';

/** The fighting capacity of the skin that an item activates; 0 for other items. */
export function skinFcOfItem(itemId: number): number {
  const type = BagCfg.ins().getAuxActItemFirstType(itemId);
  const cfg = AuxMgr.ins().has(type) ? AuxMgr.ins().getCfg(type) : undefined;
  const skinId = cfg?.getTypeIdByActItemId(itemId);
  return skinId ? cfg!.getSkinFc(skinId) : 0;
}

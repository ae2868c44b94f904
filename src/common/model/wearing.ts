import { RoleMgr } from '../../role/RoleMgr';
import { BagCfg } from '../item/BagCfg';
import { McCompGrp } from '../McCompGrp';
import type { Looks } from '../roleLooks';

/** The role with the look that an item activates, and perhaps more: `showcase(group, { figure: wearing(itemId) })`. */
export function wearing(itemId: number, { large = false, also = {} }: { large?: boolean; also?: Looks } = {}): McCompGrp {
  const figure = new McCompGrp(RoleMgr.ins().getProfession(), true);
  figure.setLarge(large);
  figure.refresh({ ...also, [BagCfg.ins().getAuxActItemFirstType(itemId)]: BagCfg.ins().getAuxActItemAuxId(itemId) });
  return figure;
}

import type { BagItem } from '../../../common/item/records';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourGemMgr } from './ArmourGemMgr';
import { ArmourMgr } from './ArmourMgr';
import type { GemSite } from './ArmourMsgHdlr';

/** The places for gems on one part of armour. */
export const GemSites = Array.from({ length: ArmourGemCfg.GEM_SITE_NUM }, (_, i) => i + 1);

export const isSiteOpen = ({ auxType, typeId, site }: GemSite): boolean =>
  Aux2Mgr.ins().getMgr(auxType).getLv(typeId) >= ArmourGemCfg.ins().getOpenStage(site);

/** The free gems that the companion may set there. */
export function gemsFor({ auxType, typeId, partType, site }: GemSite): BagItem[] {
  const cfg = ArmourGemCfg.ins();
  const top = cfg.getGemMaxLvByLv(Aux2Mgr.ins().getMgr(auxType).getLv(typeId));
  const types = ArmourMgr.ins().getMgr(auxType).getArmourGemCanEquipTypes(typeId, partType, site);
  const fits = ({ itemId }: BagItem): boolean => cfg.getLv(itemId) <= top && [0, auxType].includes(cfg.getAuxType(itemId));
  return types.flatMap((type) => ArmourGemMgr.ins().getUnequipArmourGemItemsByType(type)).filter(fits);
}

/** A gem can be set there, or the one that is there can rise. */
export function isSiteReady(at: GemSite): boolean {
  const { auxType, typeId, partType, site } = at;
  const mgr = ArmourMgr.ins().getMgr(auxType);
  if (!isSiteOpen(at) || !mgr.isArmourActive(typeId, partType)) return false;
  return mgr.hasEquipGem(typeId, partType, site) ? mgr.canEquipGemUpgrade(typeId, partType, site) : gemsFor(at).length > 0;
}

/** There are enough gems of the level below to make one. */
export function canMakeGem(itemId: number): boolean {
  const cost = ArmourGemCfg.ins().getComposeCost(itemId);
  return cost > 0 && ArmourGemMgr.ins().getItemCountByItemId(ArmourGemCfg.ins().getMaterialId(itemId)) >= cost;
}

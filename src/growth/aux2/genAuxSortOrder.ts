import { BagMgr } from '../../common/item/BagMgr';
import { Aux2Mgr } from './Aux2Mgr';

/** Weights, each above all that the next ones can add. */
const STANDS = 1e9;
const PLACES = 10;
const OWNED = 1e8;
const QUALITY = 1e7;
const CAN_BE_ACTIVATED = 1e6;
const ORDER = 1e4;

/** How far ahead a companion stands in lists: the line-up first, then who is owned by quality, then who can be activated. */
export function genAuxSortOrder(auxType: number, typeId: number): number {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  const place = mgr.getBattlePos(typeId);
  let weight = ORDER - ORDER * cfg.getOrder(typeId) - typeId;
  if (place >= 0) weight += STANDS * (PLACES - place);
  if (mgr.isActive(typeId)) weight += OWNED + QUALITY * cfg.getQuality(typeId);
  else if (BagMgr.ins().getItemCountByItemId(cfg.getActItemId(typeId)) > 0) weight += CAN_BE_ACTIVATED;
  return weight;
}

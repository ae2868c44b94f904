import { canRaise, type Line } from '../../../common/growth/Line';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { TiannvStarMapCfg } from './TiannvStarMapCfg';
import { TiannvStarMapMgr } from './TiannvStarMapMgr';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

export const starItemId = (): number => GlobalUtil.ins().getValue('astrology_upgrade_item_id');
/** The item that one draw takes, and how many of it. */
export const drawPrice = (): readonly [itemId: number, need: number] => [
  GlobalUtil.ins().getValue('astrology_id'),
  GlobalUtil.ins().getValue('astrology_cost'),
];

const starLv = (starId: number): number => TiannvStarPowerMgr.ins().getXingtuLvById(starId);
export const starLine: Line = {
  lv: starLv,
  top: () => TiannvStarPowerCfg.ins().getMaxLv(),
  price: (starId) => [[starItemId(), TiannvStarPowerCfg.ins().getStarUpCost(starId, starLv(starId))]],
};

const mapLv = (mapId: number): number => TiannvStarMapMgr.ins().getStarMapLvByMapId(mapId);
export const starMapLine: Line = {
  lv: mapLv,
  top: (mapId) => TiannvStarMapCfg.ins().getStarMapMaxLvByMapId(mapId),
  price: (mapId) => {
    const cost = TiannvStarMapCfg.ins().getCostItemInfo(mapId, mapLv(mapId) + 1);
    return cost ? [cost] : [];
  },
};
/** Each map waits until the one before it is at its top. */
export function isMapOpen(mapId: number): boolean {
  const ids = TiannvStarMapCfg.ins().getStarMapIds();
  const before = ids[ids.indexOf(mapId) - 1];
  return before === undefined || mapLv(before) >= starMapLine.top(before);
}
/** The map that comes next; none once all are at their top. */
export const nextMap = (): number | undefined =>
  TiannvStarMapCfg.ins()
    .getStarMapIds()
    .find((mapId) => mapLv(mapId) < starMapLine.top(mapId));
export const canRaiseMap = (mapId: number): boolean => isMapOpen(mapId) && canRaise(starMapLine, mapId);

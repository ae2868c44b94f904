/*
 * Lights the star power tab when a star, or later a star map, has something to do. The items it
 * names are those for a draw, for the stars and for the next map, looked up afresh at each call
 * because the next map changes with progress.
 */
import { rule } from '../../app/dot/rule';
import { canRaiseMap, drawPrice, nextMap, starItemId, starMapLine } from '../../growth/aux1/starpower/starLines';
import { Tab_Stars, Tab_StarUp } from '../../growth/aux1/starpower/starTabs';
import { TiannvStarMapCfg } from '../../growth/aux1/starpower/TiannvStarMapCfg';
import { TiannvStarPowerCfg } from '../../growth/aux1/starpower/TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from '../../growth/aux1/starpower/TiannvStarPowerMgr';
import { TiannvUtil } from '../../growth/aux1/tiannv/TiannvUtil';
import { Badge } from '../../ids/badges';
import { DotEvent_UpgradeStarMap, DotEvent_XingtuInfo } from '../../ids/dotEvents';
import { Func_TiannvStarPower } from '../../ids/functions';

/** Some star has something to do, or, once they all are at their top, some star map. */
function isLit(): boolean {
  const stars = TiannvStarPowerCfg.ins().getAllStarIds();
  // Each star is checked on both tabs, and the first hit ends the search before the maps are
  // looked at.
  if (stars.some((starId) => [Tab_Stars, Tab_StarUp].some((tab) => TiannvUtil.isTNSPItemDotActive(starId, tab)))) return true;
  return TiannvStarPowerMgr.ins().isPreAllLvMax() && TiannvStarMapCfg.ins().getStarMapIds().some(canRaiseMap);
}
/** Of the map that comes next. */
const mapItemId = (): number | undefined => starMapLine.price(nextMap() ?? 0)[0]?.[0];
export const Dot_tiannvUI_xingliTabBtn = rule(
  () => ({
    func: Func_TiannvStarPower,
    events: [DotEvent_XingtuInfo, DotEvent_UpgradeStarMap],
    items: () => [drawPrice()[0], starItemId(), mapItemId()],
    test: isLit,
  }),
  Badge.StarPower,
);

import { Status_Code9 } from '../src/ids/statuses';
import { pairs, pay } from './growth';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';
import { column, globals, number, rowIds } from './server/tables';

const TOP = Math.max(...rowIds('tiannv_star_level').map((id) => number('tiannv_star_level', id, 'lv')));
const partsOf = (starId: number): readonly number[] => column('tiannv_star', starId, 'part_ids') ?? [];
const star = (lv: number) => ({ lv, placed: new Map<number, number>(), drawn: new Map<number, number>(), since: new Map<number, number>() });
/** All but the first are at their top, so that the star maps are near. */
const sky = perRole(() => ({
  stars: new Map(rowIds('tiannv_star').map((starId) => [starId, star(starId === 1 ? TOP - 2 : TOP)])),
  maps: new Map<number, number>(),
}));
const starOf = (player: Player, starId: number): ReturnType<typeof star> => sky(player).stars.get(starId) ?? refuse(Status_Code9);

function push(player: Player): void {
  const infos = [...sky(player).stars].map(([xingtuId, { lv, placed, drawn, since }]) => ({
    xingtuId,
    lv,
    partInfo: pairs(placed),
    availablePartInfo: pairs(drawn),
    activateTime: pairs(since),
  }));
  player.push('XingtuInfoNty', { infos, baseTime: seconds() });
}
const pushMaps = (player: Player): void => player.push('UpgradeStarMapNty', { starMap: pairs(sky(player).maps) });

export const entered = (player: Player): void => {
  push(player);
  pushMaps(player);
};

export const handlers: Handlers = {
  AstrologyReq: ({ xingtuId, partIndex, costType }, player) => {
    const [{ drawn }, parts] = [starOf(player, xingtuId), partsOf(xingtuId)];
    pay(player, globals.astrology_id!, globals.astrology_cost!, costType);
    drawn.set(partIndex, parts[Math.floor(parts.length * Math.random())] ?? refuse(Status_Code9));
    return { xingtuId, availablePartInfo: pairs(drawn) };
  },
  ReplaceXingtuPartReq: ({ xingtuId, partIndex }, player) => {
    const { placed, drawn, since } = starOf(player, xingtuId);
    placed.set(partIndex, drawn.get(partIndex) ?? refuse(Status_Code9));
    drawn.delete(partIndex);
    since.set(partIndex, seconds());
    push(player);
  },
  UpgradeXingtuReq: ({ xingtuId, costType }, player) => {
    const one = starOf(player, xingtuId);
    const level = rowIds('tiannv_star_level').find(
      (id) => number('tiannv_star_level', id, 'star_id') === xingtuId && number('tiannv_star_level', id, 'lv') === one.lv,
    );
    pay(player, globals.astrology_upgrade_item_id!, number('tiannv_star_level', level ?? 0, 'cost') || refuse(Status_Code9), costType);
    one.lv++;
    push(player);
  },
  UpgradeStarMapReq: ({ mapId, costType }, player) => {
    const { maps } = sky(player);
    const lv = 1 + (maps.get(mapId) ?? 0);
    const row = rowIds('star_map').find((id) => number('star_map', id, 'map_id') === mapId && number('star_map', id, 'lv') === lv);
    const [itemId, count] = column<[number, number]>('star_map', row ?? refuse(Status_Code9), 'consume');
    pay(player, itemId, count, costType);
    maps.set(mapId, lv);
    pushMaps(player);
    return { mapId, lv };
  },
};

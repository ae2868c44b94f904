/*
 * Keeps the stars and star maps of each role and turns them into attributes. A part is first drawn
 * by chance for a place of a star and counts for nothing until it is put there. Levels of stars
 * and maps are bought step by step along the rows of their tables. Handlers that change what
 * roleAttrs adds up send the new state and then call attrsChanged.
 */
import { type Attr, basics, named, pairs, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

/**
 * The highest level in the whole table, taken over the rows of all stars.
 */
const TOP = Math.max(...rowIds('tiannv_star_level').map((id) => number('tiannv_star_level', id, 'lv')));
const partsOf = (starId: number): readonly number[] => column('tiannv_star', starId, 'part_ids') ?? [];
/**
 * The three maps share their keys, the places of the star: the part in use, the part drawn and the
 * time the part was put in.
 */
const star = (lv: number) => ({ lv, placed: new Map<number, number>(), drawn: new Map<number, number>(), since: new Map<number, number>() });
/** The stars of a new role: all but the first are at their top, so that the star maps are near. */
const sky = perRole(() => ({
  stars: new Map(rowIds('tiannv_star').map((starId) => [starId, star(starId === 1 ? TOP - 2 : TOP)])),
  maps: new Map<number, number>(),
}));
const starOf = (player: Player, starId: number): ReturnType<typeof star> => sky(player).stars.get(starId) ?? refuse('unmet');

/**
 * Gives 0 if the star has no row of that level.
 */
const levelRow = (starId: number, lv: number): number =>
  rowIds('tiannv_star_level').find((id) => number('tiannv_star_level', id, 'star_id') === starId && number('tiannv_star_level', id, 'lv') === lv) ??
  0;
const mapRow = (mapId: number, lv: number): number | undefined =>
  rowIds('star_map').find((id) => number('star_map', id, 'map_id') === mapId && number('star_map', id, 'lv') === lv);
/** What the stars with their parts give the role, and the star maps. */
export function roleAttrs(player: Player): Attr[] {
  // The row of a star map is sure to be found here, since a level gets into maps only after its
  // row was found.
  const { stars, maps } = sky(player);
  const ofStar = (starId: number, { lv, placed }: ReturnType<typeof star>): Attr[] => [
    ...basics('tiannv_star_level', levelRow(starId, lv), 1),
    ...[...placed.values()].flatMap((partId) => basics('tiannv_star_part', partId, 1)),
  ];
  return [
    ...[...stars].flatMap(([starId, one]) => ofStar(starId, one)),
    ...[...maps].flatMap(([mapId, lv]) => named('star_map', mapRow(mapId, lv)!)),
  ];
}

function push(player: Player): void {
  const infos = [...sky(player).stars].map(([xingtuId, { lv, placed, drawn, since }]) => ({
    xingtuId,
    lv,
    partInfo: pairs(placed),
    availablePartInfo: pairs(drawn),
    activateTime: pairs(since),
  }));
  // The present time goes along, so that the times in activateTime can be measured against it.
  player.push('XingtuInfoNty', { infos, baseTime: seconds() });
}
const pushMaps = (player: Player): void => player.push('UpgradeStarMapNty', { starMap: pairs(sky(player).maps) });

export const entered = (player: Player): void => {
  push(player);
  pushMaps(player);
};

export const handlers: Handlers = {
  AstrologyReq: ({ xingtuId, partIndex, costType }, player) => {
    const { drawn } = starOf(player, xingtuId);
    const parts = partsOf(xingtuId);
    pay(player, globals.astrology_id!, globals.astrology_cost!, costType);
    // The index runs from 0 to one less than the number of parts. A new draw for the same place
    // replaces the one before, and the attributes stay as they are.
    drawn.set(partIndex, parts[Math.floor(parts.length * Math.random())] ?? refuse('unmet'));
    return { xingtuId, availablePartInfo: pairs(drawn) };
  },
  ReplaceXingtuPartReq: ({ xingtuId, partIndex }, player) => {
    const { placed, drawn, since } = starOf(player, xingtuId);
    // Without a drawn part this refuses before anything is changed.
    placed.set(partIndex, drawn.get(partIndex) ?? refuse('unmet'));
    // A drawn part is used up, so the same request cannot put it in twice.
    drawn.delete(partIndex);
    since.set(partIndex, seconds());
    push(player);
    attrsChanged(player);
  },
  UpgradeXingtuReq: ({ xingtuId, costType }, player) => {
    const one = starOf(player, xingtuId);
    // The row of the present level holds the price of the next one. A price of 0 is refused before
    // pay runs, which ends the climb at such a row.
    const need = number('tiannv_star_level', levelRow(xingtuId, one.lv), 'cost');
    pay(player, globals.astrology_upgrade_item_id!, need || refuse('unmet'), costType);
    one.lv++;
    push(player);
    attrsChanged(player);
  },
  UpgradeStarMapReq: ({ mapId, costType }, player) => {
    const { maps } = sky(player);
    // A map not yet begun counts as level 0, so its first upgrade asks for level 1.
    const lv = 1 + (maps.get(mapId) ?? 0);
    // Unlike with the stars, the price stands in the row of the level to be reached. Past the last
    // level there is no row, and the request is refused before paying.
    const [itemId, count] = column<[number, number]>('star_map', mapRow(mapId, lv) ?? refuse('unmet'), 'consume');
    pay(player, itemId, count, costType);
    maps.set(mapId, lv);
    pushMaps(player);
    attrsChanged(player);
    return { mapId, lv };
  },
};

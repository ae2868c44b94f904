/*
 * Keeps one star map for each role and answers the requests to light a star, move one and take the
 * rewards. Handlers reach the map through map(), which first renews one whose time is over, then
 * they check the rules, change it in place and send it whole with tell. Stars come to free points
 * by chance through placeStar, and a full map with more lines opens more tiers of rewards.
 */
import { STARS_NEEDED } from '../../src/activity/misc/starDia/StarDiaMgr';
import { StarDiaUtil } from '../../src/activity/misc/starDia/StarDiaUtil';
import { DAY } from '../../src/common/timeUnits';
import { Activity_TreasureStarDia } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const TASKS = 'xingtubaozang_targets';
const REWARDS = 'xingtubaozang_reward';
const RELIGHTS = 'xingtubaozang_relight';
const POINTS = Array.from({ length: 16 }, (_, i) => i + 1);
const LASTS = 3 * DAY;

export const runs = { opening: [Activity_TreasureStarDia] };

/** As many tasks are done as the reward takes stars. */
const fresh = () => ({
  ids: [] as number[],
  task: rowIds(TASKS).map((ck, i) => ({ ck, cv: i < STARS_NEEDED ? number(TASKS, ck, 'num') : 0 })),
  lit: [] as number[],
  resetTime: seconds() + LASTS,
  relightCount: 0,
});
const maps = perRole(fresh);
/** After its time the map begins anew. */
function map(player: Player): ReturnType<typeof fresh> {
  // The map is read again below, since renew puts another in its place.
  if (maps(player).resetTime <= seconds()) maps.renew(player);
  return maps(player);
}
const tell = (player: Player): void => player.push('XingtubaozangNty', map(player));
export const entered = tell;

function placeStar(player: Player): number {
  const { lit } = map(player);
  const free = POINTS.filter((point) => !lit.includes(point));
  const point = free[Math.floor(Math.random() * free.length)]!;
  lit.push(point);
  return point;
}
export const handlers: Handlers = {
  XtbzLightReq: (_request, player) => {
    if (map(player).lit.length >= STARS_NEEDED) refuse('unmet');
    placeStar(player);
    tell(player);
  },
  XtbzRelightReq: ({ point }, player) => {
    const own = map(player);
    const next = own.relightCount + 1;
    // Finds the first row whose upper bound lies above the number of this relight; the bound
    // itself is excluded. If the bounds were 3 and 6, the third relight would take the second row.
    // Past the last bound there is no row, and the request is refused.
    const price = rowIds(RELIGHTS).find((id) => column<number[]>(RELIGHTS, id, 'count')[1]! > next);
    if (!price || !own.lit.includes(point) || own.lit.length > globals.xingtubaozang_relight_in_x!) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number(RELIGHTS, price, 'cost'));
    own.relightCount = next;
    // The new star is placed while the old one is still lit, so it cannot fall on the same point
    // again.
    const newPoint = placeStar(player);
    own.lit = own.lit.filter((lit) => lit !== point);
    tell(player);
    return { newPoint };
  },
  XtbzGetReq: ({ ids }, player) => {
    const own = map(player);
    // getLineNum gets points counted from 0, while the map counts from 1. One tier is open without
    // a line.
    const tiers = 1 + StarDiaUtil.getLineNum(own.lit.map((point) => point - 1));
    const tierOf = (id: number): number => Math.ceil(id / 3);
    // Rewards 1 to 3 are tier 1, 4 to 6 tier 2, and so on. With two lines, 1, 4 and 7 may be taken
    // together, but 1 and 2 may not, as they share a tier.
    const isFair = new Set(ids.map(tierOf)).size === ids.length && ids.every((id) => tierOf(id) <= tiers);
    if (own.ids.length || own.lit.length < STARS_NEEDED || !ids.length || !isFair) refuse('unmet');
    // Ids that are set mark the rewards as taken, so a second request is refused until the map is
    // renewed.
    own.ids = ids;
    tell(player);
    gain(
      player,
      ids.flatMap((id) => column<[number, number][]>(REWARDS, id, 'reward')),
    );
  },
};

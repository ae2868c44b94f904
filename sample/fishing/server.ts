/*
 * Plays the server for the fishing activity with its casts, catches, ranking and recharge rewards.
 * StartFishingActivityReq checks the tries, takes the price and marks the rod as cast;
 * EndFishingActivityReq needs that mark, draws a fish and clears it. Both work on one state per
 * player and run, which tell sends after each change. The ranking sets the player's score beside
 * three invented rivals.
 */
import { FishUtil } from '../../src/activity/misc/fishing/FishUtil';
import { Activity_BgFishRecharge, Activity_PlayFishing } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { taken } from '../activity/server/claims';
import { isOn, perRun } from '../activity/server/calendar';
import { gain, take } from '../common/server';
import { strangers } from '../../sandbox/people';
import { rechargedIn } from '../../sandbox/ledger';
import { changeAmount } from '../role/server/role';
import { type Handlers, type Race, refuse } from '../../sandbox/server/handlers';
import type { Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { forRecharges } from '../activity/server/goals';

export const runs = { opening: [Activity_PlayFishing, Activity_BgFishRecharge] };
const FISH = 'fishing_activity_base';
const COST = 'fishing_activity_cost';
/**
 * count is the casts since the last dawn, buyCount the extra ones bought since then, totalCount
 * all casts. rod is the type now cast, and 0 means none.
 */
const own = perRun([Activity_PlayFishing], () => ({ count: 0, buyCount: 0, totalCount: 0, score: 0, rod: 0 }));

function tell(player: Player): void {
  // rod is for the server's own use and is left out of the notice.
  const { rod: _rod, ...personal } = own(player);
  const recharge = rechargedIn(player, Activity_BgFishRecharge);
  player.push('FishingActivityPersonalNty', { ...personal, recharge, ids: taken(player, Activity_BgFishRecharge) });
}
export const rewards = forRecharges(Activity_BgFishRecharge, 'fishing_recharge_reward', { tell });
/**
 * A new day gives back the free casts and the right to buy more; score and totalCount go on.
 */
export const dawned = (player: Player): void => void Object.assign(own(player), { count: 0, buyCount: 0 });
export const paid = tell;
export function entered(player: Player): void {
  own(player).rod = 0; // the client that had cast it is gone
  player.push('FishingActivityInfoNty', { isStart: Number(isOn(player, Activity_PlayFishing)) });
  tell(player);
}

function ranking(player: Player): { ranks: { name: string; score: number; rank: number }[]; myRank: number; myScore: number } {
  const { score } = own(player);
  const others = strangers(player)
    .slice(0, 3)
    .map(({ name }, i) => ({ name, score: 400 - 120 * i }));
  // The rivals hold 400, 280 and 160, so a score of 300 is second. A player without points is not
  // listed, and at equal points he stands below the rival, because he was added last and the sort
  // is stable.
  const ranks = [...others, ...(score ? [{ name: player.role.roleName, score }] : [])]
    .toSorted((a, b) => b.score - a.score)
    .map((row, i) => ({ ...row, rank: i + 1 }));
  // Not being listed gives -1 + 1 = 0, which is the rank of a player without points.
  return { ranks, myRank: ranks.findIndex(({ name }) => name === player.role.roleName) + 1, myScore: score };
}
export const races: Record<number, Race> = {
  [Activity_PlayFishing]: { table: 'fishing_activity_rank', standing: (player) => [ranking(player).myRank, own(player).score] },
};
export const handlers: Handlers = {
  StartFishingActivityReq: ({ type, useGold }, player) => {
    const mine = own(player);
    // One rod at a time, and each bought cast raises the day's limit by one.
    if (mine.rod || mine.count >= globals.fishing_activity_free_count! + mine.buyCount) refuse('tries');
    // Type 1 is free; higher types cost gold or tickets from the same row. Payment comes before
    // the cast is marked, so an error thrown while paying uses up no try.
    if (type > 1 && useGold) changeAmount(player, AttrType_Gold, -number(COST, type, 'cost'));
    else if (type > 1) take(player, globals.fishing_activity_ticket_id!, number(COST, type, 'ticket'));
    mine.rod = type;
    mine.count++;
    mine.totalCount++;
    tell(player);
  },
  EndFishingActivityReq: ({ rate }, player) => {
    const mine = own(player);
    if (!mine.rod) refuse('unmet');
    const [lower, higher] = FishUtil.getQuality(mine.rod);
    const quality = Math.random() * 100 < rate ? higher : lower;
    // Each fish of the drawn quality is equally likely. The table needs at least one per quality,
    // or fishId would be undefined.
    const fish = rowIds(FISH).filter((id) => number(FISH, id, 'quality') === quality);
    const fishId = fish[Math.floor(Math.random() * fish.length)]!;
    // Ends the cast: another request to end is refused until a new one starts, so a cast yields
    // one fish.
    mine.rod = 0;
    mine.score += number(FISH, fishId, 'points');
    tell(player);
    gain(player, column(FISH, fishId, 'reward'));
    return { fishId };
  },
  BuyFishingActivityCountReq: (_request, player) => {
    // The limit is per day, as dawned sets buyCount back to 0.
    if (own(player).buyCount >= globals.fishing_activity_buy_count!) refuse('tries');
    changeAmount(player, AttrType_Gold, -globals.fishing_activity_buy_cost!);
    own(player).buyCount++;
    tell(player);
  },
  ViewFishingActivityRankReq: (_request, player) => ranking(player),
};

import * as Act from '../../../src/ids/activities';
import { isCommonTier } from '../../../src/shop/recharge/rechargeTypes';
import { runs as isRunning } from '../../activity/server/calendar';
import { taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';

export const runs = {
  opening: [Act.Activity_KaifuSingleRecharge, Act.Activity_KaifuRedPhoenix],
  merged: [Act.Activity_KaifuRebateHongbao],
  festival: [Act.Activity_BgDimensityCome, Act.Activity_FestivalThanksGivingRecharge],
};

const PHOENIX = 'chihuangnvdi';
const SINGLE = 'single_recharge_reward';
/** As an item. */
const GOLD = 1;
/** What was spent and recharged before the sandbox started. */
const YESTERDAY = { gold: 6000, rmb: 68 };
const kept = perRole(() => ({
  /** The first amount has been paid before. */
  singles: new Map(rowIds(SINGLE).map((id) => [id, { id, rechargeTime: Number(id === 1), rewardTime: 0 }])),
  rmb: 30,
  dimensity: [] as number[],
  thanksgiving: 0,
  /** By the activity's day. */
  spent: new Map<number, number>([[1, YESTERDAY.gold]]),
  recharged: new Map<number, number>([[1, YESTERDAY.rmb]]),
  packets: [] as { ck: number; cv: number[] }[],
}));
/** The rebate is in its second day when the sandbox starts. */
const rebateDay = ({ state }: Player): number => 2 + state.switches.days;
const add = (days: Map<number, number>, day: number, more: number): unknown => days.set(day, (days.get(day) ?? 0) + more);
const pairs = (days: Map<number, number>): { ck: number; cv: number }[] => [...days].map(([ck, cv]) => ({ ck, cv }));

const tellSingles = (player: Player): void => player.push('SingleRechargeNty', { infos: [...kept(player).singles.values()] });
const tellDimensity = (player: Player): void => player.push('MoShiBefallNty', { totalRmb: kept(player).rmb, rechargeAwards: kept(player).dimensity });
const tellThanks = (player: Player): void =>
  player.push('GanenEveryDayRechargeNty', { totalRechargeRmb: kept(player).rmb, rechargeAwardId: kept(player).thanksgiving });
/** `now`: the tier that is being taken just now. */
function tellPhoenix(player: Player, now = 0): void {
  const { rmb } = kept(player);
  const gone = [...taken(player, Act.Activity_KaifuRedPhoenix), now];
  const reached = rowIds(PHOENIX).filter((id) => number(PHOENIX, id, 'rmb') <= rmb);
  player.push('ChihuannvdiGiftNty', { rmb, giftIds: reached.map((id) => ({ ck: id, cv: Number(!gone.includes(id)) })) });
}
const tellRebate = (player: Player): void => {
  const { spent: gold, recharged, packets } = kept(player);
  player.push('RebateHongbaoNty', { day: rebateDay(player), consume: pairs(gold), recharge: pairs(recharged), receive: packets });
};
export function entered(player: Player): void {
  for (const tell of [tellSingles, tellDimensity, tellThanks, tellRebate]) tell(player);
  tellPhoenix(player);
}
export const switched = entered;

export function paid(player: Player, rechargeId: number): void {
  const state = kept(player);
  const amount = number('rechargedetail', rechargeId, 'price');
  state.rmb += amount;
  add(state.recharged, rebateDay(player), amount);
  if (isCommonTier(number('rechargedetail', rechargeId, 'type')))
    for (const row of state.singles.values()) if (number(SINGLE, row.id, 'rmb') === amount) row.rechargeTime++;
  entered(player);
}
export function spent(player: Player, gold: number): void {
  add(kept(player).spent, rebateDay(player), gold);
  tellRebate(player);
}

export const rewards = {
  [Act.Activity_KaifuRedPhoenix]: (player: Player, id: number): void => {
    if (number(PHOENIX, id, 'rmb') > kept(player).rmb) refuse('unmet');
    tellPhoenix(player, id);
    gain(player, column(PHOENIX, id, 'reward'));
  },
  [Act.Activity_KaifuSingleRecharge]: (player: Player, id: number): void => {
    const row = kept(player).singles.get(id);
    if (!row || row.rewardTime >= Math.min(row.rechargeTime, number(SINGLE, id, 'times'))) refuse('tries');
    row.rewardTime++;
    tellSingles(player);
    gain(player, column(SINGLE, id, 'rewards'));
  },
};
export const repeats = [Act.Activity_KaifuSingleRecharge];

export const handlers: Handlers = {
  MoShiBefallReq: ({ cfgId }, player) => {
    const { rmb, dimensity } = kept(player);
    const need = number('moshi_befall_award', cfgId, 'money');
    if (!need || rmb < need || dimensity.includes(cfgId) || !isRunning(player, Act.Activity_BgDimensityCome)) refuse('unmet');
    dimensity.push(cfgId);
    tellDimensity(player);
    gain(player, column('moshi_befall_award', cfgId, 'reward'));
  },
  GanenEveryDayRechargeReq: ({ rechargeAwardId }, player) => {
    const state = kept(player);
    const need = number('ganen_everyday_recharge', rechargeAwardId, 'money');
    if (!need || state.rmb < need || state.thanksgiving === rechargeAwardId) refuse('unmet');
    state.thanksgiving = rechargeAwardId;
    gain(player, column('ganen_everyday_recharge', rechargeAwardId, 'reward'));
    return { rechargeAwardId };
  },
  RebateHongbaoReq: ({ day, cfgId }, player) => {
    const { spent: gold, recharged, packets } = kept(player);
    const need = (name: string): number => number('rebate_hongbao', cfgId, name);
    const got = packets.find(({ ck }) => ck === day);
    const isDue = day === rebateDay(player) - 1 && (gold.get(day) ?? 0) >= need('cost') && (recharged.get(day) ?? 0) >= need('recharge');
    if (!need('rebate') || !isDue || got?.cv.includes(cfgId)) refuse('unmet');
    if (got) got.cv.push(cfgId);
    else packets.push({ ck: day, cv: [cfgId] });
    tellRebate(player);
    gain(player, [[GOLD, need('rebate')]]);
  },
};

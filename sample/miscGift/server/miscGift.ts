import { rechargedByDay, spentByDay, totalRecharge } from '../../../sandbox/ledger';
import * as Act from '../../../src/ids/activities';
import { Item_Gold } from '../../../src/ids/moneyItems';
import { isCommonTier } from '../../../src/shop/recharge/rechargeTypes';
import { runs as isRunning, serverDay } from '../../activity/server/calendar';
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
const kept = perRole(() => ({
  singles: new Map(rowIds(SINGLE).map((id) => [id, { id, rechargeTime: 0, rewardTime: 0 }])),
  dimensity: [] as number[],
  thanksgiving: 0,
  packets: [] as { ck: number; cv: number[] }[],
}));
/** The rebate is in its second day when the sandbox starts. */
const rebateDay = ({ state }: Player): number => 2 + state.days;
/** Amounts by the activity's day, which are kept by the server's. */
function sinceBegin(player: Player, days: ReadonlyMap<number, number>): { ck: number; cv: number }[] {
  const before = serverDay(player) - rebateDay(player);
  return [...days].filter(([day]) => day > before).map(([day, cv]) => ({ ck: day - before, cv }));
}

const tellSingles = (player: Player): void => player.push('SingleRechargeNty', { infos: [...kept(player).singles.values()] });
const tellDimensity = (player: Player): void =>
  player.push('MoShiBefallNty', { totalRmb: totalRecharge(player), rechargeAwards: kept(player).dimensity });
const tellThanks = (player: Player): void =>
  player.push('GanenEveryDayRechargeNty', { totalRechargeRmb: totalRecharge(player), rechargeAwardId: kept(player).thanksgiving });
/** `now`: the tier that is being taken just now. */
function tellPhoenix(player: Player, now = 0): void {
  const rmb = totalRecharge(player);
  const gone = [...taken(player, Act.Activity_KaifuRedPhoenix), now];
  const reached = rowIds(PHOENIX).filter((id) => number(PHOENIX, id, 'rmb') <= rmb);
  player.push('ChihuannvdiGiftNty', { rmb, giftIds: reached.map((id) => ({ ck: id, cv: Number(!gone.includes(id)) })) });
}
const tellRebate = (player: Player): void => {
  const consume = sinceBegin(player, spentByDay(player));
  const recharge = sinceBegin(player, rechargedByDay(player));
  player.push('RebateHongbaoNty', { day: rebateDay(player), consume, recharge, receive: kept(player).packets });
};
export function entered(player: Player): void {
  for (const tell of [tellSingles, tellDimensity, tellThanks, tellRebate]) tell(player);
  tellPhoenix(player);
}
export const switched = entered;

export function paid(player: Player, rechargeId: number): void {
  const state = kept(player);
  const amount = number('rechargedetail', rechargeId, 'price');
  if (isCommonTier(number('rechargedetail', rechargeId, 'type')))
    for (const row of state.singles.values()) if (number(SINGLE, row.id, 'rmb') === amount) row.rechargeTime++;
  entered(player);
}
export const spent = tellRebate;

export const rewards = {
  [Act.Activity_KaifuRedPhoenix]: (player: Player, id: number): void => {
    if (number(PHOENIX, id, 'rmb') > totalRecharge(player)) refuse('unmet');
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
    const { dimensity } = kept(player);
    const need = number('moshi_befall_award', cfgId, 'money');
    if (!need || totalRecharge(player) < need || dimensity.includes(cfgId) || !isRunning(player, Act.Activity_BgDimensityCome)) refuse('unmet');
    dimensity.push(cfgId);
    tellDimensity(player);
    gain(player, column('moshi_befall_award', cfgId, 'reward'));
  },
  GanenEveryDayRechargeReq: ({ rechargeAwardId }, player) => {
    const state = kept(player);
    const need = number('ganen_everyday_recharge', rechargeAwardId, 'money');
    if (!need || totalRecharge(player) < need || state.thanksgiving === rechargeAwardId) refuse('unmet');
    state.thanksgiving = rechargeAwardId;
    gain(player, column('ganen_everyday_recharge', rechargeAwardId, 'reward'));
    return { rechargeAwardId };
  },
  RebateHongbaoReq: ({ day, cfgId }, player) => {
    const { packets } = kept(player);
    const reached = (days: ReadonlyMap<number, number>): number => sinceBegin(player, days).find(({ ck }) => ck === day)?.cv ?? 0;
    const need = (name: string): number => number('rebate_hongbao', cfgId, name);
    const got = packets.find(({ ck }) => ck === day);
    const isDue = day === rebateDay(player) - 1 && reached(spentByDay(player)) >= need('cost') && reached(rechargedByDay(player)) >= need('recharge');
    if (!need('rebate') || !isDue || got?.cv.includes(cfgId)) refuse('unmet');
    if (got) got.cv.push(cfgId);
    else packets.push({ ck: day, cv: [cfgId] });
    tellRebate(player);
    gain(player, [[Item_Gold, need('rebate')]]);
  },
};

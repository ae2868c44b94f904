import * as Activity from '../../../src/ids/activities';
import { runs as isRunning, serverDay } from '../../activity/server/calendar';
import { taken } from '../../activity/server/claims';
import { soldPacks } from '../../activity/server/soldPacks';
import { gain } from '../../common/server';
import { totalRecharge } from '../../../sandbox/ledger';
import { refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';

const { Activity_FestivalNationalDayCarnival: CARNIVAL, Activity_FestivalNationalDayHigh: HIGH } = Activity;
const { Activity_FestivalNationalDayBless: BLESS, Activity_FestivalNationalDayGift: GIFT } = Activity;
export const runs = { festival: [CARNIVAL, HIGH, BLESS, GIFT] };
/** The days of the festival are counted from the day on which the sandbox started. */
const packs = soldPacks(GIFT, 'guoqing_gift', ({ state }, id) => number('guoqing_gift', id, 'activity_open_day') === state.days + 1);
export const rewards = {
  [CARNIVAL]: claim(CARNIVAL, 'guoqing_kuanghuan_reward'),
  [HIGH]: claim(HIGH, 'guoqing_haidian_reward'),
  [BLESS]: bless,
  [GIFT]: packs.claim,
};
export const repeats = [BLESS];

const Task_Login = 1;
const Task_Spend = 2;
const kept = perRole(() => ({ spent: { day: 0, times: 0 }, blessed: { day: 0, line: 0 } }));
const spentToday = (player: Player): number => (kept(player).spent.day === serverDay(player) ? kept(player).spent.times : 0);

function tell(player: Player, ...[activity, id]: [activity?: number, id?: number]): void {
  if (!isRunning(player, HIGH)) return;
  const rmb = totalRecharge(player);
  const receiveIds = (of: number): number[] => [...taken(player, of), ...(of === activity && id ? [id] : [])];
  const tasks = new Map([
    [Task_Login, 1],
    [Task_Spend, spentToday(player)],
  ]);
  const pointsOf = (table: string, isDone: (row: number) => boolean): number =>
    rowIds(table).reduce((sum, row) => sum + (isDone(row) ? number(table, row, 'point') : 0), 0);
  const count =
    pointsOf('guoqing_haidian_recharge', (row) => rmb >= number('guoqing_haidian_recharge', row, 'rmb')) +
    pointsOf(
      'guoqing_haidian_task',
      (row) => (tasks.get(number('guoqing_haidian_task', row, 'task_type')) ?? 0) >= number('guoqing_haidian_task', row, 'cond'),
    );
  player.push('GuoqingKuanhuanNty', { rmb, receiveIds: receiveIds(CARNIVAL) });
  player.push('GuoqingHaidianNty', { actId: HIGH, rmb, receiveIds: receiveIds(HIGH), task: [...tasks].map(([ck, cv]) => ({ ck, cv })), count });
}
function claim(activity: number, table: string): (player: Player, id: number) => void {
  return (player, id) => {
    tell(player, activity, id);
    gain(player, column(table, id, 'reward'));
  };
}

function tellBlessing(player: Player): void {
  const { day, line } = kept(player).blessed;
  player.push('GuoqingZhufuNty', { stateIdx: line, count: Number(day === serverDay(player)) });
}
function bless(player: Player, line: number): void {
  if (kept(player).blessed.day === serverDay(player)) refuse('unmet');
  kept(player).blessed = { day: serverDay(player), line };
  tellBlessing(player);
  const prizes = rowIds('guoqing_zhufu_jiangchi');
  const prize = prizes[Math.floor(Math.random() * prizes.length)]!;
  gain(player, [[number('guoqing_zhufu_jiangchi', prize, 'item_id'), number('guoqing_zhufu_jiangchi', prize, 'item_count')]]);
}

export function entered(player: Player): void {
  tell(player);
  tellBlessing(player);
  packs.tell(player);
}
export const switched = entered;
export function paid(player: Player, rechargeId: number): void {
  packs.paid(player, rechargeId);
  tell(player);
}
export function spent(player: Player): void {
  kept(player).spent = { day: serverDay(player), times: spentToday(player) + 1 };
  tell(player);
}

import * as Act from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { createDay } from '../gift/server';
import { gain } from '../common/server';
import { totalRecharge } from '../../sandbox/ledger';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, number } from '../../sandbox/server/tables';

/** Who plays on the merged server has been away for long. */
export const runs = {
  merged: [
    Act.Activity_HuiguiTotalLogin,
    Act.Activity_HuiguiFestivalRecharge,
    Act.Activity_HuiguiInvestment,
    Act.Activity_HuiguiNationalDouble,
    Act.Activity_HuiguiBuffActivity_10004,
  ],
};
/** How often each kind of task is done. */
const DONE = [1, 5, 1, 0].map((cv, i) => ({ ck: i + 1, cv }));
const returned = perRole(() => ({ buyTime: 0, score: 60, scoreGifts: [] as number[] }));

/** `now`: a row that is being taken just now. */
const tellers: Record<number, (player: Player, ...now: number[]) => void> = {
  [Act.Activity_HuiguiTotalLogin]: (player, ...now) =>
    player.push('HuiguiTotalLoginNty', { gifts: [...taken(player, Act.Activity_HuiguiTotalLogin), ...now], loginDays: createDay(player) }),
  [Act.Activity_HuiguiFestivalRecharge]: (player, ...now) =>
    player.push('GenerateTotalRechargeNty', {
      actId: Act.Activity_HuiguiFestivalRecharge,
      rmb: totalRecharge(player),
      gifts: [...taken(player, Act.Activity_HuiguiFestivalRecharge), ...now],
    }),
  [Act.Activity_HuiguiInvestment]: (player, ...now) =>
    player.push('HuiguiInvestmentNty', { gifts: [...taken(player, Act.Activity_HuiguiInvestment), ...now], buyTime: returned(player).buyTime }),
  [Act.Activity_HuiguiNationalDouble]: (player, ...now) => {
    const { score, scoreGifts } = returned(player);
    const taskGifts = [...taken(player, Act.Activity_HuiguiNationalDouble), ...now];
    player.push('HuiguiKuanghuanNty', { taskDict: DONE, taskGifts, scoreGifts, score });
  },
};
const tables: Record<number, string> = {
  [Act.Activity_HuiguiTotalLogin]: 'huigui_total_login',
  [Act.Activity_HuiguiFestivalRecharge]: 'huigui_total_recharge',
  [Act.Activity_HuiguiInvestment]: 'huigui_investment_reward',
  [Act.Activity_HuiguiNationalDouble]: 'huigui_kuanghuan_task_reward',
};
const claimOf = (activityId: number) => (player: Player, cfgId: number) => {
  if (activityId === Act.Activity_HuiguiNationalDouble) returned(player).score += number(tables[activityId]!, cfgId, 'score');
  tellers[activityId]!(player, cfgId);
  gain(player, column(tables[activityId]!, cfgId, 'reward'));
};
export const rewards = Object.fromEntries(Object.keys(tables).map((id) => [id, claimOf(Number(id))]));

export function entered(player: Player): void {
  for (const [id, tell] of Object.entries(tellers)) if (isRunning(player, Number(id))) tell(player);
}
export const paid = entered;
export const switched = entered;

export const handlers: Handlers = {
  BuyHuiguiInvestmentReq: (_request, player) => {
    const price = number('huigui_investment_cost', 1, 'cost');
    if (returned(player).buyTime) refuse('unmet');
    changeAmount(player, AttrType_Gold, -price);
    returned(player).buyTime = seconds();
    entered(player);
  },
  RecKuanghuanScoreAwardReq: ({ cfgId }, player) => {
    const kept = returned(player);
    if (kept.scoreGifts.includes(cfgId) || kept.score <= number('huigui_kuanghuan_score_reward', cfgId, 'score')) refuse('unmet');
    kept.scoreGifts.push(cfgId);
    entered(player);
    gain(player, column('huigui_kuanghuan_score_reward', cfgId, 'reward'));
  },
};

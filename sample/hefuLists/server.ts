import * as Act from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { isCommonTier } from '../../src/shop/recharge/rechargeTypes';
import { planOf, runs as isRunning } from '../activity/server/calendar';
import { taken } from '../activity/server/claims';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const SINGLE = 'hefu_single_recharge';
const kept = perRole(() => ({
  invested: false,
  /** How often each amount was paid, and rewarded. */
  recharges: new Map(rowIds(SINGLE).map((id) => [id, { id, rechargeTime: 0, rewardTime: 0 }])),
}));

const tellFund = (player: Player, ...now: number[]): void =>
  player.push('HefuGrowthFundNty', {
    invested: kept(player).invested,
    planId: planOf(player, Act.Activity_HefuGrowthFund),
    gift: [...taken(player, Act.Activity_HefuGrowthFund), ...now],
  });
const tellRecharges = (player: Player): void => player.push('HefuSingleRechargeNty', { infos: [...kept(player).recharges.values()] });
export function entered(player: Player): void {
  if (!isRunning(player, Act.Activity_HefuGrowthFund)) return;
  tellFund(player);
  tellRecharges(player);
  player.push('HefuGuildWarNty', { canRecTopGuild: true, canRecParticipate: true });
}
export function paid(player: Player, rechargeId: number): void {
  if (!isCommonTier(number('rechargedetail', rechargeId, 'type'))) return;
  const amount = number('rechargedetail', rechargeId, 'price');
  for (const row of kept(player).recharges.values()) if (number(SINGLE, row.id, 'rmb') === amount) row.rechargeTime++;
  tellRecharges(player);
}

/** Tables whose rewards stand in the column for the client. */
const shown =
  (table: string) =>
  (player: Player, id: number): void =>
    gain(player, column(table, id, 'display_reward'));
export const rewards = {
  [Act.Activity_HefuTotalLogin]: shown('hefu_totallogin_reward'),
  [Act.Activity_HefuDailyLogin]: shown('hefu_daily_login_reward'),
  [Act.Activity_HefuContinuousRecharge]: 'hefu_continuous_rechargereward',
  [Act.Activity_HefuRechargeHaoli]: shown('hefu_consume_gift'),
  [Act.Activity_HefuFightSprint]: 'hefu_fighting_sprint',
  [Act.Activity_HefuGuildFight]: shown('hefu_guild_fight'),
  [Act.Activity_HefuActiveTask_7003]: (player: Player, id: number): void =>
    gain(player, column('hefu_activity_task', id, `display_reward${1 + player.state.days}`)),
  [Act.Activity_HefuSingleRecharge]: (player: Player, id: number): void => {
    const row = kept(player).recharges.get(id);
    const times = number(SINGLE, id, 'times') || Infinity;
    if (!row || row.rewardTime >= Math.min(row.rechargeTime, times)) refuse('tries');
    row.rewardTime++;
    tellRecharges(player);
    shown(SINGLE)(player, id);
  },
  [Act.Activity_HefuGrowthFund]: (player: Player, id: number): void => {
    if (!kept(player).invested || player.role.lv < number('hefu_growthfund', id, 'level')) refuse('unmet');
    tellFund(player, id);
    gain(player, column('hefu_growthfund', id, 'reward'));
  },
};
export const repeats = [Act.Activity_HefuSingleRecharge];

export const handlers: Handlers = {
  BuyHefuGrowthFundReq: (_request, player) => {
    if (kept(player).invested || !isRunning(player, Act.Activity_HefuGrowthFund)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -globals.hefu_growth_fund_gold!);
    kept(player).invested = true;
    tellFund(player);
  },
};

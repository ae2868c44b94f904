import { Activity_LimitDailyRecharge as DAILY, Activity_LimitGift as PACKS } from '../../../src/ids/activities';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { taken } from '../../activity/server/claims';
import { gain } from '../../common/server';
import { rechargedToday } from '../../../sandbox/ledger';
import { changeAmount } from '../../role/server/role';
import { refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, number, rowIds } from '../../../sandbox/server/tables';

export const runs = { opening: [DAILY, PACKS] };

const DAILY_ROWS = `limitactivity_${DAILY}`;
const PACK_ROWS = `limitactivity_${PACKS}`;
const bought = perRole(() => ({ ids: [] as number[] }));
/** `now`: the row that is being taken just now. */
const tellDaily = (player: Player, ...now: number[]): void =>
  player.push('ActivityLimitEveryDayTotalRechargeNty', { rmb: rechargedToday(player), getList: [...taken(player, DAILY), ...now] });
const tellPacks = (player: Player): void => player.push('LimitActivityGiftNty', { giftIds: bought(player).ids });

export function entered(player: Player): void {
  tellDaily(player);
  tellPacks(player);
}
function sell(player: Player, id: number): void {
  bought(player).ids.push(id);
  tellPacks(player);
  gain(player, column(PACK_ROWS, id, 'reward'));
}
export function paid(player: Player, rechargeId: number): void {
  tellDaily(player);
  const id = rowIds(PACK_ROWS).find((row) => number(PACK_ROWS, row, 'recharge_id') === rechargeId);
  if (id) sell(player, id);
}
/** Packs can be bought several times. */
export const repeats = [PACKS];
export const rewards = {
  [DAILY]: (player: Player, id: number): void => {
    tellDaily(player, id);
    gain(player, column(DAILY_ROWS, id, 'reward'));
  },
  [PACKS]: (player: Player, id: number): void => {
    const times = bought(player).ids.filter((one) => one === id).length;
    if (number(PACK_ROWS, id, 'recharge_id') || times >= number(PACK_ROWS, id, 'limit_count')) refuse('tries');
    changeAmount(player, AttrType_Gold, -number(PACK_ROWS, id, 'price'));
    sell(player, id);
  },
};

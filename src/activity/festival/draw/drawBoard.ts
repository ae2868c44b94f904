import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';

/** A button that makes so many draws at once. */
export interface DrawWay {
  times: number;
  /** Treasure coins that come with them. */
  getCoin: number;
  /** The price; nothing for a draw that is not sold. */
  needGold: number | undefined;
}
const prices = { 1: 'one_draw_gold', 10: 'ten_draw_gold', 50: 'fifty_draw_gold' };

/** The draws that a table sells in a plan; its rows are numbered by the plan. */
export function drawWays(table: string, plan: number): DrawWay[] {
  const coin = GlobalUtil.ins().getValue('xunbao_coin_gold');
  return Object.entries(prices).map(([times, column]) => ({
    times: Number(times),
    getCoin: Number(times) * coin,
    needGold: SN.CNFVAL(table, plan, column) || undefined,
  }));
}

/** A prize, and the place that shows it. */
export interface BoardPrize {
  id: number;
  cnt: number;
  /** The place, from 1; 0 for prizes that are not shown. */
  pos: number;
  /** The number of a particle system; 0 for none. */
  effect: number;
  /** A text to show in place of the prize's count. */
  name?: string;
  /** The share of the jackpot that the prize brings. */
  percent?: number;
}
/** The prizes by their places; of several for one place the last counts. */
export function prizeBoard(prizes: readonly BoardPrize[]): BoardPrize[] {
  const board: BoardPrize[] = [];
  for (const prize of prizes) if (prize.pos > 0) board[prize.pos] = prize;
  return board;
}

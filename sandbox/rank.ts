import type { Handlers } from './server/handlers';

const names = ['云中鹤', '苏小小', '陆长庚', '叶知秋', '白玉京'];
/** What the first of each list has. */
const BEST = 11;

export const handlers: Handlers = {
  /** The rows come before the reply. */
  RankInfoReq: ({ rankType, startIndex, endIndex }, player) => {
    const rows = names.map((name, i) => ({ rank: i + 1, name, param1: BEST - 2 * i, param3: 90_000 - 7000 * i }));
    player.push('RankDatasNty', { rankDatas: { rankType, rankMetaDatas: rows.slice(startIndex - 1, endIndex) } });
  },
};

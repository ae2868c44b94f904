/*
 * Pushes the state, the standing and the king that the king fight panels show, with one
 * preparation for all four samples. The win panel also takes a finished fight as its data.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** Three challenges are left, and the king of last week waits to be worshipped. */
export function playKingFight(): void {
  server.push('KingFightStateNty', { state: 3 });
  server.push('KingFightInfoNty', { segment: 3, segmentLv: 2, star: 2, winning: 12, currentAvaiableCount: 3 });
  server.push('KingFightWorshipNty', { king: { id: 30001, name: '云中鹤', career: 1 }, segment: 2, segmentLv: 1 });
}
/**
 * Makes one entry of the lists in gains. Its extraKvs follow the order of the server's extras:
 * segment 2 to 3, grade 1 to 3, star 2 to 1, and a row of 3 wins.
 */
const pair = (ck: number, cv: number) => ({ ck, cv });
/** The last star of a segment. */
const gains = {
  kvs: [pair(3, 3000)],
  itemlist: [{ itemId: 1001, count: 1 }],
  extraKvs: [2, 3, 1, 3, 2, 1, 3].map((value, i) => pair(i + 1, value)),
};
const prepare = playKingFight;

export const samples: Record<number, Sample> = {
  [Panel.Panel_KingFightWinUI]: { data: { fightType: 29, param1: 0, win: true, gainTipsNty: gains }, prepare },
  [Panel.Panel_KingFightRankUI]: { prepare },
  [Panel.Panel_KingFightKuafuKingUI]: { prepare },
  [Panel.Panel_KingFightLastWeekRewardUI]: { prepare },
};

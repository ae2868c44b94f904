/*
 * Fills the client with four rankings of the same eight people, so that each ranking panel finds
 * its own type when it opens. playRanks is exported, so other samples can start from the same
 * situation.
 */
import * as Aux from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import { RankType_Fc, RankType_Mingge, RankType_Mount, RankType_XiaoLeiYinSi } from '../../src/ids/rankTypes';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

const names = ['陆长庚', '柳如是', '云中鹤', '花想容', '苏小小', '沈星河', '叶知秋', '白玉京'];
/**
 * The same person heads each ranking and is also announced as the first of the top three.
 */
const first = { id: 903, name: names[0], career: 3, lv: 71, fighting: 184_600, skins: [{ ck: Aux.AuxType_mount, cv: 200_004 }] };

/** Rankings as they were asked for before, and the own place in them. */
export function playRanks(): void {
  playRole();
  for (const rankType of [RankType_Fc, RankType_Mount, RankType_XiaoLeiYinSi, RankType_Mingge]) {
    // The values run from 184,600 down to 121,600 and param3 from 71 to 64; the first four rows
    // have the mark in param4.
    const rankMetaDatas = names.map((name, i) => ({ rank: i + 1, name, param1: 184_600 - 9000 * i, param3: 71 - i, param4: i < 4 ? 1 : 0 }));
    server.push('RankDatasNty', { rankDatas: { rankType, userInfo1st: first, rankMetaDatas } });
  }
  server.push('Top3LoginedInfoNty', { rank: 1, info: first });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_RankUI]: { prepare: playRanks },
  [Panel.Panel_DungeonRankUI]: { data: { rankType: RankType_XiaoLeiYinSi }, prepare: playRanks },
  [Panel.Panel_MinggeRankDetailedUI]: { data: { rankType: RankType_Mingge }, prepare: playRanks },
};

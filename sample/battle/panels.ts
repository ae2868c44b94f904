/*
 * Prepares samples for the stage and battle result panels. `showStage` plays a role and then sends
 * the client a state at stage 3 with a ranking of three; the other panels have no set-up and get
 * data alone.
 */
import * as Fight from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { gained } from '../common/panels';
import { playRole } from '../role/panels';

function showStage(): void {
  playRole();
  server.push('DungeonInfoNty', { curGuanqia: 3, guajiCnt: 3, seekHelpCnt: 1, assistCnt: 2 });
  // `param1` falls by two with each rank: 11, 9, 7.
  const rankMetaDatas = ['云中鹤', '苏小小', '陆长庚'].map((name, i) => ({ rank: i + 1, name, param1: 11 - 2 * i }));
  server.push('RankDatasNty', { rankDatas: { rankType: 8, rankMetaDatas } as never });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_GuanqiaGo]: { prepare: showStage },
  [Panel.Panel_GuanqiaRewardUI]: { data: { guanqiaId: 6 } },
  [Panel.Panel_BattleFailUI]: { data: { fightType: Fight.FightType_Guanqia, param1: 3 } },
  [Panel.Panel_BattleFailRewardUI]: { data: { fightType: Fight.FightType_HurtRankBoss, param1: 1, gainTipsNty: gained } },
  [Panel.Panel_BattleWinCQZDUI]: { data: { fightType: Fight.FightType_CQZD, param1: 0 } },
  [Panel.Panel_BattleWinUI]: { data: { fightType: Fight.FightType_Guanqia, param1: 3, gainTipsNty: gained } },
};

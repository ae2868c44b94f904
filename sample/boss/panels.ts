import * as Panel from '../../src/ids/panels';
import { WorldBossMgr } from '../../src/pve/boss/WorldBossMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds, ranks } from '../../testing/specialMaps';
import { playDungeons } from '../dungeon/panels';

const owner = ranks[1];

export function playBosses(): void {
  playDungeons();
  const personalInfo = { currentAvaiableCount: 2, challengeBuy: 0, count: 7, recoveryTick: inSeconds(500) };
  const wildBossInfos = [2, 3, 4, 5].map((wildBossState, i) => ({
    bossId: i + 1,
    wildBossState,
    ownerId: wildBossState === 3 ? owner.roleId : 0,
    ownerName: wildBossState === 3 ? owner.name : '',
    ownerCarrer: owner.career,
    occupyTick: inSeconds(45),
    hp: 700,
  }));
  server.push('WildBossNty', { personalInfo, wildBossInfos });
  server.push('UniversalBossNty', {
    briefBossInfos: [1, 2, 3, 4].map((bossId) => ({ bossId, hp: bossId === 2 ? 0 : 900, reviveTick: bossId === 2 ? inSeconds(200) : 0 })),
    personalInfo: { ...personalInfo, bossTips: [1] },
  });
  server.push('TreasureLeaderInfoNty', { infos: [{ treasureId: 1, state: 2, openTick: inSeconds(100) }] });
  WorldBossMgr.ins().initBossHurt({ bossInfo: { rankInfos: ranks } });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_BossUI]: { prepare: playBosses },
  [Panel.Panel_WildBossUI]: { prepare: playBosses, data: { bossId: 2 } },
  [Panel.Panel_WorldBossMentionUI]: { prepare: playBosses },
  [Panel.Panel_WorldBossKillRecord]: { prepare: playBosses },
};

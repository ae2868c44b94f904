/*
 * Prepares the arena with its log and its ranking. Each of the three begins with `playArena`,
 * which pushes the role and then its place with the opponents; the main panel adds the other
 * contests, and the other two push one more message of their own.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { AuxType_mount, AuxType_wing } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playFlyUpFight } from '../flyUpFight/panels';
import { playSeaBattle } from '../kfbz/panels';
import { playKingFight } from '../kingFight/panels';
import { playTTBZRound } from '../ttbz/panels';
import { playXianmo } from '../xianmo/panels';

/**
 * Whole seconds, the unit in which the ticks below are sent.
 */
const now = (): number => Math.floor(Date.now() / 1000);
const names = ['苏小小', '陆长庚', '白玉京', '柳如是', '花想容'];
const skins = [AuxType_mount, AuxType_wing].map((ck) => ({ ck, cv: 200_002 }));

/** Place 12, with five opponents of whom the last one gives up. */
export function playArena(): void {
  server.push('RoleInfoNty', { id: 7, name: '兰若', career: 2, lv: 60, vip: 4, fighting: 168_000, attrs: [{ ck: AttrType_Gold, cv: 5000 }] });
  // The opponents stand on the places 7 to 11, right above the player, and their strength falls
  // from 190000 to 154000. Only the fifth has the id 0. The next challenge comes back in 900
  // seconds.
  server.push('ArenaInfoNty', {
    arenaInfo: { rank: 12, topRank: 9, challengeInfo: { currentAvaiableCount: 3, challengeBuy: 1, recoveryTick: now() + 900 } },
    opponents: names.map((name, i) => ({ id: i < 4 ? 30001 + i : 0, name, career: 1 + (i % 4), rank: 7 + i, fc: 190_000 - 9000 * i, skins })),
  });
}
function playContests(): void {
  playArena();
  playKingFight();
  playFlyUpFight();
  playXianmo();
  playTTBZRound();
  playSeaBattle();
}
function playLogs(): void {
  playArena();
  const fight = (name: string, score: number, attack: boolean) => ({ name, score, attack });
  // Covers the four cases of a log: attacks and defences, each with a score and with 0.
  server.push('HistoryLogNty', { logs: [fight('苏小小', 5, true), fight('陆长庚', 0, true), fight('白玉京', 2, false), fight('柳如是', 0, false)] });
}
function playRanks(): void {
  playArena();
  server.push('ArenaRankNty', { tick: now(), ranks: names.map((name, i) => ({ rank: i + 1, name, fc: 1_900_000 - 90_000 * i })) });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_ArenaUI]: { prepare: playContests },
  [Panel.Panel_ArenaLogUI]: { prepare: playLogs },
  [Panel.Panel_ArenaRankUI]: { prepare: playRanks },
};

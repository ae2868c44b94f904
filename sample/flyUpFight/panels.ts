/*
 * Plays a server that pushes two messages, so that the record and rank panels can be shown without
 * a real contest. Both samples share one preparation.
 */
import { AuxType_mount } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const now = (): number => Math.floor(Date.now() / 1000);
const names = ['苏小小', '陆长庚', '白玉京', '柳如是', '花想容'];

/** The contest is on; the first of the five is beaten, and others cost gold for some minutes. */
export function playFlyUpFight(): void {
  // Scores fall by 200 from 2400 to 1600, and careers run 1, 2, 3, 4, 1.
  const opponentInfo = names.map((name, i) => ({
    id: 30001 + i,
    name,
    score: 2400 - 200 * i,
    fc: 190_000 - 9000 * i,
    career: 1 + (i % 4),
    skins: [{ ck: AuxType_mount, cv: 200_002 }],
    isDefeat: i === 0,
  }));
  // The next recovery lies 900 seconds ahead, so a countdown has 15 minutes to show.
  const challengeInfo = { currentAvaiableCount: 4, challengeBuy: 0, recoveryTick: now() + 900 };
  server.push('FlyHegemonyInfoNty', { opened: true });
  server.push('FlyHegemonyUserInfoNty', { info: { rank: 12, score: 2350, refreshTick: now() - 60, challengeInfo, opponentInfo } });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_FlyUpFightRecordUI]: { prepare: playFlyUpFight },
  [Panel.Panel_FlyUpFightRankUI]: { prepare: playFlyUpFight },
};

/*
 * Plays the messages behind the kfbz panels. Both play functions rest on the txdy sample, which
 * runs first and whose members and rounds fill the elimination message; the sea battle goes
 * through the cup and replaces its state and bets. Fields passed as info are spread last, so they
 * win over the defaults.
 */
import * as Panel from '../../src/ids/panels';
import { KfbzMgr } from '../../src/pvp/crossserver/kfbz/KfbzMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { cupMembers, cupRounds, playTXDY } from '../txdy/panels';

/** Bets on the quarter-finals are open for the last minutes; one was placed on the first. */
export function playKfbzCup(info: object = {}): void {
  playTXDY();
  server.push('CrossOverlordEliminationGameNty', { roleIds: cupMembers.map(({ id }) => id), memInfos: cupMembers, ...cupRounds });
  server.push('CrossOverlordWinnerInfoNty', { winner: cupMembers[2] });
  server.push('KfbzInfoNty', { state: 53, bets: [{ resultIdx: 41, betUserIndex: 1, betType: 2 }], ...info });
}

/** The role has enrolled, and has two fights left. */
export function playSeaBattle(info: object = {}): void {
  // In whole seconds rather than milliseconds, and 70 seconds after the call, so the recovery is
  // still pending.
  const battleRecoveryTick = Math.floor(Date.now() / 1000) + 70;
  playKfbzCup({ state: 20, isEnroll: true, battleTimes: 2, battleRecoveryTick, boughtBattleTimes: 3, canMobai: true, bets: [], ...info });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_KfbzBetUI]: { data: { resultIdx: 42 }, prepare: () => playKfbzCup() },
  [Panel.Panel_KfbzMatchUI]: {
    data: { opponent: cupMembers[1] },
    prepare: () => {
      playSeaBattle();
      // This flag is set on the manager directly, after the messages have been played.
      KfbzMgr.ins().setIsChallenge(true);
    },
  },
  [Panel.Panel_KfbzRankRewardUI]: { prepare: () => playSeaBattle() },
};

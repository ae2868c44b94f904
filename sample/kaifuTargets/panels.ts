/*
 * Supplies other samples with the ids of the target activities and with a function that pushes
 * invented progress for them. The values are fixed and agree with the third day after the opening.
 */
import * as Act from '../../src/ids/activities';
import { server } from '../../testing/server';

export const targets = [
  Act.Activity_KaifuPersonUpMount,
  Act.Activity_KaifuAllUpMount,
  Act.Activity_KaifuGuildFight,
  Act.Activity_KaifuPerfectPartner,
  Act.Activity_KaifuAllUpgrade,
  Act.Activity_KaifuChallengeGuanqia,
  Act.Activity_KaifuChallengeActivity,
  Act.Activity_KaifuEightDayTargetTask,
];
const pair = (ck: number, cv: number): { ck: number; cv: number } => ({ ck, cv });

/** The third day of the server. */
export function playTargets(): void {
  server.push('KaifuTimeNty', { openServerDays: 3 });
  server.push('DungeonInfoNty', { curGuanqia: 4 });
  server.push('ActivityDungeonNty', { curLayer: 3 });
  // Each pair is a task id and its progress; task 3 stands at 0, to show one not yet begun.
  const taskInfos = [pair(1, 32), pair(2, 3), pair(3, 0), pair(4, 9), pair(5, 3), pair(6, 4)];
  server.push('KaifuEightDaysTargetNty', { taskInfos, completeNum: 5 });
  server.push('KaifuEightDaysTargetGiftNty', { targetGifts: [1], progressGifts: [1] });
  // The first guild task is done but nothing is claimed, which leaves a reward to be fetched.
  server.push('KaifuGuildWarActivityNty', { cfgIds: [], taskInfo: [pair(1, 1)] });
  server.push('PerfectPartnerNty', { conIds: [1] });
}

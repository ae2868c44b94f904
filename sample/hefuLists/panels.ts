/*
 * Pushes fixed progress for a set of activities, and separately a growth fund that has been
 * bought. The fund's panel is the only sample here, and its preparation plays the role, starts the
 * activity and then pushes the fund. The progress of the other activities is exported for callers
 * elsewhere.
 */
import * as Act from '../../src/ids/activities';
import { Panel_HefuGrowthFundUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** What the role has reached after a merge of servers: some of it in each activity. */
export function tellHefuLists(): void {
  // The position gives the task's number: task 1 stands at 5 and task 4 at 0.
  const tasks = [5, 1, 3, 0, 5].map((cv, i) => ({ ck: i + 1, cv }));
  server.push('HolidayGiftNty', {
    infos: [Act.Activity_HefuTotalLogin, Act.Activity_HefuActiveTask_7003, Act.Activity_HefuGuildFight].map((activityId) => ({
      activityId,
      gift: [1],
    })),
  });
  server.push('HefuTotalLoginNty', { loginDay: 3 });
  server.push('HefuFandorDailyLoginNty', { loginDay: 2 });
  server.push('HefuContinuousRechargeNty', { maxContinuousDay: 2 });
  server.push('HefuConsumeGiftNty', { gold: 3200 });
  server.push('HefuFightingSprintNty', { upFc: 60_000 });
  server.push('HefuActivityTaskNty', { infos: tasks });
  // The first two ids have been paid for with their reward still open, while id 4 has a reward
  // time as well. Id 3 is left out.
  server.push('HefuSingleRechargeNty', { infos: [1, 2, 4].map((id) => ({ id, rechargeTime: 1, rewardTime: id === 4 ? 1 : 0 })) });
  server.push('HefuGuildWarNty', { canRecTopGuild: true });
}
function playFund(): void {
  playRole();
  runActivities(Act.Activity_HefuGrowthFund);
  // The server fills gift with the rewards already taken, so here the first one has been claimed.
  server.push('HefuGrowthFundNty', { invested: true, planId: 1, gift: [1] });
}
export const samples: Record<number, Sample> = { [Panel_HefuGrowthFundUI]: { prepare: playFund } };

/*
 * Shows the lottery panel and its reward panel in one fixed situation, with the activity running
 * and both of its messages pushed. The player's own counts and the pot arrive separately, as they
 * do from the server.
 */
import { Activity_KaifuQuanminLuck } from '../../src/ids/activities';
import { Panel_QuanminLuckGetRewardUI, Panel_QuanminLuckUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** Three free draws; of the rewards for draws one is taken and one waits. */
function playLuck(): void {
  fillBag();
  runActivities(Activity_KaifuQuanminLuck);
  server.push('QuanminLotteryUserInfoNty', { info: { gifts: [1], lotteryTimes: 12, freeTimes: 3 } });
  server.push('QuanminLotteryInfoNty', { jackpot: 68_000 });
}
/**
 * No draw is made here, so the reward panel gets its items through its data.
 */
const gainTipsNty = [1001, 1003, 3107].map((itemId) => ({ itemId, count: 5 }));
export const samples: Record<number, Sample> = {
  [Panel_QuanminLuckUI]: { prepare: playLuck },
  [Panel_QuanminLuckGetRewardUI]: { prepare: playLuck, data: { activityId: Activity_KaifuQuanminLuck, planId: 1, gainTipsNty } },
};

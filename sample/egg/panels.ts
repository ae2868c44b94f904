/*
 * Pushes made-up egg activity states to the client and registers the gold egg panel as a sample,
 * with its role and activity set up first.
 */
import * as Activity from '../../src/ids/activities';
import { Panel_BreakGoldEggUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** One egg is broken, goals are reached and a payment waits for its reward. */
export function tellEggHunt(): void {
  const eggs = [1, 2, 3, 4, 5, 6].map((index) => ({ index, type: index, isBreak: index === 2 }));
  // The reward at position 3 is marked as won, to go with the one broken egg. Id 1 occurs twice
  // because the first entry is the big reward, numbered apart from the small ones.
  server.push('KaifuLuckyEggHuntNty', { eggs, rewardIds: [1, 1, 2, 3, 4, 5].map((ck, i) => ({ ck, cv: i === 3 ? 1 : 0 })) });
  server.push('ActivityTaskBaseNty', { activityId: Activity.Activity_KaifuCDLR_1154, progress: [{ ck: 1, cv: 12 }], gift: [1] });
  server.push('SingleRechargeBaseNty', { activityId: Activity.Activity_KaifuCDLRRecharge, infos: [{ id: 2, rechargeTime: 2, rewardTime: 1 }] });
}
/**
 * The numbers fit together as on the server: 620 gold at 200 an egg make 3 eggs, of which number 2
 * is used.
 */
export const tellGoldEggs = (): void => server.push('GoldEggNty', { gold: 620, totalCount: 3, usedCount: 1, indexList: [2] });
function playGoldEggs(): void {
  playRole();
  runActivities(1085);
  tellGoldEggs();
}
export const samples: Record<number, Sample> = { [Panel_BreakGoldEggUI]: { prepare: playGoldEggs } };

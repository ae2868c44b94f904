/*
 * Gives the five fishing activity panels a started event and a player in the middle of it. All use
 * the same two notices after the role sample; the automatic fishing panel also needs an area.
 */
import * as Panel from '../../src/ids/panels';
import { Area_Blue } from '../../src/activity/misc/fishing/FishCfg';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function play(): void {
  playRole();
  server.push('FishingActivityInfoNty', { isStart: 1 });
  // Six casts with one of them bought, and recharge reward 1 already claimed.
  server.push('FishingActivityPersonalNty', { count: 6, buyCount: 1, totalCount: 6, score: 128, recharge: 30, ids: [1] });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_FishActivityUI]: { prepare: play },
  [Panel.Panel_FishActivityRankUI]: { prepare: play },
  [Panel.Panel_FishActivityRechUI]: { prepare: play },
  [Panel.Panel_FishActivityRewardUI]: { prepare: play },
  [Panel.Panel_FishAutoUI]: { data: { area: Area_Blue }, prepare: play },
};

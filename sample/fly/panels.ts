/*
 * Puts the client into a state of ascension by pushing messages, for the panels of levels, talents
 * and the related activities. playFlyEvents builds on playFly and adds the running activities and
 * the day of the server. The flyEquip samples reuse both functions, so a change here shows there
 * too.
 */
import { Activity_KaifuFlyDiscountGift, Activity_KaifuFlyTarget, Activity_TreasureFlyEquip } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** Six times ascended, with points left for a talent. */
export function playFly(): void {
  playRole();
  fillBag();
  // ck is the talent and cv its level; talent 102 must stay, as the detail sample below opens it.
  const talentLv = [
    { ck: 101, cv: 5 },
    { ck: 102, cv: 1 },
    { ck: 201, cv: 3 },
  ];
  server.push('FlyFeishengInfoNty', {
    lv: 6,
    exp: 460,
    convertTimes: [{ ck: 1, cv: 4 }],
    hunliStage: 2,
    hunliLv: 7,
    talentInfo: { page: 1, resetCount: 0, talent: [{ page: 1, talentLv }] },
  });
}

/** The third day of a server on which the ascension is celebrated. */
export function playFlyEvents(): void {
  playFly();
  runActivities(Activity_KaifuFlyTarget, Activity_KaifuFlyDiscountGift, Activity_TreasureFlyEquip);
  server.push('KaifuTimeNty', { openServerDays: 3 });
}
/**
 * Rewards handed straight to the panel as opening data, without a message from the server.
 */
const gainTipsNty = [
  { itemId: 12104, count: 1 },
  { itemId: 12101, count: 10 },
];

export const samples: Record<number, Sample> = {
  [Panel.Panel_FlyExpExchangeUI]: { prepare: playFly },
  [Panel.Panel_FlyTalentDetailUI]: { data: { talentPage: 1, talentId: 102 }, prepare: playFly },
  [Panel.Panel_FlyTargetUI]: { prepare: playFlyEvents },
  [Panel.Panel_FlyTreasureGetRewardUI]: { data: { activityId: Activity_TreasureFlyEquip, gainTipsNty }, prepare: playFlyEvents },
  [Panel.Panel_FlyTreasureUI]: { prepare: playFlyEvents },
  [Panel.Panel_FlyUpDetailUI]: { prepare: playFly },
};

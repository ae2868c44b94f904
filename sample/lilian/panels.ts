/*
 * Fills the client with the state of a half-played day and lists the panels that are opened on it.
 * `playLilian` pushes the messages that the server would send, after `playRole` has set up the
 * role. The samples share that state, and some add the data with which their panel opens.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import * as Panel from '../../src/ids/panels';
import { LilianGuanzhiMgr } from '../../src/task/lilian/LilianGuanzhiMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * Object keys come out as strings, so `ck` is turned back into a number: `{ 4: 2 }` becomes `[{
 * ck: 4, cv: 2 }]`.
 */
const counts = (record: Record<number, number>): { ck: number; cv: number }[] => Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv }));

/** A day half done: rewards wait on each page, and something was missed yesterday. */
export function playLilian(): void {
  playRole();
  const updateTime = Math.floor(NetTimer.ins().getServerTime()) + 900;
  server.push('LilianGuajiInfoNty', { wave: 70, rwdIdx: 1 });
  server.push('LilianTeamInfoNty', { wave: 10 });
  server.push('LilianZhuoguiInfoNty', { leftTimes: 4, curTimes: 3, updateTime, id: 102, star: 3 });
  server.push('LilianGuanzhiInfoNty', { level: 3, exp: 170, guanzhi: 2, activityData: counts({ 1: 1, 4: 2, 9: 3 }), guanzhiRwdFlag: true });
  // Handed to the manager directly because the sandbox server gives these counts as the answer to
  // a request, not as a message that it pushes.
  LilianGuanzhiMgr.ins().initFindBackData(counts({ 4: 1, 5: 2, 9: 0 }));
  server.push('FindBackSystemNty', { findBackData: counts({ 1: 3, 2: 2, 3: 4 }) });
  server.push('ActivityCalendarInfoNty', {
    rewardIds: [1],
    activeVal: 45,
    activityTimes: counts({ 2: 3, 3: 1, 101: 2 }),
    weekActiveVal: 260,
    weekRewardIds: [1],
  });
}
/**
 * Agrees with the first two entries of `findBackData` above: 3 times for id 1 and 2 times for id
 * 2.
 */
const datas = [
  { id: 1, count: 3 },
  { id: 2, count: 2 },
];
export const samples: Record<number, Sample> = {
  [Panel.Panel_LilianUI]: { prepare: playLilian },
  [Panel.Panel_LilianGuanzhiRewardUI]: { prepare: playLilian },
  [Panel.Panel_LilianGuanzhiRewardPreviewUI]: { prepare: playLilian },
  [Panel.Panel_LilianRetrieveUI]: { prepare: playLilian },
  [Panel.Panel_RetrieveTimesUI]: { data: { id: 1, costType: AttrType_Gold }, prepare: playLilian },
  [Panel.Panel_LilianRetrievePreviewUI]: { data: { costType: AttrType_Gold, datas }, prepare: playLilian },
};

/*
 * Runs the kaifu target pages against a scripted server. A test fills the config tables it needs,
 * pushes or answers messages, and then reads goal states, rows, dots, tips or the panels that were
 * asked for. Some messages arrive before the page opens and others while it is open, so both the
 * first drawing and the refresh are covered.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { shown, tap, texts, watchPanels } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playRole } from '../../../../sample/role/panels';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import * as Act from '../../../ids/activities';
import { AuxType_mount } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import type { ClaimTab } from '../../base/ClaimTab';
import type { KaifuActivityUI } from '../KaifuActivityUI';
import { KaifuActivityUtil } from '../KaifuActivityUtil';
import { challengeGuanqia } from './challengeGuanqia';
import type { EightDayTargetTaskItem_IR } from './EightDayTargetTaskItem_IR';
import type { SubChallengeActivityUI } from './SubChallengeActivityUI';
import type { SubEightDayTargetUI } from './SubEightDayTargetUI';
import type { AllUpItem_IR } from './SubPersonUpUI';
import { allUpgrade } from './upLines';

/**
 * The form in which pushes carry numbers: ck is the key, such as a task id or a level, and cv the
 * value that belongs to it.
 */
const pair = (ck: number, cv: number): { ck: number; cv: number } => ({ ck, cv });
const reward = [[1001, 1]];
/**
 * The spy sits on the instance that ins() returns at this moment, so set the level before anything
 * reads it.
 */
const atLevel = (lv: number): unknown => vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(lv);

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  playRole();
});
/** The page of an activity, which alone runs. */
function open<Page extends AnyPanel>(activityId: number): Page {
  runActivities(activityId);
  const hub = openPanel<KaifuActivityUI>(Panel.Panel_KaifuActivityUI);
  // The cast is unchecked. It holds because, with a single activity running, the hub opens on that
  // activity's tab.
  return hub._subLayers.get(hub.tabType) as Page;
}
const rows = (page: ClaimTab): ClaimRow_IR[] => rowsOf(page.rewardScroller, ClaimRow_IR);
const idsOf = (page: ClaimTab): number[] => rows(page).map(({ data }) => data.id);

test('a stage that the player reaches is claimed once, and goes to the end of the list', () => {
  const row = { activityId: 1010, type: AuxType_mount, reward };
  // At stage 2, row 1 is reached and row 2, which wants 4, is not. Row 3 belongs to another
  // activity and must not appear in the list.
  tables({ kaifu_upgrade: { 1: { ...row, level: 2 }, 2: { ...row, level: 4 }, 3: { ...row, activityId: 1013 } } });
  server.push('AuxInfoNty', { auxType: AuxType_mount, info: { lv: 2 } });
  DotMgr.ins().initDotTree();
  const page = open<ClaimTab>(Act.Activity_KaifuPersonUpMount);
  expect([idsOf(page), DotMgr.ins().isDotActive(Badge.PersonUp)]).toEqual([[1, 2], true]);
  tap(rows(page)[0].drawBtn);
  expect(server.last('KaifuActivityGetReq').message).toEqual({ activityId: 1010, cfgId: 1 });
  // Once row 1 is taken, its weight moves it behind row 2, and the dot goes out because row 2 is
  // still out of reach.
  server.last('KaifuActivityGetReq').reply({ activityId: 1010, cfgId: 1 });
  expect([idsOf(page), DotMgr.ins().isDotActive(Badge.PersonUp)]).toEqual([[2, 1], false]);
});

test('what the whole server has reached counts as soon as the server has told it, and calls before the page is opened', () => {
  tables({ kaifu_allupgrade: { 1: { activityId: 1018, type: AuxType_mount, level: 4, count: 30, reward } } });
  DotMgr.ins().initDotTree();
  runActivities(Act.Activity_KaifuAllUpMount);
  // Answers the latest request with the number of players at level 4. The first call comes before
  // the page is opened, so running the activity must already have sent a request.
  const tell = (players: number): void => server.last('KaifuUniversalUpgradeReq').reply({ infos: [pair(4, players)] });
  tell(30);
  expect(DotMgr.ins().isDotActive(Badge.AllUp)).toBe(true);
  // Back to 0, so that the button seen later can only come from the answer that arrives while the
  // page is open.
  tell(0);
  const page = open<ClaimTab>(Act.Activity_KaifuAllUpMount);
  const look = (): unknown[] => {
    const [row] = rows(page) as AllUpItem_IR[];
    return [row!.personNumLabel.text, ...shown(row!.drawBtn, row!.goBtn!)];
  };
  expect(look()).toEqual(['(0/30)', false, true]);
  tell(30);
  expect(look()).toEqual(['(30/30)', true, false]);
});

test('the way to a growth line: a locked one says so, and a panel that is open keeps its tab', () => {
  const asked = watchPanels();
  const isOpen = vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(false);
  KaifuActivityUtil.PersonUpGoToUILayer(Act.Activity_KaifuPersonUpWing);
  // The locked line asks for no panel and leaves exactly one tip.
  expect([asked.length, tips.length]).toEqual([0, 1]);
  isOpen.mockReturnValue(true);
  KaifuActivityUtil.PersonUpGoToUILayer(Act.Activity_KaifuUpRankFazhen);
  KaifuActivityUtil.PersonUpGoToUILayer(Act.Activity_HappyNeidanUp);
  expect(asked).toEqual([
    [Panel.Panel_PartnerUI, { tabType: 18 }],
    [Panel.Panel_PetUI, { tabType: 23 }],
  ]);
  vi.spyOn(UILayerMgr.ins(), 'hasUILayer').mockReturnValue(true);
  const toTop = vi.spyOn(UILayerMgr.ins(), 'moveUILayerToTop').mockImplementation(() => {});
  KaifuActivityUtil.PersonUpGoToUILayer(Act.Activity_KaifuPersonUpWing);
  // The count stays at the 2 panels asked for earlier. The open panel is only moved to the top,
  // and no tab is passed along.
  expect([asked.length, toTop.mock.calls]).toEqual([2, [[Panel.Panel_RoleUI]]]);
});

test.each([
  ['the stage to fight now', Act.Activity_KaifuChallengeGuanqia, 4, 'locked'],
  ['a stage that is passed', Act.Activity_KaifuChallengeGuanqia, 3, 'ready'],
  ['a better place', Act.Activity_KaifuChallengeArena, 10, 'ready'],
  ['the very place', Act.Activity_KaifuChallengeArena, 8, 'ready'],
  ['a worse place', Act.Activity_KaifuChallengeArena, 5, 'locked'],
  ['the very number', Act.Activity_KaifuChallengeMaterialDungeon, 6, 'ready'],
])('goal in fights: %s', (_what, activityId, limit, state) => {
  // Stage 4 is the next to fight, so 3 is passed and 4 is not. A best place of 8 meets the limits
  // 10 and 8 but not 5, and a count of 6 meets a limit of 6.
  server.push('DungeonInfoNty', { curGuanqia: 4 });
  server.push('ArenaInfoNty', { arenaInfo: { topRank: 8 } });
  server.push('MaterialDungeonInfoNty', { totalCount: 6 });
  tables({ kaifu_challenge: { 1: { activityId, limit, reward } } });
  expect(challengeGuanqia.state(1)).toBe(state);
});
test('a goal that is reached while its page is open can be claimed there', () => {
  tables({ kaifu_challenge: { 1: { activityId: Act.Activity_KaifuChallengeMaterialDungeon, limit: 6, reward } } });
  const page = open<ClaimTab>(Act.Activity_KaifuChallengeMaterialDungeon);
  // Fetches the row again on each call, so the check sees what the list shows after the push.
  const canClaim = (): boolean => rows(page)[0]!.drawBtn.visible;
  expect(canClaim()).toBe(false);
  server.push('MaterialDungeonInfoNty', { totalCount: 6 });
  expect(canClaim()).toBe(true);
});
test('who has never fought in the arena has no place there', () => {
  tables({ kaifu_challenge: { 1: { activityId: Act.Activity_KaifuChallengeArena, limit: 10, reward } } });
  // No arena message has come. A missing place must not pass as one that is better than 10.
  expect(challengeGuanqia.state(1)).toBe('locked');
});

// The ladder shows stages in groups of five, and each passed stage of the group adds 20 to the
// bar. With stage 5 next, four are passed and the bar is at 80; with 6 next, a new group starts at
// 0. With 11 next, all ten are passed, so the page stays on stage 10 with a full bar.
test.each([
  [5, 5, 80],
  [6, 6, 0],
  [7, 7, 20],
  [11, 10, 100],
])('with stage %i next, the ladder shows stage %i and a bar of %i', (curLayer, stage, bar) => {
  const stages = Array.from({ length: 10 }, (_, i) => [i + 1, { writing1: `stage ${i + 1}`, show_id: 1001, monster_id: 111, reward }]);
  tables({ kaifu_challengeactivity: Object.fromEntries(stages) });
  const page = open<SubChallengeActivityUI>(Act.Activity_KaifuChallengeActivity);
  server.push('ActivityDungeonNty', { curLayer });
  const cells = page.guanqiaCompList;
  expect([page.rewardLabel1.text, page.guanqiaBar.value]).toEqual([`stage ${stage}`, bar]);
  expect(cells.filter(({ hasPassImg }) => hasPassImg.visible)).toHaveLength(bar / 20);
  // With 11 next there is no stage left to fight, so the button is disabled.
  expect(page.challengeBtn.enabled).toBe(curLayer <= 10);
});

/**
 * Complete at a count of 3. The skip id of 0 means that the task offers no way to go.
 */
const task = { open_day: 1, desc: '', taskType: 1, condition: [3], skip_id: 0, reward };
/** Each box is a quarter of the bar. */
const boxes = { 1: { progress: 5, reward }, 2: { progress: 10, reward }, 3: { progress: 20, reward }, 4: { progress: 30, reward } };
function openDays(day: number, taskRows: object): SubEightDayTargetUI {
  tables({ kaifu_eightday_target_task: taskRows, kaifu_eightday_target_progress: boxes });
  // The day has to be known before the page opens, because the page picks its first day from it.
  server.push('KaifuTimeNty', { openServerDays: day });
  return open<SubEightDayTargetUI>(Act.Activity_KaifuEightDayTargetTask);
}

test('tasks stand by their levels: what can be claimed, what is to be done, what is taken', () => {
  atLevel(50);
  server.push('KaifuEightDaysTargetNty', { taskInfos: [pair(1, 3), pair(3, 3)] });
  server.push('KaifuEightDaysTargetGiftNty', { targetGifts: [3] });
  // Task 1 is complete and gets place 30. Task 2 has no progress and gets 20 + 1000 = 1020. Task 3
  // is complete too, but the weight for taken tasks puts it last.
  const page = openDays(1, { 1: { ...task, open_lv: 30 }, 2: { ...task, open_lv: 20 }, 3: { ...task, open_lv: 40 } });
  expect(idsOf(page)).toEqual([1, 2, 3]);
});
test('a task for higher levels has no button and lights nothing, however far it is; a place counts from above', () => {
  atLevel(30);
  const place = { ...task, taskType: 5, condition: [10], open_lv: 1 };
  const page = openDays(1, { 1: { ...task, open_lv: 40 }, 2: place, 3: place, 4: place });
  // Task 1 has its count of 3 but wants level 40 while the role has 30. Place 12 misses the limit
  // of 10, and tasks 3 and 4 have no place yet, so nothing lights up.
  server.push('KaifuEightDaysTargetNty', { taskInfos: [pair(1, 3), pair(2, 12)] });
  const lit = (): boolean => KaifuActivityUtil.isEightDayTargetTabDotActive(1);
  expect(lit()).toBe(false);
  const early = (rows(page) as EightDayTargetTaskItem_IR[]).find(({ data }) => data.id === 1)!;
  expect(shown(early.drawBtn, early.goBtn, early.lvLabel)).toEqual([false, false, true]);
  // Place 3 is within the limit of 10, and this task's level is low enough, so the day lights up.
  server.push('KaifuEightDaysTargetNty', { taskInfos: [pair(3, 3)] });
  expect(lit()).toBe(true);
});
test('the strip begins with today, and a day that has not come is only announced', () => {
  // Each task has the number of its day as its id, so the ids in the list tell which day is shown.
  const page = openDays(3, Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((day) => [day, { ...task, open_day: day }])));
  expect(idsOf(page)).toEqual([3]);
  // The strip counts from 0, so index 4 is day 5. On day 3 it gives a tip and the list stays where
  // it was.
  page.selGrade(4);
  expect([idsOf(page), tips]).toEqual([[3], ['第5天开启']]);
  page.selGrade(0);
  expect(idsOf(page)).toEqual([1]);
});
test('a box opens once with its number of tasks; before that a tap shows what is in it', () => {
  const page = openDays(1, { 1: task });
  server.push('KaifuEightDaysTargetNty', { completeNum: 15 });
  // Each box takes a quarter of the bar, whatever the gap in tasks. 15 lies past boxes 1 and 2 and
  // halfway from 10 to 20, which makes 2.5 quarters of 30, or 18.75.
  expect([page.progressBar.value, ...texts(page.progressLabel)]).toEqual([18.75, '15/30']);
  const asked = watchPanels();
  // Index 2 is box 3, which needs 20 tasks. With 15 done, the tap opens the preview and claims
  // nothing.
  tap(page.boxCompList[2].iconImg);
  expect(asked).toEqual([[Panel.Panel_CommonRewardUI, { rewardId: 3, rewardType: 11 }]]);
  // Box 2 needs 10 and is ready. Two taps before any answer must send a single request.
  tap(page.boxCompList[1].iconImg);
  tap(page.boxCompList[1].iconImg);
  expect(sent('KaifuEightDaysTargetGiftsReq')).toBe(1);
  server.push('KaifuEightDaysTargetGiftNty', { progressGifts: [2] });
  // Box 1 is reached and unclaimed, so it keeps its dot, while box 2 swaps its dot for the mark of
  // a taken gift.
  expect(shown(page.boxCompList[0].dotImg, page.boxCompList[1].dotImg, page.boxCompList[1].gotImg)).toEqual([true, false, true]);
});

test('in the guild fights the server says what is done and taken; what can be claimed stands first', () => {
  tables({ kaifu_guildwar_activity_tast: { 1: { reward }, 2: { reward }, 3: { reward } } });
  const page = open<ClaimTab>(Act.Activity_KaifuGuildFight);
  // Task 1 is done and claimed, and counts as taken. Task 3 is done and waits, so its weight of
  // -1000 puts it first; task 2 has no entry and stands between them.
  server.push('KaifuGuildWarActivityNty', { cfgIds: [1], taskInfo: [pair(1, 1), pair(3, 1)] });
  expect(idsOf(page)).toEqual([3, 2, 1]);
});

test('a level that the role reaches is rewarded once', () => {
  atLevel(30);
  tables({ kaifu_grading: { 1: { lv: 20, reward }, 2: { lv: 30, reward }, 3: { lv: 31, reward } } });
  runActivities(Act.Activity_KaifuAllUpgrade);
  server.push('KaifuActivityGiftNty', { gradingGift: [1] });
  // At level 30, row 1 is already claimed, row 2 is met exactly, and row 3 is one level short.
  expect([1, 2, 3].map(allUpgrade.state)).toEqual(['taken', 'ready', 'locked']);
});

/*
 * Checks the exploration against a fake server: how stage statuses follow from the won and
 * unlocked lists, which rewards a day shows, unlocking for gold, automatic joining and the lookup
 * of doubled functions. beforeEach sets up stages 7 to 9 in plan 1 and starts the activity, tell
 * pushes progress, and open shows the page and empties the list of sent messages, so later counts
 * leave out what opening caused.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import * as Act from '../../../ids/activities';
import { FightType_FestivalExplor } from '../../../ids/fightTypes';
import { Panel_FestivalActivityUI } from '../../../ids/panels';
import { TeamFubenBaseMgr } from '../../../pve/team/TeamFubenBaseMgr';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { EquipUtil } from '../../../role/equip/EquipUtil';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { Tab_Explor, Tab_Login } from '../festivalTabs';
import { NationalDoubleUtil } from '../NationalDoubleUtil';
import { HolidayAdventureCfg } from './HolidayAdventureCfg';
import { HolidayAdventureMgr } from './HolidayAdventureMgr';
import type { SubFestivalExplorUI } from './SubFestivalExplorUI';

const TITLE = 860;
const tell = (passGuanqia: number[], unlockGuanqia: number[]): void => server.push('HolidayAdventureNty', { info: { passGuanqia, unlockGuanqia } });
beforeEach(() => {
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  const row = {
    plan: 1,
    monster_id: 101,
    unlock_cost: 30,
    reward: [[5, 9, 2]],
    assist_reward_display: [[1, 1, 3]],
    display_rand_reward: [[1001, 1]],
  };
  // Stage 4 belongs to plan 2 and must not turn up. A reward range ends in the number of a display
  // row: days 5 to 9 lead to row 2.
  tables({
    festival_adventure_guanqia: { 4: { ...row, plan: 2 }, 7: row, 8: row, 9: row },
    festival_adventure_guanqia_reward_display: { 1: { reward: [[1001, 1]] }, 2: { reward: [[1002, 1]] }, 3: { reward: [[1003, 1]] } },
    festival_adventure_super_reward: { 1: { plan: 1, open_day: [4, 9], reward: [[1005, 2]] } },
  });
  runActivities(Act.Activity_FestivalExplor, Act.Activity_FestivalLogin);
});
function open(): { hub: FestivalActivityUI; page: SubFestivalExplorUI } {
  const hub = openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, { tabType: Tab_Explor });
  server.sent.length = 0;
  return { hub, page: hub._subLayers.get(Tab_Explor) as SubFestivalExplorUI };
}

// The case with 7 won but not unlocked keeps 8 locked, since the stage before must be in both
// lists.
test.each([
  [[], [], [4, 3, 3]],
  [[], [7], [1, 3, 3]],
  [[7], [7], [2, 4, 3]],
  [[7], [], [2, 3, 3]],
  [
    [7, 8],
    [7, 8, 9],
    [2, 2, 1],
  ],
])('with %j won and %j unlocked the stages of this festival stand at %j', (passed, unlocked, expected) => {
  tell(passed, unlocked);
  const ids = TeamFubenMgr.ins().getCfg(FightType_FestivalExplor)!.getIds();
  expect(ids.map((id) => HolidayAdventureMgr.ins().getGuanqiaStatus(id))).toEqual(expected);
});

// On day 1 the range 5 to 9 doesn't match, so display row 1 gives item 1001, while the help
// reward's range 1 to 1 leads to row 3 and item 1003. The great prize starts on day 4, hence the
// placeholder and -1.
test('rewards go by the day of the activity, with a placeholder for days without any', () => {
  const cfg = HolidayAdventureCfg.ins();
  const first = TeamFubenMgr.ins().getCfg(FightType_FestivalExplor)!.getFirstPassReward(7);
  expect([first, cfg.getDisplayPassRewards(7), cfg.getSuperReward(), cfg.getSuperId()]).toEqual([[[1001, 1]], [[1003, 1]], [1, 1], -1]);
});

test('a stage is unlocked once, for gold, and its badge burns until the last one is won', () => {
  DotMgr.ins().initDotTree();
  tell([7], [7]);
  // Stage 8 is chosen here as the first not yet won, and it costs 30.
  const { page } = open();
  expect(shown(page.teamGrp, page.unlockGrp)).toEqual([false, true]);
  setMoney(29);
  tap(page.unlockBtn);
  expect(sentNames()).toEqual([]);
  setMoney(30);
  tap(page.unlockBtn);
  // This tap comes before any answer and must not send a second request.
  tap(page.unlockBtn);
  expect(sentNames()).toEqual(['UnlockAdventureGuanqiaReq']);
  tell([7], [7, 8]);
  expect([shown(page.teamGrp, page.unlockGrp), DotMgr.ins().isDotActive(TITLE)]).toEqual([[true, false], true]);
  tell([7, 8, 9], [7, 8, 9]);
  expect(DotMgr.ins().isDotActive(TITLE)).toBe(false);
});

test('teams are joined by themselves only for an open stage and while the page is seen, also with a full bag', () => {
  vi.spyOn(EquipUtil, 'checkEquipmentBagEnougth').mockReturnValue(false);
  tell([], [7]);
  // Set directly, past the page's own switch; it survives opening because stage 7 is open.
  HolidayAdventureMgr.isAutoChallenge = true;
  const { hub, page } = open();
  const joins = (): number => {
    server.sent.length = 0;
    hub.update_1s(TeamFubenBaseMgr.AUTO_JOIN_TICK + 1);
    return sent('TeamfubenJoinTeamReq');
  };
  expect(joins()).toBe(1);
  // The refusal settles the request, so none is left waiting when the tab changes.
  server.last('TeamfubenJoinTeamReq').refuse();
  hub.selTab(Tab_Login);
  expect(joins()).toBe(0);
  hub.selTab(Tab_Explor);
  tell([7, 8, 9], [7, 8, 9]);
  // The choice stays on 7 after it is won, and that stage's status is what turns the switch off.
  expect([page.fubenId, HolidayAdventureMgr.isAutoChallenge, joins()]).toEqual([7, false, 0]);
});

test('functions with double rewards: those of adventures first, under whichever activity runs', () => {
  const row = (func_id: number, plan = 1): object => ({ func_id, plan });
  tables({ holiday_maoxian_reward_double: { 1: row(172), 2: row(9, 2) }, holiday_fuben_reward_double: { 1: row(41), 2: row(172) } });
  // The activities must run before the ids are read, which the comma guarantees.
  const ids = (...runs: number[]): readonly number[] => (runActivities(...runs), NationalDoubleUtil.getAllFanbeiFuncIds());
  expect(ids()).toEqual([]);
  expect(ids(Act.Activity_WonderfulAdventureDouble)).toEqual([172]);
  // 172 comes once from each table, as duplicates are kept; the adventure's stands first although
  // its activity is named second.
  expect(ids(Act.Activity_FestivalFubenDouble, Act.Activity_FestivalAdventureDouble)).toEqual([172, 41, 172]);
});

/*
 * Plays the happy activities in a test client: tables are registered, activities started and
 * server messages pushed, and then the dots, the challenge page and the hub's open state are
 * checked. Every test begins with a new scene, sample skins, a role and a freshly built dot tree.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, lit, openPanel } from '../../../../testing/client';
import { shown, tap } from '../../../../testing/overlays';
import { playRole } from '../../../../sample/role/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Activity from '../../../ids/activities';
import { AuxType_fazhen, AuxType_tongling } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import { Panel_HappyActivityUI } from '../../../ids/panels';
import type { HappyActivityUI } from './HappyActivityUI';
import { HappyActivityUtil } from './HappyActivityUtil';
import type { SubHappyChallengeUI } from './SubHappyChallengeUI';

const reward = [[1001, 1]];
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  playRole();
  DotMgr.ins().initDotTree();
});

test('an activity rewards its own growth line, whatever its name; what is taken lights nothing', () => {
  IntfcProxy.getCnfMgr().registerTables({ happy_fahuan_up: { 1: { level: 3, reward } }, happy_fazhen_up: { 1: { level: 3, reward } } } as never);
  runActivities(Activity.Activity_HappyFahuanUp, Activity.Activity_HappyFazhenUp);
  server.push('AuxInfoNty', { auxType: AuxType_tongling, info: { lv: 1 } });
  server.push('AuxInfoNty', { auxType: AuxType_fazhen, info: { lv: 3 } });
  // Both rows ask for level 3, so the line at level 3 lights its dot and the one at level 1 does
  // not.
  expect([lit(621), lit(623)]).toEqual([true, false]);
  // Gift 1 of activity 3009 is reported as taken, which leaves dot 621 nothing to call for.
  server.push('KaifuActivityGiftNty', { kuanhuan: [{ activityId: 3009, gift: [1] }] });
  expect(lit(621)).toBe(false);
});

test('the icon calls as soon as the first of them begins, and no longer than the last one runs', () => {
  const calls = [lit(Badge.Happy)];
  runActivities(Activity.Activity_HappyMountUp);
  calls.push(lit(Badge.Happy));
  // Without ids no activity is left running, so the dot has to go out.
  runActivities();
  expect([...calls, lit(Badge.Happy)]).toEqual([false, true, false]);
});

test('all stages of the challenge can be looked at, and only the next one fought', () => {
  // Twelve stages fill two pages of five and leave two for a third, which gives a first, a middle
  // and a last page to look at.
  const stages = Array.from({ length: 12 }, (_, i) => [
    i + 1,
    { guanqia_id: 100 + i, writing1: `stage ${i + 1}`, show_id: 1001, monster_id: 111, reward },
  ]);
  IntfcProxy.getCnfMgr().registerTables({ happy_challengeactivity: Object.fromEntries(stages) });
  runActivities(Activity.Activity_HappyChallenge);
  const page = openPanel<HappyActivityUI>(Panel_HappyActivityUI)._subLayers.get(302) as SubHappyChallengeUI;
  const look = (): unknown[] => [page.rewardLabel1.text, page.guanqiaBar.value, page.challengeBtn.enabled, ...shown(page.preBtn, page.nextBtn)];
  server.push('HappyDungeonNty', { curLayer: 6 });
  // Stage 6 is the first of the second page: none of that page is done, so the bar is at 0, and
  // both page buttons show.
  expect([look(), page.guanqiaCompList[0].guanqiaLabel.text, lit(612)]).toEqual([['stage 6', 0, true, true, true], '当前 ', true]);
  tap(page.preBtn);
  // Index 2 on the first page is stage 3, which lies behind the player: the bar is full and the
  // fight button disabled.
  tap(page.guanqiaCompList[2].rewardComp.iconImg);
  expect(look()).toEqual(['stage 3', 100, false, false, true]);
  // Layer 13 is past the last stage, so stage 12 is shown with nothing left to fight. The last
  // page has 2 of its 5 places filled, hence 40.
  server.push('HappyDungeonNty', { curLayer: 13 });
  expect([look(), lit(612)]).toEqual([['stage 12', 40, false, true, false], false]);
});

test('only activities of the family open the hub', () => {
  const opens = (activityId: number): boolean => {
    runActivities(activityId);
    return HappyActivityUtil.checkHappyActivityOpen();
  };
  // Two neighbouring ids, of which only the first is in the family.
  expect([opens(3016), opens(3017)]).toEqual([true, false]);
});

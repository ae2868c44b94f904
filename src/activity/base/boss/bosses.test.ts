import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { tellFestivalBosses } from '../../../../sample/festivalBoss/panels';
import { tellHefuBosses } from '../../../../sample/hefuBoss/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { NetTimer } from '../../../app/NetTimer';
import { BattlePlayer } from '../../../battle/BattlePlayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { HOUR } from '../../../common/timeUnits';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_FestivalBoss, Activity_HefuBoss, Activity_WonderfulFestivalBoss } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { Panel_FestivalBossRankRewardUI, Panel_HefuBossRankRewardUI } from '../../../ids/panels';
import type { Scene } from '../../../boot/Scene';
import { SubFestivalBossUI } from '../../festival/boss/SubFestivalBossUI';
import { HefuBossMgr } from '../../hefu/boss/HefuBossMgr';
import { SubHefuBossUI } from '../../hefu/boss/SubHefuBossUI';
import { ActivityBossItem_IR } from './ActivityBossItem_IR';
import type { ActivityBossUI } from './ActivityBossUI';

const sent = (name: keyof Messages): unknown[] => server.sent.filter((one) => one.name === name).map(({ message }) => message);

describe.each([
  { of: 'a merged server', activity: Activity_HefuBoss, page: SubHefuBossUI, tell: tellHefuBosses, fightType: 57, ask: 'ViewHefuBossInfoReq' },
  {
    of: 'a festival',
    activity: Activity_FestivalBoss,
    page: SubFestivalBossUI,
    tell: tellFestivalBosses,
    fightType: 52,
    ask: 'ViewLiuyiBossInfoReq',
  },
] as const)('the bosses of $of', ({ activity, page: Page, tell, fightType, ask }) => {
  let scene: Scene;
  let fights: unknown[][];
  beforeEach(() => {
    scene = enterTestScene();
    wearSampleSkins();
    fights = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true).mock.calls;
    runActivities(activity);
    NetTimer.ins().setServerTime(NetTimer.ins().getTotayZeroPointServerTime() + 12 * HOUR);
    tell();
  });
  const open = (param1?: number): ActivityBossUI => scene.addChild(new Page({ activityId: activity, ...(param1 && { param1 }) }));
  const pass = (page: ActivityBossUI, seconds: number): void => {
    for (let i = 0; i < seconds; i++) {
      NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + 1);
      page.update_1s(1);
    }
  };

  test.each([
    [1, 1, []],
    [2, 0, [expect.stringContaining('已被')]],
    [3, 0, [expect.stringContaining('逃走')]],
  ])('boss %i: %i fights', (boss, count, why) => {
    tap(open(boss).goBtn);
    expect([fights, tips]).toEqual([Array(count).fill([fightType, boss]), why]);
  });
  test('are there until the end of the last hour', () => {
    const keys = Object.entries(IntfcProxy.getCnfMgr().getConfig('global2')!) as [string, { key: string }][];
    const window = keys.filter(([, { key }]) => /_boss_refresh_(begin|end)$/.test(key) && !key.startsWith('wild'));
    IntfcProxy.getCnfMgr().registerTables({
      global2: Object.fromEntries(window.map(([id, { key }]) => [id, { key, val: key.endsWith('begin') ? 12 : 13 }])),
    });
    const midnight = NetTimer.ins().getTotayZeroPointServerTime();
    const page = open();
    for (const time of [14 * HOUR, 12 * HOUR - 1]) {
      NetTimer.ins().setServerTime(midnight + time);
      tap(page.goBtn);
    }
    expect([fights.length, tips]).toEqual([0, Array(2).fill('首领开放时间：12:00 - 14:00')]);
  });
  test('are fought every ten seconds if the player wishes, but never behind another page', () => {
    const page = open();
    page.autoStartCheck1.selected = true;
    pass(page, 9);
    expect(fights).toHaveLength(0);
    pass(page, 2);
    expect(fights).toHaveLength(1);
    page.visible = false;
    pass(page, 60);
    expect(fights).toHaveLength(1);
  });
  test('wait without a word while the role fights elsewhere', () => {
    const page = open();
    const fighting = vi.spyOn(BattlePlayer.ins(), 'isInBattle').mockReturnValue(true);
    page.autoStartCheck1.selected = true;
    pass(page, 30);
    expect([fights, tips]).toEqual([[], []]);
    fighting.mockReturnValue(false);
    pass(page, 1);
    expect(fights).toHaveLength(1);
  });
  test('are left alone once no challenge is left, and the box does not come back', () => {
    const page = open();
    const left = vi.spyOn(page['event'], 'left').mockReturnValue(0);
    page.autoStartCheck1.selected = true;
    const seen = (seconds: number): boolean => {
      pass(page, seconds);
      return page.autoStartCheck1.visible;
    };
    expect([seen(9), seen(2), seen(1)]).toEqual([true, false, false]);
    left.mockReturnValue(1);
    expect([seen(1), fights.length]).toEqual([true, 0]);
  });
  test('are asked for when one should have changed, one question at a time', () => {
    const page = open();
    const before = sent(ask).length;
    pass(page, 30);
    expect(sent(ask).length).toBe(before);
    NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + HOUR);
    pass(page, 5);
    expect(sent(ask).length).toBe(before + 1);
    server.last(ask).refuse();
    pass(page, 1);
    expect(sent(ask).length).toBe(before + 2);
  });
  test('show the ranking of the chosen one, also when that of another comes late', () => {
    const page = open();
    const name = activity === Activity_HefuBoss ? 'ViewHefuBossRankReq' : 'GetRankInfoReq';
    const first = server.last(name);
    tap(rowsOf(page.bossScroller, ActivityBossItem_IR)[1]!);
    server.last(name).reply({ myRank: 3, myScore: 50, rankValue: 3, param1: 50 });
    first.reply({ myRank: 1, myScore: 900, rankValue: 1, param1: 900 });
    expect([page.selfRankLabel.text, page.selfHurtLabel.text]).toEqual(['3', '50']);
  });
});

test.each([
  [Panel_HefuBossRankRewardUI, 'ViewHefuBossRankReq', { bossId: 1 }],
  [Panel_FestivalBossRankRewardUI, 'GetRankInfoReq', { rankType: 40, param1: 1 }],
] as const)('panel %i without a boss shows the place at the first one', (panel, name, message) => {
  enterTestScene();
  openPanel(panel);
  expect(sent(name)).toMatchObject([message]);
});

test('a page shows the end of its own activity, also while its twin runs', () => {
  const scene = enterTestScene();
  runActivities(Activity_FestivalBoss);
  const page = scene.addChild(new SubFestivalBossUI({ activityId: Activity_WonderfulFestivalBoss }));
  expect([page['event'].activity().id, new SubFestivalBossUI()['event'].activity().id]).toEqual([4023, 5005]);
});

test('the town hears of a boss of a merged server that appears while it is shown', () => {
  enterTestScene();
  runActivities(Activity_HefuBoss);
  const mgr = HefuBossMgr.ins();
  const noon = NetTimer.ins().getTotayZeroPointServerTime() + 12 * HOUR;
  const live = (seconds: number, bossState: number): boolean => {
    NetTimer.ins().setServerTime(noon + seconds);
    const before = sent('ViewHefuBossInfoReq').length;
    mgr.isBossLive();
    if (sent('ViewHefuBossInfoReq').length > before) server.last('ViewHefuBossInfoReq').reply({ infos: [{ bossId: 1, bossState }] });
    return mgr.isBossLive();
  };
  expect([live(0, 2), live(30, 1), live(60, 1)]).toEqual([false, false, true]);
});

test('the next role has all its challenges; the wish to fight stays', () => {
  const mgr = HefuBossMgr.ins();
  tellHefuBosses();
  expect(mgr.getLeftCount()).toBe(7); // three of ten are made
  mgr.setAutoStart(true);
  mgr.clear();
  expect([mgr.getLeftCount(), mgr.getBossIds(), mgr.getAutoStart()]).toEqual([10, [], true]);
});

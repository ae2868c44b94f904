/*
 * Drives the lingmai panels through a fake server and clock, and checks what is shown, tipped and
 * sent. Each test first plays sample data in with playVeins where it needs veins, then opens a
 * panel and emits taps on its controls. The tips and the sent messages are shared records that the
 * helpers read, so the order of steps inside a test matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { playVeins } from '../../../../sample/lingmai/panels';
import { playRole } from '../../../../sample/role/panels';
import { sent, server } from '../../../../testing/server';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BaseParam } from '../../../boot/BaseParam';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { MsgTipMgr } from '../../../common/tip/MsgTipMgr';
import { GuildMgr } from '../../../guild/GuildMgr';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import type { AdventureUI } from '../../../pve/adventure/AdventureUI';
import { Tab_Lingmai, Tab_TSLX } from '../../../pve/adventure/adventureTabs';
import { RoleMgr } from '../../../role/RoleMgr';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import { LingmaiCfg } from './LingmaiCfg';
import type { LingmaiConfirmUI } from './LingmaiConfirmUI';
import type { LingmaiRankUI } from './LingmaiRankUI';
import { LingmaiRankItem_IR } from './LingmaiRankUI';
import type { SubLingmaiUI } from './SubLingmaiUI';

// The flag and the two spies stand in for a player who is in the main scene with every function
// open, so a test need only set up the lingmai state it is about.
beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playRole();
});
const opened = <P>(id: number): P => UILayerMgr.ins().getUILayer(id) as P;
/**
 * Without an argument the tab gets no mountain of a last fight, which suits the tests that don't
 * look at the mountain.
 */
const openHub = (lastBattleMountainCount?: number): AdventureUI =>
  openPanel<AdventureUI>(Panel.Panel_AdventureUI, { tabType: Tab_Lingmai, lastBattleMountainCount });
const tabOf = (hub: AdventureUI): SubLingmaiUI => hub._subLayers.get(Tab_Lingmai) as SubLingmaiUI;

test.each([
  [1, 10],
  [4, 20],
  [99, 50],
])('clearing the cool-down for the %i. time costs %i', (n, cost) => expect(LingmaiCfg.ins().getClearCost(n)).toBe(cost));

// Vein 104 lies on mountain 1, as floor(104 / 100) is 1, and it wins over a last fight on mountain
// 3. The arrows vanish at the ends: no previous one on 1, no next one on 3.
test.each([
  ['of the own vein', 104, 3, '1'],
  ['of the last fight', 0, 3, '3'],
  ['that comes first, before any fight', 0, -1, '1'],
])('the tab opens on the mountain %s', (_which, own, last, mountain) => {
  playVeins({ own });
  const tab = tabOf(openHub(last));
  expect([tab.mountainLabel.text[0], tab.preBtn.visible, tab.nextBtn.visible]).toEqual([mountain, mountain !== '1', mountain !== '3']);
});

test('a cool-down that has passed hinders nobody; guild, then protection do', () => {
  const battle = (mountainId: number): void => {
    const panel = openPanel<LingmaiConfirmUI>(Panel.Panel_LingmaiConfirmUI, { mountainId });
    panel.battleBtn.emit(Ev_Tap);
    // A dialog that is still open after the tap is closed here, so the next call opens one for its
    // own vein.
    if (!panel.closed) panel.close();
  };
  const fights = (): number => sent('DungeonChallengeReq');
  playVeins({ cd: 30 });
  battle(101);
  playVeins({ cd: -30 });
  GuildMgr.ins().setGuildId(500);
  battle(101);
  battle(102);
  // Three refusals, one tip for each: 101 during the cool-down, 101 again for the guild once the
  // cool-down is 30 in the past, and 102 for its protection. Nothing has been sent so far.
  expect([tips.length, fights()]).toEqual([3, 0]);
  battle(103);
  // The tip count still stands at 3, so the fight for 103 went out without a further tip.
  expect([tips.length, server.last('DungeonChallengeReq').message]).toEqual([3, expect.objectContaining({ fightType: 45, param1: 103 })]);
});

test('a vein that was left meanwhile closes its dialog, and the list is asked for', () => {
  playVeins();
  openPanel(Panel.Panel_LingmaiConfirmUI, { mountainId: 108 });
  // The dialog is looked at only after the clock has moved on, so it need not close within the
  // opening call.
  Clock.ins().advance(50);
  expect([UILayerMgr.ins().hasUILayer(Panel.Panel_LingmaiConfirmUI), server.last('MineListReq').name]).toEqual([false, 'MineListReq']);
});

test('the cool-down is cleared for gold that the role has', () => {
  playVeins({ cd: 200 });
  // 19 and the later 20 lie on either side of the price: with the first the confirmed question
  // sends nothing, with the second the request goes out.
  const gold = vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(19);
  const tab = tabOf(openHub());
  const clear = (): void => {
    tab.clearLabel.emit(Ev_Tap);
    opened<ConfirmUI>(Panel.Panel_ConfirmUI).confirmBtn.emit(Ev_Tap);
  };
  const asked = (): boolean => server.sent.some(({ name }) => name === 'CleanChallengeCdReq');
  clear();
  expect(asked()).toBe(false);
  // The question from the first try is released, so that the lookup by id in clear finds the one
  // that the second try opens.
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_ConfirmUI);
  gold.mockReturnValue(20);
  clear();
  expect(asked()).toBe(true);
});

test('what a vein yields is told only while the tab is seen', () => {
  playVeins();
  const tell = vi.spyOn(MsgTipMgr.ins(), 'addItemTip');
  const hub = openHub();
  const mine = { itemDict: [{ ck: 35, cv: 5 }] };
  server.push('MineAwardNty', mine);
  expect(tell.mock.calls).toEqual([[35, 5]]);
  // The hub stays open and only the tab changes, so the second push shows that an open panel alone
  // is not enough for a tip.
  hub.tslxBtn.emit(Ev_Tap);
  expect(hub._subLayers.get(Tab_TSLX)?.visible).toBe(true);
  server.push('MineAwardNty', mine);
  expect(tell).toHaveBeenCalledTimes(1);
});

test('a late answer does not fill the ranking that is shown by now; rewards stand at the end of a row', () => {
  const panel = openPanel<LingmaiRankUI>(Panel.Panel_LingmaiRank);
  // The personal request must be kept before the tap, because afterwards the last request is the
  // one for the guild ranking.
  const personal = server.last('ViewMineRankReq');
  panel.guildBtn.emit(Ev_Tap);
  const ranks = [{ rank: 1, name: '青云盟', score: 9 }];
  server.last('ViewMineRankReq').reply({ ranks, myRank: 0 });
  // The older request is answered last and with an empty list, so the row of the guild would be
  // gone if this answer were used.
  personal.reply({ ranks: [], myRank: 3 });
  const [first] = rowsOf(panel.rankScroller, LingmaiRankItem_IR);
  expect([first!.nameLabel.text, first!.rewardCompList[1].visible, first!.rewardCompList[2].visible]).toEqual(['青云盟', false, true]);
});

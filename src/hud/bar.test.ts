/*
 * Drives the bar and the layer on top with server pushes, local messages, taps and a clock moved
 * by hand, then reads labels, places and open panels. Before each test the level table is
 * registered and a role of level 1 with 50 experience arrives, so a bar starts from these values
 * unless the test pushes others. `build` adds a new bar to the test scene and keeps the latest one
 * in `bar`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel } from '../../testing/client';
import { sent, server } from '../../testing/server';
import { ActivityShowMgr } from '../activity/base/show/ActivityShowMgr';
import { BattlePlayer } from '../battle/BattlePlayer';
import { BattleRecorder_Result } from '../battle/battleRecord';
import { setLogicalScreen } from '../boot/screen';
import { SN } from '../boot/SN';
import { GlobalUtil } from '../common/GlobalUtil';
import { IntfcProxy } from '../engine/IntfcProxy';
import { AttrType_Exp } from '../ids/attrTypes';
import { FightType_DailyBoss } from '../ids/fightTypes';
import { Func_PartnerBtn, Func_Tiannv, Func_TownBtn } from '../ids/functions';
import * as Local from '../ids/localMessages';
import {
  Panel_ActivityShowUI,
  Panel_BuffTipUI,
  Panel_FuliOfflineBenefitUI,
  Panel_GmUI,
  Panel_PartnerChoiceUI,
  Panel_PartnerUI,
  Panel_RechargeRedPacketUI,
  Panel_SysDescUI,
  Panel_TiannvFamily,
} from '../ids/panels';
import { Clock } from '../platform/Clock';
import { DisplayEvent, Ev_Tap } from '../platform/events';
import { DOUBLE_TAP, SEEN } from '../platform/Touches';
import { RoleMgr } from '../role/RoleMgr';
import { SkinMgr } from '../role/skin/SkinMgr';
import type { FuliOfflineBenefitUI } from '../shop/fuli/FuliOfflineBenefitUI';
import { RechargeMgr } from '../shop/recharge/RechargeMgr';
import { MarryMgr } from '../social/marry/MarryMgr';
import { SceneUtil } from '../world/scene/SceneUtil';
import { FuncMgr } from '../app/FuncMgr';
import { NetTimer } from '../app/NetTimer';
import { PopupQueue } from '../app/popups';
import { SpTipMgr } from '../app/sys/SpTipMgr';
import { UILayerMgr } from '../app/UILayerMgr';
import { Main_Field, Main_Town } from '../app/values';
import { MainTopUI } from './MainTopUI';
import { MainUI } from './MainUI';

let bar: MainUI;
const build = (): MainUI => (bar = enterTestScene().addChild(new MainUI()));
const role = (lv: number, exp: number): void => server.push('RoleInfoNty', { lv, career: 1, attrs: [{ ck: AttrType_Exp, cv: exp }] });
beforeEach(() => {
  // Level 5 has no `exp`, which makes it the last one. Levels 2 and 3 need no row, since the bar
  // goes from 1 to 4 in one step.
  IntfcProxy.getCnfMgr().registerTables({ rolelevel: { 1: { exp: 100 }, 4: { exp: 400 }, 5: {} } });
  role(1, 50);
});

test('the town button leaves the panels of the town first, and a double tap stays there; a red packet falls on', () => {
  build();
  server.push('RechargeHongbaoNty', { id: 1, endTime: NetTimer.ins().getServerTime() + 60 });
  // The pause comes before the tap: the default lets the double-tap time pass, so that the tap
  // counts as a single one, while 0 puts it right behind the last.
  const tap = (pause = DOUBLE_TAP): unknown[] => {
    Clock.ins().advance(pause);
    bar.townBtn.emit(new DisplayEvent(Ev_Tap, true));
    return [bar.mainuiid_sel, UILayerMgr.ins().getUILayerCount()];
  };
  openPanel(Panel_GmUI);
  expect([tap(), tap(0)]).toEqual([
    [Main_Town, 0],
    [Main_Town, 0],
  ]);
  Clock.ins().advance(SEEN);
  openPanel(Panel_GmUI);
  openPanel(Panel_SysDescUI, { key: '' });
  // The first tap closes both panels and stays in the town; the second, after a pause and with
  // nothing left to close, goes to the field.
  expect([tap(), tap()]).toEqual([
    [Main_Town, 0],
    [Main_Field, 0],
  ]);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((func) => func !== Func_TownBtn);
  expect([tap(), isOpen(Panel_RechargeRedPacketUI)]).toEqual([[Main_Field, 0], true]);
});

test('a fight that was started in the town leads back there, one in the field does not', () => {
  build();
  const viewAfterFight = (): number => {
    SN.DLM(Local.LocalMsg_SwitchToBattleScene);
    // The field is in view during either fight, so the bar has to remember where the fight was
    // started.
    expect(bar.mainuiid_sel).toBe(Main_Field);
    SN.DLM(Local.LocalMsg_Battle_End, { fight_type: FightType_DailyBoss });
    return bar.mainuiid_sel;
  };
  expect(viewAfterFight()).toBe(Main_Field);
  bar.townBtn.emit(Ev_Tap);
  expect(viewAfterFight()).toBe(Main_Town);
});

test.each<[number[], number | undefined]>([
  [[Func_Tiannv], Panel_TiannvFamily],
  [[Func_Tiannv, Func_PartnerBtn], Panel_PartnerChoiceUI],
  [[Func_PartnerBtn], Panel_PartnerUI],
  [[], undefined],
])('with the functions %j the partner button opens panel %s', (open, panel) => {
  build();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((func) => open.includes(func));
  // The stub loads nothing and only records the call. In the last row no call happens, and
  // `lastCall?.[0]` gives the expected undefined.
  const load = vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation(() => {});
  bar.partnerBtnGrp.emit(Ev_Tap);
  expect(load.mock.lastCall?.[0]).toBe(panel);
});

test('three levels at once fill the bar once, and what an idle fight gave shows at its end', () => {
  build();
  const effect = vi.spyOn(SpTipMgr.ins(), 'addParticleTip');
  const shown = (dt: number): string => {
    bar.update(dt);
    return `${bar.lvLabel.text}: ${bar.expLabel.text}`;
  };
  SN.DLM(Local.LocalMsg_MainUI_PauseRefreshExp);
  server.push('RoleAttrChangedNty', { lv: 4, attrs: [{ ck: AttrType_Exp, cv: 30 }] });
  expect(shown(9)).toBe('1: 50 / 100');
  SN.DLM(Local.LocalMsg_MainUI_RefreshExp);
  // 0.3 seconds add 20 of 100, so a full level takes 1.5 seconds. Then 0.9 seconds add 60, and 130
  // passes 100: the bar jumps to level 4 at 0. There 0.03 seconds add 400 * 0.03 / 1.5 = 8, and
  // nine seconds are cut off at the role's 30.
  expect([shown(0.3), shown(0.9), shown(0.03), shown(9)]).toEqual(['1: 70 / 100', '4: 0 / 400', '4: 8 / 400', '4: 30 / 400']);
  expect(effect).toHaveBeenCalledTimes(1);
  server.push('RoleAttrChangedNty', { lv: 5, attrs: [{ ck: AttrType_Exp, cv: 7 }] });
  // This frame only reaches level 5 at 0; the next takes on the 7, and the label stays empty
  // because nothing fills that level.
  shown(9);
  expect(shown(0.01)).toBe('5: ');
});

test('more experience than the level needs fills the bar and no more; who must raise the level himself is told where', () => {
  role(1, 500);
  expect(build().expLabel.text).toBe('100 / 100');
  vi.spyOn(GlobalUtil.ins(), 'getAutoUpLv').mockReturnValue(1);
  // The hint stands behind the numbers only while the bar is full; at 99 it is gone again.
  expect(build().expLabel.text).toMatch(/^100 \/ 100.+升级$/);
  role(1, 99);
  expect(build().expLabel.text).toBe('99 / 100');
});

test('VIP and buffs give way to a boss battle and are back with its end', () => {
  build();
  vi.spyOn(BattlePlayer.ins(), 'isInBossBattle').mockReturnValue(true); // also while the end is told
  SN.DLM(Local.LocalMsg_Battle_Start, new BattleRecorder_Result());
  expect([bar.vipBtnGrp.visible, bar.buffGrp.visible]).toEqual([false, false]);
  SN.DLM(Local.LocalMsg_Battle_End, { fight_type: 1 });
  expect([bar.vipBtnGrp.visible, bar.buffGrp.visible]).toEqual([true, true]);
});

test('buffs stand in a row without gaps', () => {
  build();
  vi.spyOn(MarryMgr.ins(), 'hasMate').mockReturnValue(true);
  const rebate = vi.spyOn(RechargeMgr.ins(), 'hasThreeTimesRebate').mockReturnValue(true);
  vi.spyOn(SkinMgr.ins().getMgr(58), 'getSkinId').mockReturnValue(3);
  const married = bar.marryBuffImg;
  const tripled = bar.sanbeifanliBuffImg;
  const changed = bar.changeBuffImg;
  // A set width makes the third place predictable: the first width plus 1, plus 40.
  tripled.width = 40;
  const first = married.width + 1;
  bar.refreshBuffGrp();
  expect([married.x, tripled.x, changed.x]).toEqual([0, first, first + 40]);
  rebate.mockReturnValue(false);
  bar.refreshBuffGrp();
  // A hidden picture gives up its place, so the third moves to where the second stood.
  expect([tripled.visible, changed.x]).toEqual([false, first]);
  married.emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel_BuffTipUI)).toBe(true);
});

test('on a wide screen the three kinds of money share what is more of it', () => {
  const places = (): number[][] => [bar.coinGrp, bar.goldGrp, bar.goldbindGrp].map(({ x, explicitWidth }) => [x, explicitWidth]);
  setLogicalScreen(640, 1136);
  build();
  for (const group of [bar.coinGrp, bar.goldGrp, bar.goldbindGrp]) group.width = 100;
  const before = places();
  setLogicalScreen(790, 1136);
  bar.adaptScreen();
  // 790 is 150 more than 640, and a third of that is 50. Each group grows by 50 and moves by what
  // those to its left have grown: 0, 50 and 100.
  expect(places()).toEqual(before.map(([x, width], i) => [x + i * 50, width + 50]));
});

test('what the role earned while it was away is asked once in a log-in', () => {
  const asked = (): number => sent('WelfareOfflineBenefitReq');
  build();
  bar.removeSelf();
  build();
  // This is past both log-in delays, 1000 and 2000 ms, so a second request would have gone out by
  // now.
  Clock.ins().advance(3000);
  expect([asked(), RoleMgr.ins().getLv()]).toEqual([1, 1]);
});

test('the activity show waits for what the role earned, also when the first scene was left at once', () => {
  vi.spyOn(ActivityShowMgr.ins(), 'isOpen').mockReturnValue(true);
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  const isShown = (): boolean => UILayerMgr.ins().hasUILayer(Panel_ActivityShowUI);
  build();
  // The second bar finds the benefit already asked for and goes straight on to the activity show,
  // which is held back while the answer is due.
  bar.removeSelf();
  build();
  Clock.ins().advance(1100);
  server.last('WelfareOfflineBenefitReq').reply({ offlineTime: 60 });
  // The answer alone is not enough: the show follows when the benefit window is closed and the
  // queue has had its tick.
  expect(isShown()).toBe(false);
  (UILayerMgr.ins().getUILayer(Panel_FuliOfflineBenefitUI) as FuliOfflineBenefitUI).closeBtn.emit(Ev_Tap);
  PopupQueue.ins().update_1s();
  expect(isShown()).toBe(true);
});

test('the curtain closes and opens, the later order first', () => {
  const top = enterTestScene().addChild(new MainTopUI());
  const { blackBgImg: curtain } = top;
  SN.DLM(Local.LocalMsg_MainTopUI_BlackBgFadeIn);
  Clock.ins().advance(500);
  expect([curtain.visible, curtain.alpha]).toEqual([true, expect.closeTo(0.5, 1)]);
  SN.DLM(Local.LocalMsg_MainTopUI_BlackBgFadeOut, { timeInMS: 200 });
  // The fade-in is broken off at half; the curtain is fully dark at once and then opens within the
  // 200 ms.
  expect(curtain.alpha).toBe(1);
  Clock.ins().advance(220);
  expect(curtain.visible).toBe(false);
});

test('a layer above everything opens once', () => {
  const top = enterTestScene().addChild(new MainTopUI());
  for (const id of [322, 322, 999]) SN.DLM(Local.LocalMsg_MainTopUI_OpenSubUILayer, { id });
  // The repeated 322 adds no second layer, and 999 opens none.
  expect([...top._subLayers.keys()]).toEqual([322]);
  SN.DLM(Local.LocalMsg_MainTopUI_CloseSubUILayer, { id: 322 });
  expect(top._subLayers.size).toBe(0);
});

/*
 * Plays the kun activities against a test server: pushes and replies set the state, taps drive the
 * pages, and the tests check what is shown and sent. Those about awakening open the page through
 * openAwakening and set its state with tell, which speaks for kun 1. In the tests of draws the
 * order of tap, push, reply and clock matters, since the page holds a new rate back until the
 * reels rest. The targets and the shop's prices are checked without a panel.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { sentNames, setMoney, shown, tap, watchPanels } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { DAY } from '../../../common/timeUnits';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import type { TheKunSkillTipUI } from '../../../growth/god/kun/TheKunSkillTipUI';
import * as Activity from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_AnimalsAwakeUI, Panel_ConfirmUI, Panel_TheKunSkillTipUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { AnimalsAwakeUI } from './AnimalsAwakeUI';
import { AnimalsShopCfg } from './AnimalsShopCfg';
import type { AnimalsShopUI } from './AnimalsShopUI';
import { huakunTargets } from './huakunLines';
import type { SubAnimalsAwakeUI } from './SubAnimalsAwakeUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // With every function open, isOpen of the managers depends only on the activities that a test
  // runs.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * Without a rate the list is empty, as for a kun that still waits for its item; a rate of 0 would
 * be sent as an entry.
 */
const tell = (rate: number | undefined, lotteryTimes = 1, gifts: number[] = []): void =>
  server.push('AnimalsAwakeUpNty', { gifts, lotteryTimes, rmb: 250, awakeUpRate: rate === undefined ? [] : [{ ck: 1, cv: rate }] });
function openAwakening(): SubAnimalsAwakeUI {
  runActivities(Activity.Activity_KaifuAnimalsAwake);
  return openPanel<AnimalsAwakeUI>(Panel_AnimalsAwakeUI)._subLayers.get(593) as SubAnimalsAwakeUI;
}

test('a kun is opened with its item, fed with draws, awakened, and then the next one can be opened', () => {
  const page = openAwakening();
  // By index: 0 waits for its item, 1 can be fed with draws, 2 can be awakened, 3 shows a text
  // instead.
  const stage = (): boolean[] => shown(page.activeGrp, page.drawGrp, page.awakeGrp, page.stateLabel);
  tell(undefined);
  expect(stage()[0]).toBe(true);
  page['selAnimal'](2);
  expect([stage()[0], page.stateLabel.text]).toEqual([false, '激活北溟鲲后方可开启赤焰鲲']);
  page['selAnimal'](1);
  tell(99);
  expect(stage()).toEqual([false, true, false, false]);
  // A rate beyond 100 counts as full, and the bar ends at 100.
  tell(120);
  expect([stage()[2], page.awakeBar.value]).toEqual([true, 100]);
  server.push('KunInfoNty', { kuns: [{ kunId: 1, active: true }] });
  expect([stage()[2], page.stateLabel.text]).toEqual([false, '北溟鲲已觉醒']);
  page['selAnimal'](2);
  expect(stage()[0]).toBe(true);
});

test('the new rate is shown when the reels have come to rest, and a second tap draws nothing', () => {
  const page = openAwakening();
  tell(10, 2);
  tap(page.lotteryBtn);
  tell(45, 1); // the server pushes first
  // The push has brought 45 already, but the draw is still unanswered, so the bar keeps the 10
  // from before.
  expect(page.awakeBar.value).toBe(10);
  server.last('LotteryAwakeUpRateReq').reply({ rate: 45 });
  // Falls while the reels roll and the button takes no touch.
  tap(page.lotteryBtn);
  expect(sent('LotteryAwakeUpRateReq')).toBe(1);
  // Takes the clock past the end of the roll, whose callback frees the button and redraws the
  // page.
  Clock.ins().advance(1600);
  expect([page.awakeBar.value, page.lotteryBtn.touchEnabled, page.lotteryCntLabel.text]).toEqual([45, true, '剩余抽取次数：1']);
});

test('who turns to another kun while a draw is answered sees that one, and can draw again', () => {
  const page = openAwakening();
  tell(10, 2);
  tap(page.lotteryBtn);
  // Turning away finishes the playback, so kun 2 is drawn although the reply for kun 1 is still to
  // come.
  page['selAnimal'](2);
  expect(page.stateLabel.text).toBe('激活北溟鲲后方可开启赤焰鲲');
  // Arrives while kun 2 is shown; it must not leave the button locked, which the second request
  // below proves.
  server.last('LotteryAwakeUpRateReq').reply({ rate: 45 });
  page['selAnimal'](1);
  tap(page.lotteryBtn);
  expect(sent('LotteryAwakeUpRateReq')).toBe(2);
});

test('the skill that a kun can have one day is told at its highest level', () => {
  const page = openAwakening();
  tap(page.skillComp.iconImg);
  expect((UILayerMgr.ins().getUILayer(Panel_TheKunSkillTipUI) as TheKunSkillTipUI).nameLabel.text).toBe('5级北溟之息');
});

test('the shop tells what the player has of the money that its offer costs', () => {
  setMoney(1200);
  runActivities(Activity.Activity_KaifuAnimalsShop);
  const shop = openPanel<AnimalsAwakeUI>(Panel_AnimalsAwakeUI)._subLayers.get(595) as AnimalsShopUI;
  server.last('ShopListReq').reply({ products: [{ id: 1, lave: 3 }] });
  expect(shop.goldLabel?.text).toBe('1200');
});

test('without draws the player is asked to recharge, and is told how much is missing', () => {
  const page = openAwakening();
  const opened = watchPanels();
  tell(10, 0);
  tap(page.lotteryBtn);
  expect([opened.at(-1)?.[0], sentNames().includes('LotteryAwakeUpRateReq')]).toEqual([Panel_ConfirmUI, false]);
  // The 250 yuan from tell are 20 short of the next multiple of the recharge unit.
  expect(page.lotteryCntLabel.text).toBe('再充值20元可获得1次抽取');
});

test('a reward on the way is claimed once, and its badge goes out', () => {
  DotMgr.ins().initDotTree();
  const page = openAwakening();
  tell(20, 0);
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.AnimalsAwakePage);
  expect(isLit()).toBe(true);
  for (const place of [0, 0, 1]) tap(page['rewardItemList'][place]!.iconImg); // the second is not reached
  // One and not two, because the repeated tap on the first place comes before its claim is
  // answered.
  expect(sent('KaifuActivityGetReq')).toBe(1);
  server.last('KaifuActivityGetReq').reply({ activityId: Activity.Activity_KaifuAnimalsAwake, cfgId: 1 });
  // No push follows the reply here: marking the reward as taken on the page's side is enough to
  // put out the badge and show the mark.
  expect([isLit(), page.rewardItemList[0].hasDrawImg.visible]).toEqual([false, true]);
});

test('the last target waits for those of all days, and a push leaves the progress of other types', () => {
  const reward = [[1001, 1]];
  IntfcProxy.getCnfMgr().registerTables({
    huakun_mubiao: {
      1: { plan: 1, type: 5, cond: '', reward, open_day: [1, 3] },
      2: { plan: 1, type: 6, cond: 2, reward, open_day: [4, 7] },
      3: { plan: 1, type: 0, reward, open_day: [1, 7] },
    },
  } as never);
  runActivities(Activity.Activity_KaifuHuaKunTarget);
  server.push('HuakunMubiaoNty', { infos: [{ ck: 5, cv: 1 }] });
  server.push('HuakunMubiaoNty', { gifts: [], infos: [{ ck: 6, cv: 1 }] });
  const states = (): string[] => [1, 2, 3].map(huakunTargets.state);
  // On day 1 the rows 1 and 3 are listed. The empty cond of row 1 counts as 1, and its progress of
  // 1 has outlived the second push; row 2 has 1 of 2, and row 3 waits for both.
  expect([huakunTargets.ids(), states()]).toEqual([
    [1, 3],
    ['ready', 'locked', 'locked'],
  ]);
  const now = NetTimer.ins().getServerTime();
  // Three days later is day 4: row 1, listed on days 1 to 3, drops out, and row 2, listed on days
  // 4 to 7, comes in.
  vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(now + 3 * DAY);
  expect(huakunTargets.ids()).toEqual([2, 3]);
  // Row 3 is of type 0 and not counted among those it waits for, so taking 1 and 2 is enough.
  server.push('HuakunMubiaoNty', { gifts: [1, 2], infos: [] });
  expect(states()).toEqual(['taken', 'taken', 'ready']);
});

test('a renewal of the offer has the price of its row, and none beyond the last', () => {
  const cfg = AnimalsShopCfg.ins();
  // Without a row to raise it the maximum stays 0, as for plan 2.
  expect([cfg.getFreeRefreshTimes(1), cfg.getMaxRefreshCount(1), cfg.getMaxRefreshCount(2)]).toEqual([1, 20, 0]);
  // The fifth renewal is the last at 20 and the sixth costs 50; the 21st lies beyond the maximum
  // of 20, finds no row and gives -1.
  expect([5, 6, 21].map((nth) => cfg.getRefreshCost(nth, 1))).toEqual([20, 50, -1]);
});

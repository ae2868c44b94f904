import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { FuncMgr } from '../../../app/FuncMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_FestivalLuckyPurchase } from '../../../ids/activities';
import { Panel_FestivalActivityUI, Panel_LuckyPurchaseHistoryUI, Panel_LuckyPurchaseLogUI } from '../../../ids/panels';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { Tab_LuckyPurchase } from '../festivalTabs';
import { LuckyPurchaseCfg } from './LuckyPurchaseCfg';
import { type LuckyPurchaseHistoryUI, LuckyPurchaseRewardRecordItem_IR } from './LuckyPurchaseHistoryUI';
import { LuckyPurchaseLogItem_IR, type LuckyPurchaseLogUI } from './LuckyPurchaseLogUI';
import type { SubLuckyPurchaseUI } from './SubLuckyPurchaseUI';

beforeEach(() => {
  enterTestScene();
  // Opens every function, so that no unlock condition keeps the tab away.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  // Two plans sell on the same day, which lets a test tell them apart. Only sale 4 has a big
  // reward row, so any other sale has no price.
  IntfcProxy.getCnfMgr().registerTables({
    luck_buy_base: {
      1: { plan: 2, act_day: 1, open_day: [1, 9], sell_plan: [7, 8] },
      2: { plan: 1, act_day: 1, open_day: [1, 9], sell_plan: [3, 4] },
    },
    luck_buy_big_reward: { 4: { repertory: 10, reward: [[1001, 1]], limit: 2, cost: 60, desc: '' } },
  });
  runActivities(Activity_FestivalLuckyPurchase);
});

test('what is sold out, bought to the limit or has no price is not sold', () => {
  // Sale 4 stands second in the sell_plan [3, 4] and has 3 pieces left of a repertory of 10, hence
  // the three texts expected below.
  server.push('LuckyPurchaseInfoNty', { sellPlan: 4, limitCount: 3 });
  const hub = openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, { tabType: Tab_LuckyPurchase });
  const page = hub._subLayers.get(Tab_LuckyPurchase) as SubLuckyPurchaseUI;
  expect([page.termLabel.text, page.leaveLabel.text, page.boughtLabel.text]).toEqual(['第二场', '3/10', '0/2']);
  // Drops the requests sent while opening, so that only those caused by the taps are counted.
  server.sent.length = 0;
  // One gold short of the cost of 60, so the first tap must send nothing.
  setMoney(59);
  tap(page.buyBtn);
  setMoney(60);
  tap(page.buyBtn);
  expect(sentNames()).toEqual(['LuckypurchaseBuyReq']);
  server.last('LuckypurchaseBuyReq').reply({ boughtCount: 2 });
  expect([shown(page.buyBtn, page.soldOutLabel), page.soldOutLabel.text]).toEqual([[false, true], '已达限购数量']);
  // Sale 5 has no row. The new id makes the page ask for the purchases again, and the answer of 0
  // rules out the limit as the reason for the hidden button.
  server.push('LuckyPurchaseInfoNty', { sellPlan: 5, limitCount: 3 });
  server.last('LuckypurchaseInfoReq').reply({ boughtCount: 0 });
  expect(page.buyBtn.visible).toBe(false);
});

test('the place of a sale goes by the plan that runs', () => {
  const cfg = LuckyPurchaseCfg.ins();
  // Sale 7 belongs to plan 2, which does not run, so it has no place and gives 0.
  expect([3, 4, 7].map((sale) => cfg.getStageNum(sale))).toEqual([1, 2, 0]);
  // The same sale 4 moves from second to first once the activity runs with another plan.
  runActivities([Activity_FestivalLuckyPurchase, 3]);
  expect(cfg.getStageNum(4)).toBe(1);
});

test('the log has a line for each piece, newest first; a name in the history stays plain text', () => {
  const log = openPanel<LuckyPurchaseLogUI>(Panel_LuckyPurchaseLogUI);
  // Sent oldest first, with two pieces in the first entry: the panel has to turn the order round
  // and repeat that name.
  const logs = [
    { tick: 5, name: '甲', num: 2 },
    { tick: 9, name: '乙', num: 1 },
  ];
  server.last('LuckypurchaseLogReq').reply({ logs });
  expect(rowsOf(log.logScroller, LuckyPurchaseLogItem_IR).map(({ nameLabel }) => nameLabel.text)).toEqual(['乙', '甲', '甲']);
  const history = openPanel<LuckyPurchaseHistoryUI>(Panel_LuckyPurchaseHistoryUI);
  // The first name holds a tag and a parameter word, which must come out letter for letter. The
  // empty name stands for a sale that nobody won.
  const terms = [
    { index: 3, name: '<u>PARAM2', serverId: 3 },
    { index: 1, name: '' },
  ];
  server.last('LuckypurchaseHistoryReq').reply({ logs: terms });
  const lines = rowsOf(history.recordScr, LuckyPurchaseRewardRecordItem_IR).map(({ descLabel }) => descLabel.text);
  expect(lines).toEqual(['恭喜<u>PARAM2S.3赢得第一场大奖', '第二场大奖无人中奖']);
});

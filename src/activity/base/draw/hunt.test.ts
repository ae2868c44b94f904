/*
 * Tests the hunts, draws paid with free turns, tickets or gold, through a small hunt built on
 * `XunBaoBaseCfg` and `XunBaoBaseUI` with tables of its own. Each test sets what the player holds
 * by pushed messages or attributes, acts on the panel, then looks at the requests sent or the
 * labels shown. The last two need no panel: they push counts and ask the managers.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_FestivalNationalActiveTreasure, Activity_KaifuMagicRingTreasure, Activity_WonderfulActiveTreasure } from '../../../ids/activities';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { Panel_ConfirmUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { FaxiangTreasureMgr } from './FaxiangTreasureMgr';
import { FestivalActiveTreasureMgr } from './FestivalActiveTreasureMgr';
import { XunBaoBaseCfg } from './XunBaoBaseCfg';
import { XunBaoBaseUI } from './XunBaoBaseUI';

/**
 * The ticket item; the panel finds it through the `hunt_ticket` row of `global2`, so both must
 * name the same id.
 */
const TICKET = 1009;
const HUNT = Activity_KaifuMagicRingTreasure;

class HuntCfg extends XunBaoBaseCfg {
  protected override initCfgList(): void {
    // The first two are tables, but the third is the key of a row in `global2`.
    this.cfg_name_list = ['hunt', 'hunt_cost', 'hunt_ticket'];
  }
}
class HuntUI extends XunBaoBaseUI {
  protected readonly cfg = new HuntCfg();
  protected getDescKey(): string {
    return 'hunt_desc';
  }
}
const free = (activityId: number, remainFree: number): void => server.push('XunbaoNty', { activityId, remainFree });
const gold = (cv: number): void => RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv }]);
function openHunt(): HuntUI {
  UILayerMgr.ins().createUILayer(9999, { activityId: HUNT }, HuntUI);
  return UILayerMgr.ins().getUILayer(9999) as HuntUI;
}
/**
 * The cost type of each request so far, in order of sending. Tickets and gold both go out as 1, a
 * free draw as 3.
 */
const sent = (): number[] => server.sent.filter(({ name }) => name === 'TreasureAwardReq').map(({ message }) => message.param1);

beforeEach(() => {
  enterTestScene();
  runActivities(HUNT);
  // Fifty draws have no `item_cost`, so only gold buys them. Plan 1 has no places at all, while
  // plan 2 lists its places in reverse.
  IntfcProxy.getCnfMgr().registerTables({
    hunt: {
      1: { plan: 1, item_id: 1001, item_count: 1, position: 0, undisplay: 1 },
      2: { plan: 1, item_id: 1002, item_count: 1, position: 0 },
      3: { plan: 2, item_id: 1003, item_count: 1, position: 2 },
      4: { plan: 2, item_id: 1004, item_count: 1, position: 1 },
    },
    hunt_cost: { 1: { cost: 100, item_cost: 1 }, 10: { cost: 900, item_cost: 10 }, 50: { cost: 4000 } },
    global2: { 1: { key: 'hunt_ticket', val: TICKET } },
  });
});

// In plan 1 no row has a place, so all rows count except the one with `undisplay`, which leaves 2.
// In plan 2 the places sort 4 before 3.
test('the preview shows the prizes with a place, else all that may be seen', () => {
  const ids = (plan: number): number[] => new HuntCfg().getPreviewReward(plan).map(({ id }) => id);
  expect([ids(1), ids(2)]).toEqual([[2], [4, 3]]);
});

// Columns: free draws, tickets, gold, draws asked for, cost types sent. The refused cases sit just
// below the price: 9 tickets of 10, 899 gold of 900, 3999 of 4000. Three free draws don't help
// towards ten.
test.each([
  ['nothing', 0, 0, 0, 1, []],
  ['a free draw', 1, 0, 0, 1, [3]],
  ['tickets', 0, 10, 0, 10, [1]],
  ['gold', 0, 0, 900, 10, [1]],
  ['a free draw and too little for ten', 3, 9, 899, 10, []],
  ['tickets that don’t pay for fifty', 0, 99, 3999, 50, []],
])('who has %s', (_what, freeDraws, tickets, held, count, expected) => {
  gold(held);
  hold(TICKET, tickets);
  free(HUNT, freeDraws);
  openHunt().onTreasureBtn(1, count);
  // Either a request goes out or the confirm panel opens, never both.
  expect([sent(), UILayerMgr.ins().hasUILayer(Panel_ConfirmUI)]).toEqual([expected, !expected.length]);
});

test('draws follow each other only after a short rest, or a refusal', () => {
  gold(9000);
  const hunt = openHunt();
  hunt.tenCostBtn!.emit(Ev_Tap);
  hunt.tenCostBtn!.emit(Ev_Tap);
  server.last('TreasureAwardReq').reply({ activityId: 1175 });
  Clock.ins().advance(200);
  hunt.tenCostBtn!.emit(Ev_Tap);
  // The second tap fell while the request was pending, the third only 200 after the answer. At 400
  // a tap sends again, and after a refusal one does so at once.
  expect(sent()).toHaveLength(1);
  Clock.ins().advance(200);
  hunt.tenCostBtn!.emit(Ev_Tap);
  server.last('TreasureAwardReq').refuse();
  hunt.tenCostBtn!.emit(Ev_Tap);
  expect(sent()).toHaveLength(3);
});

test('a hunt closes when its activity ends', () => {
  const hunt = openHunt();
  runActivities(Activity_WonderfulActiveTreasure);
  expect(hunt.closed).toBe(true);
});

test('the price is free, then in tickets, then in gold', () => {
  gold(9000);
  free(HUNT, 1);
  const hunt = openHunt();
  const price = (): string => (hunt.freeCostLabel!.visible ? 'free' : hunt.oneCostLabel!.text);
  const seen = [price()];
  // The ticket arrives before the free draw goes, so the label passes straight from free to
  // tickets without showing gold.
  hold(TICKET, 1);
  free(HUNT, 0);
  seen.push(price());
  hold(TICKET, 0);
  expect([...seen, price()]).toEqual(['free', '1', '100']);
});

// A later push replaces the count of its activity rather than adding to it: 2012 ends at 1, not 4.
// An activity without a push has 0.
test('free draws of other activities are kept apart', () => {
  free(2010, 2);
  free(2012, 3);
  free(2012, 1);
  const mgr = FaxiangTreasureMgr.ins();
  expect([mgr.getRemainFreeTimes(), mgr.getFreeTimes(2012), mgr.getFreeTimes(HUNT), mgr.getXunbaoStatus(1), mgr.getXunbaoStatus(10)]).toEqual([
    2, 1, 0, 1, 4,
  ]);
});

test('minutes online earn draws of the wheel for who plays every day', () => {
  runActivities(Activity_FestivalNationalActiveTreasure, Activity_WonderfulActiveTreasure);
  IntfcProxy.getCnfMgr().registerTables({
    kaixue_active_xunbao_count: Object.fromEntries([10, 30, 60].map((time) => [time, { plan: 1, time, count1: 2 }])),
  });
  server.push('WelfareOnlineGifInfoNty', { onlineTime: 30 * 60 });
  server.push('KaixueActiveLottryNty', { actId: 5018, count: 6, remainFree: 1 });
  server.push('KaixueActiveLottryNty', { actId: 4021, count: 1 });
  // 30 minutes reach the rows for 10 and 30, which earn 2 + 2 = 4 draws. `count` is what has been
  // used: 4 + 1 free - 6 = -1, which is not raised to 0, and 4 - 1 = 3.
  expect([5018, 4021].map((id) => FestivalActiveTreasureMgr.ins().getLeftCount(id))).toEqual([-1, 3]);
});

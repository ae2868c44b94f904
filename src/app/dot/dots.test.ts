/*
 * Builds small badge trees from rows and checks when their rules run, which badges light up and
 * which changes are sent to listeners. A test changes some state, fires an event through `DotMgr`
 * and reads `isDotActive`. A rule keeps its answer until an event it accepts marks it dirty, so
 * many tests read a badge once before the change: without that first read it would still be dirty
 * and would light without any event. The bag counts are shared by the tests and carry over from
 * one to the next.
 */
import { expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { server } from '../../../testing/server';
import { BaseParam } from '../../boot/BaseParam';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { Activity_FestivalLogin } from '../../ids/activities';
import { DotEvent_Aux2Change, DotEvent_BagItemChange, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_Pet } from '../../ids/functions';
import { LocalMsg_DotTypesChanged } from '../../ids/localMessages';
import { Panel_GmUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { keepStaticsOfRole } from '../../platform/single';
import { FuncMgr } from '../FuncMgr';
import { Dot_Comp } from './Dot_Comp';
import { DotMgr } from './DotMgr';
import { regDotParts } from './DotTree';
import { DotUtil } from './DotUtil';
import { comp, dot, type DotRow, gated, visitIn } from './rows';
import { rule } from './rule';

/** Builds a tree of these rows alone. */
function tree(...rows: DotRow[]): DotMgr {
  // The parts are registered before `initDotTree`, which builds from them. The other two roots get
  // empty lists.
  regDotParts({ reg_mainUI: rows, reg_mainBattleUI: [], reg_allBaseShopUI: [] });
  DotMgr.ins().initDotTree();
  return DotMgr.ins();
}
const bag = { 1: 0, 2: 0 };
/**
 * Records each run of the rule with its item, which tells a kept answer from a new one.
 */
const asked = vi.fn();
/** Lit while the bag holds the item. */
const Dot_held = rule((item: 1 | 2) => ({
  items: [item],
  test: () => {
    asked(item);
    return bag[item] > 0;
  },
}));
/**
 * The count changes before the event goes out, so a rule asked because of it reads the new count.
 * The item travels as the first parameter, which the rule compares with its `items`.
 */
const setBag = (item: 1 | 2, count: number): void => {
  bag[item] = count;
  DotMgr.ins().triggerDotEvent(DotEvent_BagItemChange, item);
};

test('a rule runs once a change of its own item, and lights all above it', () => {
  const mgr = tree(comp(10, [comp(11, [dot(Dot_held, 12, 1), dot(Dot_held, 13, 2)])]));
  setBag(1, 0);
  // 12 is dark, so the search goes on to 13 and both rules keep an answer. If 13 were left dirty
  // here, it would be asked below and spoil the count.
  expect(mgr.isDotActive(10)).toBe(false);
  asked.mockClear();
  setBag(1, 3);
  // Three reads pass through 12, but only the first runs its rule. 13 lists item 2, so the event
  // about item 1 leaves its kept answer alone.
  expect([10, 11, 12, 13].map((type) => mgr.isDotActive(type))).toEqual([true, true, true, false]);
  expect(asked.mock.calls).toEqual([[1]]);
});

test('changes go out together, a short while after the first, once the world is entered', () => {
  const mgr = tree(comp(20, [dot(Dot_held, 7, 1), dot(Dot_held, 8, 2)]));
  const heard = vi.fn();
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_DotTypesChanged, heard);
  setBag(1, 1);
  // However much time passes, nothing is sent before the main scene has been entered.
  mgr.update(10);
  expect(heard).not.toHaveBeenCalled();
  BaseParam.ENTER_MAIN_SCENE = true;
  mgr.update(DotMgr.DELAY_DISPATCH_EVENT_TICK * 0.6);
  setBag(1, 2);
  // Together 1.2 of the delay since the first of these two updates, but only 0.6 since the second
  // change: a delay that began again with each change would not have run out yet.
  mgr.update(DotMgr.DELAY_DISPATCH_EVENT_TICK * 0.6);
  // 7 and the composite above it, once, though item 1 changed twice. 8 goes by item 2 and is left
  // out.
  expect(heard.mock.calls).toEqual([[{ dot_types: [7, 20] }]]);
});

test('a badge that was closed stays dark until it is opened again, or another role comes', () => {
  const mgr = tree(comp(30, [dot(Dot_held, 31, 1)]));
  mgr.startRole(1);
  setBag(1, 1);
  mgr.closeDotForever(31);
  setBag(1, 2);
  // The event for item 1 can't light a closed badge: `isActive` returns false before it looks at
  // the dirty flag. 30 has no other child, so it is dark too.
  expect(mgr.isDotActive(30)).toBe(false);
  mgr.startRole(1);
  expect(mgr.isDotActive(30)).toBe(false);
  mgr.startRole(2);
  expect(mgr.isDotActive(30)).toBe(true);
});

test('what one role has seen is new to another one, and not after a reconnect', () => {
  const Page = { isSeen: false };
  // Registered before the first `startRole`, while `isSeen` is still false, the value that role 2
  // has to find again.
  keepStaticsOfRole(Page);
  const mgr = tree();
  mgr.startRole(1);
  Page.isSeen = true;
  mgr.startRole(1);
  expect(Page.isSeen).toBe(true);
  mgr.startRole(2);
  expect(Page.isSeen).toBe(false);
});

test('badges that repeat have a number each; panels and rules meet on the same keys', () => {
  // Written one after the other as plain digits, 71 with 2, 7 with 1 and 2, and 7 with 12 would
  // all read 712.
  const keys = [
    [7, 1],
    [7, 2],
    [71, 2],
    [7, 1, 2],
    [7, 12],
  ] as const;
  const types = [...keys.map((key) => DotUtil.genPetDotType(...key)), DotUtil.genMagicDotType(7, 1)];
  // A set drops duplicates, so equal sizes mean that no two keys share a number, not even the pet
  // and the magic badge made from the same 7 and 1.
  expect(new Set(types).size).toBe(types.length);
  tree(comp(DotUtil.genPetDotType(7, 1, 2), [dot(Dot_held, 30, 1)]));
  setBag(1, 1);
  expect([DotUtil.isPetDotActive(7, 1, false, 2), DotUtil.isPetDotActive(7, 1)]).toEqual([true, false]);
  DotMgr.ins().regDot(new Dot_held(DotUtil.genHetiDotType(7, 4, 9), 1));
  expect([DotUtil.isHetiDotActive(7, 4, 9), DotUtil.isHetiDotActive(7, 4, 8)]).toEqual([true, false]);
  expect([DotUtil.genActivityDotType(1010), DotUtil.genActivityDotType(1017), DotUtil.genActivityDotType(9)]).toEqual([476, 476, -1]);
});

test('an unlock lights what it had kept dark, without any event', () => {
  const isOpen = vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(false);
  const Dot_locked = rule(() => ({ func: Func_Pet, test: () => true }), 41);
  const mgr = tree(gated(Func_Pet, 40, [dot(Dot_locked)]));
  // The composite stops at its locked function and never asks the leaf. The leaf, read by itself,
  // marks itself dirty again when it finds the function locked, which is why the next read needs
  // no event.
  expect([mgr.isDotActive(40), mgr.isDotActive(41)]).toEqual([false, false]);
  isOpen.mockReturnValue(true);
  expect([mgr.isDotActive(40), mgr.isDotActive(41)]).toEqual([true, true]);
});

test('a level-up has the badges drawn again that wait for their function', () => {
  const mgr = tree(
    gated(Func_Pet, 42, [dot(Dot_held, 43, 1)]),
    dot(
      rule(() => ({ func: Func_Pet, test: () => true })),
      44,
    ),
  );
  BaseParam.ENTER_MAIN_SCENE = true;
  const heard = vi.fn();
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_DotTypesChanged, heard);
  mgr.triggerDotEvent(DotEvent_PlayerUpgrade);
  mgr.update(1);
  // 43 is left out because it waits for its item only; 42 and 44 listen to the unlock events on
  // account of their function.
  expect(heard.mock.calls).toEqual([[{ dot_types: [42, 44] }]]);
});

test('a badge comes and goes with its activity, though nothing else has changed', () => {
  const mgr = tree(
    dot(
      rule(() => ({ act: Activity_FestivalLogin, test: () => true })),
      45,
    ),
  );
  const isLit = (...running: number[]): boolean => (runActivities(...running), mgr.isDotActive(45));
  // Going dark takes an event, since a lit rule keeps its answer. Lighting up again does not: a
  // rule whose activity is not running stays dirty.
  expect([isLit(Activity_FestivalLogin), isLit(), isLit(Activity_FestivalLogin)]).toEqual([true, false, true]);
});

test('two rules of one type are one badge, and both hear of their events', () => {
  const mgr = tree(dot(Dot_held, 50, 1), dot(Dot_held, 50, 2));
  setBag(1, 0);
  setBag(2, 0);
  expect(mgr.isDotActive(50)).toBe(false);
  setBag(2, 1);
  expect(mgr.isDotActive(50)).toBe(true);
});

test('a broken rule or a missing row costs one badge', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Used twice: as the maker for 60 it throws while the rule is being constructed, as the `test`
  // of 61 only when the badge is read.
  const fail = (): never => {
    throw new Error('no such row');
  };
  const mgr = tree(
    dot(rule(fail), 60),
    dot(
      rule(() => ({ test: fail })),
      61,
    ),
    dot(
      rule(() => ({ test: () => true })),
      62,
    ),
    dot('Dot_notWritten', 63),
  );
  expect([60, 61, 62, 63].map((type) => mgr.isDotActive(type))).toEqual([false, false, true, false]);
  expect(log).toHaveBeenCalledTimes(2);
});

test('an event about one of many things counts for the rule of that thing', () => {
  let ready = false;
  const Dot_member = rule((id: number) => ({ events: [DotEvent_Aux2Change, DotEvent_PlayerUpgrade], own: [35, id], test: () => ready }));
  const mgr = tree(dot(Dot_member, 73, 1), dot(Dot_member, 72, 2));
  const lit = (): boolean[] => [mgr.isDotActive(73), mgr.isDotActive(72)];
  // Clears both dirty flags, so that only the events below can bring a new answer.
  lit();
  ready = true;
  mgr.triggerDotEvent(DotEvent_Aux2Change, 35, 2);
  // 57 is not the first number in `own`, so 73 ignores the event although the part, 1, is its own.
  mgr.triggerDotEvent(DotEvent_Aux2Change, 57, 1);
  expect(lit()).toEqual([false, true]);
  // This event names no single thing, so the `own` filter lets it through to both.
  mgr.triggerDotEvent(DotEvent_PlayerUpgrade);
  expect(lit()).toEqual([true, true]);
});

test('a badge that only a visit puts out does not burn where there is nothing to visit', () => {
  const UNWRITTEN_PANEL = 9999;
  const mgr = tree(visitIn(Panel_GmUI, 80, Func_Pet), visitIn(UNWRITTEN_PANEL, 81, Func_Pet));
  expect([mgr.isDotActive(80), mgr.isDotActive(81)]).toEqual([true, false]);
});

test('a node keeps its first parent', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const leaf = new (rule(() => ({ test: () => true })))(90);
  const first = new Dot_Comp(91, [leaf]);
  const second = new Dot_Comp(92, [leaf]);
  // The second composite reports the leaf and does not take it in, so it has no children and stays
  // dark.
  expect([first.isActive(), second.isActive()]).toEqual([true, false]);
  expect(log.mock.calls).toEqual([['Dot_Comp.addChild child already has parent', 92]]);
});

test('a rule listens to the item that is due now, not to the one that was when the tree was built', () => {
  let due = 1;
  let enough = false;
  const Dot_upgrade = rule(() => ({ items: () => [due], test: () => enough }));
  const mgr = tree(dot(Dot_upgrade, 95));
  mgr.isDotActive(95);
  due = 2;
  enough = true;
  // The `items` function is called when the event arrives and gives 2 by now, so item 1 is refused
  // and the kept false stands.
  setBag(1, 1);
  expect(mgr.isDotActive(95)).toBe(false);
  setBag(2, 1);
  expect(mgr.isDotActive(95)).toBe(true);
});

test('a new log-in asks every rule again', () => {
  let waits = true;
  const Dot_reward = rule(() => ({ test: () => waits }));
  const mgr = tree(dot(Dot_reward, 96));
  mgr.startRole(1);
  expect(mgr.isDotActive(96)).toBe(true);
  // No event tells of this; without `markAllDirty` the kept true would still be shown.
  waits = false;
  mgr.markAllDirty();
  expect(mgr.isDotActive(96)).toBe(false);
});

test('after the server’s midnight every badge is asked anew, whatever it goes by', () => {
  const mgr = tree(dot(Dot_held, 41, 1));
  setBag(1, 0);
  const before = mgr.isDotActive(41);
  bag[1] = 1; // without a word, as the date changes
  server.push('ZeroPointNty');
  Clock.ins().advance(5000);
  expect([before, mgr.isDotActive(41)]).toEqual([false, true]);
});

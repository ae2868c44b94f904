/*
 * Plays the awakening of the mount line against a test server: pushes set level, stars and bag,
 * taps on the panel send requests, and the test answers them by hand with `reply` or `refuse`. It
 * then looks at the requests, the tips and the panel. Two tests go without the panel and check the
 * sums of the table reader and the badges.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { hold, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_GoldBind } from '../../ids/attrTypes';
import { AuxType_mount } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { Panel_AuxAwakeUI } from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { AuxAwakeCfg } from './AuxAwakeCfg';
import type { AuxAwakeUI } from './AuxAwakeUI';

const STAR_DOT = Badge.MountAwakeUpstar;
const BREAK_DOT = Badge.MountAwakeBreak;
/**
 * Pays for a star, as STONE below pays for a break.
 */
const PILL = 3201;
const STONE = 10002;
const STARS = 10;
const awake = (awakeLv: number, awakeStar: number): void =>
  server.push('AuxInfoNty', { auxType: AuxType_mount, info: { lv: 3, awakeLv, awakeStar } });
const lit = (): boolean[] => [STAR_DOT, BREAK_DOT].map((dot) => DotMgr.ins().isDotActive(dot));
/**
 * The scene comes first, then the role and the line, and last the panel, so that it opens on a
 * known state. The 999 bound gold would cover a price of 1, so a break that isn't sent can't be
 * blamed on a lack of gold.
 */
function open(awakeLv: number, awakeStar: number): AuxAwakeUI {
  enterTestScene();
  server.push('RoleInfoNty', { lv: 30, career: 1, attrs: [{ ck: AttrType_GoldBind, cv: 999 }] });
  awake(awakeLv, awakeStar);
  return openPanel<AuxAwakeUI>(Panel_AuxAwakeUI, { auxType: AuxType_mount });
}

test('all stars of the levels below count, and those of this one', () => {
  IntfcProxy.getCnfMgr().registerTables({ awake_system: { 1: { hp: 100, ratio: 0.1 }, 2: { hp: 7, ratio: 0.19 }, 3: { ratio: 1 } } });
  awake(2, 3);
  // Level 1 is complete and counts 10 stars of 100, level 2 counts 3 of 7: 1021. The ratios 0.1
  // and 0.19 give exactly 29 percent; row 3 lies above the level asked for.
  expect([AuxAwakeCfg.ins().getUpStarTotalHp(AuxType_mount), AuxAwakeCfg.ins().getAwakeRatio(2)]).toEqual([10 * 100 + 3 * 7, 29]);
});

test('a break is paid with items alone; afterwards missing items are bought again, unless the box was cleared', () => {
  const sold = (itemId: number): object => ({ itemId, gold_cost: 1, goldbind_cost: 1, count: 1 });
  IntfcProxy.getCnfMgr().registerTables({ goldshop: { 1: sold(PILL), 2: sold(STONE) } });
  const panel = open(1, STARS - 1);
  const starKind = (): unknown => server.last('AuxAwakeUpgradeStarReq').message.costType;
  panel.autoBuyCheck.selected = true;
  panel.autoBuyCheck.emit(Ev_Change);
  panel.upStarBtn.emit(Ev_Tap);
  expect(starKind()).toBe(2);
  server.last('AuxAwakeUpgradeStarReq').reply({ awakeStar: STARS });
  panel.breakBtn.emit(Ev_Tap);
  expect([server.sent.length, panel.upStarBtn.visible]).toEqual([1, false]); // no stone, and no gold instead
  // One stone is what was missing: the same tap now sends the break.
  hold(STONE, 1);
  panel.breakBtn.emit(Ev_Tap);
  server.last('AuxAwakeBreakReq').reply({ awakeLv: 2 });
  expect([tips.at(-1), panel.lvLabel.text, panel.breakBtn.visible]).toEqual(['突破成功', '2', false]);
  panel.upStarBtn.emit(Ev_Tap);
  expect(starKind()).toBe(2);
  // A refusal leaves level and stars as they were, so the next tap asks for the same step with the
  // box cleared.
  server.last('AuxAwakeUpgradeStarReq').refuse();
  panel.autoBuyCheck.selected = false;
  panel.autoBuyCheck.emit(Ev_Change);
  hold(PILL, 9);
  panel.upStarBtn.emit(Ev_Tap);
  expect(starKind()).toBe(1);
});

test('at the highest level the stars stay, nothing has a price and nothing is sent', () => {
  const panel = open(2, STARS);
  hold(STONE, 9);
  panel.breakBtn.emit(Ev_Tap);
  server.last('AuxAwakeBreakReq').reply({ awakeLv: 3 });
  // After a break below the top the button hides; here it stays, because the stars are kept.
  expect([panel.breakBtn.visible, panel.nextEffLabel.text, panel.costGrp!.visible]).toEqual([true, '', false]);
  panel.breakBtn.emit(Ev_Tap);
  expect([server.sent.length, tips.at(-1)]).toEqual([1, '已达最高等级']);
});

test.each([
  ['a star can be paid', 1, 0, PILL, [true, false]],
  ['all stars are there', 1, STARS, PILL, [false, false]],
  ['the break can be paid', 1, STARS, STONE, [false, true]],
  ['the top is reached', 3, 0, PILL, [false, false]],
])('awakening is badged: %s', (_, lv, star, item, badges) => {
  // The pushes come before `initDotTree`, so the badges are worked out from this state. In the
  // last row nine pills are held and still nothing lights up.
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  awake(lv, star);
  hold(item, 9);
  DotMgr.ins().initDotTree();
  expect(lit()).toEqual(badges);
});

/*
 * Checks the rules behind the rings without opening a panel: capacity, making, resonance,
 * enchantments and badges. Each test starts from the sample rings, pushes server messages or sets
 * item counts, and then reads the managers again.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene } from '../../../../testing/client';
import { playLingjie } from '../../../../sample/lingjie/panels';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { AttrType_HunCrit, AttrType_HunCritDef } from '../../../ids/attrTypes';
import { calculateFcByAttrList } from '../../../role/fightingCapacity';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';
import { LingjieUtil } from './LingjieUtil';

const mgr = (): LingjieMgr => LingjieMgr.ins();
const cfg = (): LingjieCfg => LingjieCfg.ins();
/**
 * Gives levels to rings in order from id 1, so made(2, 2, 2) puts rings 1 to 3 at level 2.
 */
const made = (...levels: number[]): void => server.push('LingjieMingkeNty', { pieces: levels.map((lv, i) => ({ id: i + 1, lv })) });

beforeEach(() => {
  enterTestScene();
  playLingjie();
});

test('a ring counts what its stage, reinforcing, tempering and its present enchantment give, each attribute alone', () => {
  // Each attribute is valued in a call of its own and the results are added, which is how the
  // ring's total is expected to be built.
  const fc = (...attrs: [number, number][]): number => attrs.reduce((sum, [type, value]) => sum + calculateFcByAttrList({ [type]: value }), 0);
  expect(LingjieUtil.calcLingjieFc(3)).toBe(fc([1, 800], [2, 60], [3, 30], [5, 20])); // the first stage is the activation
  expect(LingjieUtil.calcLingjieFc(1)).toBe(
    fc([1, 1200], [2, 120], [3, 60], [7, 40]) + fc([1, 200], [2, 20], [3, 10]) + fc([1, 300], [7, 24], [8, 24]) + fc([1, 900], [2, 60]),
  );
});

test('what making has given: finished steps, and the finished level', () => {
  // The finished steps of ring 1 give 180, the whole level 240, and ring 4 nothing.
  expect([mgr().getMakeHp(1), mgr().getMakeHp(1, true), mgr().getMakeHp(4)]).toEqual([2 * 30 + 2 * 60, 2 * 30 + 3 * 60, 0]);
  made(1e9); // a level beyond the tables
  // The sum ends with the last row of the tables, at 2100, however high the level is.
  expect(mgr().getMakeHp(1)).toBe(2 * 30 + 3 * 60 + 4 * 90 + 5 * 120 + 6 * 150);
});

test('the resonance holds back who has reached its level, until all active rings have', () => {
  // First whether rings 1 to 3 may be made further, then whether a break is due. The two exclude
  // each other in the cases below.
  const state = (): unknown[] => [[1, 2, 3].map((id) => mgr().canLingjieMakeUpgrade(id)), mgr().canLingjieMakeBreak()];
  expect(state()).toEqual([[false, false, true], false]);
  made(2, 2, 2);
  expect(state()).toEqual([[false, false, false], true]);
  server.push('LingjieMingkeGongmingNty', { lv: 1 });
  expect(state()).toEqual([[true, true, true], false]);
  made(6, 6, 6);
  server.push('LingjieMingkeGongmingNty', { lv: 3 });
  expect(state()).toEqual([[true, true, true], false]);
});

test('the resonance adds to what making is worth', () => {
  const worth = (lv: number): number => {
    // The level is pushed before the worth is read. Subtracting the worth at 0 leaves the share of
    // the resonance alone.
    server.push('LingjieMingkeGongmingNty', { lv });
    return mgr().getLingjieMakeTotalFc();
  };
  expect(worth(1) - worth(0)).toBe(calculateFcByAttrList({ [AttrType_HunCrit]: 40, [AttrType_HunCritDef]: 30 }));
});

test('enchantments are nothing while they are empty; ranges begin at the lowest stage', () => {
  // An attribute whose type and value are both 0 counts as no enchantment, present or new.
  server.push('LingjieStatusNty', { pieces: [{ id: 1, stage: 1, newAttrs: [{ ck: 0, cv: 0 }] }] });
  expect([mgr().getLingjieEnchantInfo1(1), mgr().getLingjieEnchantInfo2(1)]).toEqual([undefined, undefined]);
  expect([cfg().getFumoAttrType(1, 0, 2), cfg().getFumoAttrVal(1, 0, 2), cfg().getFumoAttrVal(1, 1, 8)]).toEqual([2, [30, 90], undefined]);
});

const ACTIVE = 123;
const STAGE = 124;
const GONGMING = 125;
const REINFORCE = 126;
const CUILIAN = 127;
const ENCHANT = 128;
const MAKE = 129;
test('badges: each line lights by itself, and goes out with its material', () => {
  DotMgr.ins().initDotTree();
  // The result keeps the order of this array, whatever order the badges lit up in.
  const lit = (): number[] => [ACTIVE, STAGE, GONGMING, REINFORCE, CUILIAN, ENCHANT, MAKE].filter((type) => DotMgr.ins().isDotActive(type));
  expect(lit()).toEqual([STAGE, REINFORCE, CUILIAN, ENCHANT, MAKE]);
  hold(13604, 1);
  expect(lit()).toContain(ACTIVE);
  // With these four at 0, activation, stage, tempering and making go dark, while reinforcing and
  // enchanting use other items and stay lit.
  for (const itemId of [13604, 13606, 13608, 13609]) hold(itemId, 0);
  expect(lit()).toEqual([REINFORCE, ENCHANT]);
  made(2, 2, 2); // a break is due: only its price counts
  expect(lit()).toEqual([GONGMING, REINFORCE, ENCHANT, MAKE]);
  // One piece does not cover the price of the break, so both badges that depend on it go out.
  hold(13610, 1);
  expect(lit()).toEqual([REINFORCE, ENCHANT]);
});

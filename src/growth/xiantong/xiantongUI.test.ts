/*
 * Plays the panel of the xiantong against a sample player: each test opens it on a tab, gives or
 * takes items, taps, and then looks at the requests sent, the panels open and the labels shown.
 * The sample state and the scene are set up afresh before each test. Answers come only when a test
 * gives them, so the state between a request and its reply can be checked too.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, isOpen, openPanel, tips } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { playXiantong } from '../../../sample/xiantong/panels';
import { hold, sent, server } from '../../../testing/server';
import type { WonderfulActivityUI } from '../../activity/wonderful/WonderfulActivityUI';
import type { Scene } from '../../boot/Scene';
import { Dot_xiantong_upstar } from '../../dot/rules/xiantong';
import { Dot_xiantong_yuhun_upgrade } from '../../dot/rules/yuhun';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Activity_WonderfulLoginReward, Activity_WonderfulUpCrit } from '../../ids/activities';
import { AttrType_Coin } from '../../ids/attrTypes';
import { AuxType_xiantong } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import type { XiantongUI } from './XiantongUI';
import { Tab_Miji, Tab_Upstar, Tab_Yuhun } from './XiantongUtil';

const FRUIT = 2501;
const LIMITED = 2502;
const LINGZHI = 2511;
let scene: Scene;
const open = (tabType?: number): XiantongUI => openPanel<XiantongUI>(Panel.Panel_XiantongUI, { tabType });
/**
 * The clock counts in milliseconds and the scene in seconds. The clock moves first, so whatever
 * runs in the update already sees the new time.
 */
function pass(seconds: number): void {
  Clock.ins().advance(seconds * 1000);
  scene.update(seconds);
}
beforeEach(() => {
  playXiantong();
  scene = enterTestScene();
});

test('fruits with and without a time limit count together, and a run ends with each new level', () => {
  const panel = open();
  hold(FRUIT, 3);
  hold(LIMITED, 1);
  // 3 + 1 fruits are too few for a try. One more of the limited kind makes five, and the run below
  // can start.
  tap(panel.upgradeBtn);
  expect(sent('Aux2UpgradeReq')).toBe(0);
  hold(LIMITED, 2);
  tap(panel.autoUpgradeBtn);
  server.last('Aux2UpgradeReq').reply({ auxType: AuxType_xiantong, typeId: 1, lv: 5, exp: 40, rate: 1 });
  // The first answer brought exp but no new level, so the run goes on by itself and a second
  // request leaves within the second.
  pass(1);
  expect(sent('Aux2UpgradeReq')).toBe(2);
  server.last('Aux2UpgradeReq').reply({ auxType: AuxType_xiantong, typeId: 1, lv: 6, rate: 1, upgrade: true });
  pass(1);
  expect([sent('Aux2UpgradeReq'), panel.cancelUpgradeBtn.visible]).toEqual([2, false]);
});

test('the server says where levels end, as long as the last one has a price', () => {
  // Level 5 is the only row registered here, with none for a level 6, and the request still has to
  // go out.
  IntfcProxy.getCnfMgr().registerTables({ xiantong_upgrade: { 5: { exp: 100, item_cost: 1 } } });
  tap(open().upgradeBtn);
  expect(sent('Aux2UpgradeReq')).toBe(1);
});

test('without the coins for a level the player is told so, and nothing is sent', () => {
  const panel = open();
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Coin, cv: 100 }] });
  tap(panel.upgradeBtn);
  expect([sent('Aux2UpgradeReq'), isOpen(Panel.Panel_CoinNotEnough)]).toEqual([0, true]);
});

test('a star takes more of the same xiantong, up to the top', () => {
  const panel = open(Tab_Upstar);
  hold(LINGZHI, 3);
  tap(panel.upStarBtn);
  expect(server.last('Aux2UpgradeSkillReq').message).toMatchObject({ auxType: AuxType_xiantong, typeId: 1 });
  // Six stars are the top. The preview of the next star gives way to the mark for the maximum, and
  // a further tap brings a tip while the count of requests stays at 1.
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_xiantong, info: { typeId: 1, lv: 5, skillUpStar: 6 } });
  expect([panel.nextStarComp.visible, panel.upstarMaxImg.visible]).toEqual([false, true]);
  tap(panel.upStarBtn);
  expect([sent('Aux2UpgradeSkillReq'), tips.at(-1)]).toEqual([1, '技能已达最高等级']);
});

test('a slot leads to what is worn there, or to what could be', () => {
  const panel = open(Tab_Yuhun);
  // Slot 0 is filled and opens the properties of its jade; slot 2 is empty and opens the choice of
  // jades.
  tap(panel.yuhunCompList[0]);
  tap(panel.yuhunCompList[2]);
  expect([Panel.Panel_XiantongYuhunPropertyUI, Panel.Panel_XiantongYuhunBagUI].map(isOpen)).toEqual([true, true]);
});

test('better advancements are told of in the open hub, which comes to the front', () => {
  IntfcProxy.getCnfMgr().registerTables({ wonderful_upgrade_crit: { 1: { plan: 1, days: 1, src_type: AuxType_xiantong } } });
  runActivities(Activity_WonderfulLoginReward, Activity_WonderfulUpCrit);
  // The hub is opened first and on another tab, so that the xiantong panel lies above it. The tap
  // must then raise this same hub and change its tab from 241 to 239.
  const hub = openPanel<WonderfulActivityUI>(Panel.Panel_WonderfulActivityUI, { tabType: 241 });
  tap(open().upCritLabel);
  expect([hub.parent!.children.at(-1) === hub, hub.tabType]).toEqual([true, 239]);
});

test('the books of a xiantong show what they give', () => {
  const panel = open(Tab_Miji);
  expect([panel.attrTypeLabelList[0].text, panel.jibanAttrLabelList[0].text]).toEqual(['生命 : 1500', '芝草灵篇: 生命+2000  攻击+200 ']);
  // A message without any info takes all books off. The labels have to be blanked then, or they
  // would go on showing the old attributes.
  server.push('XianTongBookInfoNty');
  expect([panel.attrTypeLabelList[0].text, panel.jibanAttrLabelList[0].text, panel.skillMijiComp.addImg.visible]).toEqual(['', '', true]);
});

test('badges: a star that can be paid, a free slot with something for it', () => {
  const lit = (): boolean[] => [new Dot_xiantong_upstar(1, 1), new Dot_xiantong_yuhun_upgrade(2, 2)].map((dot) => dot.checkActive());
  hold(LINGZHI, 2);
  // Two are one short of the price of a star. With jade 11 gone, others still fit a free slot;
  // once 12 to 15 are gone as well, that badge goes out.
  server.push('BagItemChangeNty', { bagType: 35, id: 11, count: 0 });
  expect(lit()).toEqual([false, true]);
  hold(LINGZHI, 3);
  for (const id of [12, 13, 14, 15]) server.push('BagItemChangeNty', { bagType: 35, id, count: 0 });
  expect(lit()).toEqual([true, false]);
});

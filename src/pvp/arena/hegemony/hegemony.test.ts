import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { shown, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { SN } from '../../../boot/SN';
import { CommonRewardItem1_IR } from '../../../common/item/rewardCells';
import * as Panel from '../../../ids/panels';
import type { KuafuFightBuffDetailedUI } from './KuafuFightBuffDetailedUI';
import { KuafuFightCfg } from './KuafuFightCfg';
import { KuafuFightMgr } from './KuafuFightMgr';
import type { KuafuFightRankUI } from './KuafuFightRankUI';
import type { KuafuFightRewardUI } from './KuafuFightRewardUI';
import { KuafuFightRoleItem_IR, type KuafuFightTownUI } from './KuafuFightTownUI';
import { KuafuFightUtil } from './KuafuFightUtil';

// Skins and scene come before each test, as most tests open a panel.
beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
});
/**
 * A key with its value, the shape in which the server sends buffs and rewards.
 */
const pair = (ck: number, cv: number) => ({ ck, cv });

// Item 3 is in both lists and is summed to 6 at its personal place; item 1 comes twice from the
// camp alone and becomes one entry of 120.
test('what the camp wins adds to what the role wins', () => {
  const personalRewards = [pair(1001, 10), pair(3, 5)];
  const campRewards = [pair(3, 1), pair(1, 100), pair(1, 20)];
  const data = { kuafufight_end_nty: { camp: 2, rank: 3, personalRewards, campRewards } };
  const panel = openPanel<KuafuFightRewardUI>(Panel.Panel_KuafuFightRewardUI, data);
  expect(rowsOf(panel.rewardScroller, CommonRewardItem1_IR).map((row) => row.data)).toEqual([
    [1001, 10],
    [3, 6],
    [1, 120],
  ]);
  expect(texts(panel.campLabel, panel.campRankLabel)).toEqual(['仙族', '第3名']);
});

// the people have titles 1 to 3 for 0, 100 and 400 points, the immortals 4 to 6
test.each([
  [1, 99, 1],
  [1, 100, 2],
  [2, 9999, 6],
  [2, -1, 0],
  [4, 50, 0],
])('camp %i with %i points has title %i', (camp, points, title) => {
  // A threshold counts as reached when it is met exactly: 99 points stay at title 1, 100 give
  // title 2. Points below the first threshold, or a camp without titles, give 0.
  expect(KuafuFightCfg.ins().getSceneTitleId(camp, points)).toBe(title);
});

// The name holds markup, a placeholder and `$&`, which has a special meaning in a replacement
// string. All must come out as plain text, with the round still filled in at its own place.
test('a name in the record is a name', () => {
  const line = KuafuFightUtil.logFormat(1, '<b>PARAM3$&', 4, 500);
  expect(line).toContain('&lt;b&gt;PARAM3$&amp; ');
  expect(line).toContain('第4回合');
});

test.each([
  [0, 0, '0%', false],
  [3, 1, '30%', true],
])('%i deaths and a town buff of level %i', (deaths, town, text, hasTown) => {
  const panel = openPanel<KuafuFightBuffDetailedUI>(Panel.Panel_KuafuFightBuffDetailedUI);
  // Buff 2 counts the deaths and 58 is the town's; three deaths at 10% each make 30%.
  server.last('HegemonyLookBuffReq').reply({ buff: [pair(2, deaths), pair(58, town)] });
  expect([panel.deathBuffLabel.text, ...shown(panel.townBuffNameLabel, panel.townBuffLabel)]).toEqual([text, hasTown, hasTown]);
});

// 200 is the last place that the panel shows as a number, so the two rows lie on either side of
// the limit.
test.each([
  [200, '200'],
  [201, 'rank_not_listed'],
])('the own place %i reads %s', (myRank, text) => {
  const panel = openPanel<KuafuFightRankUI>(Panel.Panel_KuafuFightRank);
  server.last('ViewKFHegemonyRankReq').reply({ myRank, myScore: 7 });
  expect(texts(panel.selfRankLabel, panel.selfScoreLabel)).toEqual([SN.GS(text), '7']);
});

test('a late answer about one town does not fill another', () => {
  server.push('KFHegemonyTownInfoNty', { updates: [{ townId: 2, camp: 3, hp: 1, maxHp: 1 }] });
  const panel = openPanel<KuafuFightTownUI>(Panel.Panel_KuafuFightTownUI);
  // The panel opens on town 1, and the reply to that request is kept back until town 2 has been
  // tapped.
  const { reply } = server.last('KFHegemonyTownInfoReq');
  tap(panel.townBtnList[1]);
  reply({ roles: [{ name: '甲', hp: 1 }] });
  const rows = (): KuafuFightRoleItem_IR[] => rowsOf(panel.roleScroller, KuafuFightRoleItem_IR);
  // The answer for town 1 came after the switch, so the first place still reads as free.
  expect(rows()[0].nameLabel.text).toBe(SN.GS('weekendmonopoly_rank_wait'));
  server.last('KFHegemonyTownInfoReq').reply({ roles: [{ name: '乙', career: 1 }] });
  const [row, free] = rows();
  // The camp's name comes from the push for town 2, not from the answer. The answer gives no hp,
  // which has to arrive as 0 for the role to be shown as dead; the free place shows neither mark.
  expect([...texts(row.nameLabel, row.campLabel), ...shown(row.deadImg, free.deadImg, free.campImg)]).toEqual(['乙', '魔族', true, false, false]);
});

test('the wait after a death runs out and stays at 0', () => {
  // The push sets the countdown to 2, and three ticks of a second take it to 1, 0 and again 0,
  // never below.
  server.push('KFHegemonyInfoNty', { reviveCountdown: 2 });
  const left = [1, 2, 3].map(() => {
    KuafuFightMgr.ins().update_1s(1);
    return KuafuFightMgr.ins().getReviveCountdown();
  });
  expect(left).toEqual([1, 0, 0]);
});

// the people's towns are 6 and 7
test.each([
  ['has fallen', { camp: 1, hp: 0 }, true],
  ['is held by others', { camp: 3, hp: 9 }, true],
  ['still stands', { camp: 1, hp: 9 }, false],
])('a camp whose last town %s has lost all: %s', (_what, last, lost) => {
  server.push('KFHegemonyInfoNty', { camp: 1 });
  // Sent as two pushes, so the second, which names only town 7, must not wipe out town 6. Town 6
  // is lost in all rows because no camp holds it, which leaves the result to town 7.
  for (const town of [
    { townId: 6, camp: 0 },
    { townId: 7, ...last },
  ])
    server.push('KFHegemonyTownInfoNty', { updates: [town] });
  expect(KuafuFightMgr.ins().isAllCampTownDestroy()).toBe(lost);
});

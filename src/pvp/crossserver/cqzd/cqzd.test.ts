/*
 * Checks the CQZD event through its panels and its entry, with pushes from a simulated server.
 * Covered are the split between summit and list, the limits of the own place, an end without a
 * winner, and the wait before coming back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { Activity_KuafuCQZD } from '../../../ids/activities';
import { Panel_CQZDRankUI, Panel_CQZDRewardUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';
import { CQZDMgr } from './CQZDMgr';
import { CQZDRankItem_IR, type CQZDRankUI } from './CQZDRankUI';
import type { CQZDRewardUI } from './CQZDRewardUI';

// The void keeps the result of enterTestScene from vitest, which would run a returned function as
// cleanup.
beforeEach(() => void enterTestScene());

// Each row gives the number of roles, the own place, its text, the rows listed and the text of the
// last one. With 3 roles one holds the summit and 2 are listed; with 60 there are 59 below it, cut
// to 50.
test.each([
  [1, 0, '未上榜', 0, undefined],
  [3, 50, '第50名', 2, '第二名'],
  [60, 51, '未上榜', 50, '第五十名'],
])('of %i roles the first holds the summit; place %i reads %s, and %i are listed', (count, myRank, own, listed, last) => {
  const panel = openPanel<CQZDRankUI>(Panel_CQZDRankUI, { currentFlag: true });
  // Role ids start at 1 because 0 stands for nobody.
  const ranks = Array.from({ length: count }, (_, i) => ({ roleId: i + 1, name: `甲${i}`, score: 100 - i }));
  server.push('CqzdRankNty', { ranks, myRank });
  const rows = rowsOf(panel.rankScroller, CQZDRankItem_IR);
  expect([panel.nameLabel.text, panel.selfRankLabel!.text, rows.length, rows.at(-1)?.rankLabel.text]).toEqual(['甲0', own, listed, last]);
  // The entry has a name but role id 0, so the name must not appear.
  server.push('CqzdRankNty', { ranks: [{ roleId: 0, name: '无' }] });
  expect([panel.nameLabel.text, panel.scoreTitleLabel.visible]).toEqual(['', false]);
});

test('who holds the summit is not told that it has no place', () => {
  // The own role becomes number 7, the one on the summit. Its place is 0, which would otherwise
  // read as not listed.
  vi.spyOn(RoleMgr.ins(), 'getRoleId').mockReturnValue(7);
  const panel = openPanel<CQZDRankUI>(Panel_CQZDRankUI, { currentFlag: true });
  server.push('CqzdRankNty', { ranks: [{ roleId: 7, name: '甲' }], myRank: 0 });
  expect(panel.selfRankLabel!.text).toBe('登顶');
});

test('an end without a first shows no name', () => {
  const panel = openPanel<CQZDRewardUI>(Panel_CQZDRewardUI, { cqzd_end_nty: { top1Info: null, myRewards: [] } });
  expect([panel.nameLabel.text, panel.nameBgImg.visible]).toEqual(['', false]);
});

test('who was thrown off the map waits before it comes back', () => {
  // Tries to enter and tells how many scene requests have gone out.
  const enter = (): number => {
    PlayActivityUtil.enter(Activity_KuafuCQZD);
    return sent('EnterSceneReq');
  };
  server.push('CqzdInfoNty', { isOpen: true, reenterCountdown: 8 });
  expect([enter(), tips.at(-1)]).toEqual([0, '8秒后可再次进入']);
  // Nine seconds pass against a wait of eight, so the countdown has to stop at 0 and not run on to
  // -1.
  CQZDMgr.ins().update_1s(9);
  expect([enter(), CQZDMgr.ins().getReenterCountdown()]).toEqual([1, 0]);
});

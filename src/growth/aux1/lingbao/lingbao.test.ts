/*
 * Checks when a lingbao may be activated and how a fragment row behaves from the first push to the
 * activation. Both tests feed state in as server pushes, then look at the manager, the badge or
 * the open panel. The first test varies one condition at a time, and the second follows a single
 * fragment through its states.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import type { Messages } from '../../../ids/messages';
import { Panel_LingbaoUI } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { LingbaoFragItem_IR } from './LingbaoFragItem_IR';
import { Lingbao_Fragment, Lingbao_Whole } from './lingbaoKinds';
import { LingbaoMgr } from './LingbaoMgr';
import type { LingbaoUI } from './LingbaoUI';

type Info = Messages['LingbaoRecord'];
const whole = (id: number, count: number, isActive = false): Info => ({ id, type: Lingbao_Whole, count, isActive });
const part = (id: number, isActive: boolean, count = 0): Info => ({ id, type: Lingbao_Fragment, count, isActive });
/**
 * Sets up the role, the age of the server and the full lingbao list. That list replaces what was
 * known before, so a record left out counts as not active with a count of 0.
 */
function know(day: number, ...lingbaoInfo: Info[]): void {
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  server.push('KaifuTimeNty', { openServerDays: day });
  server.push('LingbaoInfoNty', { lingbaoInfo });
}
/**
 * The two fragments, 4 and 5, that lingbao 2 needs.
 */
const parts = [part(4, true), part(5, true)];

// The first case meets every condition for lingbao 2, and each later one spoils just one of them.
test.each([
  ['all is done', 1, [whole(1, 1, true), ...parts, whole(2, 2)], true],
  ['it is active', 1, [whole(1, 1, true), ...parts, whole(2, 2, true)], false],
  ['the one before it is not active', 1, [whole(1, 1), ...parts, whole(2, 2)], false],
  ['a fragment is missing', 1, [whole(1, 1, true), parts[0], whole(2, 2)], false],
  ['its task, which counts to the third parameter, is not done', 1, [whole(1, 1, true), ...parts, whole(2, 1)], false],
  ['the server is too young', 0, [whole(1, 1, true), ...parts, whole(2, 2)], false],
])('a lingbao can be activated or not: %s', (_, day, infos, can) => {
  know(day, ...infos);
  DotMgr.ins().initDotTree();
  // The manager and the badge must agree, so both are held against the same expected value.
  expect([LingbaoMgr.ins().canActive(2, Lingbao_Whole), DotUtil.isLingbaoDotActive(2, Lingbao_Whole)]).toEqual([can, can]);
});

test('a fragment is activated once, even if the server had not told of it', () => {
  know(1, part(2, true));
  enterTestScene();
  const panel = openPanel<LingbaoUI>(Panel_LingbaoUI);
  const rows = (): boolean[][] =>
    rowsOf(panel.fragScroller, LingbaoFragItem_IR).map((row) => [row.activeBtn.visible, row.goBtn.visible, row.activeImg.visible]);
  // Fragment 1 was not in the first list, so this change has to add a record and not merely
  // replace one.
  server.push('LingbaoInfoChangeNty', { lingbaoInfo: part(1, false, 1) });
  // The rows stand for ready, active and locked, in the order of fragments 1, 2 and 3.
  expect(rows()).toEqual([
    [true, false, false],
    [false, false, true],
    [false, true, false],
  ]);
  const [first] = rowsOf(panel.fragScroller, LingbaoFragItem_IR);
  first.activeBtn.emit(Ev_Tap);
  server.push('LingbaoInfoChangeNty', { lingbaoInfo: part(3, false) }); // a redraw is no answer
  first.activeBtn.emit(Ev_Tap);
  // Two taps with a redraw between them leave one request, because no reply has come yet.
  expect(server.sent.map(({ message }) => message)).toMatchObject([{ id: 1, type: Lingbao_Fragment }]);
  server.push('LingbaoInfoChangeNty', { lingbaoInfo: part(1, true, 1) });
  server.last('LingbaoInfoActiveReq').reply();
  expect([rows()[0], tips, panel.attrLabelList[0].text]).toEqual([[false, false, true], ['激活成功'], '生命+500']);
});

/*
 * Tests the marketing panels and their badges through a simulated client and server. A test sets
 * the host's configuration, opens a panel, pushes messages or lets time pass, then checks the
 * requests sent and the buttons shown. The host must be set before the panel opens, since some
 * panels act on it at once.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import * as rules from '../../dot/rules/marketing';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import type { AttendGiftUI } from './AttendGiftUI';
import type { BangPhoneReward2UI } from './BangPhoneReward2UI';
import type { DailyShareUI } from './DailyShareUI';
import { InviteGiftItem_IR, type InviteGiftUI } from './InviteGiftUI';
import type { WeiduanRewardUI } from './WeiduanRewardUI';

const host = (cnf: object): void => void (outside.page.SERVER_CNF = cnf);
/**
 * Keeps only the `type` of each message; for requests without one, just the length of the result
 * is of use.
 */
const sent = (name: string): unknown[] => server.sent.filter((one) => one.name === name).map(({ message }) => message.type);
const complete = (): unknown[] => sent('H5ActivityCompleteReq');
/**
 * Ticks the panel directly, second by second, without moving the Clock.
 */
function wait(panel: { update_1s(dt: number): void }, seconds: number): void {
  for (let i = 0; i < seconds; i++) panel.update_1s(1);
}

beforeEach(() => {
  enterTestScene();
  // Clears the host's settings that an earlier test has left in the page.
  host({});
});

describe('the gift for following', () => {
  // Records, in order, each address shown and 'gone' for each time the code is hidden. It is
  // emptied in place because the stub below writes to this same array.
  const codes: string[] = [];
  beforeEach(() => {
    codes.length = 0;
    host({ QR_CODE: 'account' });
    outside.page.QRCode = class {
      /**
       * push returns the new length, which serves as the number that the method returns.
       */
      showCode = (url: string): number => codes.push(url);
      hideCode = (): number => codes.push('gone');
    };
  });
  const shown = ['resource/qrcode/account.png', 'gone'];

  test('has the server look every ten seconds until the player follows', () => {
    const panel = openPanel<AttendGiftUI>(Panel.Panel_AttendGiftUI);
    wait(panel, 11);
    // Eleven seconds hold two looks, both of type 4, H5Activity_Follow. The code is still up and
    // the gift can't be drawn.
    expect([complete(), codes, panel.drawBtn.visible]).toEqual([[4, 4], shown.slice(0, 1), false]);
    server.push('FollowGiftInfoNty', { isFollow: true });
    wait(panel, 20);
    // Twenty more seconds add no request once the player follows; the code is gone and the draw
    // button shows.
    expect([complete(), codes, panel.drawBtn.visible]).toEqual([[4, 4], shown, true]);
  });
  test('takes the code away when it closes', () => {
    openPanel<AttendGiftUI>(Panel.Panel_AttendGiftUI).close();
    expect(codes).toEqual(shown);
  });
});

test.each([
  [{}, 1, 1],
  [{ CAN_SHARE: true }, 0, 1],
])('a share is reported even if the panel has closed: %j', (cnf, atOnce, inTheEnd) => {
  host(cnf);
  const panel = openPanel<DailyShareUI>(Panel.Panel_DailyShareUI);
  panel.shareBtn.emit(Ev_Tap);
  panel.close();
  // Counted after closing but before the clock moves, to tell an immediate report from a delayed
  // one. With CAN_SHARE nothing is sent yet at this point; without it, the one report is already
  // out.
  const before = sent('ActivityShareReq').length;
  Clock.ins().advance(5000);
  // The final count of 1 also shows that the report isn't sent twice.
  expect([before, sent('ActivityShareReq').length]).toEqual([atOnce, inTheEnd]);
});

test('gifts for invited friends: what is taken comes last, and the server says what is missing', () => {
  server.push('InviteInfoNty', { num: 3, lv: 60 });
  // Takes the first reward of each table, so both kinds of taken row have to move down.
  server.push('InviteGiftListNty', { numIds: [1], lvIds: [1] });
  const rows = rowsOf(openPanel<InviteGiftUI>(Panel.Panel_InviteGiftUI).giftScroller, InviteGiftItem_IR);
  // Open rows come first, number before level, then the taken ones in the same order.
  expect(rows.map(({ descLabel }) => descLabel!.text)).toEqual([
    '成功邀请3位好友',
    '成功邀请5位好友',
    '好友达到100级',
    '成功邀请1位好友',
    '好友达到50级',
  ]);
  // The row for level 100 is still locked, as the friends have reached 60. Its tap goes to the
  // server all the same, with the table's own id 2 instead of the joint 1002.
  rows[2]!.drawBtn.emit(Ev_Tap);
  expect(server.last('GetInviteGiftReq').message).toMatchObject({ giftId: 2, giftType: 2 });
});

test('a phone number is reported each second until the server believes it', () => {
  const panel = openPanel<BangPhoneReward2UI>(Panel.Panel_BangPhoneRewardUI);
  wait(panel, 2);
  // Without a number there is nothing to report.
  expect(complete()).toEqual([]);
  PlatformUtil.setMobile('13800000000');
  wait(panel, 2);
  server.push('H5ActivityNty', { infos: [{ type: 1, isFinish: true }] });
  wait(panel, 2);
  // Two seconds with a number give two reports of type 1; the two seconds after the push add none.
  expect([complete(), panel.goBtn.visible, panel.drawBtn.touchEnabled]).toEqual([[1, 1], false, true]);
});

test.each([
  [{}, [], true],
  [{ WEIDUAN: true }, [2], true],
])('the micro client reports itself: %j', (cnf, reported, offersDownload) => {
  host(cnf);
  const panel = openPanel<WeiduanRewardUI>(Panel.Panel_WeiduanRewardUI);
  // Even in the micro client the download button remains until the server confirms, because the
  // report alone doesn't change the state.
  expect([complete(), panel.downloadBtn.visible]).toEqual([reported, offersDownload]);
  server.push('H5ActivityNty', { infos: [{ type: 2, isFinish: true }] });
  expect([panel.downloadBtn.visible, panel.drawBtn.visible]).toEqual([false, true]);
});

test.each([
  ['on the developers’ platform', { DEV_PLAT: true }, [true, true, true, true]],
  ['with a web channel’s kit', { SDK: 'h5' }, [true, true, true, true]],
  ['elsewhere', { SDK: 'native' }, [false, true, true, false]],
])('badges of these gifts %s', (_where, cnf, expected) => {
  host(cnf);
  const inAllChannels = { sdk_types: [], sdk_names: [] };
  // Registers the same entry, with empty SDK lists, under all four function ids, so these rows
  // don't differ between the cases.
  IntfcProxy.getCnfMgr().registerTables({ sysbase: Object.fromEntries([162, 240, 241, 283].map((func) => [func, inAllChannels])) });
  // All four activities are done and no push says that a gift is taken, so only the host's
  // settings can make the results differ.
  server.push('FollowGiftInfoNty', { isFollow: true });
  server.push('H5ActivityNty', { infos: [1, 2, 3].map((type) => ({ type, isFinish: true })) });
  const { Dot_attendGiftUI_drawBtn, Dot_bangPhoneRewardUI_drawBtn, Dot_weiduanRewardUI_drawBtn, Dot_firstShareRewardUI_drawBtn } = rules;
  const badges = [Dot_attendGiftUI_drawBtn, Dot_bangPhoneRewardUI_drawBtn, Dot_weiduanRewardUI_drawBtn, Dot_firstShareRewardUI_drawBtn];
  // The order is following, phone, micro client, first share. With the native kit, only the two in
  // the middle light up.
  expect(badges.map((Badge) => new Badge().checkActive())).toEqual(expected);
});

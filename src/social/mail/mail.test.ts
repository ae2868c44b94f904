/*
 * Follows mails from the server's messages to the rows, buttons and badge that the player sees.
 * The tests play the server themselves: they push mails and counts, and answer requests with
 * reply() or refuse(). Opening the list empties the stored mails and asks for them anew, so a test
 * that wants rows pushes its mails after that.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { sent, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { Badge } from '../../ids/badges';
import { Panel_MailDetailUI, Panel_MailListUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { type MailListUI, MailListItem_IR } from './MailListUI';
import { RoleMgr } from '../../role/RoleMgr';
import type { MailDetailUI } from './MailDetailUI';
import { MailTmpMgr } from './MailTmpMgr';

const awardItems = [{ itemId: 3, count: 5 }];
/**
 * The id serves as the date, so a higher id is a newer mail. The tag in the title must come out as
 * plain text, and without a status the mail counts as unread.
 */
const mail = (id: number, more: object = {}): object => ({ id, buildDate: id, fromBg: true, title: `<b>${id}`, drawMark: 1, awardItems, ...more });
const titles = (panel: MailListUI): string[] => rowsOf(panel.mailScroller, MailListItem_IR).map(({ titleLabel }) => titleLabel.text);

test('the newest mail stands first, and one that comes twice is there once', () => {
  enterTestScene();
  const panel = openPanel<MailListUI>(Panel_MailListUI);
  server.push('MailListNty', { msgs: [mail(1), mail(3)] });
  // Mail 1 comes again, now as read. It must replace the stored one, which leaves three rows and
  // not four.
  server.push('MailListNty', { msgs: [mail(2), mail(1, { status: 1 })] });
  server.last('MailListReq').reply();
  expect(titles(panel)).toEqual(['<b>3(未读)', '<b>2(未读)', '<b>1(已读)']);
});

test('all gifts are claimed at once, each a single time, and the button stays until the server counts none', () => {
  enterTestScene();
  server.push('MailListNty', { msgs: [mail(1), mail(2, { drawMark: 0 }), mail(3)] });
  server.push('MailNumNotify', { unread: 2, unaward: 2 });
  const panel = openPanel<MailListUI>(Panel_MailListUI);
  server.push('MailListNty', { msgs: [mail(1), mail(2, { drawMark: 0 }), mail(3)] });
  server.last('MailListReq').reply();
  expect(titles(panel)).toEqual(['<b>3(未读)', '<b>2(未读)', '<b>1(未读)']);
  tap(panel.drawAllBtn);
  // The second tap comes before any reply and must add no claims. Mail 2 has nothing to claim, so
  // the requests are for 1 and 3.
  tap(panel.drawAllBtn);
  const claims = server.sent.filter(({ name }) => name === 'DrawMailAttachReq');
  expect(claims.map(({ message }) => message.id)).toEqual([1, 3]);
  claims[0]!.reply({ id: 1 });
  // After one grant and one refusal only mail 3 can still be claimed. The button stays because the
  // server's count is still 2.
  claims[1]!.refuse();
  expect([panel.drawAllBtn.visible, panel.drawAllBtn.enabled, MailTmpMgr.ins().getUndrawMailIds()]).toEqual([true, true, [3]]);
  // This is the wait after which the list redraws its rows; only then does mail 1 show as read.
  Clock.ins().advance(300);
  expect(titles(panel)).toEqual(['<b>3(未读)', '<b>2(未读)', '<b>1(已读)']);
  server.push('MailNumNotify', { unread: 0, unaward: 0 });
  expect(panel.drawAllBtn.visible).toBe(false);
});

test('a mail that is opened while the list asks again fills in when it comes; its gift is claimed once, whoever asks', () => {
  enterTestScene();
  server.push('MailNumNotify', { unread: 1, unaward: 1 });
  const list = openPanel<MailListUI>(Panel_MailListUI);
  const detail = openPanel<MailDetailUI>(Panel_MailDetailUI, { id: 1 });
  // The detail was opened with no mail stored, and this push alone must fill it; the list's
  // request has had no reply yet.
  server.push('MailListNty', { msgs: [mail(1)] });
  expect([detail.titleLabel.text, detail.drawBtn.visible]).toEqual(['<b>1', true]);
  tap(detail.drawBtn);
  // The list would claim the same mail while the detail's claim is still waiting, so only one
  // request may go out.
  tap(list.drawAllBtn);
  expect(sent('DrawMailAttachReq')).toBe(1);
  server.last('DrawMailAttachReq').reply({ id: 1 });
  expect([detail.drawBtn.visible, detail.hasDrawImg.visible]).toEqual([false, true]);
});

test("a template is filled in once, with other players' names as plain text", () => {
  enterTestScene();
  // The name holds `$&`, which has a meaning in a replacement string, and PARAM1, which is itself
  // a placeholder. Both must appear unchanged, while the part from the line on is cut off.
  server.push('MailListNty', { msgs: [{ id: 5, cfgId: 1, params: ['<b>$&PARAM1|1001'] }] });
  const panel = openPanel<MailDetailUI>(Panel_MailDetailUI, { id: 5 });
  expect(panel.contentLabel.text).toMatch(/^<b>\$&PARAM1道友：\n仙途漫漫/);
  // The title comes from the table by cfgId. Without items, neither the button nor the image for
  // claimed ones is shown.
  expect([panel.titleLabel.text, panel.drawBtn.visible, panel.hasDrawImg.visible]).toEqual(['初入云墟', false, false]);
});

test('new mail lights its badge on any day of the server', () => {
  RoleMgr.ins().setLv(60);
  DotMgr.ins().initDotTree();
  server.push('MailNumNotify', { unread: 1, unaward: 0 });
  server.push('KaifuTimeNty', { openServerDays: 100 });
  expect(DotMgr.ins().isDotActive(Badge.Mail)).toBe(true);
});

test('a mail that comes while the list is open is listed; one that was read asks for nothing', () => {
  enterTestScene();
  server.push('MailNumNotify', { unread: 1, unaward: 0 });
  const panel = openPanel<MailListUI>(Panel_MailListUI);
  server.push('MailNumNotify', { unread: 2, unaward: 1 });
  server.push('MailListNty', { msgs: [mail(1), mail(2)] });
  server.last('MailListReq').reply();
  // The first rise, from 1 and 0 to 2 and 1, sent the second request for the list. This fall in
  // unread mails must not send a third.
  server.push('MailNumNotify', { unread: 1, unaward: 1 });
  expect([titles(panel).length, sent('MailListReq')]).toEqual([2, 2]);
});

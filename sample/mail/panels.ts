/*
 * Shows the mail list and one opened mail. The role is prepared first, then two mails and their
 * counters are pushed, and the detail panel opens on the first mail.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** Mails of the game and of the server's people, some with gifts. */
export function playMails(): void {
  playRole();
  const awardItems = [
    { itemId: 1002, count: 5, quality: 3 },
    { itemId: 2, count: 50, quality: 4 },
  ];
  // The first mail refers to a table row and fills in the name, while the second brings its own
  // title and text.
  const msgs = [
    { id: 1, status: 0, drawMark: 1, buildDate: 1_700_000_000, cfgId: 1, params: ['云中君'], awardItems },
    { id: 2, status: 1, drawMark: 0, buildDate: 1_700_100_000, fromBg: true, title: '停机维护公告', content: '今夜子时灵脉休整。' },
  ];
  server.push('MailListNty', { msgs });
  // The counters are pushed separately and must agree with the list: only the first mail is unread
  // and has a gift waiting.
  server.push('MailNumNotify', { unread: 1, unaward: 1 });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_MailListUI]: { prepare: playMails },
  [Panel.Panel_MailDetailUI]: { data: { id: 1 }, prepare: playMails },
};

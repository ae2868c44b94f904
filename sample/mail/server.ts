/*
 * Plays the mailbox of a role, which starts with three mails and grows when other code sends
 * something. Mails are never removed; reading and collecting only change their marks. After each
 * such change the counters are pushed, while the list itself is sent when the client asks for it.
 */
import type { Messages } from '../../src/ids/messages';
import { DAY, HOUR } from '../../src/common/timeUnits';
import { gain } from '../common/server';
import { strangers } from '../../sandbox/people';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { type Role, seconds } from '../../sandbox/server/state';
import { number } from '../../sandbox/server/tables';

type MailInfo = Fields<Messages['MailInfo']> & { id: number; status: number; drawMark: number };
/** Rows of the table "mail". */
const Mail_Welcome = 1;
const Mail_Monthly = 2;
const Mail_Letter = 3;

type Pair = readonly [itemId: number, count: number];
/**
 * The mark and the items are made together so that they agree: without items the mark is 0 and
 * there is nothing to collect. The quality comes from the item table.
 */
const gift = (...items: readonly Pair[]): Pick<MailInfo, 'drawMark' | 'awardItems'> => ({
  drawMark: items.length ? 1 : 0,
  awardItems: items.map(([itemId, count]) => ({ itemId, count, quality: number('item', itemId, 'quality') })),
});
const firstMails = ({ roleName }: Role): MailInfo[] => [
  { id: 1, status: 0, buildDate: seconds() - DAY, cfgId: Mail_Welcome, params: [roleName], ...gift([3, 8000], [2, 50], [1002, 5]) },
  { id: 2, status: 0, buildDate: seconds() - HOUR, cfgId: Mail_Monthly, ...gift([2, 100]) },
  {
    id: 3,
    status: 1,
    buildDate: seconds() - 2 * DAY,
    fromBg: true,
    title: '停机维护公告',
    content: '各位道友：<br>今夜子时灵脉休整，片刻即回。',
    ...gift(),
  },
];
const mailbox = perRole((role) => ({ mails: firstMails(role) }));

/**
 * Status 0 is unread, and a mark other than 0 is a gift not yet collected. The two are
 * independent, so one mail can count in both.
 */
function tellCounts(player: Player): void {
  const { mails } = mailbox(player);
  player.push('MailNumNotify', { unread: mails.filter(({ status }) => !status).length, unaward: mails.filter(({ drawMark }) => drawMark).length });
}
/**
 * The letter is added on the first entry only; later ones find its cfgId in the box and just push
 * the counters.
 */
export const entered = (player: Player): void => {
  const { mails } = mailbox(player);
  const [friend] = strangers(player);
  if (!mails.some(({ cfgId }) => cfgId === Mail_Letter)) put(player, { cfgId: Mail_Letter, params: [friend!.name, String(friend!.id)], ...gift() });
  tellCounts(player);
};
/**
 * The length serves as the source of ids, which stays unique only because no mail is ever deleted.
 * The given fields are spread last, so they win over the defaults.
 */
function put(player: Player, mail: Partial<MailInfo> & ReturnType<typeof gift>): void {
  const { mails } = mailbox(player);
  mails.push({ id: mails.length + 1, status: 0, buildDate: seconds(), ...mail });
}
/** Sends the role what it has earned elsewhere. `content` is markup; whoever is away is an `actorOf`. */
export function mailTo(player: Player, items: readonly Pair[], title: string, content: string): void {
  put(player, { fromBg: true, title, content, ...gift(...items) });
  tellCounts(player);
}
const find = (player: Player, id: number): MailInfo => mailbox(player).mails.find((mail) => mail.id === id) ?? refuse('unmet');

export const handlers: Handlers = {
  /** The mails come before the reply. */
  MailListReq: (_message, player) => player.push('MailListNty', { msgs: mailbox(player).mails }),
  CheckMailReq: ({ id }, player) => {
    // Opening a mail leaves its gift alone; that needs a request of its own.
    find(player, id).status = 1;
    tellCounts(player);
    return { id };
  },
  DrawMailAttachReq: ({ id }, player) => {
    const mail = find(player, id);
    // The mark is the guard against paying twice: it is cleared before the items are handed out,
    // and a second request stops here. The mail stays in the list and counts as read from then on.
    if (!mail.drawMark) refuse('unmet');
    mail.drawMark = 0;
    mail.status = 1;
    gain(
      player,
      (mail.awardItems ?? []).map(({ itemId = 0, count = 1 }) => [itemId, count]),
    );
    tellCounts(player);
    return { id };
  },
};

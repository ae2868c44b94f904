import type { Messages } from '../../src/ids/messages';
import { Channel_Private, Channel_System, Channel_World } from '../../src/social/chat/channels';
import { linesOf, personOf, roleOf, strangerOf, strangers } from '../../sandbox/people';
import { vipOf } from '../recharge/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { type Role, seconds } from '../../sandbox/server/state';

type TalkMsg = Fields<Messages['TalkMsg']>;
type Person = Fields<Messages['BaseDisplayInfo']>;
const STATUS_NO_ROLE = 16200;
/** Rows of the table "sysmsg". */
const Template_Arrival = 1;
const Template_Help = 2;
const Template_Married = 4;
/** Milliseconds that a stranger thinks before he answers. */
const THINKS = 1200;
const answers = ['好呀，同去同去！#01', '道友客气了。', '我在青云原打坐，等你。#07', '改日再叙！#113'];

const say = (player: Player, ...msgs: TalkMsg[]): void => player.push('ChatNotify', { msgs });
const line = (type: number, content: string, sender?: Person): TalkMsg => ({
  type,
  chatContent: { content },
  tick: seconds(),
  ...(sender && { sender }),
});
const template = (type: number, templateId: number, paramsList: string[], sender?: Person): TalkMsg => ({
  ...line(type, '', sender),
  chatContent: { templateId, paramsList },
});
const self = (player: Player): Person => ({
  id: player.role.roleId,
  name: player.role.roleName,
  career: player.role.career,
  vip: vipOf(player),
});

/** What each role has said and heard in private: the chat server tells it at every log-in. */
const letters = new WeakMap<Role, TalkMsg[]>();
const lettersOf = (role: Role): TalkMsg[] => letters.get(role) ?? letters.set(role, []).get(role)!;
const greeted = new WeakSet<Role>();

/** Lines that were said before the player came. */
function earlier(player: Player): TalkMsg[] {
  const [crane, susu] = strangers(player);
  const about = (person: Person): Person => ({ id: person.id, name: person.name, career: person.career });
  return [
    line(Channel_World, '青云原的灵草又长出来了，去采一波？', about(crane!)),
    template(Channel_World, Template_Help, ['竹林夜雨', String(susu!.id)], about(susu!)),
    line(Channel_System, '欢迎来到<font color="#ffd83d">云墟</font>，愿你仙途坦荡。'),
  ].map((msg) => ({ ...msg, tick: seconds() - 60 }));
}
/** The others hear of who comes for the first time. */
function announce(player: Player): void {
  const { role, everyone } = player;
  if (greeted.has(role)) return;
  greeted.add(role);
  for (const other of everyone) if (other.role !== role) say(other, template(Channel_System, Template_Arrival, [role.roleName, String(role.roleId)]));
}

/** Brings a private line to both, wherever they are. */
function whisper(player: Player, content: string, sender: Person, receiver: Person): void {
  const msg = { ...line(Channel_Private, content, sender), receiver };
  for (const { id = 0 } of [sender, receiver]) {
    const role = roleOf(player, id);
    if (role) lettersOf(role).push(msg);
    for (const one of linesOf(player, id)) if (one.line === 'chat') say(one, msg);
  }
}

/** Everybody on the server reads who has married, in the chat and over the screen. */
export function tellOfMarriage(player: Player, couple: readonly number[]): void {
  const names = couple.flatMap((id) => [personOf(player, id)?.name ?? '', String(id)]);
  for (const other of player.state.players)
    if (other.line === 'chat' && other.inWorld && other.server === player.server) say(other, template(Channel_System, Template_Married, names));
}

/** Asks the server's other players, or the guild, for help with a stage, or with what another template names. */
export function askForHelp(player: Player, channel: number, stage: string, templateId = Template_Help): void {
  const request = template(channel, templateId, [stage, String(player.role.roleId)], self(player));
  for (const other of player.state.players) if (other.line === 'chat' && other.inWorld && other.server === player.server) say(other, request);
}

export const handlers: Handlers = {
  PingReq: () => {},
  /** The chat server knows a player only by this. */
  ChatLoginReq: ({ roleId }, player) => {
    const role = roleOf(player, roleId) ?? refuse(STATUS_NO_ROLE);
    player.enterWorld(role);
    say(player, ...earlier(player), ...lettersOf(role));
    announce(player);
  },
  TalkReq: ({ channelType, chatContent, roleId }, player) => {
    const content = chatContent?.content ?? '';
    const own = self(player);
    if (channelType !== Channel_Private) {
      for (const other of player.everyone) say(other, line(channelType, content, own));
      return;
    }
    const { id, name, career, vipLv: vip } = personOf(player, roleId) ?? refuse(STATUS_NO_ROLE);
    const partner = { id, name, career, vip };
    whisper(player, content, own, partner);
    const answer = answers[content.length % answers.length]!;
    if (strangerOf(player, roleId)?.online) setTimeout(() => whisper(player, answer, partner, own), THINKS);
  },
};

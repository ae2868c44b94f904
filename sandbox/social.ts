import type { Messages } from '../src/ids/messages';
import { type Handlers, refuse } from './server/handlers';
import type { Fields, Player } from './server/Player';
import { makeRoleId, seconds } from './server/state';

const STATUS_NO_ROLE = 3;
const [WORLD, SYSTEM] = [3, 6];
/** Their role ids lie above those of the sandbox's players. */
const NEIGHBOURS = 1000;

/** What was said before the player came. */
const earlier: [name: string, career: number, content: string][] = [
  ['云中鹤', 1, '青云原的灵草又长出来了，去采一波？'],
  ['苏小小', 2, '有人一起打副本吗#07'],
];
const line = (type: number, content: string, sender?: Fields<Messages['BaseDisplayInfo']>): Fields<Messages['TalkMsg']> => ({
  type,
  chatContent: { content },
  tick: seconds(),
  ...(sender && { sender }),
});
const say = (player: Player, ...msgs: Fields<Messages['TalkMsg']>[]): void => player.push('ChatNotify', { msgs });

export const handlers: Handlers = {
  PingReq: () => {},
  /** The chat server knows a player only by this. */
  ChatLoginReq: ({ roleId }, player) => {
    const role = player.state.roles.find((one) => one.roleId === roleId);
    if (!role) refuse(STATUS_NO_ROLE);
    player.enterWorld(role);
    const old = earlier.map(([name, career, content], i) => line(WORLD, content, { id: makeRoleId(player.server.id, NEIGHBOURS + i), name, career }));
    say(player, ...old, line(SYSTEM, '欢迎来到<font color="#ffd86b">云墟</font>，愿你仙途坦荡。'));
  },
  TalkReq: ({ channelType, chatContent }, player) => {
    const { roleId, roleName, career } = player.role;
    for (const other of player.everyone) say(other, line(channelType, chatContent?.content ?? '', { id: roleId, name: roleName, career }));
  },
};

/*
 * Keeps who follows, blocks and gives gifts to whom, for played roles and for strangers alike.
 * Requests change the sets of bonds, and tell then pushes a fresh record to whoever plays the role
 * concerned. Between two played roles both sides change at once; a stranger has no bonds of its
 * own and answers by a timer. A gift goes from sent on one side to waiting and then received on
 * the other. On entering, the whole lists are pushed, which makes up for changes during absence.
 */
import type { Messages } from '../../src/ids/messages';
import { FriendMgr } from '../../src/social/friend/FriendMgr';
import { Buddy_Block, Buddy_Follow, Buddy_Unblock, Buddy_Unfollow, Gift_Send } from '../../src/social/friend/FriendMsgHdlr';
import { gain } from '../common/server';
import { personOf, playerOf, roleOf, strangers } from '../../sandbox/people';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import type { Role } from '../../sandbox/server/state';

const STATUS_NO_ROLE = 16200;
const FRIEND_POINTS = 10;
const POINTS = 5;
const RECOMMENDED = 8;
/** Milliseconds until a stranger follows back and sends a gift. */
const ANSWERS = 1000;

/** Role ids; a gift is known by who sent it. */
const alone = () => ({
  follows: new Set<number>(),
  fans: new Set<number>(),
  blocked: new Set<number>(),
  sent: new Set<number>(),
  received: new Set<number>(),
  waiting: new Set<number>(),
});
type Bonds = ReturnType<typeof alone>;
/**
 * Keyed by the role object, so bonds outlast a single connection and go when the role itself is
 * dropped.
 */
const all = new WeakMap<Role, Bonds>();
/**
 * Creates the empty bonds at first use, so callers need no check.
 */
const bondsOf = (role: Role): Bonds => all.get(role) ?? all.set(role, alone()).get(role)!;
export const areFriends = ({ role }: Player, id: number): boolean => bondsOf(role).follows.has(id) && bondsOf(role).fans.has(id);

/** Another role as this one's lists have it. */
function buddy(player: Player, role: Role, id: number): Fields<Messages['BuddyInfo']> {
  // The id must belong to a known person; operate refuses others before they get into a list.
  const { name, career, lv, fighting, online } = personOf(player, id)!;
  const { follows, fans, blocked } = bondsOf(role);
  return { id, name, career, lv, fighting, online: online ? 1 : 0, isAttention: follows.has(id), isFans: fans.has(id), isBlack: blocked.has(id) };
}
/** Tells whoever plays the role how one of his lists' roles is now. */
function tell(player: Player, role: Role, id: number): void {
  // With nobody playing the role there is no push, but its bonds have changed all the same.
  const receiver = playerOf(player, role.roleId);
  receiver?.push('BuddyUpdateNty', { infos: [buddy(receiver, role, id)] });
}

/**
 * Changes the role's own follows and mirrors them in the other's fans, so the two sets agree. A
 * stranger follows back a second later; an unfollow sets off nothing there.
 */
function setFollow(player: Player, id: number, follows: boolean): void {
  const { role } = player;
  const change = follows ? 'add' : 'delete';
  bondsOf(role).follows[change](id);
  const other = roleOf(player, id);
  if (other) {
    bondsOf(other).fans[change](role.roleId);
    tell(player, other, role.roleId);
  } else if (follows) setTimeout(() => followBack(player, id), ANSWERS);
}
function followBack(player: Player, id: number): void {
  bondsOf(player.role).fans.add(id);
  tell(player, player.role, id);
  sendTo(player, player.role, id);
}
/** Gives a role a gift from another one. */
function sendTo(player: Player, role: Role, from: number): void {
  const { received, waiting } = bondsOf(role);
  // One gift a day from each sender: what has been received is not queued again. This also keeps
  // waiting and received free of common ids.
  if (received.has(from)) return;
  waiting.add(from);
  playerOf(player, role.roleId)?.push('RecviveValueNty', { id: from });
}

function operate(player: Player, type: number, id: number): void {
  if (!personOf(player, id)) refuse(STATUS_NO_ROLE);
  const { blocked } = bondsOf(player.role);
  if (type === Buddy_Follow || type === Buddy_Unfollow) setFollow(player, id, type === Buddy_Follow);
  if (type === Buddy_Block) {
    // Blocking also ends the following, so the other role loses its fan.
    setFollow(player, id, false);
    blocked.add(id);
  }
  if (type === Buddy_Unblock) blocked.delete(id);
  // Sent last, so that the one record shows the outcome of all the steps above.
  tell(player, player.role, id);
}

function give(player: Player, id: number): void {
  const { follows, sent } = bondsOf(player.role);
  // A gift needs only that the giver follows, not that both do, and goes out once until sent is
  // cleared.
  if (!follows.has(id) || sent.has(id)) refuse('unmet');
  sent.add(id);
  const other = roleOf(player, id);
  // A gift to a stranger is merely noted as sent.
  if (other) sendTo(player, other, player.role.roleId);
}
function receive(player: Player, id: number): void {
  const { received, waiting } = bondsOf(player.role);
  // The limit counts what was received since the last dawn; further gifts stay in waiting.
  if (!waiting.has(id) || received.size >= FriendMgr.MAX_RECEIVE) refuse('unmet');
  waiting.delete(id);
  received.add(id);
  gain(player, [[FRIEND_POINTS, POINTS]]);
}

/** Tells those who have the role in a list that it has gone. */
export function left(player: Player): void {
  const { follows, fans } = bondsOf(player.role);
  // The set joins both lists, so a mutual friend is told once.
  for (const id of new Set([...follows, ...fans])) {
    const other = roleOf(player, id);
    if (other) tell(player, other, player.role.roleId);
  }
}
export const dawned = ({ role }: Player): void => {
  // Waiting gifts are kept, so one not yet taken can be taken the next day.
  bondsOf(role).sent.clear();
  bondsOf(role).received.clear();
};
/** Two of the strangers follow everybody who comes. */
export const entered = (player: Player): void => {
  const { role } = player;
  // Asked before bondsOf is called, since that would create the entry and hide that the role is
  // new.
  if (!all.has(role))
    for (const { id } of strangers(player).slice(0, 2)) {
      bondsOf(role).fans.add(id);
      bondsOf(role).waiting.add(id);
    }
  const { follows, fans, blocked, sent, received, waiting } = bondsOf(role);
  // Somebody may be in several lists but is sent once, with a flag for each.
  const info = [...new Set([...follows, ...fans, ...blocked])].map((id) => buddy(player, role, id));
  player.push('BuddyInfoNty', { info, sendList: [...sent], receiveList: [...received], receiveQueue: [...waiting] });
  // It only pushes newly built records to the others, so it serves an arrival too.
  left(player);
};

export const handlers: Handlers = {
  BuddyOperateReq: ({ type, id }, player) => operate(player, type, id),
  AddBuddyByNameReq: ({ name }, player) => {
    const role = player.state.roles.find(({ roleName }) => roleName === name);
    // Played roles go before strangers of the same name.
    const id = role?.roleId ?? strangers(player).find((one) => one.name === name)?.id;
    if (!id || id === player.role.roleId) refuse(STATUS_NO_ROLE);
    operate(player, Buddy_Follow, id);
  },
  GetRecommendFriendListReq: (_message, player) => {
    const ids = [...player.everyone.map(({ role }) => role.roleId), ...strangers(player).map(({ id }) => id)];
    const { follows, blocked } = bondsOf(player.role);
    // Played roles come first in ids, so strangers only fill what is left of the eight. Fans who
    // are not followed back may appear.
    const free = ids.filter((id) => id !== player.role.roleId && !follows.has(id) && !blocked.has(id)).slice(0, RECOMMENDED);
    return { Info: free.map((id) => buddy(player, player.role, id)) };
  },
  FriendValueReq: ({ id, type }, player) => {
    if (type === Gift_Send) give(player, id);
    else receive(player, id);
    return { id, type };
  },
  FriendValueAllReq: ({ type }, player) => {
    const { follows, sent, received, waiting } = bondsOf(player.role);
    // The ids are copied before the loop, as give and receive change these sets. They are also
    // chosen so that neither refuses halfway: with 3 places left, only the first 3 waiting gifts
    // are taken.
    const ids = type === Gift_Send ? [...follows].filter((id) => !sent.has(id)) : [...waiting].slice(0, FriendMgr.MAX_RECEIVE - received.size);
    for (const id of ids) (type === Gift_Send ? give : receive)(player, id);
    return { newSendList: [...sent], newReceiveList: [...received], newReceiveQueue: [...waiting] };
  },
};

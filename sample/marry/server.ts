/*
 * Runs marriages from the proposal to the divorce, with the flowers and the shared house. A role
 * has a `Heart`, and the hearts of a couple point to the same `Marriage`, so work on the house
 * shows for both. A proposal is put into the other's heart by `MarryProposalReq` and taken out by
 * `MarryProposalEchoReq`; `accepted` then charges the asker, and `marry` writes both hearts.
 * Changes to somebody else go through `reach`, which also tells him. Strangers have no role here
 * and answer by timers.
 */
import { sameId } from '../../src/engine/ids';
import { AttrType_Intimacy } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { Item_Exp } from '../../src/ids/moneyItems';
import { MarryCfg } from '../../src/social/marry/MarryCfg';
import { MarryUtil } from '../../src/social/marry/MarryUtil';
import { countOf, gain, take } from '../common/server';
import { tellOfMarriage } from '../chat/server';
import { areFriends } from '../friend/server';
import { grewFonder } from '../jiebai/server';
import { tellCouple } from '../kaifuSingle/server/partners';
import { countTask } from '../kuafuMarry/server';
import { actorOf, personOf, playerOf, roleOf, strangerOf, strangers } from '../../sandbox/people';
import { amountOf, changeAmount, powerChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { type Role, seconds } from '../../sandbox/server/state';
import { column, number, rowIds } from '../../sandbox/server/tables';

const { UPGRADE_EXP } = MarryCfg;
/** Experience that a step of the house brings to the other one. */
const EXP_PER_STEP = 800;
const STATUS_MARRIED = 15801;
const STATUS_AWAY = 15802;
const STATUS_ASKED = 15803;
const STATUS_POOR = 15804;
/** Milliseconds that a stranger thinks before he answers. */
const THINKS = 1500;

/** A marriage: one record for both, so that they share the house. */
interface Marriage {
  /** The partners by their places, the left one first. */
  couple: readonly [number, number];
  /**
   * The row in `marrybase`; `MarryHouseDecorateReq` can change it later without touching the
   * house.
   */
  kind: number;
  since: number;
  houseLv: number;
  houseExp: number;
}
/**
 * What others have sent to the role waits here: proposals without an answer, flowers, and the
 * experience from the mate's work on the house.
 */
interface Heart {
  marriage: Marriage | null;
  /** `place`: that of the one who asks. */
  proposals: { info: Fields<Messages['ProposalInfo']>; place: number }[];
  flowers: Fields<Messages['RecvFlowerLog']>[];
  houseLog: { timestamps: number[]; totalExp: number };
}
/**
 * Keyed by the role object and held weakly, so a heart goes when its role is dropped.
 */
const hearts = new WeakMap<Role, Heart>();
const newHeart = (): Heart => ({ marriage: null, proposals: [], flowers: [], houseLog: { timestamps: [], totalExp: 0 } });
/**
 * Creates the heart at the first look. Whoever wants to know whether there was one must ask
 * `hearts.has` before.
 */
const heartOf = (role: Role): Heart => hearts.get(role) ?? hearts.set(role, newHeart()).get(role)!;
/**
 * The id in the couple that isn't the role's own; 0 stands for nobody.
 */
export const mateOf = ({ role }: Player): number => heartOf(role).marriage?.couple.find((id) => !sameId(id, role.roleId)) ?? 0;
/** The level of the house; 0 without a marriage. */
export const houseLvOf = ({ role }: Player): number => heartOf(role).marriage?.houseLv ?? 0;
/** What the house adds to the power of both. */
export function housePower({ role }: Player): number {
  const { marriage } = heartOf(role);
  if (!marriage) return 0;
  const { kind, houseLv: lv, houseExp: exp } = marriage;
  // Kind, level and experience all count, so a change to one of them has to be followed by
  // `powerChanged`, which `reach` sees to.
  return MarryUtil.houseFc(kind, lv, exp);
}
/**
 * One counter for the flowers of all players. The first id is 1, which leaves 0 free to mean the
 * whole list in `MarryRecvFlowerReq`.
 */
let flowerLogs = 0;

function tell(player: Player): void {
  const { marriage, proposals, flowers, houseLog } = heartOf(player.role);
  const mateId = mateOf(player);
  // Without a marriage the spread of null adds nothing, and the client gets `marryRemainder`
  // alone. If the mate has the first place, the role itself has place 2.
  player.push('MarryInfoNty', {
    marryRemainder: marriage ? 0 : 1,
    ...(marriage && {
      mateId,
      mateName: personOf(player, mateId)?.name,
      selfPos: sameId(marriage.couple[0], mateId) ? 2 : 1,
      marryId: marriage.kind,
      maxMarryId: marriage.kind,
      marryTime: marriage.since,
      houseLv: marriage.houseLv,
      houseExp: marriage.houseExp,
    }),
  });
  player.push('MarryProposalNty', { infos: proposals.map(({ info }) => info) });
  player.push('RecvFlowerLogNty', { logs: flowers });
  player.push('HouseUpLogNty', houseLog);
  tellCouple(player);
}
/** Changes what somebody else has, if he is a player, and tells him if he is there. */
function reach(player: Player, roleId: number, change: (heart: Heart) => void): void {
  // A stranger has no role, so nothing happens. An absent player is changed too, and sees it when
  // he enters. Some callers pass an empty change just to have the state sent.
  const role = roleOf(player, roleId);
  if (!role) return;
  change(heartOf(role));
  const other = playerOf(player, roleId);
  if (!other) return;
  tell(other);
  powerChanged(other); // the house counts in it
}

const who = (player: Player, id: number): { id: number; name: string; lv: number; fighting: number; career: number; online: boolean } => {
  // Somebody unknown ends the request here, so callers can use the result without a check.
  const { name = '', lv = 0, fighting = 0, career = 1, online = false } = personOf(player, id) ?? refuse(STATUS_AWAY);
  return { id, name, lv, fighting, career, online };
};
/** Marries two roles; both get what the kind of marriage promises. */
function marry(player: Player, mateId: number, kind: number, ownPlace: number): void {
  const own = player.role.roleId;
  // For role 7 with place 2 and mate 9 the couple is [9, 7]. The one object goes into both hearts.
  const marriage = { couple: ownPlace === 1 ? [own, mateId] : [mateId, own], kind, since: seconds(), houseLv: 1, houseExp: 0 } as Marriage;
  // Other proposals to either of them lapse with the wedding. Both hearts are written before the
  // gifts are handed out.
  for (const id of marriage.couple) reach(player, id, (heart) => Object.assign(heart, { marriage, proposals: [] }));
  for (const id of marriage.couple) {
    const role = roleOf(player, id);
    if (role) gain(actorOf(player, role), column('marrybase', kind, 'display_reward'));
  }
  tellOfMarriage(player, marriage.couple);
}
const isMarried = (player: Player, roleId: number): boolean => {
  const role = roleOf(player, roleId);
  return !!role && !!heartOf(role).marriage;
};

/**
 * Asks without taking anything, for cases where the payment comes later or a different refusal is
 * wanted.
 */
const canPay = (player: Player, kind: number): boolean =>
  amountOf(player, number('marrybase', kind, 'cost_type')) >= number('marrybase', kind, 'cost');
function pay(player: Player, table: string, id: number): void {
  changeAmount(player, number(table, id, 'cost_type'), -number(table, id, 'cost'));
}
/** Concludes a marriage: whoever has asked pays now, wherever he is. */
function accepted(player: Player, mateId: number, { info: { marryId = 1 }, place }: Heart['proposals'][number]): void {
  // Here `player` is the one who accepts and `mateId` the one who asked. The checks come before
  // the payment, so a refusal costs nothing. A stranger who asked has no role and pays nothing.
  if (isMarried(player, mateId)) refuse(STATUS_MARRIED);
  const role = roleOf(player, mateId);
  if (role && !canPay(actorOf(player, role), marryId)) refuse(STATUS_POOR);
  if (role) pay(actorOf(player, role), 'marrybase', marryId);
  // The one who accepts gets the other place: 3 - 2 = 1, and 3 - 1 = 2.
  marry(player, mateId, marryId, 3 - place);
}
/** Works one step on the house; the other one finds experience for it. */
function work(player: Player, marriage: Marriage, otherId: number): void {
  marriage.houseExp += UPGRADE_EXP;
  const need = number('housebase', marriage.houseLv, 'upgrade_exp');
  // One step raises the house by one level at most, and the rest is carried over: with 110 of 100
  // needed, 10 remain. At the top level experience goes on growing without a further level.
  if (marriage.houseExp >= need && marriage.houseLv < rowIds('housebase').length) {
    marriage.houseExp -= need;
    marriage.houseLv++;
  }
  // This tells the other one. Whoever has worked gets no message here, so the caller has to see to
  // that.
  reach(player, otherId, ({ houseLog }) => {
    houseLog.timestamps.push(seconds());
    houseLog.totalExp += EXP_PER_STEP;
  });
}

/** Flowers from one to another, who finds them in his HUD. */
function bring(player: Player, from: number, to: number, itemId: number): void {
  const { name: roleName, career } = who(player, from);
  // An absent receiver finds the flowers later, but the intimacy below goes to a receiver who is
  // there.
  reach(player, to, ({ flowers }) => flowers.push({ logId: ++flowerLogs, roleId: from, roleName, career, itemId, itemCount: 1 }));
  const receiver = playerOf(player, to);
  if (receiver) changeAmount(receiver, AttrType_Intimacy, number('item', itemId, 'intimacy'));
}

export const entered = (player: Player): void => {
  // Happens at the first entry of a role without a heart: a proposal and flowers are waiting. The
  // question must come before `heartOf`, which would create the heart.
  if (!hearts.has(player.role)) {
    const [, susu, , , , liu] = strangers(player);
    heartOf(player.role).proposals.push({ info: { baseInfo: who(player, susu!.id), marryId: 1 }, place: 2 });
    bring(player, liu!.id, player.role.roleId, 1009);
  }
  tell(player);
};

export const handlers: Handlers = {
  ProposalTarListReq: (_message, player) => {
    const others = player.everyone.filter(({ role }) => role !== player.role).map(({ role }) => role.roleId);
    // Players and strangers go through the same test: a friend is listed even when married, but
    // then with a remainder of 0.
    const ids = [...others, ...strangers(player).map(({ id }) => id)].filter((id) => areFriends(player, id));
    return { infos: ids.map((id) => ({ baseInfo: who(player, id), marryRemainder: isMarried(player, id) ? 0 : 1 })) };
  },
  MarryProposalReq: ({ mateId, marryId, selfPos }, player) => {
    const { role } = player;
    if (heartOf(role).marriage || isMarried(player, mateId)) refuse(STATUS_MARRIED);
    if (!who(player, mateId).online) refuse(STATUS_AWAY);
    const other = roleOf(player, mateId);
    if (other && heartOf(other).proposals.some(({ info }) => sameId(info.baseInfo?.id, role.roleId))) refuse(STATUS_ASKED);
    // Nothing is paid at this point: `pay` is called when the means are lacking, for the sake of
    // its refusal. The price falls due with the answer.
    if (!canPay(player, marryId)) pay(player, 'marrybase', marryId); // refuses with what is missing
    const yes = (): void => {
      // Checked again, since the role may have married or spent its money while the stranger was
      // thinking.
      if (heartOf(role).marriage || !canPay(player, marryId)) return;
      pay(player, 'marrybase', marryId);
      marry(player, mateId, marryId, selfPos);
    };
    // A stranger agrees by himself after 1.5 seconds. A player gets the proposal and answers with
    // `MarryProposalEchoReq`.
    if (strangerOf(player, mateId)) setTimeout(yes, THINKS);
    else reach(player, mateId, ({ proposals }) => proposals.push({ info: { baseInfo: who(player, role.roleId), marryId }, place: selfPos }));
  },
  MarryProposalEchoReq: ({ mateId, accept }, player) => {
    const heart = heartOf(player.role);
    const proposal = heart.proposals.find(({ info }) => sameId(info.baseInfo?.id, mateId)) ?? refuse(STATUS_AWAY);
    // The proposal is gone before the payment is tried, so an acceptance that fails uses it up.
    heart.proposals = heart.proposals.filter((other) => other !== proposal);
    tell(player);
    if (accept) accepted(player, mateId, proposal);
    else playerOf(player, mateId)?.push('SysTipNty', { msg: `${player.role.roleName}婉拒了你的求婚` });
  },
  MarryDivorceReq: (_message, player) => {
    // The couple is read once, before the hearts are cleared, so both are reached. Without a
    // marriage the loop has nothing to do.
    for (const id of heartOf(player.role).marriage?.couple ?? []) reach(player, id, (heart) => (heart.marriage = null));
  },
  MarryPresentFlowerReq: ({ roleId, presentId }, player) => {
    const itemId = number('marrypresent', presentId, 'item_id');
    // Asked before the flower or its price is taken.
    if (!who(player, roleId).online) refuse(STATUS_AWAY);
    // A flower from the bag goes first; without one its price is paid.
    if (countOf(player, itemId) > 0) take(player, itemId, 1);
    else pay(player, 'marrypresent', presentId);
    changeAmount(player, AttrType_Intimacy, number('item', itemId, 'intimacy'));
    gain(player, column('marrypresent', presentId, 'reward'));
    grewFonder(player, roleId, number('item', itemId, 'intimacy'));
    for (const kind of [1, 4]) countTask(player, kind); // flowers of the day, and all
    // A stranger sends the same kind of flower back after a while. For a player the flowers go
    // straight into his heart.
    if (strangerOf(player, roleId)) setTimeout(() => bring(player, roleId, player.role.roleId, itemId), THINKS);
    else bring(player, player.role.roleId, roleId, itemId);
  },
  MarryRecvFlowerReq: ({ logId }, player) => {
    const heart = heartOf(player.role);
    // With an id that one entry goes; without one, or with 0, the condition fails for all entries
    // and the list is emptied.
    heart.flowers = heart.flowers.filter((log) => logId && log.logId !== logId);
    tell(player);
  },
  MarryHouseUpgradeReq: (_message, player) => {
    const marriage = heartOf(player.role).marriage ?? refuse(STATUS_AWAY);
    const mateId = mateOf(player);
    // Paid first, so that a lack of intimacy leaves the house as it was.
    changeAmount(player, AttrType_Intimacy, -UPGRADE_EXP);
    work(player, marriage, mateId);
    // The empty change sends the new house to the one who worked and renews his power.
    reach(player, player.role.roleId, () => {});
    const helps = (): void => {
      // Compares the object itself: after a divorce, or in a new marriage, the late help does
      // nothing. It fills the role's own log, which `HouseUpDrawReq` pays out.
      if (heartOf(player.role).marriage === marriage) work(player, marriage, player.role.roleId);
    };
    if (strangerOf(player, mateId)) setTimeout(helps, THINKS);
  },
  MarryHouseDecorateReq: ({ marryId }, player) => {
    const marriage = heartOf(player.role).marriage ?? refuse(STATUS_AWAY);
    // The new kind costs its full price. Level and experience of the house stay, and both are told
    // because their power depends on the kind.
    pay(player, 'marrybase', marryId);
    marriage.kind = marryId;
    for (const id of marriage.couple) reach(player, id, () => {});
  },
  HouseUpDrawReq: (_message, player) => {
    const heart = heartOf(player.role);
    const { totalExp } = heart.houseLog;
    // Emptied before the payment, so the same experience can't be drawn twice. An empty log brings
    // no item, but the client is still told.
    heart.houseLog = { timestamps: [], totalExp: 0 };
    if (totalExp) gain(player, [[Item_Exp, totalExp]]);
    tell(player);
  },
};

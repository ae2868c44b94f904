/*
 * Plays the server's part of the escort: a player starts a cart, may improve or hurry it, may rob
 * strangers or take revenge, and at last collects the reward. All of this works on one state per
 * role, holding the own cart, the daily counts, the log and the ids robbed. Handlers answer
 * requests, while the fights table supplies foes, prizes and results for the two escort fights.
 * After a change to the cart or the log, tell or tellLogs pushes the new state to the client. The
 * cart goes from rest to road to arrival, and only collecting brings it back to rest.
 */
import { SERVER_ZONE } from '../../src/app/values';
import { getServerIdPart } from '../../src/boot/serverIdPart';
import { MINUTE } from '../../src/common/timeUnits';
import { sameId } from '../../src/engine/ids';
import { Activity_PlayYabiao, Activity_PlayYabiao2 } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_Yabiao10, FightType_Yabiao9 } from '../../src/ids/fightTypes';
import { gain } from '../common/server';
import { practise } from '../lilian/server';
import { strangerOf, strangers } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, rowIds } from '../../sandbox/server/tables';

type Pair = [itemId: number, count: number];
const LASTS = 5 * MINUTE;
/** Seconds after the start at which somebody robs the cart. */
const ROBBED_AFTER = 30;
const FIGHTER = 101;
const Kind_Robbed = 1;
const Kind_Attacked = 2;
const Status_Success = 1;
const Status_Failure = 2;
const Status_Revenged = 3;
const qualities = rowIds('yabiao');
/** Twice a day an escort earns double. */
function isDoubleTime(): boolean {
  // The zone is added before formatting because toISOString writes UTC; characters 11 to 16 are
  // then the server's local HH:MM. The times compare as text, which works as long as the table
  // uses the same zero-padded form. The start minute belongs to the window, the closing minute
  // does not.
  const now = new Date((seconds() + SERVER_ZONE) * 1000).toISOString().slice(11, 16);
  return [Activity_PlayYabiao, Activity_PlayYabiao2].some(
    (id) => now >= column<string>('playactlist', id, 'start_time') && now < column<string>('playactlist', id, 'close_time'),
  );
}

interface Log {
  logType: number;
  status: number;
  roleId: number;
  quality: number;
  logTime: number;
}
/**
 * At rest endTime is 0 and isAward is 1. A started cart has isAward 0 and a real endTime, and
 * keeps both until the reward is collected, even after it has arrived.
 */
const state = perRole(() => ({
  own: { quality: 1, isAward: 1, startTime: 0, endTime: 0, multiple: 1 },
  counts: { snatchCount: 0, escortCount: 0, count: 0 },
  logs: [] as Log[],
  /** Whom the player has robbed. */
  robbed: [] as number[],
}));
function tell(player: Player): void {
  player.push('YabiaoNty', state(player).own);
  player.push('YabiaoUpdateNty', state(player).counts);
}
function tellLogs(player: Player): void {
  // A log entry stores only the stranger's id; name, career and strength are looked up on each
  // push. The index sent along is the place in the array, and the revenge fight finds its entry by
  // that number, so entries must keep their order.
  const logs = state(player).logs.map((log, index) => {
    const { name, career = 1, fighting = 0, guildName = '' } = strangerOf(player, log.roleId)!;
    return { ...log, index, name, career, fighting, guildName };
  });
  player.push('YabiaoLogUpNty', { logs });
}
/**
 * A new day clears the counts and the robbed ids. The own cart and the log stay, so an escort
 * running past midnight can still be collected.
 */
export const dawned = (player: Player): void =>
  void Object.assign(state(player), { counts: { snatchCount: 0, escortCount: 0, count: 0 }, robbed: [] });
export const entered = (player: Player): void => {
  tell(player);
  tellLogs(player);
};
function log(player: Player, entry: Pick<Log, 'logType' | 'status' | 'roleId' | 'quality'>): void {
  state(player).logs.push({ ...entry, logTime: seconds() });
  tellLogs(player);
}
/** One stranger comes after each cart. */
function beRobbed(player: Player): void {
  // The state is read when the timer fires, not when the cart starts, so a cart finished early is
  // left alone.
  const { own, logs } = state(player);
  if (own.endTime < seconds()) return;
  // The length of the log picks the robber, so successive entries bring different strangers: with
  // 7 entries it is 7 % 5 = 2, the third one.
  const { id } = strangers(player)[logs.length % 5]!;
  log(player, { logType: Kind_Attacked, status: Status_Success, roleId: id, quality: own.quality });
}

/** Each stranger has a cart on the road; two have been robbed, one of them of everything. */
const carts = (player: Player) =>
  strangers(player).map(({ id, name, fighting = 0, guildName = '' }, i) => {
    // By position the number of robbers runs 0, 1, 3, 1, 0.
    const robbers = strangers(player).slice(0, i === 2 ? 3 : i % 2);
    // The list is built anew on each call, so the player's own robberies have to be added from the
    // state or they would vanish from the cart.
    const own = state(player).robbed.some((roleId) => sameId(roleId, id)) ? [{ roleId: player.role.roleId, name: player.role.roleName }] : [];
    const snatchList = [...robbers.map((robber) => ({ roleId: robber.id, name: robber.name })), ...own];
    // The arrival is also reckoned from the present moment, so the third cart is three minutes
    // away at whatever time one asks.
    return { roleId: id, name, fighting, guildName, quality: qualities[i % qualities.length]!, endTime: seconds() + (i + 1) * MINUTE, snatchList };
  });
const cartOf = (player: Player, roleId: number) => carts(player).find((cart) => sameId(cart.roleId, roleId)) ?? refuse('unmet');
const spoils = (quality: number): Pair[] => column('yabiao', quality, 'display_lanjie_reward');

export const fights: Record<number, FightHost> = {
  [FightType_Yabiao9]: {
    foes: (player, roleId) => {
      // Only roles of the player's own server can be robbed, and only while the day's tries last.
      if (getServerIdPart(roleId) !== player.server.id || state(player).counts.snatchCount >= globals.yabiao_lanjie_max_count!) refuse('tries');
      return [FIGHTER];
    },
    opponent: strangerOf,
    prizes: (player, roleId) => spoils(cartOf(player, roleId).quality),
    fought: (player, roleId, won) => {
      const { quality } = cartOf(player, roleId);
      // A lost fight uses up a try as well; only a won one puts the player among the cart's
      // robbers.
      state(player).counts.snatchCount++;
      if (won) state(player).robbed.push(roleId);
      tell(player);
      log(player, { logType: Kind_Robbed, status: won ? Status_Success : Status_Failure, roleId, quality });
    },
  },
  [FightType_Yabiao10]: {
    // An index without an entry yields undefined here and is refused like an entry with another
    // status.
    foes: (player, index) => (state(player).logs[index]?.status === Status_Success ? [FIGHTER] : refuse('unmet')),
    opponent: (player, index) => strangerOf(player, state(player).logs[index]!.roleId),
    prizes: (player, index) => spoils(state(player).logs[index]!.quality),
    fought: (player, index, won) => {
      // The changed status closes the entry to further fights. After a defeat it stays as it was,
      // so revenge can be tried again.
      if (won) state(player).logs[index]!.status = Status_Revenged;
      tellLogs(player);
    },
  },
};

export const handlers: Handlers = {
  StartYabiaoReq: (_message, player) => {
    const { own, counts } = state(player);
    // An arrived cart whose reward is not yet collected still has its endTime, so it blocks a new
    // start too.
    if (own.endTime || counts.escortCount >= globals.yabiao_max_count!) refuse('tries');
    const startTime = seconds();
    // The cart is replaced by a new object, so the local own still points to the old one; the
    // answer below therefore reads the state again. The quality is carried over unchanged.
    state(player).own = { ...own, startTime, endTime: startTime + LASTS, isAward: 0, multiple: isDoubleTime() ? 2 : 1 };
    counts.escortCount++;
    practise(player, 'escort');
    if (own.quality === qualities.at(-1)) counts.count++;
    // The timer is unreferenced so that a waiting robbery does not keep the Node process alive.
    setTimeout(() => beRobbed(player), ROBBED_AFTER * 1000).unref();
    tell(player);
    return { ...state(player).own, endTimeUtc: startTime + LASTS };
  },
  /** Each payment brings the next better cart. */
  RefreshYabiaoReq: (_message, player) => {
    const { own } = state(player);
    // The quality can change only before the start, and not beyond the last row of the table.
    if (own.endTime || own.quality === qualities.at(-1)) refuse('top');
    changeAmount(player, AttrType_Gold, -globals.yabiao_refresh_cost!);
    own.quality++;
    return own;
  },
  GetRecommendReq: (_message, player) => ({ infos: carts(player) }),
  YabiaoQuickReq: (_message, player) => {
    const { own } = state(player);
    // At rest endTime is 0, so this one comparison refuses both a missing cart and an arrived one.
    if (own.endTime < seconds()) refuse('unmet');
    changeAmount(player, AttrType_Gold, -globals.yabiao_quick_finish_cost!);
    // One second back counts as arrived in every check: the reward can be collected at once, and a
    // pending robbery finds the cart gone.
    own.endTime = seconds() - 1;
    tell(player);
    return { endTimeUtc: own.endTime, startTime: own.startTime };
  },
  YabiaoAwardReq: (_message, player) => {
    const { own, logs } = state(player);
    if (own.isAward || own.endTime > seconds()) refuse('unmet');
    // The log reaches back over earlier escorts, so only attacks since this cart's start are
    // counted.
    const robberies = logs.filter(({ logType, logTime }) => logType === Kind_Attacked && logTime >= own.startTime).length;
    // Robberies shrink only the items that also occur among the spoils of quality 1; the rest is
    // paid in full. If the share were 0.1, one robbery on a double escort would turn 50 of such an
    // item into 2 * 50 * 0.9 = 90.
    const left = 1 - globals.yabiao_lanjie_fail_reward_pro! * robberies;
    const robbable = spoils(1).map(([itemId]) => itemId);
    const rewards = column<Pair[]>('yabiao', own.quality, 'display_reward');
    gain(
      player,
      rewards.map(([itemId, count]): Pair => [itemId, Math.round(own.multiple * count * (robbable.includes(itemId) ? left : 1))]),
    );
    // Clearing endTime is what allows the next start, and isAward 1 refuses a second collection.
    state(player).own = { quality: 1, isAward: 1, startTime: 0, endTime: 0, multiple: 1 };
    tell(player);
    return { ...state(player).own, endTimeUtc: 0 };
  },
};

/*
 * Keeps for a role which marketing gifts are earned and which are taken, and pays them out once.
 * Requests that report a deed go through `done`, those that collect a gift through `take`.
 * Invitation gifts are checked against the friends of that moment and remembered by id. After a
 * change `tell` sends the whole state again.
 */
import { H5Activity_BangPhone, H5Activity_FirstShare, H5Activity_Follow, H5Activity_Weiduan } from '../../src/shop/marketing/activities';
import { gain } from '../common/server';
import { practise } from '../lilian/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number } from '../../sandbox/server/tables';

/**
 * `isDone` means earned, `isDraw` means collected; `take` asks for the first and sets the second.
 */
interface Gift {
  isDone: boolean;
  isDraw: boolean;
}
const untaken = (isDone = false): Gift => ({ isDone, isDraw: false });
/** Whoever else plays in this sandbox counts as a friend that the player has invited. */
function friendsOf(player: Player): { num: number; lv: number } {
  const others = [...player.state.accounts.values()].filter((account) => account !== player.account && account.roles.length);
  // Friends count by account, levels by role: one account with roles of level 30 and 50 gives
  // `num` 1 and `lv` 50. The leading 0 is the level when there are no friends, where `Math.max`
  // would otherwise give minus infinity.
  return { num: others.length, lv: Math.max(0, ...others.flatMap(({ roles }) => roles.map(({ lv }) => lv))) };
}
/**
 * The collection gift starts as earned, because no request here reports it. Sharing is the part
 * that `dawned` renews.
 */
const kept = perRole(() => ({
  follow: untaken(),
  /** How often the client has asked whether the player follows; the second time he does. */
  looks: 0,
  share: untaken(),
  collection: untaken(true),
  numIds: [] as number[],
  lvIds: [] as number[],
  platform: new Map([
    [H5Activity_BangPhone, untaken()],
    [H5Activity_Weiduan, untaken()],
    [H5Activity_FirstShare, untaken()],
  ]),
}));
/**
 * The keys have to match those of `platform`. For another type the gift is undefined, and `take`
 * refuses before it reads the table.
 */
const platformGifts: Readonly<Record<number, string>> = {
  [H5Activity_BangPhone]: 'h5_bang_phone_reward',
  [H5Activity_Weiduan]: 'h5_weiduan_reward',
  [H5Activity_FirstShare]: 'h5_first_share_reward',
};

function tell(player: Player): void {
  const { follow, share, collection, numIds, lvIds, platform } = kept(player);
  player.push('FollowGiftInfoNty', { isFollow: follow.isDone, isDraw: follow.isDraw });
  player.push('ShareGiftInfoNty', { isShare: share.isDone, isDraw: share.isDraw });
  player.push('CollectionGiftInfoNty', { isDraw: collection.isDraw });
  player.push('InviteInfoNty', friendsOf(player));
  player.push('InviteGiftListNty', { numIds, lvIds });
  player.push('H5ActivityNty', { infos: [...platform].map(([type, { isDone, isDraw }]) => ({ type, isFinish: isDone, isDraw })) });
}
/** Sharing is rewarded each day. */
export const dawned = (player: Player): void => void Object.assign(kept(player), { share: untaken() });
export const entered = tell;

function take(player: Player, gift: Gift | undefined, table: string): void {
  if (!gift?.isDone || gift.isDraw) refuse('unmet');
  // Marked before the payment, so a repeated request is refused.
  gift.isDraw = true;
  tell(player);
  gain(player, column(table, 1, 'reward'));
}
/**
 * An unknown gift changes nothing, but the client still gets the state. Reporting a deed again
 * doesn't make a collected gift available once more.
 */
function done(player: Player, gift: Gift | undefined): void {
  if (gift) gift.isDone = true;
  tell(player);
}
export const handlers: Handlers = {
  GetFollowGiftReq: (_, player) => take(player, kept(player).follow, 'h5_attend_gift_reward'),
  GetShareGiftReq: (_, player) => take(player, kept(player).share, 'h5_daily_share_reward'),
  GetCollectionGiftReq: (_, player) => take(player, kept(player).collection, 'h5_click_collection_reward'),
  ActivityShareReq: (_, player) => {
    done(player, kept(player).share);
    practise(player, 'share');
  },
  H5ActivityCompleteReq: ({ type }, player) => {
    if (type !== H5Activity_Follow) done(player, kept(player).platform.get(type));
    else if (++kept(player).looks > 1) done(player, kept(player).follow);
  },
  H5ActivityGetReq: ({ type }, player) => take(player, kept(player).platform.get(type), platformGifts[type]!),
  GetInviteGiftReq: ({ giftId, giftType }, player) => {
    // Type 1 asks for a number of friends, other types for the level of the highest one. With two
    // friends, a gift for three people is refused.
    const byNum = giftType === 1;
    const taken = byNum ? kept(player).numIds : kept(player).lvIds;
    const table = byNum ? 'h5_attend_gift_number_reward' : 'h5_attend_gift_lv_reward';
    const friends = friendsOf(player);
    const reached = byNum ? friends.num >= number(table, giftId, 'people_cnt') : friends.lv >= number(table, giftId, 'people_lv');
    if (!reached || taken.includes(giftId)) refuse('unmet');
    // `taken` is the stored list, so the id is remembered for the next request and for `tell`.
    taken.push(giftId);
    tell(player);
    gain(player, column(table, giftId, 'reward'));
  },
};

import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

export type Buddy = Messages['BuddyInfo'];

/** The lists of roles; 3 is none of them. */
export const Friend_Attention = 1;
export const Friend_Fans = 2;
export const Friend_Recommend = 4;
export const Friend_Black = 5;
/** How a role stands in a list that it belongs to. */
const isListed: Readonly<Record<number, (buddy: Buddy) => boolean>> = {
  [Friend_Attention]: ({ isAttention }) => isAttention,
  [Friend_Fans]: ({ isFans }) => isFans,
  [Friend_Black]: ({ isBlack }) => isBlack,
};

const empty = () => ({
  buddies: [] as Buddy[],
  recommended: [] as Buddy[],
  /** The roles that got a gift today, those whose gift was taken, and those whose gift still waits. */
  sent: [] as number[],
  received: [] as number[],
  waiting: [] as number[],
});
const includes = (ids: readonly number[], roleId: number): boolean => ids.some((id) => sameId(id, roleId));

/** Whom the player follows, who follows him, his blacklist, and the gifts between them. */
export class FriendMgr {
  static ins = singleState(() => new FriendMgr());
  /** The player follows so many roles at most. */
  static readonly MAX_ATTENTION = 50;
  static readonly MAX_SEND = 50;
  static readonly MAX_RECEIVE = 10;
  private fromServer = empty();

  clear(): void {
    this.fromServer = empty();
  }

  initBuddyInfo(buddies: readonly Buddy[]): void {
    this.fromServer.buddies = [...buddies];
  }
  /** Stores changed relations; each record is the whole relation as it is now. */
  updateBuddyInfo(changed: readonly Buddy[]): void {
    const others = this.fromServer.buddies.filter(({ id }) => !changed.some((one) => sameId(one.id, id)));
    this.fromServer.buddies = [...others, ...changed];
  }
  initRecommendBuddyInfo(recommended: readonly Buddy[]): void {
    this.fromServer.recommended = [...recommended];
  }
  updateRecommendBuddyInfo(changed: readonly Buddy[]): void {
    const { recommended } = this.fromServer;
    this.fromServer.recommended = recommended.map((buddy) => changed.find(({ id }) => sameId(id, buddy.id)) ?? buddy);
  }
  getAllBuddyInfo(friendType: number): Buddy[] {
    return this.fromServer.buddies.filter((buddy) => isListed[friendType]?.(buddy));
  }
  getRecommendBuddyInfo = (): readonly Buddy[] => this.fromServer.recommended;
  getEachBuddyCount = (): number => this.fromServer.buddies.filter(({ isAttention, isFans }) => isAttention && isFans).length;
  /** The two roles follow each other. */
  isEachAttention = (roleId: number): boolean => this.is(roleId, ({ isAttention, isFans }) => isAttention && isFans);
  isInAttentionInfo = (roleId: number): boolean => this.is(roleId, ({ isAttention }) => isAttention);
  isInBlacklistInfo = (roleId: number): boolean => this.is(roleId, ({ isBlack }) => isBlack);
  private is = (roleId: number, test: (buddy: Buddy) => boolean): boolean =>
    this.fromServer.buddies.some((buddy) => sameId(buddy.id, roleId) && test(buddy));

  initSendList(ids: readonly number[]): void {
    this.fromServer.sent = [...ids];
  }
  updateSendList(id: number): void {
    if (!this.isInSendList(id)) this.fromServer.sent.push(id);
  }
  getSendList = (): readonly number[] => this.fromServer.sent;
  /** Whether the role got its gift today. */
  isInSendList = (roleId: number): boolean => includes(this.fromServer.sent, roleId);
  getSendCount = (): number => this.fromServer.sent.length;

  initReceiveList(ids: readonly number[]): void {
    this.fromServer.received = [...ids];
  }
  /** A gift was taken, so it no longer waits. */
  updateReceiveList(id: number): void {
    if (!includes(this.fromServer.received, id)) this.fromServer.received.push(id);
    this.fromServer.waiting = this.fromServer.waiting.filter((one) => !sameId(one, id));
  }
  getReceiveList = (): readonly number[] => this.fromServer.received;
  getReceiveCount = (): number => this.fromServer.received.length;

  initReceiveQueue(ids: readonly number[]): void {
    this.fromServer.waiting = [...ids];
  }
  updateReceiveQueue(id: number): void {
    if (!includes(this.fromServer.waiting, id)) this.fromServer.waiting.push(id);
  }
  getReceiveQueues = (): readonly number[] => this.fromServer.waiting;
  /** A follower's gift waits, and may still be taken today. */
  canReceive = (roleId: number): boolean => this.getReceiveCount() < FriendMgr.MAX_RECEIVE && includes(this.fromServer.waiting, roleId);
}

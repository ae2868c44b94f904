import { singleState } from '../../platform/single';

/** Friends, followed roles and the blacklist. pending: all */
export class FriendMgr {
  static ins = singleState(() => new FriendMgr());
  /** A list by its kind: 1 friends, 5 the blacklist. */
  getAllBuddyInfo(_kind: number): { id: number }[] {
    return [];
  }
  getSendList(): number[] {
    return [];
  }
  /** Whether the role got its friendship point today. */
  isInSendList(_roleId: number): boolean {
    return false;
  }
  isInAttentionInfo(_roleId: number): boolean {
    return false;
  }
  /** Both follow each other. */
  isEachAttention(_roleId: number): boolean {
    return false;
  }
  isInBlacklistInfo(_roleId: number): boolean {
    return false;
  }
  clear(): void {}
}

import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** Sworn brothers. pending: nearly all */
export class JieBaiMgr {
  static ins = singleState(() => new JieBaiMgr());
  /** Whether a title is the one of the role's own group. */
  isSameToJieBaiByTitleId(_titleId: number): boolean {
    return false;
  }
  /** Role id to friendliness. */
  getFriendlinessInfo(): Messages['CommonKV1'][] {
    return [];
  }
  /** Of the common house, waiting to be collected. */
  getTotalExp(): number {
    return 0;
  }
  /** Invitations from others. */
  getInviteInfoList(): readonly unknown[] {
    return [];
  }
  /** The ceremony that waits for the role’s answer. */
  getFormalJieBaiInfo(): { grade: number; cost: number } | null {
    return null;
  }
  clearFormalJieBaiInfo(): void {}
  /** Who takes part in it. */
  getInviteInfo(): readonly unknown[] {
    return [];
  }
  /** Who began it. */
  getFaQiPersonRoleId(): number {
    return 0;
  }
  getTitleHeadId(): number {
    return 0;
  }
  getTitleFootId(): number {
    return 0;
  }
  clear(): void {}
}

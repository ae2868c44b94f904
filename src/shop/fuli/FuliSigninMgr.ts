/*
 * Holds the latest sign-in message whole; init replaces it rather than merging.
 */
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** What the role has signed in for, by kind of sign-in. */
export class FuliSigninMgr {
  static ins = singleState(() => new FuliSigninMgr());
  private record?: Messages['WelfareSignInInfoNty'];

  init(record: Messages['WelfareSignInInfoNty']): void {
    this.record = record;
  }
  clear(): void {
    this.record = undefined;
  }
  hasRewardDraw(type: number): boolean {
    // A type that isn't listed, or no message yet, counts as not taken.
    return !!this.record?.rewardData.find(({ ck }) => ck === type)?.cv;
  }
  getSignInDays(): number {
    return this.record?.signInDays ?? 0;
  }
}

/*
 * Holds the counts of what can still be bought back, by activity, and one preference in the
 * device's store. The list lives in memory until it is replaced or cleared; the preference is not
 * touched by clear.
 */
import type { Messages } from '../../../ids/messages';
import { outside } from '../../../platform/outside';
import { singleState } from '../../../platform/single';

type Count = Messages['CommonKV1'];
const POP_KEY = 'LilianRtrvIsPopFlag';

/** Activities of the day before that can be bought back. */
export class LilianRetrieveMgr {
  static ins = singleState(() => new LilianRetrieveMgr());
  private findBack: readonly Count[] = [];

  clear(): void {
    this.findBack = [];
  }
  initFindBackData(list: readonly Count[]): void {
    // The new list takes the place of the old one whole; activities absent from it no longer
    // count.
    this.findBack = list;
  }
  getFindBackActiveData(): { id: number; count: number }[] {
    return this.findBack.map(({ ck, cv }) => ({ id: ck, count: cv }));
  }
  getFindBackActiveIds(): number[] {
    return this.findBack.map(({ ck }) => ck);
  }
  getFindBackActiveCount(activityId: number): number {
    // An activity that is not listed has 0 times left.
    return this.findBack.find(({ ck }) => ck === activityId)?.cv ?? 0;
  }

  /** Practice points are bought without a question; kept on the device. */
  getIsPopFlag(): boolean {
    // Only the stored text 'true' counts, so the flag is off until it is first set.
    return outside.store.get(POP_KEY) === 'true';
  }
  setIsPopFlag(flag: boolean): void {
    outside.store.set(POP_KEY, String(flag));
  }
}

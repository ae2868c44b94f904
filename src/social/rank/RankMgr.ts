import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';

type RankDatas = NonNullable<Messages['RankDatasNty']['rankDatas']>;

/** The rank lists. pending: all but their rows */
export class RankMgr {
  static ins = singlePerLogin(() => new RankMgr());
  /** By type; each holds the places that were asked for last. */
  private readonly lists = new Map<number, RankDatas>();

  update_1min(_dt: number): void {}
  /** The role's own place by fighting capacity. */
  reqRoleFcRankInfo(): void {}
  initRankDatas(rankType: number, datas: RankDatas): void {
    this.lists.set(rankType, datas);
  }
  /** The best first; the list is the caller's. */
  getRankMetadata(rankType: number): RankDatas['rankMetaDatas'] {
    return (this.lists.get(rankType)?.rankMetaDatas ?? []).toSorted((a, b) => a.rank - b.rank);
  }
}

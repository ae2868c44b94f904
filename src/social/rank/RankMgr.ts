import { BaseParam } from '../../boot/BaseParam';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { Messages } from '../../ids/messages';
import { NetMsg_RANK_GetRankInfo } from '../../ids/netMessages';
import { RankType_Fc } from '../../ids/rankTypes';
import { singleState } from '../../platform/single';
import { SceneUtil } from '../../world/scene/SceneUtil';

type RankDatas = NonNullable<Messages['RankDatasNty']['rankDatas']>;
export type RankRow = RankDatas['rankMetaDatas'][number];

const ofRole = () => ({
  places: new Map<number, Messages['GetRankInfoRes']>(),
  isWorship: false,
  top3: null as Messages['Top3LoginedInfoNty'] | null,
});

/** The server's rankings by type, as they were asked for last, and the role's own places. */
export class RankMgr {
  static ins = singleState(() => new RankMgr());
  /** The rankings: each holds the places that were asked for last, which are the same for every role. */
  private readonly lists = new Map<number, RankDatas>();
  private own = ofRole();

  clear(): void {
    this.own = ofRole();
  }
  update_1min(_dt: number): void {
    if (SceneUtil.isInMainScene() && BaseParam.ENTER_MAIN_SCENE) this.reqRoleFcRankInfo();
  }
  /** The role's own place by fighting capacity, which events ask for. */
  reqRoleFcRankInfo(): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_RANK_GetRankInfo, { rankType: RankType_Fc });
  }

  initRankDatas(rankType: number, datas: RankDatas): void {
    this.lists.set(rankType, datas);
  }
  getRankDatas = (rankType: number): RankDatas | undefined => this.lists.get(rankType);
  /** The best first; the list is the caller's. */
  getRankMetadata(rankType: number): RankRow[] {
    return (this.lists.get(rankType)?.rankMetaDatas ?? []).toSorted((a, b) => a.rank - b.rank);
  }
  getUserInfo1st = (rankType: number): Messages['UserInfo'] | null => this.lists.get(rankType)?.userInfo1st ?? null;
  /** The look of what the first place is ranked by, 0 for none. */
  getCfgId = (rankType: number): number => this.lists.get(rankType)?.cfgId ?? 0;

  initSelfRankInfo(place: Messages['GetRankInfoRes']): void {
    this.own.places.set(place.rankType, place);
  }
  /** The role's place in a ranking, 0 for none. */
  getSelfRank = (rankType: number): number => this.own.places.get(rankType)?.rankValue ?? 0;
  /** The number by which the role is ranked. */
  getSelfParam1 = (rankType: number): number => this.own.places.get(rankType)?.param1 ?? 0;

  setIsWorship(isWorship: boolean): void {
    this.own.isWorship = isWorship;
  }
  getIsWorship = (): boolean => this.own.isWorship;

  /** Stores that one of the three strongest has come online. */
  initTop3Info(top3: Messages['Top3LoginedInfoNty']): void {
    this.own.top3 = top3;
  }
  getTop3UserInfo = (): Messages['UserInfo'] | null => this.own.top3?.info ?? null;
  getTop3Rank = (): number => this.own.top3?.rank ?? 0;
  resetTop3UserInfo(): void {
    this.own.top3 = null;
  }
}

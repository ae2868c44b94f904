import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { NationalRankMgr } from '../../base/NationalRankMgr';

type Ranking = Messages['WonderfulViewTreasureRankRes'];

/** The race of the xiyou treasure. pending: its activity and its page */
export class TreasureRankMgr extends NationalRankMgr {
  static ins = singleState(() => new TreasureRankMgr());

  initSelfRankInfo(ranks: Ranking['ranks'], myRank: number, myScore: number, firstUserInfo: Ranking['userInfo1st']): void {
    const rows = ranks.map((row) => ({ ...row, roleId: 0 }));
    this.setRankInfo(rows, myRank, myScore, 0, firstUserInfo ?? SN.PBMSG('UserInfo'));
  }
}

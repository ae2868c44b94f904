/*
 * Sets up the shared ranking list for this event: it names the request, the push that answers it,
 * and how the message becomes rows.
 */
import { RankListUI } from '../../../common/rank/RankListUI';
import { CommonRankItem_IR } from '../../../common/record/CommonRankItem_IR';
import { NetMsg_HJXB_KFHuanjingRank, NetMsg_HJXB_onKFHuanjingRankNty } from '../../../ids/netMessages';
import { MAX_RANK } from './HJXBUtil';

/** Who earned most points in the HJXB event. */
export class HJXBScoreRankUI extends RankListUI {
  readonly pskinName = 'hjxbScoreRankUISkin';

  protected override initCommon(): void {
    super.initCommon();
    this.showRanking({
      ask: NetMsg_HJXB_KFHuanjingRank,
      params: { isHurt: false },
      push: NetMsg_HJXB_onKFHuanjingRankNty,
      // The message calls the value hurt, but the list shows it as the score; the own entry below
      // does likewise.
      rows: ({ ranks }) => ranks.map(({ roleId, rank, name, hurt }) => ({ id: roleId, rank, name, score: hurt })),
      own: ({ myRank, myHurt }) => [myRank, myHurt],
      place: { to: MAX_RANK },
      ir: CommonRankItem_IR,
      irsn: 'hjxb_rank_item',
    });
  }
}

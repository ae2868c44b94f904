import { RankListUI } from '../../../common/rank/RankListUI';
import { CommonRankItem_IR } from '../../../common/record/CommonRankItem_IR';
import { NetMsg_BLCX_Rank } from '../../../ids/netMessages';

const MAX_RANK = 200;

/** Who earned most points in the siege. */
export class BLCXRankUI extends RankListUI {
  readonly pskinName = 'blcxRankUISkin';

  protected override initCommon(): void {
    super.initCommon();
    this.showRanking({
      ask: NetMsg_BLCX_Rank,
      rows: ({ ranks }) => ranks.map(({ roleId, rank, name, score }) => ({ id: roleId, rank, name, score })),
      own: ({ myRank, myScore }) => [myRank, myScore],
      place: { to: MAX_RANK },
      ir: CommonRankItem_IR,
      irsn: 'common_rank_item',
    });
  }
}

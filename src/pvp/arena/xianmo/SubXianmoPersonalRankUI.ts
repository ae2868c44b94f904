/*
 * Shows the ranking of single players by points, on top of the list that RankListUI provides. The
 * page only describes its ranking: the message to ask, how the reply becomes rows, and where the
 * own place and score are found in it.
 */
import { fillRole } from '../../../common/rank/person';
import { RankListUI } from '../../../common/rank/RankListUI';
import { CommonRankItem_IR } from '../../../common/record/CommonRankItem_IR';
import { MAX_RANK } from '../../../common/uiValues';
import { NetMsg_XIANMO_FairyDevilFightRankData } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';

/** Who earned most points. */
export class SubXianmoPersonalRankUI extends RankListUI {
  readonly pskinName = 'subXianmoPersonalRankUISkin';

  protected override initCommon(): void {
    super.initCommon();
    this.showRanking({
      ask: NetMsg_XIANMO_FairyDevilFightRankData,
      // The row type of XianmoRankItem_IR expects the role under id, so roleId is renamed here.
      rows: ({ ranks }) => ranks.map(({ roleId, rank, name, fc, score }) => ({ id: roleId, rank, name, fc, score })),
      own: ({ myRank, myScore }) => [myRank, myScore],
      place: { to: MAX_RANK },
      ir: XianmoRankItem_IR,
      irsn: 'xianmo_rank_item01',
    });
  }
}

export class XianmoRankItem_IR extends CommonRankItem_IR<{ id: number; rank: number; name: string; fc: number; score: number }> {
  declare fcLabel: Label;

  override dataChanged(): void {
    super.dataChanged();
    // Only fcLabel is handed over, so fillRole can't touch the other labels of the row.
    fillRole({ fcLabel: this.fcLabel }, this.data);
  }
}

import { SN } from '../../boot/SN';
import { ordinal, paintPlace } from '../../common/rank/place';
import { RankListUI } from '../../common/rank/RankListUI';
import { RankUtil } from '../../common/rank/RankUtil';
import { getShortFcValueStr, getValueStr } from '../../common/uiFormat';
import { NetMsg_RANK_GetRankInfo, NetMsg_RANK_RankInfo } from '../../ids/netMessages';
import * as Rank from '../../ids/rankTypes';
import { ArrayCollection, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { RankMgr, type RankRow } from './RankMgr';

const LISTED = 50;

/** One ranking of the dungeons: who has come how far. */
export class DungeonRankUI extends RankListUI<{ rankType: number; param1?: number }> {
  readonly pskinName = 'dungeonRankUISkin';
  declare titleLabel: Label;
  declare selfRankLabel: Label;
  private readonly rows = new ArrayCollection<DungeonRow>();

  protected override initCommon(): void {
    super.initCommon();
    const { rankType, param1 } = this.data;
    this.titleLabel.text = RankUtil.rankType2Name(rankType);
    this.selfRankLabel.text = '';
    this.bindList(this.rankScroller, { dp: this.rows, ir: DungeonRankItem_IR, irsn: 'dungeonrank_item01' });
    this.requestMsg(NetMsg_RANK_RankInfo, { rankType, param1, startIndex: 1, endIndex: LISTED }, () => {
      this.rows.source = RankMgr.ins()
        .getRankMetadata(rankType)
        .map((metadata) => ({ rankType, metadata }));
    });
    this.requestMsg(NetMsg_RANK_GetRankInfo, { rankType, param1 }, ({ rankValue }) => {
      this.selfRankLabel.text = RankUtil.isOutOfRank(rankValue) ? SN.GS('rank_out_of_rank') : ordinal(rankValue);
    });
  }
}

interface DungeonRow {
  rankType: number;
  metadata: RankRow;
}
const progress: Readonly<Record<number, ((value: number) => string) | undefined>> = {
  [Rank.RankType_Guanqia]: (stages) => stages + SN.GS('guan'),
  [Rank.RankType_Liudaolunhui]: (stages) => stages + SN.GS('guan'),
  [Rank.RankType_XiaoLeiYinSi]: (layer) => SN.GS('layer_num').replace('NUM', String(layer)),
};

export class DungeonRankItem_IR extends ItemRenderer<DungeonRow> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare valueLabel: Label;

  override dataChanged(): void {
    const { rankType, metadata } = this.data;
    paintPlace(this, metadata.rank);
    this.nameLabel.text = metadata.name;
    this.fcLabel.text = getShortFcValueStr(metadata.param3);
    this.valueLabel.text = (progress[rankType] ?? getValueStr)(metadata.param1);
  }
}

/*
 * Lists the first fifty places of one ranking and writes the player's own place in a label. On
 * opening, the labels and the list are set up before two separate requests go out, one for the
 * rows and one for the own place. Neither callback reads its reply: both fetch the data from
 * `RankMgr` under the rank type the panel was opened with.
 */
import { SN } from '../../boot/SN';
import { NetMsg_RANK_GetRankInfo, NetMsg_RANK_RankInfo } from '../../ids/netMessages';
import { RankType_ChangePro, RankType_Faxiang, RankType_FaxiangXunbao } from '../../ids/rankTypes';
import { ArrayCollection, type Label } from '../../platform/ui/controls';
import { RankMgr } from '../../social/rank/RankMgr';
import { type DetailedPlace, type DetailedRow, MinggeDetailedItem_IR } from './MinggeDetailedItem_IR';
import { ordinal } from './place';
import { RankBetterCfg } from './RankBetterCfg';
import { RankListUI, withVacant } from './RankListUI';
import { RankUtil } from './RankUtil';

/**
 * The empty `param1` is what makes the row renderer show the requirement; a 0 would be written as
 * a reached value.
 */
const vacant = (rank: number): DetailedPlace => ({ rank, name: '', param1: '' });
/** The last place that is listed. */
const LISTED = 50;

interface Detailed {
  rankType: number;
  activityId?: number;
  /** What the values are, for panels that have a place for it. */
  typeDesc?: string;
}

/** The whole ranking of an activity, with the own place. Its subclasses get their places elsewhere. */
export class MinggeRankDetailedUI extends RankListUI<Detailed> {
  readonly pskinName: string = 'minggeRankDetailedUISkin';
  declare selfRankLabel: Label;
  /** What the values are. */
  declare paramLabel: Label;
  /** Of the ranking by changed professions. */
  declare changeProLabel?: Label;
  /**
   * Read while the instance is being constructed, so `data` must already be set by the base
   * constructor.
   */
  protected readonly rankType = this.data.rankType;
  protected readonly rows = new ArrayCollection<DetailedRow>();

  protected override initCommon(): void {
    super.initCommon();
    this.initSelfGrp();
    this.initRankScroller();
    this.reqRankInfo();
    this.reqSelfRankInfo();
  }
  protected initSelfGrp(): void {
    this.selfRankLabel.text = '';
    if (this.rankType === RankType_FaxiangXunbao) this.paramLabel.text = SN.GS('cishu');
    if (this.rankType === RankType_Faxiang) this.paramLabel.text = RankBetterCfg.ins().getTypeName(RankType_Faxiang);
    if (this.changeProLabel) this.changeProLabel.visible = this.rankType === RankType_ChangePro;
  }
  protected initRankScroller(): void {
    this.bindList(this.rankScroller, { dp: this.rows, ir: MinggeDetailedItem_IR, irsn: 'uprankrank_item01' });
  }
  protected reqRankInfo(): void {
    const { rankType } = this;
    this.requestMsg(NetMsg_RANK_RankInfo, { rankType, startIndex: 1, endIndex: LISTED }, () => {
      this.rows.source = this.fmtArr(RankMgr.ins().getRankMetadata(rankType));
    });
  }
  protected reqSelfRankInfo(): void {
    this.requestMsg(NetMsg_RANK_GetRankInfo, { rankType: this.rankType }, () => this.refreshSelfGrp());
  }
  /** The first three places are listed in any case. */
  protected fmtArr(places: readonly DetailedPlace[]): DetailedRow[] {
    const { rankType } = this;
    // Places 2 and 5 become 1 (vacant), 2, 3 (vacant), 5; a gap at 4 is not filled. Each row
    // carries the rank type because the renderer looks up the requirement by it.
    return withVacant(places, 3, vacant).map((metadata) => ({ rankType, metadata }));
  }
  protected refreshSelfGrp(): void {
    const place = RankMgr.ins().getSelfRank(this.rankType);
    // Only a missing place or one below 1 counts as unranked, so 60 is still written out although
    // the list ends at 50.
    this.selfRankLabel.text = RankUtil.isOutOfRank(place) ? SN.GS('rank_out_of_rank') : ordinal(place);
  }
}

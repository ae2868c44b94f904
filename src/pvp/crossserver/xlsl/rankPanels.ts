import { SN } from '../../../boot/SN';
import { CommonRankItem_IR } from '../../../common/record/CommonRankItem_IR';
import { RankListUI } from '../../../common/rank/RankListUI';
import * as UIUtil from '../../../common/UIUtil';
import type { Messages } from '../../../ids/messages';
import { NetMsg_XLSL_onKFXiuluoRankNty, NetMsg_XLSL_ViewKFXiuluoRank } from '../../../ids/netMessages';
import type { Image, ItemRenderer, Label } from '../../../platform/ui/controls';
import { LAST_PLACE, RankType_BossHurt, RankType_Group, RankType_LastMatch } from './rankTypes';
import { XLSLUtil } from './XLSLUtil';

type Ranking = Messages['KFXiuluoRankNty'];
interface RankRow {
  id: number;
  rank: number;
  name: string;
  score: number;
  /** The chests that the role has brought home. */
  boxNum: number;
}
const toRow = ({ roleId, rank, name, hurt, chest }: Ranking['ranks'][number]): RankRow => ({ id: roleId, rank, name, score: hurt, boxNum: chest });

/** The rankings arrive by a push that they share; each panel takes its own. */
abstract class XLSLRankUI<Data = void> extends RankListUI<Data> {
  protected showType(rankType: number, ir: new () => ItemRenderer<RankRow> = CommonRankItem_IR<RankRow>, irsn = 'common_rank_item'): void {
    this.showRanking({
      ask: NetMsg_XLSL_ViewKFXiuluoRank,
      params: { rankType },
      push: NetMsg_XLSL_onKFXiuluoRankNty,
      accepts: (ranking) => ranking.rankType === rankType,
      rows: ({ ranks }) => ranks.map(toRow),
      own: ({ myRank, myHurt }) => [myRank, myHurt],
      place: { to: LAST_PLACE },
      ir,
      irsn,
    });
  }
}

/** Who has hurt the boss most. */
export class XLSLHurtRankUI extends XLSLRankUI {
  readonly pskinName = 'xlslHurtRankUISkin';

  protected override initCommon(): void {
    super.initCommon();
    this.showType(RankType_BossHurt);
  }
}

/** The last match, or the scores of the running one. */
export class XLSLScoreRankUI extends XLSLRankUI<{ rankType: number }> {
  readonly pskinName = 'xlslScoreRankUISkin';
  declare titleLabel?: Label;

  protected override initCommon(): void {
    super.initCommon();
    const { rankType } = this.data;
    if (this.titleLabel) this.titleLabel.text = UIUtil.getTitleStr(rankType === RankType_LastMatch ? 'shangchangzhankuang' : 'jifenpaiming');
    this.showType(rankType, XLSLScoreRankItem_IR, 'xlsl_score_rank_item');
  }
}
/** With the chests that the role has won. */
export class XLSLScoreRankItem_IR extends CommonRankItem_IR<RankRow> {
  declare boxImg: Image;
  declare boxLabel: Label;

  override dataChanged(): void {
    super.dataChanged();
    const { boxNum } = this.data;
    this.boxImg.visible = this.boxLabel.visible = boxNum > 0;
    this.boxLabel.text = boxNum > 0 ? `X${boxNum}` : '';
  }
}

/** The role's own group, a tab of the event's panel. */
export class SubXLSLGroupRankUI extends XLSLRankUI {
  readonly pskinName = 'subXLSLGroupRankUISkin';
  declare groupLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    this.addNetMsgHdlr(NetMsg_XLSL_onKFXiuluoRankNty, (ranking) => ranking.rankType === RankType_Group && this.showGroup(ranking));
    this.showType(RankType_Group);
  }
  private showGroup({ groupId }: Ranking): void {
    this.groupLabel.text = groupId ? XLSLUtil.getGroupIdStr(groupId) + SN.GS('xlsl_group') : '';
  }
}

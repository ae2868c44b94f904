/*
 * Lists the players by points, with the role's own place and score beside them. The shared ranking
 * panel sends the request and fills the list; this class tells it how to read the reply and which
 * renderer draws a row. A button leads on to the rewards for the places.
 */
import { SN } from '../../../boot/SN';
import { paintPlace } from '../../../common/rank/place';
import { RankListUI } from '../../../common/rank/RankListUI';
import { NetMsg_KUAFUFIGHT_ViewKFHegemonyRank } from '../../../ids/netMessages';
import { Panel_KuafuFightRewardViewUI } from '../../../ids/panels';
import { type Button, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';

/**
 * The last place that is shown as a number: 200 reads "200", 201 reads as not listed.
 */
const MAX_RANK = 200;

/** Who earned most points in the cross-server fight. */
export class KuafuFightRankUI extends RankListUI<{ tabType?: number } | void> {
  readonly pskinName = 'kuafuFightRankUISkin';
  declare nameTitleLabel: Label;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  declare personalBtn: Button;
  declare rewardBtn: Button;

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.rewardBtn, Panel_KuafuFightRewardViewUI);
    this.personalBtn.enabled = false; // the only ranking, so always the selected one
    this.nameTitleLabel.text = SN.GS('mingzi');
    // Keeps the own place and score blank until the reply has come.
    this.showOwn('', '');
    this.showRanking({
      ask: NetMsg_KUAFUFIGHT_ViewKFHegemonyRank,
      // The reply calls the player `roleId`, while the rows of the list carry it as `id`.
      rows: ({ ranks }) => ranks.map(({ roleId, rank, name, score }) => ({ id: roleId, rank, name, score })),
      own: ({ myRank, myScore }) => [myRank, myScore],
      place: { to: MAX_RANK },
      ir: KuafuFightRankItem_IR,
      irsn: 'kuafufight_rank_item',
    });
  }
}

export class KuafuFightRankItem_IR extends ItemRenderer<{ id: number; rank: number; name: string; score: number }> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { rank, name, score } = this.data;
    paintPlace({ bgImg: this.bgImg, rankLabel: this.rankLabel, nameLabel: this.nameLabel }, rank);
    this.nameLabel.text = name;
    this.scoreLabel.text = String(score);
  }
}

/*
 * Shows the damage ranking of one boss, whose id the opener passes as the panel's data. The panel
 * only describes the list to its base: which message to ask, which part of the reply makes the
 * rows and which the player's own line. The row class then writes one entry into its labels.
 */
import { SN } from '../../../boot/SN';
import { paintPlace } from '../../../common/rank/place';
import { RankListUI } from '../../../common/rank/RankListUI';
import { getShortFcValueStr, getValueStr } from '../../../common/uiFormat';
import type { Messages } from '../../../ids/messages';
import { NetMsg_HEFUBOSS_ViewHefuBossRank } from '../../../ids/netMessages';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';

export class HefuBossRankItem_IR extends ItemRenderer<Messages['ViewHefuBossRankRes']['rankList'][number]> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare valueLabel: Label;

  /**
   * A renderer may be given another entry later, so each label is written anew.
   */
  override dataChanged(): void {
    const { rank, name, fc, score } = this.data;
    paintPlace(this, rank);
    this.nameLabel.text = name;
    this.fcLabel.text = getShortFcValueStr(fc);
    this.valueLabel.text = getValueStr(score);
  }
}

/** Who has hurt a boss most. */
export class HefuBossRankUI extends RankListUI<{ bossId: number }> {
  readonly pskinName = 'hefuBossRankUISkin';

  protected override initCommon(): void {
    super.initCommon();
    // The boss id is read once, here, so the ranking stays with the boss for which the panel was
    // opened.
    this.showRanking({
      ask: NetMsg_HEFUBOSS_ViewHefuBossRank,
      params: { bossId: this.data.bossId },
      rows: ({ rankList }) => rankList,
      own: ({ myRank, myScore }) => [myRank, SN.GS('my_hurt') + myScore],
      place: { to: Infinity, ordinal: true },
      ir: HefuBossRankItem_IR,
      irsn: 'dungeonrank_item01',
    });
  }
}

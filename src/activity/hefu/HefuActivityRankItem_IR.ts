/*
 * Draws one row of a ranking: the place, the name, and a last column that holds either the score
 * or what the place asks for. Each time the row gets data, dataChanged fills all three, with
 * getCount choosing the text of the last column and isLink its look. Only a row of the score
 * ranking with a score is a link, and a tap on it opens the breakdown for that row's roleId.
 */
import { PanelRow } from '../../app/PanelRow';
import { openPanel } from '../../common/openPanel';
import { paintPlace } from '../../common/rank/place';
import { RankBetterCfg } from '../../common/rank/RankBetterCfg';
import * as Activity from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { Panel_HefuActivityRankTipUI } from '../../ids/panels';
import type { Image, Label } from '../../platform/ui/controls';
import { HefuActivityUtil } from './HefuActivityUtil';
import { nameWithServer } from './rankItems';

interface Entry {
  metadata: Messages['ActivityRankRow'];
  activityId: number;
}
const COUNT_COLOR = 0xdc6f05;
const LINK_COLOR = 0x0b9f00;
const crossServer: readonly number[] = [
  Activity.Activity_HefuLianyaoRank,
  Activity.Activity_FestivalRechargeRank,
  Activity.Activity_WonderfulStrongestFaxiangRank,
];
/** Their rows tell what the places ask for, not what the players have. */
const secret: readonly number[] = [
  Activity.Activity_HefuLianyaoRank,
  Activity.Activity_FestivalRechargeRank,
  Activity.Activity_FestivalConsumeRank,
  Activity.Activity_WonderfulConsumeRank,
];
/** The last place of the recharge ranking that tells what it asks for; the others say nothing. */
const TOLD = 3;

/** A player in the ranking of an activity. */
export class HefuActivityRankItem_IR extends PanelRow<Entry> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;

  protected override onUIComplete(): void {
    // The tap is bound once while the row's data can change, so isLink is asked at the time of the
    // tap.
    this.bindTap(this.scoreLabel, () => this.isLink && openPanel(Panel_HefuActivityRankTipUI, { roleId: this.data.metadata.roleId }), false);
  }
  /** The row leads to what the score is made of. */
  private get isLink(): boolean {
    return this.data.activityId === Activity.Activity_HefuScoreRank && !!this.data.metadata.score;
  }
  override dataChanged(): void {
    const { metadata, activityId } = this.data;
    paintPlace(this, metadata.rank);
    const name = crossServer.includes(activityId) ? nameWithServer(metadata) : metadata.name;
    // An empty name, too, falls back to the text of RankBetterCfg.
    this.nameLabel.text = name || RankBetterCfg.ins().getName();
    this.scoreLabel.text = this.getCount();
    this.scoreLabel.textColor = this.isLink ? LINK_COLOR : COUNT_COLOR;
    this.scoreLabel.underline = this.isLink;
  }
  private getCount(): string {
    const { metadata, activityId } = this.data;
    const { score, rank } = metadata;
    // With a score, place 3 of the recharge ranking goes on to its condition and place 4 stays
    // blank. A row without a score passes this line at any place and tells its condition.
    if (score && activityId === Activity.Activity_HefuRechargeRank && rank > TOLD) return '';
    // A score of 0 counts as none, so the row shows the condition instead of "0".
    const tellsNeed = !score || activityId === Activity.Activity_HefuRechargeRank || secret.includes(activityId);
    return tellsNeed ? HefuActivityUtil.getRankTop3CondStr(activityId, rank) : String(score);
  }
}

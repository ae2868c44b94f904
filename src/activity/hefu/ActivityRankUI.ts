/*
 * Shows the ranking of one activity in a panel. The activity id picks an entry of `rankings`,
 * whose functions ask for the data and read the rows and the player's own place, while
 * `RankListUI` is given these to show.
 */
import type { Messages } from '../../ids/messages';
import { RankListUI, withVacant } from '../../common/rank/RankListUI';
import type { Label } from '../../platform/ui/controls';
import { ActivityListCfg } from '../base/ActivityListCfg';
import { HefuActivityRankItem_IR } from './HefuActivityRankItem_IR';
import { PLACES, rankings } from './rankings';

/** Places that are shown although nobody holds them. */
const OFFERED = 3;
/**
 * Only the place is filled in; the empty name and the zeros mark that nobody holds it.
 */
const vacant = (rank: number): Messages['ActivityRankRow'] => ({ rank, name: '', serverId: 0, fc: 0, score: 0, param1: 0, roleId: 0 });

/** The whole ranking of an activity. */
export class ActivityRankUI extends RankListUI<{ activityId: number }> {
  declare titleLabel: Label;
  readonly pskinName = 'activityRankUISkin';

  protected override initCommon(): void {
    super.initCommon();
    const { activityId } = this.data;
    this.titleLabel.text = ActivityListCfg.ins().getActivityName(activityId);
    const ranking = rankings[activityId];
    // The title is set by now, so an activity without an entry opens with its name, and no ranking
    // is asked for.
    if (!ranking) return;
    this.showRanking({
      ask: ranking.ask,
      params: { activityId },
      // With a single player ranked, places 2 and 3 are still shown, as vacant. The activity id
      // goes along with the row for the renderer.
      rows: () => withVacant(ranking.rows(activityId), OFFERED, vacant).map((metadata) => ({ metadata, activityId })),
      own: () => ranking.own(activityId),
      place: { to: PLACES, ordinal: true },
      ir: HefuActivityRankItem_IR,
      irsn: 'rankRowSkin',
    });
  }
}

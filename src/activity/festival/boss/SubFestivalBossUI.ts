/*
 * Fills the shared page for activity bosses with those of a festival. The page's `event` follows
 * the activity of its tab, while the rows use `festivalBosses`, which looks up the running
 * activity. Requests for the bosses, the player's own place and the head of the ranking end in
 * `refresh`, `showSelf` and `showFirst`.
 */
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { RankUtil } from '../../../common/rank/RankUtil';
import { RewardType_FestivalBoss } from '../../../common/reward/rewardKinds';
import { Activity_FestivalBoss } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { RankType_FestivalBoss } from '../../../ids/rankTypes';
import type { Label } from '../../../platform/ui/controls';
import { RankMgr } from '../../../social/rank/RankMgr';
import { act } from '../../base/act';
import { ActivityBossItem_IR } from '../../base/boss/ActivityBossItem_IR';
import { ActivityBossUI } from '../../base/boss/ActivityBossUI';
import { FestivalActivityUtil } from '../FestivalActivityUtil';
import { bossesOf, festivalBosses } from './festivalBosses';

const rankType = RankType_FestivalBoss;

export class FestivalBossItem_IR extends ActivityBossItem_IR {
  declare typeNameLabel?: Label;
  protected readonly event = festivalBosses;

  override dataChanged(): void {
    super.dataChanged();
    if (this.typeNameLabel) this.typeNameLabel.text = SN.GS('festivalboss_type_name');
  }
}

/** The bosses of a festival. */
export class SubFestivalBossUI extends ActivityBossUI {
  readonly pskinName = 'subFestivalBossUISkin';
  /**
   * Passed as a function, so `data` is read at each use and not once at construction. Without data
   * the festival's own activity is used.
   */
  protected readonly event = bossesOf(() => act(this.data?.activityId ?? Activity_FestivalBoss));
  protected readonly rowIR = FestivalBossItem_IR;
  protected readonly rankRewardPanel = Panel.Panel_FestivalBossRankRewardUI;
  protected override readonly redrawsOn = [Net.NetMsg_ACTIVITY_onLiuyiInfoNty];

  protected override initCommon(): void {
    super.initCommon();
    if (this.bgImg) this.bgImg.source = FestivalActivityUtil.getBgImgUrlByActivityId(this.event.activity().id);
  }
  protected reqBossInfo(): void {
    this.requestOnce(Net.NetMsg_ACTIVITY_ViewLiuyiBossInfo, undefined, () => this.refresh());
  }
  protected reqRankInfo(bossId: number): void {
    const own = (place: { rankValue: number; param1: number }): void => this.showSelf(bossId, place.rankValue, place.param1);
    this.requestOnce(Net.NetMsg_RANK_GetRankInfo, { rankType, param1: bossId }, own);
    // At most two places are requested: a limit of 50 gives an `endIndex` of 2, a limit of 1 gives
    // 1.
    const listed = { rankType, startIndex: 1, endIndex: Math.min(2, RankUtil.getOutOfRangeByType(rankType)), param1: bossId };
    // The answer is not used directly. The name comes from `RankMgr`, which must have taken in the
    // list before this runs; an empty ranking gives undefined.
    const first = (): void => this.showFirst(bossId, RankMgr.ins().getRankMetadata(rankType)[0]?.name);
    this.requestOnce(Net.NetMsg_RANK_RankInfo, listed, first);
  }
  protected openKillReward(bossId: number): void {
    // The boss id serves as `rewardId`: the `rewards` entry of this feature hands it to
    // `getKillReward`, which picks the reward by the day.
    openPanel(Panel.Panel_CommonRewardUI, { rewardId: bossId, rewardType: RewardType_FestivalBoss });
  }
  protected openRank(bossId: number): void {
    openPanel(Panel.Panel_DungeonRankUI, { rankType, param1: bossId });
  }
}

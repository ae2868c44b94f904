/*
 * Lists the grades with their rewards, on one page for the season and on another for the day.
 * DanRewardPage turns the configured ids into rows, and DanRewardItem_IR draws picture and
 * rewards, leaving it to rewardOf in the subclass which rewards they are.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { showRankReward } from '../rewardRow';
import { seasonRewardTip } from './season';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import { StrongestTeamUtil } from './StrongestTeamUtil';

interface Grade {
  /**
   * Counts from 1 where the picture is looked up, since getDanImgSource reads the entry at id - 1.
   */
  id: number;
  /** From 0. */
  index: number;
}

/** What the grades bring, the highest first. */
abstract class DanRewardPage extends PanelUILayer {
  declare tipLabel: Label;
  declare rewardScroller: Scroller;

  protected listGrades(tip: string, ir: new () => ItemRenderer<Grade>, irsn: string): void {
    // Both pages take their grades from the season's ids. toReversed gives a new array, so the
    // configured list keeps its order: 1, 2, 3 becomes 3, 2, 1, and grade 3 gets index 0.
    const ids = StrongestTeamCfg.ins().getSeasonRewardAllIds().toReversed();
    this.tipLabel.htmlText = tip;
    this.bindList(this.rewardScroller, { dp: new ArrayCollection(ids.map((id, index) => ({ id, index }))), ir, irsn });
  }
}
export class SubStrongestTeamSeasonRewardUI extends DanRewardPage {
  readonly pskinName = 'subStrongestTeamSeasonRewardUISkin';

  protected override initCommon(): void {
    this.listGrades(seasonRewardTip(), SubStrongestTeamSeasonRewardItem_IR, 'strongestTeamSeasonReward_item');
  }
}
export class SubStrongestTeamDayRewardUI extends DanRewardPage {
  readonly pskinName = 'subStrongestTeamDayRewardUISkin';

  protected override initCommon(): void {
    this.listGrades(SN.GS('zqzd_day_reward_tip_txt'), SubStrongestTeamDayRewardItem_IR, 'strongestTeamDayReward_item');
  }
}

abstract class DanRewardItem_IR extends ItemRenderer<Grade> {
  declare bgImg: Image;
  declare danImg: Image;
  declare rewardScroller: Scroller;
  protected abstract rewardOf(dan: number): RewardList;

  override dataChanged(): void {
    const { id, index } = this.data;
    // The background shows on every second row, those with index 1, 3, 5, so the stripes follow
    // the place in the list and not the grade.
    this.bgImg.visible = index % 2 === 1;
    this.danImg.source = StrongestTeamUtil.getDanImgSource(id);
    showRankReward(this.rewardScroller, this.rewardOf(id));
  }
}
export class SubStrongestTeamSeasonRewardItem_IR extends DanRewardItem_IR {
  /** The score that the grade takes. */
  declare condLabel: Label;
  /**
   * Being a field, this is set only after the base constructor has run, so the base class must not
   * call it from there; dataChanged comes later.
   */
  protected rewardOf = (dan: number): RewardList => StrongestTeamCfg.ins().getSeasonRewardById(dan);

  override dataChanged(): void {
    // The base draws the picture and the rewards; without this call only the score would change
    // when a row gets new data.
    super.dataChanged();
    this.condLabel.text = SN.GS('aux_reach') + StrongestTeamCfg.ins().getDanScoreById(this.data.id) + SN.GS('fen');
  }
}
export class SubStrongestTeamDayRewardItem_IR extends DanRewardItem_IR {
  protected rewardOf = (dan: number): RewardList => StrongestTeamCfg.ins().getDayRewardById(dan);
}

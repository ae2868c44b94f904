/*
 * Fills two pages of rewards from KfbzCfg: one for the matches of the season, one for places in
 * the ranking. A page hands ids to RewardTableUI, and a row looks up its own rewards when it gets
 * its data. Both kinds of row draw their cells through showCells, but the season's end at the
 * right while the ranking's are centred.
 */
import { RewardTableUI } from '../../../common/event/RewardTableUI';
import type { RewardList } from '../../../common/item/records';
import { RewardAuxItem_IR_Particle, type RewardEffectEntry } from '../../../common/item/rewardCells';
import { rewardStrip, type StripLook } from '../../../common/item/rewardStrip';
import { paintPlace, REWARD_COLORS } from '../../../common/rank/place';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { KfbzCfg } from './KfbzCfg';

/** The width of a reward's cell, in pixels. */
const CELL = 75;
const GAP = 10;
const SEASON_CELLS = 5;
const PLACE_CELLS = 4;
const showCells = (scroller: Scroller, rewards: RewardList, centre?: StripLook['centre']): void =>
  rewardStrip<RewardEffectEntry>(
    scroller,
    rewards.map((data) => ({ data })),
    { ir: RewardAuxItem_IR_Particle, irsn: 'reward_auxitem02', gap: GAP, centre },
  );

interface SeasonRow {
  id: number;
  /** The place in the list, in which each table row stands for the winner, then for the loser. */
  index: number;
}

/** What the matches of the sixteen bring. */
export class SubKfbzRewardUI extends RewardTableUI {
  override readonly pskinName = 'subKfbzRewardUISkin';

  /**
   * The configuration must give each id twice in a row: the row tells winner from loser by whether
   * its index is even, so a lone id would swap the two for all that follow.
   */
  protected override showTab(): void {
    const rows = KfbzCfg.ins()
      .getSeasonRewardIds()
      .map((id, index) => ({ id, index }));
    this.showRewards(this.rewardScroller, { rows, ir: SubKfbzReward_IR, irsn: 'kfbzReward_item', gap: 6 });
  }
}
export class SubKfbzReward_IR extends ItemRenderer<SeasonRow> {
  declare bgImg: Image;
  declare titleLabel: Label;
  declare rewardScroller: Scroller;
  /**
   * The strip's place in the skin. Rows are given new data again and again, so the shift has to
   * start from this and not from the last x, or it would add up.
   */
  private stripX = 0;

  protected override onUIComplete(): void {
    this.stripX = this.rewardScroller.x;
  }
  override dataChanged(): void {
    const { id, index } = this.data;
    const win = index % 2 === 0;
    const rewards = KfbzCfg.ins().getSeasonRewardById(id, win);
    this.bgImg.visible = !win;
    this.titleLabel.text = KfbzCfg.ins().getSeasonRewardTitleById(id, win);
    showCells(this.rewardScroller, rewards);
    // Three rewards leave two of five cells free, so the strip moves (75 + 10) * 2 = 170 pixels to
    // the right. With five or more it stays put.
    this.rewardScroller.x = this.stripX + (CELL + GAP) * Math.max(SEASON_CELLS - rewards.length, 0); // they end at the right
  }
}

/** What the places in the ranking bring. */
export class SubKfbzScoreRewardUI extends RewardTableUI {
  override readonly pskinName = 'subKfbzScoreRewardUISkin';

  protected override showTab(): void {
    const rows = KfbzCfg.ins().getScoreRankRewardIds();
    this.showRewards(this.rewardScroller, { rows, ir: SubKfbzScoreReward_IR, irsn: 'kfbzScoreReward_item', gap: 6 });
  }
}
export class SubKfbzScoreReward_IR extends ItemRenderer<number> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const [first, last] = KfbzCfg.ins().getScoreRankById(this.data);
    const { rankImg, rankLabel } = this;
    this.bgImg.visible = this.data % 2 === 0;
    paintPlace({ rankImg, rankLabel }, first, { colors: REWARD_COLORS });
    // Comes after paintPlace, which paints for the first place alone: a row for 5 to 16 would
    // otherwise read 5.
    if (first !== last) {
      rankImg.visible = false;
      rankLabel.text = `${first}-${last}`;
    }
    // The triple gives the number of cells, their width and the gap, by which the strip is
    // centred.
    showCells(this.rewardScroller, KfbzCfg.ins().getScoreRankRewardById(this.data), [PLACE_CELLS, CELL, GAP]);
  }
}

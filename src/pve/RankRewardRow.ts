import type { ItemCell } from '../common/item/ItemCell';
import type { RewardList } from '../common/item/records';
import { paintPlace, REWARD_COLORS } from '../common/rank/place';
import type { Image, Label, Parts } from '../platform/ui/controls';
import { RewardCellsRow } from './RewardCellsRow';

/** Where the first of four cells stands, and the room between them. */
const REWARDCOMP_X = 212;
const REWARDCOMP_SPACE = 6;

/** What a place in an event's ranking wins: up to four rewards, which stand at the right. The rows of its table are numbered by their first place. */
export abstract class RankRewardRow<T> extends RewardCellsRow<T> {
  declare rankImg: Image;
  declare rankNumLabel: Label;
  declare rewardCompList: Parts<ItemCell, 4>;

  protected get cells(): readonly ItemCell[] {
    return this.rewardCompList;
  }
  /** `id`: the row's; the first three have medals. */
  protected showPlace(id: number, desc: string, rewards: RewardList): void {
    paintPlace({ rankImg: this.rankImg, rankLabel: this.rankNumLabel }, id, { colors: REWARD_COLORS });
    this.rankNumLabel.text = desc;
    this.showRewards(rewards);
    const { cells } = this;
    const free = Math.max(cells.length - rewards.length, 0);
    cells.forEach((cell, i) => (cell.x = REWARDCOMP_X + (i + free) * (cell.width + REWARDCOMP_SPACE)));
  }
}

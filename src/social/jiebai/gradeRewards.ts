import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { JieBaiCfg } from './JieBaiCfg';

/** Shows what a ceremony of the grade brings, as far as there are cells. */
export function showGradeRewards(cells: readonly ItemCell[], grade: number): void {
  RewardItemUtil.initRewardItem(JieBaiCfg.ins().getHouseRewardByGrade(grade), cells);
  for (const cell of cells) cell.nameLabel.visible = false;
}
/** `grade` tells the grade that is shown when an icon is tapped. */
export function bindGradeRewards(cells: readonly ItemCell[], grade: () => number): void {
  cells.forEach((cell, i) => cell.iconImg.aett(() => RewardItemUtil.showItemDetail(JieBaiCfg.ins().getHouseRewardByGrade(grade()), i)));
}

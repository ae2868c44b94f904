import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows, type GoalLine } from '../../common/claim/GoalLine';
import type { ItemRenderer } from '../../platform/ui/controls';
import { ActivityListTab } from './ActivityListTab';
import type { TabData } from './activityTabs';

/** The page of an activity that rewards goals: `class SubFestivalLoginUI extends ClaimTab { line = festivalLogin }`. Its badge asks `anyReady(festivalLogin)`. */
export abstract class ClaimTab<Data = TabData> extends ActivityListTab<ClaimEntry, Data> {
  protected abstract readonly line: GoalLine;

  protected getItemIR(): new () => ItemRenderer<ClaimEntry> {
    return ClaimRow_IR;
  }
  /** Rewards in a strip; `claimRowSkin` has four cells, `claimGoRowSkin` a way to the goal besides. */
  protected getItemSkinName(): string {
    return 'claimStripRowSkin';
  }
  protected getRows(): ClaimEntry[] {
    return claimRows(this.line);
  }
}

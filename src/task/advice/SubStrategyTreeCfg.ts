import { SN } from '../../boot/SN';
import { sortCnfsById } from '../../common/cnfRows';
import { sortBy } from '../../common/lists/sortBy';
import { single } from '../../platform/single';

export interface StrategyRow {
  id: number;
  /** Its level in the tree, from 1. */
  tree_id: number;
  parent_id: number;
  sort: number;
  content: string;
}

/** Advice in three levels: topics, entries, and lines below an entry. */
export class SubStrategyTreeCfg {
  static ins = single(() => new SubStrategyTreeCfg());
  private first: StrategyRow[] = [];
  private second: StrategyRow[] = [];
  private third: StrategyRow[] = [];

  /** Runs once, before the panel opens. */
  init(): void {
    const rows = sortCnfsById<StrategyRow>(SN.CNF('strategy_tree'));
    const [first, second, third] = [1, 2, 3].map((level) => rows.filter(({ tree_id }) => tree_id === level));
    this.first = inOrder(first);
    this.second = second;
    this.third = third;
  }
  getFirstData = (): readonly StrategyRow[] => this.first;
  getSecondData = (id: number): StrategyRow[] => inOrder(this.second.filter(({ parent_id }) => parent_id === id));
  getThirdData = (id: number): StrategyRow[] => inOrder(this.third.filter(({ parent_id }) => parent_id === id));
}
const inOrder = (rows: readonly StrategyRow[]): StrategyRow[] => sortBy(rows, ({ sort }) => sort);
/** A text of the table on the screen. */
export const withBreaks = (content: string): string => content.replaceAll('<br>', '\n');

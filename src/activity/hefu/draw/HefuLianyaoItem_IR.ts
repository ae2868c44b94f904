import { ItemRenderer, type Parts, type ProgressBar } from '../../../platform/ui/controls';
import { HefuLianyaoCfg } from './HefuLianyaoCfg';
import { HefuLianyaoMgr } from './HefuLianyaoMgr';
import type { LianyaoGoalCell } from './LianyaoGoalCell';

/** The length of the bar in pixels, and how far a cell's mark lies from the cell's edge. */
const BAR_WIDTH = 374;
const MARK = 25;

/** Four rewards of the refining pot over a bar, where their values lie. */
export class HefuLianyaoItem_IR extends ItemRenderer<{ ids: readonly number[] }> {
  declare rewardCompList: Parts<LianyaoGoalCell, 4>;
  declare valueBar: ProgressBar;

  override dataChanged(): void {
    const { ids } = this.data;
    const need = (id: number | undefined): number => (id ? HefuLianyaoCfg.ins().getTargetCount(id) : 0);
    const most = need(ids.at(-1));
    this.valueBar.maximum = most;
    this.valueBar.value = HefuLianyaoMgr.ins().getLianyaoValue();
    this.rewardCompList.forEach((cell, i) => {
      cell.showGoal(ids[i]);
      if (ids[i]) cell.x = (BAR_WIDTH * need(ids[i])) / most - MARK;
    });
  }
}

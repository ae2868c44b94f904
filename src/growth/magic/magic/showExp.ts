import { maxProgress } from '../../../common/uiStars';
import type { ProgressBar } from '../../../platform/ui/controls';

/** Exp inside a level; full at the top. */
export function showExp(bar: ProgressBar, exp: number, need: number, isTop: boolean): void {
  bar.maximum = need;
  bar.value = exp;
  maxProgress(bar, isTop);
}

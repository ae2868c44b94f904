import { toCountDownActivityIconTimeStr, toCountDownTimeStr_Detail } from '../common/timeTexts';
import { HOUR } from '../common/timeUnits';
import type { SceneNode } from '../platform/SceneNode';
import type { Label } from '../platform/ui/controls';
import { NetTimer } from '../app/NetTimer';

/** The time left under an icon. */
export interface Countdown {
  /** A skin may leave it out. */
  label: Label | undefined;
  /** What lies behind the text. */
  image?: SceneNode | undefined;
  /** Server time in seconds. */
  end: () => number;
  /** Not shown at all, whatever is left. */
  hides?: () => boolean;
  format?: (seconds: number) => string;
}

/** In the last hour to the second. */
export const iconOrDetail = (seconds: number): string => (seconds < HOUR ? toCountDownTimeStr_Detail : toCountDownActivityIconTimeStr)(seconds);

/** Once a second; what has run out disappears. */
export function tickCountdowns(countdowns: readonly Countdown[]): void {
  const now = NetTimer.ins().getServerTime();
  for (const { label, image, end, hides, format = toCountDownActivityIconTimeStr } of countdowns) {
    const left = Math.floor(end() - now);
    const shown = left > 0 && !hides?.();
    if (image) image.visible = shown;
    if (!label) continue;
    label.visible = shown;
    if (shown) label.text = format(left);
  }
}

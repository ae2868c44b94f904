import type { Label } from '../../platform/ui/controls';
import { GREEN_COLOR1, RED_COLOR1 } from '../uiColors';

/** What the player has of a cost, and how much the step takes: green when it is enough, else `short`. */
export function showHeld(label: Label, have: number, need: number, short = RED_COLOR1): void {
  label.text = `${have}/${need}`;
  label.textColor = have >= need ? GREEN_COLOR1 : short;
}

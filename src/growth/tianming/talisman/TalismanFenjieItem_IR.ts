/*
 * Adds a checkbox to the row of a bag talisman. A change of the box goes out through the callback
 * in the row's data, and new data sets the box from `chosen` and disables it while the talisman is
 * locked.
 */
import { Ev_Change } from '../../../platform/events';
import type { CheckBox } from '../../../platform/ui/controls';
import { type BagTalisman, TalismanItem_IR } from './TalismanItem_IR';
import { TalismanMgr } from './TalismanMgr';

export interface TalismanChoice extends BagTalisman {
  chosen: boolean;
  choose: (on: boolean) => void;
}

/** A talisman that may be taken apart. While it is locked it can't be chosen. */
export class TalismanFenjieItem_IR extends TalismanItem_IR<TalismanChoice> {
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Looks up `this.data` when the box changes, so this one listener serves whichever talisman
    // the row holds by then.
    this.selBtn.on(Ev_Change, () => this.data.choose(this.selBtn.selected));
  }
  override dataChanged(): void {
    super.dataChanged();
    this.selBtn.selected = this.data.chosen;
    this.selBtn.enabled = !TalismanMgr.ins().isInBlockIds(this.data.fabao.id);
  }
}

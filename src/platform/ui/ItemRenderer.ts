import type { Erased } from '../untyped';
import type { Label } from './Label';
import { Pressable } from './Pressable';

/** One row of a list; it redraws itself in `dataChanged`. Rows are recycled. */
export class ItemRenderer<T = Erased> extends Pressable {
  declare labelDisplay?: Label;
  itemIndex = 0;
  #data!: T;

  get data(): T {
    return this.#data;
  }
  set data(value: T) {
    this.#data = value;
    if (this.skinComplete) this.#draw();
  }
  /** Runs for each new record, never before the parts are there. */
  dataChanged(): void {
    const data = this.#data as string | { label?: string } | undefined;
    if (this.labelDisplay) this.labelDisplay.text = (typeof data === 'object' ? data.label : data) ?? '';
  }
  /** One bad record must not cost the list its other rows. */
  #draw(): void {
    try {
      this.dataChanged();
    } catch (error) {
      console.error('cannot show row', this.itemIndex, this.constructor.name, error);
    }
  }
  /** The whole row takes taps, also where it draws nothing. */
  protected override hitsSelf(x: number, y: number): boolean {
    return this.hasInside(x, y);
  }
  /** Perhaps long after it got its record. */
  protected override skinWorn(): void {
    if (this.#data !== undefined) this.#draw();
  }
}

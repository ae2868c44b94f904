import { EventDispatcher } from '../EventDispatcher';
import { Ev_Change } from '../events';
import type { Erased } from '../untyped';

/** Records for a list; it redraws the rows that change. */
export class ArrayCollection<T = Erased> extends EventDispatcher {
  #source: T[];
  constructor(source: T[] = []) {
    super();
    this.#source = source;
  }
  get source(): T[] {
    return this.#source;
  }
  set source(value: T[]) {
    this.#source = value;
    this.refresh();
  }
  get length(): number {
    return this.#source.length;
  }
  getItemAt(index: number): T | undefined {
    return this.#source[index];
  }
  getItemIndex(item: T): number {
    return this.#source.indexOf(item);
  }
  addItem(item: T): void {
    this.#source.push(item);
    this.refresh();
  }
  addItemAt(item: T, index: number): void {
    this.#source.splice(index, 0, item);
    this.refresh();
  }
  replaceAll(source: T[]): void {
    this.source = source;
  }
  /** Only this row is drawn anew; scroll position and selection stay. */
  replaceItemAt(item: T, index: number): void {
    this.#source[index] = item;
    this.emit(Ev_Change, { index });
  }
  /** The record has changed inside. */
  itemUpdated(item: T): void {
    this.emit(Ev_Change, { index: this.getItemIndex(item) });
  }
  refresh(): void {
    this.emit(Ev_Change, {});
  }
}

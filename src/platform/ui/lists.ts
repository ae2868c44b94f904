import { EventDispatcher } from '../EventDispatcher';
import { Ev_Change } from '../events';
import { Component } from './Component';
import { Group } from './Group';

/** Records for a list; it redraws the rows that change. */
export class ArrayCollection<T = any> extends EventDispatcher {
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
  removeItemAt(index: number): void {
    this.#source.splice(index, 1);
    this.refresh();
  }
  removeAll(): void {
    this.source = [];
  }
  /** Only this row is drawn anew; scroll position and selection stay. */
  replaceItemAt(item: T, index: number): void {
    this.#source[index] = item;
    this.emit(Ev_Change, { index });
  }
  refresh(): void {
    this.emit(Ev_Change, {});
  }
}

/** One row of a list; it redraws itself in `dataChanged`. Rows are recycled. */
export class ItemRenderer<T = any> extends Component {
  data!: T;
  itemIndex = 0;
  selected = false;
  dataChanged(): void {}
}

export class List<T = any> extends Group {
  /** Folder of the renderers' skins. */
  static irsn_prefix = '';
  dp: ArrayCollection<T> | null = null;
  ir: new () => ItemRenderer<T> = ItemRenderer;
  itemRendererSkinName = '';
  selectedIndex = -1;

  /** Short name of the renderer's skin. */
  set irsn(name: string) {
    this.itemRendererSkinName = List.irsn_prefix ? `${List.irsn_prefix}${name}.exml` : name;
  }
  get selectedItem(): T | undefined {
    return this.dp?.getItemAt(this.selectedIndex);
  }
  /** The row of an item while it is shown. */
  getRendererAt(_index: number): ItemRenderer<T> | undefined {
    return undefined;
  }
}
export class TabBar<T = any> extends List<T> {}

/** Shows one of its children. */
export class ViewStack extends Group {
  selectedIndex = 0;
}

export class Scroller extends Component {
  viewport: Group | null = null;
  scrollPolicyH: 'auto' | 'on' | 'off' = 'auto';
  scrollPolicyV: 'auto' | 'on' | 'off' = 'auto';
  stopAnimation(): void {}
}

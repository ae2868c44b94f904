import { type DisplayEvent, Ev_Change, Ev_ItemTap, Ev_Scroll, Ev_Tap } from '../events';
import type { Rect, SceneNode } from '../SceneNode';
import type { Erased } from '../untyped';
import type { ArrayCollection } from './ArrayCollection';
import { Group } from './Group';
import { ItemRenderer } from './ItemRenderer';
import { type Cell, FlowLayout, HorizontalLayout, type Size, VerticalLayout } from './layouts';
import { Scroller } from './Scroller';
import type { SkinName } from './skins';

export { ArrayCollection } from './ArrayCollection';
export { ItemRenderer } from './ItemRenderer';
export { Scroller } from './Scroller';

type RendererClass<T> = new () => ItemRenderer<T>;
const NO_ROW: Size = { width: 0, height: 0 };
const meets = (a: Rect, b: Rect): boolean => a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** A row for each record. Inside a scroller only those that can be seen exist. */
export class List<T = Erased> extends Group {
  /** Folder of the renderers' skins. */
  static irsn_prefix = '';
  #records: ArrayCollection<T> | null = null;
  #ir: RendererClass<T> = ItemRenderer;
  #skinName: SkinName = '';
  #selectedIndex = -1;
  readonly #rows = new Map<number, ItemRenderer<T>>();
  /** Rows that nobody needs now. */
  #spare: ItemRenderer<T>[] = [];
  /** Of each row that was ever shown. */
  #sizes: (Size | undefined)[] = [];

  constructor() {
    super();
    this.layout = new VerticalLayout({ gap: 0 });
  }

  /** The records. A new collection keeps the scroll position as far as it can, and ends the selection. */
  get dp(): ArrayCollection<T> | null {
    return this.#records;
  }
  set dp(value: ArrayCollection<T> | null) {
    if (value === this.#records) return;
    this.#records?.off(Ev_Change, this.#recordsChanged, this);
    this.#records = value;
    value?.on(Ev_Change, this.#recordsChanged, this);
    this.selectedIndex = -1;
    this.#refill();
  }
  /** The class of the rows. */
  get ir(): RendererClass<T> {
    return this.#ir;
  }
  set ir(value: RendererClass<T>) {
    if (value === this.#ir) return;
    this.#ir = value;
    this.#dropRows();
  }
  get itemRendererSkinName(): SkinName {
    return this.#skinName;
  }
  set itemRendererSkinName(value: SkinName) {
    if (value === this.#skinName) return;
    this.#skinName = value;
    this.#dropRows();
  }
  /** The renderer's skin: a short name, or the path of its layout file. */
  set irsn(name: string) {
    const isShort = !!List.irsn_prefix && !name.endsWith('.exml');
    this.itemRendererSkinName = isShort ? `${List.irsn_prefix}${name}.exml` : name;
  }

  /** -1: none. `Ev_Change` comes only when the player selects. */
  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(value: number) {
    if (value === this.#selectedIndex) return;
    const before = this.#rows.get(this.#selectedIndex);
    if (before) before.selected = false;
    this.#selectedIndex = value;
    const now = this.#rows.get(value);
    if (now) now.selected = true;
  }
  get selectedItem(): T | undefined {
    return this.#records?.getItemAt(this.#selectedIndex);
  }
  set selectedItem(value: T | undefined) {
    this.selectedIndex = value === undefined ? -1 : (this.#records?.getItemIndex(value) ?? -1);
  }
  /** The row of an item while it is shown; it is there as soon as the records and its skin are. */
  getRendererAt(index: number): ItemRenderer<T> | undefined {
    this.placeChildren();
    const row = this.#rows.get(index);
    return row?.skinComplete ? row : undefined;
  }

  protected override arrange(): void {
    const places = this.#places(this.width, this.height);
    const seen = this.#window();
    const needed = places.flatMap((place, i) => (!seen || meets(place, seen) ? [i] : []));
    if (places.length && !needed.length) needed.push(0); // its skin may still be loading
    this.#keepOnly(new Set(needed));
    for (const index of needed) {
      const row = this.#rows.get(index) ?? this.#addRow(index);
      const { x, y, width, height } = places[index];
      row.x = x;
      row.y = y;
      row.giveSize(width === this.#sizeOf(index).width ? NaN : width, height === this.#sizeOf(index).height ? NaN : height);
    }
  }

  /** What can be seen of the content, undefined for all. */
  #window(): Rect | undefined {
    const { parent } = this;
    return parent instanceof Scroller ? { x: this.scrollH, y: this.scrollV, width: parent.width, height: parent.height } : undefined;
  }
  #places(width: number, height: number): Rect[] {
    const { layout } = this;
    const cells: Cell[] = (this.#records?.source ?? []).map((_record, i) => this.#sizeOf(i));
    return layout instanceof FlowLayout ? layout.place(cells, width, height) : cells.map((cell) => ({ x: 0, y: 0, ...cell }));
  }
  protected override extent(width: number, height: number): Size {
    const { layout } = this;
    const places = this.#places(width, height);
    return layout instanceof FlowLayout ? layout.extent(places) : (places[0] ?? NO_ROW);
  }
  /** Of the row itself, as it was when last seen, or else of the first one. */
  #sizeOf(index: number): Size {
    const row = this.#rows.get(index);
    if (row?.skinComplete) this.#sizes[index] = { width: row.ownWidth, height: row.ownHeight };
    return this.#sizes[index] ?? this.#sizes[0] ?? this.#measureFirst();
  }
  #measureFirst(): Size {
    const row = this.#spare.pop() ?? this.#makeRow();
    row.data = this.#records!.getItemAt(0)!;
    row.buildSkin();
    this.#spare.push(row);
    return row.skinComplete ? (this.#sizes[0] = { width: row.ownWidth, height: row.ownHeight }) : NO_ROW;
  }

  #addRow(index: number): ItemRenderer<T> {
    const row = this.#spare.pop() ?? this.#makeRow();
    this.#rows.set(index, row);
    this.#fill(row, index);
    row.visible = true;
    if (!row.parent) this.addChild(row);
    return row;
  }
  #makeRow(): ItemRenderer<T> {
    const row = new this.#ir();
    if (this.#skinName) row.skinName = this.#skinName;
    return row;
  }
  #fill(row: ItemRenderer<T>, index: number): void {
    row.itemIndex = index;
    row.selected = index === this.#selectedIndex;
    row.data = this.#records!.getItemAt(index)!;
  }
  #keepOnly(needed: ReadonlySet<number>): void {
    for (const [index, row] of this.#rows) {
      if (needed.has(index)) continue;
      this.#rows.delete(index);
      this.#spare.push(row);
      row.visible = false;
    }
  }
  #dropRows(): void {
    for (const row of [...this.#rows.values(), ...this.#spare]) row.removeSelf();
    this.#rows.clear();
    this.#spare = [];
    this.#sizes = [];
    this.#refill();
  }

  #recordsChanged({ data }: DisplayEvent<{ index?: number }>): void {
    if (data.index === undefined) return this.#refill();
    const row = this.#rows.get(data.index);
    if (row) this.#fill(row, data.index);
    else this.#sizes[data.index] = undefined;
  }
  /** The rows that stay get their new records now, so that code can read them at once. */
  #refill(): void {
    const count = this.#records?.length ?? 0;
    this.#sizes.length = Math.min(this.#sizes.length, Math.max(count, 1));
    for (const [index, row] of this.#rows) if (index < count) this.#fill(row, index);
    if (this.#selectedIndex >= count) this.selectedIndex = -1;
    this.invalidateLayout();
    this.sizeChanged();
  }

  protected override notify(event: DisplayEvent, capture: boolean): void {
    super.notify(event, capture);
    if (event.type === Ev_Scroll) this.invalidateLayout(); // other rows can be seen now
    if (!capture && event.type === Ev_Tap && event.target !== this) this.#tapped(event.target as SceneNode);
  }
  #tapped(target: SceneNode): void {
    const row = [...this.#rows].find(([, one]) => one.contains(target));
    if (!row) return;
    const [index] = row;
    if (index !== this.#selectedIndex) {
      this.selectedIndex = index;
      this.emit(Ev_Change);
    }
    this.emit(Ev_ItemTap, index);
  }
}

/** Tabs side by side; one of them is selected. */
export class TabBar<T = Erased> extends List<T> {
  constructor() {
    super();
    this.layout = new HorizontalLayout({ gap: 0 });
  }
  override get dp(): ArrayCollection<T> | null {
    return super.dp;
  }
  override set dp(value: ArrayCollection<T> | null) {
    super.dp = value;
    if (value?.length && this.selectedIndex < 0) this.selectedIndex = 0;
  }
}

/** Shows one of its children. */
export class ViewStack extends Group {
  #selectedIndex = 0;

  get selectedIndex(): number {
    return this.#selectedIndex;
  }
  set selectedIndex(value: number) {
    this.#selectedIndex = value;
    this.#show();
  }
  override addChildAt<Node extends SceneNode>(child: Node, index: number): Node {
    super.addChildAt(child, index);
    this.#show();
    return child;
  }
  #show(): void {
    this.children.forEach((child, i) => (child.visible = i === this.#selectedIndex));
  }
}

import type { SceneNode } from '../SceneNode';
import { Ev_Resize, Ev_Scroll } from '../events';
import { LayoutPass } from './LayoutPass';
import { basicLayout, type Layout, type Size } from './layouts';
import { Widget } from './Widget';

/** Children with a layout; as the viewport of a scroller it moves its content. */
export class Group extends Widget {
  #layout: Layout = basicLayout;
  #outOfPlace = true;
  #scrollH = 0;
  #scrollV = 0;
  #contentWidth = 0;
  #contentHeight = 0;
  #measures: { width: number; height: number; size: Size }[] = [];
  #measuredIn = 0;

  get layout(): Layout {
    return this.#layout;
  }
  set layout(value: Layout) {
    this.#layout = value;
    this.invalidateLayout();
    this.sizeChanged();
  }

  /** How far the content has moved inside its scroller; `Ev_Scroll` tells of each change. */
  get scrollH(): number {
    return this.#scrollH;
  }
  set scrollH(value: number) {
    if (value === this.#scrollH) return;
    this.#scrollH = value;
    this.emit(Ev_Scroll);
  }
  get scrollV(): number {
    return this.#scrollV;
  }
  set scrollV(value: number) {
    if (value === this.#scrollV) return;
    this.#scrollV = value;
    this.emit(Ev_Scroll);
  }
  /** The room that the children take; `Ev_Resize` tells of each change. */
  get contentWidth(): number {
    return this.#room(this.fixedWidth, this.fixedHeight).width;
  }
  get contentHeight(): number {
    return this.#room(this.fixedWidth, this.fixedHeight).height;
  }
  /** What a layout has given it before must not decide how wide it would be; but how high it is depends on its width. */
  override get measuredWidth(): number {
    return this.#room(this.explicitWidth, this.explicitHeight).width;
  }
  override get measuredHeight(): number {
    return this.#room(this.fixedWidth, this.explicitHeight).height;
  }
  /** Measured once for all who ask in the same pass, or groups in groups would be measured again at each level. */
  #room(width: number, height: number): Size {
    const pass = LayoutPass.ins();
    return pass.measure(() => {
      if (this.#measuredIn !== pass.number) this.#measures = [];
      this.#measuredIn = pass.number;
      const known = this.#measures.find((one) => Object.is(one.width, width) && Object.is(one.height, height));
      if (known) return known.size;
      const size = this.extent(width, height);
      this.#measures.push({ width, height, size });
      return size;
    });
  }
  protected extent(width: number, height: number): Size {
    return this.#layout.measure(this, width, height);
  }

  /** For changes that the group can't see, such as a new gap of its layout. */
  invalidateLayout(): void {
    this.#outOfPlace = true;
    this.#measures = [];
    if (this.onStage) LayoutPass.ins().add(this);
  }
  /** Layouts run before the next frame; who needs the places at once asks for them. */
  validateNow(): void {
    LayoutPass.ins().measure(() => {
      for (let round = 0; round < 3 && this.#validate(); round++);
    });
  }
  /** For the layout pass. */
  placeChildren(): void {
    if (!this.#outOfPlace) return;
    this.#outOfPlace = false;
    this.arrange();
    this.#tellContentSize();
  }
  protected arrange(): void {
    this.#layout.arrange(this);
  }

  protected override childSizeChanged(child: SceneNode): void {
    if (child instanceof Widget && !child.includeInLayout) return;
    this.invalidateLayout();
    if (Number.isNaN(this.explicitWidth) || Number.isNaN(this.explicitHeight)) this.sizeChanged();
  }
  protected override resized(): void {
    this.invalidateLayout();
  }
  protected override enterStage(): void {
    super.enterStage();
    if (this.#outOfPlace) LayoutPass.ins().add(this);
  }

  /** This group and all below it; tells whether anything was out of place. */
  #validate(): boolean {
    let moved = this.#outOfPlace;
    this.placeChildren();
    const below = (node: SceneNode): void => {
      for (const child of node.children) {
        if (child instanceof Group) moved = child.#validate() || moved;
        else if (child.children.length) below(child);
      }
    };
    below(this);
    return moved;
  }
  #tellContentSize(): void {
    if (!this.hasListener(Ev_Resize)) return;
    const width = this.contentWidth;
    const height = this.contentHeight;
    if (width === this.#contentWidth && height === this.#contentHeight) return;
    this.#contentWidth = width;
    this.#contentHeight = height;
    this.emit(Ev_Resize);
  }
}

import { BasicLayout, type Layout } from './layouts';
import { Widget } from './Widget';

/** Children with a layout; as the viewport of a scroller it moves its content. */
export class Group extends Widget {
  layout: Layout = new BasicLayout();
  scrollH = 0;
  scrollV = 0;

  get contentWidth(): number {
    return this.measuredWidth;
  }
  get contentHeight(): number {
    return this.measuredHeight;
  }
  /** Layouts run before the next frame; who needs the places at once asks for them. */
  validateNow(): void {
    this.layout.arrange(this);
  }
}

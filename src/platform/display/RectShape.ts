/*
 * Holds the look of a rectangle: fill, edge and corner size. It does no drawing here; each setter
 * stores its value and reports through `contentChanged` that the picture is out of date.
 */
import { Widget } from '../ui/Widget';

/** A filled rectangle, with round corners and an edge if wanted. */
export class RectShape extends Widget {
  #fillColor = 0;
  #fillAlpha = 1;
  #strokeColor = 0;
  #strokeAlpha = 1;
  #strokeWeight = 0;
  #ellipseWidth = 0;

  get fillColor(): number {
    return this.#fillColor;
  }
  set fillColor(value: number) {
    // Not compared with the old value: setting the same color again reports a change too, and so
    // do the other setters.
    this.#fillColor = value;
    this.contentChanged();
  }
  get fillAlpha(): number {
    return this.#fillAlpha;
  }
  set fillAlpha(value: number) {
    this.#fillAlpha = value;
    this.contentChanged();
  }
  get strokeColor(): number {
    return this.#strokeColor;
  }
  set strokeColor(value: number) {
    this.#strokeColor = value;
    this.contentChanged();
  }
  get strokeAlpha(): number {
    return this.#strokeAlpha;
  }
  set strokeAlpha(value: number) {
    this.#strokeAlpha = value;
    this.contentChanged();
  }
  /** Width of the edge; it lies inside. */
  get strokeWeight(): number {
    return this.#strokeWeight;
  }
  set strokeWeight(value: number) {
    this.#strokeWeight = value;
    this.contentChanged();
  }
  /** Diameter of the corners. */
  get ellipseWidth(): number {
    return this.#ellipseWidth;
  }
  set ellipseWidth(value: number) {
    this.#ellipseWidth = value;
    this.contentChanged();
  }

  protected override hitsSelf(x: number, y: number): boolean {
    // Only the point is passed on, so neither the corners nor the alphas set here are taken into
    // account.
    return this.hasInside(x, y);
  }
}

import { type DisplayEvent, Ev_Change, Ev_TouchBegin } from '../events';
import { Component } from './Component';
import { followTouch } from './drag';
import type { Label } from './Label';
import type { Widget } from './Widget';

/** A value between two others. */
abstract class Range extends Component {
  #minimum = 0;
  #maximum = 100;
  #value = 0;

  get minimum(): number {
    return this.#minimum;
  }
  set minimum(value: number) {
    this.#minimum = value;
    this.showValue();
  }
  get maximum(): number {
    return this.#maximum;
  }
  set maximum(value: number) {
    if (value === this.#maximum) return;
    this.#maximum = value;
    this.showValue();
  }
  /** Never outside of its limits, though these may be set later. */
  get value(): number {
    return Math.max(Math.min(this.#value, this.#maximum), this.#minimum);
  }
  set value(value: number) {
    this.#value = Number(value) || 0;
    this.showValue();
  }
  /** From 0 to 1. */
  protected get share(): number {
    const range = this.#maximum - this.#minimum;
    return range > 0 ? (this.value - this.#minimum) / range : 0;
  }
  protected abstract showValue(): void;

  protected override skinChanged(): void {
    this.showValue();
  }
  protected override arrange(): void {
    super.arrange();
    this.showValue();
  }
}

export class ProgressBar extends Range {
  declare thumb?: Widget;
  declare labelDisplay?: Label;
  #direction: 'ltr' | 'rtl' | 'ttb' | 'btt' = 'ltr';
  #labelFunction: ((value: number, maximum: number) => string) | null = null;

  get direction(): 'ltr' | 'rtl' | 'ttb' | 'btt' {
    return this.#direction;
  }
  set direction(value: 'ltr' | 'rtl' | 'ttb' | 'btt') {
    this.#direction = value;
    this.showValue();
  }
  /** What the label shows; without it "value / maximum". */
  get labelFunction(): ((value: number, maximum: number) => string) | null {
    return this.#labelFunction;
  }
  set labelFunction(value: ((value: number, maximum: number) => string) | null) {
    this.#labelFunction = value;
    this.showValue();
  }

  protected showValue(): void {
    if (this.thumb) this.#cut(this.thumb);
    if (this.labelDisplay) this.labelDisplay.text = this.#labelFunction?.(this.value, this.maximum) ?? `${this.value} / ${this.maximum}`;
  }
  /** The bar keeps its picture's form and shows a part of it. */
  #cut(thumb: Widget): void {
    const { width, height } = thumb;
    const upright = this.#direction === 'ttb' || this.#direction === 'btt';
    const [w, h] = upright ? [width, height * this.share] : [width * this.share, height];
    const x = this.#direction === 'rtl' ? width - w : 0;
    const y = this.#direction === 'btt' ? height - h : 0;
    const old = thumb.clip;
    if (old?.x !== x || old.y !== y || old.width !== w || old.height !== h) thumb.clip = { x, y, width: w, height: h };
  }
}

/** A value that the player sets by dragging; `Ev_Change` comes only from the player. */
export class HSlider extends Range {
  declare thumb?: Widget;
  snapInterval = 1;
  #letGo: (() => void) | null = null;

  protected showValue(): void {
    if (this.thumb) this.thumb.x = this.share * this.#way;
  }
  get #way(): number {
    return Math.max(this.width - (this.thumb?.width ?? 0), 0);
  }

  protected override notify(event: DisplayEvent, capture: boolean): void {
    if (!capture && event.type === Ev_TouchBegin) this.#grab(event);
    super.notify(event, capture);
  }
  #grab(event: DisplayEvent): void {
    this.#letGo?.();
    this.#moveTo(event);
    this.#letGo = followTouch(
      event,
      (moved) => this.#moveTo(moved),
      () => (this.#letGo = null),
    );
  }
  #moveTo({ stageX, stageY }: DisplayEvent): void {
    const at = this.globalToLocal(stageX, stageY).x - (this.thumb?.width ?? 0) / 2;
    const wanted = this.minimum + (this.#way ? at / this.#way : 0) * (this.maximum - this.minimum);
    const before = this.value;
    this.value = this.minimum + Math.round((wanted - this.minimum) / this.snapInterval) * this.snapInterval;
    if (this.value !== before) this.emit(Ev_Change);
  }
  protected override leaveStage(): void {
    super.leaveStage();
    this.#letGo?.();
    this.#letGo = null;
  }
}

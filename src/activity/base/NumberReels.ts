import { bindList } from '../../platform/ui/bindList';
import { ArrayCollection, ItemRenderer, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { quadOut, Tween, type TweenOf } from '../../platform/Tween';

/** The highest number, since the reels show per cents. */
const MOST = 100;
/** Rows that pass before the figure stops in the window. */
const PASSING = 60;
/** Milliseconds that each reel takes. */
const ROLLS = [1000, 1500] as const;

/** Its record is what it shows. */
export class ReelDigit_IR extends ItemRenderer<number> {
  declare digitLabel: Label;
  override dataChanged(): void {
    this.digitLabel.text = String(this.data);
  }
}
interface Owner {
  tween<T extends object>(target: T): TweenOf<T>;
}

/** A number up to 100 on two reels, which roll to it. A row is as high as the first of them. */
export class NumberReels {
  private readonly reels: readonly List<number>[];

  constructor(
    private readonly panel: Owner,
    private readonly scrollers: readonly [tens: Scroller, ones: Scroller],
    irsn = 'reel_digititem',
  ) {
    const digits = Array.from({ length: PASSING + 11 }, (_, i) => (i === PASSING + 10 ? 10 : i % 10));
    this.reels = scrollers.map((scroller) => {
      scroller.touchEnabled = scroller.touchChildren = false;
      const reel = bindList(scroller, { dp: new ArrayCollection(digits), ir: ReelDigit_IR, irsn, layout: new VerticalLayout({ gap: 0 }) });
      scroller.validateNow();
      return reel;
    });
  }

  /** Shows the number without rolling, and ends a roll that is under way. */
  set(value: number): void {
    this.stop();
    this.figuresOf(value).forEach((figure, i) => (this.reels[i]!.scrollV = figure * this.rowHeight));
  }
  /** `done` runs when both have come to rest. */
  roll(value: number, done: () => void): void {
    this.stop();
    this.figuresOf(value).forEach((figure, i) => {
      const reel = this.reels[i]!;
      reel.scrollV = 0;
      const rolling = this.panel.tween(reel).to({ scrollV: (PASSING + figure) * this.rowHeight }, ROLLS[i]!, quadOut);
      if (i === this.reels.length - 1) rolling.call(done);
    });
  }
  stop(): void {
    this.reels.forEach((reel) => Tween.removeTweens(reel));
  }

  private get rowHeight(): number {
    return this.scrollers[0].height;
  }
  /** The figures of the two reels; 100 shows as 10 tens and no ones. */
  private figuresOf(value: number): [tens: number, ones: number] {
    const capped = Math.min(value || 0, MOST);
    return [Math.floor(capped / 10), capped % 10];
  }
}

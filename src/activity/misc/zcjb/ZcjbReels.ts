/*
 * Shows a number below 1000 on three scrolling lists for hundreds, tens and units. Each list
 * repeats the figures 0 to 9, so a scroll of n rows shows n % 10. Setting a value jumps there and
 * rolling tweens there; both stop the reels first, since a running tween would go on changing
 * scrollV.
 */
import { quadOut, Tween, type TweenOf } from '../../../platform/Tween';
import { bindList } from '../../../platform/ui/bindList';
import { ArrayCollection, type List, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { ReelDigit_IR } from '../../base/NumberReels';

/** Figures that pass before the one that stays. */
const PASSING = 60;
/**
 * Rows in each reel. A roll ends at row 60 + 9 = 69 at the furthest, so the rows must reach beyond
 * that.
 */
const DIGITS = 100;
/** Milliseconds for hundreds, tens and units. */
const ROLLS = [1000, 1500, 2000] as const;

export class ZcjbLuckNumtem_IR extends ReelDigit_IR {}

/** A rate in three figures that roll. */
export class ZcjbReels {
  private readonly reels: readonly List<number>[];

  constructor(
    private readonly panel: { tween<T extends object>(target: T): TweenOf<T> },
    private readonly scrollers: readonly Scroller[],
  ) {
    const digits = Array.from({ length: DIGITS }, (_, i) => i % 10);
    this.reels = scrollers.map((scroller) => {
      // The reels move by code alone, not by the player's finger.
      scroller.touchEnabled = scroller.touchChildren = false;
      const reel = bindList(scroller, {
        dp: new ArrayCollection(digits),
        ir: ZcjbLuckNumtem_IR,
        irsn: 'zcjb_lucky_num',
        layout: new VerticalLayout({ gap: 0 }),
      });
      scroller.validateNow();
      return reel;
    });
  }
  set(value: number): void {
    this.stop();
    this.reels.forEach((reel, i) => (reel.scrollV = this.height * figuresOf(value)[i]!));
  }
  /** `done` runs when the last of them has come to rest. */
  roll(value: number, done: () => void): void {
    this.stop();
    this.reels.forEach((reel, i) => {
      reel.scrollV = 0;
      // For 128 the reels end at rows 61, 62 and 68. They show 1, 2 and 8 because PASSING is a
      // multiple of ten; another number would shift the figures.
      const rolling = this.panel.tween(reel).to({ scrollV: (PASSING + figuresOf(value)[i]!) * this.height }, ROLLS[i]!, quadOut);
      // The last reel has the longest time, so the others are at rest by then.
      if (i === this.reels.length - 1) rolling.call(done);
    });
  }
  stop(): void {
    for (const reel of this.reels) Tween.removeTweens(reel);
  }
  private get height(): number {
    // One row is taken to be as high as the first scroller, for all the reels.
    return this.scrollers[0]!.height;
  }
}

/**
 * 128 gives [1, 2, 8] and 5 gives [0, 0, 5]. The hundreds are not cut to one figure, so the value
 * has to stay below 1000.
 */
const figuresOf = (value: number): number[] => [Math.floor(value / 100), Math.floor(value / 10) % 10, value % 10];

import { bindList } from '../../platform/ui/bindList';
import { ArrayCollection, type ItemRenderer, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout, TileLayout } from '../../platform/ui/layouts';
import { centerHorzRewardScroller } from '../uiLayout';
import { CommonRewardItem1_IR, type RewardEntry } from './rewardCells';

export interface StripLook {
  irsn: string;
  gap?: number;
  /** Several rows of so many cells, in place of one. */
  columns?: number;
  /** A short row stands in the middle of a full one: of how many cells, how wide, and how far apart. */
  centre?: readonly [visible: number, width: number, gap: number];
}
interface Strip {
  rewards: ArrayCollection;
  /** Of the scroller, as the skin has it. */
  x: number;
}
const strips = new WeakMap<Scroller, Strip>();

/** Shows rewards side by side in a scroller that the skin leaves empty. Called again, it only replaces them. */
export function rewardStrip(scroller: Scroller, rewards: readonly RewardEntry[], look: StripLook): void;
/** The same with other cells and the records that they take. */
export function rewardStrip<T>(scroller: Scroller, rewards: readonly NoInfer<T>[], look: StripLook & { ir: new () => ItemRenderer<T> }): void;
export function rewardStrip(scroller: Scroller, rewards: readonly unknown[], look: StripLook & { ir?: new () => ItemRenderer }): void {
  const strip = strips.get(scroller) ?? setUp(scroller, look);
  strip.rewards.source = [...rewards];
  if (look.centre) centerHorzRewardScroller(scroller, strip.x, rewards.length, ...look.centre);
}
function setUp(scroller: Scroller, { irsn, ir = CommonRewardItem1_IR, gap = 0, columns }: StripLook & { ir?: new () => ItemRenderer }): Strip {
  const strip = { rewards: new ArrayCollection(), x: scroller.x };
  const layout = columns ? new TileLayout({ requestedColumnCount: columns, horizontalGap: gap, verticalGap: gap }) : new HorizontalLayout({ gap });
  bindList(scroller, { dp: strip.rewards, ir, irsn, layout });
  strips.set(scroller, strip);
  return strip;
}

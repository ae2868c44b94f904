import type { DotEventArgs } from '../../boot/MsgHdlr';
import { single } from '../../platform/single';
import type { BagItem } from './records';

/** A bag beside the main one, kept by its feature, which names it in `feature.ts`. */
export interface CompanionBag {
  fill(items: readonly BagItem[]): void;
  change(item: BagItem): void;
  /** The badges to ask again after a change. */
  dots(item: BagItem): readonly DotEventArgs[];
}
/** By the kind of bag. */
export const companionBags = single((): Record<number, CompanionBag> => ({}));

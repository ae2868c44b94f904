/*
 * Supplies a chest icon for mail and reuses two existing item frames under the names the mail
 * panels ask for.
 */
import { itemLike } from '../../sandbox/pictures/icons';
import { itemFrames } from '../../sandbox/pictures/itemFrames';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Something came with the mail. */
export const families: Family[] = [[/^image\/item\/60028\b/, 76, 76, () => itemLike('chest', 30)]];
/**
 * Both frames must exist in itemFrames: the exclamation marks silence the type check and would let
 * a missing one through.
 */
export const parts: Record<string, KitPart> = { '65wupinzhidi': itemFrames['65baidi']!, '65wupinzhidikuang': itemFrames['65baikuang']! };

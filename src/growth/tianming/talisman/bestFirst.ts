import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { TalismanCfg } from './TalismanCfg';

/** By quality, and within one by type. */
export const bestFirst = (items: readonly BagItem[]): BagItem[] =>
  sortBy(items, ({ itemId }) => TalismanCfg.ins().getFabaoType(itemId) - 100 * TalismanCfg.ins().getFabaoQuality(itemId));

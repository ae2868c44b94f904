import { single } from '../../platform/single';
import type { Palette } from '../uiQuality';
import { BagCfg } from './BagCfg';
import type { ItemRecord } from './records';

/** Where icon, name and quality of one equipment source come from. */
export interface ItemSource {
  icon(itemId: number): string;
  name(itemId: number): string;
  /** Missing where the quality comes from the record. */
  quality?(itemId: number): number;
  /** What a cell writes in place of the name. */
  caption?(item: ItemRecord): string;
  /** Only pieces of growth lines have a stage. */
  stage?(itemId: number): number;
  palette?: Palette;
  /** The colour of its name in a floating tip, as six digits. */
  tipColor?(quality: number): string;
  /** A gain tip takes the quality that the server sent, not that of the tables. */
  gainHasQuality?: true;
  /** Icon and name in a gain tip, where they differ from those in a cell. */
  gain?: Pick<ItemSource, 'icon' | 'name'>;
}

/** As the item table has it. */
export const plainItem: ItemSource = {
  icon: (id) => BagCfg.ins().getItemIconUrl(id),
  name: (id) => BagCfg.ins().getItemName(id),
  quality: (id) => BagCfg.ins().getItemQuality(id),
};

/** By equipment source. Each feature names its own in its `feature.ts`. */
export const itemSources = single((): Record<number, ItemSource> => ({}));
export const itemSource = (equipSrc: number): ItemSource => itemSources()[equipSrc] ?? plainItem;

/** In a cell: the tables' quality, or the record's own. */
export const qualityOf = (item: ItemRecord): number => itemSource(item.equipSrc ?? 0).quality?.(item.itemId) ?? item.quality ?? 1;

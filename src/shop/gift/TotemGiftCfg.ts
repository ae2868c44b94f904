/*
 * Points the inherited table reader at the rows of `kaifu_totemgift`.
 */
import { single } from '../../platform/single';
import { GiftTableCfg } from './GiftTableCfg';

/** Packs around totems. */
export class TotemGiftCfg extends GiftTableCfg {
  static ins = single(() => new TotemGiftCfg('kaifu_totemgift'));
}

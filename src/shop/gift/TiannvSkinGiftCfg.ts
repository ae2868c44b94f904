import { single } from '../../platform/single';
import { GiftTableCfg } from './GiftTableCfg';

/** Packs around the looks of the heavenly maid. */
export class TiannvSkinGiftCfg extends GiftTableCfg {
  static ins = single(() => new TiannvSkinGiftCfg('kaifu_shouhuskingift'));
}

import { single } from '../../platform/single';
import { GiftTableCfg } from './GiftTableCfg';

/** Packs around the cards of the tujian. */
export class TujianGiftCfg extends GiftTableCfg {
  static ins = single(() => new TujianGiftCfg('kaifu_tujiangift'));
}

/**
 * Maps a style number to the skins of a row and of its reward cell, and to a background where the
 * style has one. A number without an entry, such as 0, gives an empty string from each getter.
 */
interface Style {
  row: string;
  cell: string;
  ground?: string;
}
const PLANID_OLD = 1;
const PLANID_NEW = 2;
const styles: Readonly<Record<number, Style>> = {
  [PLANID_OLD]: { row: 'seckill_buy_item', cell: 'reward_auxitem06' },
  [PLANID_NEW]: { row: 'seckillRushToPurchase_item', cell: 'reward_auxitem03', ground: 'resource/ui/68bg/319bg01.png' },
};

/** The two looks of the flash sale. */
export class SeckillBuyUtil {
  static readonly PLANID_OLD = PLANID_OLD;
  static readonly PLANID_NEW = PLANID_NEW;
  static getItemRendererSkinName = (style: number): string => styles[style]?.row ?? '';
  static getRewardItemSkinName = (style: number): string => styles[style]?.cell ?? '';
  /**
   * Takes the style that getDistinguishId returns, not a plan; style 1 has no ground and gives an
   * empty string.
   */
  static getBgImgByPlanId = (style: number): string => styles[style]?.ground ?? '';
}

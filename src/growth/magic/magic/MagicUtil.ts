import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { isMagicRingItem } from '../../../common/item/itemTypes';
import * as UIUtil from '../../../common/UIUtil';
import { LIGHT_NUM } from '../ring/values';
import { MagicCfg } from './MagicCfg';
import { MagicMgr } from './MagicMgr';

/** The qualities of the letters in a ring's many-coloured name. */
const COLOURFUL = [3, 1, 6, 4, 5, 7, 2];
/** The key of each ring quality's word, and the ground of its passive skills. */
const QUALITIES = [
  ['lv', '65pinjielv'],
  ['lan', '65pinjielan'],
  ['zi', '65pinjiezi'],
  ['cheng', '65pinjiecheng'],
  ['hong', '65pinjiehong'],
  ['jin', '65pinjiehuang'],
  ['caise', '65pinjiecai'],
] as const;
const ofQuality = (quality: number): readonly [word: string, ground: string] => QUALITIES[quality - 1] ?? QUALITIES[0];

export class MagicUtil {
  static readonly MAGIC_RING_UP_ATTR_NUM = 4;
  /** Lights of one light-up level. */
  static readonly MAGIC_RING_LIGHT_NUM = LIGHT_NUM;
  static readonly MAGIC_RING_QUALITY_ATTR_NUM = 5;

  static getQualityStr(quality: number): string {
    return ofQuality(quality)[0];
  }
  static getPassiveBg(quality: number): string {
    return ofQuality(quality)[1];
  }
  /** A name as markup; `itemId` tells whether it is a ring's name or an item's. */
  static getNameTextFlow(name: string, quality: number, itemId = 0, darkBg = false): string {
    const colour = (of: number): string => UIUtil.getMagicRingQualityColor2Str(of, darkBg);
    const cfg = BagCfg.ins();
    if (itemId && !isMagicRingItem(cfg.getItemType(itemId))) return UIUtil.fontTag(cfg.getItemQualityColorLCBGStr(itemId), name);
    if (quality >= 1 && quality <= 6) return UIUtil.fontTag(colour(quality), name);
    return Array.from(name, (letter, at) => UIUtil.fontTag(colour(COLOURFUL[at % COLOURFUL.length]), letter)).join('');
  }

  /** The first that the bag holds of the items that activate a ring, or else the last of them. */
  static getMagicRingActItemId(ringType: number): number {
    const itemIds = MagicCfg.ins().getMagicRingActItemIds(ringType);
    return itemIds.find((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0) ?? itemIds.at(-1) ?? 0;
  }
  /** Whether the item activates the ring, or is a chip of one that does. */
  static checkCanUpgrade(ringType: number, itemId: number): boolean {
    const cfg = MagicCfg.ins();
    const composed = new Set(cfg.getAllComposeCnfIds());
    return cfg.getMagicRingActItemIds(ringType).some((id) => id === itemId || (composed.has(id) && cfg.getComposeChipId(id) === itemId));
  }
  /** The formation can rise; at some levels it waits until every other has reached them. */
  static checkZhenfaCanUpgrade(id: number): boolean {
    const cfg = MagicCfg.ins();
    const mgr = MagicMgr.ins();
    const lv = mgr.getMagicZhenfaLv(id);
    return !cfg.getMagicZhenfaCondLvs(id).includes(lv) || cfg.getMagicZhenfaIds().every((other) => mgr.getMagicZhenfaLv(other) >= lv);
  }
}

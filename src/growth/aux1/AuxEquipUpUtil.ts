import type { ItemRecord } from '../../common/item/records';
import { AuxEquipUpCfg } from './AuxEquipUpCfg';

/** Keys of a piece's extra values. */
const UP_LV = 1004;
const SUCCESS_RATE = 1005;
type Piece = Pick<ItemRecord, 'advAttrs'> | null | undefined;

/** How far a piece of aux equipment was raised in quality. */
export class AuxEquipUpUtil {
  static getAttrVal(piece: Piece, key: number, none: number): number {
    return piece?.advAttrs?.find(({ ck }) => ck === key)?.cv ?? none;
  }
  static getUpLv(piece: Piece): number {
    return AuxEquipUpUtil.getAttrVal(piece, UP_LV, 1);
  }
  static getSuccessRate(piece: Piece): number {
    return AuxEquipUpUtil.getAttrVal(piece, SUCCESS_RATE, 0);
  }
  static isColor(piece: Piece): boolean {
    return AuxEquipUpCfg.ins().isColor(AuxEquipUpUtil.getAttrVal(piece, UP_LV, 0));
  }
  /** Added to the piece's attribute, as a share of it. */
  static getExtraRatio(piece: Piece): number {
    return AuxEquipUpCfg.ins().getRate(AuxEquipUpUtil.getAttrVal(piece, UP_LV, 0)) / 100;
  }
}

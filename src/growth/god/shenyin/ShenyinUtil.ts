import { type AttrPair, fcOfMerged } from '../../../common/growth/fcSums';
import { ShenyinCfg } from './ShenyinCfg';

/** How the seals (shenyin) look and are called, and what they are worth. */
export class ShenyinUtil {
  /** The ground of a seal, in "image/shenyinbase/"; empty for no seal. */
  static getShenyinBaseImg(type: number): string {
    return type ? `shenyin${type}` : '';
  }
  /** The picture of a seal and what stands behind it, in "image/shenyinicon/". */
  static getShenyinIconImg(type: number): string {
    return `shenyinicon${type}`;
  }
  static getShenyinBgImg(type: number): string {
    return `shenyinbg${type}`;
  }
  /** Lettering: what the spirit of the seal gives. */
  static getShenyinAttrImg(type: number): string {
    return `114zhenling${type}`;
  }
  static getZhenweiNameImg(position: number): string {
    return `114zhenweiming${position}`;
  }
  static getJitanNameStr(type: number): string {
    return `shenyin_jitan_${type}`;
  }
  static getShenzhenNameStr(type: number): string {
    return `shenyin_name_${type}`;
  }
  static getShenyinDetailTitleStr(type: number): string {
    return `shenyin_name_${type}`;
  }

  /** The attributes of the activation, from level 1 on with those of the level. */
  static getAttrs(type: number, lv: number): AttrPair[] {
    const ofLevel = ShenyinCfg.ins().getAttrs(type, lv);
    return ShenyinCfg.ins()
      .getActivateAttrs(type)
      .map(([attrType, value], i) => [attrType, value + ofLevel[i][1]]);
  }
  static calcActiveFc(type: number): number {
    return fcOfMerged(ShenyinCfg.ins().getActivateAttrs(type));
  }
  static calcShenyinFc(type: number, lv: number): number {
    return fcOfMerged(ShenyinUtil.getAttrs(type, lv));
  }

  static calcNowActiveLv(_type: number, lv: number, breakLvs: readonly number[]): number {
    return breakLvs.findLast((breakLv) => breakLv <= lv) ?? 0;
  }
  static calcNextActiveLv(_type: number, lv: number, breakLvs: readonly number[]): number {
    return breakLvs.find((breakLv) => breakLv > lv) ?? 0;
  }
}

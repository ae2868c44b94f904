import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_shenbing } from '../../ids/auxTypes';
import { Func_JieBai } from '../../ids/functions';
import { JieBaiMgr } from '../../social/jiebai/JieBaiMgr';
import { SkinMgr } from './SkinMgr';
import { skinWords } from './skinWords';

/** What the skin panels of the role and those of the growth lines share. */
export class SkinUtil {
  static skinType2Str(skinType: number): string {
    return skinWords[skinType] ?? '';
  }
  /** The weapon has a line in both registries; its skins belong to the growth line. */
  static isRoleSkin(firstType: number): boolean {
    return firstType !== AuxType_shenbing && SkinMgr.ins().has(firstType);
  }
  /** A skin that ends some day. */
  static checkSkinLimit(skinType: number, skinId: number): boolean {
    return SkinMgr.ins().has(skinType) && SkinMgr.ins().getCfg(skinType).getSkinLimitTime(skinId) !== 0;
  }
  /** Whether timed skins of the type can be prolonged. */
  static checkCanRecharge(skinType: number): boolean {
    return skinType === AuxType_shenbing;
  }
  /** The item that activates the skin. */
  static skinId2ItemId(skinId: number, firstType: number): number {
    return (SkinUtil.isRoleSkin(firstType) ? SkinMgr : AuxMgr).ins().getCfg(firstType).getSkinItemId(skinId);
  }
  /** Sworn brothers see only the title of their own group. */
  static isShowSkinBySystem(system: number, skinId: number): boolean {
    return system !== Func_JieBai || JieBaiMgr.ins().isSameToJieBaiByTitleId(skinId);
  }
}

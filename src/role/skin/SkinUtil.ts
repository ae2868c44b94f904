import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { BagCfg } from '../../common/item/BagCfg';
import { lookId } from '../../common/model/lookKeys';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_change, AuxType_shenbing } from '../../ids/auxTypes';
import { Func_JieBai } from '../../ids/functions';
import { NetMsg_SKIN_ActiveRandSkin, NetMsg_SKIN_ActiveSkin } from '../../ids/netMessages';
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
  /** The skin is a timed one. */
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
  static isCharm(itemId: number): boolean {
    return BagCfg.ins().getAuxActItemFirstType(itemId) === AuxType_change;
  }
  /** A charm transforms the role into what its row names, or else into what the server picks. */
  static useCharm(itemId: number): void {
    const firstType = AuxType_change;
    const look = BagCfg.ins().getAuxActItemAuxId(itemId);
    if (look) NetMsgHdlr.ins().requestMsg(NetMsg_SKIN_ActiveSkin, { firstType, skinId: lookId(look) });
    else NetMsgHdlr.ins().requestMsg(NetMsg_SKIN_ActiveRandSkin, { firstType, itemId });
  }
  /** Sworn brothers see only the title of their own group. */
  static isShowSkinBySystem(system: number, skinId: number): boolean {
    return system !== Func_JieBai || JieBaiMgr.ins().isSameToJieBaiByTitleId(skinId);
  }
}

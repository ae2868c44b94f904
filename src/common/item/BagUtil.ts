/*
 * Answers questions about bag items by joining the item table with the state of events, growth
 * systems and the bag. The gift tests go by item type, except that items of events depend on
 * whether their event still wants them. The badge test builds on the gift test and adds conditions
 * for two types. Breaking down is decided by the manager of the growth system that the item
 * activates. Nothing is stored here, so each answer follows the current state.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FestivalConvertCfg } from '../../activity/festival/shop/FestivalConvertCfg';
import { FestivalConvertMgr } from '../../activity/festival/shop/FestivalConvertMgr';
import { HefuLianyaoCfg } from '../../activity/hefu/draw/HefuLianyaoCfg';
import { HefuLianyaoMgr } from '../../activity/hefu/draw/HefuLianyaoMgr';
import { AnimalsAwakeCfg } from '../../activity/wonderful/animals/AnimalsAwakeCfg';
import { AnimalsAwakeMgr } from '../../activity/wonderful/animals/AnimalsAwakeMgr';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_pet, AuxType_tiannv, AuxType_title, AuxType_xingjun } from '../../ids/auxTypes';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { FirstRchgLoginGiftCfg } from '../../shop/recharge/FirstRchgLoginGiftCfg';
import { lookId } from '../model/lookKeys';
import { BagCfg } from './BagCfg';
import { BagMgr } from './BagMgr';
import { pieceScore } from './pieceScore';
import { isCommonItemInOtherBag, ItemType_Activity, ItemType_FirstRechargeGift, ItemType_PetChip } from './itemTypes';
import type { ItemRecord } from './records';

/** Item types that are used from the bag; what each gives is the server's business. */
const GIFT_TYPES = new Set([2, 3, 11, 13, 100, 14, 16, 17, 21, 23, 24, 26, 25, 28, 29, 33, 36, 40]);

/** Which items of the bag act as gifts, carry a badge or can be broken down. */
export class BagUtil {
  static isGiftByItemType(itemType: number, itemId: number): boolean {
    // This type is left out of the set above, because its answer changes with the running events.
    if (itemType === ItemType_Activity) return isLeftOver(itemId, () => !FestivalConvertMgr.ins().isOpen());
    return GIFT_TYPES.has(itemType);
  }
  /** Decides which tip the bag opens. */
  static isGiftByItemId(itemId: number): boolean {
    const itemType = BagCfg.ins().getItemType(itemId);
    // Asks about this one item, where isGiftByItemType asks whether the festival is open at all.
    // The two can therefore disagree on the same item.
    if (itemType === ItemType_Activity) return isLeftOver(itemId, () => FestivalConvertCfg.ins().checkCanConvert(itemId));
    return BagUtil.isGiftByItemType(itemType, itemId);
  }

  static hasGiftDotByItemId(itemId: number): boolean {
    const itemType = BagCfg.ins().getItemType(itemId);
    // What is no gift gets no badge, so the conditions below only narrow the answer.
    if (!BagUtil.isGiftByItemType(itemType, itemId)) return false;
    if (itemType === ItemType_FirstRechargeGift) {
      return KaifuActivityMgr.ins().getOpenServerDays() >= FirstRchgLoginGiftCfg.ins().getUnLockDay(itemId);
    }
    // Gift types other than the pet chip need nothing more here.
    return itemType !== ItemType_PetChip || hasEnoughChips(itemId);
  }

  /** An activation item whose object the player has already. */
  static canItemDecompose(itemId: number): boolean {
    const firstType = BagCfg.ins().getAuxActItemFirstType(itemId);
    // A growth type without an entry in the table, such as the 0 of an item that activates
    // nothing, gives false.
    return decomposable[firstType]?.(BagCfg.ins().getAuxActItemAuxId(itemId)) ?? false;
  }

  /** To sort pieces by. */
  static getEquipmentScore(item: ItemRecord): number {
    return pieceScore(item);
  }

  static isCommonItemInOtherBag = isCommonItemInOtherBag;
  static getAuxTypeByItemType(itemType: number): number | undefined {
    return itemType === ItemType_PetChip ? AuxType_pet : undefined;
  }
}

/** An event's item becomes a gift when its event does not need it. */
function isLeftOver(itemId: number, otherwise: () => boolean): boolean {
  // The two events with items of their own are asked first; `otherwise` is called only for an item
  // that belongs to neither.
  if (itemId === HefuLianyaoCfg.ins().getLianyaoItemId()) return !HefuLianyaoMgr.ins().checkLianyaoOpen();
  if (AnimalsAwakeCfg.ins().isLinshiActiveItem(itemId)) return !AnimalsAwakeMgr.ins().isOpen();
  return otherwise();
}

function hasEnoughChips(chipId: number): boolean {
  const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
  const composeId = cfg.getComposeIdByChipId(chipId);
  // Without a compose row the answer is false before the needed number is looked up. With 50 chips
  // needed, 49 held give false and 50 give true.
  return composeId > 0 && BagMgr.ins().getItemCountByItemId(chipId) >= cfg.getComposeChipNum(composeId);
}

/**
 * The manager is fetched on each call, so building the table below while the module loads asks for
 * none.
 */
const ownsCompanion =
  (auxType: number) =>
  (typeId: number): boolean =>
    Aux2Mgr.ins().getMgr(auxType).canDecompose(typeId);
/** By the growth type that the item belongs to. */
const decomposable: Record<number, (auxId: number) => boolean> = {
  [AuxType_partner]: ownsCompanion(AuxType_partner),
  [AuxType_xingjun]: ownsCompanion(AuxType_xingjun),
  // The skin managers are asked by look id, so the item's `act_id` is converted first.
  [AuxType_title]: (compId) => SkinMgr.ins().getMgr(AuxType_title).canSkinDecompose(lookId(compId)),
  [AuxType_tiannv]: (compId) => AuxMgr.ins().getMgr(AuxType_tiannv).canSkinDecompose(lookId(compId)),
};

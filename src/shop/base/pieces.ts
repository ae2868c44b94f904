import * as UIUtil from '../../common/UIUtil';
import { Shop_AwakeEquip } from '../../ids/shops';
import { EquipCfg } from '../../role/equip/EquipCfg';
import type { Equipment } from '../../role/equip/EquipmentBag';
import { EquipMgr } from '../../role/equip/EquipMgr';
import { AwakeGoldEquipCfg } from '../../role/profession/AwakeGoldEquipCfg';
import { AwakeGoldEquipMgr } from '../../role/profession/AwakeGoldEquipMgr';

/** The equipment that one of the two equipment shops sells and takes in. */
interface Pieces {
  lv(itemId: number): number;
  fc(itemId: number): number;
  /** The fighting capacity of what the player wears in that slot. */
  wornFc(itemId: number): number;
  /** What a piece yields when it is traded in. */
  frag(itemId: number): number;
  /** The pieces that the player has and does not wear. */
  spare(): Equipment[];
}

const gold: Pieces = {
  lv: (itemId) => EquipCfg.ins().getEquipmentLv(itemId),
  fc: (itemId) => EquipMgr.ins().getEquipmentFc(itemId, UIUtil.GOLDEQUIP_QUALITY),
  wornFc: (itemId) => {
    const worn = EquipMgr.ins().getRoleEquipedByType(EquipCfg.ins().getEquipmentType(itemId));
    return worn ? EquipMgr.ins().getEquipmentFc(worn.itemId, worn.quality) : 0;
  },
  frag: (itemId) => EquipCfg.ins().getGoldFrag(EquipCfg.ins().getEquipmentType(itemId), EquipCfg.ins().getEquipmentLv(itemId)),
  spare: () =>
    EquipMgr.ins()
      .getAllGoldEquip()
      .filter(({ id }) => !EquipMgr.ins().isEquipedById(id)),
};
const awakened: Pieces = {
  lv: (itemId) => AwakeGoldEquipCfg.ins().getEquipmentLv(itemId),
  fc: (itemId) => AwakeGoldEquipCfg.ins().getEquipmentFc(itemId),
  wornFc: (itemId) => {
    const worn = AwakeGoldEquipMgr.ins().getEquipedByType(AwakeGoldEquipCfg.ins().getEquipmentType(itemId));
    return worn ? AwakeGoldEquipCfg.ins().getEquipmentFc(worn.itemId) : 0;
  },
  frag: (itemId) => AwakeGoldEquipCfg.ins().getEquipmentFrag(itemId),
  spare: () =>
    EquipMgr.ins()
      .getAllAwakeEquip()
      .filter(({ id }) => !AwakeGoldEquipMgr.ins().isAwakeGoldEquipedById(id)),
};
export const piecesOf = (shopId: number): Pieces => (shopId === Shop_AwakeEquip ? awakened : gold);

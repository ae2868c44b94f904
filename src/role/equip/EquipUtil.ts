import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { Op_AutoMelt, OPTimeCtrl } from '../../boot/OPTimeCtrl';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { GOLDEQUIP_QUALITY } from '../../common/uiQuality';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { FlyEquipMgr } from '../../growth/fly/flyEquip/FlyEquipMgr';
import { Func_ChangeProfession, Func_EquipShop } from '../../ids/functions';
import { NetMsg_EQUIP_AutoRonglian } from '../../ids/netMessages';
import { Panel_BagUI, Panel_EquipSmelt } from '../../ids/panels';
import { Privilege_AutoSmelt } from '../../ids/privileges';
import { Shop_AwakeEquip, Shop_GoldEquip } from '../../ids/shops';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { ShopMgr } from '../../shop/base/ShopMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { AwakeGoldEquipCfg } from '../profession/AwakeGoldEquipCfg';
import { AwakeGoldEquipMgr } from '../profession/AwakeGoldEquipMgr';
import { RoleMgr } from '../RoleMgr';
import { EquipCfg } from './EquipCfg';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';
import { EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role } from './slots';

const wornTests: Readonly<Record<number, (id: number) => boolean>> = {
  [EquipSrc_Role]: (id) => EquipMgr.ins().isEquipedById(id),
  [EquipSrc_God]: (id) => EquipMgr.ins().isGodEquipedById(id),
  [EquipSrc_Awake]: (id) => AwakeGoldEquipMgr.ins().isAwakeGoldEquipedById(id),
  [EquipSrc_Fly]: (id) => FlyEquipMgr.ins().isFlyEquipedById(id),
};

/** A shop's offer for one slot, and how its pieces compare with the worn one. */
interface Sale {
  shopId: number;
  cfg: { getEquipmentType(itemId: number): number; getEquipmentLv(itemId: number): number };
  score(itemId: number): number;
  wornScore: number;
  mayBuy?(row: number): boolean;
}

/** Questions about equipment that several panels and badges ask. */
export class EquipUtil {
  /** With fewer free places the bag counts as full. */
  static readonly EQUIPMENT_BAG_FULL_WARNING_CNT = 20;
  /** Automatic smelting starts when more than this share of the bag is taken. */
  static readonly AUTO_RONGLIAN_PERCENT = 0.8;
  /** Pieces smelted at once: automatically, and by hand. */
  static readonly RONGLIAN_MAX = 50;
  static readonly RONGLIAN_MIN = 9;

  static isWorn({ id, equipSrc }: Equipment): boolean {
    return wornTests[equipSrc]?.(id) ?? (AuxMgr.ins().has(equipSrc) && AuxMgr.ins().getMgr(equipSrc).isEquipedById(id));
  }

  /** The shop row of the best affordable gold piece that beats the worn one, also where god equipment covers that; 0 for none. */
  static checkGoldEquipDotImg(slot: number): number {
    const worn = EquipMgr.ins().getRoleEquipedByType(slot);
    if (!FuncMgr.ins().isFuncOpen(Func_EquipShop) || !worn) return 0;
    return bestOnSale(slot, {
      shopId: Shop_GoldEquip,
      cfg: EquipCfg.ins(),
      score: (itemId) => EquipMgr.ins().getEquipmentScore(itemId, GOLDEQUIP_QUALITY),
      wornScore: EquipMgr.ins().getEquipmentScore(worn.itemId, worn.quality),
      mayBuy: (row) => ShopMgr.getCfg(Shop_GoldEquip).getCondCount(row) <= DungeonMgr.ins().getTempleCurLayer(),
    });
  }
  /** The shop row of the best affordable awakened piece that beats the worn one, 0 for none. */
  static checkAwakeGoldEquipDotImg(slot: number): number {
    const worn = AwakeGoldEquipMgr.ins().getEquipedByType(slot);
    if (!FuncMgr.ins().isFuncOpen(Func_ChangeProfession) || !worn) return 0;
    const cfg = AwakeGoldEquipCfg.ins();
    return bestOnSale(slot, {
      shopId: Shop_AwakeEquip,
      cfg,
      score: (itemId) => cfg.getEquipmentFc(itemId),
      wornScore: cfg.getEquipmentFc(worn.itemId),
    });
  }

  static isEquipmentBagEnougth(): boolean {
    return RoleMgr.ins().getEquipmentCapacity() >= EquipMgr.ins().getEquipmentCount() + EquipUtil.EQUIPMENT_BAG_FULL_WARNING_CNT;
  }
  /** Asked before anything that can yield equipment: whether it may go on. A full bag is smelted automatically, or the player is told. */
  static checkEquipmentBagEnougth(): boolean {
    if (EquipUtil.isEquipmentBagEnougth()) return true;
    if (isAutoSmeltOn()) {
      EquipUtil.autoRonglian(EquipUtil.RONGLIAN_MAX);
      return true;
    }
    if (![Panel_EquipSmelt, Panel_BagUI].some((id) => UILayerMgr.ins().hasUILayer(id))) askToSmelt();
    return false;
  }
  static isNeedAutoRonglian(): boolean {
    return isAutoSmeltOn() && EquipMgr.ins().getEquipmentCount() > EquipUtil.AUTO_RONGLIAN_PERCENT * RoleMgr.ins().getEquipmentCapacity();
  }
  /** Smelts up to that many pieces that nobody needs. */
  static autoRonglian(count: number): void {
    if (!OPTimeCtrl.ins().checkAndDo(Op_AutoMelt, false)) return;
    const ids = EquipMgr.ins()
      .getRonglianList(count)
      .map(({ id }) => id);
    if (ids.length) NetMsgHdlr.ins().requestMsg(NetMsg_EQUIP_AutoRonglian, { ids }, () => OPTimeCtrl.ins().clearTime(Op_AutoMelt));
  }
}

const isAutoSmeltOn = (): boolean => VipUtil.hasPrivilege(Privilege_AutoSmelt) && EquipMgr.ins().getAutoRonglianFlag();
function askToSmelt(): void {
  const msg = SN.GS('role_bag_capacity_not_enough').replace('CNT', String(EquipUtil.EQUIPMENT_BAG_FULL_WARNING_CNT));
  const smelt = (): void => openPanel(Panel_EquipSmelt);
  confirm({ msg, confirmFunc: smelt, title: 'qianwangronglian' });
}

/** The row with the highest piece that the player could buy now; the first of equals. */
function bestOnSale(slot: number, { shopId, cfg, score, wornScore, mayBuy = () => true }: Sale): number {
  const shop = ShopMgr.getCfg(shopId);
  const purse = ShopMgr.getMgr(shopId).getAttrValByShopId();
  let best = { row: 0, lv: -1 };
  for (const row of shop.getAllEquipShopEquip()) {
    const ids = shop.getEquipId(row);
    const itemId = ids.length > 1 ? ids[RoleMgr.ins().getOldProfession() - 1] : ids[0];
    const lv = cfg.getEquipmentLv(itemId);
    const fits = cfg.getEquipmentType(itemId) === slot && lv <= RoleMgr.ins().getLv() && score(itemId) > wornScore;
    if (fits && lv > best.lv && mayBuy(row) && shop.getGoldCost(row) <= purse) best = { row, lv };
  }
  return best.row;
}

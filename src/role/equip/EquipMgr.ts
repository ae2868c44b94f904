/*
 * Keeps the server's latest word on the role's equipment and answers questions about it. The
 * message handler feeds it: one push replaces the worn ids and strengthening levels, others add
 * pieces to the shared bag or remove them. Slots store only piece ids, so each question about a
 * worn piece looks it up in the bag again. Sums over levels are left to the growth objects, and
 * this class combines them with the pieces' own attributes. Two settings of the player live in the
 * device's store instead, under a key for each role.
 */
import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { PbUtil } from '../../boot/PbUtil';
import { fcOfMerged, totalOf } from '../../common/growth/fcSums';
import { pieceScore } from '../../common/item/pieceScore';
import { Selection } from '../../common/lists/Selection';
import { GOLDEQUIP_QUALITY } from '../../common/uiQuality';
import { sameId } from '../../engine/ids';
import { GodEquipCfg } from '../../growth/god/equip/GodEquipCfg';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { DotEvent_HideDotSettingChange } from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import { outside } from '../../platform/outside';
import { singleState } from '../../platform/single';
import { RoleMgr } from '../RoleMgr';
import { EquipCfg } from './EquipCfg';
import { EquipGrowth } from './EquipGrowth';
import { type Equipment, EquipmentBag } from './EquipmentBag';
import { EquipShengpin } from './EquipShengpin';
import { EquipUtil } from './EquipUtil';
import { emptySlotIcon, EquipmentTypeList, EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role, SHENGPIN_STAR_NUM } from './slots';
import { smeltable } from './smeltable';

/** Two choices of the player's, which the device keeps for each role. */
const HIDE_DOT = 'equip_hide_dot';
/**
 * Both strings are part of the stored keys, so changing one loses the choices that players have
 * already saved.
 */
const AUTO_SMELT = 'equip_auto_ronglian';

/**
 * Each name is at once a field of the pushed info and a field of the state below, and initData
 * relies on that. A new kind needs all three.
 */
const growthKinds = ['qianghua', 'jinglian', 'duanlian', 'gem'] as const;
export type GrowthKind = (typeof growthKinds)[number];

/**
 * A function and not a constant, so that every reset gets maps, growths and a selection of its own
 * instead of sharing filled ones.
 */
const nothing = () => ({
  /** The id of the piece that each slot wears. */
  worn: new Map<number, number>(),
  godWorn: new Map<number, number>(),
  qianghua: new EquipGrowth(EquipCfg.ins().qianghua),
  jinglian: new EquipGrowth(EquipCfg.ins().jinglian),
  duanlian: new EquipGrowth(EquipCfg.ins().duanlian),
  gem: new EquipGrowth(EquipCfg.ins().gem),
  shengpin: new EquipShengpin(),
  /** Pieces chosen for smelting. */
  chosen: new Selection(),
  /** Server second at which new pieces last began a smelting. */
  smeltedAt: 0,
});

/** What the role wears, how far its slots are strengthened, and what all that gives. */
export class EquipMgr {
  static ins = singleState(() => new EquipMgr());
  static readonly SHENGPIN_STAR_NUM = SHENGPIN_STAR_NUM;
  /** Server seconds between two automatic smeltings that new pieces start. */
  static readonly AUTO_RONGLIAN_INTERVAL = 10;
  private fromServer = nothing();
  /**
   * Scores by item id and quality. They depend on nothing of the role's, so clear leaves them in
   * place.
   */
  private readonly scores = new Map<number, number>();

  /**
   * Swaps the whole state at once. A growth object that was taken from getGrowth before this keeps
   * the old levels, so fetch it again afterwards.
   */
  clear(): void {
    this.fromServer = nothing();
  }
  /**
   * Replaces what is worn and all levels, but leaves the smelting choice and the time of the last
   * smelting alone. The growth objects are updated in place, so references to them stay valid
   * here.
   */
  initData(info: Messages['EquipmentInfoNty']): void {
    const { fromServer } = this;
    fromServer.worn = PbUtil.KvArray2Map(info.worn);
    fromServer.godWorn = PbUtil.KvArray2Map(info.godWorn);
    // A kind that the message leaves out is set back to no levels and master level 0; it does not
    // keep its former state.
    for (const kind of growthKinds) fromServer[kind].set(info[kind]?.lvs ?? [], info[kind]?.masterLv ?? 0);
    fromServer.shengpin.set(info.shengpin);
  }
  /** One way of strengthening; panels treat them alike. */
  getGrowth = (kind: GrowthKind): EquipGrowth => this.fromServer[kind];

  /**
   * Worn pieces are in this list too, because pieceIn finds them there by id. Counts taken from it
   * include them.
   */
  get equipmentBag(): readonly Equipment[] {
    return EquipmentBag.ins().pieces;
  }
  /** A large bag comes in several lists. */
  initEquipmentBagData(pieces: readonly Equipment[]): void {
    for (const piece of pieces) EquipmentBag.ins().add(piece);
  }
  /**
   * Adds the piece first, so that it is already in the bag when a smelting starts.
   */
  addEquipment(piece: Equipment): void {
    EquipmentBag.ins().add(piece);
    const now = NetTimer.ins().getServerTime();
    // The interval itself still counts as too early: after a smelting at second 100, a piece at
    // 110 starts none and one at 111 may. With the initial 0 the first piece does not have to
    // wait.
    if (now - this.fromServer.smeltedAt <= EquipMgr.AUTO_RONGLIAN_INTERVAL || !EquipUtil.isNeedAutoRonglian()) return;
    // Noted before the smelting begins, so that pieces arriving on account of it find the interval
    // already running.
    this.fromServer.smeltedAt = now;
    EquipUtil.autoRonglian(EquipUtil.RONGLIAN_MAX);
  }
  /**
   * Returns the removed piece, since the message handler needs its source after it has left the
   * bag; null if there was none.
   */
  delEquipment(id: number): Equipment | null {
    return EquipmentBag.ins().remove(id);
  }

  getEquipmentById = (id: number): Equipment | null => EquipmentBag.ins().getById(id);
  getEquipmentCount = (): number => this.equipmentBag.length;
  getItemCount = (equipSrc: number, itemId: number): number => EquipmentBag.ins().getCount(equipSrc, itemId);
  /**
   * Gold pieces are no source of their own: they are the role's pieces with the gold quality.
   */
  getAllGoldEquip = (): Equipment[] => EquipmentBag.ins().bySource(EquipSrc_Role).filter(isGold);
  getAllAwakeEquip = (): Equipment[] => EquipmentBag.ins().bySource(EquipSrc_Awake);
  getAllGodEquip = (): Equipment[] => EquipmentBag.ins().bySource(EquipSrc_God);
  getAllFlyEquip = (): Equipment[] => EquipmentBag.ins().bySource(EquipSrc_Fly);
  /** The pieces that nobody wears, also those of growth lines. */
  getUnequipedEquipmentList = (): Equipment[] => this.equipmentBag.filter((piece) => !EquipUtil.isWorn(piece));

  /** God equipment covers what the slot wears beneath it. */
  getEquipedByType = (slot: number): Equipment | null => this.getGodEquipedByType(slot) ?? this.getRoleEquipedByType(slot);
  getGodEquipedByType = (slot: number): Equipment | null => this.pieceIn(this.fromServer.godWorn, slot);
  /**
   * Looks at the role's own piece even when god equipment covers the slot. The shengpin getters
   * below depend on this.
   */
  getGoldEquipedByType(slot: number): Equipment | null {
    const piece = this.getRoleEquipedByType(slot);
    return piece && isGold(piece) ? piece : null;
  }
  /**
   * Asks about the role's own pieces only; those in the god slots are tracked in a separate map
   * with its own check.
   */
  isEquipedById = (id: number): boolean => [...this.fromServer.worn.values()].some((worn) => sameId(worn, id));
  isGodEquipedById = (id: number): boolean => [...this.fromServer.godWorn.values()].some((worn) => sameId(worn, id));
  getEquipmentDefIcon = (slot: number): string => emptySlotIcon(slot);

  /** The best piece of the bag that the role can wear there and that beats the worn one. */
  getCanEquipable(slot: number): Equipment | null {
    // Compared with the role's own worn piece and not with getEquipedByType, so a god piece on top
    // does not hide a better one for the place beneath it.
    const wearable = rolePiecesFor(slot).filter(({ itemId }) => canWear(itemId));
    return better(wearable, this.getRoleEquipedByType(slot));
  }
  canEquipable = (slot: number): boolean => !!this.getCanEquipable(slot);
  /**
   * God pieces take their slot from their own table, and neither level nor profession is tested
   * here.
   */
  getCanGodEquipable(slot: number): Equipment | null {
    const fits = this.getAllGodEquip().filter(({ itemId }) => GodEquipCfg.ins().getType(itemId) === slot);
    return better(fits, this.getGodEquipedByType(slot));
  }
  canGodEquipable = (slot: number): boolean => !!this.getCanGodEquipable(slot);

  /** The number by which pieces of the role are compared. */
  calcEquipmentScore(itemId: number, quality: number): number {
    // Quality fills the last three digits, so it must stay below 1000 to keep keys apart: item
    // 5012 of quality 4 becomes 5012004.
    const key = 1000 * itemId + quality;
    const known = this.scores.get(key);
    // A stored 0 does not pass this test and is worked out again, with the same result.
    if (known) return known;
    const cfg = EquipCfg.ins();
    const score = fcOfMerged([
      [cfg.getEquipmentAttrType1(itemId), cfg.calcEquipmentAttrVal1(itemId, quality)],
      [cfg.getEquipmentAttrType2(itemId), cfg.calcEquipmentAttrVal2(itemId, quality)],
    ]);
    this.scores.set(key, score);
    return score;
  }
  /**
   * Score and fighting capacity of a piece are the same number; both names lead to the cached
   * calculation.
   */
  getEquipmentScore = (itemId: number, quality: number): number => this.calcEquipmentScore(itemId, quality);
  getEquipmentFc = (itemId: number, quality: number): number => this.calcEquipmentScore(itemId, quality);

  getQianghuaLv = (slot: number): number => this.fromServer.qianghua.getLv(slot);
  getJinglianLv = (slot: number): number => this.fromServer.jinglian.getLv(slot);
  getDuanlianLv = (slot: number): number => this.fromServer.duanlian.getLv(slot);
  getGemLv = (slot: number): number => this.fromServer.gem.getLv(slot);
  /**
   * The minimum over all slots, so one slot that has no level yet makes it 0. With nine slots at
   * 30 and one at 20 it is 20.
   */
  getMinQianghuaLv = (): number => this.fromServer.qianghua.getOverallLv();
  /**
   * If several slots share the lowest level, the first in the order of EquipmentTypeList is taken.
   */
  getMinLvQianghuaType = (): number => this.fromServer.qianghua.getLowestSlot();
  getAllJinglianLv = (): number => this.fromServer.jinglian.getOverallLv();
  getAllDuanlianLv = (): number => this.fromServer.duanlian.getOverallLv();
  getAllGemLv = (): number => this.fromServer.gem.getOverallLv();
  /**
   * Master levels are the server's numbers; they are not derived here from the slots' levels.
   */
  getQianghuaMasterLv = (): number => this.fromServer.qianghua.masterLv;
  getJinglianMasterLv = (): number => this.fromServer.jinglian.masterLv;
  getDuanlianMasterLv = (): number => this.fromServer.duanlian.masterLv;
  getGemMasterLv = (): number => this.fromServer.gem.masterLv;

  /**
   * The slots alone. What the masters give is counted apart, by the master getters below.
   */
  getQianghuaFc = (): number => this.fromServer.qianghua.getFc();
  getJinglianFc = (): number => this.fromServer.jinglian.getFc();
  getDuanlianFc = (): number => this.fromServer.duanlian.getFc();
  getGemFc = (): number => this.fromServer.gem.getFc();
  getQianghuaMasterFc = (): number => this.fromServer.qianghua.getMasterFc();
  getJinglianMasterFc = (): number => this.fromServer.jinglian.getMasterFc();
  getDuanlianMasterFc = (): number => this.fromServer.duanlian.getMasterFc();
  getGemMasterFc = (): number => this.fromServer.gem.getMasterFc();
  /**
   * Takes any level, which lets a panel compare the next one with the present: 0 gives 0, and
   * above the highest it stays at the highest one's value.
   */
  getQianghuaMasterFcByLv = (lv: number): number => this.fromServer.qianghua.getMasterFcByLv(lv);
  getJinglianMasterFcByLv = (lv: number): number => this.fromServer.jinglian.getMasterFcByLv(lv);
  getDuanlianMasterFcByLv = (lv: number): number => this.fromServer.duanlian.getMasterFcByLv(lv);
  getGemMasterFcByLv = (lv: number): number => this.fromServer.gem.getMasterFcByLv(lv);

  getQianghuaAttrValByAttrType = (attrType: number): number => this.fromServer.qianghua.getAttrVal(attrType);
  getJinglianAttrValByAttrType = (attrType: number): number => this.fromServer.jinglian.getAttrVal(attrType);
  getDuanlianAttrValByAttrType = (attrType: number): number => this.fromServer.duanlian.getAttrVal(attrType);
  getGemAttrValByAttrType = (attrType: number): number => this.fromServer.gem.getAttrVal(attrType);
  getQianghuaMasterAttrValByAttrType = (attrType: number): number => this.fromServer.qianghua.getMasterAttrVal(attrType);
  getJinglianMasterAttrValByAttrType = (attrType: number): number => this.fromServer.jinglian.getMasterAttrVal(attrType);
  getDuanlianMasterAttrValByAttrType = (attrType: number): number => this.fromServer.duanlian.getMasterAttrVal(attrType);
  getGemMasterAttrValByAttrType = (attrType: number): number => this.fromServer.gem.getMasterAttrVal(attrType);

  getEquipShengpinLvByType = (slot: number): number => this.fromServer.shengpin.getLv(slot);
  getEquipShengpinStarByType = (slot: number): number => this.fromServer.shengpin.getStar(slot);
  getEquipShengpinStarHpByType = (slot: number, next = false): number => this.fromServer.shengpin.getStarTotal(slot, AttrType_Hp, next);
  getEquipShengpinStarAtkByType = (slot: number, next = false): number => this.fromServer.shengpin.getStarTotal(slot, AttrType_Atk, next);
  getEquipShengpinStarDefByType = (slot: number, next = false): number => this.fromServer.shengpin.getStarTotal(slot, AttrType_Defense, next);
  /**
   * Passes the slot's gold piece along because a break adds a share of the piece's own attributes.
   * Without a gold piece null goes in.
   */
  getEquipShengpinUpstageVal = (slot: number, attrType: number, next = false): number =>
    this.fromServer.shengpin.getUpstageVal(slot, attrType, this.getGoldEquipedByType(slot), next);
  getEquipShengpinFcByType = (slot: number): number => this.fromServer.shengpin.getFc(slot, this.getGoldEquipedByType(slot));

  /** What the worn pieces give by themselves. */
  getEquipedAttrValByAttrType(attrType: number): number {
    // An empty slot becomes an empty array, which flatMap drops. A slot with god equipment
    // contributes that piece alone, not the one beneath it.
    const worn = EquipmentTypeList.flatMap((slot) => this.getEquipedByType(slot) ?? []);
    return worn.reduce((sum, piece) => sum + totalOf(EquipCfg.ins().getEquipmentAttrs(piece.itemId, piece.quality), attrType), 0);
  }
  /** The pieces, and all ways of strengthening with their masters. */
  getEquipAttrValByAttrType(attrType: number): number {
    const { qianghua, jinglian, duanlian, gem } = this.fromServer;
    // The sum starts with the pieces, then each of the four kinds adds its slots and its master.
    // Shengpin is not part of it and has getters of its own.
    return [qianghua, jinglian, duanlian, gem].reduce(
      (sum, kind) => sum + kind.getAttrVal(attrType) + kind.getMasterAttrVal(attrType),
      this.getEquipedAttrValByAttrType(attrType),
    );
  }

  /** Pieces that may be smelted, in the order of the bag. `protect` also spares what is better than the worn. */
  getRonglianList = (limit: number, protect = true): Equipment[] => smeltable(limit, protect);
  /** The best piece of the bag for the slot, whoever can wear it. */
  getStrongestEquipByType = (slot: number): Equipment | null => better(rolePiecesFor(slot), null);
  /**
   * The choice is part of the resettable state, so clear drops it together with the server's data.
   */
  addRonglianSelId(id: number): void {
    this.fromServer.chosen.add(id);
  }
  delRonglianSelId(id: number): void {
    this.fromServer.chosen.del(id);
  }
  isInRonglianSelIds = (id: number): boolean => this.fromServer.chosen.has(id);
  getRonglianSelIds = (): number[] => this.fromServer.chosen.ids;
  resetRonglianSelIds = (): void => this.fromServer.chosen.reset();
  getSelCount = (): number => this.fromServer.chosen.size;

  getAutoRonglianFlag = (): boolean => readFlag(AUTO_SMELT);
  setAutoRonglianFlag = (on: boolean): void => storeFlag(AUTO_SMELT, on);
  /** The player does not want to see the badge for strengthening. */
  getHideDotFlag = (): boolean => readFlag(HIDE_DOT);
  /**
   * Stores first and raises the event second, so that whoever listens already reads the new
   * choice.
   */
  setHideDotFlag(hide: boolean): void {
    storeFlag(HIDE_DOT, hide);
    DotMgr.ins().triggerDotEvent(DotEvent_HideDotSettingChange);
  }

  getRoleEquipedByType = (slot: number): Equipment | null => this.pieceIn(this.fromServer.worn, slot);
  /**
   * A slot that is missing from the map and one with id 0 both count as empty. An id that the bag
   * does not know gives null too, and resolves by itself once the piece has arrived.
   */
  private pieceIn(worn: ReadonlyMap<number, number>, slot: number): Equipment | null {
    const id = worn.get(slot);
    return id ? this.getEquipmentById(id) : null;
  }
}

/**
 * The role id keeps roles on one device apart: role 7 has equip_hide_dot_7. The role must
 * therefore be known before a flag is read or stored.
 */
const keyOf = (flag: string): string => `${flag}_${RoleMgr.ins().getRoleId()}`;
const readFlag = (flag: string): boolean => !!outside.store.get(keyOf(flag));
/**
 * Off is stored as no entry at all, so a role that has never chosen reads as off.
 */
function storeFlag(flag: string, on: boolean): void {
  if (on) outside.store.set(keyOf(flag), '1');
  else outside.store.remove(keyOf(flag));
}

const isGold = ({ quality }: Equipment): boolean => quality === GOLDEQUIP_QUALITY;

function rolePiecesFor(slot: number): Equipment[] {
  // Taking the getter off its object works because it is an arrow function in a field; an ordinary
  // method would lose its `this`.
  const { getEquipmentType } = EquipCfg.ins();
  return EquipmentBag.ins().pieces.filter(({ equipSrc, itemId }) => equipSrc === EquipSrc_Role && getEquipmentType(itemId) === slot);
}

function canWear(itemId: number): boolean {
  const profession = EquipCfg.ins().getEquipmentProfession(itemId);
  // Level and profession must both fit. Profession 0 passes for everyone; any other must equal the
  // role's old profession, since the table names base professions.
  return EquipCfg.ins().getEquipmentLv(itemId) <= RoleMgr.ins().getLv() && (!profession || profession === RoleMgr.ins().getOldProfession());
}

/** The best of the pieces, if it beats the worn one. */
function better(pieces: readonly Equipment[], worn: Equipment | null): Equipment | null {
  // Starting from the worn piece makes it the one to beat. Only a strictly higher score replaces
  // it, so with 50 worn and 50, 70, 70 in the bag the first 70 wins, and a tie with the worn
  // changes nothing.
  let best = worn;
  for (const piece of pieces) if (!best || pieceScore(piece) > pieceScore(best)) best = piece;
  // Also covers an empty slot without candidates, where both are null.
  return best === worn ? null : best;
}

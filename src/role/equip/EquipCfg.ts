/*
 * Answers lookups in the equipment tables. Columns of a piece are read directly, with its
 * attribute values scaled by quality, while the strengthening getters pass slot and level on to
 * one table object per kind. Those objects work out their highest levels when they are built, so
 * the limits below are plain field reads. Nothing here changes after construction, and an absent
 * number mostly falls back to 0.
 */
import { GlobalUtil } from '../../common/GlobalUtil';
import type { AttrPair } from '../../common/growth/fcSums';
import { roundDown } from '../../common/growth/roundDown';
import { TableCfg } from '../../common/TableCfg';
import * as UIUtil from '../../common/uiQuality';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import { single } from '../../platform/single';
import { EquipGrowthCfg, GemCfg, SLOT_KEY } from './EquipGrowthCfg';

const PIECE = 'equipment';
const QUALITY = 'equipment_quality';
/**
 * Its rows are keyed like those of the growth tables: slot 2 at level 80 is row 20080.
 */
const GOLD_FRAG = 'equipment_goldfrag';

/** The role's equipment, and what strengthens its slots. */
export class EquipCfg extends TableCfg {
  static ins = single(() => new EquipCfg());
  /** The attributes and master levels of a kind are read from these. */
  readonly qianghua = new EquipGrowthCfg('qianghua');
  readonly jinglian = new EquipGrowthCfg('jinglian');
  readonly duanlian = new EquipGrowthCfg('duanlian');
  readonly gem = new GemCfg();
  /**
   * Private, unlike the other kinds, because its rows have columns of their own; callers use the
   * shengpin getters further down.
   */
  private readonly shengpin = new EquipGrowthCfg('shengpin');

  /** The slot that the piece is for, 1 to 10. */
  getEquipmentType = (itemId: number): number => this.col(PIECE, itemId, 'type', 0);
  /** The role's level that the piece needs, 0 for none. */
  getEquipmentLv = (itemId: number): number => this.col(PIECE, itemId, 'lv', 0);
  getEquipmentName = (itemId: number): string => this.col(PIECE, itemId, 'name', '');
  getEquipmentIconUrl = (itemId: number): string => this.image('item', this.col(PIECE, itemId, 'icon'));
  /** The base profession that can wear the piece, 0 for all. */
  getEquipmentProfession = (itemId: number): number => this.col(PIECE, itemId, 'profession', 0);
  getEquipmentAttrType1 = (itemId: number): number => this.col(PIECE, itemId, 'attr_type1', 0);
  getEquipmentAttrType2 = (itemId: number): number => this.col(PIECE, itemId, 'attr_type2', 0);
  /**
   * The table holds the value before quality. A base of 200 with a quality factor of 1.5 gives
   * 300.
   */
  getEquipmentAttrVal1 = (itemId: number, quality: number): number => this.atQuality(this.col(PIECE, itemId, 'attr_val1', 0), quality);
  getEquipmentAttrVal2 = (itemId: number, quality: number): number => this.atQuality(this.col(PIECE, itemId, 'attr_val2', 0), quality);
  /**
   * Always two pairs, in column order. A piece without a second attribute still yields a pair,
   * with type 0.
   */
  getEquipmentAttrs = (itemId: number, quality: number): AttrPair[] => [
    [this.getEquipmentAttrType1(itemId), this.getEquipmentAttrVal1(itemId, quality)],
    [this.getEquipmentAttrType2(itemId), this.getEquipmentAttrVal2(itemId, quality)],
  ];
  /** The value that enters the piece's score. */
  calcEquipmentAttrVal1 = this.getEquipmentAttrVal1;
  /**
   * Both aliases copy the function that the getter field holds at this moment. Initialisers run
   * from top to bottom, so the aliases must stay below the getters or they would be undefined.
   */
  calcEquipmentAttrVal2 = this.getEquipmentAttrVal2;
  getQualityImg = (quality: number): string => UIUtil.getQualityImg(quality);
  getQualityColorLCBG = (quality: number): number => UIUtil.getQualityColorLCBG(quality);
  /** What breaking up a gold piece of this slot and level yields. */
  getGoldFrag = (slot: number, lv: number): number => this.col(GOLD_FRAG, slot * SLOT_KEY + lv, 'frag', 0);

  /**
   * The highest level in the rows of any slot, taken as the row id modulo SLOT_KEY: row 30120
   * counts as level 120. An empty table gives 0.
   */
  getMaxQianghuaLv = (): number => this.qianghua.maxLv;
  getMaxJinglianLv = (): number => this.jinglian.maxLv;
  getMaxDuanlianLv = (): number => this.duanlian.maxLv;
  getMaxGemLv = (): number => this.gem.maxLv;
  /**
   * Master rows are keyed by the level alone, so this is simply the highest row id, or 0 without
   * rows.
   */
  getMaxMasterQianghuaLv = (): number => this.qianghua.maxMasterLv;
  getMaxMasterJinglianLv = (): number => this.jinglian.maxMasterLv;
  getMaxMasterDuanlianLv = (): number => this.duanlian.maxMasterLv;
  getMaxMasterGemLv = (): number => this.gem.maxMasterLv;

  /** The coin for the next level. */
  getQianghuaCost = (slot: number, lv: number): number => this.qianghua.getCost(slot, lv);
  /** These three are numbers of items. */
  getJinglianCost = (slot: number, lv: number): number => this.jinglian.getCost(slot, lv);
  /**
   * At the last level the cost is 0, which does not mean a free step. Compare the level with the
   * maximum as well, as EquipGrowth.getAffordableRun does.
   */
  getDuanlianCost = (slot: number, lv: number): number => this.duanlian.getCost(slot, lv);
  getGemCost = (slot: number, lv: number): number => this.gem.getCost(slot, lv);
  getJinglianItemId = (): number => GlobalUtil.ins().getValue('equip_jinglian_item_id');
  getDuanlianItemId = (): number => GlobalUtil.ins().getValue('equip_duanlian_item_id');
  getGemItemId = (): number => GlobalUtil.ins().getValue('equip_gem_item_id');

  /**
   * The four values are the raw columns, whether or not the gem is active yet. GemCfg.getAttrs
   * adds up the active ones: at level 40 only the first counts, at 41 the first two.
   */
  getGemAttrType = (slot: number, lv: number): number => this.gem.get(slot, lv, 'attr_type');
  getGemAttrVal1 = (slot: number, lv: number): number => this.gem.get(slot, lv, 'attr_val1');
  getGemAttrVal2 = (slot: number, lv: number): number => this.gem.get(slot, lv, 'attr_val2');
  getGemAttrVal3 = (slot: number, lv: number): number => this.gem.get(slot, lv, 'attr_val3');
  getGemAttrVal4 = (slot: number, lv: number): number => this.gem.get(slot, lv, 'attr_val4');
  /**
   * Gems read the needed level from their master table, where the other kinds take ten levels for
   * each master level.
   */
  getGemMasterActiveLv = (masterLv: number): number => this.gem.getMasterActiveLv(masterLv);

  getMaxShengpinLv = (): number => this.shengpin.maxLv;
  /** Items for the next star; the next value is for a break. */
  getShengpinUpstarItemCost = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'star_cost');
  getShengpinBreakCost = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'break_cost');
  /** The level that the worn piece needs for the break. */
  getShengpinBreakLv = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'break_lv');
  /** What one star gives; stars count from 0. */
  getShengpinUpstarHp = (slot: number, lv: number, star: number): number => this.starVal(slot, lv, star, 'star_hp');
  /**
   * The star is an index into the row's list, so 0 reads the first entry.
   */
  getShengpinUpstarAtk = (slot: number, lv: number, star: number): number => this.starVal(slot, lv, star, 'star_atk');
  getShengpinUpstarDef = (slot: number, lv: number, star: number): number => this.starVal(slot, lv, star, 'star_def');
  /** What a break adds to the piece's own attributes, in ten thousandths. */
  getShengpinBreakHp = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'break_hp');
  getShengpinBreakAtk = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'break_atk');
  getShengpinBreakDef = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'break_def');
  /**
   * The fix columns are returned as they stand in the row, with 0 where there is none.
   */
  getShengpinFixHp = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'fix_hp');
  getShengpinFixAtk = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'fix_atk');
  getShengpinFixDef = (slot: number, lv: number): number => this.shengpin.get(slot, lv, 'fix_def');
  /**
   * Picks the fix column by attribute type; a type other than these three gives 0, so callers can
   * ask for any.
   */
  getShengpinFixVal(slot: number, lv: number, attrType: number): number {
    if (attrType === AttrType_Hp) return this.getShengpinFixHp(slot, lv);
    if (attrType === AttrType_Atk) return this.getShengpinFixAtk(slot, lv);
    return attrType === AttrType_Defense ? this.getShengpinFixDef(slot, lv) : 0;
  }

  /**
   * The column holds a list with an entry for each star. With [10, 20, 30], star 1 gives 20 and
   * star 3 gives 0; a missing row counts as an empty list.
   */
  private starVal(slot: number, lv: number, star: number, column: string): number {
    return this.shengpin.get<number[]>(slot, lv, column, [])[star] ?? 0;
  }
  /**
   * A quality without a factor falls back to 1 and leaves the value unscaled. Rounding comes after
   * the multiplication, so each attribute is rounded by itself.
   */
  private atQuality(value: number, quality: number): number {
    return roundDown(value * this.col(QUALITY, quality, 'factor', 1));
  }
}

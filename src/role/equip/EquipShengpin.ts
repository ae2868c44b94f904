import { type AttrPair, fcOfMerged, fcOfTotals, totalOf } from '../../common/growth/fcSums';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Messages } from '../../ids/messages';
import { EquipCfg } from './EquipCfg';
import type { Equipment } from './EquipmentBag';
import { SHENGPIN_STAR_NUM } from './slots';

type Rank = Messages['EquipmentInfoNty']['shengpin'][number];
interface Columns {
  star(slot: number, lv: number, star: number): number;
  /** Ten thousandths of the piece's own attribute. */
  share(slot: number, lv: number): number;
}
const columns = (): Readonly<Record<number, Columns | undefined>> => {
  const cfg = EquipCfg.ins();
  return {
    [AttrType_Hp]: { star: cfg.getShengpinUpstarHp, share: cfg.getShengpinBreakHp },
    [AttrType_Atk]: { star: cfg.getShengpinUpstarAtk, share: cfg.getShengpinBreakAtk },
    [AttrType_Defense]: { star: cfg.getShengpinUpstarDef, share: cfg.getShengpinBreakDef },
  };
};

/** How far the slots are ranked up for the gold pieces in them, and what that gives: life, attack and defence. */
export class EquipShengpin {
  private readonly columns = columns();
  private ranks = new Map<number, Rank>();

  set(ranks: readonly Rank[]): void {
    this.ranks = new Map(ranks.map((rank) => [rank.type, rank]));
  }
  getLv(slot: number): number {
    return this.ranks.get(slot)?.lv ?? 0;
  }
  getStar(slot: number): number {
    return this.ranks.get(slot)?.star ?? 0;
  }

  /** What all stars so far give; `next`: with one more, which after the last star of a level is the first of the next. */
  getStarTotal(slot: number, attrType: number, next = false): number {
    let lv = this.getLv(slot);
    let star = this.getStar(slot);
    if (next) [lv, star] = star === SHENGPIN_STAR_NUM ? [lv + 1, 1] : [lv, star + 1];
    let sum = 0;
    for (let level = 0; level <= lv; level++) {
      const stars = level < lv ? SHENGPIN_STAR_NUM : star;
      for (let i = 0; i < stars; i++) sum += this.columns[attrType]?.star(slot, level, i) ?? 0;
    }
    return sum;
  }
  /** What the level gives by itself and through the piece. After the highest level nothing more comes. */
  getUpstageVal(slot: number, attrType: number, piece: Equipment | null, next = false): number {
    const lv = Math.min(this.getLv(slot) + (next ? 1 : 0), EquipCfg.ins().getMaxShengpinLv());
    const shares = piece ? this.shares(slot, lv, piece) : [];
    return this.fixTotal(slot, lv, attrType) + totalOf(shares, attrType);
  }
  getFc(slot: number, piece: Equipment | null): number {
    if (!piece) return 0;
    const lv = this.getLv(slot);
    const total = (attrType: number): number => this.getStarTotal(slot, attrType) + this.fixTotal(slot, lv, attrType);
    return fcOfMerged(this.shares(slot, lv, piece)) + fcOfTotals(total(AttrType_Hp), total(AttrType_Atk), total(AttrType_Defense));
  }

  private fixTotal(slot: number, lv: number, attrType: number): number {
    let sum = 0;
    for (let level = 0; level <= lv; level++) sum += EquipCfg.ins().getShengpinFixVal(slot, level, attrType);
    return sum;
  }
  /** What the level adds to the piece's own two attributes. */
  private shares(slot: number, lv: number, piece: Equipment): AttrPair[] {
    const own = EquipCfg.ins().getEquipmentAttrs(piece.itemId, piece.quality);
    return own.map(([type, value]) => [type, Math.floor((value * (this.columns[type]?.share(slot, lv) ?? 0)) / 10000)]);
  }
}

import { BagMgr } from '../../../common/item/BagMgr';
import type { BagItem } from '../../../common/item/records';
import { fcOfMerged, fcOfTotals } from '../../../common/growth/fcSums';
import { type LevelRun, sumOneAttr } from '../../../common/growth/levelSums';
import { AttrType_HunCrit, AttrType_HunCritDef } from '../../../ids/attrTypes';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { LingjieCfg } from './LingjieCfg';
import { LINGJIE_ACTIVE_CNT } from './values';

type Piece = Messages['LingjieStatusNty']['pieces'][number];
type MadePiece = Messages['LingjieMingkeNty']['pieces'][number];
/** An attribute that enchanting has brought; `ck` 0 is an empty line. */
export interface Enchantment {
  attrs: readonly Messages['CommonKV1'][];
  /** The effect that enchanting has brought, 0 for none. */
  effectId: number;
}

const cfg = (): LingjieCfg => LingjieCfg.ins();
const nothing = () => ({ pieces: new Map<number, Piece>(), made: new Map<number, MadePiece>(), gongmingLv: 0, huanhuaId: 0, useBless: false });

/** The player's spirit rings, as the server last told them. */
export class LingjieMgr {
  static ins = singleState(() => new LingjieMgr());
  private state = nothing();

  clear(): void {
    this.state = nothing();
  }
  setPieces(pieces: readonly Piece[] = []): void {
    this.state.pieces = new Map(pieces.map((piece) => [piece.id, piece]));
  }
  setMadePieces(pieces: readonly MadePiece[] = []): void {
    this.state.made = new Map(pieces.map((piece) => [piece.id, piece]));
  }
  setGongmingLv(lv: number): void {
    this.state.gongmingLv = lv;
  }
  setHuanhuaId(id: number): void {
    this.state.huanhuaId = id;
  }
  /** Whether the player has blessing items spent; the server hears of it with each attempt. */
  setIsUseBless(on: boolean): void {
    this.state.useBless = on;
  }

  isLingjieActive(id: number): boolean {
    return this.state.pieces.has(id);
  }
  canLingjieActive(id: number): boolean {
    const itemId = cfg().getActiveId(id);
    return itemId > 0 && !this.isLingjieActive(id) && BagMgr.ins().getItemCountByItemId(itemId) >= LINGJIE_ACTIVE_CNT;
  }
  getLingjieStage(id: number): number {
    return Math.max(this.state.pieces.get(id)?.stage ?? 0, 0);
  }
  /** The level to which the ring has been reinforced. */
  getLingjieLv(id: number): number {
    return this.state.pieces.get(id)?.lv ?? 0;
  }
  getLingjieCuilianLv(id: number): number {
    return this.state.pieces.get(id)?.cuilianLv ?? 0;
  }
  /** The enchantments that the ring has now. */
  getLingjieEnchantInfo1(id: number): Enchantment | undefined {
    const { attrs = [], effectId = 0 } = this.state.pieces.get(id) ?? {};
    return enchantment(attrs, effectId);
  }
  /** What the last enchanting gave, until the player takes it. */
  getLingjieEnchantInfo2(id: number): Enchantment | undefined {
    const { newAttrs = [], newEffectId = 0 } = this.state.pieces.get(id) ?? {};
    return enchantment(newAttrs, newEffectId);
  }
  getIsUseBless(): boolean {
    return this.state.useBless;
  }
  /** The look that the role shows; 0 for none. */
  getHuanhuaId(): number {
    return this.state.huanhuaId;
  }

  getLingjieMakeLv(id: number): number {
    return this.state.made.get(id)?.lv || cfg().getMakeMinLv(id);
  }
  /** The exp inside the present level of making. */
  getLingjieMakeExp(id: number): number {
    return this.state.made.get(id)?.exp ?? 0;
  }
  getGongmingLv(): number {
    return this.state.gongmingLv;
  }
  /** The resonance holds the levels back until it is broken through; its last level frees them. */
  canLingjieMakeUpgrade(id: number): boolean {
    return this.isLingjieActive(id) && !(this.isGongmingOpen() && this.hasReachedGongming(id));
  }
  /** All rings that the player has are made as far as the resonance lets them. */
  canLingjieMakeBreak(): boolean {
    const active = this.activeIds();
    return active.length > 0 && this.isGongmingOpen() && active.every((id) => this.hasReachedGongming(id));
  }
  private isGongmingOpen(): boolean {
    return this.getGongmingLv() < cfg().getGongmingMaxLv();
  }
  private hasReachedGongming(id: number): boolean {
    return this.getLingjieMakeLv(id) >= cfg().getGongmingNeedLv(this.getGongmingLv());
  }
  private activeIds(): number[] {
    return cfg()
      .getLingjieIds()
      .filter((id) => this.isLingjieActive(id));
  }

  /** What making has given; `next`: with the present level finished. */
  getMakeHp(id: number, next = false): number {
    return this.made(id, next, (lv) => cfg().getMakePerHp(id, lv));
  }
  getMakeAtk(id: number, next = false): number {
    return this.made(id, next, (lv) => cfg().getMakePerAtk(id, lv));
  }
  getMakeDef(id: number, next = false): number {
    return this.made(id, next, (lv) => cfg().getMakePerDef(id, lv));
  }
  private made(id: number, next: boolean, perStep: (lv: number) => number): number {
    if (!this.isLingjieActive(id)) return 0;
    const level = Math.min(this.getLingjieMakeLv(id), cfg().getMakeMaxLv(id));
    const run = { from: cfg().getMakeMinLv(id), need: (lv: number) => cfg().getMakeExp(id, lv), steps: 'whole' } as const satisfies Partial<LevelRun>;
    return sumOneAttr(next ? { ...run, level: level + 1 } : { ...run, level, exp: this.getLingjieMakeExp(id) }, perStep);
  }
  /** The capacity of all that making has given, with the resonance. */
  getLingjieMakeTotalFc(): number {
    const lv = this.getGongmingLv();
    const rings = this.activeIds().reduce((sum, id) => sum + fcOfTotals(this.getMakeHp(id), this.getMakeAtk(id), this.getMakeDef(id)), 0);
    return (
      rings +
      fcOfMerged([
        [AttrType_HunCrit, cfg().getHunCrit(lv)],
        [AttrType_HunCritDef, cfg().getHunCritDef(lv)],
      ])
    );
  }

  /** Materials for reinforcing that the player holds; below, those for enchanting. */
  getAllUpItems(): BagItem[] {
    return itemsBetween(cfg().getUpMinItemId(), cfg().getUpMaxItemId());
  }
  getAllFumoItems(): BagItem[] {
    return itemsBetween(cfg().getFumoMinItemId(), cfg().getFumoMaxItemId());
  }
}

const enchantment = (attrs: Enchantment['attrs'], effectId: number): Enchantment | undefined =>
  effectId > 0 || attrs.some(({ ck }) => ck) ? { attrs, effectId } : undefined;
const itemsBetween = (from: number, to: number): BagItem[] =>
  BagMgr.ins()
    .getAllItems()
    .filter(({ itemId }) => itemId >= from && itemId <= to);

import { type AttrPair, basicAttrs, fcOfTotals } from '../../common/growth/fcSums';
import { sumOneAttr } from '../../common/growth/levelSums';
import { UPGRADE_EXP } from '../../common/growth/values';
import { BagMgr } from '../../common/item/BagMgr';
import { Shop_Gold } from '../../ids/shops';
import { ShopMgr } from '../../shop/base/ShopMgr';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import { type FlyInfo, Aux2Line, type Instance } from './Aux2Line';
import { Aux2Mgr } from './Aux2Mgr';

/** Columns of the level tables: what reaching a level gives, and what each step of exp inside it adds. */
type Column = readonly [reached: 'getUpHp' | 'getUpAtk' | 'getUpDef', perStep: 'getPerHp' | 'getPerAtk' | 'getPerDef'];
type FlyColumn = readonly [reached: 'getFlyUpHp' | 'getFlyUpAtk' | 'getFlyUpDef', perStep: 'getFlyPerHp' | 'getFlyPerAtk' | 'getFlyPerDef'];

/** The manager of one companion line: what its members give the role. */
export class Aux2BaseMgr extends Aux2Line {
  /** Exp of one upgrade, and the size of a step of attributes inside a level. */
  static readonly UPGRADE_EXP = UPGRADE_EXP;
  /** Places for passive skills in panels. */
  static readonly MAX_PASSIVE_SKILL_CNT = 6;
  /** Skills that one reroll can keep. */
  static readonly MAX_SKILL_LOCK_CNT = 5;
  /** Fighting capacity by companion and by fly look; a 0 is computed anew each time. */
  private readonly _fc_cache = new Map<number, number>();
  private readonly _fly_fc_cache = new Map<number, number>();

  protected get cfg(): Aux2BaseCfg {
    return Aux2Mgr.ins().getCfg(this.aux_type);
  }
  override clear(): void {
    super.clear();
    this._fc_cache.clear();
    this._fly_fc_cache.clear();
  }
  override initData(line: Parameters<Aux2Line['initData']>[0]): void {
    super.initData(line);
    this._fc_cache.clear();
  }
  override setInstInfo(info: Instance): void {
    super.setInstInfo(info);
    this.dirtyFcCache(info.typeId);
  }
  override setFlyInfo(info: FlyInfo): void {
    super.setFlyInfo(info);
    this._fly_fc_cache.delete(info.flyId);
  }
  dirtyFcCache(typeId: number): void {
    this._fc_cache.delete(typeId);
  }

  getUpgradeItemId(): number {
    return this.global('_upgrade_item_id');
  }
  /** The limited item, which counts as an upgrade item. */
  getUpgradeLimitItemId(): number {
    return this.global('_limit_upgrade_limit_item_id');
  }
  getFlyUpgradeItemId(): number {
    return this.global('_fly_upgrade_item_id');
  }
  getPillItemId(): number {
    return this.global('_pill_item_id');
  }
  getPillItemId2(): number {
    return this.global('_pill_item_id2');
  }
  /** The item that a reroll of skills takes. */
  getXilianItemId(): number {
    return this.global('_xilian_item_id');
  }
  getAdvXilianItemId(): number {
    return this.global('_advxilian_item_id');
  }
  /** The gold price of one reroll item; nothing if the shop doesn't sell it. */
  getXilianItemGoldCost(): number | undefined {
    return ShopMgr.getCfg(Shop_Gold).getGoldCostByItemId(this.getXilianItemId());
  }
  getAdvXilianItemGoldCost(): number | undefined {
    return ShopMgr.getCfg(Shop_Gold).getGoldCostByItemId(this.getAdvXilianItemId());
  }
  /** The name that the player gave it, or that of its kind. */
  getName(typeId: number): string {
    return this.getInstInfo(typeId)?.name || this.cfg.getName(typeId);
  }
  /** It is active and the bag holds a spare activation item, which can be broken down. */
  canDecompose(typeId: number): boolean {
    return this.isActive(typeId) && BagMgr.ins().getItemCountByItemId(this.cfg.getActItemId(typeId)) > 0;
  }
  /** Some member can be broken down. */
  hasCanDecomposeAux2(): boolean {
    return this.cfg.getAllBaseCnfIds().some((typeId) => this.canDecompose(typeId));
  }
  /** The companion shows its fly look. */
  isSkinHuanhuaByTypeId(typeId: number): boolean {
    return this.isSkinHuanhua(this.cfg.getFlyAttrId(typeId));
  }
  /** Which side's xingjun suppresses the other one: 0 the player's, -1 neither. */
  getXingjunSuppress(): number {
    return -1;
  }

  getPillTotalHp(): number {
    return this.pillTotal(0);
  }
  getPillTotalAtk(): number {
    return this.pillTotal(1);
  }
  getPillTotalDef(): number {
    return this.pillTotal(2);
  }
  private pillTotal(column: 0 | 1 | 2): number {
    const { pillCount, pillCount2 } = this.fromServer;
    return pillCount * this.cfg.getPillAttrs(1)[column] + pillCount2 * this.cfg.getPillAttrs(2)[column];
  }
  /** Pills used so far, of both kinds. */
  getPillCounts(): readonly [number, number] {
    return [this.fromServer.pillCount, this.fromServer.pillCount2];
  }

  /** What its levels give. `next`: one level higher; `levelsOnly`: without the exp inside them; `noBase`: without what the bare companion has. */
  getUpHp(typeId: number, next = false, levelsOnly = false, noBase = false): number {
    return this.upTotal(typeId, ['getUpHp', 'getPerHp'], noBase ? 0 : this.cfg.getBaseHp(typeId), next, levelsOnly);
  }
  getUpAtk(typeId: number, next = false, levelsOnly = false, noBase = false): number {
    return this.upTotal(typeId, ['getUpAtk', 'getPerAtk'], noBase ? 0 : this.cfg.getBaseAtk(typeId), next, levelsOnly);
  }
  getUpDef(typeId: number, next = false, levelsOnly = false, noBase = false): number {
    return this.upTotal(typeId, ['getUpDef', 'getPerDef'], noBase ? 0 : this.cfg.getBaseDef(typeId), next, levelsOnly);
  }
  private upTotal(typeId: number, [reached, perStep]: Column, base: number, next: boolean, levelsOnly: boolean): number {
    if (!this.isActive(typeId)) return 0;
    const { cfg } = this;
    const run = {
      from: 1,
      level: this.getLv(typeId) + (next ? 1 : 0),
      exp: this.getExp(typeId),
      need: (lv: number) => cfg.getUpExp(lv),
      steps: 'whole',
    } as const;
    const step = (lv: number): number => (levelsOnly ? 0 : cfg[perStep](lv));
    return base + sumOneAttr(run, step, (lv) => cfg[reached](lv));
  }
  /** All attributes that it has in a fight; lines that grow in further ways add theirs. */
  attrsInFight(typeId: number): AttrPair[] {
    return basicAttrs(this.getUpHp(typeId), this.getUpAtk(typeId), this.getUpDef(typeId));
  }
  /** The companion's fighting capacity; for one that is not active, what it would bring. */
  getFc(typeId: number): number {
    if (!this.isActive(typeId)) return fcOfTotals(this.cfg.getBaseHp(typeId), this.cfg.getBaseAtk(typeId), this.cfg.getBaseDef(typeId));
    return this.cachedFc(typeId, () => fcOfTotals(this.getUpHp(typeId), this.getUpAtk(typeId), this.getUpDef(typeId)));
  }
  protected cachedFc(typeId: number, compute: () => number): number {
    return cached(this._fc_cache, typeId, compute);
  }

  /** What all members of the line that the player owns give together. */
  getTotalUpHp(): number {
    return this.total((typeId) => this.getUpHp(typeId));
  }
  getTotalUpAtk(): number {
    return this.total((typeId) => this.getUpAtk(typeId));
  }
  getTotalUpDef(): number {
    return this.total((typeId) => this.getUpDef(typeId));
  }
  getTotalFc(): number {
    return this.total((typeId) => this.getFc(typeId));
  }
  protected total(of: (typeId: number) => number): number {
    return this.getInstIds().reduce((sum, typeId) => sum + of(typeId), 0);
  }

  getFlyUpHp(flyId: number, next = false, levelsOnly = false): number {
    return this.flyTotal(flyId, ['getFlyUpHp', 'getFlyPerHp'], next, levelsOnly);
  }
  getFlyUpAtk(flyId: number, next = false, levelsOnly = false): number {
    return this.flyTotal(flyId, ['getFlyUpAtk', 'getFlyPerAtk'], next, levelsOnly);
  }
  getFlyUpDef(flyId: number, next = false, levelsOnly = false): number {
    return this.flyTotal(flyId, ['getFlyUpDef', 'getFlyPerDef'], next, levelsOnly);
  }
  /** Fly levels begin at 0, whose exp gives nothing once it is full. */
  private flyTotal(flyId: number, [reached, perStep]: FlyColumn, next: boolean, levelsOnly: boolean): number {
    const info = this.fromServer.flies.get(flyId);
    if (!info) return 0;
    const { cfg } = this;
    const run = {
      from: 0,
      level: info.lv + (next ? 1 : 0),
      exp: info.exp,
      need: (lv: number) => (lv ? cfg.getFlyUpExp(lv) : 0),
      steps: 'whole',
    } as const;
    return sumOneAttr(
      run,
      (lv) => (levelsOnly ? 0 : cfg[perStep](lv)),
      (lv) => cfg[reached](lv),
    );
  }
  getFlyFc(flyId: number): number {
    if (!this.isFlyActive(flyId)) return 0;
    return cached(this._fly_fc_cache, flyId, () => fcOfTotals(this.getFlyUpHp(flyId), this.getFlyUpAtk(flyId), this.getFlyUpDef(flyId)));
  }
}

function cached(cache: Map<number, number>, id: number, compute: () => number): number {
  const known = cache.get(id);
  if (known) return known;
  const fc = compute();
  cache.set(id, fc);
  return fc;
}

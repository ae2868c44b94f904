import { fcOfTotals } from '../../../common/growth/fcSums';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';

type Star = Messages['XingtuInfoNty']['infos'][number];
type Positions = Star['partInfo'];

/** What lies at a position; 0 for nothing. */
const at = (list: Positions | undefined, position: number): number => list?.find(({ ck }) => ck === position)?.cv ?? 0;

/** The stars of the tiannv: their levels, the parts placed at their positions, and those drawn and not yet placed. */
export class TiannvStarPowerMgr {
  static ins = singleState(() => new TiannvStarPowerMgr());
  private _xingtuInfos = new Map<number, Star>();
  private baseTime = 0;
  private targetPartId = 0;

  /** Leaves the target of the automatic draw alone: choosing a star clears it. */
  clear(): void {
    this._xingtuInfos = new Map();
    this.baseTime = 0;
  }
  initXingtuInfo(infos: readonly Star[] | undefined): void {
    for (const info of infos ?? []) this._xingtuInfos.set(info.xingtuId, info);
  }
  initXilianPartInfo(starId: number, list: Positions): void {
    const star = this._xingtuInfos.get(starId) ?? { xingtuId: starId, lv: 0, partInfo: [], activateTime: [] };
    this._xingtuInfos.set(starId, { ...star, availablePartInfo: list });
  }
  initXingtuBaseTime(time: number): void {
    this.baseTime = time;
  }
  getXingtuBaseTime(): number {
    return this.baseTime;
  }

  getXingtuLvById(starId: number): number {
    return this._xingtuInfos.get(starId)?.lv ?? 0;
  }
  /** Positions count from 0. */
  getXingtuPartId(starId: number, position: number): number {
    return at(this._xingtuInfos.get(starId)?.partInfo, position);
  }
  getXingtuXilianPartId(starId: number, position: number): number {
    return at(this._xingtuInfos.get(starId)?.availablePartInfo, position);
  }
  getXingtuActiveTime(starId: number, position: number): number {
    return at(this._xingtuInfos.get(starId)?.activateTime, position);
  }
  /** The position holds the part that it needs. */
  isPartNeeded(starId: number, position: number): boolean {
    const needed = TiannvStarPowerCfg.ins().getStarPartIds(starId)[position];
    return !!needed && this.getXingtuPartId(starId, position) === needed;
  }
  isSuitActive(starId: number): boolean {
    return (
      this._xingtuInfos.has(starId) &&
      TiannvStarPowerCfg.ins()
        .getStarPartIds(starId)
        .every((_, position) => this.isPartNeeded(starId, position))
    );
  }
  /** Every star is at its top: that opens the star maps. */
  isPreAllLvMax(): boolean {
    const cfg = TiannvStarPowerCfg.ins();
    return cfg.getAllStarIds().every((starId) => this.getXingtuLvById(starId) >= cfg.getMaxLv());
  }

  /** The star's level, and each part alone. A part placed after the base time counts only in a complete suit. */
  getFcByStarId(starId: number): number {
    const cfg = TiannvStarPowerCfg.ins();
    const isSuit = this.isSuitActive(starId);
    let fc = fcOfTotals(...cfg.getStarUpAttrs(starId, this.getXingtuLvById(starId)));
    for (const position of cfg.getStarPartIds(starId).keys()) {
      const partId = this.getXingtuPartId(starId, position);
      const since = this.getXingtuActiveTime(starId, position);
      if (partId && since && (isSuit || since <= this.baseTime)) fc += fcOfTotals(...cfg.getPartAttrs(partId));
    }
    return fc;
  }

  /** The part at which the automatic draw ends; 0 for none. */
  setTargetPartId(partId: number): void {
    this.targetPartId = partId;
  }
  getTargetPartId(): number {
    return this.targetPartId;
  }
  resetTargetPartId(): void {
    this.targetPartId = 0;
  }
}

/*
 * Keeps the progress in the ruins as the server last pushed it, and answers questions about it by
 * comparing it with the counts in RelicExplorCfg. Before initData, and again after clear, an area
 * reads as unexplored and its gift as not taken. The choice to sweep is kept apart, in a map per
 * role, so clear does not touch it.
 */
import type { Messages } from '../../../ids/messages';
import { singlePerRole, singleState } from '../../../platform/single';
import { RelicExplorCfg } from './RelicExplorCfg';
import { QUARTERS } from './RelicExplorUtil';

type Infos = Messages['RelicsGuanqiaInfoNty']['info'];

/** Areas that are swept in place of fighting. */
const skipped = singlePerRole(() => new Map<number, boolean>());

/** How far the player has explored the ruins. */
export class RelicExplorMgr {
  static ins = singleState(() => new RelicExplorMgr());
  private infos: Infos = [];

  clear(): void {
    this.infos = [];
  }
  initData(infos: Infos): void {
    this.infos = infos;
  }
  private info = (area: number): Infos[number] | undefined => this.infos.find(({ bigGuanqia }) => bigGuanqia === area);

  isGotGift = (area: number): boolean => this.info(area)?.isRecGift ?? false;
  /** How often a quarter was explored. */
  getAreaTime(area: number, quarter: number): number {
    // Progress is keyed by the quarter's row, not by its number: quarter 4 of area 1 is looked up
    // as 104. Without an entry it counts as 0.
    const id = RelicExplorCfg.ins().getId(area, quarter);
    return Number(this.info(area)?.smallGuanqia.find(({ ck }) => ck === id)?.cv ?? 0);
  }
  isSmallPass(area: number, quarter: number): boolean {
    const need = RelicExplorCfg.ins().getAreaTime(area, quarter);
    return need !== undefined && this.getAreaTime(area, quarter) >= need;
  }
  isPass(area: number): boolean {
    const count = RelicExplorCfg.ins().getAllSmallIds(area).length;
    // The first test keeps an area without quarters from passing, since 0 would equal 0.
    return count > 0 && this.getPassSmallCount(area) === count;
  }
  getPassSmallCount(area: number): number {
    const cfg = RelicExplorCfg.ins();
    // isSmallPass takes the quarter's number, so each row is turned back into one.
    return cfg.getAllSmallIds(area).filter((id) => this.isSmallPass(area, cfg.getSmallId(id))).length;
  }
  canOpenBox = (area: number): boolean => this.getPassSmallCount(area) >= QUARTERS && !this.isGotGift(area);
  getSkip = (area: number): boolean => skipped().get(area) ?? false;
  setSkip = (area: number, skip: boolean): void => void skipped().set(area, skip);
}

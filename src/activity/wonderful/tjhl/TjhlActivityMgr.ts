/*
 * Keeps the player's counts, totals and taken rewards for these activities in memory. The init
 * methods replace what was held before instead of adding to it, and the getters answer 0 for an id
 * without an entry. The goal lines and the total tabs read from here, so a figure must be stored
 * before they redraw. Whether all rewards of a total are taken is worked out on request from the
 * table's ids.
 */
import { PbUtil } from '../../../boot/PbUtil';
import { TakenList } from '../../../common/claim/TakenList';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotEvent_HideDotSettingChange } from '../../../ids/dotEvents';
import { singleState } from '../../../platform/single';
import { TjhlTotalConsumeCfg, TjhlTotalRechargeCfg } from './tjhlTables';

type Pairs = readonly { ck: number; cv: number }[];

/** What the player has exchanged, recharged, spent and taken in the activities of good things from heaven. */
export class TjhlActivityMgr {
  static ins = singleState(() => new TjhlActivityMgr());
  private exchanged = new Map<number, number>();
  private recharges = new Map<number, number>();
  private draws = new Map<number, number>();
  private totalConsume = 0;
  private totalRecharge = 0;
  private readonly consumeGift = new TakenList();
  private readonly rechargeGift = new TakenList();
  /** The player wants no badge for the exchange. */
  private hideDotFlag = false;

  /**
   * Drops the player's choice about the badge along with the figures. Unlike setHideDotFlag it
   * triggers no dot event.
   */
  clear(): void {
    for (const counts of [this.exchanged, this.recharges, this.draws]) counts.clear();
    this.totalConsume = this.totalRecharge = 0;
    this.hideDotFlag = false;
    this.consumeGift.clear();
    this.rechargeGift.clear();
  }
  initExchangeInfo(infos: Pairs): void {
    this.exchanged = PbUtil.KvArray2Map(infos);
  }
  /**
   * The getters are arrow functions, so they keep their `this` when handed on as plain callbacks.
   */
  getExchangeCnt = (id: number): number => this.exchanged.get(id) ?? 0;
  /** Single recharges that count for a row, and the rewards taken for them. */
  initSingleRchgCnt(infos: Pairs): void {
    this.recharges = PbUtil.KvArray2Map(infos);
  }
  getSingleRchgCnt = (id: number): number => this.recharges.get(id) ?? 0;
  initSingleDrawCnt(infos: Pairs): void {
    this.draws = PbUtil.KvArray2Map(infos);
  }
  getSingleDrawCnt = (id: number): number => this.draws.get(id) ?? 0;
  initTotalConsume(gold: number): void {
    this.totalConsume = gold;
  }
  getTotalConsume = (): number => this.totalConsume;
  initTotalConsumeGift = (ids: readonly number[]): void => this.consumeGift.init(ids);
  isInTotalConsumeGift = (id: number): boolean => this.consumeGift.has(id);
  /** In yuan. */
  initTotalRecharge(rmb: number): void {
    this.totalRecharge = rmb;
  }
  getTotalRecharge = (): number => this.totalRecharge;
  initTotalRechargeGift = (ids: readonly number[]): void => this.rechargeGift.init(ids);
  isInTotalRechargeGift = (id: number): boolean => this.rechargeGift.has(id);

  /**
   * The ids are read from the table at each call, so the answer follows the plan that getIds picks
   * at that moment.
   */
  isGetAllTotalConsumeGift = (): boolean => this.consumeGift.hasAll(TjhlTotalConsumeCfg.ins().getIds());
  isGetAllTotalRechargeGift = (): boolean => this.rechargeGift.hasAll(TjhlTotalRechargeCfg.ins().getIds());

  getHideDotFlag = (): boolean => this.hideDotFlag;
  setHideDotFlag(flag: boolean): void {
    // The flag is stored before the event goes out, so that a badge rule that runs on the event
    // reads the new choice.
    this.hideDotFlag = flag;
    DotMgr.ins().triggerDotEvent(DotEvent_HideDotSettingChange);
  }
}

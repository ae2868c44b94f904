import type { Messages } from '../../../ids/messages';

type Pairs = readonly Messages['CommonKV1'][];
type Task = Messages['RankActivityTaskNty'];
type Special = Task['complexTaskData'][number];
interface Progress {
  kvdata: Pairs;
  /** The rows that are taken. */
  ids: readonly number[];
}

const none: Progress = { kvdata: [], ids: [] };
const noState = () => ({ rmb: 0, rechargeGifts: [] as readonly number[], upInfo: none, limitInfo: none, specialInfos: [] as readonly Special[] });
/** Adds up values; large ones arrive as digits. */
const sum = (pairs: Pairs): number => pairs.reduce((total, { cv }) => total + Number(cv), 0);

/** How far the player has come in the activities of one family, and what is taken there. */
export abstract class RankState {
  private fromServer = noState();

  clear(): void {
    this.fromServer = noState();
  }
  initRechargeInfo(_activityId: number, rmb: number, rechargeGifts: readonly number[]): void {
    this.fromServer = { ...this.fromServer, rmb, rechargeGifts };
  }
  initUpInfo(_activityId: number, kvdata: Pairs, ids: readonly number[]): void {
    this.fromServer = { ...this.fromServer, upInfo: { kvdata, ids } };
  }
  /** `specialInfos`: targets that count among many things come with all of these. */
  initLimitInfo(kvdata: Pairs, ids: readonly number[], specialInfos: readonly Special[], _inner?: Task['innerComplexTaskData']): void {
    this.fromServer = { ...this.fromServer, limitInfo: { kvdata, ids }, specialInfos };
  }

  isGotLimitGifts = (id: number): boolean => this.fromServer.limitInfo.ids.includes(id);
  isGotUpGift = (id: number): boolean => this.fromServer.upInfo.ids.includes(id);
  isGotRechargeGift = (id: number): boolean => this.fromServer.rechargeGifts.includes(id);
  /** Yuan. */
  getRmb = (): number => this.fromServer.rmb;
  abstract getLimitParam(id: number): number;
  /** The value of a row; for most activities all rows go by one. */
  getUpParam(_id: number): number {
    return Number(this.fromServer.upInfo.kvdata[0]?.cv ?? 0);
  }

  /** The number that the server counts for a kind of target. */
  protected counted(taskType: number): number {
    return Number(this.fromServer.limitInfo.kvdata.find(({ ck }) => ck === taskType)?.cv ?? 0);
  }
  protected special(taskType: number): Special | undefined {
    return this.fromServer.specialInfos.find(({ taskId }) => taskId === taskType);
  }
  /** Pairs are a level or quality and how many there are of it: those of at least `from` together. */
  protected sumFrom(taskType: number, from: number): number {
    return sum((this.special(taskType)?.hadData ?? []).filter(({ ck }) => ck >= from));
  }
  /** How many pairs reach both values. */
  protected countFrom(taskType: number, key: number, value: number): number {
    return (this.special(taskType)?.hadData ?? []).filter(({ ck, cv }) => ck >= key && Number(cv) >= value).length;
  }
}

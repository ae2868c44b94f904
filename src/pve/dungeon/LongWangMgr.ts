import { GlobalUtil } from '../../common/GlobalUtil';
import type { Messages } from '../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../platform/single';

type Baotu = Messages['BaotuInfo'];
export const STAGES_PER_MAP = 6;
/** Stars from one box of a map to the next. */
export const BOX_STARS = 6;
/** The stars at which the boxes of a map open. */
export const BOXES: readonly number[] = [BOX_STARS, 2 * BOX_STARS, 3 * BOX_STARS];
const nothing = () => ({ curGuanqiaId: 0, challengeId: 0, sumStar: 0, lastGuanqiaId: 0, curRound: 0 });

export const mapOf = (stageId: number): number => Math.ceil(stageId / STAGES_PER_MAP);

/** The dragon king's treasure maps: stages that are won with up to three stars, six to a map. */
export class LongWangMgr {
  static ins = singleState(() => new LongWangMgr());
  /** The next stage is challenged by itself: the player and the end of a fight switch it. */
  static isAutoChallenge = false;
  private at = nothing();
  /** The stars of the stages that were passed. */
  private readonly stars = new Map<number, number>();
  private readonly boxes = new Map<number, number[]>();

  clear(): void {
    this.at = nothing();
    this.stars.clear();
    this.boxes.clear();
  }

  setCurGuanqiaId(stageId: number): void {
    this.at.curGuanqiaId = stageId;
  }
  getCurGuanqiaId(): number {
    return this.at.curGuanqiaId;
  }
  setChallengeId(stageId: number): void {
    this.at.challengeId = stageId;
  }
  /** The stage that is offered next. */
  getChallengeId(): number {
    return this.at.challengeId;
  }
  setSumStar(stars: number): void {
    this.at.sumStar = stars;
  }
  getSumStar(): number {
    return this.at.sumStar;
  }
  setLastGuanqiaId(stageId: number): void {
    this.at.lastGuanqiaId = stageId;
  }
  /** The last stage that was won when its panel was open. */
  getLastGuanqiaId(): number {
    return this.at.lastGuanqiaId;
  }
  /** Notes the rounds of the fight that is shown. */
  setCurRound(rounds: number): void {
    this.at.curRound = rounds;
  }
  /** The last stage of the ordinary part; the maps after it are difficult. */
  getMaxOrdinaryCount(): number {
    return GlobalUtil.ins().getValue('longwang_max_ordinary_guanqia');
  }

  initBaotuInfo(maps: readonly Baotu[]): void {
    this.stars.clear();
    this.boxes.clear();
    this.setBaotuInfo(maps);
  }
  /** Maps that are not told of stay as they are. */
  setBaotuInfo(maps: readonly Baotu[]): void {
    for (const { baotuId, stars, boxes } of maps) {
      for (const { ck, cv } of stars) this.stars.set(ck, cv);
      this.boxes.set(baotuId, [...boxes]);
    }
  }
  getBaotuStarCount(mapId: number): number {
    const first = STAGES_PER_MAP * (mapId - 1) + 1;
    return Array.from({ length: STAGES_PER_MAP }, (_, i) => this.stars.get(first + i) ?? 0).reduce((sum, stars) => sum + stars, 0);
  }
  getBaotuItemStar(mapId: number, stageId: number): number {
    return mapOf(stageId) === mapId ? (this.stars.get(stageId) ?? 0) : 0;
  }
  setStarList(stageId: number, stars: number): void {
    this.stars.set(stageId, Math.max(stars, this.stars.get(stageId) ?? 0));
  }
  /** The stage was won with stars. */
  isInStarList(stageId: number): boolean {
    return (this.stars.get(stageId) ?? 0) > 0;
  }
  setPassList(stageId: number): void {
    this.setStarList(stageId, 0);
  }
  /** The stage was passed, be it without a star. */
  isInPassList(stageId: number): boolean {
    return this.stars.has(stageId);
  }

  initBaoxiangList(claimed: readonly Messages['DragonGetInfo'][]): void {
    this.boxes.clear();
    for (const { baotuId, boxes } of claimed) this.boxes.set(baotuId, [...boxes]);
  }
  setBaoxiangList(mapId: number, threshold: number): void {
    this.boxes.set(mapId, [...(this.boxes.get(mapId) ?? []), threshold]);
  }
  /** The box at 6, 12 or 18 stars was claimed. */
  isInBaoxiangList(mapId: number, threshold: number): boolean {
    return this.boxes.get(mapId)?.includes(threshold) ?? false;
  }
  /** A box of the map can be claimed. */
  hasBaotuRewardDraw(mapId: number): boolean {
    const stars = this.getBaotuStarCount(mapId);
    return BOXES.some((threshold) => stars >= threshold && !this.isInBaoxiangList(mapId, threshold));
  }
  /** A box on one of these maps can be opened; both ends are included. */
  hasAnyRewardDraw(from: number, to: number): boolean {
    for (let mapId = from; mapId <= to; mapId++) if (this.hasBaotuRewardDraw(mapId)) return true;
    return false;
  }
}
keepStaticsOfRole(LongWangMgr);

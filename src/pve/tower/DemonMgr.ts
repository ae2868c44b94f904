import { TakenList } from '../../common/claim/TakenList';
import type { Messages } from '../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../platform/single';
import { DemonCfg } from './DemonCfg';
import { nextBox } from './nextBox';

type Info = Messages['DemonDungeonInfoNty'];
const nothing = (): Pick<Info, 'curLayer' | 'passLayer'> => ({ curLayer: 0, passLayer: 0 });

/** How far the role is in the demon tower, and which boxes it has claimed. */
export class DemonMgr {
  static ins = singleState(() => new DemonMgr());
  /** The next layer is challenged by itself; only the player switches this one. */
  static isDemonAutoChallenge = false;
  private info = nothing();
  private readonly got = new TakenList();

  clear(): void {
    this.info = nothing();
    this.got.clear();
  }
  initDemonInfo({ curLayer, passLayer, treasureChest }: Info): void {
    this.info = { curLayer, passLayer };
    this.got.init(treasureChest);
  }
  /** The layer to fight next. */
  getDemonCurLayer(): number {
    return this.info.curLayer;
  }
  getDemonPassLayer(): number {
    return this.info.passLayer;
  }
  /** The layer to fight next was passed before. */
  isDemonCanCleanOut(): boolean {
    return this.info.passLayer > 0 && this.info.passLayer >= this.info.curLayer;
  }

  getDemonAwardGotList(): number[] {
    return this.got.all();
  }
  initDemonAwardGotList(boxIds: readonly number[]): void {
    this.got.init(boxIds);
  }
  setDemonAwardGotList(boxId: number): void {
    this.got.add(boxId);
  }
  isInBoxGotList(boxId: number): boolean {
    return this.got.has(boxId);
  }
  getDemonNextAward(): number {
    return nextBox((boxId) => this.got.has(boxId));
  }
  /** The next box, not beyond the last that the tower can reach. */
  getDemonNextAwardId(): number {
    return Math.min(this.getDemonNextAward(), DemonCfg.ins().getAwardIdByMaxGuanqia(DemonCfg.ins().getMaxGuanqia()));
  }
}
keepStaticsOfRole(DemonMgr);

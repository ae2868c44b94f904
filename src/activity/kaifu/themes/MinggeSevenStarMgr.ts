import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Info = Pick<
  Messages['MinggeRankGiftNty'],
  'huntCount' | 'totalLv' | 'qualityNum' | 'equipNum' | 'qixinglianzhu' | 'hunyuanCount' | 'colorsMingegeNum' | 'minggeFc'
>;
const noInfo = (): Info => ({
  huntCount: 0,
  totalLv: 0,
  qualityNum: [],
  equipNum: [],
  qixinglianzhu: [],
  hunyuanCount: 0,
  colorsMingegeNum: 0,
  minggeFc: 0,
});

/** What the tasks of the seven stars count of the player's mingge. pending: their progress and state */
export class MinggeSevenStarMgr {
  static ins = singleState(() => new MinggeSevenStarMgr());
  private info = noInfo();

  clear(): void {
    this.info = noInfo();
  }
  initMinggeSevenStarInfo(info: Info): void {
    this.info = info;
  }
  isGot = (id: number): boolean => this.info.qixinglianzhu.includes(id);
  /** The player has claimed a task's reward. */
  setGotStatusById(id: number): void {
    this.info = { ...this.info, qixinglianzhu: [...this.info.qixinglianzhu, id] };
  }
}

import { MinggeBagMgr, Mingge_Ordinary } from '../../../growth/magic/mingge/MinggeBagMgr';
import { MinggeCfg } from '../../../growth/magic/mingge/MinggeCfg';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { MinggeSevenStarCfg } from './minggeTables';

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
/** The task for having done all others. */
const Task_AllOthers = 9;

/** How far the player has come, by kind of task; the parameters are those of its row. */
const progress: Readonly<Record<number, (mgr: MinggeSevenStarMgr, param1: number, param2: number) => number>> = {
  1: ({ info }) => info.huntCount,
  2: (mgr, quality) => mgr.getMinggeParamByQuality(quality),
  3: ({ info }) => info.totalLv,
  4: (mgr, lv) => mgr.getMinggeParamByLv(lv),
  5: ({ info }) => info.hunyuanCount,
  6: ({ info }) => info.colorsMingegeNum,
  7: ({ info }) => info.minggeFc,
  8: (_mgr, quality, lv) => Number(MinggeBagMgr.ins().isExistQualityAndLvItem(quality, lv)),
  [Task_AllOthers]: (mgr) => Number(mgr.isAllGot()),
  10: (mgr, quality) => mgr.getQuilityNum(quality),
  11: (_mgr, _count, stage) =>
    MinggeBagMgr.ins()
      .getAllGoldenMinggeStage()
      .filter((one) => one >= stage).length,
};

/** What the tasks of the seven stars count of the player's mingge. */
export class MinggeSevenStarMgr {
  static ins = singleState(() => new MinggeSevenStarMgr());
  info = noInfo();

  clear(): void {
    this.info = noInfo();
  }
  initMinggeSevenStarInfo(info: Info): void {
    this.info = info;
  }
  /** The player has claimed a task's reward. */
  setGotStatusById(id: number): void {
    this.info = { ...this.info, qixinglianzhu: [...this.info.qixinglianzhu, id] };
  }
  isGotGift = (id: number): boolean => this.info.qixinglianzhu.includes(id);
  /** All other tasks of today are taken; one task asks for this. */
  isAllGot(): boolean {
    const cfg = MinggeSevenStarCfg.ins();
    return cfg.getAllIds().every((id) => cfg.getTaskType(id) === Task_AllOthers || this.isGotGift(id));
  }

  getParam(id: number): number {
    const cfg = MinggeSevenStarCfg.ins();
    return progress[cfg.getTaskType(id)]?.(this, cfg.getNeedParam(id), cfg.getParam2(id)) ?? 0;
  }
  getMinggeParamByQuality = (quality: number): number => this.info.qualityNum.find(({ ck }) => ck === quality)?.cv ?? 0;
  /** How many reach the level: the first pair that does. The server sends them in its own order. */
  getMinggeParamByLv = (lv: number): number => this.info.equipNum.find(({ cv }) => cv >= lv)?.ck ?? 0;
  /** How many worn mingge have just this quality. */
  getQuilityNum(quality: number): number {
    const worn = MinggeBagMgr.ins().getAllEquiped(Mingge_Ordinary);
    return worn.filter(({ itemId }) => MinggeCfg.ins().getQuality(itemId) === quality).length;
  }
}

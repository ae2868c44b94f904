import { FuncMgr } from '../../../app/FuncMgr';
import { FuncUtil } from '../../../app/FuncUtil';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { Func_Yaoshendian } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';
import { TeamLadder } from '../TeamLadder';
import { YaoshendianCfg } from './YaoshendianCfg';
import { YaowangtaCfg } from './YaowangtaCfg';
import { YaowangtaMgr } from './YaowangtaMgr';

const noReport = () => ({ isOn: false, guanqiaId: 0 });

/** How far the role is in the demon shrine, which opens from a certain tower of the demon kings on. */
export class YaoshendianMgr extends TeamLadder<Messages['YaoshenShrinesNty']> {
  static ins = singleState(() => new YaoshendianMgr());
  /** Teams are joined by themselves: the player and the end of a fight switch it. */
  static isAutoChallenge = false;
  protected readonly cfg = YaoshendianCfg.ins();
  /** The report of the last fight in each stage. */
  private reports = new Map<number, number>();
  /** The fight that is looked at again. */
  private view = noReport();

  override clear(): void {
    super.clear();
    this.reports.clear();
    this.view = noReport();
  }
  initYaoshendianInfo(info: Messages['YaoshenShrinesNty']): void {
    this.info = info;
  }
  /** Stores the reports of the last fights, as pairs of stage and report. */
  setReportInfos(reports: readonly Messages['CommonKV1'][]): void {
    this.reports = new Map(reports.map(({ ck, cv }) => [ck, cv]));
  }
  hasReport(id: number): boolean {
    return this.getReportId(id) !== 0;
  }
  /** The report of a stage, 0 for none. */
  getReportId(id: number): number {
    return this.reports.get(id) ?? 0;
  }
  isViewReport(): boolean {
    return this.view.isOn;
  }
  setViewReport(on: boolean): void {
    this.view.isOn = on;
  }
  setViewGuanqiaId(id: number): void {
    this.view.guanqiaId = id;
  }
  getViewGuanqiaId(): number {
    return this.view.guanqiaId;
  }

  isYaoshendianCanSweep(): boolean {
    return this.cfg.getAllSmallGuanqiaIds().some((id) => this.canSweep(id));
  }
  /** Tells the player what is missing. */
  checkCanYSDBattle(): boolean {
    if (!FuncUtil.checkFuncOpen(Func_Yaoshendian)) return false;
    if (isTowerWon()) return true;
    SN.AMT(SN.GS('ysd_battle_tip').replace('PARAM', () => YaowangtaCfg.ins().getName(neededTower())));
    return false;
  }
  isCanYSDBattle(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_Yaoshendian) && isTowerWon() && !this.hasPassAllGuanqia();
  }
}
keepStaticsOfRole(YaoshendianMgr);

const neededTower = (): number => GlobalUtil.ins().getValue('need_pass_yaowangta_id');
const isTowerWon = (): boolean => YaowangtaMgr.ins().hasGuanqiaPassInHistory(neededTower());

import { FuncMgr } from '../../../app/FuncMgr';
import { Func_Yaowangta367 } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';
import { TeamLadder } from '../TeamLadder';
import { YaowangtaCfg } from './YaowangtaCfg';

/** How far the role is in the towers of the demon kings. */
export class YaowangtaMgr extends TeamLadder<Messages['YaowangtaNty']> {
  static ins = singleState(() => new YaowangtaMgr());
  /** Teams are joined by themselves: the player and the end of a fight switch it. */
  static isAutoChallenge = false;
  protected readonly cfg = YaowangtaCfg.ins();

  initYaowangtaInfo(info: Messages['YaowangtaNty']): void {
    this.info = info;
  }
  hasPassAllEasyGuanqia(): boolean {
    return this.hasPassAllGuanqia() || this.getMaxGuanqiaId() > this.cfg.getMaxEasyGuanqiaId();
  }
  isDifGuanqiaOpen(): boolean {
    return FuncMgr.ins().isFuncOpen(Func_Yaowangta367) && this.hasPassAllEasyGuanqia();
  }
  /** A stage of the tower, which is open, was won before, and not yet today. */
  canTowerSweep(tower: number): boolean {
    const isOpen = tower <= YaowangtaCfg.EASY_GUANQIA_COUNT || this.isDifGuanqiaOpen();
    return isOpen && this.cfg.getSmallGuanqiaIds(tower).some((id) => this.canSweep(id));
  }
  isYaowangtaCanSweep(): boolean {
    return this.cfg.getBigGuanqiaIds().some((tower) => this.canTowerSweep(tower));
  }
}
keepStaticsOfRole(YaowangtaMgr);

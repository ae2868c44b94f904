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
  /** A stage of an open tower was won before, and not yet today. */
  isYaowangtaCanSweep(): boolean {
    const top = this.isDifGuanqiaOpen() ? Infinity : YaowangtaCfg.EASY_GUANQIA_COUNT;
    return this.cfg.getAllSmallGuanqiaIds().some((id) => this.cfg.getBigId(id) <= top && this.canSweep(id));
  }
}
keepStaticsOfRole(YaowangtaMgr);

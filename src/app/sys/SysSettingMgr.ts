import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** The player's settings. pending: all but the options that the server keeps */
export class SysSettingMgr {
  static ins = singleState(() => new SysSettingMgr());
  private options = new Map<number, number>();

  initOptions(options: readonly Messages['CommonKV1'][]): void {
    for (const { ck, cv } of options) this.options.set(ck, cv);
  }
  getOptionVal(option: number): number {
    return this.options.get(option) ?? 0;
  }
  /** 1 to 4. */
  setBattleSpeed(_level: number): void {}

  clear(): void {
    this.options = new Map();
  }
}

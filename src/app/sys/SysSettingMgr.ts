import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** The player's settings. pending: battle speed, sound, power saving */
export class SysSettingMgr {
  static ins = singleState(() => new SysSettingMgr());
  private options = new Map<number, number>();
  private readonly hidden = new Set<string>();

  initOptions(options: readonly Messages['CommonKV1'][]): void {
    for (const { ck, cv } of options) this.options.set(ck, cv);
  }
  getOptionVal(option: number): number {
    return this.options.get(option) ?? 0;
  }

  /** What the player does not want to see, of itself and of others. */
  getHideTitle = (): boolean => this.hidden.has('Title');
  getHideWing = (): boolean => this.hidden.has('Wing');
  getHideJingling = (): boolean => this.hidden.has('Jingling');
  getHideShenbing = (): boolean => this.hidden.has('Shenbing');
  getHideXianwei = (): boolean => this.hidden.has('Xianwei');
  getHideTongling = (): boolean => this.hidden.has('Tongling');
  getHideShouhun = (): boolean => this.hidden.has('Shouhun');
  getHideLingjie = (): boolean => this.hidden.has('Lingjie');
  getHideMagic = (): boolean => this.hidden.has('Magic');
  getHideHuakun = (): boolean => this.hidden.has('Huakun');
  getHideFootprint = (): boolean => this.hidden.has('Footprint');
  getHideOtherPlayer = (): boolean => this.hidden.has('OtherPlayer');
  setHideTitle = (hide: boolean): void => this.hide('Title', hide);
  setHideWing = (hide: boolean): void => this.hide('Wing', hide);
  setHideJingling = (hide: boolean): void => this.hide('Jingling', hide);
  setHideShenbing = (hide: boolean): void => this.hide('Shenbing', hide);
  setHideXianwei = (hide: boolean): void => this.hide('Xianwei', hide);
  setHideTongling = (hide: boolean): void => this.hide('Tongling', hide);
  setHideShouhun = (hide: boolean): void => this.hide('Shouhun', hide);
  setHideLingjie = (hide: boolean): void => this.hide('Lingjie', hide);
  setHideMagic = (hide: boolean): void => this.hide('Magic', hide);
  setHideHuakun = (hide: boolean): void => this.hide('Huakun', hide);
  setHideFootprint = (hide: boolean): void => this.hide('Footprint', hide);
  setHideOtherPlayer = (hide: boolean): void => this.hide('OtherPlayer', hide);
  private hide(what: string, hide: boolean): void {
    if (hide) this.hidden.add(what);
    else this.hidden.delete(what);
  }

  /** 1 to 4. */
  private battleSpeed = 1;
  getBattleSpeed = (): number => this.battleSpeed;
  setBattleSpeed(level: number): void {
    this.battleSpeed = level;
  }

  clear(): void {
    this.options = new Map();
  }
}

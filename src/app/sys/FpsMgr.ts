import { SN } from '../../boot/SN';
import { LocalMsg_Setting_RefreshAuxVisible } from '../../ids/localMessages';
import { single } from '../../platform/single';
import { type Decoration, SysSettingMgr } from './SysSettingMgr';

// oxfmt-ignore
const costly: readonly Decoration[] = ['Wing', 'Title', 'Jingling', 'Xianwei', 'Fazhen', 'Tongling', 'Shouhun', 'Footprint', 'Shenbing', 'Lingjie', 'Magic', 'Huakun'];
/** Seconds; a longer frame means that the page has slept, not that the device is slow. */
const LONGEST_FRAME = 1;

/** Takes the decorations off all actors, once a run, on a device that is too slow for them. */
export class FpsMgr {
  static ins = single(() => new FpsMgr());
  static readonly FPS_LIST_LENGTH = 60;
  /** Seconds from one sample to the next. */
  static readonly LOG_INTERVAL = 1;
  static readonly MIN_AVG_FPS = 10;
  private readonly _fps_list: number[] = [];
  private _log_tick = 0;
  private _min_fps = false;

  update(dt: number): void {
    if (this._min_fps || dt > LONGEST_FRAME) return;
    this._log_tick += dt;
    if (this._log_tick < FpsMgr.LOG_INTERVAL) return;
    this._log_tick = 0;
    this._fps_list.push(1 / dt);
    if (this._fps_list.length >= FpsMgr.FPS_LIST_LENGTH) this.judge(this._fps_list.splice(0));
  }
  private judge(samples: readonly number[]): void {
    const mean = samples.reduce((sum, fps) => sum + fps) / samples.length;
    if (mean > FpsMgr.MIN_AVG_FPS) return;
    this._min_fps = true;
    for (const what of costly) SysSettingMgr.ins().setHidden(what, true);
    SN.DLM(LocalMsg_Setting_RefreshAuxVisible);
    SN.AMTK('looks_hidden_when_slow');
  }
}

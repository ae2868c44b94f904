/*
 * Starts the download of the main module, keeps a callback and runs it when all is ready. After
 * load, update looks at the module's state in each frame, initialises the module once, and waits
 * for a full first bar and a connection before it lets the callback go.
 */
import { Scene_LoadingMainMod } from '../../ids/scenes';
import { BCUtil } from '../BCUtil';
import { gaproxy, MainMod_Loaded, MainMod_Loading } from '../gaproxy';
import { H5NetMgr } from '../H5NetMgr';
import { Scene } from '../Scene';
import { BarsLayer } from './BarsLayer';
import { LoadingMainModLayer } from './LoadingMainModLayer';

/** Shown while the main script module loads; starts it and hands over to the callback. */
export class LoadingMainModScene extends Scene {
  private _init_mainmod = false;
  private _load_callback: (() => void) | null = null;
  private _loadingLayer = new LoadingMainModLayer();

  override getSceneType(): number {
    return Scene_LoadingMainMod;
  }
  override onEnter(): void {
    super.onEnter();
    this._loadingLayer = this.addChild(new LoadingMainModLayer());
  }
  override onExit(): void {
    this._loadingLayer.removeSelf();
    super.onExit();
  }

  load(callback: () => void): void {
    console.log('LoadingMainModScene.load1', BCUtil.getLocalTimeInMs());
    const state = gaproxy().getMainModState();
    // With the module already loaded the callback is not kept and will not run.
    if (state === MainMod_Loaded) return console.error('LoadingMainModScene.load state is LOADED');
    this.initCallback(callback);
    // A download under way is not started again; the callback is kept and waits for that one.
    if (state === MainMod_Loading) return console.log('LoadingMainModScene.load state is LOADING');
    console.log('LoadingMainModScene.load2');
    gaproxy().loadMainMod();
  }
  initCallback(callback: () => void): void {
    this._load_callback = callback;
  }

  override update(dt: number): void {
    super.update(dt);
    this._loadingLayer.update(dt);
    const callback = this._load_callback;
    if (!callback || gaproxy().getMainModState() !== MainMod_Loaded) return;
    if (!this._init_mainmod) {
      console.log('LoadingMainModScene.update initMainMod', BCUtil.getLocalTimeInMs());
      // The wait below can last many frames, and the flag keeps initMainMod from running in each.
      this._init_mainmod = true;
      gaproxy().initMainMod();
    }
    if (this._loadingLayer.getCurProgress1() < BarsLayer.PROGRESS_MAX || !H5NetMgr.ins().isConnected()) return;
    console.log('LoadingMainModScene.update load_callback', BCUtil.getLocalTimeInMs());
    // Cleared first, so that the next frame does not run it again and one set during the call is
    // kept.
    this._load_callback = null;
    callback();
  }
}

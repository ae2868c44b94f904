/*
 * Loads the main theme if it is not there yet, then resource groups one at a time, then image
 * files together, while LoadingLayer shows the way. load resets the counts and starts; update
 * drives the rest by state, and the bars take part in it: the next step starts when the second
 * bar's value has reached 100. When everything has answered or the time-out has passed, and both
 * bars are full, update tries to emit EVT_LOADING_SCENE_LOAD_COMPLETE, which needs the role in the
 * world and a connection.
 */
import { Scene_Loading } from '../../ids/scenes';
import { Ev_GroupComplete, Ev_GroupError, Ev_GroupProgress, Ev_ItemError, Resources } from '../../platform/res/Resources';
import { BaseParam } from '../BaseParam';
import { GameEvents } from '../GameEvents';
import { gaproxy } from '../gaproxy';
import { H5NetMgr } from '../H5NetMgr';
import { PlatformUtil } from '../PlatformUtil';
import { Scene } from '../Scene';
import type { SceneContext } from '../SceneMgr';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { BarsLayer } from './BarsLayer';
import { FileBatch } from './FileBatch';
import { LoadingLayer } from './LoadingLayer';
import { loadTheme } from './loadTheme';
import { LoadTimeout } from './LoadTimeout';
import { type LoadNews, onResources } from './onResources';

const FULL = BarsLayer.PROGRESS_MAX;
const HALF = FULL / 2;
/** Seconds; the second once the server has let the role into the world. */
const TIMEOUT = 10;
const SHORT_TIMEOUT = 0.3;
/**
 * Idle makes update leave the loading alone; Theme passes to Resources when LOADED_MAIN_THEME is
 * set.
 */
enum State {
  Idle,
  Theme,
  Resources,
}

/** Loads what a scene needs, and leads there when the server has let the role into the world. */
export class LoadingScene extends Scene {
  private _loadGroupList: readonly string[] = [];
  private _loadGroupIndex = 0;
  private _loadGroupCount = 0;
  private _loadFileList = new FileBatch([], []);
  private _loadFileCount = 0;
  private _context_data: SceneContext | null = null;
  private _loadingscene_state = State.Idle;
  private _load_res_complete = false;
  private _loadingLayer = new LoadingLayer();
  #timeout = new LoadTimeout(TIMEOUT);
  #stopListening = (): void => {};

  override getSceneType(): number {
    return Scene_Loading;
  }
  override onEnter(): void {
    super.onEnter();
    this._loadingLayer = this.addChild(new LoadingLayer());
  }
  override onExit(): void {
    this.#stopListening();
    this._loadingscene_state = State.Idle;
    this._loadingLayer.removeSelf();
    super.onExit();
  }

  load(groups: readonly string[], files: readonly string[], context: SceneContext): void {
    gaproxy().clearUICache();
    this.#beginState();
    this.#timeout = new LoadTimeout(TIMEOUT);
    this._loadFileList = new FileBatch(files, ['.jpg', '.png']);
    this._loadGroupList = groups;
    this._loadGroupIndex = this._loadGroupCount = this._loadFileCount = 0;
    this._load_res_complete = false;
    this._context_data = context;
    // The first attempt is made at once. If the server is not ready, the time-out later fills the
    // bars and update_LOADRES tries again.
    if (!groups.length && !files.length) return this.#finishRes();
    this.#stopListening = onResources({
      [Ev_GroupComplete]: this.#inTime((news) => this.onResourceLoadComplete(news)),
      [Ev_GroupError]: this.#inTime((news) => this.onResourceLoadError(news)),
      [Ev_GroupProgress]: this.#inTime((news) => this.onResourceProgress(news)),
      [Ev_ItemError]: this.#inTime((news) => this.onItemLoadError(news)),
    });
    this.loadNext();
  }
  #beginState(): void {
    PhpStatisticsUtil.post_StartLoadTheme();
    this._loadingscene_state = BaseParam.LOADED_MAIN_THEME ? State.Resources : State.Theme;
    if (!BaseParam.LOADED_MAIN_THEME) return;
    PhpStatisticsUtil.post_FinishLoadTheme();
    PhpStatisticsUtil.post_StartLoading();
  }
  #inTime(handle: (news: LoadNews) => void): (news: LoadNews) => void {
    return (news) => {
      // After the time-out the bars are aimed at 100, and late news must not lower their targets.
      if (!this.#timeout.passed) handle(news);
    };
  }

  private loadNext(): void {
    if (this._loadingscene_state === State.Theme) this.loadNext_LOADTHEME();
    else this.loadNext_LOADRES();
  }
  private loadNext_LOADTHEME(): void {
    this._loadingLayer.setTip2(SN.GS('start_load_theme'));
    loadTheme(PlatformUtil.getMainThemeUrl(), () => {
      // Only a flag: update_LOADTHEME sees it in the next update and goes on to the resources.
      BaseParam.LOADED_MAIN_THEME = true;
      PhpStatisticsUtil.post_FinishLoadTheme();
    });
  }
  /** One group after the other, then all files together. */
  private loadNext_LOADRES(): void {
    this._loadingLayer.setTip2(SN.GS('start_load_res'));
    // Past the last group this is undefined, and the files have their turn.
    const group = this._loadGroupList[this._loadGroupIndex];
    if (group) {
      this._loadGroupIndex++;
      this.#showStep();
      Resources.ins().loadGroup(group);
    } else if (!this._loadFileList.started) {
      // Later calls find the batch started and do nothing, as loadNext can come again while files
      // are on their way.
      this.#showStep();
      this._loadFileList.start((data, url) => this.onFileLoaded(data, url));
    }
  }
  #showStep(): void {
    // All files together are one step: with two groups and files the first bar aims at 33, then
    // 67, and stays at 67 for the files until #fillBars sends it to 100.
    const steps = this._loadGroupList.length + (this._loadFileList.length ? 1 : 0);
    this._loadingLayer.setTarProgress1((this._loadGroupIndex / steps) * FULL);
    this._loadingLayer.refreshCurProgress1();
    // Starting from 0 keeps update_LOADRES from taking the last step's 100 for the end of this
    // one.
    this._loadingLayer.setCurProgress2(0);
    this._loadingLayer.setTarProgress2(HALF);
  }

  private onResourceProgress({ group, loaded, total }: LoadNews): void {
    // 3 of 4 gives 50 + 0.75 * 50 = 87.5. LoadingLayer lets a bar creep to 80 in any case, so only
    // targets above that make a difference.
    if (this._loadGroupList.includes(group)) this._loadingLayer.setTarProgress2(HALF + (loaded / total) * HALF);
    else console.error('LoadingScene_onResourceProgress invalid groupName', group);
  }
  private onResourceLoadComplete({ group }: LoadNews): void {
    if (!this._loadGroupList.includes(group)) console.error('LoadingScene_onResourceLoadComplete invalid groupName', group);
    this.#finishGroup();
  }
  private onResourceLoadError({ group }: LoadNews): void {
    console.warn(`Group:${group} has failed to load`);
    this.#finishGroup();
  }
  /** Its group reports a failure too, so the counts run past the lists: the scene then goes on by its time-out. */
  private onItemLoadError({ url }: LoadNews): void {
    console.warn(`Url:${url} has failed to load`);
    this._loadFileCount++;
    this.#finishGroup();
  }
  #finishGroup(): void {
    // Failed groups count as well, so that one of them does not hold up the next.
    this._loadGroupCount++;
    this._loadingLayer.setTarProgress2(FULL);
  }
  private onFileLoaded(data: unknown, url: string): void {
    // This callback does not come through #inTime and so checks the time-out itself.
    if (this.#timeout.passed) return;
    if (!data) console.warn('LoadingScene.onFileLoaded fail', url);
    this._loadFileCount++;
    this._loadingLayer.setTarProgress2(HALF + (this._loadFileCount / this._loadFileList.length) * HALF);
    if (this.#isAllIn) this.#fillBars();
  }
  get #isAllIn(): boolean {
    return this._loadGroupCount === this._loadGroupList.length && this._loadFileCount === this._loadFileList.length;
  }
  #fillBars(): void {
    this._loadingLayer.setTarProgress1(FULL);
    this._loadingLayer.setTarProgress2(FULL);
  }

  override update(dt: number): void {
    super.update(dt);
    this._loadingLayer.update(dt);
    if (this._loadingscene_state === State.Theme) this.update_LOADTHEME();
    else if (this._loadingscene_state === State.Resources) this.update_LOADRES(dt);
  }
  private update_LOADTHEME(): void {
    if (!BaseParam.LOADED_MAIN_THEME) return;
    this._loadingscene_state = State.Resources;
    PhpStatisticsUtil.post_StartLoading();
    this.loadNext();
  }
  private update_LOADRES(dt: number): void {
    // The time counted so far stays: if more than 0.3 seconds are already over, the update below
    // ends the wait in this frame.
    if (BaseParam.ENTER_MAIN_SCENE) this.#timeout.shortenTo(SHORT_TIMEOUT);
    // Having all answers is not enough, the finish waits for both bars. Before that, a second bar
    // at 100 is the sign to load the next step, though LoadingLayer hides that bar.
    if (this.#isAllIn || this.#timeout.passed) {
      if (this._loadingLayer.isFull) this.#finishRes();
    } else if (this._loadingLayer.getCurProgress2() >= FULL) this.loadNext();
    // True in one frame only; the bars then run to the end, which the check above awaits.
    if (this.#timeout.update(dt)) this.#fillBars();
  }
  #finishRes(): void {
    this._load_res_complete = true;
    this.tryLoadComplete();
    PhpStatisticsUtil.post_FinishLoading();
  }
  /** Tried again each frame until the server and the connection are ready. */
  private tryLoadComplete(): void {
    if (!BaseParam.ENTER_MAIN_SCENE || !this._load_res_complete || !H5NetMgr.ins().isConnected()) return;
    // the short time-out is over before the bars are full, also when nothing is missing
    if (this.#timeout.passed && !this.#isAllIn) console.warn('LoadingScene.loadComplete load timeout');
    this.emit(GameEvents.EVT_LOADING_SCENE_LOAD_COMPLETE, this._context_data);
  }
}

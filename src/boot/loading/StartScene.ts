/*
 * Loads in stages, one after the other: resource groups, clip pictures, map files, particles.
 * Groups are asked for singly, and #finishGroup leads from each to the next; the later stages are
 * file batches that end in #enterNextState. Patch and tables go through loadForSure, the other
 * group through the listeners of startLoad(). When the time-out passes, the chain stops where it
 * is and only the tables are still pursued. update() emits the completion event once the bars are
 * full and either the tables are in or the time is up.
 */
import { MapTileLayer } from '../../engine/map/MapTileLayer';
import { MCPool } from '../../engine/mc/MCPool';
import { SimplePatch } from '../../engine/SimplePatch';
import { Scene_Start } from '../../ids/scenes';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { Ev_GroupComplete, Ev_GroupError, Ev_GroupProgress, Ev_ItemError, Resources } from '../../platform/res/Resources';
import { BaseCnst } from '../BaseCnst';
import { BaseParam } from '../BaseParam';
import { BCUtil } from '../BCUtil';
import { gaproxy } from '../gaproxy';
import { GameEvents } from '../GameEvents';
import { PlatformUtil } from '../PlatformUtil';
import { ResUtil } from '../ResUtil';
import { Scene } from '../Scene';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { FIRST_MAP } from '../values';
import { BarsLayer } from './BarsLayer';
import { CnfSetup } from './CnfSetup';
import { configGroup } from './configGroup';
import { FileBatch } from './FileBatch';
import { loadForSure } from './loadForSure';
import { LoadTimeout } from './LoadTimeout';
import { onResources } from './onResources';
import { StartLoadingLayer } from './StartLoadingLayer';

/**
 * The stages in the order they are passed. Complete is set by loadComplete() alone and keeps it
 * from emitting twice.
 */
enum State {
  Groups,
  Clips,
  Map,
  Particles,
  Complete,
}
/** Which part of the first bar belongs to a state. */
const bands: Record<State, [low: number, high: number]> = {
  [State.Groups]: [0, 50],
  [State.Clips]: [50, 60],
  [State.Map]: [60, 80],
  [State.Particles]: [80, 100],
  [State.Complete]: [100, 100],
};

/** The first scene: loads what the game cannot start without, then what the player will see first. */
export class StartScene extends Scene {
  private _loadingState = State.Groups;
  private _loadGroupList: string[] = [];
  /**
   * Number of groups asked for so far, and so the index of the next one.
   */
  private _loadGroupIndex = 0;
  /**
   * Number of groups finished before the time-out, whether they came or failed.
   */
  private _loadGroupCount = 0;
  private _loadFileList = new FileBatch([], []);
  private _config_grp_name = '';
  private readonly _spatch_grp_name = 'spatch_zip';
  private _startLoadingLayer = new StartLoadingLayer();
  #timeout = new LoadTimeout(0);
  #stopListening = (): void => {};

  override getSceneType(): number {
    return Scene_Start;
  }
  override onEnter(): void {
    super.onEnter();
    this._startLoadingLayer = this.addChild(new StartLoadingLayer());
    // Comes after the new layer is in place, because the steps write their tips and progress to it
    // at once.
    this.startLoad();
  }
  override onExit(): void {
    EventDispatcher.INSERT_WARNING = true; // from here on a long list of listeners is somebody's mistake
    // This ends only the listeners of startLoad(). loadForSure keeps its own, so missing tables
    // are still tried for and registered after the scene is left.
    this.#stopListening();
    this._startLoadingLayer.removeSelf();
    super.onExit();
  }

  startLoad(): void {
    PhpStatisticsUtil.delayPost_BeforeRegister('start_load_resource');
    this.#timeout = new LoadTimeout(PlatformUtil.getLoadingSceneTimeout());
    this.#stopListening = onResources({
      // These listeners hear of every group. Patch and tables are reported by loadForSure already;
      // without the filter they would be counted twice and the chain would run ahead.
      [Ev_GroupComplete]: ({ group }) => this.#ifOptional(group, () => this.onGroupLoadComplete(group)),
      [Ev_GroupError]: ({ group }) => this.#ifOptional(group, () => this.onGroupLoadError(group)),
      [Ev_GroupProgress]: ({ loaded, total }) => this.onGroupProgress(loaded / total),
      [Ev_ItemError]: ({ url }) => console.warn(`Url:${url} has failed to load`),
    });
    this.enterState_BASE_RES();
  }

  private enterState_BASE_RES(): void {
    this._config_grp_name = configGroup('config');
    this._loadingState = State.Groups;
    this._loadGroupIndex = this._loadGroupCount = 0;
    this._loadGroupList = [this._config_grp_name, BCUtil.getNoticeVersion() ? 'ui_short' : 'ui'];
    // Goes in front, so the patch is applied before the tables are begun. The list is then
    // spatch_zip, the table group, and the pictures.
    if (!PlatformUtil.hasMiniGameSDK()) this._loadGroupList.unshift(this._spatch_grp_name);
    this.loadNext_BASE_RES();
  }
  private loadNext_BASE_RES(): void {
    const group = this._loadGroupList[this._loadGroupIndex];
    if (!group) return;
    // Build variants share one tip: wxconfig_zip gives start_load_config and ui_short gives
    // start_load_ui, while spatch_zip matches neither word and keeps its full name.
    this._startLoadingLayer.setTip2(SN.GS(`start_load_${['config', 'ui'].find((word) => group.includes(word)) ?? group}`));
    this._loadGroupIndex++;
    // The index is already raised, so the bar heads for the end of the group that is only now
    // being asked for. With three groups the targets are about 16.7, 33.3 and 50.
    this.#showShare(this._loadGroupIndex / this._loadGroupList.length);
    this._startLoadingLayer.refreshCurProgress2();
    this.#loadGroup(group);
  }
  #isEssential(group: string): boolean {
    return group === this._config_grp_name || group === this._spatch_grp_name;
  }
  #loadGroup(group: string): void {
    // The other group gets a single try; its success or failure comes back through the listeners
    // of startLoad().
    if (this.#isEssential(group)) loadForSure(group, () => this.onGroupLoadComplete(group));
    else Resources.ins().loadGroup(group);
  }
  #ifOptional(group: string, then: () => void): void {
    if (this._loadGroupList.includes(group) && !this.#isEssential(group)) then();
  }
  /** The tables are registered however late they come. */
  private onGroupLoadComplete(group: string): void {
    if (group === this._spatch_grp_name) {
      SimplePatch.patch();
      BaseParam.LOADED_SPATCH_GRP = true;
    } else if (group === this._config_grp_name) CnfSetup.ins().begin(group);
    else BaseParam.LOADED_UI_GRP = true;
    this.#finishGroup();
  }
  private onGroupProgress(share: number): void {
    this._startLoadingLayer.setTarProgress2(share * BarsLayer.PROGRESS_MAX);
  }
  /** The game goes on without its common pictures; they come one by one. */
  private onGroupLoadError(group: string): void {
    console.warn(`Group:${group} has failed to load`);
    this.#finishGroup();
  }
  #finishGroup(): void {
    // A group that comes in after the time-out has had its effect by now, but must not set the
    // chain going again.
    if (this.#timeout.passed) return;
    this._loadGroupCount++;
    if (this._loadGroupCount === this._loadGroupList.length) this.enterState_MC_RES();
    else this.loadNext_BASE_RES();
  }

  /** A device whose player never was in the world will see the pointing finger soon. */
  private enterState_MC_RES(): void {
    const keys = BCUtil.getLastRoleLv() ? [] : [BaseCnst.FINGER_CLICK_RESKEY];
    console.log('StartScene.enterState_MC_RES', keys);
    this.#loadFiles(State.Clips, 'start_load_movieclip', keys.flatMap(MCPool.getImageList));
  }
  private enterState_MAP_RES(): void {
    // Both 0 and negative values lead to FIRST_MAP: -1 becomes 0, which is falsy. A map id of 12
    // stays 12.
    const mapId = Math.max(BCUtil.getLastMapId(), 0) || FIRST_MAP;
    console.log('StartScene.enterState_MAP_RES', [mapId]);
    const files: string[] = [];
    MapTileLayer.getMapRes(mapId, files);
    this.#loadFiles(State.Map, 'start_load_map', [...files, ...ResUtil.getPreloadResList()]);
  }
  private enterState_PARTICLE_RES(): void {
    this.#loadFiles(State.Particles, 'start_load_particle', ResUtil.getResidentParticleList());
  }
  private toMaxProgress(): void {
    this._startLoadingLayer.setTarProgress1(BarsLayer.PROGRESS_MAX);
    this._startLoadingLayer.setTarProgress2(BarsLayer.PROGRESS_MAX);
  }

  #loadFiles(state: State, tip: string, paths: string[]): void {
    // Set before the batch starts, because #showShare picks the band of the bar by this state.
    this._loadingState = state;
    this._startLoadingLayer.setTip2(SN.GS(tip));
    this._loadFileList = new FileBatch(paths, ['.jpg', '.png', '.mp3']);
    // An empty list has no file whose arrival could call back, so the next stage is entered
    // directly. That is the usual way through the clips for a player with a stored role level, who
    // needs no finger.
    if (this._loadFileList.length) this._loadFileList.start(() => this.onFileLoaded());
    else this.#enterNextState();
  }
  private onFileLoaded(): void {
    if (this.#timeout.passed) return;
    this.#showShare(this._loadFileList.share);
    if (this._loadFileList.complete) this.#enterNextState();
  }
  /**
   * Particles has no successor: the state stays there after #finishFiles, and update() waits in it
   * for the tables and the bars.
   */
  #enterNextState(): void {
    if (this._loadingState === State.Clips) this.enterState_MAP_RES();
    else if (this._loadingState === State.Map) this.enterState_PARTICLE_RES();
    else this.#finishFiles();
  }
  /** Nothing that the player waits for is still to be loaded, so the line is free for the main module. */
  #finishFiles(): void {
    gaproxy().loadMainMod();
    this.toMaxProgress();
  }
  #showShare(share: number): void {
    // A quarter of the map files gives 60 + 0.25 * (80 - 60) = 65.
    const [low, high] = bands[this._loadingState];
    this._startLoadingLayer.setTarProgress1(low + share * (high - low));
  }

  override update(dt: number): void {
    super.update(dt);
    this.updateTimeout(dt);
    this._startLoadingLayer.update(dt);
    // The state is Particles as soon as that stage begins. The bars cover the rest, since the
    // first one gets its target of 100 only with the last file.
    const isLoaded = this._loadingState === State.Particles && this.isCnfLoaded();
    if (this._startLoadingLayer.isFull && (isLoaded || this.#timeout.passed)) this.loadComplete();
  }
  /** The player always gets on; whatever needs the tables waits for them. */
  private updateTimeout(dt: number): void {
    if (!this.#timeout.update(dt)) return;
    this.toMaxProgress();
    // The stopped chain will no longer reach the tables if they were still to come. With the patch
    // at 0 and the tables at 1, an index of 1 means that only the patch was asked for, so they are
    // requested here. At 2 loadForSure is already at work and a second request would register them
    // twice.
    if (this._loadGroupIndex <= this._loadGroupList.indexOf(this._config_grp_name)) this.#loadGroup(this._config_grp_name);
  }
  private isCnfLoaded(): boolean {
    return BaseParam.LOADED_CNF_GRP;
  }
  private loadComplete(): void {
    console.warn('StartScene.loadComplete load_timeout_flag:', this.#timeout.passed);
    // After a time-out update() can get here in frame after frame; only the first call goes on to
    // report and emit.
    if (this._loadingState === State.Complete) return;
    this._loadingState = State.Complete;
    PhpStatisticsUtil.delayPost_BeforeRegister('load_resource_complete');
    if (PlatformUtil.hasMiniGameSDK()) PlatformUtil.SDKReport_XYX(PlatformUtil.Step_Loaded);
    this.emit(GameEvents.EVT_STARTSCENE_LOAD_COMPLETE);
  }
}

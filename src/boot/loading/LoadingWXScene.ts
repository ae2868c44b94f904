/*
 * Runs the loading steps of mini-game builds as a chain: resource configuration, patch group,
 * tables, theme, then common pictures. Each step looks at its flag in BaseParam and goes straight
 * on when that is set; otherwise it starts a load whose callback leads to the next step. load()
 * starts the chain and needs onEnter() to have run, since the bars it moves belong to the layer
 * added there. Meanwhile update() checks in each frame whether enough is in, and emits the
 * completion event together with the context given to load().
 */
import { SimplePatch } from '../../engine/SimplePatch';
import { Scene_LoadingWX } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { Ev_ConfigComplete, Ev_ConfigError, Ev_GroupComplete, Ev_GroupError, Resources } from '../../platform/res/Resources';
import { BaseParam } from '../BaseParam';
import { BCUtil } from '../BCUtil';
import { GameEvents } from '../GameEvents';
import { H5NetMgr } from '../H5NetMgr';
import { PlatformUtil } from '../PlatformUtil';
import { Scene } from '../Scene';
import type { SceneContext } from '../SceneMgr';
import { SN } from '../SN';
import { PhpStatisticsUtil } from '../stat/PhpStatisticsUtil';
import { RETRY_MS } from '../values';
import { BarsLayer } from './BarsLayer';
import { CnfSetup } from './CnfSetup';
import { configGroup } from './configGroup';
import { loadForSure } from './loadForSure';
import { loadTheme } from './loadTheme';
import { LoadTimeout } from './LoadTimeout';
import { onResources } from './onResources';
import { resConfigFile } from './resConfigFile';
import { StartLoadingLayer } from './StartLoadingLayer';

/** The loading scene of mini-game builds. What is in once stays in, so a later visit waits only for what is missing. */
export class LoadingWXScene extends Scene {
  private readonly _spatch_grp_name = 'spatch_zip';
  private readonly _ui_grp_name = 'ui_loadingwxscene';
  private _context_data: SceneContext | null = null;
  private _loadingWXLayer = new StartLoadingLayer();
  #timeout = new LoadTimeout(0);
  #stopListening = (): void => {};

  override getSceneType(): number {
    return Scene_LoadingWX;
  }
  override onEnter(): void {
    super.onEnter();
    this._loadingWXLayer = this.addChild(new StartLoadingLayer());
  }
  override onExit(): void {
    EventDispatcher.INSERT_WARNING = true;
    this.#stopListening();
    // None of the callbacks made by #ifStill was made with null, so clearing the context silences
    // those that are still under way.
    this._context_data = null;
    this._loadingWXLayer.removeSelf();
    super.onExit();
  }

  load(context: SceneContext): void {
    PlatformUtil.noUseLocalRes();
    this._context_data = context;
    this.#timeout = new LoadTimeout(PlatformUtil.getLoadingSceneTimeout());
    // With the SDK present the patch group counts as loaded, so #loadPatch goes straight to the
    // tables and SimplePatch.patch() is not called from here.
    if (PlatformUtil.hasMiniGameSDK()) BaseParam.LOADED_SPATCH_GRP = true;
    // #ifStill remembers the context at the moment it is called, so _context_data has to be set
    // before this line. A retry that falls due after the scene was left then does nothing.
    const tryAgain = this.#ifStill(() => this.#loadDefRes());
    this.#stopListening = onResources({
      [Ev_ConfigComplete]: this.#ifStill(() => this.#afterDefRes()),
      [Ev_ConfigError]: () => Clock.ins().after(RETRY_MS, tryAgain),
      [Ev_GroupComplete]: ({ group }) => this.onGroupLoadComplete(group),
      [Ev_GroupError]: ({ group }) => this.onGroupLoadError(group),
    });
    this.enterState_DEF_RES_JSON();
  }
  /** Loads go on when the player is taken elsewhere; then nothing here follows from them. */
  #ifStill(then: () => void): () => void {
    // Compared by identity, so a callback from an earlier visit stays silent when a later load()
    // brought a different object.
    const context = this._context_data;
    return () => {
      if (context === this._context_data) then();
    };
  }
  /**
   * Sets the target of the first bar for a step: 5, 35, 60 and 80 in the order of the chain. The
   * rest up to PROGRESS_MAX is given by tryToMaxProgress.
   */
  #enter(name: string, tip: string, percent: number): void {
    console.log(`LoadingWXScene.${name}`, BCUtil.getLocalTimeInMs());
    this._loadingWXLayer.setTip2(SN.GS(tip));
    this._loadingWXLayer.setTarProgress1(percent);
  }

  private enterState_DEF_RES_JSON(): void {
    this.#enter('enterState_DEF_RES_JSON', 'start_load_def_res_json', 5);
    PhpStatisticsUtil.post_StartLoadDefResJson();
    if (BaseParam.LOADED_DEF_RES_JSON) this.#loadPatch();
    else this.#loadDefRes();
  }
  #loadDefRes(): void {
    const file = resConfigFile('default.res', 'RES_JSON');
    console.log('enterState_DEF_RES_JSON', file);
    Resources.ins().loadConfig(file, `${PlatformUtil.getResourceRoot()}resource/`);
  }
  #afterDefRes(): void {
    BaseParam.LOADED_DEF_RES_JSON = true;
    this.#loadPatch();
  }
  #loadPatch(): void {
    const next = this.#ifStill(() => this.enterState_CNF_GRP());
    if (BaseParam.LOADED_SPATCH_GRP) return next();
    loadForSure(this._spatch_grp_name, () => {
      // The flag is read again because another load may have set it while this one was under way,
      // for instance one left over from an earlier visit. The patch is then not applied a second
      // time. Flag and patch stand outside the #ifStill guard, so they count even when the player
      // has left; only the next step is dropped.
      if (!BaseParam.LOADED_SPATCH_GRP) SimplePatch.patch();
      BaseParam.LOADED_SPATCH_GRP = true;
      next();
    });
  }
  private enterState_CNF_GRP(): void {
    this.#enter('enterState_CNF_GRP', 'start_load_config', 35);
    PhpStatisticsUtil.post_StartLoading();
    const next = this.#ifStill(() => this.enterState_MAIN_THEME());
    if (BaseParam.LOADED_CNF_GRP) return next();
    const group = configGroup('config_loadingwxscene');
    loadForSure(group, () => {
      // The same second look as for the patch: tables that came in by another way meanwhile are
      // not set up again.
      if (!BaseParam.LOADED_CNF_GRP) this.initMiniCnf(group);
      next();
    });
  }
  private initMiniCnf(group: string): void {
    console.log('LoadingWXScene.initMiniCnf1', BCUtil.getLocalTimeInMs());
    // begin and finish run back to back, so the tables are dealt with before the theme step
    // starts. StartScene only calls begin and watches LOADED_CNF_GRP from frame to frame.
    CnfSetup.ins().begin(group);
    CnfSetup.ins().finish();
    console.log('LoadingWXScene.initMiniCnf2', BCUtil.getLocalTimeInMs());
  }
  private enterState_MAIN_THEME(): void {
    this.#enter('enterState_MAIN_THEME', 'start_load_theme', 60);
    PhpStatisticsUtil.post_StartLoadTheme();
    const next = this.#ifStill(() => this.enterState_UI_GRP());
    if (BaseParam.LOADED_MAIN_THEME) return next();
    loadTheme(PlatformUtil.getMainThemeUrl(), () => {
      console.log('LoadingWXScene.enterState_MAIN_THEME complete', BCUtil.getLocalTimeInMs());
      BaseParam.LOADED_MAIN_THEME = true;
      PhpStatisticsUtil.post_FinishLoadTheme();
      next();
    });
  }
  private enterState_UI_GRP(): void {
    this.#enter('enterState_UI_GRP', 'start_load_ui', 80);
    // Asked for only once, unlike the groups before. The listeners set up in load() bring the
    // answer, and success and failure both end in #finishUIGrp.
    if (BaseParam.LOADED_UI_GRP) this.#finishUIGrp();
    else Resources.ins().loadGroup(this._ui_grp_name);
  }
  private onGroupLoadComplete(group: string): void {
    console.log('LoadingWXScene.onGroupLoadComplete', group, BCUtil.getLocalTimeInMs());
    // News of the patch and table groups arrives here too; loadForSure has its own listeners for
    // those, so they are passed over.
    if (group === this._ui_grp_name) this.#finishUIGrp();
  }
  /** The game goes on without its common pictures; they come one by one. */
  private onGroupLoadError(group: string): void {
    if (group !== this._ui_grp_name) return;
    console.warn(`Group:${group} has failed to load`);
    this.#finishUIGrp();
  }
  /**
   * Also reached after a failure, so LOADED_UI_GRP says that the group is settled, not that its
   * pictures are there. A later visit does not ask for it again.
   */
  #finishUIGrp(): void {
    BaseParam.LOADED_UI_GRP = true;
    PhpStatisticsUtil.post_FinishLoadUIGrp();
    this.tryToMaxProgress();
    if (!BaseParam.ENTER_MAIN_SCENE) this._loadingWXLayer.setTip2(SN.GS('start_enter_game'));
  }
  private tryToMaxProgress(): void {
    this._loadingWXLayer.setTarProgress1(BarsLayer.PROGRESS_MAX);
    this._loadingWXLayer.setTarProgress2(BarsLayer.PROGRESS_MAX);
  }

  override update(dt: number): void {
    super.update(dt);
    this._loadingWXLayer.update(dt);
    // The time-out fills the bars but does not end the scene by itself; #isComplete still has the
    // last word.
    if (this.#timeout.update(dt)) this.tryToMaxProgress();
    if (this.#isComplete()) this.emit(GameEvents.EVT_LOADING_WX_SCENE_LOAD_COMPLETE, this._context_data);
  }
  /** Pictures may be late; tables, skins and the role's log-in may not. */
  #isComplete(): boolean {
    const { LOADED_CNF_GRP, LOADED_MAIN_THEME, LOADED_UI_GRP, ENTER_MAIN_SCENE } = BaseParam;
    // With tables and theme in, the pictures missing and the time-out passed, this is true. With
    // the theme missing it stays false however long it takes.
    const loaded = LOADED_CNF_GRP && LOADED_MAIN_THEME && (LOADED_UI_GRP || this.#timeout.passed);
    const ready = ENTER_MAIN_SCENE && H5NetMgr.ins().isConnected();
    // The value the bar has reached counts here, not its target.
    return loaded && ready && this._loadingWXLayer.getCurProgress1() >= BarsLayer.PROGRESS_MAX;
  }
}

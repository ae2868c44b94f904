/*
 * Boots the client in a chain of callbacks: services and splash first, then the version reply, the
 * resource configuration with theme and login tables, the start scene, and at last the account
 * scene or the battle editor. In a mini-game the host's login runs beside the start scene, and
 * whichever ends last lets tryToSwitchAccountScene through. Boolean fields make the one-time steps
 * run once and let a repeated load skip what it already has. Until the tick is stopped, the class
 * also drives the scenes, the tips and the splash frame by frame.
 */
import { Scene_Account, Scene_Start, Scene_StartWX } from '../ids/scenes';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
import { Image, RectShape } from '../platform/ui/Image';
import { withProps } from '../platform/withProps';
import { BaseParam } from './BaseParam';
import { BCUtil } from './BCUtil';
import { BootProxy, type MainMod } from './BootProxy';
import { GameEvents } from './GameEvents';
import { gaproxy } from './gaproxy';
import { H5NetMgr } from './H5NetMgr';
import { loadConfig } from './loading/loadConfig';
import { loadForSure } from './loading/loadForSure';
import { loadTheme } from './loading/loadTheme';
import { resConfigFile } from './loading/resConfigFile';
import { StartLoadingUI } from './loading/StartLoadingUI';
import { LOGIN_GROUP, LoginModCnfMgr } from './LoginModCnfMgr';
import { openBattleEditor } from './openBattleEditor';
import { hostBridge } from './platform/DebugPlatform';
import { pageFlags } from './platform/page';
import { applyVersionReply } from './platform/versionReply';
import { PlatformUtil } from './PlatformUtil';
import { ReloadLink } from './ReloadLink';
import { SceneMgr } from './SceneMgr';
import { setLogicalScreen } from './screen';
import { setUpServices } from './setUpServices';
import { PhpStatisticsUtil } from './stat/PhpStatisticsUtil';
import { SMsgTipMgr } from './ui/SMsgTipMgr';
import { StartAuthUI } from './ui/StartAuthUI';
import { UILayerParam } from './UILayerParam';
import { RETRY_MS } from './values';

const OPENID_RETRY_MS = 300;
/** Over everything else. */
const SIDE_BARS = 4096;

/** The root of all that the client draws: brings the client from nothing to the account scene. */
export class Main extends SceneNode {
  /**
   * Seconds gathered since the last one-second and one-minute update; enterFrame adds to both and
   * resets them separately.
   */
  private _1s_tick = 0;
  private _1min_tick = 0;
  private _runned = false;
  private _create_game_scene = false;
  private _load_config_success = false;
  private _load_theme_success = false;
  private _start_load_complete = false;
  private _switch_account_scene = false;
  /** The host of a mini-game knows the player. */
  private _wx_login_flag = false;
  private startLoadingUI: StartLoadingUI | null = null;
  private startAuthUI: StartAuthUI | null = null;
  /** The black bars beside a screen that is too wide. */
  private readonly maskShp1 = new RectShape();
  private readonly maskShp2 = new RectShape();

  constructor(private readonly importMainMod: () => Promise<MainMod>) {
    super();
  }

  start(): void {
    // Assigned with ||=, as are the other boot times, so a later pass through the same step keeps
    // the first time taken.
    BaseParam.STARTUP_BEGIN_TIME ||= BCUtil.getLocalTime();
    SceneMgr.ins().initRoot(this);
    this.fitStage();
    this.initProxy();
    this.createStartLoadingUI();
    this.createReloadText();
    this.getRemoteResVerAsync(() => this.runGame());
  }

  initProxy(): void {
    setUpServices();
    const stopTicks = Clock.ins().onFrame((dt) => this.enterFrame(dt));
    // The proxy receives the function that ends enterFrame, so the frame updates below can be
    // handed over instead of running twice.
    outside.page.gaproxy = new BootProxy(this.importMainMod, stopTicks);
    gaproxy().initProxy();
    const net = H5NetMgr.ins();
    // These handlers call gaproxy() when an event comes instead of holding on to one object, so
    // they reach whichever proxy it returns at that moment.
    net.on(H5NetMgr.CONNECT, (event) => gaproxy().onConnect(event));
    net.on(H5NetMgr.IO_ERROR, (event) => gaproxy().onSocketIOError(event));
    net.on(H5NetMgr.CLOSE, (event) => gaproxy().onDisconnect(event));
    net.on(H5NetMgr.INVALID_STATUS, (event) => gaproxy().onInvalidStatus(event));
    net.on(H5NetMgr.MESSAGE, (event) => gaproxy().onMessage(event));
    if (PlatformUtil.hasH5SDK()) PlatformUtil.initH5SDKInterface();
    if (PlatformUtil.hasNativeSDK()) PlatformUtil.initNativeInterface();
  }
  /** Until the main module drives the frames. */
  private enterFrame(dt: number): void {
    this.startLoadingUI?.update(dt);
    SceneMgr.ins().update(dt);
    SMsgTipMgr.ins().update(dt);
    this._1s_tick += dt;
    this._1min_tick += dt;
    // The real sum is passed on and the counter starts again from zero. With frames of 0.4 s it
    // reaches 1.2 on the third one, update_1s gets 1.2, and the extra 0.2 is not carried over.
    if (this._1s_tick >= 1) {
      SceneMgr.ins().update_1s(this._1s_tick);
      this._1s_tick = 0;
    }
    // Leaves the method on nearly every frame, so work meant for each frame has to stand above
    // this line.
    if (this._1min_tick < 60) return;
    SceneMgr.ins().update_1min(this._1min_tick);
    this._1min_tick = 0;
  }

  /** The splash goes once the account scene shows the same picture. */
  private createStartLoadingUI(): void {
    const splash = (this.startLoadingUI = this.addChildAt(new StartLoadingUI(), 0));
    // The page's own hook is read before it is replaced. Read inside the new function instead, it
    // would be that function itself and call itself without end.
    const { START_LOADING_UI_RELEASE: ofPage } = pageFlags();
    pageFlags().START_LOADING_UI_RELEASE = () => {
      ofPage?.();
      splash.removeSelf();
      // With the field empty, the optional calls in enterFrame and loadResource simply do nothing
      // once the splash is gone.
      this.startLoadingUI = null;
    };
  }
  /** After each change of the stage's size. */
  fitStage(): void {
    setLogicalScreen(Stage.ins().width, Stage.ins().height, pageFlags().SAFE_TOP);
    this.offsetStage();
  }
  offsetStage(): void {
    const { SCREEN_OFFSET_X, SCREEN_OFFSET_Y, LOGIC_WIDTH, DEF_STAGE_HEIGHT } = UILayerParam;
    // Starts from a clean state because this runs again after a resize: an old offset or bars that
    // are no longer needed must not remain.
    this.x = this.y = 0;
    for (const bar of [this.maskShp1, this.maskShp2]) bar.removeSelf();
    // A horizontal offset takes precedence: the vertical one is applied only when there is none,
    // and then without bars.
    if (SCREEN_OFFSET_X <= 0) {
      if (SCREEN_OFFSET_Y > 0) this.y = SCREEN_OFFSET_Y;
      return;
    }
    this.x = SCREEN_OFFSET_X;
    // The bars are children of the shifted root, so their places are relative to it. With an
    // offset of 100 and a logical width of 720, the left bar spans -100 to 0 and the right one 720
    // to 820, which is 0 to 100 and 820 to 920 in the parent.
    this.maskShp1.x = -SCREEN_OFFSET_X;
    this.maskShp2.x = LOGIC_WIDTH;
    for (const bar of [this.maskShp1, this.maskShp2])
      this.addChild(withProps(bar, { width: SCREEN_OFFSET_X, height: DEF_STAGE_HEIGHT, fillColor: 0, zorder: SIDE_BARS }));
  }
  createReloadText(): void {
    const reloadTextField = this.addChild(new ReloadLink());
    Clock.ins().always(1000, () => reloadTextField.update_1s(1));
  }

  getRemoteResVerAsync(callback: () => void, thisObj?: unknown): void {
    this.startLoadingUI?.setState(1);
    PlatformUtil.getRemoteResVerAsync((reply) => {
      // Boot goes on without a reply too. The resource root is set up after the reply has been
      // applied and before the callback, since loadResource builds its path from that root.
      if (reply) applyVersionReply(reply);
      PlatformUtil.initResourceRoot();
      callback.call(thisObj);
    });
  }

  runGame(): void {
    if (this._runned) return;
    this._runned = true;
    const lazy = PlatformUtil.getEuiLazySourceMode();
    // Mode 1 turns lazy sources off and mode 2 turns them on; any other value leaves the setting
    // of Image as it was.
    if (lazy === 1 || lazy === 2) Image.LAZY_SOURCE = lazy === 2;
    void this.loadResource(() => this.createGameScene());
  }
  /** Tried until it succeeds; what is in stays in. */
  async loadResource(callback: () => void, thisObj?: unknown): Promise<void> {
    const file = resConfigFile('loginmod.res', 'LOGINMOD_RES_JSON');
    console.log('loadResource', file);
    try {
      this.startLoadingUI?.setState(2);
      if (!this._load_config_success) await loadConfig(file, `${PlatformUtil.getResourceRoot()}resource/`);
      this._load_config_success = true;
      this.startLoadingUI?.setState(3);
      // Started before the theme is awaited, so that both load side by side; the await further
      // down joins them. Unlike configuration and theme, this group has no flag and is asked for
      // again on a repeated try.
      const tables = new Promise<void>((done) => loadForSure(LOGIN_GROUP, done));
      if (!this._load_theme_success && needsTheme()) await this.loadTheme();
      this._load_theme_success = true;
      await tables;
    } catch (error) {
      console.log('loadResource', error);
      // The same callback goes along to the next try, so it runs only after a try has got through
      // all steps.
      return void Clock.ins().after(RETRY_MS, () => void this.loadResource(callback, thisObj));
    }
    if (!PlatformUtil.isUseLoadingWXScene()) {
      this.startLoadingUI?.hideProgressBar();
      this.startLoadingUI?.hideTextLabel();
    }
    PhpStatisticsUtil.delayPost_BeforeRegister('loading_file');
    callback.call(thisObj);
  }
  loadTheme(): Promise<void> {
    const isSeparate = PlatformUtil.isLoadThemeSep();
    const url = isSeparate ? PlatformUtil.getLoginThemeUrl() : PlatformUtil.getMainThemeUrl();
    console.log('loadTheme', url, isSeparate);
    return new Promise((done) =>
      loadTheme(url, () => {
        // The main theme has then been loaded in place of the login theme, and this flag records
        // it.
        if (!isSeparate) BaseParam.LOADED_MAIN_THEME = true;
        done();
      }),
    );
  }

  createGameScene(): void {
    if (this._create_game_scene) return;
    this._create_game_scene = true;
    this.switchStartScene();
    if (PlatformUtil.hasWXSDK()) this.reqWXOpenIdAsync();
  }
  switchStartScene(): void {
    // Has to follow loadResource, because it reads tables and skins from the loaded login
    // resources.
    LoginModCnfMgr.init();
    const type = PlatformUtil.isUseLoadingWXScene() ? Scene_StartWX : Scene_Start;
    SceneMgr.ins()
      .getScene(type)!
      .once(GameEvents.EVT_STARTSCENE_LOAD_COMPLETE, () => {
        console.log('switchStartScene_EVT_STARTSCENE_LOAD_COMPLETE');
        this.onStartSceneLoadComplete();
      });
    SceneMgr.ins()._switchScene(type, null);
  }
  onStartSceneLoadComplete(): void {
    this._start_load_complete = true;
    BaseParam.STARTUP_END_TIME ||= BCUtil.getLocalTime();
    this.tryToSwitchAccountScene();
  }
  /** Once, when the first files are in and a mini-game's host knows the player. */
  tryToSwitchAccountScene(): void {
    // Both onStartSceneLoadComplete and the host login end up here. If the scene is ready first,
    // the missing login flag turns that call away, and the login's own call then passes; in the
    // other order it is the reverse.
    if (!this._start_load_complete || this._switch_account_scene || (PlatformUtil.hasWXSDK() && !this._wx_login_flag)) return;
    this._switch_account_scene = true;
    if (PlatformUtil.isBEditorMode()) return openBattleEditor();
    SceneMgr.ins().switchScene(Scene_Account);
    if (!PlatformUtil.isUseLoadingWXScene()) gaproxy().loadMainMod(); // it comes while the player logs in
  }

  /** Asks a mini-game's host for the player until it names him. */
  reqWXOpenIdAsync(): void {
    BaseParam.REGISTER_BEGIN_TIME ||= BCUtil.getLocalTime();
    // Retries come through here again and reuse the panel that is already shown.
    this.startAuthUI ??= this.addChild(withProps(new StartAuthUI(), { zorder: 2 }));
    this._reqWXOpenIdAsync(() => {
      const isValid = PlatformUtil.isOpenIdValid();
      console.log('reqWXOpenIdAsync', isValid);
      // The pause begins when a try has ended, so two tries never overlap.
      if (!isValid) return void Clock.ins().after(OPENID_RETRY_MS, () => this.reqWXOpenIdAsync());
      BaseParam.REGISTER_END_TIME ||= BCUtil.getLocalTime();
      this.releaseStartAuthUI();
      this._wx_login_flag = true;
      this.tryToSwitchAccountScene();
    });
  }
  /** One try; the callback runs however it ends. */
  _reqWXOpenIdAsync(callback: () => void, thisObj?: unknown): void {
    this.startAuthUI?.setAuthState(1);
    hostBridge().loginAsync(({ code, logincode }) => {
      console.log('_reqWXOpenIdAsync loginAsync', code);
      PlatformUtil.setToken(logincode);
      if (code !== 0) return callback.call(thisObj);
      this.startAuthUI?.setAuthState(2);
      PlatformUtil.getWxOpenIdAsync(logincode ?? '', (answer) => {
        this.keepOpenId(answer);
        callback.call(thisObj);
      });
    });
  }
  private keepOpenId({ openid, session_key }: { openid?: string; session_key?: string }): void {
    console.log('_reqWXOpenIdAsync getWxOpenIdAsync', !!openid && !!session_key);
    // Half an answer counts as none: id and key are stored together or not at all, and the
    // validity check in reqWXOpenIdAsync then decides about another try.
    if (!openid || !session_key) return PlatformUtil.setToken('');
    PlatformUtil.setOpenId(openid);
    PlatformUtil.setWXSessionKey(session_key);
    PhpStatisticsUtil.flushCache();
    PlatformUtil.SDKReport_XYX_flushCache();
  }
  releaseStartAuthUI(): void {
    this.startAuthUI?.removeSelf();
    this.startAuthUI = null;
  }
}

/** A published page may bring the skins itself. */
const needsTheme = (): boolean => PlatformUtil.isDevMode() || !pageFlags().REG_LAZY_INIT_SKIN;

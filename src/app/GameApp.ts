import { BattleUtil } from '../battle/BattleUtil';
import { BaseParam } from '../boot/BaseParam';
import { BCUtil } from '../boot/BCUtil';
import { Layer_Login } from '../boot/login/layers';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SceneMgr } from '../boot/SceneMgr';
import { SN } from '../boot/SN';
import { CommonMgr } from '../common/CommonMgr';
import { MapTileLayer } from '../engine/map/MapTileLayer';
import { LocalMsg_SwitchToBattleScene } from '../ids/localMessages';
import { Scene_Account, Scene_BEditor, Scene_Guild, Scene_Main } from '../ids/scenes';
import { single } from '../platform/single';
import { SceneUtil } from '../world/scene/SceneUtil';
import { exitGame, Reconnect, tellAnotherLogin } from './leaving';
import { sceneMaps, worldMapId } from './sceneMaps';
import { answerStatus } from './statusAnswers';
import { SavePowerMgr } from './sys/SavePowerMgr';
import { everyFrame, everyFrameInGame, everyMinute, everyMinuteInGame, everySecond, everySecondInGame } from './ticks';
import { UILayerMgr } from './UILayerMgr';
import { Main_Field, Main_Town } from './values';

/** Minutes between two looks at the client's version. */
const VERSION_CHECK = 5;

/** The main module's clockwork, and the way from scene to scene. Times in seconds. */
export class GameApp {
  static ins = single(() => new GameApp());
  /** A role plays, or has played: the managers run. */
  _init = false;
  /** The main module has started. */
  _miniinit = false;
  /** The world scene waits for the end of a battle that may not be left. */
  private _delay_load_mainscene = false;
  private _frontEnd_online_update_tick = 0;

  update(dt: number): void {
    everyFrame(dt);
    if (!this._init) return;
    everyFrameInGame(dt);
    if (this._delay_load_mainscene) this.#loadDelayedScene();
  }
  update_1s(dt: number): void {
    everySecond(dt);
    if (this._init) everySecondInGame(dt);
  }
  update_1min(dt: number): void {
    everyMinute(dt);
    if (!this._init) return;
    everyMinuteInGame(dt);
    if (++this._frontEnd_online_update_tick < VERSION_CHECK) return;
    this._frontEnd_online_update_tick = 0;
    if (BaseParam.GAME_APP_INIT) CommonMgr.ins().checkGameVersion();
  }

  /** With what the scene's map needs first. */
  loadScene(type: number, data: unknown = null, useLoadingWXScene = false): void {
    SavePowerMgr.ins().resetEnterSavePowerTick();
    const mapId = type === Scene_Main ? this.#worldMap() : sceneMaps[type];
    if (!mapId && ![Scene_Main, Scene_BEditor, Scene_Account].includes(type)) return console.error('GaemApp_loadScene invalid scene_type', type);
    this._delay_load_mainscene = false;
    this.#switchSceneClear();
    const files: string[] = [];
    if (mapId) MapTileLayer.getMiniMapRes(mapId, files);
    SceneMgr.ins().loadScene(type, data, [], files, type === Scene_Main && useLoadingWXScene);
  }
  loadMainScene(): void {
    this.loadScene(Scene_Main);
  }
  delayLoadMainScene(): void {
    this._delay_load_mainscene = true;
  }
  /** Builds the world anew, for a role that looks different now. */
  switchMainScene(): void {
    SceneMgr.ins().switchScene(Scene_Main);
  }
  /** The same for a stage of another shape; a player in the town stays there. */
  reshapeMainScene(): void {
    const inTown = SceneMgr.ins().getRunningScene()?.getUILayerByName('mainTownUI')?.visible;
    SceneMgr.ins().switchScene(Scene_Main, { view: inTown ? Main_Town : Main_Field });
  }
  loadGuildScene(): void {
    if (SceneUtil.isInGuildScene()) {
      SN.AMTK('guild_already_in_guild_scene');
      return SN.DLM(LocalMsg_SwitchToBattleScene, null);
    }
    if (!BattleUtil.checkCanBattle()) return;
    const place = (Object.keys(noWayToGuild) as Place[]).find((isIn) => SceneUtil[isIn]());
    if (place) SN.AMTK(noWayToGuild[place]);
    else this.loadScene(Scene_Guild);
  }

  doExitGame(force = false, layer = 0): void {
    if ((this._init || this._miniinit) && (force || BaseParam.ENTER_GAME)) exitGame(layer || Layer_Login);
  }
  /** The game's connection went away by itself. */
  handleGameSrvDisconnect(): void {
    Reconnect.ins().offer();
  }
  /** The server ended the log-in, for the account plays somewhere else. */
  handleGameSrvDisconnect_AnotherDeviceLogin(): void {
    tellAnotherLogin();
  }
  onInvalidStatus_GAME({ data }: { data?: { statusID: number } }): void {
    if (data) answerStatus(data.statusID);
  }

  /** 0 before a role plays: then nothing is loaded first. */
  #worldMap(): number {
    if (!this._init) return 0;
    const mapId = PlatformUtil.mapIdTransform(worldMapId());
    BCUtil.setLastMapId(mapId);
    return mapId;
  }
  /** Not once the connection is gone: the change of scene would close the dialog that leads back into the game. */
  #loadDelayedScene(): void {
    if (!BaseParam.ENTER_MAIN_SCENE) this._delay_load_mainscene = false;
    else if (!BattleUtil.isInBattleCannotBreak()) this.loadMainScene();
  }
  #switchSceneClear(): void {
    UILayerMgr.ins().releaseAllUILayers();
  }
}

/** Events that hold the player, and what they answer; the first one counts. */
const noWayToGuild = {
  isInCQZDScene: 'guild_cannot_enter_map_in_cqzd',
  isInKuafuBossScene: 'guild_cannot_enter_map_in_kuafuboss',
  isInGuildBossScene: 'guild_cannot_enter_map_in_guildboss',
  isInGuildWarScene: 'guild_cannot_enter_map_in_guildwar',
  isInKuafuFightScene: 'guild_cannot_enter_map_in_kuafufight',
  isInXLSLScene: 'guild_cannot_enter_map_in_xlsl',
  isInKuafuFisheryScene: 'guild_cannot_enter_map_in_kuafufishery',
  isInHJXBScene: 'guild_cannot_enter_map_in_hjxb',
  isInLingjieBossScene: 'lingjie_cannot_enter_map_in_guildboss',
  isInJindiBossScene: 'jindi_cannot_enter_map_in_guildboss',
  isInTTBZScene: 'ttbz_cannot_enter_map_in_guildboss',
  isInZQZDScene1: 'guild_cannot_enter_map_in_zqzd',
  isInZQZDScene2: 'guild_cannot_enter_map_in_zqzd',
  isInGuildEliteScene: 'guild_cannot_enter_map_in_guild_elite',
  isInBLCXScene: 'guild_cannot_enter_map_in_blcx',
  isInKuafuMarryScene: 'guild_cannot_enter_map_in_kuafu_marry',
} as const;
type Place = keyof typeof noWayToGuild;

import { Scene_Account, Scene_Loading, Scene_LoadingMainMod, Scene_LoadingWX } from '../ids/scenes';
import type { SceneNode } from '../platform/SceneNode';
import { single } from '../platform/single';
import { BaseParam } from './BaseParam';
import { GameEvents } from './GameEvents';
import { LoadingMainModScene } from './loading/LoadingMainModScene';
import { LoadingScene } from './loading/LoadingScene';
import { LoadingWXScene } from './loading/LoadingWXScene';
import { StartScene } from './loading/StartScene';
import { StartWXScene } from './loading/StartWXScene';
import { AccountScene } from './login/AccountScene';
import { Layer_CreateRole } from './login/layers';
import { CreateRoleScene } from './createRole/CreateRoleScene';
import { PlatformUtil } from './PlatformUtil';
import type { Scene } from './Scene';
import { StageShape } from './StageShape';

/** Where a loading scene leads. */
export interface SceneContext {
  scene_type: number;
  scene_data: unknown;
}
interface Ask {
  type: number;
  run(): void;
}
const shown = (scene: Scene | null): Scene | null => (scene?.parent ? scene : null);

/** Shows one scene at a time, and the create-role scene above the account scene. Requests take effect with the next update. */
export class SceneMgr {
  static ins = single(() => new SceneMgr());
  static i = this.ins;
  private _root: SceneNode | null = null;
  private _running_scene: Scene | null = null;
  private readonly _scene_map = new Map<number, Scene>();
  /** Of several requests in one frame the last one wins. */
  private _load_scene_data: Ask | null = null;
  private _load_scene_cnt = 0;
  private _in_create_role_scene = false;
  private _pop_create_role_scene_later = false;
  private readonly _loading_scene = new LoadingScene();
  private readonly _loading_wx_scene = new LoadingWXScene();
  private readonly _loading_mainmod_scene = new LoadingMainModScene();
  private readonly _create_role_scene = new CreateRoleScene();

  constructor() {
    for (const scene of [new StartScene(), new StartWXScene(), new AccountScene()]) this.regScene(scene);
    for (const scene of [this._loading_scene, this._loading_wx_scene, this._loading_mainmod_scene, this._create_role_scene]) this.regScene(scene);
    this.#switchWhenLoaded(this._loading_scene, GameEvents.EVT_LOADING_SCENE_LOAD_COMPLETE);
    this.#switchWhenLoaded(this._loading_wx_scene, GameEvents.EVT_LOADING_WX_SCENE_LOAD_COMPLETE);
  }
  #switchWhenLoaded(scene: Scene, event: string): void {
    scene.on(event, ({ data }: { data: SceneContext }) => {
      console.log(event, data);
      this.switchScene(data.scene_type, data.scene_data);
    });
  }

  regScene(scene: Scene): void {
    this._scene_map.set(scene.getSceneType(), scene);
  }
  getScene(type: number): Scene | undefined {
    return this._scene_map.get(type);
  }
  initRoot(root: SceneNode): void {
    this._root = root;
    root.$sortChildren = true;
  }
  getRoot(): SceneNode | null {
    return this._root;
  }
  getRunningScene(): Scene | null {
    return this._running_scene;
  }
  /** Without putting it anywhere; tests do so. */
  setRunningScene(scene: Scene): void {
    this._running_scene = scene;
  }
  /** Dialogs open here: the create-role scene covers the running one. */
  getTopScene(): Scene | null {
    return shown(this._create_role_scene) ?? this._running_scene;
  }
  getRunningSceneType(): number {
    return this._running_scene?.getSceneType() ?? 0;
  }

  switchScene(type: number, data: unknown = null): void {
    this._load_scene_data = { type, run: () => this._switchScene(type, data) };
  }
  /** A loading scene comes first, unless there is nothing to load. */
  loadScene(type: number, data: unknown, groups: string[], files: string[], use_loading_wx_scene = false): void {
    if (!groups.length && !files.length && !use_loading_wx_scene) return this.switchScene(type, data);
    this._load_scene_data = { type, run: () => this._loadScene(type, data, groups, files, use_loading_wx_scene) };
  }
  /** The connection is gone: a requested scene would wait for it for ever. */
  cancelLoad(): void {
    if (this._load_scene_data?.type !== Scene_Account) this._load_scene_data = null;
  }
  resetLoadSceneCnt(): void {
    this._load_scene_cnt = 0;
  }

  update(dt: number): void {
    const ask = this._load_scene_data;
    this._load_scene_data = null;
    ask?.run();
    shown(this._running_scene)?.update(dt);
    shown(this._create_role_scene)?.update(dt);
  }
  update_1s(dt: number): void {
    shown(this._running_scene)?.update_1s(dt);
    shown(this._create_role_scene)?.update_1s(dt);
  }
  update_1min(dt: number): void {
    shown(this._running_scene)?.update_1min(dt);
    shown(this._create_role_scene)?.update_1min(dt);
  }

  /** At once; only the start-up calls it from outside. */
  _switchScene(type: number, data: unknown): void {
    this.#popMarkedScene();
    const scene = this.getScene(type);
    if (!scene) return console.error('_switchScene invalid scene_type', type);
    if (type === Scene_Account) this.popCreateRoleScene(); // it would cover the layer that is asked for
    this._running_scene?.removeSelf();
    this.#show(scene, () => scene.onSwitchScene(data));
  }
  _loadScene(type: number, data: unknown, groups: string[], files: string[], use_loading_wx_scene = false): void {
    this.#popMarkedScene();
    const isKnown = this.getScene(type) || use_loading_wx_scene; // mini-games bring the world's scene meanwhile
    if (!isKnown) return console.error('_loadScene invalid scene_type', type);
    this._load_scene_cnt++;
    this._running_scene?.removeSelf();
    const context = { scene_type: type, scene_data: data };
    if (use_loading_wx_scene) {
      this.#show(this._loading_wx_scene);
      this._loading_wx_scene.load(context);
    } else if (PlatformUtil.canSwitchSceneSmooth() && this._load_scene_cnt > 1) {
      this._switchScene(type, data);
    } else {
      this.#show(this._loading_scene);
      this._loading_scene.load(groups, files, context);
    }
  }
  /** Shows how the main script module loads; the callback runs when it is there. */
  loadMainMod(callback: () => void): void {
    console.log('SceneMgr.loadMainMod1', this.getRunningSceneType());
    if (this._running_scene === this._loading_mainmod_scene) return this._loading_mainmod_scene.initCallback(callback);
    this.#popMarkedScene();
    this._running_scene?.removeSelf();
    this.#show(this._loading_mainmod_scene);
    this._loading_mainmod_scene.load(callback);
  }
  #show(scene: Scene, prepare?: () => void): void {
    StageShape.ins().take();
    this._running_scene = scene;
    BaseParam.RUNNING_SCENE_TYPE = scene.getSceneType();
    prepare?.();
    this._root?.addChild(scene);
  }

  /** With the layer that it shows, unless that takes the player up. */
  rebuildAccountScene(): void {
    if (this._load_scene_data) return; // the scene that comes takes the new shape
    const scene = this.getTopScene();
    if (scene instanceof AccountScene && !scene.isBusy()) this.switchScene(Scene_Account, scene.shows());
  }
  /** The create-role layer is a scene above the account scene; it is removed for every other layer, which it would cover. */
  switchAccountSceneLayer(layer: number, data: unknown = null): void {
    const scene = this._running_scene;
    if (!(scene instanceof AccountScene)) return console.warn('switchAccountSceneLayer outside of the account scene', layer);
    if (layer === Layer_CreateRole) return this.pushCreateRoleScene();
    this.popCreateRoleScene();
    scene.switchLayer(layer, data);
  }
  pushCreateRoleScene(): void {
    this._in_create_role_scene = true;
    if (this._create_role_scene.parent) return;
    this._create_role_scene.zorder = 1;
    this._root?.addChild(this._create_role_scene);
  }
  popCreateRoleScene(): void {
    if (!this._in_create_role_scene) return;
    console.log('SceneMgr.popCreateRoleScene');
    this._in_create_role_scene = this._pop_create_role_scene_later = false;
    this._create_role_scene.removeSelf();
  }
  /** It stays until another scene comes, so that nothing flashes up between them. */
  popCreateRoleSceneLater(): void {
    if (!this._in_create_role_scene) return;
    console.log('SceneMgr.popCreateRoleSceneLater');
    this._pop_create_role_scene_later = true;
    this._create_role_scene.lock();
  }
  popCreateRoleSceneBySceneType(): void {
    const loading = [Scene_Loading, Scene_LoadingWX, Scene_LoadingMainMod].includes(this.getRunningSceneType());
    if (loading) this.popCreateRoleScene();
    else this.popCreateRoleSceneLater();
  }
  #popMarkedScene(): void {
    if (this._pop_create_role_scene_later) this.popCreateRoleScene();
  }
}

import { single } from '../platform/single';
import type { Scene } from './Scene';

/** pending: requests, loading scenes, the create-role overlay */
export class SceneMgr {
  static ins = single(() => new SceneMgr());
  static i = this.ins;
  protected _running_scene: Scene | null = null;
  readonly #scenes = new Map<number, Scene>();

  regScene(scene: Scene): void {
    this.#scenes.set(scene.getSceneType(), scene);
  }
  getScene(type: number): Scene | undefined {
    return this.#scenes.get(type);
  }
  getRunningScene(): Scene | null {
    return this._running_scene;
  }
  /** Without switching; the loading scenes and tests do so. */
  setRunningScene(scene: Scene): void {
    this._running_scene = scene;
  }
  getRunningSceneType(): number {
    return this._running_scene?.getSceneType() ?? 0;
  }
  switchScene(_type: number, _data?: unknown): void {}
  loadScene(_type: number, _data: unknown, _groups: string[], _files: string[], _useLoadingWXScene = false): void {}
}

import { SceneNode } from '../platform/SceneNode';
import type { Erased } from '../platform/untyped';
import type { PanelBase } from './PanelBase';

type AnyPanel = PanelBase<unknown>;
export type Tick = 'update' | 'update_1s' | 'update_1min';

/** One full screen of the client, with its panels above its own content. It is made once and comes back again and again. */
export class Scene extends SceneNode {
  protected readonly _uilayer_container = this.addChild(new SceneNode());
  protected readonly _top_uilayer_container = this.addChild(new SceneNode());
  protected readonly _uiLayerList: AnyPanel[] = [];
  /** Its form differs from scene to scene. */
  protected _switch_scene_data: Erased = null;
  private _isRunning = false;

  constructor() {
    super();
    this.$sortChildren = true;
    this._uilayer_container.zorder = 101;
    this._top_uilayer_container.zorder = 103;
  }

  getSceneType(): number {
    return -1;
  }
  canAddUILayer(): boolean {
    return true;
  }
  /** Runs before the scene enters the display list, so `onEnter` can read the data. */
  onSwitchScene(data: unknown): void {
    this._switch_scene_data = data;
  }
  onEnter(): void {
    this._isRunning = true;
  }
  onExit(): void {
    this._isRunning = false;
  }
  isRunning(): boolean {
    return this._isRunning;
  }

  update(dt: number): void {
    this.#tick('update', dt);
  }
  update_1s(dt: number): void {
    this.#tick('update_1s', dt);
  }
  update_1min(dt: number): void {
    this.#tick('update_1min', dt);
  }

  hasUILayer(panel: AnyPanel): boolean {
    return this._uiLayerList.includes(panel);
  }
  addUILayer(panel: AnyPanel): void {
    this.#add(panel, this._uilayer_container);
  }
  addTopUILayer(panel: AnyPanel): void {
    this.#add(panel, this._top_uilayer_container);
  }
  removeUILayer(panel: AnyPanel): void {
    const at = this._uiLayerList.indexOf(panel);
    if (at < 0) return console.error('Scene_addUILayer layer has not exist', panel.panelID);
    this._uiLayerList.splice(at, 1);
    panel.removeSelf();
  }
  getUILayerByName(skinBaseName: string): AnyPanel | undefined {
    return this._uiLayerList.find((panel) => panel.skinBaseName === skinBaseName);
  }

  #add(panel: AnyPanel, container: SceneNode): void {
    if (this.hasUILayer(panel)) return console.error('Scene_addUILayer layer has alreay exist', panel.panelID);
    this._uiLayerList.push(panel);
    container.addChild(panel);
  }
  /** Walks the live list: a panel that moves into a place already visited waits for the next tick. */
  #tick(tick: Tick, dt: number): void {
    for (let i = 0; i < this._uiLayerList.length; i++) {
      const panel = this._uiLayerList[i];
      try {
        if (panel.skinComplete) panel[tick](dt);
      } catch (error) {
        console.error(`Scene.${tick}`, panel.pskinName, error); // the other panels and the world go on
      }
    }
  }
  protected override enterStage(): void {
    if (this.onStage) return;
    super.enterStage();
    this.onEnter();
  }
  protected override leaveStage(): void {
    if (!this.onStage) return;
    super.leaveStage();
    this.onExit();
    for (const panel of Array.from(this._uiLayerList)) if (panel.closed) this.removeUILayer(panel); // they ended with the scene
  }
}

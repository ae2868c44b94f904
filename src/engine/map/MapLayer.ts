import { type DisplayEvent, Ev_Tap } from '../../platform/events';
import { clamp } from '../../platform/math';
import { SceneNode } from '../../platform/SceneNode';
import { keepStatics } from '../../platform/single';
import { Stage } from '../../platform/Stage';
import { withProps } from '../../platform/withProps';
import { IntfcProxy } from '../IntfcProxy';
import { MapComp, type MapCompData } from './MapComp';
import { MapTileLayer } from './MapTileLayer';

const VIEW_WIDTH = 640;
const VIEW_HEIGHT = 1136;

/** A map under its camera. Its own coordinates are map pixels. It runs while it is on the stage, and ends when it leaves. */
export class MapLayer extends SceneNode {
  /** Areas out of sight are taken away. */
  static UNLOAD_MAPAREA = true;
  /** The view's middle lies this far from the feet of the figure that it follows. */
  static CAMERA_OFFSET_Y = -60;
  protected _map_id = 0;
  protected readonly _tileLayer = this.addChild(new MapTileLayer());
  /** All that stands on the map, the lower the further in front. */
  protected readonly _entityLayer = this.addChild(new SceneNode());
  /** What the camera shows, in map pixels. */
  protected readonly _view = { x: 0, y: 0, width: VIEW_WIDTH, height: VIEW_HEIGHT };
  /** Where the upper left corner of the screen lies in the scene. */
  #screenX = 0;
  #screenY = 0;

  constructor() {
    super();
    this._entityLayer.$sortChildren = true;
    this.on(Ev_Tap, this.onTouchTab, this);
  }

  getMapId(): number {
    return this._map_id;
  }
  loadMap(mapId: number): void {
    this._map_id = mapId;
    this._tileLayer.load(mapId);
    this.width = this._tileLayer.width;
    this.height = this._tileLayer.height;
    for (const data of (IntfcProxy.getCnfMgr().getMapConfig(mapId)?.mapcomp_list ?? []) as MapCompData[]) this.#addMapComp(data);
  }
  #addMapComp(data: MapCompData): void {
    const comp = new MapComp();
    comp.init(data);
    this._tileLayer.addMapComp(this._entityLayer.addChild(comp));
  }

  /** Centres the view on the point, as far as the map's edges allow. */
  updateCamera(x: number, y: number): void {
    const view = this._view;
    view.x = along(x, view.width, this.width);
    view.y = along(y, view.height, this.height);
    this.x = this.#screenX - view.x;
    this.y = this.#screenY - view.y;
    this._tileLayer.refresh(view.x, view.y, view.width, view.height, MapLayer.UNLOAD_MAPAREA);
  }

  onEnter(): void {
    this.regNetMsgHdlr();
    this.regLocalMsgListener();
  }
  onExit(): void {}
  protected regNetMsgHdlr(): void {}
  protected regLocalMsgListener(): void {}
  /** `dt` in seconds. */
  update(_dt: number): void {}
  update_1s(_dt: number): void {}
  /** The ground was tapped. */
  onTouchTab(_event: DisplayEvent): void {}

  release(): void {
    this._tileLayer.release();
    this._entityLayer.removeChildren();
  }

  protected override enterStage(): void {
    if (this.onStage) return;
    const stage = Stage.ins();
    const scene = this.parent!;
    const from = scene.globalToLocal(0, 0);
    const to = scene.globalToLocal(stage.explicitWidth || VIEW_WIDTH, stage.explicitHeight || VIEW_HEIGHT);
    this.#screenX = from.x;
    this.#screenY = from.y;
    withProps(this._view, { width: to.x - from.x, height: to.y - from.y });
    super.enterStage();
    this.onEnter();
  }
  protected override leaveStage(): void {
    if (!this.onStage) return;
    super.leaveStage();
    this.onExit();
    this.release();
  }
  protected override hitsSelf(x: number, y: number): boolean {
    return this.hasInside(x, y);
  }
}
keepStatics(MapLayer);

/** Where the view begins along one side; a map that is smaller than the view lies in its middle. */
function along(middle: number, view: number, map: number): number {
  if (map <= view) return Math.round((map - view) / 2);
  return Math.round(clamp(middle - view / 2, 0, map - view));
}

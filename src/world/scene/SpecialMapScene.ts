import { MainScene } from '../../app/MainScene';
import { sceneMaps } from '../../app/sceneMaps';
import { RoleMgr } from '../../role/RoleMgr';
import type { SpecialMapOverlay } from '../overlay/SpecialMapOverlay';
import type { Revival, SpecialMapLayer } from './SpecialMapLayer';

/** What makes the world's scene that of a special map. */
export interface SpecialMap {
  scene: number;
  layer: () => SpecialMapLayer;
  overlay: (layer: SpecialMapLayer) => SpecialMapOverlay<unknown>;
  /** Overlays lie above the map and below the HUD. */
  z: number;
}

export abstract class SpecialMapScene extends MainScene {
  protected abstract readonly map: SpecialMap;
  declare protected _mapLayer: SpecialMapLayer | null;
  protected _overlay: SpecialMapOverlay<unknown> | null = null;

  override getSceneType(): number {
    return this.map.scene;
  }
  override getMapId(): number {
    return sceneMaps[this.map.scene]!;
  }
  protected override createMapLayer(): void {
    this._mapLayer = this.addChild(this.map.layer());
    this._mapLayer.loadMap(this.getMapId());
    if (this._mapLayer.isAoiMap()) this._mapLayer.loadAoiMapObjs();
  }
  /** Where the server has put the role, if it knows the map. */
  protected override getBornPos(): [x: number, y: number] {
    return this._mapLayer!.isAoiMap() ? RoleMgr.ins().getAoiPos() : super.getBornPos();
  }

  override onEnter(): void {
    super.onEnter();
    const layer = this._mapLayer!;
    this._overlay = this.map.overlay(layer);
    this._overlay.zorder = this.map.z;
    this.addChild(this._overlay);
    if (layer.revival) this.showRevival(layer.revival);
  }
  /** The role may come while it is still dead, after a lost connection for one. */
  private showRevival({ type, countdown }: Revival): void {
    this.createReviveUI(type);
    const seconds = countdown();
    if (seconds <= 0) return;
    this._mainReviveUI!.setReviveTick(seconds);
    this._mainReviveUI!.visible = true;
  }
  override onExit(): void {
    super.onExit();
    this._overlay?.removeSelf();
    this._overlay = null;
  }

  override update(dt: number): void {
    if (this._overlay?.skinComplete) this._overlay.update(dt);
    super.update(dt);
  }
  override update_1s(dt: number): void {
    if (this._overlay?.skinComplete) this._overlay.update_1s(dt);
    super.update_1s(dt);
  }
}

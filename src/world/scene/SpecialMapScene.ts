import { MainScene } from '../../app/MainScene';
import { sceneMaps } from '../../app/sceneMaps';
import { RoleMgr } from '../../role/RoleMgr';
import type { MapLayerImpl } from '../map/MapLayerImpl';
import type { SpecialMapOverlay } from '../overlay/SpecialMapOverlay';

/** What makes the world's scene that of a special map. */
export interface SpecialMap {
  scene: number;
  layer: () => MapLayerImpl;
  overlay: (layer: MapLayerImpl) => SpecialMapOverlay<any>;
  /** Overlays lie above the map and below the HUD. */
  z: number;
  /** Where the role can die: the kind of its revive panel, and the seconds that it still has to wait. */
  revive?: readonly [type: number, left: () => number];
}

export abstract class SpecialMapScene extends MainScene {
  protected abstract readonly map: SpecialMap;
  protected _overlay: SpecialMapOverlay<any> | null = null;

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
    this._overlay = this.map.overlay(this._mapLayer!);
    this._overlay.zorder = this.map.z;
    this.addChild(this._overlay);
    if (this.map.revive) this.showRevival(...this.map.revive);
  }
  private showRevival(type: number, left: () => number): void {
    this.createReviveUI(type);
    if (left() <= 0) return;
    this._mainReviveUI!.setReviveTick(left());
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

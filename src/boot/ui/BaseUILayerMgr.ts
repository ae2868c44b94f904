/*
 * Keeps at most one open panel per id for the login module. A request looks up the class, builds
 * the panel, notes it with the current top scene and adds it there; a release finds it again
 * through the same map.
 */
import { Panel_BaseConfirmUI, Panel_BaseReconnectUI, Panel_LoginNoticeUI, Panel_UserProtoUI } from '../../ids/panels';
import { single } from '../../platform/single';
import type { Erased } from '../../platform/untyped';
import { LoginNoticeUI } from '../login/LoginNoticeUI';
import { UserProtoUI } from '../login/UserProtoUI';
import type { PanelBase } from '../PanelBase';
import type { Scene } from '../Scene';
import { SceneMgr } from '../SceneMgr';
import { BaseConfirmUI } from './BaseConfirmUI';
import { BaseReconnectUI } from './BaseReconnectUI';

type AnyPanel = PanelBase<unknown>;
/** Whoever opens a panel by its id knows what it takes. */
type PanelClass = new (data: Erased) => AnyPanel;

/** Opens and closes the few panels of the login module by id. */
export class BaseUILayerMgr {
  static ins = single(() => new BaseUILayerMgr());
  static i = this.ins;
  private readonly _uiLayerMap = new Map<number, { panel: AnyPanel; scene: Scene }>();
  private readonly classes: Record<number, PanelClass> = {
    [Panel_BaseConfirmUI]: BaseConfirmUI,
    [Panel_LoginNoticeUI]: LoginNoticeUI,
    [Panel_BaseReconnectUI]: BaseReconnectUI,
    [Panel_UserProtoUI]: UserProtoUI,
  };

  loadUILayer(id: number, data?: unknown): void {
    // An id without a class here is ignored.
    if (this.classes[id]) this.createUILayer(id, data, this.classes[id]);
  }
  L(id: number, data?: unknown): void {
    this.loadUILayer(id, data);
  }
  createUILayer(id: number, data: unknown, cls: PanelClass): void {
    const scene = SceneMgr.ins().getTopScene();
    // The request is dropped, and its data with it, when no scene is up or the id is still open.
    if (!scene || this.hasUILayer(id)) return;
    const panel = new cls(data);
    panel.panelID = id;
    panel.opener = this;
    this._uiLayerMap.set(id, { panel, scene });
    scene.addUILayer(panel);
    panel.adaptScreen();
  }
  /** One that went with its scene is open no more. */
  hasUILayer(id: number): boolean {
    // An id that was never opened gives undefined, which is not false, so it counts as not open.
    return this._uiLayerMap.get(id)?.panel.closed === false;
  }
  releaseUILayer(panel: AnyPanel): void {
    const open = this._uiLayerMap.get(panel.panelID);
    // The identity check keeps a late release of an old panel from taking away a newer one with
    // the same id.
    if (open?.panel !== panel || panel.closed) return;
    this._uiLayerMap.delete(panel.panelID);
    // The scene noted at opening, since another may be on top by now.
    open.scene.removeUILayer(panel);
  }
  R(panel: AnyPanel): void {
    this.releaseUILayer(panel);
  }
}

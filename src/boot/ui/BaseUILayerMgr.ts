import { Panel_BaseConfirmUI, Panel_BaseReconnectUI, Panel_LoginNoticeUI, Panel_UserProtoUI } from '../../ids/panels';
import { single } from '../../platform/single';
import { gaproxy } from '../gaproxy';
import { LoginNoticeUI } from '../login/LoginNoticeUI';
import { UserProtoUI } from '../login/UserProtoUI';
import type { PanelBase } from '../PanelBase';
import { BaseConfirmUI } from './BaseConfirmUI';
import { BaseReconnectUI } from './BaseReconnectUI';

type AnyPanel = PanelBase<any>;
type PanelClass = new (data: any) => AnyPanel;

/** Opens and closes the few panels of the login module by id. */
export class BaseUILayerMgr {
  static ins = single(() => new BaseUILayerMgr());
  static i = this.ins;
  private readonly _uiLayerMap = new Map<number, AnyPanel>();
  private readonly classes: Record<number, PanelClass> = {
    [Panel_BaseConfirmUI]: BaseConfirmUI,
    [Panel_LoginNoticeUI]: LoginNoticeUI,
    [Panel_BaseReconnectUI]: BaseReconnectUI,
    [Panel_UserProtoUI]: UserProtoUI,
  };

  loadUILayer(id: number, data?: unknown): void {
    if (this.classes[id]) this.createUILayer(id, data, this.classes[id]);
  }
  L(id: number, data?: unknown): void {
    this.loadUILayer(id, data);
  }
  createUILayer(id: number, data: unknown, cls: PanelClass): void {
    const scene = gaproxy().getRunningScene();
    if (!scene || this.hasUILayer(id)) return;
    const panel = new cls(data);
    panel.panelID = id;
    this._uiLayerMap.set(id, panel);
    scene.addUILayer(panel);
    panel.adaptScreen();
  }
  /** One that went with its scene is open no more. */
  hasUILayer(id: number): boolean {
    return this._uiLayerMap.get(id)?.closed === false;
  }
  releaseUILayer(panel: AnyPanel): void {
    if (!this.hasUILayer(panel.panelID)) return;
    this._uiLayerMap.delete(panel.panelID);
    gaproxy().getRunningScene()?.removeUILayer(panel);
  }
  R(panel: AnyPanel): void {
    this.releaseUILayer(panel);
  }
}

import { Scene_Account } from '../../ids/scenes';
import { gaproxy } from '../gaproxy';
import type { PanelBase } from '../PanelBase';
import { ResUtil } from '../ResUtil';
import { PlatformUtil } from '../PlatformUtil';
import { Scene } from '../Scene';
import { SceneMgr } from '../SceneMgr';
import { StageShape } from '../StageShape';
import { EnterGameUI } from './EnterGameUI';
import { Layer_EnterGame, Layer_Login, Layer_ServerList } from './layers';
import { LoginBgUI } from './LoginBgUI';
import { LoginUI } from './LoginUI';
import type { ServerRecord } from './logic/servers';
import { ServerListUI } from './ServerListUI';

/** What comes along with a switch to the scene or to one of its layers. */
export interface AccountData {
  layer_type?: number;
  /** The server that was chosen. */
  serverData?: ServerRecord;
  /** This client is too old for the server. */
  maintain_complete_and_restart?: boolean;
  /** The name that the player has typed so far. */
  account?: string;
}
const layers: Record<number, (data: AccountData | null) => PanelBase<unknown>> = {
  [Layer_Login]: (data) => new LoginUI(data),
  [Layer_ServerList]: () => new ServerListUI(),
  [Layer_EnterGame]: (data) => new EnterGameUI(data),
};

/** Where the player logs in, chooses a server and enters it: one layer at a time over the log-in picture. */
export class AccountScene extends Scene {
  #background: LoginBgUI | null = null;
  #layer: PanelBase<unknown> | null = null;
  #shows: AccountData = {};

  override getSceneType(): number {
    return Scene_Account;
  }
  override onEnter(): void {
    super.onEnter();
    this.#background = this.addChild(new LoginBgUI());
    this.switchLayer(this._switch_scene_data?.layer_type ?? Layer_Login, this._switch_scene_data);
    gaproxy().clearUICache();
    ResUtil.preloadCreateRoleUIRes();
  }
  override onExit(): void {
    for (const panel of [this.#background, this.#layer]) panel?.removeSelf();
    this.#background = this.#layer = null;
    super.onExit();
  }

  /** What leads here again. */
  shows(): AccountData {
    return { ...this.#shows, account: this.#layer instanceof LoginUI ? this.#layer.accountInput.text : undefined };
  }
  /** The player reads a dialog, or the channel's log-in runs and would begin once more. */
  isBusy(): boolean {
    return this._uiLayerList.length > 0 || (this.#layer instanceof LoginUI && PlatformUtil.hasSDK());
  }
  switchLayer(layer: number, data: unknown = null): void {
    this.#shows = { ...(data as AccountData | null), layer_type: layer };
    this.#layer?.removeSelf();
    this.#layer = (layers[layer] ?? layers[Layer_Login])(data as AccountData | null);
    this.addChild(this.#layer);
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.#layer?.skinComplete) this.#layer.update(dt);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (StageShape.ins().isWaiting()) SceneMgr.ins().rebuildAccountScene();
  }
  override update_1min(dt: number): void {
    super.update_1min(dt);
    if (this.#layer?.skinComplete) this.#layer.update_1min(dt);
  }
}

import { outside } from '../platform/outside';
import type { DisplayEvent } from '../platform/events';
import type { Untyped } from '../platform/untyped';
import type { Scene } from './Scene';

/** What `getMainModState` answers. */
export const MainMod_None = 0;
export const MainMod_Loading = 1;
export const MainMod_Loaded = 2;

/** Two numbers that a buying panel passes on to the platform. */
export type PayExtra = readonly [number, number];
/** Channels and services each want fields of their own, from texts to whole records. */
export type PayRecord = Record<string, Untyped>;

/** What the login module may ask of the main one; before that is loaded, the login module answers itself. */
export interface GAProxy {
  initProxy(): void;
  onConnect(event: DisplayEvent): void;
  onSocketIOError(event: DisplayEvent): void;
  onDisconnect(event: DisplayEvent): void;
  onInvalidStatus(event: DisplayEvent): void;
  onMessage(event: DisplayEvent): void;
  getMainModState(): number;
  loadMainMod(): void;
  initMainMod(): void;
  loginClient(roleId: number | string): void;
  loadScene(type: number, data?: unknown, useLoadingWXScene?: boolean): void;
  switchScene(type: number, data?: unknown): void;
  switchAccountSceneLayer(layer: number, data?: unknown): void;
  switchToAccountScene(layer: number): void;
  getRunningScene(): Scene | null;
  clearUICache(): void;
  doExitGame(force: boolean, layer: number): void;
  addMsgTip(text: string): void;
  genPayInfo(rechargeId: number, orderId: string, extra?: PayExtra): PayRecord;
  genPayPrepareParam(rechargeId: number, orderId: string, extra?: PayExtra): PayRecord;
  genTestRechargeParam(rechargeId: number, orderId: string, extra?: PayExtra): PayRecord;
  genPayLoginInfo(rechargeId: number): PayRecord;
  /** For the channel's kit; apps want texts only. */
  genUploadRoleInfo(typeId: number, asText?: boolean): PayRecord;
  isNeedRechargeGuide(): boolean;
  /** `left`: the player has closed the guide and goes on to no payment. */
  gotoRechargeGuide(then: () => void, left: () => void): void;
}

export const gaproxy = (): GAProxy => outside.page.gaproxy;

import { Scene_Account } from '../../ids/scenes';
import { Scene } from '../Scene';

/** pending: the log-in panel, the server list, the panel that leads into the game */
export class AccountScene extends Scene {
  override getSceneType(): number {
    return Scene_Account;
  }
  switchLayer(_layer: number, _data: unknown = null): void {}
}

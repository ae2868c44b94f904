import { Scene_StartWX } from '../../ids/scenes';
import { GameEvents } from '../GameEvents';
import { Scene } from '../Scene';

/** The first scene of mini-game builds: they load most things later, so there is nothing to wait for. */
export class StartWXScene extends Scene {
  #told = false;

  override getSceneType(): number {
    return Scene_StartWX;
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.#told) return;
    this.#told = true;
    this.emit(GameEvents.EVT_STARTSCENE_LOAD_COMPLETE);
  }
}

import { Scene_CreateRole } from '../../ids/scenes';
import { Scene } from '../Scene';
import { CreateRoleUI } from './CreateRoleUI';

/** Lies over the account scene while a new player makes a role. */
export class CreateRoleScene extends Scene {
  #panel: CreateRoleUI | null = null;
  #locked = false;

  override getSceneType(): number {
    return Scene_CreateRole;
  }
  override onEnter(): void {
    super.onEnter();
    this.#locked = false;
    this.#panel = this.addChild(new CreateRoleUI());
  }
  override onExit(): void {
    this.#panel?.removeSelf();
    this.#panel = null;
    super.onExit();
  }
  /** The role is made: one more tap, or the end of the countdown, would make a second one. */
  lock(): void {
    this.#locked = true;
    if (this.#panel) this.#panel.touchChildren = false;
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.#panel?.skinComplete && !this.#locked) this.#panel.update(dt);
  }
  override update_1min(dt: number): void {
    super.update_1min(dt);
    this.#panel?.update_1min(dt);
  }
}

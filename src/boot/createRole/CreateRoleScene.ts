import { Scene_CreateRole } from '../../ids/scenes';
import { Scene } from '../Scene';
import { CreateRoleUI } from './CreateRoleUI';

/** Lies over the account scene while a new player makes a role. */
export class CreateRoleScene extends Scene {
  #panel: CreateRoleUI | null = null;

  override getSceneType(): number {
    return Scene_CreateRole;
  }
  override onEnter(): void {
    super.onEnter();
    this.#panel = this.addChild(new CreateRoleUI());
  }
  override onExit(): void {
    this.#panel?.removeSelf();
    this.#panel = null;
    super.onExit();
  }
  /** The role is made: one more tap would make a second one. */
  lock(): void {
    if (this.#panel) this.#panel.touchChildren = false;
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.#panel?.skinComplete) this.#panel.update(dt);
  }
  override update_1min(dt: number): void {
    super.update_1min(dt);
    this.#panel?.update_1min(dt);
  }
}

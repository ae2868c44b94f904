/*
 * Adds nothing to Scene but the type number Scene_CreateRole.
 */
import { Scene_CreateRole } from '../../ids/scenes';
import { Scene } from '../Scene';

/** pending: the create-role panel */
export class CreateRoleScene extends Scene {
  override getSceneType(): number {
    return Scene_CreateRole;
  }
}

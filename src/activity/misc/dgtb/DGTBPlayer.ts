import { RoleCfg } from '../../../boot/RoleCfg';
import { SN } from '../../../boot/SN';
import type { ActorActionState } from '../../../engine/map/EntityUtil';
import type { MCAdv } from '../../../engine/mc/MCAdv';
import { AAS_RUNFRONT, AAS_STANDFRONT } from '../../../ids/actorStates';
import { Group } from '../../../platform/ui/controls';
import { Dir_Down, Dir_Left, Dir_Right, Dir_Up } from './board';
import { DGTBUtil } from './DGTBUtil';

const FRAME_RATE = 12;
/** Pixels from one cell to the next. */
export const MOVE_DIS = 83;
const ways: Readonly<Record<number, readonly [x: number, y: number]>> = {
  [Dir_Right]: [1, 0],
  [Dir_Left]: [-1, 0],
  [Dir_Up]: [0, -1],
  [Dir_Down]: [0, 1],
};

/** The player's figure on the board. */
export class DGTBPlayer extends Group {
  private sprite?: MCAdv;
  private state?: ActorActionState;
  private isMoving = false;
  private dir = Dir_Right;
  private isFlipped = false;

  init({ profession = 1, x, y }: { profession?: number; x: number; y: number }): void {
    this.touchEnabled = this.touchChildren = false;
    this.releaseSprite();
    this.sprite = this.addChild(SN.MCC(RoleCfg.ins().getModelResKey(profession)));
    this.standAt(x, y);
    this.standAct();
  }
  /** Puts the figure where the server knows it, and ends a step that has just begun. */
  standAt(x: number, y: number): void {
    this.isMoving = false;
    this.x = x;
    this.y = y;
  }
  moveTo(dir: number): void {
    this.dir = dir;
    this.isMoving = true;
  }
  /** Takes one step an update. */
  update(_dt: number): void {
    if (!this.isMoving) return this.standAct();
    const [x, y] = ways[this.dir]!;
    this.x += x * MOVE_DIS;
    this.y += y * MOVE_DIS;
    this.isMoving = false;
    this.runAct();
  }

  standAct(): void {
    this.play(AAS_STANDFRONT);
  }
  runAct(): void {
    this.play(AAS_RUNFRONT);
  }
  /** Plays an action. Who goes up or down looks to the side to which he looked before. */
  private play(state: ActorActionState): void {
    if (!this.sprite) return;
    if (this.dir === Dir_Left || this.dir === Dir_Right) this.isFlipped = this.dir === Dir_Left;
    this.sprite.scaleX = this.isFlipped ? -1 : 1;
    if (this.state === state) return;
    this.state = state;
    this.sprite.playAnimation(DGTBUtil.playerActSt2Str(state), -1);
    this.sprite.frameRate = FRAME_RATE;
  }
  releaseSprite(): void {
    this.sprite?.removeSelf();
    this.sprite = undefined;
    this.state = undefined;
  }
}

import { EntityUtil } from '../../engine/map/EntityUtil';
import { VectorUtil } from '../../engine/VectorUtil';
import { Look_Stage, parseCompSkinId } from '../../growth/aux1/auxTypes';
import { ActorImpl } from './ActorImpl';
import type { ActorInitData } from './records';
import { DEF_SPEED, REST_AT, STEP_ASIDE_TIME } from './values';

/** Companions show only the looks of stages: a skin has no key. */
export function stageKey(look: number, keyOf: (stage: number) => string): string {
  const [kind, stage] = parseCompSkinId(look);
  return kind === Look_Stage ? keyOf(stage) : '';
}

/** Walks behind its owner. */
export class CompanionActor extends ActorImpl {
  override init(data: ActorInitData): void {
    super.init(data);
    this.initIdentity(data);
    this._speed = DEF_SPEED;
  }
  /** It appears on top of its owner, and walks from there to its place behind the owner's back. */
  stepAside(): void {
    const owner = this._follew_target;
    if (!(owner instanceof ActorImpl)) return this.stopMove();
    const behind = this._min_follow_range * REST_AT * (owner.isFlipped ? 1 : -1);
    this._follew_tick = STEP_ASIDE_TIME; // or it would be stopped for standing so near
    this.moveTo(owner.x + behind, owner.y - 1);
  }
  /** Stops short of its owner, so that they don't overlap. */
  override followTarget(): void {
    const target = this._follew_target;
    if (!target) return;
    const dx = target.x - this.x;
    const dy = target.y - this.y;
    const distance = VectorUtil.calcLength(dx, dy);
    const way = distance - this._min_follow_range * REST_AT;
    if (way >= 1) this.moveTo(this.x + (dx * way) / distance, this.y + (dy * way) / distance);
  }
  /** It looks at its owner, and keeps closing up. */
  protected override onMoveEnd(): void {
    const owner = this._follew_target;
    if (owner) this.setDir(EntityUtil.dirOf(owner.x - this.x, owner.y - this.y));
    this.setFlipX(!EntityUtil.isEast(this._dir));
    super.onMoveEnd();
    this.followTarget();
  }
}

import { ActorImpl } from './ActorImpl';
import type { ActorInitData } from './records';
import { DEF_SPEED } from './values';

/** Walks behind its owner. */
export class CompanionActor extends ActorImpl {
  override init(data: ActorInitData): void {
    super.init(data);
    this.initIdentity(data);
    this._speed = DEF_SPEED;
  }
  /** It keeps closing up. */
  protected override onMoveEnd(): void {
    super.onMoveEnd();
    this.followTarget();
  }
}

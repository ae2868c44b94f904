import { act, type ActivityHandle } from '../../activity/base/act';
import { FuncMgr } from '../../app/FuncMgr';
import { Activity_BgRechargeMostone, Activity_KaifuRechargeMostone } from '../../ids/activities';
import { Func_RechargeMostone } from '../../ids/functions';
import { single } from '../../platform/single';

/** The back office's own activity goes before that of the server's opening. */
const activity = (): ActivityHandle => act(Activity_BgRechargeMostone, Activity_KaifuRechargeMostone);

/** Whether stones come with each recharge now. */
export class RechargeMostoneMgr {
  static ins = single(() => new RechargeMostoneMgr());
  private isOnce = true;

  getActivityId(): number {
    return activity().id;
  }
  getPlanId(): number {
    return activity().plan();
  }
  /** `once`: only until the player has seen it. */
  isOpen(once = false): boolean {
    return FuncMgr.ins().isFuncOpen(Func_RechargeMostone) && (this.isOnce || !once) && activity().isOpen();
  }
  /** The player has seen it; that holds until the client starts again. */
  setIsOnce(): void {
    this.isOnce = false;
  }
}

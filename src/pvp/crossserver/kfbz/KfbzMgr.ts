import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Looks } from '../../../common/roleLooks';
import { AuxType_role } from '../../../ids/auxTypes';
import { singleState } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';

/** The overlord of all servers. pending: all */
export class KfbzMgr {
  static ins = singleState(() => new KfbzMgr());
  clear(): void {}
  /** A fight of that type is watched as it happens. */
  isInViewBarrage(_fightType: number): boolean {
    return false;
  }
  /** Server time in seconds. */
  getBattleStartTime(): number {
    return 0;
  }
  /** A fight of that type ends with its result; a replay does not. */
  getShowResult(_fightType: number): boolean {
    return true;
  }
  /** The overlord, as soon as there is one, and what the statue in the town wears. */
  getBzInfo(): UserInfo | null {
    return null;
  }
  getBzInfoDatas(): Looks {
    return { [AuxType_role]: GlobalUtil.ins().getValue('kfbz_maintown_role_role_career_id') };
  }
  /** Server time of the event's next state, 0 for none. */
  getNextStateTick(): number {
    return 0;
  }
  isKfbzTipVisible(): boolean {
    return false;
  }
}

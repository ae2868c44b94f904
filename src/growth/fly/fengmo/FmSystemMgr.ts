import { singleState } from '../../../platform/single';

/** pending: all of the state of the fengmo system */
export class FmSystemMgr {
  static ins = singleState(() => new FmSystemMgr());

  clear(): void {}
  /** A second pet fights. */
  hasActiveSkill(): boolean {
    return false;
  }
}

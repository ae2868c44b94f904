import { RoleMgr } from '../../role/RoleMgr';
import { ADD_EXP_TIME } from '../values';

/** What a frame has changed. */
type Step = 'none' | 'more' | 'level';

/** The experience as the bar shows it: it follows that of the role, and passes several levels in one go. */
export class ExpProgress {
  curExp = RoleMgr.ins().getExp();
  curLv = RoleMgr.ins().getLv();
  tarExp = this.curExp;
  tarLv = this.curLv;
  /** What fills the shown level. */
  curExpUp = RoleMgr.ins().getExpUpByLv(this.curLv);
  /** An idle fight has given its reward already, and is only now shown. */
  paused = false;

  follow(): void {
    this.tarExp = RoleMgr.ins().getExp();
    this.tarLv = RoleMgr.ins().getLv();
  }
  /** `dt`: seconds. */
  updateExpAndLv(dt: number): Step {
    if (this.paused || (this.curExp === this.tarExp && this.curLv === this.tarLv)) return 'none';
    this.curExp += this.curExpUp ? (this.curExpUp * dt) / ADD_EXP_TIME : Infinity; // the last level has no end
    if (this.curLv < this.tarLv && this.curExp >= this.curExpUp) {
      this.curLv = this.tarLv;
      this.curExp = 0;
      this.curExpUp = RoleMgr.ins().getExpUpByLv(this.curLv);
      return 'level';
    }
    if (this.curLv >= this.tarLv) {
      this.curLv = this.tarLv;
      this.curExp = Math.min(this.curExp, this.tarExp);
    }
    return 'more';
  }
}

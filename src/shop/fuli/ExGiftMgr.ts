import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { singleState } from '../../platform/single';

const OPTION_SHOWN = 5;

/** A page for those who have recharged a lot. pending: from how much on */
export class ExGiftMgr {
  static ins = singleState(() => new ExGiftMgr());
  checkExGiftOpen(): boolean {
    return false;
  }
  isShowed(): boolean {
    return SysSettingMgr.ins().getOptionVal(OPTION_SHOWN) !== 0;
  }
  clear(): void {}
}

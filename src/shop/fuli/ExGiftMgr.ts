import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { single } from '../../platform/single';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { ExGiftCfg } from './ExGiftCfg';

const OPTION_SHOWN = 5;

/** The page for those who have recharged a lot is offered until it was seen once. */
export class ExGiftMgr {
  static ins = single(() => new ExGiftMgr());

  private get tier(): number {
    return ExGiftCfg.ins().getId(RechargeMgr.ins().getAccumRechargeRmb());
  }
  checkExGiftOpen(): boolean {
    return this.tier > 0;
  }
  /** The privileges that the player has. */
  getGiftShow(): readonly number[] {
    return ExGiftCfg.ins().getShowGift(this.tier);
  }
  isShowed(): boolean {
    return SysSettingMgr.ins().getOptionVal(OPTION_SHOWN) !== 0;
  }
  setShowed(): void {
    SysSettingMgr.ins().reqSetSysOption(true, OPTION_SHOWN);
  }
}

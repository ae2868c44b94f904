import type { BgComp } from '../../boot/ui/BgComp';
import { SN } from '../../boot/SN';
import type { Label } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import type { TabData } from '../base/activityTabs';
import { ClaimTab } from '../base/ClaimTab';

/** Rewards for recharging, how much it was, and the way to more; a page of the hub or, with a frame, a panel in town. */
export abstract class RechargeTab extends ClaimTab<TabData | void> {
  declare bgComp?: BgComp;
  declare goRechargeLabel: Label;
  declare totalRechargeLabel: Label;
  /** Yuan. */
  protected abstract getRecharged(): number;

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindLink(this.goRechargeLabel, VipUtil.openRechargeUI, false);
  }
  protected override refresh(): void {
    super.refresh();
    this.totalRechargeLabel.text = this.getRecharged() + SN.GS('yuan');
  }
}

/*
 * Floats a notice over the field HUD whose tap leads to the recharge panel. The parity of a
 * counter picks which of the two lines is seen, and local messages move the counter on or have the
 * parts placed again. To go away it sends the HUD a message that names its sublayer.
 */
import { MainBattleUI } from '../../hud/battle/MainBattleUI';
import { SubLayer_FiveTimesRchgTips } from '../../hud/values';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { standFigure } from '../../common/model/standFigure';
import { AuxType_pet } from '../../ids/auxTypes';
import * as Local from '../../ids/localMessages';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import type { Group, Parts } from '../../platform/ui/controls';
import { FiveTimesRechargeCfg } from './FiveTimesRechargeCfg';
import { RechargeMgr } from './RechargeMgr';
import { VipUtil } from './VipUtil';

/** Over the field HUD: what the first recharge brings, in two lines that take turns. */
export class FiveTimesRchgTipsUI extends PanelUILayer {
  readonly pskinName = 'fiveTimesRchgTipsUISkin';
  declare tipGrpList: Parts<Group, 2>;
  declare mcGrp: Group;
  private switches = 0;

  protected override initCommon(): void {
    for (const line of this.tipGrpList) this.bindTap(line, () => this.goToRecharge());
    standFigure(this.mcGrp, { [AuxType_pet]: FiveTimesRechargeCfg.ins().getItemId(1) });
    this.showLine();
    this.place();
  }
  /** Closes after a recharge, since the offer is made once. */
  protected override regNetMsgHdlrs(): void {
    // The same message also goes out when a rebate ends or the super VIP state changes, so the
    // flag is checked before leaving.
    this.addNetMsgHdlr(NetMsg_RECHARGE_RechargeRmbNty, () => RechargeMgr.ins().isFiveTimesRchg() && this.leave());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_FiveTimesRchgTipsUI_SetPosY, () => this.place());
    this.addLocalMsgListener(Local.LocalMsg_FIVETIMES_RECHARGE, ({ visible }) => {
      // Only a message with visible false counts, so a show followed by a hide moves on by one
      // line, not two.
      if (visible) return;
      this.switches++;
      this.showLine();
    });
  }

  private showLine(): void {
    // After 3 switches 3 % 2 is 1, so the line at index 1 is seen and the one at index 0 is
    // hidden.
    this.tipGrpList.forEach((line, i) => (line.visible = this.switches % 2 === i));
  }
  /** Places the pet upon the lines of text. */
  private place(): void {
    // Measured once, before the loop moves the first line, so that the parts keep their spacing.
    // From y 300 to a target of 260 the shift is -40; a repeated call gets 0 and moves nothing.
    const by = MainBattleUI.FIVETIMES_TIPS_POS_Y - this.tipGrpList[0]!.y;
    for (const part of [...this.tipGrpList, this.mcGrp]) part.y += by;
  }
  private leave(): void {
    SN.DLM(Local.LocalMsg_MainBattleUI_CloseFiveTimesRchgTips, { id: SubLayer_FiveTimesRchgTips });
  }
  private goToRecharge(): void {
    this.leave();
    VipUtil.openRechargeUI();
  }
}

/*
 * Shows the time, money, experience and equipment that the offline benefit message reports. The
 * message is the panel's data, and refresh turns its fields into texts; the limit in hours is
 * worked out here from the settings and the moon card. The panel is left in two ways: leave closes
 * it and announces that, while goToCard closes it and opens the moon card tab.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { openPanel } from '../../common/openPanel';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { getValueStr } from '../../common/uiFormat';
import { LocalMsg_FULI_OfflineBenefitClosed } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { Panel_ActivityShowUI, Panel_FuliUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { FuliMoonCardCfg } from '../card/FuliMoonCardCfg';
import { FuliMoonCardMgr } from '../card/FuliMoonCardMgr';
import { hidePaid } from '../paid';
import { Tab_MoonCard } from './tabIds';

/** Hours for which a role earns while it is away. */
function maxHours(): number {
  // The card's hours come on top of the general limit: with a limit of 12 and a card worth 6, the
  // text says 18. It follows the card held when the panel is drawn, not the message.
  const more = FuliMoonCardMgr.ins().hasMoonCard() ? FuliMoonCardCfg.ins().getOfflineBenefitHour() : 0;
  return GlobalUtil.ins().getValue('offline_benefit_max_time') + more;
}

/** What the role has earned while the player was away. */
export class FuliOfflineBenefitUI extends PanelUILayer<Messages['WelfareOfflineBenefitRes']> {
  readonly pskinName = 'fuliOfflineBenefitUISkin';
  declare bkImg?: SceneNode;
  declare closeBtn: Button;
  declare confirmBtn: Button;
  declare monthCardBtn: Button;
  declare timeLabel: Label;
  declare moneyLabel: Label;
  declare monthCardMoneyLabel: Label;
  declare expLabel: Label;
  declare monthCardExpLabel: Label;
  declare equipLabel: Label;
  declare soldEquipGrp: Group;
  declare soldEquipLabel: Label;

  protected override initCommon(): void {
    UILayerMgr.ins().releaseUILayerById(Panel_ActivityShowUI); // it comes after this one
    for (const button of [this.closeBtn, this.confirmBtn]) this.bindTap(button, () => this.leave());
    // The background is optional; where it exists, a tap on it counts as leaving.
    this.bkImg?.on(Ev_Tap, () => this.leave());
    this.bindTap(this.monthCardBtn, () => this.goToCard());
    hidePaid(this.monthCardBtn);
  }
  protected override refresh(): void {
    const { offlineTime, money, monthCardMoney, exp, monthCardExp, equipNum, soldEquipNum } = this.data;
    // replace with a string changes the first match only, so TIMESTR and HOUR should each stand
    // once in the text.
    const time = SN.GS('fuli_offline_benefit_desc').replace('TIMESTR', toCountDownTimeStr_Detail(offlineTime));
    this.timeLabel.htmlText = time.replace('HOUR', String(maxHours()));
    this.moneyLabel.text = getValueStr(money);
    this.monthCardMoneyLabel.text = getValueStr(monthCardMoney);
    this.expLabel.text = getValueStr(exp);
    this.monthCardExpLabel.text = getValueStr(monthCardExp);
    this.equipLabel.text = String(equipNum);
    // With nothing sold the group is hidden, so the sentence set next is not seen with a 0.
    this.soldEquipGrp.visible = soldEquipNum > 0;
    this.soldEquipLabel.htmlText = SN.GS('fuli_offline_benefit_equip_desc').replace('PARAM', String(soldEquipNum));
  }
  private leave(): void {
    // Closes first, so that listeners to the message find this panel already told to close.
    this.close();
    LocalMsgDispatcher.ins().dispatchMsg(LocalMsg_FULI_OfflineBenefitClosed, {});
  }
  private goToCard(): void {
    // No OfflineBenefitClosed goes out on this way; code that waits for it hears only of leave.
    this.close();
    openPanel(Panel_FuliUI, { tabType: Tab_MoonCard });
  }
}

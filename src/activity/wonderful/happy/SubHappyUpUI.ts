/*
 * Shows the stage rewards of the growth activity that the tab's data names, so one class serves
 * several activities. The id decides the claim line, the stage shown and where the link leads.
 * Upgrades and recharges redraw the tab too, as they change the stage and the daily amount.
 */
import { SN } from '../../../boot/SN';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_HappyShouhuUp } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { hidePaid } from '../../../shop/paid';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import type { TabData } from '../../base/activityTabs';
import { ClaimTab } from '../../base/ClaimTab';
import { goToLineOf } from '../../kaifu/growthRoutes';
import { PersonUpItem_IR } from '../../kaifu/targets/SubPersonUpUI';
import { happyUp, stageIn } from './happyLines';

export class HappyUpItem_IR extends PersonUpItem_IR {}

/** Rewards for the player's stages in one growth line. */
export class SubHappyUpUI extends ClaimTab<TabData | void> {
  /** A link to the growth line. */
  declare goUpLabel: Label;
  declare curGradeLabel: Label;
  /** What was recharged today. */
  declare rechargeLabel: Label;
  /**
   * Missing data or an id of 0 falls back to Activity_HappyShouhuUp. Field initializers run after
   * the base constructor, which must have set data by then.
   */
  protected readonly activityId = this.data?.activityId || Activity_HappyShouhuUp;
  /**
   * Has to stay below activityId: fields are set in the order they are written, and the line is
   * built from that id.
   */
  protected readonly line = happyUp(this.activityId);
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_AUX_onUpgrade,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
  ];

  protected override getSkinName(): string {
    return 'resource/custom_skins/subHappyUpUISkin.exml';
  }
  protected override getItemIR(): new () => HappyUpItem_IR {
    return HappyUpItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'resource/custom_skins/item/personup_item.exml';
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goUpLabel, () => goToLineOf(this.activityId), false);
    hidePaid(this.rechargeLabel);
  }
  protected override refresh(): void {
    super.refresh();
    // Joins the stage and its unit into one text: stage 3 gives 3 followed by the text of 'jie'.
    this.curGradeLabel.text = stageIn(this.activityId) + SN.GS('jie');
    this.rechargeLabel.text = String(RechargeMgr.ins().getDailyRmb());
  }
}

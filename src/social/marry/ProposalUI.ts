/*
 * Presents one proposal, with the proposer, the kind of marriage and its rewards, and sends the
 * player's yes or no. The proposal is taken from MarryMgr when the panel is created and kept, so
 * what is shown and what is answered are the same even if the stored list changes. Agreeing and
 * refusing share one path; cancelling closes the panel and sends nothing.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { ItemCell } from '../../common/item/ItemCell';
import { fillRole } from '../../common/rank/person';
import { getShortFcValueStr } from '../../common/uiFormat';
import { NetMsg_MARRY_ProposalEcho } from '../../ids/netMessages';
import type { Button, Image, Label, Parts } from '../../platform/ui/controls';
import { bindKindRewards, showKindRewards } from './kindRewards';
import { MarryCfg } from './MarryCfg';
import { MarryMgr } from './MarryMgr';
import { MarryUtil } from './MarryUtil';

/** Somebody has proposed to the player. */
export class ProposalUI extends PanelUILayer {
  readonly pskinName = 'proposalUISkin';
  declare bgComp: BgComp;
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare modeImg: Image;
  declare rewardItemList: Parts<ItemCell, 2>;
  declare remainderLabel: Label;
  declare agreeBtn: Button;
  declare refuseBtn: Button;
  declare cancelBtn: Button;
  /** The one that is shown; others may come and go meanwhile. */
  private readonly proposal = MarryMgr.ins().get1stProposalInfo();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.agreeBtn, () => this.answer(true));
    this.bindTap(this.refuseBtn, () => this.answer(false));
    // The kind is passed as a function, with 0 if there was no proposal to take.
    bindKindRewards(this.rewardItemList, () => this.proposal?.marryId ?? 0);
  }
  protected override refresh(): void {
    if (!this.proposal?.baseInfo) return;
    const { baseInfo, marryId } = this.proposal;
    fillRole({ headImg: this.headImg, nameLabel: this.nameLabel }, baseInfo);
    this.lvLabel.text = baseInfo.lv + SN.GS('ji');
    this.fcLabel.text = `${SN.GS('fc')}:${getShortFcValueStr(baseInfo.fighting)}`;
    this.modeImg.source = MarryCfg.ins().getMarryModeImg2(marryId);
    showKindRewards(this.rewardItemList, marryId);
    MarryUtil.showRemainder(this.remainderLabel);
  }
  /**
   * The panel closes first, whatever follows. If the player has a spouse by now, a notice appears
   * and nothing is sent, not even a refusal. Otherwise the answer goes out through NetMsgHdlr, not
   * through the closed panel.
   */
  private answer(accept: boolean): void {
    this.close();
    const mateId = this.proposal?.baseInfo?.id;
    if (MarryMgr.ins().hasMate()) SN.AMTK('marry_already_marry');
    else if (mateId) NetMsgHdlr.ins().requestMsg(NetMsg_MARRY_ProposalEcho, { mateId, accept });
  }
}

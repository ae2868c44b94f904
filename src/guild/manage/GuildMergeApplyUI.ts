import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { confirm } from '../../common/tip/confirm';
import { NetMsg_GUILD_GuildMerge } from '../../ids/netMessages';
import type { Button, Group } from '../../platform/ui/controls';
import { ChatUtil } from '../../social/chat/ChatUtil';
import { Guild2Mgr } from '../Guild2Mgr';

/** The `type` of the request. The dialog is opened with the first or, to answer, with `Merge_Answer`. */
export const Merge_Apply = 1;
export const Merge_Answer = 2;
const Merge_Confirm = 3;
const Merge_Refuse = 4;
const Merge_Accept = 5;

/** One guild would join another. */
export class GuildMergeApplyUI extends PanelUILayer<{ type: number; guildId: number; roleId?: number }> {
  readonly pskinName = 'guildMergeApplyUISkin';
  declare bgComp: BgComp;
  declare applyGrp: Group;
  declare sendBtn: Button;
  declare cancelBtn: Button;
  declare answerGrp: Group;
  declare acceptBtn: Button;
  declare refuseBtn: Button;
  declare chatBtn: Button;
  private type = this.data.type;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.applyGrp.visible = this.type === Merge_Apply;
    this.answerGrp.visible = !this.applyGrp.visible;
    this.bindTap(this.sendBtn, () => this.sendAndClose(Merge_Apply));
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.acceptBtn, () => this.accept());
    this.bindTap(this.refuseBtn, () => this.sendAndClose(Merge_Refuse));
    this.bindTap(this.chatBtn, () => this.data.roleId && ChatUtil.startPrivateChatById(this.data.roleId));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_GUILD_GuildMerge, () => this.onChecked());
  }
  private send(opType: number): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_GUILD_GuildMerge, { guildId: this.data.guildId, opType });
  }
  private sendAndClose(opType: number): void {
    this.send(opType);
    this.close();
  }
  /** The server first looks whether both fit into one guild. */
  private accept(): void {
    this.type = Merge_Accept;
    this.send(Merge_Accept);
  }
  private onChecked(): void {
    if (this.type !== Merge_Accept || Guild2Mgr.ins().getCheckCode() !== 0) return;
    confirm({ msg: SN.GS('guild_if_ensure_merge'), confirmFunc: () => this.sendAndClose(Merge_Confirm) });
  }
}

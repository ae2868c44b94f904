import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_GUILD_RecruitSetting } from '../../ids/netMessages';
import type { Button, Image, TextInput } from '../../platform/ui/controls';
import { GuildTmpMgr } from '../GuildTmpMgr';

export class GuildNoticeEditUI extends PanelUILayer {
  /** Characters, however many bytes they take. */
  static readonly NAME_MAX_BYTE = 120;
  readonly pskinName = 'guildNoticeEditUISkin';
  declare bgComp: BgComp;
  declare bkImg?: Image;
  declare noticeInput: TextInput;
  declare okBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.bindTap(this.okBtn, () => this.save());
  }
  private save(): void {
    const notice = this.noticeInput.text;
    if (!notice) return SN.AMTK('guild_please_input_notice');
    if (notice.length > GuildNoticeEditUI.NAME_MAX_BYTE) return SN.AMTK('guild_notice_too_long');
    const guild = GuildTmpMgr.ins();
    const kept = { roleMinFc: guild.getSettingRoleMinFc(), autoEnter: guild.isSettingAutoEnter() };
    this.requestMsg(NetMsg_GUILD_RecruitSetting, { ...kept, notice }, () => {
      this.close();
      SN.AMTK('guild_notice_edit_success');
    });
  }
}

import { PanelRow } from '../../app/PanelRow';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import * as UIUtil from '../../common/UIUtil';
import { LocalMsg_CHAT_closePrivateChat } from '../../ids/localMessages';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { ChatMsgMgr } from './ChatMsgMgr';

const ONLINE = 0x00ff06;
const OFFLINE = 0xff0000;

export interface Partner {
  id: number;
  /** This conversation is shown. */
  sel: boolean;
}

/** Somebody with whom the player talks in private. */
export class PrivateChatRoleItem_IR extends PanelRow<Partner> {
  declare focusImg: Image;
  declare selImg: Image;
  declare headImg: Image;
  declare nameLabel: Label;
  declare statusLabel: Label;
  declare newImg: Image;
  declare closeBtn: Button;

  protected override onUIComplete(): void {
    UIUtil.underline(this.nameLabel, false);
    this.bindTap(this.closeBtn, () => SN.DLM(LocalMsg_CHAT_closePrivateChat, { roleId: this.data.id }));
  }
  override dataChanged(): void {
    const { id, sel } = this.data;
    const info = ChatMsgMgr.ins().getChatInfo(id);
    if (!info) return;
    this.nameLabel.text = info.name;
    this.headImg.source = RoleCfg.ins().getMainUIHeadUrlByProfession(info.career);
    this.focusImg.visible = this.selImg.visible = sel;
    this.statusLabel.text = SN.GS(info.online ? 'online' : 'offline');
    this.statusLabel.textColor = info.online ? ONLINE : OFFLINE;
    this.newImg.visible = info.hasNewMsg;
  }
}

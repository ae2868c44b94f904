import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { LocalMsg_CHAT_selBriefMsg } from '../../ids/localMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { ChatCfg } from './ChatCfg';
import { ChatSender } from './ChatSender';
import { Channel_World } from './channels';

/** Ready-made lines for players who may not type in the world chat yet. */
export class ChatBriefMsgUI extends PanelUILayer {
  readonly pskinName = 'chatBriefMsgUISkin';
  declare tipLabel: Label;
  declare msgScroller: Scroller;

  protected override initCommon(): void {
    this.tipLabel.text = ChatSender.typingTip(ChatSender.typingLv(Channel_World));
    const dp = new ArrayCollection(ChatCfg.ins().getAllBriefMsgs());
    const picked = (msg: string): void => SN.DLM(LocalMsg_CHAT_selBriefMsg, { msg });
    this.bindList(this.msgScroller, { dp, ir: ItemRenderer<string>, irsn: 'chat_briefmsgitem01', picked });
    this.closesOnTap(this);
  }
}

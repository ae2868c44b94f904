import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { openPanel } from '../../common/openPanel';
import { GuildMgr } from '../../guild/GuildMgr';
import { LocalMsg_CHAT_selFace } from '../../ids/localMessages';
import { NetMsg_CHAT_ChatNotify } from '../../ids/netMessages';
import { Panel_FaceUI } from '../../ids/panels';
import { Ev_Submit } from '../../platform/events';
import type { Button, Scroller, TextInput } from '../../platform/ui/controls';
import { Attach_BigChat } from './attachTypes';
import { BigChatMsgGrp } from './BigChatMsgGrp';
import * as Channel from './channels';
import { ChatSender } from './ChatSender';
import { ChatUtil } from './ChatUtil';
import { ChatView } from './ChatView';

/** Milliseconds after which the lines are laid out once more, when their pictures are there. */
const SECOND_LOOK = 300;

/** The chat of all channels, over the whole screen. */
export class BigChatUI extends PanelUILayer {
  readonly pskinName = 'bigChatUISkin';
  declare bgComp: BgComp;
  declare allBtn: Button;
  declare worldBtn: Button;
  declare guildBtn: Button;
  declare sysBtn: Button;
  declare crossBtn: Button;
  declare chatScroller: Scroller;
  declare chatEdit: TextInput;
  declare faceBtn: Button;
  declare sendBtn: Button;
  private channel = Channel.Channel_All;
  private lines!: ChatView;

  protected override initCommon(): void {
    const { chatScroller } = this;
    this.bindFrame(this.bgComp);
    for (const [channel, button] of this.channelBtns) this.bindTap(button, () => this.choose(channel));
    this.bindTap(this.faceBtn, () => this.pickFace());
    this.bindTap(this.sendBtn, () => this.send());
    this.chatEdit.on(Ev_Submit, () => this.send());
    this.lines = new ChatView(chatScroller, new BigChatMsgGrp(chatScroller.width, chatScroller.height), true);
    this.after(SECOND_LOOK, () => this.refresh());
  }
  private get channelBtns(): [channel: number, button: Button][] {
    return [
      [Channel.Channel_All, this.allBtn],
      [Channel.Channel_World, this.worldBtn],
      [Channel.Channel_Guild, this.guildBtn],
      [Channel.Channel_System, this.sysBtn],
      [Channel.Channel_Cross, this.crossBtn],
    ];
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_CHAT_ChatNotify, (msgs) => this.lines.add(msgs, this.channel));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_CHAT_selFace, ({ key, attach_type }) => {
      if (attach_type === Attach_BigChat) this.chatEdit.text += ChatUtil.key2FaceStr(key);
    });
  }
  override update(dt: number): void {
    super.update(dt);
    this.lines.update(dt);
  }

  private choose(channel: number): void {
    if (channel === Channel.Channel_Guild && !GuildMgr.ins().hasGuild()) return SN.AMTK('please_join_guild');
    this.channel = channel;
    this.refresh();
  }
  protected override refresh(): void {
    for (const [channel, button] of this.channelBtns) button.enabled = channel !== this.channel;
    this.lines.refresh(this.channel);
  }

  private pickFace(): void {
    const refusal = ChatSender.checkLv(ChatSender.typingLv(this.channel));
    if (refusal) SN.AMT(refusal);
    else openPanel(Panel_FaceUI, { attach_type: Attach_BigChat });
  }
  private send(): void {
    const { text } = this.chatEdit;
    if (!text) return SN.AMTK('chat_please_input_content');
    const sent = ChatSender.send(text, ChatUtil.toVaildChannelType(this.channel), ChatSender.typingLv(this.channel));
    if (sent !== 'refused') this.chatEdit.text = '';
  }
}

/*
 * Runs the chat strip of the field HUD: a preview of recent lines by channel, an input with a send
 * button, and a toggle between a collapsed and an expanded shape. The HUD calls initChatGrp once,
 * which saves the skin's geometry before anything is resized and then builds the preview;
 * refreshes and pushes after that go through the preview. The selected channel is shared state: it
 * filters the lines, sets the level needed for typing and is where text is sent. The expand flag
 * is also read by other bands to make room. Each frame, update advances two timers and the
 * preview.
 */
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import { openPanel } from '../../common/openPanel';
import { GuildMgr } from '../../guild/GuildMgr';
import * as Local from '../../ids/localMessages';
import { NetMsg_CHAT_ChatNotify } from '../../ids/netMessages';
import { Panel_BigChatUI, Panel_ChatBriefMsgUI, Panel_FaceUI, Panel_GmUI } from '../../ids/panels';
import { Ev_Submit, Ev_Tap } from '../../platform/events';
import type { Button } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { Attach_Hud } from '../../social/chat/attachTypes';
import * as Channel from '../../social/chat/channels';
import { ChatCfg } from '../../social/chat/ChatCfg';
import { ChatMsgGrp } from '../../social/chat/ChatMsgGrp';
import { ChatSender } from '../../social/chat/ChatSender';
import { ChatUtil } from '../../social/chat/ChatUtil';
import { ChatView } from '../../social/chat/ChatView';
import { GuideMgr } from '../../task/guide/GuideMgr';
import { TaskMgr } from '../../task/main/TaskMgr';
import { TaskType_Chat } from '../../task/main/taskTypes';
import { GmUI } from '../../app/GmUI';
import { move } from '../fit';
import { initChat } from './chatFaces';
import { HudSection } from './HudSection';
import { MainBattleUI } from './MainBattleUI';
import { AUTO_COMPLETE_TASK_CHAT_TIME, CHAT_EXPAND_Y, CHAT_FIRST_FILL, CHAT_LINK_PAUSE, RAISE_ABOVE_TASK } from './values';

/** Above this level the chat task is no longer done for the player. */
const LAST_HELPED_LV = 50;

/** The strip of recent chat lines over the map, and the way to say something. */
export class ChatStrip extends HudSection {
  /**
   * The channel whose lines are shown and into which the input is sent; change it through
   * selChatChannel, which also refreshes the input and the lines.
   */
  chatChannelType = Channel.Channel_All;
  /**
   * Read by LeftSysGrp for the height of its columns and by the HUD for the task group, so both
   * need a refresh after it changes.
   */
  chatExpandFlag = false;
  /**
   * Set in initChatScroller; selecting a channel, resizing or updating needs it to exist.
   */
  private preview!: ChatView;
  // the collapsed strip, as the skin has it
  private chatBtnGrpOriY = 0;
  private chatBgImgOriY = 0;
  private chatBgImgOriH = 0;
  private chatScrollerOriY = 0;
  private chatScrollerOriH = 0;
  /** Seconds for which a tap on the lines opens nothing. */
  private _forbit_open_big_chat_tick = 0;
  /**
   * Seconds gathered towards doing the chat task for the player; set back only when that is done.
   */
  private _auto_complete_task_chat_tick = 0;

  initChatGrp(): void {
    const { hud } = this;
    this.saveGeometry();
    hud.chatGuildBtn.visible = hud.chatSysBtn.visible = hud.chatCrossBtn.visible = false;
    for (const [channel, button] of this.channelBtns) hud.bindTap(button, () => this.onChannelTab(channel));
    hud.bindTap(hud.chatSendBtn, () => this.onChatSendBtnTab());
    hud.chatEdit.on(Ev_Submit, () => this.onChatSendBtnTab());
    hud.chatEditBgImg.on(Ev_Tap, () => this.onChatEditBgImgTab());
    hud.bindTap(hud.chatFaceBtn, () => this.onChatFaceBtnTab());
    hud.bindTap(hud.chatExpandBtn, () => this.toggle());
    tapMeans(hud.chatExpandBtn, this.chatExpandFlag);
    this.initChatScroller();
  }
  /**
   * Every later size is worked out from these values, so this has to run while the strip is still
   * collapsed. CHAT_RAISE is static and outlasts a HUD, hence the reset for a new one that starts
   * collapsed.
   */
  private saveGeometry(): void {
    MainBattleUI.CHAT_RAISE = 0;
    const { chatBtnGrp, chatBgImg, chatScroller } = this.hud;
    this.chatBtnGrpOriY = chatBtnGrp.y;
    this.chatBgImgOriY = chatBgImg.y;
    this.chatBgImgOriH = chatBgImg.height;
    this.chatScrollerOriY = chatScroller.y;
    this.chatScrollerOriH = chatScroller.height;
  }
  private get channelBtns(): [channel: number, button: Button][] {
    const { chatAllBtn, chatWorldBtn, chatGuildBtn, chatSysBtn, chatCrossBtn } = this.hud;
    return [
      [Channel.Channel_All, chatAllBtn],
      [Channel.Channel_World, chatWorldBtn],
      [Channel.Channel_Guild, chatGuildBtn],
      [Channel.Channel_System, chatSysBtn],
      [Channel.Channel_Cross, chatCrossBtn],
    ];
  }
  initChatScroller(): void {
    const { chatScroller } = this.hud;
    this.preview = new ChatView(chatScroller, new ChatMsgGrp(chatScroller.width, chatScroller.height));
    chatScroller.on(Ev_Tap, () => {
      if (this._forbit_open_big_chat_tick <= 0) openPanel(Panel_BigChatUI);
    });
    // Comes after the preview is made, because the selection refreshes it at once.
    this.selChatChannel(this.chatChannelType);
  }

  /**
   * Without a guild the selection stays as it was and the player only gets a notice.
   */
  private onChannelTab(channel: number): void {
    if (channel === Channel.Channel_Guild && !GuildMgr.ins().hasGuild()) SN.AMTK('please_join_guild');
    else this.selChatChannel(channel);
  }
  selChatChannel(channel: number): void {
    this.chatChannelType = channel;
    for (const [own, button] of this.channelBtns) button.selected = own === channel;
    // The level for typing depends on the channel, so a switch can open or close the input.
    this.refreshChatEdit();
    this.refreshChatGrp();
  }
  refreshChatGrp(): void {
    this.preview.refresh(this.chatChannelType);
  }
  /**
   * If the faces have been registered by the time the delay is over, nothing is done here;
   * selChatChannel has already asked the preview for its lines while the HUD was built.
   */
  delayRefreshChatGrp(): void {
    this.hud.after(CHAT_FIRST_FILL, () => {
      if (MainBattleUI.CHATGRP_INIT) return;
      initChat();
      this.refreshChatGrp();
    });
  }

  /** What stands above the strip gives way to it. */
  private toggle(): void {
    // Flipped first, because the resizing, the columns of the left group and the visibility of the
    // task group all read the new value.
    this.chatExpandFlag = !this.chatExpandFlag;
    tapMeans(this.hud.chatExpandBtn, this.chatExpandFlag);
    this.refreshChatGrpSize();
    this.hud.tips.repositionTipBtnGrp();
    // Negative y is up: opening moves the neighbours up, closing moves them down by the same
    // amounts.
    const direction = this.chatExpandFlag ? -1 : 1;
    move('y', direction * RAISE_ABOVE_TASK, this.hud.leftSysGrp, this.hud.battleGrp);
    // The group's own move already carries it by RAISE_ABOVE_TASK; the remainder brings it to
    // CHAT_EXPAND_Y in all.
    move('y', direction * (CHAT_EXPAND_Y - RAISE_ABOVE_TASK), this.hud.autoFightImg); // it is part of the group
    // Only a private chat button above the strip has to give way; one further down stays where it
    // is.
    if (this.hud.privateChatGrp.y < this.hud.chatGrp.y) move('y', direction * CHAT_EXPAND_Y, this.hud.privateChatGrp);
    this.hud.leftSys.refreshLeftSysGrp();
    this.hud.refreshGrpVisible();
  }
  /**
   * Sets absolute values from the saved geometry, so repeated calls do not add up. The top goes up
   * by as much as the height grows and the bottom edge stays: with a raise of 200, a background at
   * y 500 and height 100 becomes y 300 and height 300, and ends at 600 both times.
   */
  refreshChatGrpSize(): void {
    const { hud, chatExpandFlag: open } = this;
    const more = (MainBattleUI.CHAT_RAISE = open ? CHAT_EXPAND_Y : 0);
    hud.chatExpandBtn.scaleY = open ? -1 : 1;
    hud.chatBtnGrp.y = this.chatBtnGrpOriY - more;
    hud.chatBgImg.y = this.chatBgImgOriY - more;
    hud.chatBgImg.height = this.chatBgImgOriH + more;
    hud.chatScroller.y = this.chatScrollerOriY - more;
    hud.chatScroller.height = this.chatScrollerOriH + more;
    hud.chatGuildBtn.visible = hud.chatCrossBtn.visible = open;
    hud.chatSysBtn.visible = false;
    // Needs the scroller's new height, so it comes last.
    this.preview.resize();
  }

  private typingLv(): number {
    return ChatSender.typingLv(this.chatChannelType);
  }
  /** Below the level for typing, taps go to the image behind the input. */
  refreshChatEdit(): void {
    this.letType(RoleMgr.ins().getLv() >= this.typingLv());
  }
  /**
   * The two are switched in opposition, so that a tap is taken either by the input or by the image
   * behind it.
   */
  private letType(may: boolean): void {
    this.hud.chatEdit.touchEnabled = this.hud.chatEdit.touchChildren = may;
    this.hud.chatEditBgImg.touchEnabled = !may;
  }
  private onChatFaceBtnTab(): void {
    if (RoleMgr.ins().getLv() < this.typingLv()) this.onChatEditBgImgTab();
    else openPanel(Panel_FaceUI, { attach_type: Attach_Hud });
  }
  /** Below the level there are ready-made lines; testers may type all the same. */
  private onChatEditBgImgTab(): void {
    SN.AMT(ChatSender.typingTip(this.typingLv()));
    openPanel(Panel_ChatBriefMsgUI);
    // Lasts until the next refreshChatEdit, which goes by the level alone.
    if (GmUI.canGm()) this.letType(true);
  }

  onChatSendBtnTab(): void {
    const { chatEdit } = this.hud;
    const { text } = chatEdit;
    if (!text) return SN.AMTK('chat_please_input_content');
    // For testers "#abc" runs as the command "abc", while "#12" goes on as chat. For others the
    // hash has no special meaning here.
    if (GmUI.canGm() && /^#(?!\d)/.test(text)) return GmUI.gm(text.slice(1)); // a digit follows where a face begins the line
    // This exact word is never sent as chat, whoever types it; without the right to the panel
    // nothing happens.
    if (text === 'gm') {
      if (GmUI.canGm()) openPanel(Panel_GmUI);
      return;
    }
    const channel = ChatUtil.toVaildChannelType(this.chatChannelType);
    const sent = ChatSender.send(text, channel);
    // A refused text stays in the input for another try. Only 'said' counts for the chat task; any
    // other result that is not a refusal just clears the input.
    if (sent !== 'refused') chatEdit.text = '';
    if (sent === 'said' && TaskMgr.ins().getCurTaskType() === TaskType_Chat) TaskMgr.ins().notifyTaskClientAct(channel);
  }

  /** `dt`: seconds. */
  update(dt: number): void {
    // Runs on below zero; the tap handler only asks whether the pause is over.
    this._forbit_open_big_chat_tick -= dt;
    this.preview.update(dt);
    this.updateAutoCompleteTaskChat(dt);
  }
  /** New players may not find the chat that their task asks for. */
  updateAutoCompleteTaskChat(dt: number): void {
    const task = TaskMgr.ins();
    if (this.hud.chatEdit.focused) return; // who writes has found it
    if (RoleMgr.ins().getLv() > LAST_HELPED_LV || task.getCurTaskType() !== TaskType_Chat || task.get1stUnawardTask() > 0) return;
    // Reached only while the chat task is open and the input has no focus. The early returns above
    // keep the sum, so the waiting time need not be in one piece.
    this._auto_complete_task_chat_tick += dt;
    if (this._auto_complete_task_chat_tick < AUTO_COMPLETE_TASK_CHAT_TIME) return;
    this._auto_complete_task_chat_tick = 0;
    task.notifyTaskClientAct(Channel.Channel_World);
    // A draft left in the input is preferred to a ready-made line. The task has been notified
    // before this, so it moves on even when there is nothing to say.
    const text = this.hud.chatEdit.text || ChatCfg.ins().getRandBriefMsg();
    if (text) ChatSender.talk(text, Channel.Channel_World);
    this.hud.chatEdit.text = '';
    GuideMgr.ins().triggerTargetNodeTab(this.hud.chatSendBtn);
  }

  override listen(): void {
    const { hud } = this;
    hud.addNetMsgHdlr(NetMsg_CHAT_ChatNotify, (msgs) => this.preview.add(msgs, this.chatChannelType));
    // The sender of the message names where the face belongs; only those picked for this input are
    // appended.
    hud.addLocalMsgListener(Local.LocalMsg_CHAT_selFace, ({ key, attach_type }) => {
      if (attach_type === Attach_Hud) hud.chatEdit.text += ChatUtil.key2FaceStr(key);
    });
    // Replaces the whole draft, unlike a face, which is added at its end.
    const edit = ({ msg }: { msg: string }): void => void (hud.chatEdit.text = msg);
    hud.addLocalMsgListener(Local.LocalMsg_CHAT_selBriefMsg, edit);
    hud.addLocalMsgListener(Local.LocalMsg_CHAT_autoEditChat, edit);
    hud.addLocalMsgListener(Local.LocalMsg_CHAT_refresh, () => this.refreshChatGrp());
    // the same tap also reaches the lines themselves
    hud.addLocalMsgListener(Local.LocalMsg_ChatLinkTab, () => (this._forbit_open_big_chat_tick = CHAT_LINK_PAUSE));
  }
}

/*
 * Runs the part of the battle HUD that is used while watching a fight: leaving it, showing
 * viewers' words and sending one's own. The controls belong to the HUD; this class binds them once
 * in init and sets their visibility when a battle starts or the chat is opened or closed. Whether
 * the chat is open is kept in TXDYMgr and whether words are hidden in the system settings, so
 * neither is stored here. A sent line is checked first, then shown locally if that is switched on,
 * then passed to the server.
 */
import { GmUI } from '../../app/GmUI';
import { NetTimer } from '../../app/NetTimer';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { FightType_BattleChat, FightType_TXDYWatch } from '../../ids/fightTypes';
import { LocalMsg_CHAT_selFace } from '../../ids/localMessages';
import { NetMsg_BATTLE_ChatSend, NetMsg_TXDY_TXDYSendBarrage } from '../../ids/netMessages';
import { Panel_FaceUI } from '../../ids/panels';
import { Ev_Change, Ev_Submit } from '../../platform/events';
import { TXDYMgr } from '../../pvp/crossserver/txdy/TXDYMgr';
import { TXDYNoticeMgr } from '../../pvp/crossserver/txdy/TXDYNoticeMgr';
import { Attach_Battle } from '../../social/chat/attachTypes';
import { ChatUtil } from '../../social/chat/ChatUtil';
import { BattlePlayer } from '../BattlePlayer';
import { BattleUtil } from '../BattleUtil';
import type { BattleHudParts } from './BattleHudParts';

/** Set: the player does not want to see what viewers say. */
const OPTION_HIDE_BARRAGE = 12;
/** Fights over which viewers talk, and the message that carries their words. */
const sayIn: Readonly<Record<number, number>> = {
  [FightType_TXDYWatch]: NetMsg_TXDY_TXDYSendBarrage,
  [FightType_BattleChat]: NetMsg_BATTLE_ChatSend,
};

/** A fight that is watched: the words of all viewers, the own ones, and the way out. */
export class BarrageBand {
  constructor(private readonly hud: BattleHudParts) {}
  init(): void {
    const { hud } = this;
    hud.bindTap(hud.exitBtn, () => BattlePlayer.ins().enterState_CLOSING());
    hud.bindTap(hud.barrageBtn, () => this.openChat(true));
    hud.bindTap(hud.chatCloseBtn, () => this.openChat(false));
    hud.bindTap(hud.chatSendBtn, () => this.send());
    // Submitting from the keyboard and tapping the button go through the same checks.
    hud.chatEdit.on(Ev_Submit, () => this.send());
    hud.bindTap(hud.chatFaceBtn, () => openPanel(Panel_FaceUI, { attach_type: Attach_Battle }));
    hud.barrageCheck.selected = isBarrageShown();
    hud.barrageCheck.on(Ev_Change, () => {
      // The box says "show" while the option says "hide", hence the negation here and the
      // comparison with 0 when it is read.
      SysSettingMgr.ins().reqSetSysOption(!hud.barrageCheck.selected, OPTION_HIDE_BARRAGE);
      this.refreshMsgGrp();
    });
    hud.addLocalMsgListener(LocalMsg_CHAT_selFace, ({ key, attach_type }) => {
      // The face panel serves other chats too; only faces chosen for the battle chat are added to
      // this text.
      if (attach_type === Attach_Battle) hud.chatEdit.text += ChatUtil.key2FaceStr(key);
    });
    TXDYNoticeMgr.ins().attach(hud.msgGrp);
  }
  update(dt: number): void {
    TXDYNoticeMgr.ins().update(dt);
  }

  refreshBarrageGrp(): void {
    const { exitBtn, barrageBtn, barrageGrp, fight_type } = this.hud;
    // The fight must allow viewers' words and also have a message to send them with.
    const talks = BattleUtil.isInViewBarrage(fight_type) && fight_type in sayIn;
    exitBtn.visible = BattleUtil.isOnlyWatched(fight_type);
    barrageGrp.visible = talks && TXDYMgr.ins().isBarrageOpen();
    // The open chat and the button that opens it exclude each other; in a fight without talk both
    // are hidden.
    barrageBtn.visible = talks && !barrageGrp.visible;
    if (talks) this.refreshMsgGrp();
  }
  private refreshMsgGrp(): void {
    this.hud.msgGrp.visible = isBarrageShown();
  }
  /**
   * The state is stored first because the refresh reads it back from there.
   */
  private openChat(open: boolean): void {
    TXDYMgr.ins().setBarrageOpen(open);
    this.refreshBarrageGrp();
  }

  private send(): void {
    const { chatEdit, fight_type } = this.hud;
    const { text: msg } = chatEdit;
    const refusal = refusalOf(msg);
    // A refused line stays in the field, so that the player can shorten it or send it again after
    // the wait.
    if (refusal) return SN.AMT(refusal);
    chatEdit.text = '';
    // The own line is shown with its face codes replaced, while the server gets the text as it was
    // typed.
    if (GmUI.IS_IN_BARRAGE) TXDYNoticeMgr.ins().pushNotice(ChatUtil.replaceFaceStr(msg));
    if (sayIn[fight_type]) NetMsgHdlr.ins().requestMsg(sayIn[fight_type], { msg });
  }
}

const isBarrageShown = (): boolean => SysSettingMgr.ins().getOptionVal(OPTION_HIDE_BARRAGE) === 0;

/** Why a line can't be sent now; empty when it can. */
function refusalOf(msg: string): string {
  const limit = ChatUtil.CHAT_MSG_MAX_BYTE;
  const wait = TXDYMgr.ins().getChatEndTime() - NetTimer.ins().getServerTime();
  // The first reason that applies is the only one told: no text, too long, then still waiting.
  if (!msg) return SN.GS('chat_please_input_content');
  if (msg.length > limit) return SN.GS('chat_input_number_tip').replace('NUM', String(limit));
  // Part of a second counts as a whole one, so 2.3 seconds left are announced as 3; at exactly 0
  // the line may go.
  return wait > 0 ? Math.ceil(wait) + SN.GS('chat_in_cd') : '';
}

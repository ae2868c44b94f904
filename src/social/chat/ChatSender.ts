import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { LoginTokenMgr } from '../../activity/festival/login/LoginTokenMgr';
import { FuncCfg } from '../../app/FuncCfg';
import { NetTimer } from '../../app/NetTimer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { GuildMgr } from '../../guild/GuildMgr';
import { Func_WorldChat } from '../../ids/functions';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_CHAT_Talk } from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { ChatLoginLogic } from './ChatLoginLogic';
import { ChatUtil } from './ChatUtil';
import * as Channel from './channels';
import { ChatMsgMgr } from './ChatMsgMgr';

/** What became of a typed line; only a refused one stays in the input. */
export type Sent = 'refused' | 'said' | 'phrase';

/** Sends what the player typed, or tells why not. */
export class ChatSender {
  /** `typingLv`: the level from which the player may type there. */
  static send(text: string, channel: number, typingLv = 0): Sent {
    const refusal = ChatSender.checkChannel(channel) || ChatSender.checkLv(typingLv);
    if (refusal) return refuse(refusal);
    if (claimsPhrase(text, channel)) return 'phrase';
    const later = checkPlace(channel) || checkLength(text) || checkPause(channel);
    if (later) return refuse(later);
    if (!ChatLoginLogic.isReady()) return 'refused';
    ChatMsgMgr.ins().setChatLastTime(channel, NetTimer.ins().getElapsedTime());
    ChatSender.talk(text, channel);
    return 'said';
  }
  /** Sends a line without any check. */
  static talk(content: string, channelType: number): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_CHAT_Talk, { channelType, content });
  }
  /** The level from which the player may type in a view. */
  static typingLv(channel: number): number {
    return ChatUtil.toVaildChannelType(channel) === Channel.Channel_World ? FuncCfg.ins().getOpenLv(Func_WorldChat) : 0;
  }
  /** What keeps the role from speaking by its level. Below `typingLv` it has ready-made lines. */
  static checkLv(typingLv: number): string {
    return RoleMgr.ins().getLv() < typingLv ? ChatSender.typingTip(typingLv) : '';
  }
  static typingTip = (typingLv: number): string => typingLv + SN.GS('chat_only_input_brief_msg');
  /** Why nobody can speak there, as a text; empty when the player can. */
  static checkChannel(channel: number): string {
    if (channel === Channel.Channel_System) return SN.GS('chat_cannot_chat_in_syschannel');
    return channel === Channel.Channel_Guild && !GuildMgr.ins().hasGuild() ? SN.GS('please_join_guild') : '';
  }
}

function refuse(text: string): Sent {
  SN.AMT(text);
  return 'refused';
}

/** The line is today's phrase and earns its reward, which it does once; after that it is a line like any other. */
function claimsPhrase(text: string, channel: number): boolean {
  const phrase = LoginTokenMgr.ins();
  const heard = channel === Channel.Channel_World || channel === Channel.Channel_Public;
  if (!heard || !phrase.isInActivityTime() || !phrase.isMatchTodayToken(text.trim())) return false;
  const activityId = phrase.getActivityId();
  if (ActivityMgr.ins().getActivityIdList(activityId).length) return false;
  const cfgId = phrase.getTokenId(ActivityMgr.ins().getActivityPlanId(activityId));
  NetMsgHdlr.ins().requestMsg(NetMsg_ACTIVITY_ActivityGet, { activityId, cfgId });
  return true;
}

/** Players of other servers are met in the events only. */
function checkPlace(channel: number): string {
  const atHome = SceneUtil.isInMainScene() || SceneUtil.isInGuildScene() || SceneUtil.isInGuildBossScene();
  return channel === Channel.Channel_Cross && atHome ? SN.GS('cross_chat_open_in_activity_scene') : '';
}
const checkLength = (text: string): string => (text.length > ChatUtil.CHAT_MSG_MAX_BYTE ? SN.GS('chat_content_too_long') : '');
function checkPause(channel: number): string {
  const last = ChatMsgMgr.ins().getChatLastTime(channel);
  const left = last ? last + (ChatUtil.CHANNEL_CHAT_CD[channel] ?? 0) - NetTimer.ins().getElapsedTime() : 0;
  return left > 0 ? Math.ceil(left) + SN.GS('chat_in_cd') : '';
}

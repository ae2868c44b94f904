/*
 * Ties the guild elite's network messages to GuildEliteMgr. The requests table pairs each outgoing
 * id with a message name and, where the message carries fields, a function that builds its body.
 * The pushes table hands each incoming notice to one of the manager's init methods, so the manager
 * holds the state that the panels read.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_GuildInfo } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { Look_Members } from './eliteStates';
import { GuildEliteMgr } from './GuildEliteMgr';

interface Appointment {
  /**
   * Optional because the appoint request puts Look_Members in first and spreads the caller's
   * fields over it. A lookType given here therefore wins, even one explicitly set to undefined.
   */
  lookType?: number;
  memberType: number;
  memberIds: number[];
}
const changed = [[DotEvent_GuildInfo]] as const;

export class GuildEliteMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_GUILD_GuildEliteRecord]: request('GuildEliteRecordReq'),
    [Net.NetMsg_GUILD_GuildEliteAppoint]: request('GuildEliteAppointReq', (p: Appointment) => ({ lookType: Look_Members, ...p })),
    [Net.NetMsg_GUILD_GuildEliteGuildList]: request('GuildEliteGuildListReq'),
    [Net.NetMsg_GUILD_GuildEliteMemDetail]: request('GuildEliteMemDetailReq', (p: { lookType: number; guildId: number }) => p),
    [Net.NetMsg_GUILD_GuildEliteEnroll]: request('GuildEliteEnrollReq'),
    [Net.NetMsg_GUILD_GuildEliteCheer]: request('GuildEliteCheerReq', (p: { memberType: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_GUILD_onGuildEliteInfoNty]: push('GuildEliteInfoNty', (info) => GuildEliteMgr.ins().initInfo(info), changed),
    [Net.NetMsg_GUILD_onGuildElitePersonalInfoNty]: push('GuildElitePersonalInfoNty', (own) => GuildEliteMgr.ins().initPersonalInfo(own), {
      after: () => GuildEliteMgr.ins().reqUnknownMembers(),
      dots: changed,
    }),
    [Net.NetMsg_GUILD_onGuildEliteLookBattleNty]: push('GuildEliteLookBattleNty', (look) => GuildEliteMgr.ins().initLook(look)),
    [Net.NetMsg_GUILD_onGuildEliteEndNty]: push('GuildEliteEndNty', (end) => GuildEliteMgr.ins().initEnd(end)),
  };
}

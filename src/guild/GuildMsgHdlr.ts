/*
 * Ties the guild's network messages to the state they change. An entry in requests names the
 * message, shapes its parameters and says what the reply does; pushes does the same for what the
 * server sends unasked. GuildMgr keeps which guild the role is in and GuildTmpMgr the details such
 * as members and applicants, while name, level and fund are written to both. After the first guild
 * info is stored, askForGuildBadges requests the rest. Many entries also raise dot events, so that
 * badges are judged anew.
 */
import { NetTimer } from '../app/NetTimer';
import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SN } from '../boot/SN';
import { DotEvent_GuildInfo, DotEvent_GuildList79, DotEvent_ShopCondChange } from '../ids/dotEvents';
import type { Messages } from '../ids/messages';
import * as Net from '../ids/netMessages';
import { Shop_Guild, Shop_GuildWelfare } from '../ids/shops';
import { GuildMapTaskMgr } from './activity/GuildMapTaskMgr';
import { GuildInfo_Contribute, GuildInfo_Fund, GuildInfo_Lv, GuildMgr } from './GuildMgr';
import { GuildTitle_Chairman, GuildTmpMgr } from './GuildTmpMgr';
import { leaveGuild } from './leaveGuild';

/**
 * Parameters for the award, reset and completion of a map task, sent on as they are.
 */
interface MapTask {
  /** `MapTask_...` */
  type: number;
}
interface OneGuild {
  guildId: number;
}
interface OneRole {
  roleId: number;
}
/** Its shops sell by the guild's level, which is gone with the membership. */
const guildChanged = [[DotEvent_GuildInfo], [DotEvent_ShopCondChange, Shop_Guild], [DotEvent_ShopCondChange, Shop_GuildWelfare]] as const;
/** Somebody else has ended the membership: the player is told so. */
const removed = (tipKey: string) => (): void => {
  // The tip key is fixed when the table of pushes is built; this body runs when the push arrives.
  leaveGuild();
  SN.AMTK(tipKey);
};

function onGuildInfo({ baseInfo, members, setting, lastRecruitTime, applicantCount }: Messages['GetGuildInfoRes']): void {
  // clearInitInfo also empties GuildTmpMgr and the guild's part of Guild2Mgr, so the return has to
  // come before the details below are stored.
  if (!baseInfo) return GuildMgr.ins().clearInitInfo(); // the server knows of no guild any more
  GuildMgr.ins().initInitInfo(baseInfo.guildId, baseInfo.name);
  GuildTmpMgr.ins().initGuildInfo(baseInfo, members, setting, lastRecruitTime);
  GuildTmpMgr.ins().setApplicantCount(applicantCount);
}
/**
 * Stores the outcome of an appointment. The reply carries two titles, the one given to roleId and
 * the caller's own, and each is set separately.
 */
function onAppointed({ title, roleId, myTitle }: Messages['AppointMemberRes']): void {
  const guild = GuildTmpMgr.ins();
  if (title === GuildTitle_Chairman) {
    guild.setGuildChairmanId(roleId);
    // The reply has no name, so it is taken from the member list; if the role is not in it, the
    // chairman's name stays as it was while the id changes.
    const member = guild.getMember(roleId);
    if (member) guild.setGuildChairmanName(member.name);
  }
  guild.setMemberTitle(roleId, title);
  guild.setSelfMemberTitle(myTitle);
}
/**
 * The values stored are those of the reply, not those that were asked for.
 */
function onRecruitSetting({ notice, autoEnter, roleMinFc }: Messages['RecruitSettingRes']): void {
  GuildTmpMgr.ins().setGuildNotice(notice);
  GuildTmpMgr.ins().setSettingAutoEnter(autoEnter);
  GuildTmpMgr.ins().setSettingRoleMinFc(roleMinFc);
}
/**
 * The name is held in two managers. The reply to a renaming and the push about changed guild data
 * both come through here, so that the two copies agree.
 */
function rename(name: string): void {
  GuildMgr.ins().setGuildName(name);
  GuildTmpMgr.ins().setGuildName(name);
}
/**
 * Level and fund belong to the guild and go to both managers; contribute is the role's own and
 * goes to GuildMgr alone.
 */
function onGuildAttrNty({ lv, fund, contribute }: Messages['GuildAttrNty']): void {
  GuildMgr.ins().setGuildInfo(GuildInfo_Lv, lv);
  GuildMgr.ins().setGuildInfo(GuildInfo_Fund, fund);
  GuildMgr.ins().setGuildInfo(GuildInfo_Contribute, contribute);
  GuildTmpMgr.ins().setGuildLv(lv);
  GuildTmpMgr.ins().setGuildFund(fund);
}
function onGuildDataChangeNty({ name, applicantCount }: Messages['GuildDataChangeNty']): void {
  rename(name);
  GuildTmpMgr.ins().setApplicantCount(applicantCount);
}

/** Asks for what waits for the role in its guild, and for its post there: badges depend on them, and the server tells them only when asked. */
export function askForGuildBadges(): void {
  // The guild id must be stored before this runs, since hasGuild tests that it is above 0. A push
  // with guildId 0 therefore leads to no requests.
  if (!GuildMgr.ins().hasGuild()) return;
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_GUILD_GetGuildInfo, undefined);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_GUILD_GuildIncenseInfo, undefined);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_GUILDBENEFIT_BenefitInfo, undefined);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_GUILD_GuildConvertList, { isCost: false });
}

/** Membership, posts and the tasks of the guild's map. */
export class GuildMsgHdlr extends MsgHdlr {
  /**
   * An entry with undefined in place of the shaping function takes no parameters, and one without
   * a reply function stores nothing here. Several reply functions ignore the reply and work from
   * the parameters of the request: accepting and refusing an applicant both remove the application
   * by the roleId that was sent. Accepting adds nobody to the member list here.
   */
  static override requests = {
    [Net.NetMsg_GUILD_CreateGuild]: request('CreateGuildReq', (p: { name: string; lv: number }) => p, undefined, guildChanged),
    [Net.NetMsg_GUILD_RecruitSetting]: request(
      'RecruitSettingReq',
      ({ roleMinFc, autoEnter, notice }: { roleMinFc: number; autoEnter: boolean; notice: string }) => ({ roleMinFc, autoEnter, notice }),
      onRecruitSetting,
    ),
    [Net.NetMsg_GUILD_QueryGuildInfo]: request('QueryGuildInfoReq', (p: { fromIndex: number; toIndex: number }) => p),
    [Net.NetMsg_GUILD_ApplyJoinGuild]: request('ApplyJoinGuildReq', ({ guildId }: OneGuild) => ({ guildId })),
    [Net.NetMsg_GUILD_CancelApplyJoinGuild]: request('CancelApplyJoinGuildReq', ({ guildId }: OneGuild) => ({ guildId })),
    [Net.NetMsg_GUILD_QueryApplicantInfo]: request(
      'QueryApplicantInfoReq',
      undefined,
      ({ applicants }) => GuildTmpMgr.ins().initApplications(applicants),
      guildChanged,
    ),
    [Net.NetMsg_GUILD_AcceptGuildApplicant]: request(
      'AcceptGuildApplicantReq',
      ({ roleId }: OneRole) => ({ roleId }),
      (_reply, { roleId }) => GuildTmpMgr.ins().removeApplication(roleId),
      guildChanged,
    ),
    [Net.NetMsg_GUILD_RefuseGuildApplicant]: request(
      'RefuseGuildApplicantReq',
      ({ roleId }: OneRole) => ({ roleId }),
      (_reply, { roleId }) => GuildTmpMgr.ins().removeApplication(roleId),
      guildChanged,
    ),
    [Net.NetMsg_GUILD_KickOffGuildMember]: request(
      'KickOffGuildMemberReq',
      ({ roleId }: OneRole) => ({ roleId }),
      (_reply, { roleId }) => GuildTmpMgr.ins().removeMember(roleId),
    ),
    [Net.NetMsg_GUILD_AppointMember]: request(
      'AppointMemberReq',
      ({ title, roleId }: { title: number; roleId: number }) => ({ title, roleId }),
      onAppointed,
      guildChanged,
    ),
    [Net.NetMsg_GUILD_GetGuildInfo]: request('GetGuildInfoReq', undefined, onGuildInfo, {
      // The same dots are raised on sending as with the reply, so badges are judged once before
      // the answer is in.
      sent: () => MsgHdlr.raiseDots(guildChanged),
      dots: guildChanged,
    }),
    [Net.NetMsg_GUILD_GetGuildLog]: request('GetGuildLogReq'),
    [Net.NetMsg_GUILD_DissolveGuild]: request('DissolveGuildReq', undefined, leaveGuild, guildChanged),
    [Net.NetMsg_GUILD_GuildExit]: request('GuildExitReq', undefined, leaveGuild, guildChanged),
    [Net.NetMsg_GUILD_UpgradeGuild]: request('UpgradeGuildReq'),
    [Net.NetMsg_GUILD_GuildRename]: request(
      'GuildRenameReq',
      ({ newName }: { newName: string }) => ({ newName }),
      (_reply, { newName }) => rename(newName),
    ),
    [Net.NetMsg_GUILD_GuildRecruit]: request('GuildRecruitReq', undefined, () =>
      GuildTmpMgr.ins().setLastRecruitTime(NetTimer.ins().getServerTime()),
    ),
    [Net.NetMsg_GUILD_GetCollectionAward]: request('GetCollectionAwardReq'),
    [Net.NetMsg_GUILD_GuildMapTaskAward]: request('GuildMapTaskAwardReq', (p: MapTask) => p),
    [Net.NetMsg_GUILD_GuildMapTaskReset]: request('GuildMapTaskResetReq', (p: MapTask) => p),
    [Net.NetMsg_GUILD_GuildMapTaskComplete]: request('GuildMapTaskCompleteReq', (p: MapTask) => p),
  };
  /**
   * Being kicked off or losing the guild runs the same leaveGuild as the role's own exit, but adds
   * a tip. For the first guild info the order matters: the id is stored, and the requests under
   * after depend on it. A new title raises no shop events, because the shops go by the guild's
   * level. Pushes without a function change no state here.
   */
  static override pushes = {
    [Net.NetMsg_GUILD_onGuildDataChangeNty]: push('GuildDataChangeNty', onGuildDataChangeNty, guildChanged),
    [Net.NetMsg_GUILD_onRefuseGuildApplicantNty]: push('RefuseGuildApplicantNty'),
    [Net.NetMsg_GUILD_onKickedOffGuildNty]: push('KickedOffGuildNty', removed('guild_kicked_off'), guildChanged),
    [Net.NetMsg_GUILD_onAppointMemberNty]: push('AppointMemberNty', ({ title }) => GuildTmpMgr.ins().setSelfMemberTitle(title), [
      [DotEvent_GuildInfo],
      [DotEvent_GuildList79],
    ]),
    [Net.NetMsg_GUILD_onDissolveGuildNty]: push('DissolveGuildNty', removed('guild_dissolved'), guildChanged),
    [Net.NetMsg_GUILD_GuildJoinTipsNty]: push('GuildJoinTipsNty'),
    [Net.NetMsg_GUILD_onGuildAttrNty]: push('GuildAttrNty', onGuildAttrNty, guildChanged),
    [Net.NetMsg_GUILD_onGuildInitInfoNty]: push('GuildInitInfoNty', ({ guildId, guildName }) => GuildMgr.ins().initInitInfo(guildId, guildName), {
      after: askForGuildBadges,
      dots: guildChanged,
    }),
    [Net.NetMsg_GUILD_onGuildMapTaskNty]: push('GuildMapTaskNty', (record) => GuildMapTaskMgr.ins().init(record)),
  };
}

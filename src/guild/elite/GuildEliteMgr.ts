import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { Selection } from '../../common/lists/Selection';
import { sameId } from '../../engine/ids';
import { Activity_GuildElite } from '../../ids/activities';
import { FightType_GuildElite } from '../../ids/fightTypes';
import type { Messages } from '../../ids/messages';
import { NetMsg_GUILD_GuildEliteMemDetail } from '../../ids/netMessages';
import { Scene_GuildElite } from '../../ids/scenes';
import { singlePerLogin } from '../../platform/single';
import { intoScene } from '../../task/play/playActivities';
import { GuildMgr } from '../GuildMgr';
import { GuildTmpMgr } from '../GuildTmpMgr';
import { Look_Battles, Look_Members, State_Ended, State_Enroll, State_Final, State_Opening } from './eliteStates';

type Look = Messages['GuildEliteLookBattleNty'];
export type EliteMember = Look['members'][number];
export type EliteBattle = Messages['GuildEliteBattle'];
type Rank = Messages['GuildEliteInfoNty']['ranks'][number];

/** Stored battles of the contest are asked for, and come back, as this type. */
export const FightType_GuildEliteWatched = Activity_GuildElite;
export const WATCHED_FIGHTS: readonly number[] = [FightType_GuildElite, FightType_GuildEliteWatched];

/** The contest of the guilds' elites, as the server last told it. */
export class GuildEliteMgr {
  static ins = singlePerLogin(() => new GuildEliteMgr());
  private info = SN.PBMSG('GuildEliteInfoNty');
  private own = SN.PBMSG('GuildElitePersonalInfoNty');
  private appointment = SN.PBMSG('GuildEliteLookBattleNty');
  private battles: readonly EliteBattle[] = [];
  private end: Messages['GuildEliteEndNty'] | null = null;
  private readonly selected = new Selection();
  /** How a battle is watched: as it happens, or as it was recorded. */
  private watching = { live: false, report: false, startTick: 0 };

  initInfo(info: Messages['GuildEliteInfoNty']): void {
    this.info = info;
  }
  /** The state of the contest, one of `State_...`, 0 between the contests; the next value is the server time of the next state, 0 for none. */
  getState = (): number => this.info.state;
  getNextStateTick = (): number => this.info.nextStateTick;
  isOpen(): boolean {
    return this.getState() >= State_Opening && this.getState() <= State_Final;
  }
  /** The contest was fought already this week. */
  isOpenTwoDays = (): boolean => this.info.isOpenTwoDays;
  /** The shop is open after each contest, until the next one is announced. */
  isShopOpen(): boolean {
    return this.getState() === State_Ended;
  }
  /** The guild that holds a place, from 1. */
  getGuildRankInfo = (place: number): Rank | undefined => this.info.ranks.find(({ rank }) => rank === place);

  initPersonalInfo(own: Messages['GuildElitePersonalInfoNty']): void {
    this.own = own;
  }
  isEnroll = (): boolean => this.own.isEnroll;
  hasAppointMember = (): boolean => this.own.hasAppointMember;
  /** The guild can still be enrolled, and the role is one of its officers, who alone may do so. */
  canEnroll(): boolean {
    return this.getState() === State_Enroll && !this.isEnroll() && this.hasAppointMember() && GuildTmpMgr.ins().isOfficer();
  }
  /** The role's post in the elite; the next value is the team that it cheered. 0 for none. */
  getMemberType = (): number => this.own.memberType;
  getCheerType = (): number => this.own.cheerType;
  /** Whom the own guild meets next; the id is 0 for nobody. */
  getNextGuildId = (): number => this.own.nextGuildId;
  getNextGuildName = (): string => this.own.nextGuildName;
  isEnterFinal = (): boolean => this.own.isEnterFinal;

  initLook(look: Look): void {
    if (look.lookType === Look_Battles) this.battles = look.battles;
    else if (this.isOwnAppointment(look)) this.appointment = look;
  }
  /** The push tells what the own guild has appointed, and not somebody else's members. */
  isOwnAppointment({ lookType, guildId }: Pick<Look, 'lookType' | 'guildId'>): boolean {
    return lookType === Look_Members && sameId(guildId, GuildMgr.ins().getGuildId());
  }
  /** Asks for the members; push 30515 answers. */
  reqMemberInfo(): void {
    this.look(Look_Members);
  }
  /** Asks for the members after a new log-in: the marks on the contest's map and its result go by them. */
  reqUnknownMembers(): void {
    if (this.hasAppointMember() && !this.members.length) this.reqMemberInfo();
  }
  reqBattles(): void {
    this.look(Look_Battles);
  }
  private look(lookType: number): void {
    const guildId = GuildMgr.ins().getGuildId();
    if (GuildMgr.ins().hasGuild()) NetMsgHdlr.ins().requestMsg(NetMsg_GUILD_GuildEliteMemDetail, { lookType, guildId });
  }
  /** The members of the elite; nobody, once the role has left that guild. */
  private get members(): readonly EliteMember[] {
    return this.isOwnAppointment(this.appointment) ? this.appointment.members : [];
  }
  getInfoByMemberType(type: number): EliteMember[] {
    return this.members.filter(({ memberType }) => memberType === type);
  }
  /** The post of a role in the guild's elite, 0 for none. */
  getAppointType(roleId: number): number {
    return this.members.find((member) => sameId(member.roleId, roleId))?.memberType ?? 0;
  }
  isAppoint(roleId: number): boolean {
    return this.getAppointType(roleId) > 0;
  }
  isAppointInOther(roleId: number, type: number): boolean {
    return this.isAppoint(roleId) && this.getAppointType(roleId) !== type;
  }
  /** The battles of this round. */
  getBattles(): readonly EliteBattle[] {
    return this.battles;
  }

  // the roles that are ticked in the list of members
  initMemberSelIds(ids: readonly number[]): void {
    this.selected.reset();
    for (const id of ids) this.selected.add(id);
  }
  getMemberSelIds = (): number[] => this.selected.ids;
  addMemberSelId = (roleId: number): void => this.selected.add(roleId);
  delMemberSelId = (roleId: number): void => this.selected.del(roleId);
  isInMemberSelIds = (roleId: number): boolean => this.selected.has(roleId);
  getSelCount = (): number => this.selected.size;

  enterScene(): void {
    intoScene(Scene_GuildElite)();
  }

  setViewBarrage(on: boolean, startTick = 0): void {
    this.watching.live = on;
    this.watching.startTick = startTick;
  }
  setViewReport(on: boolean): void {
    this.watching.report = on;
  }
  /** A fight of that type is watched as it happens. */
  isInViewBarrage(fightType: number): boolean {
    return this.watching.live && WATCHED_FIGHTS.includes(fightType);
  }
  isInViewReport(): boolean {
    return this.watching.report;
  }
  /** Server time in seconds. */
  getBattleStartTime = (): number => this.watching.startTick;
  /** Ends the watching; false when nothing was watched. */
  endWatching(): boolean {
    const { live, report } = this.watching;
    this.watching = { live: false, report: false, startTick: 0 };
    return live || report;
  }

  initEnd(end: Messages['GuildEliteEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getEndNty(): Messages['GuildEliteEndNty'] | null {
    return this.end;
  }
  clearEndNty(): void {
    this.end = null;
  }
}

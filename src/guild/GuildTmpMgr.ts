/*
 * Holds one guild's base info, members, settings and applicants in a single record that starts out
 * blank and is replaced as a whole by clear. initGuildInfo fills the main part and
 * initApplications the applicants, so the two can be known independently. Getters fall back to
 * neutral values while a part is missing, and setters for base info and settings then do nothing.
 * Callers that must tell "not loaded" from "empty" ask the isValid methods first.
 */
import { SN } from '../boot/SN';
import { sameId } from '../engine/ids';
import type { Messages } from '../ids/messages';
import { singleState } from '../platform/single';
import { withProps } from '../platform/withProps';
import { RoleMgr } from '../role/RoleMgr';

/**
 * The numbers are not in order of rank: the vice chairman's 3 is above the chairman's 2. Compare
 * with the constants, not by size, to find the higher post.
 */
export const GuildTitle_Normal = 1;
export const GuildTitle_Chairman = 2;
export const GuildTitle_ViceChairman = 3;

type GuildInfo = Messages['GetGuildInfoRes'];
export type GuildBaseInfo = NonNullable<GuildInfo['baseInfo']>;
export type GuildMember = GuildInfo['members'][number];
export type GuildApplicant = Messages['GuildApplicantInfo'];

/**
 * A function and not a constant, so that each clear gets fresh arrays and no member or applicant
 * survives from the former record.
 */
const unknown = () => ({
  baseInfo: undefined as GuildBaseInfo | undefined,
  members: [] as GuildMember[],
  hasMembers: false,
  setting: null as GuildInfo['setting'],
  /** Server seconds. */
  lastRecruitTime: 0,
  applicants: [] as GuildApplicant[],
  /** The number of applicants, which can be known without their list. */
  applicantCount: 0,
});

/** The details of the role's own guild, as they were when a guild panel last asked for them. */
export class GuildTmpMgr {
  static ins = singleState(() => new GuildTmpMgr());
  private guild = unknown();

  clear(): void {
    this.guild = unknown();
  }
  /**
   * Copies the array so that removeMember cannot shorten the caller's list, but the member objects
   * stay shared with it. The applicants are not named here and so are left as they were.
   */
  initGuildInfo(baseInfo: GuildBaseInfo, members: GuildMember[], setting: GuildInfo['setting'], lastRecruitTime: number): void {
    withProps(this.guild, { baseInfo, members: [...members], hasMembers: true, setting, lastRecruitTime });
  }
  isBaseInfoValid = (): boolean => !!this.guild.baseInfo;
  /**
   * Needs its own flag, because an empty member array looks the same before loading as after a
   * reply without members.
   */
  isMembersValid = (): boolean => this.guild.hasMembers;
  isSettingValid = (): boolean => !!this.guild.setting;

  initApplications(list: GuildApplicant[]): void {
    this.guild.applicants = [...list];
    this.guild.applicantCount = list.length;
  }
  getAllApplications(): readonly GuildApplicant[] {
    return this.guild.applicants;
  }
  /** Drops an application that was accepted or refused. */
  removeApplication(roleId: number): void {
    // Going through initApplications keeps list and count in step: with three applicants loaded,
    // removing one leaves two in both. The filter makes a new array, so a list handed out earlier
    // does not change.
    this.initApplications(this.guild.applicants.filter((one) => !sameId(one.roleId, roleId)));
  }
  /**
   * Sets the number alone, for when only the count is known; the next initApplications overwrites
   * it with the length of its list.
   */
  setApplicantCount(count: number): void {
    this.guild.applicantCount = count;
  }
  getApplicantCount(): number {
    return this.guild.applicantCount;
  }

  getGuildId = (): number => this.guild.baseInfo?.guildId ?? 0;
  getGuildName = (): string => this.guild.baseInfo?.name ?? '';
  /** The guild's level; 1 until the guild is known. */
  getGuildLv = (): number => this.guild.baseInfo?.lv ?? 1;
  getGuildFund = (): number => this.guild.baseInfo?.guildFund ?? 0;
  getGuildChairmanId = (): number => this.guild.baseInfo?.chairmanId ?? 0;
  getGuildChairmanName = (): string => this.guild.baseInfo?.chairmanName ?? '';
  /** The notice as it was written; empty without one. */
  getOwnNotice = (): string => this.guild.baseInfo?.notice ?? '';
  /**
   * Uses || and not ??, so an empty notice gives way to the default text as well as a missing one.
   * An editor that needs the real text should use getOwnNotice.
   */
  getGuildNotice = (): string => this.getOwnNotice() || SN.GS('guild_def_notice');
  /**
   * Changes the stored object itself, and only once it exists: a name set before initGuildInfo is
   * dropped, not remembered.
   */
  private setBase(fields: Partial<GuildBaseInfo>): void {
    if (this.guild.baseInfo) withProps(this.guild.baseInfo, fields);
  }
  setGuildId = (guildId: number): void => this.setBase({ guildId });
  setGuildName = (name: string): void => this.setBase({ name });
  setGuildLv = (lv: number): void => this.setBase({ lv });
  setGuildFund = (guildFund: number): void => this.setBase({ guildFund });
  setGuildNotice = (notice: string): void => this.setBase({ notice });
  setGuildChairmanId = (chairmanId: number): void => this.setBase({ chairmanId });
  setGuildChairmanName = (chairmanName: string): void => this.setBase({ chairmanName });

  /**
   * Returns the live array, so a later removeMember shows in a list that the caller still holds.
   */
  getAllMembers(): readonly GuildMember[] {
    return this.guild.members;
  }
  getMemberCount(): number {
    return this.guild.members.length;
  }
  getViceChairmanCnt(): number {
    return this.guild.members.filter(({ title }) => title === GuildTitle_ViceChairman).length;
  }
  getMember(roleId: number): GuildMember | undefined {
    return this.guild.members.find((member) => sameId(member.roleId, roleId));
  }
  removeMember(roleId: number): void {
    // The lookup comes first because indexOf gives -1 for a missing member, and splice(-1, 1)
    // would remove the last one.
    const member = this.getMember(roleId);
    if (member) this.guild.members.splice(this.guild.members.indexOf(member), 1);
  }
  setMemberTitle(roleId: number, title: number): void {
    const member = this.getMember(roleId);
    if (member) member.title = title;
  }
  getSelfMember(): GuildMember | undefined {
    return this.getMember(RoleMgr.ins().getRoleId());
  }
  /** The role's post; 0 when it is not among the members. */
  getSelfMemberTitle(): number {
    return this.getSelfMember()?.title ?? 0;
  }
  setSelfMemberTitle(title: number): void {
    this.setMemberTitle(RoleMgr.ins().getRoleId(), title);
  }
  getSelfMemberContribute(): number {
    return this.getSelfMember()?.contribute ?? 0;
  }
  /** The role is chairman or vice chairman. */
  isOfficer(): boolean {
    // Works because 0 means no member and 1 an ordinary one, while 2 and 3 both pass. A further
    // post numbered above 1 would count as an officer too.
    return this.getSelfMemberTitle() > GuildTitle_Normal;
  }

  isSettingAutoEnter = (): boolean => this.guild.setting?.autoEnter ?? false;
  getSettingRoleMinFc = (): number => this.guild.setting?.roleMinFc ?? 0;
  setSettingAutoEnter(autoEnter: boolean): void {
    // Writes into the setting object received by initGuildInfo, which is not copied there.
    if (this.guild.setting) this.guild.setting.autoEnter = autoEnter;
  }
  setSettingRoleMinFc(roleMinFc: number): void {
    if (this.guild.setting) this.guild.setting.roleMinFc = roleMinFc;
  }
  getLastRecruitTime(): number {
    return this.guild.lastRecruitTime;
  }
  setLastRecruitTime(seconds: number): void {
    this.guild.lastRecruitTime = seconds;
  }
}

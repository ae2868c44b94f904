import { SN } from '../../../boot/SN';
import { sameId } from '../../../engine/ids';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import type { ZQZDMacthType } from './ZQZDMacthType';

export type StrongestTeamRecord = Messages['StrongestTeamRecord'];
export type StrongestTeamMemberRecord = Messages['StrongestTeamMemberRecord'];
export type StrongestTeamBriefRecord = Messages['StrongestTeamBriefRecord'];
export type StrongestTeamApplicantRecord = Messages['StrongestTeamApplicantRecord'];
export type StrongestTeamWinnerRecord = Messages['StrongestTeamWinnerRecord'];
export type StrongestTeamRankRecord = Messages['StrongestTeamRankRecord'];
export type StrongestTeamOpponentRecord = Messages['StrongestTeamOpponentInfoNty'];

const fresh = () => ({
  event: SN.PBMSG('StrongestTeamInfoNty'),
  match: SN.PBMSG('StrongestTeamMatchStateNty'),
  own: SN.PBMSG('StrongestTeamPersonalInfoNty'),
  team: SN.PBMSG('StrongestTeamRecord'),
  applicants: [] as readonly StrongestTeamApplicantRecord[],
  fightTeamId: 0,
  teams: [] as readonly StrongestTeamBriefRecord[],
  winners: [] as readonly StrongestTeamWinnerRecord[],
});

/** The strongest teams: three players who stay together and fight other teams of their kind, as the server last told it. */
export class StrongestTeamMgr {
  /** Members of a full team. */
  static readonly MAX_MEMBERS = 3;
  static ins = singleState(() => new StrongestTeamMgr());
  private told = fresh();
  clear(): void {
    this.told = fresh();
  }

  initInfo(event: Messages['StrongestTeamInfoNty']): void {
    this.told.event = event;
  }
  isOpen = (): boolean => this.told.event.isOpen;
  isEntranceOpen = (): boolean => this.told.event.isEntranceOpen;
  /** Server time at which the event ends. */
  getEndTick = (): number => this.told.event.closeTime;
  getSeasonStartTime = (): number => this.told.event.seasonStartTime;

  /** A push that names a team without its record leaves the record as it is. */
  initPersonalInfo(own: Messages['StrongestTeamPersonalInfoNty']): void {
    this.told.own = own;
    if (own.team || !own.teamId) this.setSelfTeamInfo(own.team);
    if (!own.teamId) this.clearStApplicantInfo();
  }
  /** The own team, 0 for none. */
  getSTeamId = (): number => this.told.own.teamId;
  isHasSTeam = (): boolean => this.getSTeamId() !== 0;
  /** The grade that the team reached last season, 0 for none. */
  getLastSeasonDanId = (): number => this.told.own.lastSeasonDan;
  getIsShowDan = (): boolean => this.told.own.isShowDan;

  setSelfTeamInfo(team: StrongestTeamRecord | null): void {
    this.told.team = team ?? SN.PBMSG('StrongestTeamRecord');
  }
  /** An empty record for who has no team. */
  getSelfTeamInfo = (): StrongestTeamRecord => this.told.team;
  isLeader(): boolean {
    const { chairmanId } = this.told.team;
    return !!chairmanId && sameId(chairmanId, RoleMgr.ins().getRoleId());
  }

  setStApplicantInfo(applicants: readonly StrongestTeamApplicantRecord[]): void {
    this.told.applicants = applicants;
  }
  getStApplicantInfo = (): readonly StrongestTeamApplicantRecord[] => this.told.applicants;
  clearStApplicantInfoByRoleId(roleId: number): void {
    this.told.applicants = this.told.applicants.filter((one) => one.roleId !== roleId);
  }
  clearStApplicantInfo(): void {
    this.told.applicants = [];
  }

  setFightTeamId(teamId: number): void {
    this.told.fightTeamId = teamId;
  }
  /** The team in which the members fight while the event runs, 0 for none. */
  getFightTeamId = (): number => this.told.fightTeamId;
  isHasTeam = (): boolean => this.getFightTeamId() !== 0;

  setAllSTeam(teams: readonly StrongestTeamBriefRecord[]): void {
    this.told.teams = teams;
  }
  /** The teams that can be joined. */
  getAllSTeam = (): readonly StrongestTeamBriefRecord[] => this.told.teams;
  setOnceMarsInfo(winners: readonly StrongestTeamWinnerRecord[]): void {
    this.told.winners = winners;
  }
  /** The champions of former seasons. */
  getOnceMarsInfo = (): readonly StrongestTeamWinnerRecord[] => this.told.winners;

  initMatchState(match: Messages['StrongestTeamMatchStateNty']): void {
    this.told.match = match;
  }
  getVsStatus = (): ZQZDMacthType => this.told.match.state;
  /** Server times: the search began; the next one begins by itself. */
  getVsStatusTick = (): number => this.told.match.matchTick;
  getAutoMatchTick = (): number => this.told.match.autoMatchTick;
}

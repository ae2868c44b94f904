import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { RoleMgr } from '../../role/RoleMgr';
import { TeamFubenUtil } from './TeamFubenUtil';

type OwnTeam = Messages['TeamMemberInfoNty'];
type Member = Messages['TeamMemberInfo'];

const noTeam = (): OwnTeam => ({ fightType: 0, teamId: 0, fubenId: 0, needFc: 0, infos: [] });
const nothing = () => ({ progress: undefined as Messages['TeamfubenInfoNty'] | undefined, brief: [] as Messages['TeamBriefInfo'][] });
interface AutoStart {
  on: boolean;
  /** Seconds until the fight starts. */
  tick: number;
}

/** The teams of one fight type: the role's own, and those that it may join. */
export class TeamFubenBaseMgr {
  /** Seconds between two attempts to join a team. */
  static readonly AUTO_JOIN_TICK = 30;
  /** Seconds until a team starts by itself. */
  static readonly AUTO_START_TICK = 10;
  /** The own team, as it was last pushed. */
  protected team = noTeam();
  private lists = nothing();
  /** The teams of each stage that was asked for. */
  private detailed = new Map<number, Messages['TeamDetailedInfo'][]>();
  private readonly autoStart = newAutoStart();
  private readonly autoFullStart = newAutoStart();
  private hasReqStart = false;

  constructor(readonly fightType: number) {}

  clear(): void {
    this.setOwnTeam(noTeam());
    this.lists = nothing();
    this.detailed.clear();
    this.setAutoStartFlag(false);
    this.setAutoFullMemStartFlag(false);
  }

  setOwnTeam(team: OwnTeam): void {
    if (team.teamId !== this.team.teamId) this.resetHasReqStartFlag();
    this.team = team;
  }
  isInTeam(): boolean {
    return this.team.infos.length > 0;
  }
  isSelfTeamLeader(): boolean {
    return this.team.infos.some(({ id, leader }) => leader && sameId(id, RoleMgr.ins().getRoleId()));
  }
  /** The own team, 0 for none. */
  getCurTeamId(): number {
    return this.team.teamId;
  }
  isMyTeam(teamId: number): boolean {
    return this.isInTeam() && teamId === this.getCurTeamId();
  }
  getCurFubenId(): number {
    return this.team.fubenId;
  }
  /** The fighting capacity that the own team asks of applicants. */
  getNeedFc(): number {
    return this.team.needFc;
  }
  /** The members, the leader first. */
  getTeamMemberInfos(): readonly Member[] {
    return this.team.infos;
  }
  getTeamMemberInfoByIndex(index: number): Member | undefined {
    return this.team.infos[index];
  }
  getTeamMemberIds(): number[] {
    return this.team.infos.map(({ id }) => id);
  }
  getTeamMemberCnt(): number {
    return this.team.infos.length;
  }
  isFullMemCnt(): boolean {
    return this.getTeamMemberCnt() === TeamFubenUtil.TEAM_MEM_MAX_CNT;
  }
  /** Forgets the team when the event's map is left. */
  clearTeamMemberInfo(): void {
    this.setOwnTeam(noTeam());
  }

  setTeamBriefInfos(infos: Messages['TeamBriefInfo'][]): void {
    this.lists.brief = infos;
  }
  getTeamBriefInfos(): readonly Messages['TeamBriefInfo'][] {
    return this.lists.brief;
  }
  getTeamBriefInfosByFubenId(fubenId: number): Messages['TeamBriefInfo'][] {
    return this.lists.brief.filter((team) => team.fubenId === fubenId);
  }
  setTeamDetailedInfos(fubenId: number, infos: Messages['TeamDetailedInfo'][]): void {
    this.detailed.set(fubenId, infos);
  }
  /** The teams of a stage; -1 stands for every stage. */
  getTeamDetailedInfosByFubenId(fubenId: number): readonly Messages['TeamDetailedInfo'][] {
    return this.detailed.get(fubenId) ?? [];
  }

  setProgress(progress: Messages['TeamfubenInfoNty']): void {
    this.lists.progress = progress;
  }
  /** Wins of today that still bring a reward; it may fall below 0. */
  getCurrentAvaiableCount(): number {
    return this.lists.progress?.currentAvaiableCount ?? 0;
  }
  getAssistCnt(): number {
    return this.lists.progress?.assistCnt ?? 0;
  }
  hasPassFuben(fubenId: number): boolean {
    return !!this.lists.progress?.passFubenIds.includes(fubenId);
  }

  getAutoStartFlag(): boolean {
    return this.autoStart.on;
  }
  setAutoStartFlag(on: boolean): void {
    switchTo(this.autoStart, on);
  }
  getAutoStartTick(): number {
    return this.autoStart.tick;
  }
  getAutoFullMemStartFlag(): boolean {
    return this.autoFullStart.on;
  }
  setAutoFullMemStartFlag(on: boolean): void {
    switchTo(this.autoFullStart, on);
  }
  getAutoFullMemStartTick(): number {
    return this.autoFullStart.tick;
  }
  /** The next fight is counted down anew. */
  resetHasReqStartFlag(): void {
    this.hasReqStart = false;
    for (const clock of [this.autoStart, this.autoFullStart]) clock.tick = TeamFubenBaseMgr.AUTO_START_TICK;
  }

  update_1s(dt: number): void {
    if (!this.isSelfTeamLeader()) return;
    this.countDown(this.autoStart, dt, true);
    this.countDown(this.autoFullStart, dt, this.isFullMemCnt());
  }
  private countDown(clock: AutoStart, dt: number, ready: boolean): void {
    clock.tick = clock.on && ready ? Math.max(clock.tick - dt, 0) : TeamFubenBaseMgr.AUTO_START_TICK;
  }
  /** The time until the start has run out. */
  isStartDue(): boolean {
    return !this.hasReqStart && (this.autoStart.tick === 0 || this.autoFullStart.tick === 0);
  }
  /** True once for a team, until its panel opens again: the leader may ask for the fight. */
  takeStart(): boolean {
    if (this.hasReqStart || !this.isSelfTeamLeader()) return false;
    return (this.hasReqStart = true);
  }
  /** The start was refused, so the next one is left to the player. */
  startRefused(): void {
    this.resetHasReqStartFlag();
    this.setAutoStartFlag(false);
    this.setAutoFullMemStartFlag(false);
  }
}

function newAutoStart(): AutoStart {
  return { on: false, tick: TeamFubenBaseMgr.AUTO_START_TICK };
}
function switchTo(clock: AutoStart, on: boolean): void {
  clock.on = on;
  clock.tick = TeamFubenBaseMgr.AUTO_START_TICK;
}

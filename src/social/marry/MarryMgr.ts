import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

export type ProposalTarInfo = Messages['ProposalTarInfo'];
export type ProposalInfo = Messages['ProposalInfo'];
export type RecvFlowerLog = Messages['RecvFlowerLog'];
export type HouseUpLog = Messages['HouseUpLogNty'];

const fresh = () => ({
  info: SN.PBMSG('MarryInfoNty'),
  targets: [] as ProposalTarInfo[],
  proposals: [] as ProposalInfo[],
  flowers: [] as RecvFlowerLog[],
  cards: 0,
  houseLog: SN.PBMSG('HouseUpLogNty'),
});

/** The player's marriage, and who would like one, as the server last told them. */
export class MarryMgr {
  static ins = singleState(() => new MarryMgr());
  private told = fresh();
  clear(): void {
    this.told = fresh();
  }
  /** Called each frame. */
  update(_dt: number): void {}

  initInfo(info: Messages['MarryInfoNty']): void {
    this.told.info = info;
  }
  hasMate = (): boolean => !!this.told.info.mateId;
  getMateId = (): number => this.told.info.mateId;
  getMateName = (): string => this.told.info.mateName;
  isMate(roleId: number): boolean {
    return this.hasMate() && sameId(roleId, this.getMateId());
  }
  /** The role's place in the couple: 1 on the left, 2 on the right. */
  getMarrySelfPos = (): number => this.told.info.selfPos;
  /** Server seconds. */
  getMarryTime = (): number => this.told.info.marryTime;
  /** The kind of this marriage, and the highest that the couple has reached, by which buff and house go. */
  getMarryId = (): number => this.told.info.marryId;
  getMaxMarryId = (): number => this.told.info.maxMarryId;
  /** How often the role may still marry. */
  getMarryRemainder = (): number => this.told.info.marryRemainder;
  getHouseLv = (): number => this.told.info.houseLv;
  getHouseExp = (): number => this.told.info.houseExp;

  /** Stores the roles that the player may ask. */
  initProposalTarInfos(infos: ProposalTarInfo[]): void {
    this.told.targets = infos;
  }
  getProposalTarInfos = (): readonly ProposalTarInfo[] => this.told.targets;

  /** Stores who has asked the role, and what flowers came, the oldest first. */
  initProposalInfos(infos: ProposalInfo[]): void {
    this.told.proposals = infos;
  }
  getProposalInfoCnt = (): number => this.told.proposals.length;
  get1stProposalInfo = (): ProposalInfo | undefined => this.told.proposals[0];
  initRecvFlowerLogs(logs: RecvFlowerLog[]): void {
    this.told.flowers = logs;
  }
  getRecvFlowerLogCnt = (): number => this.told.flowers.length;
  get1stRecvFlowerLog = (): RecvFlowerLog | undefined => this.told.flowers[0];

  /** Invitations to the wedding of several servers. */
  initMarryCardCnt(count: number): void {
    this.told.cards = count;
  }
  getMarryCardCnt = (): number => this.told.cards;

  /** Stores what the spouse's work on the house has brought the role: when, and the experience that waits to be drawn. */
  initHouseUpLog(log: HouseUpLog): void {
    this.told.houseLog = log;
  }
  getHouseUpLogTimestamps = (): readonly number[] => this.told.houseLog.timestamps;
  getHouseUpLogTotalExp = (): number => this.told.houseLog.totalExp;
}

import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { keepStaticsOfRole, singlePerLogin, singlePerRole } from '../../platform/single';
import { withProps } from '../../platform/withProps';

type Fisher = Messages['FishingScoreNty']['ranks'][number];
/** The `type` of a push about roles in the fishery: this one tells who fishes now, the others tell scores. */
const FISHING = 1;

type Log = Messages['FishingLogNty']['logs'][number];
type Score = Messages['SyncFishingScoreRankNty']['ranks'][number];
interface Room {
  /** The number of the layer, from 1. */
  layer: number;
  /** How many roles are in the layer. */
  curCount: number;
}

const seenLogs = singlePerRole(() => ({ count: 0 }));

/** The cross-server fishery, as the server last told it. */
export class KuafuFisheryMgr {
  static ins = singlePerLogin(() => new KuafuFisheryMgr());
  private info = SN.PBMSG('FishingInfoNty');
  private fishers: Fisher[] = [];
  private fishKing = SN.PBMSG('FishKingInfoNty');
  private ended = false;
  private logs: readonly Log[] = [];
  private fishKingRank = SN.PBMSG('LookFishingScoreRankNty');
  private syncedRank: readonly Score[] = [];
  private roleFc = 0;
  private roleFishList: readonly number[] = [];
  private rooms: readonly Room[] = [];
  /** The panel of the fish king challenges it by itself. */
  static isAutoChallenge = false;

  /** All of its countdowns go by the server's clock. */
  update_1s(_dt: number): void {}

  initKFFisheryInfo(info: Messages['FishingInfoNty']): void {
    this.info = info;
  }
  isOpen = (): boolean => this.info.isOpen;
  /** Server time. */
  getCloseTime = (): number => this.info.closeTime;
  getIsFishing = (): boolean => this.info.isFishing;
  /** Server time at which the role threw its line. */
  getStartTick = (): number => this.info.startTick;

  initKFFisheryScoreInfo(fishers: readonly Fisher[]): void {
    this.fishers = fishers.map((one) => ({ ...one }));
  }
  setKFFisheryScoreInfo({ type, ranks }: Messages['FishingScoreChangeNty']): void {
    for (const change of ranks) {
      const known = this.fishers.find((one) => sameId(one.roleId, change.roleId));
      if (known) withProps(known, type === FISHING ? { isFish: change.isFish } : change);
      else if (type !== FISHING) this.fishers.push({ ...change });
    }
  }
  /** The scores of everybody in the room. */
  getKFFisheryScoreInfo = (): readonly Fisher[] => this.fishers;
  getOtherIsFishing = (roleId: number): boolean => this.fishers.some((one) => one.isFish && sameId(one.roleId, roleId));

  initFishKingInfo(fishKing: Messages['FishKingInfoNty']): void {
    this.fishKing = fishKing;
  }
  getBossId = (): number => this.fishKing.bossId;
  getBossHp = (): number => this.fishKing.hp;

  initKFFisheryRankInfo(ranking: Messages['LookFishingScoreRankNty']): void {
    this.fishKingRank = ranking;
  }
  /** The ranking of who has hurt the fish king most. */
  getKFFisheryRankInfo = (): readonly Score[] => this.fishKingRank.ranks;
  /** The role's own place there, 0 for none. */
  getSelfRank = (): number => this.fishKingRank.selfRank;
  getSelfScore = (): number => this.fishKingRank.selfScore;
  initSyncFishingRankInfo(ranks: readonly Score[]): void {
    this.syncedRank = ranks;
  }
  /** The best fishers of the event. */
  getSyncFishingRankInfo = (): readonly Score[] => this.syncedRank;

  initKFFisheryLogInfo({ logs }: Messages['FishingLogNty']): void {
    this.logs = logs;
  }
  /** The log of who has robbed the role, or was robbed. */
  getKFFisheryLogInfo = (): readonly Log[] => this.logs;
  /** How many lines of the log the player has seen, which puts the badge out. */
  getLogsCount = (): number => seenLogs().count;
  setLogsCount(count: number): void {
    seenLogs().count = count;
  }

  initRoleFc(fighting: number): void {
    this.roleFc = fighting;
  }
  initRoleFishList(fishList: readonly number[]): void {
    this.roleFishList = fishList;
  }
  /** The fisher that the player looked at: its fighting capacity, and the items in its creel. */
  getRoleFc = (): number => this.roleFc;
  getRoleFishList = (): readonly number[] => this.roleFishList;

  initMapLayerInfo(rooms: readonly Room[]): void {
    this.rooms = rooms;
  }
  getMapLayerInfo = (): readonly Room[] => this.rooms;

  initKuafuFisheryEndNty(ended: boolean): void {
    this.ended = ended;
  }
  /** The event has ended, until the HUD has told. */
  getKuafuFisheryEndNty = (): boolean => this.ended;
  clearKuafuFisheryEndNty(): void {
    this.ended = false;
  }
}
keepStaticsOfRole(KuafuFisheryMgr);

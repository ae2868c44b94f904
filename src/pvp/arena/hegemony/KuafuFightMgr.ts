import { SN } from '../../../boot/SN';
import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { KuafuFightCfg } from './KuafuFightCfg';
import { KuafuFightUtil } from './KuafuFightUtil';

type Town = Messages['KFHegemonyTownInfoNty']['updates'][number];

/** The cross-server fight, as the server last told it. pending: its buffs */
export class KuafuFightMgr extends EventMgr<Messages['KFHegemonyEndNty']> {
  static ins = singlePerLogin(() => new KuafuFightMgr());
  private info = SN.PBMSG('KFHegemonyInfoNty');
  readonly ladder = new ScoreLadder(KuafuFightCfg.ins());
  private campRanks: readonly Messages['CommonKV1'][] = [];
  private readonly towns = new Map<number, Town>();
  private hasBecameCar = false;

  initInfo(info: Messages['KFHegemonyInfoNty']): void {
    this.info = info;
    this.setReviveCountdown(info.reviveCountdown);
  }
  isOpen = (): boolean => this.info.isOpen;
  /** Server time. */
  getCloseTime = (): number => this.info.closeTime;
  /** The town that the own camp defends. */
  getGuardId = (): number => this.info.guardId;
  /** From 1; 0 before the server has told it. */
  getCamp = (): number => this.info.camp;

  /** A push names only the towns that have changed. */
  setTownInfos(towns: readonly Town[]): void {
    for (const town of towns) this.towns.set(town.townId, town);
  }
  getTown = (town: number): Town | undefined => this.towns.get(town);
  /** The camp that holds it, 0 for none. */
  getTownCamp = (town: number): number => this.towns.get(town)?.camp ?? 0;
  /** The own camp has nothing left. */
  isAllCampTownDestroy(): boolean {
    const own = KuafuFightCfg.ins()
      .getTownIds()
      .filter((town) => KuafuFightUtil.getCampIdByTownId(town) === this.getCamp());
    return own.every((town) => this.towns.has(town) && this.towns.get(town)!.hp <= 0);
  }

  initProgress(progress: Messages['KFHegemonyScoreNty']): void {
    this.ladder.set(progress);
  }
  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;

  /** Camps with their scores, the first place first. */
  setCampRankInfos(ranks: readonly Messages['CommonKV1'][]): void {
    this.campRanks = ranks;
  }
  getCampRankIds = (): number[] => this.campRanks.map(({ ck }) => ck);
  getCampScore = (camp: number): number => this.campRanks.find(({ ck }) => ck === camp)?.cv ?? 0;

  /** The role rides a chariot there. */
  setHasBecameCar(flag: boolean): void {
    this.hasBecameCar = flag;
  }
  getHasBecameCar = (): boolean => this.hasBecameCar;

  initKuafuFightEndNty(end: Messages['KFHegemonyEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKuafuFightEndNty = (): Messages['KFHegemonyEndNty'] | null => this.end;
  clearKuafuFightEndNty(): void {
    this.end = null;
  }
}

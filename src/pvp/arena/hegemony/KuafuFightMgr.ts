import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { KuafuFightCfg } from './KuafuFightCfg';
import { KuafuFightUtil } from './KuafuFightUtil';

type Town = Messages['KFHegemonyTownInfoNty']['updates'][number];

/** The cross-server fight, as the server last told it. */
export class KuafuFightMgr extends EventMgr<Messages['KFHegemonyEndNty']> {
  static ins = singlePerLogin(() => new KuafuFightMgr());
  private open = false;
  private closeTime = 0;
  private guardId = 0;
  private camp = 0;
  readonly ladder = new ScoreLadder(KuafuFightCfg.ins());
  private campRanks: readonly Messages['CommonKV1'][] = [];
  private readonly towns = new Map<number, Town>();
  private hasBecameCar = false;
  private buffs: readonly Messages['CommonKV1'][] = [];

  isOpen = (): boolean => this.open;
  setIsOpen(isOpen: boolean): void {
    this.open = isOpen;
  }
  /** Server time. */
  getCloseTime = (): number => this.closeTime;
  setCloseTime(time: number): void {
    this.closeTime = time;
  }
  /** The town that the role defends, 0 for none. */
  getGuardId = (): number => this.guardId;
  setGuardId(town: number): void {
    this.guardId = town;
  }
  /** The role's camp, from 1; 0 before the server has told it. */
  getCamp = (): number => this.camp;
  setCamp(camp: number): void {
    this.camp = camp;
  }

  /** A push names only the towns that have changed. */
  setTownInfos(towns: readonly Town[]): void {
    for (const town of towns) this.towns.set(town.townId, town);
  }
  getTown = (town: number): Town | undefined => this.towns.get(town);
  /** The camp that holds it, 0 for none. */
  getTownCamp = (town: number): number => this.towns.get(town)?.camp ?? 0;
  /** The own camp has lost its towns: they have fallen, or others hold them. */
  isAllCampTownDestroy(): boolean {
    const own = KuafuFightCfg.ins()
      .getTownIds()
      .filter((town) => KuafuFightUtil.getCampIdByTownId(town) === this.getCamp());
    const isLost = ({ camp, hp }: Town): boolean => hp <= 0 || camp !== this.getCamp();
    return own.every((town) => this.towns.has(town) && isLost(this.towns.get(town)!));
  }

  setScore(score: number): void {
    this.ladder.score = score;
  }
  setCurAwardId(id: number): void {
    this.ladder.curAwardId = id;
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

  /** The role rides a chariot on the event's map. */
  setHasBecameCar(flag: boolean): void {
    this.hasBecameCar = flag;
  }
  getHasBecameCar = (): boolean => this.hasBecameCar;

  /** Stores the buffs of the role with their levels. */
  setBuffInfos(buffs: readonly Messages['CommonKV1'][]): void {
    this.buffs = buffs;
  }
  getBuffLv = (buffId: number): number => this.buffs.find(({ ck }) => ck === buffId)?.cv ?? 0;

  initKuafuFightEndNty(end: Messages['KFHegemonyEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKuafuFightEndNty = (): Messages['KFHegemonyEndNty'] | null => this.end;
  clearKuafuFightEndNty(): void {
    this.end = null;
  }
}

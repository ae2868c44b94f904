import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { type Looks, userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import { calcCompSkinId, Look_Skin } from '../../../growth/aux1/auxTypes';
import * as Aux from '../../../ids/auxTypes';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin, singlePerRole } from '../../../platform/single';
import type { UserInfo } from '../../../role/UserInfo';
import { FightFlag } from '../../arena/FightFlag';
import { CupMgr } from '../bracket/CupMgr';
import { stageMatches } from '../bracket/cupMatches';
import { getStateCanBetCnt } from '../bracket/cupStates';
import { KfbzUtil } from './KfbzUtil';

type Ranking = Messages['KfbzRankRewardRes'];
export type KfbzRank = Ranking['ranks'][number];

const auto = singlePerRole(() => ({ isOn: false }));
const global = (key: string): number => GlobalUtil.ins().getValue(`kfbz_maintown_role_${key}`);
const skin = (word: string): number => calcCompSkinId(Look_Skin, global(`role_${word}_id`));

/** The overlord of all servers: who has enrolled meets others in the sea battle, the best sixteen go on to the bracket, and everybody worships the winner. */
export class KfbzMgr extends CupMgr<Messages['KfbzInfoNty']> {
  static ins = singlePerLogin(() => new KfbzMgr(SN.PBMSG('KfbzInfoNty'), FightType_BattleChat));
  /** Seeks one opponent after the other; a lost line doesn't end it. */
  static get isAutoChallenge(): boolean {
    return auto().isOn;
  }
  static set isAutoChallenge(isOn: boolean) {
    auto().isOn = isOn;
  }
  private winner: UserInfo | null = null;
  private ranks: readonly KfbzRank[] = [];
  private showResult = true;
  private readonly match = new FightFlag();

  override init(info: Messages['KfbzInfoNty']): void {
    super.init({ ...info }); // the panel counts battle times up in it
  }
  initEliminationGame(games: Messages['CrossOverlordEliminationGameNty']): void {
    this.initGames(games);
    this.initMemInfos(games.memInfos);
  }

  /** The role can enrol, even if the season has gone on. */
  getIsEnrollTime = (): boolean => this.info.isEnrollTime;
  getBattleTimes = (): number => this.info.battleTimes;
  setBattleTimes(times: number): void {
    this.info.battleTimes = times;
  }
  /** Server time in seconds at which the next battle time comes. */
  getBattleRecoveryTick = (): number => this.info.battleRecoveryTick;
  setBattleRecoveryTick(tick: number): void {
    this.info.battleRecoveryTick = tick;
  }
  getBoughtBattleTimes = (): number => this.info.boughtBattleTimes;
  initAddTimes({ battleTimes, boughtBattleTimes }: Messages['KfbzAddTimesRes']): void {
    this.info = { ...this.info, battleTimes, boughtBattleTimes };
  }
  /** The role fights, or searches for an opponent. */
  isChallenge = (): boolean => this.match.isUp;
  setIsChallenge(isChallenge: boolean): void {
    this.match.set(isChallenge);
  }
  initRankInfo({ ranks }: Ranking): void {
    this.ranks = ranks;
  }
  getRankInfo = (): readonly KfbzRank[] => this.ranks;

  /** How many matches of the stage the role has bet on. */
  getBetBattleCnt(): number {
    const matches = stageMatches[getStateCanBetCnt(this.getState())] ?? [];
    return matches.filter((resultIdx) => this.getBetInfo(resultIdx)?.betType).length;
  }
  /** The HUD tells of the event: there are fights of the role's own, or those of the sixteen. */
  isKfbzTipVisible(): boolean {
    return KfbzUtil.isInEliminationGame() || (KfbzUtil.isInSeaBattleState() && this.hasEnroll());
  }

  override setViewBarrage(live: boolean): void {
    super.setViewBarrage(live);
    this.setShowResult(false);
  }
  override endWatching(): number {
    this.setShowResult(true);
    return super.endWatching();
  }
  /** A fight of that type ends with its result; a replay does not. */
  getShowResult = (fightType: number): boolean => fightType !== FightType_BattleChat || this.showResult;
  setShowResult(show: boolean): void {
    this.showResult = show;
  }

  initBzInfo(winner: UserInfo | null): void {
    this.winner = Number(winner?.id) ? winner : null;
  }
  /** The overlord, as soon as there is one. */
  getBzInfo = (): UserInfo | null => this.winner;
  /** Today's worship is still to come; for the overlord, his own like. */
  isCanMobai = (): boolean => this.info.canMobai;
  /** What the overlord's statue in the town wears. */
  getBzInfoDatas(): Looks {
    return { ...(this.winner ? userInfo2RoleSkinDatas(this.winner) : defaultLooks()), [Aux.AuxType_title]: global('title_id') };
  }
}

const defaultLooks = (): Looks => ({
  [Aux.AuxType_role]: global('role_career_id'),
  [Aux.AuxType_tiannv]: 0,
  [Aux.AuxType_fashion]: global('role_fashion_id'),
  [Aux.AuxType_mount]: skin('mount'),
  [Aux.AuxType_wing]: skin('wing'),
  [Aux.AuxType_shenbing]: skin('shenbing'),
});

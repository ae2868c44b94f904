import { NetTimer } from '../../app/NetTimer';
import { sceneMaps } from '../../app/sceneMaps';
import { SN } from '../../boot/SN';
import { isInGifts, kv2SkinDatas } from '../../common/idSets';
import type { Messages } from '../../ids/messages';
import { Scene_KuafuMarry1, Scene_KuafuMarry2 } from '../../ids/scenes';
import { singleState } from '../../platform/single';
import { KuafuMarryCfg } from './KuafuMarryCfg';

/** The phases: couples enrol and gather score, are welcomed in a procession, then the hall is open, and last comes the ceremony. */
export const Marry_Bridge = 1;
export const Marry_Welcome = 2;
export const Marry_Hall = 3;
export const Marry_Ceremony = 4;

type UserInfo = NonNullable<Messages['CrossMarryUserInfoNty']['info']>;
const noProgress = (): UserInfo => ({ submitCount: 0, surplusScore: 0, curScore: 0, maxScore: 0, tasks: [], awards: [], enrolled: false });
const fresh = () => ({
  event: SN.PBMSG('CrossMarryActInfoNty'),
  marryStartTime: 0,
  user: noProgress(),
  teamScore: 0,
  welcome: SN.PBMSG('MarrySceneInfoNty'),
  hall: SN.PBMSG('MarrySceneInfoNty'),
  sugerStateLast: 0,
  sugerDrawCount: 0,
  roleInfo: SN.PBMSG('MarryRoleInfoNty'),
  challengeTime: 0,
});

/** The wedding of several servers, as the server last told it. */
export class KuafuMarryMgr {
  static ins = singleState(() => new KuafuMarryMgr());
  private told = fresh();
  clear(): void {
    this.told = fresh();
  }

  initActInfo(event: Messages['CrossMarryActInfoNty']): void {
    this.told.event = event;
    if (event.state === Marry_Hall) this.told.marryStartTime = event.nextStateTick;
  }
  isOpen = (): boolean => this.getState() > 0 && this.told.event.closeTime > NetTimer.ins().getServerTime();
  /** `Marry_...`; 0 before the event. Only the server moves it on. */
  getState = (): number => this.told.event.state;
  /** Server times, as the next. Once the bridge is closed, no end lies ahead. */
  getSubmitEndTime = (): number => (this.getState() === Marry_Bridge ? this.told.event.nextStateTick : 0);
  /** When the procession begins; it is still to come while the bridge is open. */
  getHallStartTime(): number {
    const { state, nextStateTick } = this.told.event;
    if (state >= Marry_Hall) return 0;
    return nextStateTick + (state === Marry_Bridge ? KuafuMarryCfg.ins().getPhaseTime(Marry_Welcome) : 0);
  }
  /** When the ceremony begins; still known while it runs. */
  getMarryStartTime = (): number => this.told.marryStartTime;
  getHallCloseTime = (): number => this.told.event.closeTime;

  initUserInfo({ info, teamScore }: Messages['CrossMarryUserInfoNty']): void {
    this.told.user = info ?? noProgress();
    this.told.teamScore = teamScore;
  }
  isEnrolled = (): boolean => this.told.user.enrolled;
  /** Submissions that were paid with gold. */
  getSubmitCount = (): number => this.told.user.submitCount;
  /** Gathered and not submitted yet; the second is submitted. */
  getSurplusScore = (): number => this.told.user.surplusScore;
  getCurScore = (): number => this.told.user.curScore;
  /** The score of the couple. */
  getTotalScore = (): number => this.told.teamScore;
  /** The highest score, by which the rewards go. */
  getMaxScore = (): number => this.told.user.maxScore;
  isDrawScoreReward = (id: number): boolean => isInGifts(id, this.told.user.awards);
  canDrawScoreReward(id: number): boolean {
    return this.getMaxScore() >= (KuafuMarryCfg.ins().getScore(id) ?? Infinity) && !this.isDrawScoreReward(id);
  }
  getTaskTimes = (kind: number): number => kv2SkinDatas(this.told.user.tasks)[kind] ?? 0;
  isTaskFinish(taskId: number): boolean {
    const cfg = KuafuMarryCfg.ins();
    return this.getTaskTimes(cfg.getTaskType(taskId)) >= cfg.getTaskCondition(taskId);
  }

  initSceneInfo(scene: Messages['MarrySceneInfoNty']): void {
    if (scene.sceneId === sceneMaps[Scene_KuafuMarry1]) this.told.welcome = scene;
    if (scene.sceneId !== sceneMaps[Scene_KuafuMarry2]) return;
    this.told.sugerStateLast = this.getSugerState();
    if (scene.state !== this.getSugerState()) this.told.sugerDrawCount = 0; // each shower has its own limit
    this.told.hall = scene;
  }
  /** How grand the wedding has become on the way, and the score towards more. */
  getWelcomeState = (): number => this.told.welcome.state;
  getWelcomeExp = (): number => this.told.welcome.score;
  /** The stage of the candies that is reached, the one before the latest news, and the way to the next one. */
  getSugerState = (): number => this.told.hall.state;
  getSugerStateLast = (): number => this.told.sugerStateLast;
  getSugerExp = (): number => this.told.hall.score;
  /** Candies that the role has picked up in this shower. */
  getSugerDrawCount = (): number => this.told.sugerDrawCount;
  setSugerDrawCount(count: number): void {
    this.told.sugerDrawCount = count;
  }

  /** Stores the couple whose wedding it is. */
  setMarryRoleInfo(info: Messages['MarryRoleInfoNty']): void {
    this.told.roleInfo = info;
  }
  getMarryRoleInfo = (): Messages['MarryRoleInfoNty'] => this.told.roleInfo;
  /** When the role may fight again in the scenes of the wedding, in server time. */
  setChallengeTime(time: number): void {
    this.told.challengeTime = time;
  }
  getChallengeTime = (): number => this.told.challengeTime;
}

import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { MINUTE } from '../../common/timeUnits';
import { DotEvent_WorldBossInfo } from '../../ids/dotEvents';
import { LocalMsg_WORLDBOSS_CntRecover } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';
import { unlockedAndNext } from '../unlockedAndNext';
import { WorldBossCfg } from './WorldBossCfg';

type Nty = Messages['UniversalBossNty'];
type BriefInfo = Nty['briefBossInfos'][number];
type PersonalInfo = NonNullable<Nty['personalInfo']>;
/** Seconds: no boss waits to come back. */
const NEVER = 1_000_000;

/** The world bosses, and the challenges that the role has left for them. */
export class WorldBossMgr {
  static ins = singlePerLogin(() => new WorldBossMgr());
  private bossInfo: readonly BriefInfo[] = [];
  private personalInfo: PersonalInfo | null = null;
  private curChanglle = 0;
  private changlleBuy = 0;
  private mention: readonly number[] = [];
  private hurt = SN.PBMSG('BossHurtInfoRes');

  initBossInfo({ briefBossInfos, personalInfo }: Nty): void {
    this.bossInfo = briefBossInfos;
    if (!personalInfo) return;
    this.initBossMention(personalInfo);
    this.curChanglle = personalInfo.currentAvaiableCount;
    this.changlleBuy = personalInfo.challengeBuy;
  }
  getBossInfo = (): readonly BriefInfo[] => this.bossInfo;
  getBossInfoById = (bossId: number): BriefInfo | undefined => this.bossInfo.find((boss) => boss.bossId === bossId);
  /** The bosses that the role can fight, and the next one. */
  getDisplayBossInfo(): BriefInfo[] {
    const shown = unlockedAndNext(
      this.bossInfo.map(({ bossId }) => bossId),
      WorldBossCfg.ins().getUnlockLv,
    );
    return shown.map((bossId) => this.getBossInfoById(bossId)!);
  }
  /** Seconds until the boss comes back, 0 while it lives. */
  getReviveCountdown(bossId: number): number {
    const { hp = 0, reviveTick = 0 } = this.getBossInfoById(bossId) ?? {};
    return hp > 0 ? 0 : Math.max(reviveTick - NetTimer.ins().getServerTime(), 0);
  }
  /** Seconds until the first of the dead ones comes back. */
  getMinReviveCountdown(): number {
    const dead = this.getDisplayBossInfo().filter(({ hp, reviveTick }) => hp <= 0 && reviveTick > 0);
    return Math.min(NEVER, ...dead.map(({ reviveTick }) => reviveTick - NetTimer.ins().getServerTime()));
  }

  /** Stores the bosses of whose return the player wants to hear. */
  initBossMention(personalInfo: PersonalInfo): void {
    this.personalInfo = { ...personalInfo };
    this.mention = [...personalInfo.bossTips];
  }
  refreshBossMention(bossIds: readonly number[]): void {
    this.mention = [...bossIds];
  }
  getBossMention = (): readonly number[] => this.mention;
  getMentionState = (bossId: number): boolean => this.mention.includes(bossId);
  addBossMentionIds(bossId: number): void {
    if (!this.getMentionState(bossId)) this.mention = [...this.mention, bossId];
  }
  removeBossMentionIds(bossId: number): void {
    this.mention = this.mention.filter((id) => id !== bossId);
  }

  refreshChanglle({ buyCount, count }: Messages['BuyChallengeCountRes']): void {
    this.changlleBuy = buyCount;
    this.curChanglle = count;
  }
  getChanglleBuy = (): number => this.changlleBuy;
  /** Challenges left. */
  getCurChanglle = (): number => this.curChanglle;
  setCurChanglle(count: number): void {
    this.curChanglle = count;
  }
  /** All challenges that were ever made: the boss shop asks for them. */
  getAccumChanglleCnt = (): number => this.personalInfo?.count ?? 0;
  getPersonalInfo = (): PersonalInfo | null => this.personalInfo;
  /** Server second after which the next challenge comes back. */
  getPersonalTick = (): number => this.personalInfo?.recoveryTick ?? 0;
  setPersonalTick(tick: number): void {
    if (this.personalInfo) this.personalInfo.recoveryTick = tick;
  }
  /** The client's own estimate; the next push corrects it. */
  update_1s(_dt: number): void {
    const now = NetTimer.ins().getServerTime();
    const isFull = this.curChanglle >= GlobalUtil.ins().getValue('universal_boss_max_challenge_cout');
    if (!this.personalInfo || isFull || now <= this.getPersonalTick()) return;
    this.curChanglle++;
    this.setPersonalTick(now + MINUTE * GlobalUtil.ins().getValue('universal_boss_cnt_refresh_interval'));
    SN.DLM(LocalMsg_WORLDBOSS_CntRecover);
    DotMgr.ins().triggerDotEvent(DotEvent_WorldBossInfo);
  }

  initBossHurt(hurt: Messages['BossHurtInfoRes']): void {
    this.hurt = hurt;
  }
  /** The ranking of who has hurt the boss that the player asked about. */
  getPlayerRank = (): NonNullable<Messages['BossHurtInfoRes']['bossInfo']>['rankInfos'] => this.hurt.bossInfo?.rankInfos ?? [];
}

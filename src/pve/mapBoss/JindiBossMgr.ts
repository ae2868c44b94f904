import { SN } from '../../boot/SN';
import { EventMgr } from '../../common/event/EventMgr';
import type { Messages } from '../../ids/messages';
import { singlePerLogin } from '../../platform/single';

/** The bosses of the forbidden land, as the server last told them. */
export class JindiBossMgr extends EventMgr {
  static ins = singlePerLogin(() => new JindiBossMgr());
  private state = SN.PBMSG('JindiBossStateNty');
  private scene = SN.PBMSG('JindiBossSceneNty');
  private owner = SN.PBMSG('JindiBossOwnerNty');
  private bossTips: readonly number[] = [];
  private ownerCnt = 0;
  private ownerBuyCnt = 0;

  initBossStateInfo(state: Messages['JindiBossStateNty']): void {
    this.state = state;
  }
  /** The event runs. */
  getBossState = (): boolean => this.state.isOpen;
  /** Server second at which a dead boss comes back, 0 for a living one. */
  getReviveTick = (bossId: number): number => this.state.bossInfos.find((boss) => boss.bossId === bossId)?.reviveTick ?? 0;

  initBossSceneInfo(scene: Messages['JindiBossSceneNty']): void {
    this.scene = this.boss = scene;
  }
  /** Server time at which the map closes, 0 for none. */
  getCloseTime = (): number => this.scene.closeTime;
  /** Damage buffs that the role has bought. */
  getBuffLv = (): number => this.scene.buffLv;
  initBossHpInfo(hp: Messages['JindiBossHpInfoNty']): void {
    this.boss = hp;
  }
  getSceneBossHp = (): number => this.getBossHp();
  getSceneBossMaxHp = (): number => this.getBossMaxHp();

  initPersonalInfo({ reviveCountdown, bossTips, buyCnt, count }: Messages['JindiBossPersonalInfoNty']): void {
    this.setReviveCountdown(reviveCountdown);
    this.setBossTips(bossTips);
    this.setOwnerBuyCnt(buyCnt);
    this.setOwnerCnt(count);
  }
  /** The bosses of whose return the player wants to hear. */
  getBossTips = (): readonly number[] => this.bossTips;
  setBossTips(bossIds: readonly number[]): void {
    this.bossTips = [...bossIds];
  }
  /** How often the role may still own a boss today, and how many of these times it has bought. */
  getOwnerCnt = (): number => this.ownerCnt;
  setOwnerCnt(count: number): void {
    this.ownerCnt = count;
  }
  getOwnerBuyCnt = (): number => this.ownerBuyCnt;
  setOwnerBuyCnt(count: number): void {
    this.ownerBuyCnt = count;
  }

  initOwnerInfo(owner: Messages['JindiBossOwnerNty']): void {
    this.owner = owner;
  }
  /** The role that owns the boss now, 0 for nobody. */
  getOwnerRoleId = (): number => this.owner.roleId;
  getOwnerInfo = (): Messages['JindiBossOwnerNty'] => this.owner;
}

import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { BossMapMgr } from '../BossMapMgr';

/** The jindi boss, as the server last told it. pending: what its panels ask */
export class JindiBossMgr extends BossMapMgr {
  static ins = singleState(() => new JindiBossMgr());
  private scene = SN.PBMSG('JindiBossSceneNty');
  private hp: Messages['JindiBossHpInfoNty'] = this.scene;
  private owner = SN.PBMSG('JindiBossOwnerNty');

  clear(): void {
    this.initBossSceneInfo(SN.PBMSG('JindiBossSceneNty'));
    this.owner = SN.PBMSG('JindiBossOwnerNty');
    this.clearReviveCountdown();
    this.clearSwitches();
  }
  initBossSceneInfo(scene: Messages['JindiBossSceneNty']): void {
    this.scene = this.hp = scene;
  }
  /** Server time at which the map closes, 0 for none. */
  getCloseTime = (): number => this.scene.closeTime;
  initBossHpInfo(hp: Messages['JindiBossHpInfoNty']): void {
    this.hp = hp;
  }
  getSceneBossHp = (): number => this.hp.hp;
  getSceneBossMaxHp = (): number => Math.max(this.hp.maxHp, 1);
  getBossShieldHp = (): number => this.hp.shieldHp;
  getBossMaxShieldHp = (): number => Math.max(this.hp.maxShieldHp, 1);

  initPersonalInfo({ reviveCountdown }: Messages['JindiBossPersonalInfoNty']): void {
    this.setReviveCountdown(reviveCountdown);
  }
  initOwnerInfo(owner: Messages['JindiBossOwnerNty']): void {
    this.owner = owner;
  }
  /** The role that owns the boss now, 0 for nobody. */
  getOwnerRoleId = (): number => this.owner.roleId;
  getOwnerInfo = (): Messages['JindiBossOwnerNty'] => this.owner;
}

import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { EventMgr } from '../../common/event/EventMgr';

/** The jindi boss, as the server last told it. pending: what its panels ask */
export class JindiBossMgr extends EventMgr {
  static ins = singleState(() => new JindiBossMgr());
  private scene = SN.PBMSG('JindiBossSceneNty');
  private owner = SN.PBMSG('JindiBossOwnerNty');

  clear(): void {
    this.initBossSceneInfo(SN.PBMSG('JindiBossSceneNty'));
    this.owner = SN.PBMSG('JindiBossOwnerNty');
    this.clearReviveCountdown();
    this.clearSwitches();
  }
  initBossSceneInfo(scene: Messages['JindiBossSceneNty']): void {
    this.scene = this.boss = scene;
  }
  /** Server time at which the map closes, 0 for none. */
  getCloseTime = (): number => this.scene.closeTime;
  initBossHpInfo(hp: Messages['JindiBossHpInfoNty']): void {
    this.boss = hp;
  }
  getSceneBossHp = (): number => this.getBossHp();
  getSceneBossMaxHp = (): number => this.getBossMaxHp();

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

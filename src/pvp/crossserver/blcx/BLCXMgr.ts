import { getServerIdPart } from '../../../boot/serverIdPart';
import { SN } from '../../../boot/SN';
import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import { sameId } from '../../../engine/ids';
import { Activity_KuafuBLCX } from '../../../ids/activities';
import { Func_BLCX } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';
import { BLCXCfg } from './BLCXCfg';

/** The BLCX siege, as the server last told it. */
export class BLCXMgr extends EventMgr<Messages['BlcxEndNty']> {
  static ins = singlePerLogin(() => new BLCXMgr());
  readonly ladder = new ScoreLadder(BLCXCfg.ins());
  private own = SN.PBMSG('BlcxUserInfoNty');
  private siege = SN.PBMSG('BlcxSceneInfoNty');
  private wall = SN.PBMSG('CityWallBossHpNty');
  private gate = SN.PBMSG('PalaceBossHpNty');
  private servers: readonly Messages['CommonKV1'][] = [];
  private layer = 0;

  setCurLayer(layer: number): void {
    this.layer = layer;
  }
  /** The wall stands on the first map, the gate on the second. */
  getCurLayer = (): number => this.layer;

  initUserInfo(own: Messages['BlcxUserInfoNty']): void {
    this.noticeOpening(this.own.isOpen, own.isOpen, Activity_KuafuBLCX, Func_BLCX);
    this.own = own;
    this.setReviveCountdown(own.reviveCountdown);
  }
  isOpen = (): boolean => this.own.isOpen;
  /** The role's camp: 1 defends, 2 attacks; 0 before the server has told it. */
  getCamp = (): number => this.own.camp;
  /** Rows of "activity_passiveskill" for an attacker, of "activity_buff" for a defender. */
  getBuffInfo = (): readonly Messages['CommonKV1'][] => this.own.buffInfo;
  hasDrawReward = (): boolean => this.own.hasDrawn;

  initSceneInfo(siege: Messages['BlcxSceneInfoNty']): void {
    this.siege = siege;
  }
  /** Server times: the next assault begins, and the siege moves on to the second map; 0 for none. */
  getReadyTime = (): number => this.siege.readyTime;
  getSwitchMapTime = (): number => this.siege.switchMapTime;
  /** The player who did most in the last siege. */
  getTop1Info(): Messages['UserInfo'] | null {
    const { top1Info } = this.siege;
    return top1Info?.id ? top1Info : null;
  }
  /** The reward for the server of the first can be drawn now. */
  canDrawReward = (): boolean => this.siege.canDraw;
  isTop1OfOwnServer(): boolean {
    const top1 = this.getTop1Info();
    return !!top1 && getServerIdPart(top1.id) === getServerIdPart(RoleMgr.ins().getRoleId());
  }
  /** A reward of the last siege waits, which lights the button's badge. */
  isRewardWaiting = (): boolean => this.isTop1OfOwnServer() && this.canDrawReward() && !this.hasDrawReward();
  /** How many sieges the city has held out. */
  getDefCount = (): number => this.siege.defCount;
  /** A team that has joined the defence can't attack. */
  hasTeamJoin = (teamId: number): boolean => this.siege.joinedTeamIds.some((id) => sameId(id, teamId));

  initWall(wall: Messages['CityWallBossHpNty']): void {
    this.wall = wall;
  }
  initGate(gate: Messages['PalaceBossHpNty']): void {
    this.gate = gate;
  }
  /** The wall has fallen; before the first push it stands. */
  isWallDestroy = (): boolean => this.wall.maxHp > 0 && this.wall.hp <= 0;
  getWallHp = (): number => this.wall.hp;
  getWallMaxHp = (): number => this.wall.maxHp;
  getDoorHp = (): number => this.gate.hp;
  getDoorMaxHp = (): number => this.gate.maxHp;

  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;

  setRankInfos(servers: readonly Messages['CommonKV1'][]): void {
    this.servers = servers;
  }
  /** Server numbers with their scores. */
  getRankInfos = (): readonly Messages['CommonKV1'][] => this.servers;

  initEndNty(end: Messages['BlcxEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getEndNty = (): Messages['BlcxEndNty'] | null => this.end;
  clearEndNty(): void {
    this.end = null;
  }
}

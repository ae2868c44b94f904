import { SN } from '../../../boot/SN';
import { EventMgr } from '../../../common/event/EventMgr';
import { ScoreLadder } from '../../../common/event/ScoreLadder';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { HJXBCfg } from './HJXBCfg';

/** The items that stand for the keys: of silver, of the gods, and the one that opens every chest. */
const KEYS = [6001, 6002, 6003];

/** The HJXB event, as the server last told it. */
export class HJXBMgr extends EventMgr<Messages['KFHuanjingEndNty']> {
  static ins = singlePerLogin(() => new HJXBMgr());
  private info = SN.PBMSG('KFHuanjingInfoNty');
  private bag = SN.PBMSG('KFBagInfoNty');
  readonly ladder = new ScoreLadder(HJXBCfg.ins());
  private items: Messages['KFLotteryStartNty']['itemList'] = [];
  private layer = 0;

  /** Floors count from 1. */
  setCurLayer(layer: number): void {
    this.layer = layer;
  }
  getCurLayer = (): number => this.layer;

  initInfo(info: Messages['KFHuanjingInfoNty']): void {
    this.info = info;
  }
  isOpen = (): boolean => this.info.isOpen;
  /** Server times. */
  getCloseTime = (): number => this.info.closeTime;
  getBossAppearTime = (): number => this.info.appearTime;
  /** The map of a floor; 0 for one that does not exist. */
  getSceneMapId = (layer: number): number => this.info.maps[layer - 1] ?? 0;

  initBag(bag: Messages['KFBagInfoNty']): void {
    this.bag = bag;
  }
  /** How many of each key the role holds. */
  getSilverKey = (): number => this.bag.silverKey;
  getGodKey = (): number => this.bag.godKey;
  getUniversalKey = (): number => this.bag.universalKey;
  /** The item of a kind of key, from 1. */
  getKeyItemIdByIndex = (kind: number): number => KEYS[kind - 1] ?? 0;
  getKeyItemCountByIndex = (kind: number): number => [this.getSilverKey(), this.getGodKey(), this.getUniversalKey()][kind - 1] ?? 0;
  getUniversalKeyItemId = (): number => KEYS[2]!;
  /** Buffs with the server time at which they end. */
  getBuffInfo = (): readonly Messages['CommonKV1'][] => this.bag.buffInfo;

  /** Stores what a chest gave, the prize first. */
  setItemList(items: Messages['KFLotteryStartNty']['itemList']): void {
    this.items = items;
  }
  getItemList = (): Messages['KFLotteryStartNty']['itemList'] => this.items;

  initProgress(progress: Messages['KFHuanjingScoreNty']): void {
    this.ladder.set(progress);
  }
  getScore = (): number => this.ladder.score;
  /** The last score reward that was taken, 0 for none. */
  getCurAwardId = (): number => this.ladder.curAwardId;
  hasAllRewardDraw = (): boolean => this.ladder.allTaken;

  initHJXBBossHpNty(boss: Messages['KFHuanjingBossHpNty']): void {
    this.boss = boss;
  }

  initHJXBEndNty(end: Messages['KFHuanjingEndNty']): void {
    this.end = end;
  }
  /** The end of an event that the player missed, until the HUD has shown it. */
  getHJXBEndNty = (): Messages['KFHuanjingEndNty'] | null => this.end;
  clearHJXBEndNty(): void {
    this.end = null;
  }
}

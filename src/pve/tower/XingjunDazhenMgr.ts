import { ChallengePool } from '../../common/ChallengePool';
import { isInGifts } from '../../common/idSets';
import type { Messages } from '../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../platform/single';
import { XingjunDazhenCfg } from './XingjunDazhenCfg';

type Info = Messages['XingxiuDungeonInfoNty'];

/** How far the role is in the formation of the star lords. What a boss has lost stays lost until the next challenge. */
export class XingjunDazhenMgr extends ChallengePool {
  static ins = singleState(() => new XingjunDazhenMgr());
  /** The next boss is challenged by itself: the player and the end of a fight switch this. */
  static isAutoChallenge = false;
  private info?: Info;

  override clear(): void {
    super.clear();
    this.info = undefined;
  }
  initDungeonInfo(info: Info): void {
    this.info = { ...info };
    this.setChallengeInfo(info.challengeInfo ?? undefined);
  }
  initGiftList(giftList: readonly number[]): void {
    if (this.info) this.info.giftList = [...giftList];
  }

  getBossHp(): number {
    return this.info?.bossHp ?? 0;
  }
  getBossMapHp(): number {
    return this.info ? Math.max(this.info.bossMaxHp, 1) : 0;
  }
  getGuanqiaId(): number {
    return this.info?.curLayer ?? 0;
  }
  /** The highest stage reached. */
  getMaxGuanqiaId(): number {
    return this.info?.maxLayer ?? 0;
  }
  /** The reward for reaching that stage was drawn. */
  isInGift(stage: number): boolean {
    return isInGifts(stage, this.info?.giftList);
  }
  /** The last boss is dead. */
  isFinished(): boolean {
    return !!this.info && this.getGuanqiaId() >= XingjunDazhenCfg.ins().getGuanqiaIds().length && this.getBossHp() <= 0;
  }
}
keepStaticsOfRole(XingjunDazhenMgr);

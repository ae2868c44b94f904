/*
 * Keeps the egg board as the server last pushed it and answers what the panels ask about it.
 * `initData` replaces the eggs and the rewards together, `clear` empties both, and the other
 * public methods only read. Hammer counts, goal progress, the plan and the end of the activity are
 * not stored but asked from their own managers at each call.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { StrUtil } from '../../../boot/StrUtil';
import { BagMgr } from '../../../common/item/BagMgr';
import { Activity_KaifuCDLR_1152, Activity_KaifuCDLR_1154 } from '../../../ids/activities';
import { Func_CDLR } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { CDLRCfg } from './CDLRCfg';
import { UseItemType } from './values';

type Push = Messages['KaifuLuckyEggHuntNty'];
export type Egg = Push['eggs'][number];
export interface BoardReward {
  id: number;
  num: number;
  isGot: boolean;
}

/**
 * In the order of the egg types, which count from 1: type 1 is the first entry, type 6 the last.
 * The words are parts of picture names, so their spelling must match the pictures.
 */
const eggColours = ['blue', 'multiclor', 'purple', 'rend', 'rose', 'yellow'];

/** The board of the egg hunt, and how far the player is in it. */
export class CDLRMgr {
  static ins = singleState(() => new CDLRMgr());
  private eggInfos: readonly Egg[] = [];
  /** The rewards on the board; the first is the big one. */
  private rewardInfos: readonly BoardReward[] = [];

  clear(): void {
    this.eggInfos = [];
    this.rewardInfos = [];
  }
  initData({ eggs, rewardIds }: Push): void {
    this.eggInfos = eggs;
    this.setRewards(rewardIds);
  }
  private setRewards(rewardIds: Push['rewardIds']): void {
    const cfg = CDLRCfg.ins();
    // Builds a new list and leaves the old one untouched, because the panel holds on to the
    // earlier list to tell what was won since.
    this.rewardInfos = rewardIds.map(({ ck, cv }, i) => {
      // The place in the push decides the table: the first id is looked up among the big rewards,
      // the others among the small ones. An id without a reward becomes item 0 with count 0, so
      // that the later rewards keep their places.
      const [id = 0, num = 0] = (i === 0 ? cfg.getBigReward(ck) : cfg.getSmallReward(ck)) ?? [];
      return { id, num, isGot: !!cv };
    });
  }

  getEggInfos = (): readonly Egg[] => this.eggInfos;
  /** The egg at a place, from 1 on. */
  getEggInfo = (index: number): Egg | undefined => this.eggInfos.find((egg) => egg.index === index);
  getRewards = (): readonly BoardReward[] => this.rewardInfos;
  /**
   * Counts from 0, unlike the places of the eggs.
   */
  getReward = (i: number): BoardReward | undefined => this.rewardInfos[i];
  getLeftEggs = (): Egg[] => this.eggInfos.filter(({ isBreak }) => !isBreak);
  /** The server has laid out new eggs. */
  isResetEggsAfterBreak = (): boolean => this.getLeftEggs().length === this.eggInfos.length;
  /** Hammers in the bag. */
  getZdchNum = (): number => BagMgr.ins().getItemCountByItemId(CDLRCfg.ins().getZdchItemId());
  getLshchNum = (): number => BagMgr.ins().getItemCountByItemId(CDLRCfg.ins().getLshchItemId());

  getPlanId = (): number => KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuCDLR_1152);
  getActivityEndTime = (): number => KaifuActivityMgr.ins().getActivityEndTime(Activity_KaifuCDLR_1152);
  isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_CDLR) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuCDLR_1152);
  /**
   * Type 3, broken, gives 311candanpurple02. A type outside 1 to 6 has no colour and gets no
   * picture.
   */
  getEggImgUrl(type: number, isBroken: boolean): string {
    const colour = eggColours[type - 1];
    return colour ? `311candan${colour}0${isBroken ? 2 : 1}` : '';
  }

  /** Eggs that were broken with a hammer. */
  getGoalVal = (type: number): number => ActivityMgr.ins().getValInCommonList(Activity_KaifuCDLR_1154, type);
  /**
   * The text takes the progress first and the target second. Goals for lshch have a text of their
   * own; all other types share one.
   */
  getGoalDesc(id: number): string {
    const type = CDLRCfg.ins().getGoalType(id);
    const key = type === UseItemType.lshch ? 'cdlr_lshch_break_times' : 'cdlr_break_times';
    return StrUtil.ins().getParamStr(key, this.getGoalVal(type), CDLRCfg.ins().getGoalCount(id) ?? 0);
  }
}

/*
 * Holds the seven-star game as the server last told it, and answers what is lit, taken or ready.
 * initData takes over the pushed values but leaves the lit stars alone; refreshData then derives
 * them from the dial, and setTreaStar can add a single one in between. So the caller decides when
 * the lit stars catch up with the push.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { TakenList } from '../../../common/claim/TakenList';
import { Activity_KaifuQiXingLZ_1177 } from '../../../ids/activities';
import { Func_QiXingLZ } from '../../../ids/functions';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';

type Game = Messages['QiXingLianZhuNty'];
const STARS: readonly number[] = [1, 2, 3, 4, 5, 6, 7];

const makeState = () => ({
  /** The stars that are still on the dial. */
  starList: STARS,
  /** The stars that are lit. */
  treaStar: [] as number[],
  todayLotteryCount: 0,
  todayResetCount: 0,
  totalLotteryCount: 0,
  totalCntAward: new TakenList(),
  starCntAward: new TakenList(),
  extractAward: new Map<number, number>(),
  starRate: 0,
  isStartGame: false,
});

/** Seven stars on a dial. Draws light them one by one, and each that is new opens a box. */
export class SubQiXingLZMgr {
  static ins = singleState(() => new SubQiXingLZMgr());
  static readonly STARCNT = STARS.length;
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initData(game: Game): void {
    // These two outlive a push: the lit stars wait for setTreaStar or refreshData, and a game once
    // started stays started until clear.
    const { treaStar, isStartGame } = this.state;
    this.state = {
      ...makeState(),
      treaStar,
      isStartGame,
      starList: game.starList,
      todayLotteryCount: game.todayExtractCount,
      todayResetCount: game.todayResetCount,
      totalLotteryCount: game.totalExtractCount,
      extractAward: new Map(game.extractAward.map(({ ck, cv }) => [ck, cv])),
      starRate: game.getStarRate,
    };
    this.state.totalCntAward.init(game.totalCntAward);
    this.state.starCntAward.init(game.starCntAward.map(({ ck }) => ck));
  }
  refreshData(): void {
    // A star is lit when it is missing from the dial: starList [2, 4, 5, 6, 7] gives [1, 3].
    // Called before initData, this would still work from the old dial.
    this.state.treaStar = STARS.filter((star) => !this.state.starList.includes(star));
  }

  getStarList = (): readonly number[] => this.state.starList;
  getTreaStar = (): readonly number[] => this.state.treaStar;
  setTreaStar(star: number): void {
    // Builds a new array, so a list handed out earlier by getTreaStar doesn't change for its
    // holder. The star must not be lit yet, since getTreaStarCnt would count it twice.
    this.state.treaStar = [...this.state.treaStar, star];
  }
  /** Per cent that repeated stars have added to the chance of a new one. */
  getStarAdditionRate = (): number => this.state.starRate;
  getExtractAward = (): ReadonlyMap<number, number> => this.state.extractAward;
  getTotalLotteryCnt = (): number => this.state.totalLotteryCount;
  /** Draws made today. */
  getLotteryCnt = (): number => this.state.todayLotteryCount;
  getResetCount = (): number => this.state.todayResetCount;
  getDrawRewradList = (): number[] => this.state.totalCntAward.all();

  /** How many stars are lit; -1 for none. */
  getTreaStarCnt = (): number => this.state.treaStar.length || -1;
  isGotStarReward = (count: number): boolean => this.state.starCntAward.has(count);
  /**
   * With 3 stars lit the box for 3 is ready and the one for 4 isn't. With none lit the count is
   * -1, so even a box for 0 would not be ready.
   */
  isCanDrawStarReward = (count: number): boolean => !this.isGotStarReward(count) && this.getTreaStarCnt() >= count;
  isGotReward = (id: number): boolean => this.state.totalCntAward.has(id);
  isCanDrawRewad(id: number): boolean {
    // A target without a condition is never ready, however many draws were made.
    const need = SubQiXingLZCfg.ins().getTargetCond(id);
    return !this.isGotReward(id) && need !== undefined && this.state.totalLotteryCount >= need;
  }
  /** The star is new among those that are lit. */
  isTreasureStar = (star: number, lit: readonly number[]): boolean => !lit.includes(star);

  isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_QiXingLZ) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuQiXingLZ_1177);
  setStartGame(): void {
    this.state.isStartGame = true;
  }
  /**
   * Any draw on record counts as a start, even if setStartGame wasn't called since the last clear.
   */
  getStartGame = (): boolean => this.state.isStartGame || this.state.totalLotteryCount > 0;
}

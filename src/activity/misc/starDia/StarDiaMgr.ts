import type { Messages } from '../../../ids/messages';
import { keepStaticsOfRole, singleState } from '../../../platform/single';
import { StarDiaCfg } from './StarDiaCfg';

type Told = Messages['XingtubaozangNty'];
/** A task and how far the player is. */
export interface StarTask {
  id: number;
  cnt: number;
  num: number;
}
/** Stars that have to be lit for the reward, one a task. */
export const STARS_NEEDED = 9;

const makeState = () => ({
  /** Rewards that were taken. */
  ids: [] as readonly number[],
  tasks: [] as readonly StarTask[],
  /** The stars that are lit: indexes from 0 on. */
  lit: [] as readonly number[],
  /** Server seconds. */
  resetTime: 0,
  relightCount: 0,
});

/** The star map: tasks bring stars, and nine lit stars a reward. */
export class StarDiaMgr {
  static ins = singleState(() => new StarDiaMgr());
  /** Stars are moved without a question; a lost line keeps that. */
  private static notShow = false;
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initData(ids: Told['ids'], task: Told['task'], lit: Told['lit'], resetTime: number, relightCount: number): void {
    const tasks = task.flatMap(({ ck, cv }) => {
      const num = StarDiaCfg.ins().getNum(ck);
      return num === undefined ? [] : [{ id: ck, cnt: Number(cv), num }];
    });
    this.state = { ids, tasks, lit: lit.map((point) => point - 1), resetTime, relightCount };
  }

  getLightArr = (): readonly number[] => this.state.lit;
  getCurLight = (): number => this.state.lit.length;
  /** How many tasks are done. */
  getTaskNum = (): number => this.state.tasks.filter(({ cnt, num }) => cnt >= num).length;
  getTaskInfo = (): readonly StarTask[] => this.state.tasks;
  /** Stars that the player may still light. */
  getLeftStar = (): number => this.getTaskNum() - this.getCurLight();
  getRelightNum = (): number => this.state.relightCount;
  getResetTime = (): number => this.state.resetTime;
  isLight = (index: number): boolean => this.state.lit.includes(index);
  isGotReward = (): boolean => this.state.ids.length > 0;
  isNotShow = (): boolean => StarDiaMgr.notShow;
  setNotShow(flag: boolean): void {
    StarDiaMgr.notShow = flag;
  }

  /** What the badges of the panel and of the town ask for. */
  canGetReward = (): boolean => this.getCurLight() >= STARS_NEEDED && !this.isGotReward();
  canLight = (): boolean => this.getLeftStar() > 0 && this.getCurLight() < STARS_NEEDED;
}
keepStaticsOfRole(StarDiaMgr);

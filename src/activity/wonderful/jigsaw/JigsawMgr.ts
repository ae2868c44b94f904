import { TakenList } from '../../../common/claim/TakenList';
import { Activity_KaifuJigsaw } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { JigsawCfg } from './JigsawCfg';

type Puzzle = Messages['LianChongPuzzleNty']['puzzles'][number];

/** How far the player is with each picture, and with recharging. Ids of pictures are rows, ids of puzzles what the server calls them. */
export class JigsawMgr {
  static ins = singleState(() => new JigsawMgr());
  private puzzles = new Map<number, Puzzle>();
  /** How often each product was recharged. */
  private recharges = new Map<number, number>();
  private readonly tasks = new TakenList();
  /** The picture that was shown last, from 0. */
  private currIndex = 0;

  clear(): void {
    this.puzzles = new Map();
    this.recharges = new Map();
    this.tasks.clear();
    this.currIndex = 0;
  }
  initData({ puzzles, recharges, tasks }: Messages['LianChongPuzzleNty']): void {
    this.puzzles = new Map(puzzles.map((puzzle) => [puzzle.puzzleId, puzzle]));
    this.recharges = new Map(recharges.map(({ ck, cv }) => [ck, cv]));
    this.tasks.init(tasks);
  }
  getActivityId = (): number => Activity_KaifuJigsaw;
  getPlanId = (): number => KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuJigsaw);
  isOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuJigsaw);

  getLightPuzzleNum = (id: number): number => this.puzzles.get(JigsawCfg.ins().getPuzzleId(id))?.lit ?? 0;
  /** How many pieces can be lit now. */
  getCanActivationCount2 = (puzzleId: number): number => this.puzzles.get(puzzleId)?.activations ?? 0;
  /** Pieces that can still be bought. */
  getBuqianCount = (puzzleId: number): number => this.puzzles.get(puzzleId)?.buyable ?? 0;
  isGotPuzzleReward = (puzzleId: number): boolean => this.puzzles.get(puzzleId)?.rewarded ?? false;
  isCanDrawPuzzleReward(id: number): boolean {
    const pieces = JigsawCfg.ins().getDebrisIds(id).length;
    return pieces > 0 && this.getLightPuzzleNum(id) >= pieces && !this.isGotPuzzleReward(JigsawCfg.ins().getPuzzleId(id));
  }

  getRechCount = (taskId: number): number => this.recharges.get(JigsawCfg.ins().getRechargeId(taskId)) ?? 0;
  isGotTask = (taskId: number): boolean => this.tasks.has(taskId);
  /** The reward of some task of this product can be claimed. */
  isCanDraw(rechargeId: number): boolean {
    const cfg = JigsawCfg.ins();
    const isReached = (id: number): boolean => this.getRechCount(id) >= (cfg.getRechCount(id) ?? Infinity);
    return cfg.getAllTaskIds(this.getPlanId(), rechargeId).some((id) => isReached(id) && !this.isGotTask(id));
  }

  setCurrIndex(index: number): void {
    this.currIndex = index;
  }
  getCurrIndex = (): number => this.currIndex;
}

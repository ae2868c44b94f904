import { SN } from '../../../boot/SN';
import { getCnfIdsByPlan } from '../../../common/planRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_KaifuHuanjingMonopoly } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

const CELLS = 'kaifu_huanjing_monopoly_reward';
const PREVIEWS = 'kaifu_huanjing_monopoly_reward_preview';
const plan = (): number => KaifuActivityMgr.ins().getKaifuActivityPlanId(Activity_KaifuHuanjingMonopoly);

/** The board of the huanjing monopoly. */
export class MonopolyCfg extends TableCfg {
  static ins = single(() => new MonopolyCfg());

  getAllIds = (): number[] => this.ids(CELLS);
  getAllIdsByPlan = (): number[] => getCnfIdsByPlan(SN.CNF(CELLS), plan());
  /** The numbers of the cells, in the order of the board. */
  getAllIndexByPlan = (): number[] => this.getAllIdsByPlan().map((id) => this.col(CELLS, id, 'index', 0));
  getReward = (id: number): RewardList => this.col<RewardList>(CELLS, id, 'reward', []);
  /** The reward on a cell; nothing for a cell that the plan does not use. */
  getReward2(index: number): RewardList | undefined {
    const id = this.getAllIdsByPlan().find((row) => this.col(CELLS, row, 'index') === index);
    return id === undefined ? undefined : this.getReward(id);
  }
  /** The rewards that the board can bring. */
  getPreViewReward = (): RewardList => this.col<RewardList>(PREVIEWS, plan(), 'reward', []);
}

import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const STAGES = 'lilianzhuogui_guanqia';
const STARS = 'lilianzhuogui_xingshu';
const REWARDS = 'lilianzhuogui_jiangli';
const EXTRA = 'lilianzhuogui_ewaijiangli';

/** Ghost catching: where the ghosts are, and what a catch brings. */
export class LilianZhuoguiCfg extends TableCfg {
  static ins = single(() => new LilianZhuoguiCfg());

  getSceneName = (stageId: number): string => this.col(STAGES, stageId, 'scenename', '');
  getMonId = (stageId: number): number => this.col(STAGES, stageId, 'monId', 0);
  getMonName = (stageId: number): string => this.col(STAGES, stageId, 'monname', '');
  /** How many times the reward a ghost of so many stars brings. */
  getRatio = (star: number): number => this.col(STARS, star, 'ratio', 0) + 1;
  getMaxStarLv = (): number => Math.max(0, ...this.ids(STARS));
  getExpByLv = (lv: number): number => this.col(REWARDS, lv, 'exp', 0);
  getMoneyByLv = (lv: number): number => this.col(REWARDS, lv, 'money', 0);
  /** Catches of a day that earn the extra reward. */
  getExtraTimes = (lv: number): number => this.col(EXTRA, lv, 'times', 0);
  getExtraExpByLv = (lv: number): number => this.col(EXTRA, lv, 'exp', 0);
  getExtraMoneyByLv = (lv: number): number => this.col(EXTRA, lv, 'money', 0);
  getExtraReward = (lv: number): RewardList => this.col<RewardList>(EXTRA, lv, 'reward', []);
}

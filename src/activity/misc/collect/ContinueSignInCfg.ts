import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_KaifuContinueSignIn } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../../base/act';

const DAYS = 'continuous_signIn_reward';
const FINAL = 'continuous_signIn_collect';
export const SignIn_Day = 0;
export const SignIn_Final = 1;

/** Rewards for signing in on some days, and one for the whole picture. */
export class ContinueSignInCfg extends TableCfg {
  static ins = single(() => new ContinueSignInCfg());

  /** The rows of all plans. */
  getAllIds = (): number[] => this.ids(DAYS);
  getAllIdsByPlan(): number[] {
    const plan = act(Activity_KaifuContinueSignIn).plan();
    return this.getAllIds().filter((id) => this.col(DAYS, id, 'plan') === plan);
  }
  getReward = (id: number, type: number): RewardList => this.col(type === SignIn_Final ? FINAL : DAYS, id, 'reward', []);
  getTitle = (id: number, type: number): string => (type === SignIn_Final ? this.col(FINAL, id, 'desc', '') : this.col(DAYS, id, 'title', ''));
  getDay = (id: number): number | undefined => this.col(DAYS, id, 'days');
  /** How active one has to be on a day for it to count. */
  getActive = (id: number): number => this.col(DAYS, id, 'activity_val', 0);
  /** The row of the final reward; 0 without one. */
  getFinalId = (): number => this.ids(FINAL)[0] ?? 0;
  /** Fighting capacity that comes with the final reward. */
  getAddFc = (): number => this.col(FINAL, this.getFinalId(), 'add_fc', 0);
}

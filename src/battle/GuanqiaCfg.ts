import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';

const STAGE = 'guanqia';
const GROUP = 'guanqia_monster';

/** The stages of the main line, and the monster groups of idle fights. pending: monsters, rewards, names */
export class GuanqiaCfg extends TableCfg {
  static ins = single(() => new GuanqiaCfg());

  getMapId = (stageId: number): number => this.col(STAGE, stageId, 'map_id', 0);
  /** The stage's level, and the ring inside it. */
  getGuanqia1 = (stageId: number): number => this.col(STAGE, stageId, 'guanqia1', 0);
  getGuanqia2 = (stageId: number): number => this.col(STAGE, stageId, 'guanqia2', 0);
  /** Row of "normal_reward". */
  getNorGuanQiaRewardId = (monsterGroup: number): number => this.col(GROUP, monsterGroup, 'reward_id', 0);
}

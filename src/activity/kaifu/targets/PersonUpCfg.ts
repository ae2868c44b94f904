import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The tables of rewards for stages that the player himself reaches, and for those that enough players of the server reach. */
const OWN = 'kaifu_upgrade';
const ALL = 'kaifu_allupgrade';

/** Rewards for the stages of one growth line; each line has its activity. */
export class PersonUpCfg extends TableCfg {
  static ins = single(() => new PersonUpCfg());

  getPersonUpIds = (activityId: number): number[] => this.idsOf(OWN, activityId);
  getPersonActivityId = (id: number): number => this.col(OWN, id, 'activityId', 0);
  getPersonReward = (id: number): RewardList => this.col(OWN, id, 'reward', []);
  getPersonLevel = (id: number): number | undefined => this.col(OWN, id, 'level');
  getPersonType = (id: number): number => this.col(OWN, id, 'type', 0);
  getPersonDescStr = (id: number): string => this.col(OWN, id, 'descStr', '');

  getAllUpIds = (activityId: number): number[] => this.idsOf(ALL, activityId);
  getAllActivityId = (id: number): number => this.col(ALL, id, 'activityId', 0);
  getAllReward = (id: number): RewardList => this.col(ALL, id, 'reward', []);
  getAllLevel = (id: number): number => this.col(ALL, id, 'level', 0);
  getAllType = (id: number): number => this.col(ALL, id, 'type', 0);
  getAllCount = (id: number): number | undefined => this.col(ALL, id, 'count');
  getAllDescStr = (id: number): string => this.col(ALL, id, 'descStr', '');

  private idsOf(table: string, activityId: number): number[] {
    return this.ids(table).filter((id) => this.col(table, id, 'activityId') === activityId);
  }
}

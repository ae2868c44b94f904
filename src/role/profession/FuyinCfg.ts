import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'fuyin';

/** Skills by runes. pending: all but what fights ask */
export class FuyinCfg extends TableCfg {
  static ins = single(() => new FuyinCfg());
  getAllIds = (): number[] => this.ids(TABLE);
  /** The fuyin that gives a skill, 0 for none. */
  getFuyinId = (skillId: number): number => this.getAllIds().find((id) => this.col(TABLE, id, 'skill_id') === skillId) ?? 0;
  skillId2FuyinId = (skillId: number): number => this.getFuyinId(skillId) || -1;
  getBattleNameUrl = (id: number): string => this.image('battlename', this.col(TABLE, id, 'battlename'));
}

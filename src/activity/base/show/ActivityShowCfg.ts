import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'activity_show';

/** The entries of the activity show. */
export class ActivityShowCfg extends TableCfg {
  static ins = single(() => new ActivityShowCfg());

  getAllIds = (): number[] => this.ids(TABLE);
  getName = (id: number): string => this.col(TABLE, id, 'name', '');
  getRewards = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
  /** Days since the server's opening, 1 for the first. */
  getShowDay = (id: number): readonly number[] => this.col(TABLE, id, 'show_day', []);
  /** A way of the table "sysfunc_skip"; 0 for none. */
  getFunId = (id: number): number => this.col(TABLE, id, 'fun_id', 0);
  getModelType = (id: number): number => this.col(TABLE, id, 'model_type', 0);
  /** The number or name of the entry's model; its type says of what kind. */
  getModel = (id: number): string | number => this.col(TABLE, id, 'model', '');
  getScale = (id: number): number => this.col(TABLE, id, 'scale', 1);
  getOffsetY = (id: number): number => this.col(TABLE, id, 'y_offset', 0);
  /** Seconds until the next entry takes its turn. */
  getSwitchTime = (id: number): number => this.col(TABLE, id, 'switch_time', 0);
  getBitTitleImg = (id: number): string => this.lettering(TABLE, id, 'big_title_img');
  /** The activity whose end is counted down to; 0 for none. */
  getActivityId = (id: number): number => this.col(TABLE, id, 'activity_id', 0);
}

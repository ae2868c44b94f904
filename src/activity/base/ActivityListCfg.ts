import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'activitylist';
const DISPLAY = 'main_activity_display';

/** The activities of the game, and which of them the HUD offers on which day. pending: all but what the HUD asks */
export class ActivityListCfg extends TableCfg {
  static ins = single(() => new ActivityListCfg());

  getActivityFuncId = (activityId: number): number => this.col(TABLE, activityId, 'func_id', 0);
  getActivitySkipId = (activityId: number): number => this.col(TABLE, activityId, 'skip_id', 0);
  getActivityCloseDay = (activityId: number): number => this.col(TABLE, activityId, 'close_day', 0);
  /** Server days, from and to, on which the icon shines; on those of the second window until it was tapped. */
  getParticleDay1 = (activityId: number): readonly number[] | undefined => this.col(TABLE, activityId, 'particle_day1');
  getParticleDay2 = (activityId: number): readonly number[] | undefined => this.col(TABLE, activityId, 'particle_day2');
  getIconUrl = (activityId: number): string => this.image('kaifuActivity', this.col(TABLE, activityId, 'icon'));
  getMainBattleRankIconUrl = (activityId: number): string => this.image('mainBattleRank', this.col(TABLE, activityId, 'icon'));

  /** The last day that the table knows. */
  getMainTownActivityMaxId(): number {
    return this.ids(DISPLAY).at(-1) ?? 0;
  }
  /** `column` 1 to 4; a day without a row shows what the last one does. */
  getMainTownActivityId(day: number, column: number): number {
    const row = this.ids(DISPLAY).includes(day) ? day : this.getMainTownActivityMaxId();
    return this.col(DISPLAY, row, `activity_id${column}`, 0);
  }
}

import { TableCfg } from '../../common/TableCfg';
import * as Activity from '../../ids/activities';
import { single } from '../../platform/single';
import { FestivalActivityCfg, FestivalActivityList } from '../festival/FestivalActivityCfg';
import { LuckyBoxNewMgr } from '../misc/luckyBox/LuckyBoxNewMgr';

const TABLE = 'activitylist';
const DISPLAY = 'main_activity_display';
const FUNCS = 'maintown_activity_display';
const FUNC_ID_NUM = 7;
/** The lucky box before and while it can be opened. */
const BOX_ICONS = { notice: 336000, real: 336001 };
/** Activities outside the festivals that wear their pictures. */
const festivalIcons: ReadonlySet<number> = new Set([
  ...FestivalActivityList,
  Activity.Activity_WonderfulStrongestFaXiang,
  Activity.Activity_WonderfulStrongestFaxiangRank,
]);

/** The activities of the game, and which of them the HUD offers on which day. */
export class ActivityListCfg extends TableCfg {
  static ins = single(() => new ActivityListCfg());

  getActivityName = (activityId: number): string => this.col(TABLE, activityId, 'name', '');
  getActivityFuncId = (activityId: number): number => this.col(TABLE, activityId, 'func_id', 0);
  getActivitySkipId = (activityId: number): number => this.col(TABLE, activityId, 'skip_id', 0);
  /** Days of the server. */
  getActivityOpenDay = (activityId: number): number => this.col(TABLE, activityId, 'open_day', 0);
  getActivityCloseDay = (activityId: number): number => this.col(TABLE, activityId, 'close_day', 0);
  /** Server days, from and to, on which the icon shines; on those of the second window until it was tapped. */
  getParticleDay1 = (activityId: number): readonly number[] | undefined => this.col(TABLE, activityId, 'particle_day1');
  getParticleDay2 = (activityId: number): readonly number[] | undefined => this.col(TABLE, activityId, 'particle_day2');
  /** The smaller, the further to the left in its hub. */
  getActivityOrder(activityId: number): number {
    const ofFestival = FestivalActivityList.has(activityId) ? FestivalActivityCfg.ins().getOrder(activityId) : 0;
    return ofFestival || this.col(TABLE, activityId, 'order', 0);
  }
  getIconUrl(activityId: number): string {
    if (activityId === Activity.Activity_KaifuLuckyBoxNew)
      return this.image('kaifuActivity', LuckyBoxNewMgr.ins().isRealOpen() ? BOX_ICONS.real : BOX_ICONS.notice);
    const ofFestival = festivalIcons.has(activityId) ? FestivalActivityCfg.ins().getIcon(activityId) : 0;
    return this.image('kaifuActivity', ofFestival || this.col(TABLE, activityId, 'icon'));
  }
  getMainBattleRankIconUrl = (activityId: number): string => this.image('mainBattleRank', this.col(TABLE, activityId, 'icon'));

  /** The last day that the table knows. */
  getMainTownActivityMaxId = (): number => this.ids(DISPLAY).at(-1) ?? 0;
  /** `column` 1 to 4; a day without a row shows what the last one does. */
  getMainTownActivityId(day: number, column: number): number {
    const row = this.ids(DISPLAY).includes(day) ? day : this.getMainTownActivityMaxId();
    return this.col(DISPLAY, row, `activity_id${column}`, 0);
  }
  /** The row of just this day. */
  getMainTownActivityId1 = (day: number): number => this.col(DISPLAY, day, 'activity_id1', 0);
  getMainTownActivityId2 = (day: number): number => this.col(DISPLAY, day, 'activity_id2', 0);
  getMainTownActivityId3 = (day: number): number => this.col(DISPLAY, day, 'activity_id3', 0);

  getMainTownMaxId = (): number => this.ids(FUNCS).at(-1) ?? 0;
  /** The functions of the first row from `n` on that names any; past the end, those of the last row. */
  getMainTownFuncIdList(n: number): number[] {
    const from = Math.min(n, this.getMainTownMaxId());
    const lists = this.ids(FUNCS).map((id) => (id < from ? [] : this.funcIds(id)));
    return lists.find((ids) => ids.length > 0) ?? [];
  }
  private funcIds(id: number): number[] {
    return Array.from({ length: FUNC_ID_NUM }, (_, i) => this.col(FUNCS, id, `func_id${i + 1}`, 0)).filter((funcId) => funcId > 0);
  }
}

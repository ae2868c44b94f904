import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { single } from '../../platform/single';

/** What the player has tried in this run of the client, so that the HUD stops pointing at it. */
export class TmpSettingMgr {
  static ins = single(() => new TmpSettingMgr());
  /** By numbers of which every place has its own. */
  private readonly settings = new Map<number, unknown>();
  private readonly activities = new Map<number, unknown>();

  setSetting = (key: number, value: unknown): void => void this.settings.set(key, value);
  getSetting = (key: number): unknown => this.settings.get(key);
  setActivitySetting = (activityId: number, value: unknown): void => void this.activities.set(activityId, value);
  getActivitySetting = (activityId: number): unknown => this.activities.get(activityId);

  /** Whether the activity's icon shines: all the time on some days, until it was tapped on others. */
  checkParticle(activityId: number): boolean {
    const cfg = ActivityListCfg.ins();
    if (isToday(cfg.getParticleDay1(activityId))) return true;
    return isToday(cfg.getParticleDay2(activityId)) && this.getActivitySetting(activityId) === undefined;
  }
}

function isToday(days: readonly number[] | undefined): boolean {
  const today = KaifuActivityMgr.ins().getOpenServerDays();
  return !!days?.length && today >= days[0] && today <= days[1];
}

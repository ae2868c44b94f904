import { single } from '../../platform/single';

/** What the player has tried in this run of the client, so that the HUD stops pointing at it. pending: the days on which an activity's icon shines */
export class TmpSettingMgr {
  static ins = single(() => new TmpSettingMgr());
  private readonly settings = new Map<number, unknown>();
  private readonly activities = new Map<number, unknown>();

  setSetting = (key: number, value: unknown): void => void this.settings.set(key, value);
  getSetting = (key: number): unknown => this.settings.get(key);
  setActivitySetting = (activityId: number, value: unknown): void => void this.activities.set(activityId, value);
  getActivitySetting = (activityId: number): unknown => this.activities.get(activityId);
}

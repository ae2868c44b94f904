import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { LimitActivityUtil } from '../../activity/wonderful/limit/LimitActivityUtil';
import { openPanel } from '../../common/openPanel';
import { toCountDownActivityIconTimeStr } from '../../common/timeTexts';
import { Activity_LimitActivity_11001 } from '../../ids/activities';
import { Panel_KaifuActivityUI, Panel_LimitActivityUI, Panel_TiannvComeUI } from '../../ids/panels';
import type { Group, Image, Label } from '../../platform/ui/controls';
import { NetTimer } from '../../app/NetTimer';
import { TmpSettingMgr } from '../../app/sys/TmpSettingMgr';
import { refreshMcGrp, setAttention } from '../attention';
import { inRow } from '../layoutVisible';
import { skipToActivity } from '../skipToActivity';
import { ICON_EFFECT_Y } from '../values';
import { HudSection } from './HudSection';
import { ACTIVITY_STEP } from './values';

interface Slot {
  grp: Group;
  img: Image;
  timeLabel: Label;
  timeImg: Image;
}
const { KAIFUACTIVITYID, TIANNVCOMEACTIVITYID } = ActivityListUtil;
/** Entries that are no activity have their own pictures and no end. */
const ownImages: Readonly<Record<number, string>> = {
  [KAIFUACTIVITYID]: 'resource/ui/activityicon/01kaifuhuodong.png',
  [TIANNVCOMEACTIVITYID]: 'resource/ui/activityicon/01shouhuxiafan.png',
};

/** Up to four activities of the server's first weeks, behind the icon of the limited ones. */
export class MainTownActivities extends HudSection {
  private maintownActivityBtnInfos: readonly Slot[] = [];
  /** What the slots show: an activity can end, or sell its last gift, before they are drawn again. */
  private shownIds: readonly number[] = [];

  initMainTownActivityGrp(): void {
    const { hud } = this;
    this.maintownActivityBtnInfos = ([1, 2, 3, 4] as const).map((n) => ({
      grp: hud[`mainTownActivityGrp${n}`],
      img: hud[`mainTownActivityImg${n}`],
      timeLabel: hud[`mainTownActivityTimeLabel${n}`],
      timeImg: hud[`mainTownActivityTimeImg${n}`],
    }));
    this.maintownActivityBtnInfos.forEach(({ grp }, i) => {
      setAttention(grp, true, 0, ICON_EFFECT_Y);
      hud.bindTap(grp, () => this.onMainTownActivityGrpTab(i));
    });
    hud.bindTap(hud.limitActivityGrp, () => this.onLimitActivityGrpTab());
    this.refreshLimitAttention();
  }

  refreshMainTownActivityGrp(): void {
    const limited = LimitActivityUtil.checkOpen();
    this.hud.limitActivityGrp.visible = limited;
    const place = inRow(ACTIVITY_STEP, limited ? ACTIVITY_STEP : 0);
    const ids = (this.shownIds = ActivityListUtil.getShownDisplayIds());
    this.maintownActivityBtnInfos.forEach(({ grp, img, timeLabel, timeImg }, i) => {
      const id = ids[i];
      grp.visible = id !== undefined;
      timeLabel.text = '';
      if (id === undefined) return;
      place(grp, i);
      img.source = ownImages[id] ?? ActivityListCfg.ins().getIconUrl(id);
      timeImg.visible = !ownImages[id];
    });
  }
  refreshMainTownActivityGrpTimeTick(): void {
    if (!this.maintownActivityBtnInfos.some(({ grp }) => grp.visible)) return;
    const ids = this.shownIds;
    const now = NetTimer.ins().getServerTime();
    this.maintownActivityBtnInfos.forEach(({ grp, timeLabel }, i) => {
      if (!grp.visible || ids[i] === undefined) return;
      timeLabel.text = ownImages[ids[i]] ? '' : toCountDownActivityIconTimeStr(KaifuActivityMgr.ins().getActivityEndTime(ids[i]) - now);
    });
  }

  onMainTownActivityGrpTab(slot: number): void {
    const id = this.shownIds[slot] ?? 0;
    if (id === KAIFUACTIVITYID) openPanel(Panel_KaifuActivityUI);
    else if (id === TIANNVCOMEACTIVITYID) openPanel(Panel_TiannvComeUI);
    else if (id > 0) skipToActivity(id);
  }
  private refreshLimitAttention(): void {
    refreshMcGrp(this.hud.limitActivityGrp, Activity_LimitActivity_11001, 0, ICON_EFFECT_Y);
  }
  private onLimitActivityGrpTab(): void {
    TmpSettingMgr.ins().setActivitySetting(Activity_LimitActivity_11001, true);
    this.refreshLimitAttention();
    openPanel(Panel_LimitActivityUI);
  }
}

/*
 * Shows the days and hours of the fishery, with one button to enter it and one for the ranking of
 * the best fishers. The text is put together once at setup, and no message redraws it.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { Activity_KuafuFishery } from '../../ids/activities';
import { Panel_KuafuFisheryScoreRank } from '../../ids/panels';
import type { Button, Label } from '../../platform/ui/controls';
import { ActivityHallUtil } from '../../task/play/ActivityHallUtil';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';

/** When the fishery opens, and the way there. */
export class SubKuafuFisheryUI extends PanelUILayer {
  readonly pskinName = 'subKuafuFisheryUISkin';
  declare timeLabel: Label;
  declare goBtn: Button;
  declare rankBtn: Button;

  protected override initCommon(): void {
    const days = ActivityHallUtil.getWeekStr(Activity_KuafuFishery).replace('、', '、  ');
    const everyWeek = SN.GS('everyweek').replace(SN.GS('n_week'), '');
    this.timeLabel.text = `${everyWeek}${days} ${PlayActivityCfg.ins().getTimeStr(Activity_KuafuFishery)}`;
    // Goes by the activity's id, under which `feature.ts` registers `enter` as the way into the
    // fishery's scene.
    this.bindTap(this.goBtn, () => PlayActivityUtil.enter(Activity_KuafuFishery));
    this.bindPanel(this.rankBtn, Panel_KuafuFisheryScoreRank);
  }
}

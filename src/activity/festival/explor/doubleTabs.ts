/*
 * Two notice pages that differ in skin, help text, fallback activity and destination. The base
 * class wires the button, the help panel and the countdown to the activity's end in initCommon;
 * the subclasses supply the values and go(), which opens a panel only if its function passes the
 * check.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_FestivalAdventureDouble, Activity_FestivalFubenDouble } from '../../../ids/activities';
import { Func_MaterialFuben, Func_TSLX } from '../../../ids/functions';
import { Panel_AdventureUI, Panel_FubenUI, Panel_SysDescUI } from '../../../ids/panels';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import { Tab_TSLX } from '../../../pve/adventure/adventureTabs';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';

/** Tells that something brings twice its rewards, and leads there. */
abstract class DoubleTab extends PanelUILayer<TabData | void> {
  declare timeTickLabel: Label;
  declare goBtn: Button;
  declare descGrp: Group;
  /** When the page is opened for none in particular. */
  protected abstract readonly festivalId: number;
  protected abstract readonly helpKey: string;
  protected abstract go(): void;

  protected override initCommon(): void {
    // The || also passes over an id of 0, so the festival's activity is used both without data and
    // without a usable id.
    const activity = act(this.data?.activityId || this.festivalId);
    // Taps on the texts inside then count as taps on the group, which is what the help panel is
    // bound to.
    this.descGrp.touchChildren = false;
    this.bindTap(this.goBtn, () => this.go());
    this.bindPanel(this.descGrp, Panel_SysDescUI, { key: this.helpKey });
    this.countdown(this.timeTickLabel, activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
}
export class SubAdventureDoubleUI extends DoubleTab {
  readonly pskinName = 'subAdventureDoubleUISkin';
  protected readonly festivalId = Activity_FestivalAdventureDouble;
  protected readonly helpKey = 'nation_maoxian_fanbei_desc';
  protected go(): void {
    if (FuncUtil.checkFuncOpen(Func_TSLX)) openPanel(Panel_AdventureUI, { tabType: Tab_TSLX });
  }
}
export class SubFubenDoubleUI extends DoubleTab {
  readonly pskinName = 'subFubenDoubleUISkin';
  protected readonly festivalId = Activity_FestivalFubenDouble;
  protected readonly helpKey = 'nation_fuben_fanbei_desc';
  protected go(): void {
    if (FuncUtil.checkFuncOpen(Func_MaterialFuben)) openPanel(Panel_FubenUI);
  }
}

/*
 * Two pages that announce an activity but hold no game: a button opens the panel where the dial or
 * wheel turns, already at the right tab, and a label counts down to the end. Their activity ids
 * are fixed and the tab data is not read, so as they stand they cannot serve a festival tab the
 * way the discount page does.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { toCountDownTimeStr_Detail, toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_WonderfulLuckyDial, Activity_WonderfulTreasure } from '../../../ids/activities';
import { Panel_GodTreasureUI, Panel_TreasureUI } from '../../../ids/panels';
import type { Button, Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { Tab_LuckyDial, Tab_Treasure } from '../../base/treasure/treasureTabs';

/** The lucky dial has other prizes for some days; it turns in a panel of its own. */
export class SubWonderfulLuckyDialUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subWonderfulLuckyDialUISkin';
  declare treasureBtn: Button;
  declare timeTickLabel: Label;

  protected override initCommon(): void {
    // The god treasure panel has several tabs; without this tabType the player might land on
    // another dial.
    this.bindPanel(this.treasureBtn, Panel_GodTreasureUI, { tabType: Tab_LuckyDial });
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_WonderfulLuckyDial).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}

/** The same for the treasure wheel. */
export class SubWukongUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subWukongUISkin';
  declare treasureBtn: Button;
  declare timeTickLabel: Label;

  protected override initCommon(): void {
    this.bindPanel(this.treasureBtn, Panel_TreasureUI, { tabType: Tab_Treasure });
    // The end is passed as a function, so it is read when the countdown asks. Floor drops part
    // seconds: 59.9 is written as 59.
    this.countdown(
      this.timeTickLabel,
      () => act(Activity_WonderfulTreasure).endTime(),
      (seconds) => toCountDownTimeStr_Detail(Math.floor(seconds)),
    );
  }
}

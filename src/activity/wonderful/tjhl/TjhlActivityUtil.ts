/*
 * Looks up how activities, tabs, pages and badge types of this hub belong together. An activity
 * without a tab has tab 0, which counts as false, so it gets no badge type. The hub is open as
 * soon as ActivityMgr lists one activity for it.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import { ActivityMgr } from '../../base/ActivityMgr';
import { type TabData, tabByNumber } from '../../base/activityTabs';
import { tjhlTabOf } from './tjhlTabs';

/** The hub of good things from heaven: which tab shows each of its activities. */
export class TjhlActivityUtil {
  static getTjhlActivitySubLayerIds = tjhlTabOf;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined => tabByNumber(Panel_TjhlActivityUI, tab)?.page;
  static activityId2DotType = (activityId: number): number | undefined =>
    tjhlTabOf(activityId) ? DotUtil.genActivityDotType(activityId) : undefined;
  static checkTjhlActivityOpen = (): boolean => ActivityMgr.ins().getTjhlActivityIds().length > 0;
}

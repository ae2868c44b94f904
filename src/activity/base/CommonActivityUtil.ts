import type { AnyPanel } from '../../app/PanelUILayer';
import { Func_AnimalsAwake, Func_LimitActivity, Func_QiXingLZ } from '../../ids/functions';
import { Panel_AnimalsAwakeUI, Panel_LimitActivityUI, Panel_QiXingLZUI } from '../../ids/panels';
import { type TabData, tabByNumber, tabOf } from './activityTabs';

const titles: Readonly<Record<number, string>> = {
  [Func_QiXingLZ]: 'qixinglianzhu',
  [Func_AnimalsAwake]: 'yishoujuexing',
  [Func_LimitActivity]: 'xianshihuodong',
};
const hubs = [Panel_QiXingLZUI, Panel_AnimalsAwakeUI, Panel_LimitActivityUI];

/** What three hubs of activities share: their names, and which tab shows an activity. */
export class CommonActivityUtil {
  static getTitleImgByFuncId = (funcId: number): string => titles[funcId] ?? '';
  /** The tab of an activity in whichever hub has one; 0 for none. */
  static getSubLayerId = (activityId: number): number => hubs.map((hub) => tabOf(hub, activityId)?.tab ?? 0).find((tab) => tab > 0) ?? 0;
  static subLayerId2Clazz = (tab: number): ((data: TabData) => AnyPanel) | undefined =>
    hubs.map((hub) => tabByNumber(hub, tab)?.page).find((page) => page);
}

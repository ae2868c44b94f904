import type { AnyPanel } from '../../../app/PanelUILayer';
import * as Activity from '../../../ids/activities';
import * as Aux from '../../../ids/auxTypes';
import { Panel_HappyActivityUI } from '../../../ids/panels';
import type { ActivityTab, TabData } from '../../base/activityTabs';

export const Tab_HappyChallenge = 302;
export const Tab_HappyDiscountShop = 305;
export const Tab_HappyBargainShop = 306;
export const Tab_HappyTotalRecharge = 307;
/** The tab of the first growth line; the other eleven follow. */
const Tab_HappyUp = 308;

/** The growth line that an activity rewards, and the table with its rewards. The two don't always share a name. */
export const ups: Readonly<Record<number, readonly [table: string, auxType: number]>> = {
  [Activity.Activity_HappyShouhuUp]: ['happy_shouhu_up', Aux.AuxType_tiannv],
  [Activity.Activity_HappyYunianUp]: ['happy_yunian_up', Aux.AuxType_xianqi],
  [Activity.Activity_HappyMinglunUp]: ['happy_minglun_up', Aux.AuxType_huanian],
  [Activity.Activity_HappyXiandunUp]: ['happy_xiandun_up', Aux.AuxType_lingqi],
  [Activity.Activity_HappyMountUp]: ['happy_mount_up', Aux.AuxType_mount],
  [Activity.Activity_HappyJinglingUp]: ['happy_jingling_up', Aux.AuxType_jingling],
  [Activity.Activity_HappyShenbingUp]: ['happy_shenbing_up', Aux.AuxType_shenbing],
  [Activity.Activity_HappyWingUp]: ['happy_wing_up', Aux.AuxType_wing],
  [Activity.Activity_HappyFahuanUp]: ['happy_fahuan_up', Aux.AuxType_fazhen],
  [Activity.Activity_HappyDaohengUp]: ['happy_daoheng_up', Aux.AuxType_xianwei],
  [Activity.Activity_HappyFazhenUp]: ['happy_fazhen_up', Aux.AuxType_tongling],
  [Activity.Activity_HappyNeidanUp]: ['happy_neidan_up', Aux.AuxType_shouhun],
};
export const upIds: readonly number[] = Object.keys(ups).map(Number);

const tabs: Readonly<Record<number, number>> = {
  [Activity.Activity_HappyChallenge]: Tab_HappyChallenge,
  [Activity.Activity_HappyDiscountShop]: Tab_HappyDiscountShop,
  [Activity.Activity_HappyBargainShop]: Tab_HappyBargainShop,
  [Activity.Activity_HappyTotalRecharge]: Tab_HappyTotalRecharge,
  ...Object.fromEntries(upIds.map((id, i) => [id, Tab_HappyUp + i])),
};
/** The activity's tab in the happy hub; 0 for one without a page there. */
export const happyTabOf = (activityId: number): number => tabs[activityId] ?? 0;
/** For a feature's `activityTabs`: the page of a happy activity. */
export const happyTab = (activityId: number, page: (data: TabData) => AnyPanel): ActivityTab => ({
  hub: Panel_HappyActivityUI,
  tab: happyTabOf(activityId),
  acts: [activityId],
  page,
});

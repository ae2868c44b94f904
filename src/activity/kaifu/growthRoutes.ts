/*
 * Finds the growth line that an activity rewards and leads the player to the panel where it is
 * raised. An activity id is turned into a line by its distance from the first id of its family,
 * and the line into a panel and tab by a table. The order of the line lists is therefore part of
 * the logic and has to follow the order of the activity ids.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { Tab_Huanian, Tab_Lingqi, Tab_Tiannv, Tab_Xianqi } from '../../growth/aux1/tiannv/tabs';
import { auxTypeRows } from '../../growth/aux1/auxTypes';
import { Tab_Shenbing } from '../../growth/god/shenqi/god/tabs';
import * as Activity from '../../ids/activities';
import * as Aux from '../../ids/auxTypes';
import {
  Panel_FaxiangUI,
  Panel_GodUI,
  Panel_PartnerUI,
  Panel_PetUI,
  Panel_RoleUI,
  Panel_TianxianUI,
  Panel_TiannvFamily,
  Panel_XiantongUI,
  Panel_XingjunUI,
} from '../../ids/panels';
import { Tab_Fazhen, Tab_Xianwei } from '../../pet/partner/tabs';
import { Tab_Shouhun, Tab_Tongling } from '../../pet/tabs';
import { Tab_Mount, Tab_Wing } from '../../role/roleTabs';

/** Where each growth line is raised: the panel and its tab. */
const places: Readonly<Record<number, readonly [panel: number, tabType?: number]>> = {
  [Aux.AuxType_mount]: [Panel_RoleUI, Tab_Mount],
  [Aux.AuxType_wing]: [Panel_RoleUI, Tab_Wing],
  [Aux.AuxType_jingling]: [Panel_GodUI],
  [Aux.AuxType_shenbing]: [Panel_GodUI, Tab_Shenbing],
  [Aux.AuxType_tongling]: [Panel_PetUI, Tab_Tongling],
  [Aux.AuxType_shouhun]: [Panel_PetUI, Tab_Shouhun],
  [Aux.AuxType_xianwei]: [Panel_PartnerUI, Tab_Xianwei],
  [Aux.AuxType_fazhen]: [Panel_PartnerUI, Tab_Fazhen],
  [Aux.AuxType_tiannv]: [Panel_TiannvFamily, Tab_Tiannv],
  [Aux.AuxType_xianqi]: [Panel_TiannvFamily, Tab_Xianqi],
  [Aux.AuxType_huanian]: [Panel_TiannvFamily, Tab_Huanian],
  [Aux.AuxType_lingqi]: [Panel_TiannvFamily, Tab_Lingqi],
  [Aux.AuxType_pet]: [Panel_PetUI],
  [Aux.AuxType_partner]: [Panel_PartnerUI],
  [Aux.AuxType_xiantong]: [Panel_XiantongUI],
  [Aux.AuxType_faxiang]: [Panel_FaxiangUI],
  [Aux.AuxType_xingjun]: [Panel_XingjunUI],
  [Aux.AuxType_tianxian]: [Panel_TianxianUI],
};

/** The lines of a family of activities, which have consecutive ids. */
const opening = [
  Aux.AuxType_mount,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
  Aux.AuxType_wing,
  Aux.AuxType_tongling,
  Aux.AuxType_xianwei,
  Aux.AuxType_fazhen,
  Aux.AuxType_shouhun,
];
/**
 * The same eight lines as in opening and four more, but in another order, so the two lists cannot
 * be merged.
 */
const happy = [
  Aux.AuxType_tiannv,
  Aux.AuxType_xianqi,
  Aux.AuxType_huanian,
  Aux.AuxType_lingqi,
  Aux.AuxType_mount,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
  Aux.AuxType_wing,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
  Aux.AuxType_tongling,
  Aux.AuxType_shouhun,
];
/**
 * The id of the first activity of each family, and its lines in the order of the ids. With 1010 as
 * the first, activity 1013 is 3 places on, which is AuxType_wing in opening. An id outside a
 * family gives an index without an entry, and the search goes on. The ranges must not overlap,
 * because the first match wins.
 */
const families: readonly (readonly [first: number, lines: readonly number[]])[] = [
  [Activity.Activity_KaifuPersonUpMount, opening],
  [Activity.Activity_KaifuAllUpMount, opening],
  [Activity.Activity_KaifuUpRankMount, opening],
  [Activity.Activity_HappyShouhuUp, happy],
];

/** The growth line that the activity rewards; 0 for none. */
export const lineOf = (activityId: number): number => families.map(([first, lines]) => lines[activityId - first]).find(Boolean) ?? 0;
/**
 * Does nothing for an activity that belongs to no family.
 */
export function goToLineOf(activityId: number): void {
  const line = lineOf(activityId);
  if (line) goToLine(line);
}
/** Opens the panel in which the growth line is raised, once that is unlocked; a panel that is open keeps its tab. */
export function goToLine(auxType: number): void {
  // A line without a place here only gets the tip that the function is not open.
  const place = places[auxType];
  if (!place) return SN.AMTK('func_not_open');
  // Each line listed in places needs a row with a funcId in auxTypeRows; a missing row would throw
  // here.
  if (!FuncUtil.checkFuncOpen(auxTypeRows[auxType]!.funcId!)) return;
  const [panel, tabType] = place;
  // A panel that is open is only brought to the front: with the role panel open on another tab,
  // the mount line does not switch to the mount tab. Panel_TiannvFamily is left out of this and is
  // opened anew with its tab each time. A line without a tab opens its panel without data.
  if (panel !== Panel_TiannvFamily && UILayerMgr.ins().hasUILayer(panel)) UILayerMgr.ins().moveUILayerToTop(panel);
  else if (tabType === undefined) openPanel(panel);
  else openPanel(panel, { tabType });
}

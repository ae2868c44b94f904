import { Activity_HefuRewardCarnival } from '../../../ids/activities';
import type { SceneNode } from '../../../platform/SceneNode';
import { Image } from '../../../platform/ui/Image';
import { withProps } from '../../../platform/withProps';
import { ActivityCalendarMgr } from '../../../task/lilian/calendar/ActivityCalendarMgr';
import { PlayActivityIdList1, PlayActivityIdList3 } from '../../../task/play/playKinds';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';
import { dayOf } from '../../base/ActivityTimes';
import { NationalDoubleUtil } from '../../festival/NationalDoubleUtil';
import { RewardCarnivalCfg } from './RewardCarnivalCfg';

/** The pictures of the marks: twice as much today, and what only the festival has. */
export const MARK_DOUBLE = '187biaoqian03';
export const MARK_EXCLUSIVE = '353biaoqian';
/** Marks stand over the edge of a tab, where they leave its name free. */
const ABOVE_TAB = -8;
/** The exclusive mark stands that far to the right of the other. */
export const EXCLUSIVE_BESIDE = 44;
/** The carnival features no more on one day. */
const FEATURED = 4;

const functionsOf = (events: readonly number[]): number[] => events.map(PlayActivityUtil.getFuncIdByActivityId).filter((func) => func);
/** A timed event counts on its weekdays only. */
function takesPlace(id: number): boolean {
  const event = RewardCarnivalCfg.ins().getActivityCalendarId(id);
  return event <= 0 || ActivityCalendarMgr.ins().isInOpenDays(event);
}
function mark(node: SceneNode, source: string, on: boolean, x: number, y: number): void {
  const old = node.getChildByName(source);
  if (old) old.visible = on;
  else if (on) node.addChild(withProps(new Image(), { name: source, source, x, y, touchEnabled: false }));
}
const overlaps = (some: readonly number[], others: readonly number[]): boolean => some.some((one) => others.includes(one));

/** What the carnival after a merge of servers features, and the marks on the ways to it. */
export class RewardCarnivalUtil {
  /** Today's rows of the carnival; none while it does not run. */
  static getFeatured(): number[] {
    const cfg = RewardCarnivalCfg.ins();
    const day = dayOf(Activity_HefuRewardCarnival);
    const today = cfg.getAllIds().filter((id) => day > 0 && cfg.getOpenDay(id) === day);
    return today.filter(takesPlace).slice(0, FEATURED);
  }
  /** All functions behind the activity hall, and those of its two tabs. */
  static getAllFuncids(): readonly number[] {
    return [...RewardCarnivalUtil.getCommonFuncIds(), ...RewardCarnivalUtil.getKuafuFuncIds()];
  }
  static getCommonFuncIds = (): readonly number[] => functionsOf(PlayActivityIdList1);
  static getKuafuFuncIds = (): readonly number[] => functionsOf(PlayActivityIdList3);

  /** Says on a button that one of these functions brings twice as much today. */
  static addMainFanbeiImg(button: SceneNode, funcIds: readonly number[], image: string, x: number, y: number): void {
    const featured = RewardCarnivalUtil.getFeatured().map((id) => RewardCarnivalCfg.ins().getFuncId(id));
    mark(button, image, overlaps(funcIds, [...featured, ...NationalDoubleUtil.getAllFanbeiFuncIds()]), x, y);
  }
  static addMainZhuanshuImg(button: SceneNode, funcIds: readonly number[], image: string, x: number, y: number): void {
    mark(button, image, overlaps(funcIds, NationalDoubleUtil.getAllZhuanshuFuncIds()), x, y);
  }
  /** Puts the marks onto the tabs of a hub; buttons and functions stand in one order. */
  static addFanbeiImg(buttons: readonly SceneNode[], funcIds: readonly number[]): void {
    buttons.forEach((button, i) => RewardCarnivalUtil.addMainFanbeiImg(button, [funcIds[i]!], MARK_DOUBLE, 0, ABOVE_TAB));
  }
  static addZhuanshuImg(buttons: readonly SceneNode[], funcIds: readonly number[]): void {
    buttons.forEach((button, i) => RewardCarnivalUtil.addMainZhuanshuImg(button, [funcIds[i]!], MARK_EXCLUSIVE, EXCLUSIVE_BESIDE, ABOVE_TAB));
  }
}

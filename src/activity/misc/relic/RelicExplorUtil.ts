import { Activity_BgRelicExplor, Activity_KaifuRelicExplor } from '../../../ids/activities';
import { act, type ActivityHandle } from '../../base/act';

/** Of an area; all of them open its box. */
export const QUARTERS = 4;
const MAPS = ['260chujiditu', '260zhongjiditu', '260gaojiditu'];
const activity = (): ActivityHandle => act(Activity_BgRelicExplor, Activity_KaifuRelicExplor);
const mapUrl = (place: number, quarter: number | '' = ''): string => (MAPS[place] ? `resource/ui/68bg/${MAPS[place]}${quarter}.png` : '');

export class RelicExplorUtil {
  static getActivityId = (): number => activity().id;
  static checkOpen = (): boolean => activity().isOpen();
  static getPlanId = (activityId: number): number => act(activityId).plan();
  /** By the place of an area, from 0 on. */
  static getBgUrl = (place: number): string => mapUrl(place);
  static getMapUrls = (place: number): string[] => Array.from({ length: QUARTERS }, (_, i) => mapUrl(place, i + 1));
}

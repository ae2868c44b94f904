import { Activity_BgRelicExplor, Activity_KaifuRelicExplor } from '../../../ids/activities';
import { act, type ActivityHandle } from '../../base/act';

/** The number of quarters in an area; who has completed all of them can open its box. */
export const QUARTERS = 4;
const MAPS = ['260chujiditu', '260zhongjiditu', '260gaojiditu'];
const activity = (): ActivityHandle => act(Activity_BgRelicExplor, Activity_KaifuRelicExplor);
const mapUrl = (place: number, quarter: number | '' = ''): string => (MAPS[place] ? `resource/ui/68bg/${MAPS[place]}${quarter}.png` : '');

export class RelicExplorUtil {
  static getActivityId = (): number => activity().id;
  static checkOpen = (): boolean => activity().isOpen();
  static getPlanId = (activityId: number): number => act(activityId).plan();
  /** The picture of an area, by its place from 0 on. */
  static getBgUrl = (place: number): string => mapUrl(place);
  static getMapUrls = (place: number): string[] => Array.from({ length: QUARTERS }, (_, i) => mapUrl(place, i + 1));
}

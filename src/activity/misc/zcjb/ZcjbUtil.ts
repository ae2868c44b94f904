import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity } from '../../../ids/activities';
import { act } from '../../base/act';

export class ZcjbUtil {
  static checkZcjbOpen = (): boolean => act(Activity_KaifuZcjbActivity, Activity_BgZcjbActivity).isOpen();
  /** The step that the next draw is for; 0 without one. */
  static getSelectId = (drawable: readonly number[]): number => drawable[0] ?? 0;
}

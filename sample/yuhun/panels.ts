/*
 * Opens the yuhun panels on the state that playXiantong sets up, adding the xiantong, slot type or
 * jade that a panel needs.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { playXiantong as prepare } from '../xiantong/panels';

/**
 * Compare and property panels spread this and name a jade besides: 13 and 11.
 */
const worn = { xiantongId: 1, type: 1 };
export const samples: Record<number, Sample> = {
  [Panel.Panel_XiantongYuhunBagUI]: { data: worn, prepare },
  [Panel.Panel_XiantongYuhunCompareUI]: { data: { ...worn, yuhunUId: 13 }, prepare },
  [Panel.Panel_XiantongYuhunFenjieSelUI]: { prepare },
  [Panel.Panel_XiantongYuhunPropertyUI]: { data: { ...worn, yuhunUId: 11 }, prepare },
  [Panel.Panel_XiantongYuhunTipUI]: { data: { yuhunUId: 11 }, prepare },
  [Panel.Panel_XiantongYuhunTujianUI]: { prepare },
};

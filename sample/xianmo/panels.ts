/*
 * Plays two server messages, the state of the fight and three heroes for worship, and makes them
 * the preparation of the rank panel.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/**
 * Ids run from 30001 to 30003 and careers from 1 to 3.
 */
const heroes = ['云中鹤', '苏小小', '陆长庚'].map((name, i) => ({ id: 30001 + i, name, career: i + 1 }));

/** Three challenges are left, and the demons lead. */
export function playXianmo(): void {
  server.push('FairyDevilFightInfoNty', { camp: 1, buyCnt: 1, remiderCnt: 3 });
  server.push('FairyWorshipNty', { roleInfos: heroes });
}
export const samples: Record<number, Sample> = { [Panel.Panel_XianmoRankUI]: { prepare: playXianmo } };

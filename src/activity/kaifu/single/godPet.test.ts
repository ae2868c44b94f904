/*
 * Checks through the badge alone that both gold totals of the god pet lead to a claimable reward.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Badge } from '../../../ids/badges';

test('gold that reaches a reward of the god pet lights its badge, under either of its two ids', () => {
  // The row of plan 1 costs just 1 gold; if it counted, the badge would already be lit at 49.
  const tables = { kaifu_godPetComing: { 1: { gold: 50 } }, other_godPetComing: { 1: { plan_id: 2, gold: 50 }, 2: { plan_id: 1, gold: 1 } } };
  IntfcProxy.getCnfMgr().registerTables(tables as never);
  DotMgr.ins().initDotTree();
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.GodPetComingDraw);
  runActivities([6001, 2]);
  server.push('GodPetComingInfoNty', { gold: 49 });
  expect(isLit()).toBe(false);
  server.push('GodPetComingInfoNty', { gold: 50 });
  expect(isLit()).toBe(true);
  // Marks reward 1 of activity 6001 as taken, which leaves that list with nothing to claim.
  server.push('HolidayGiftNty', { infos: [{ activityId: 6001, gift: [1] }] });
  expect(isLit()).toBe(false);
  // Row 1 of the other table has the same id but its own gold and its own claims, so 50 gold
  // lights the badge again.
  server.push('KaifuGodPetComingInfoNty', { gold: 50 });
  expect(isLit()).toBe(true);
});

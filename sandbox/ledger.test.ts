/*
 * Spends 150 gold and checks that messages with a `gold` field agree with the ledger.
 */
import { expect, test } from 'vitest';
import { AttrType_Gold } from '../src/ids/attrTypes';
import { sandboxPlayer } from '../testing/sandboxRole';
import { spentGold } from './ledger';
import { changeAmount } from '../sample/role/server/role';

test('all activities tell the same amount of gold that was spent', () => {
  const told = new Map<string, unknown>();
  const player = sandboxPlayer((name, fields) => 'gold' in fields && told.set(name, fields.gold));
  changeAmount(player, AttrType_Gold, -150);
  expect(told.size).toBeGreaterThan(10);
  // These two count today alone. The ledger's total can be higher, as 6150 where a head start of
  // 6000 is booked on the day before.
  const ofToday = ['KaifuContinConsumeNty', 'HolidayContinuousConsumeNty'];
  expect(ofToday.map((name) => told.get(name))).toEqual([150, 150]);
  expect([...told].filter(([name, gold]) => gold !== spentGold(player) && !ofToday.includes(name))).toEqual([]);
});

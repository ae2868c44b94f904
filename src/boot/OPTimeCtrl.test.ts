import { expect, test } from 'vitest';
import { tips } from '../../testing/client';
import { outside, setOutside } from '../platform/outside';
import { Op_CreateRole, OPTimeCtrl } from './OPTimeCtrl';

test('a slot is free again after three seconds, or when the device clock was set back', () => {
  let second = 100;
  setOutside({ ...outside, deviceTime: () => second * 1000 + 400 });
  const slots = OPTimeCtrl.ins();
  const free = (at: number): boolean => {
    second = at;
    return slots.canTodo(Op_CreateRole);
  };
  expect(slots.checkAndDo(Op_CreateRole)).toBe(true);
  expect([101, 103, 104, 50].map(free)).toEqual([false, false, true, true]);
  second = 103;
  expect([slots.checkAndDo(Op_CreateRole, false), slots.checkAndDo(Op_CreateRole), slots.getTime(Op_CreateRole)]).toEqual([false, false, 100]);
  expect(tips).toEqual(['操作太频繁，请1秒后再试']);
  slots.clearTime(Op_CreateRole);
  expect(slots.checkAndDo(Op_CreateRole)).toBe(true);
});

import { expect, test } from 'vitest';
import { sandboxPlayer } from '../testing/sandboxRole';
import { entered, handlers, progress, Task_Level, Task_Stage, Task_Strengthen } from './task';

test('the main line counts what was reached before its turn, pays once, and has an end', () => {
  let info: unknown;
  const player = sandboxPlayer((_, fields) => {
    if ('taskInfo' in fields) info = fields.taskInfo;
  });
  const strengthen = (times: number): void => Array.from({ length: times }).forEach(() => progress(player, Task_Strengthen));
  entered(player);
  progress(player, Task_Stage, 6);
  progress(player, Task_Level, 33);
  strengthen(3);
  handlers.ClientActionReq!({ taskId: 3, param: 3 }, player);
  expect(info).toEqual({ taskId: 6, param: 3, unawardTaskId: [1, 2, 3, 4, 5] });
  handlers.GetTaskRewardReq!({ taskId: 2 }, player);
  expect(() => handlers.GetTaskRewardReq!({ taskId: 2 }, player)).toThrow();
  strengthen(5);
  expect(info).toEqual({ taskId: -1, param: 0, unawardTaskId: [1, 3, 4, 5, 6, 7] });
});

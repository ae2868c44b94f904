/*
 * Runs a role through the whole line of main tasks in a sandbox and watches the task info that
 * gets pushed. Progress is reported partly before its task is due, to see that it is kept.
 */
import { expect, test } from 'vitest';
import * as Type from '../../src/task/main/taskTypes';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { entered, handlers, progress } from './server';

test('the main line counts what was reached before its turn, pays once, and has an end', () => {
  let info: unknown;
  // Only the latest task info is kept, so each expectation sees the state after all steps above
  // it.
  const player = sandboxPlayer((_, fields) => {
    if ('taskInfo' in fields) info = fields.taskInfo;
  });
  // Without a target value each call adds one to what was reached.
  const often = (type: number, times: number): void => Array.from({ length: times }).forEach(() => progress(player, type));
  entered(player);
  progress(player, Type.TaskType_Stage, 6);
  progress(player, Type.TaskType_Level, 33);
  often(Type.TaskType_Strengthen, 3);
  // The handler finds the type by the task id and ignores param.
  handlers.ClientActionReq!({ taskId: 3, param: 3 }, player);
  progress(player, Type.TaskType_Wear);
  handlers.ClientActionReq!({ taskId: 6, param: 0 }, player);
  // Task 8 already stands at 3, from the three strengthenings reported earlier.
  expect(info).toEqual({ taskId: 8, param: 3, unawardTaskId: [1, 2, 3, 4, 5, 6, 7] });
  handlers.GetTaskRewardReq!({ taskId: 2 }, player);
  // Collecting took 2 off the list, so asking again must throw.
  expect(() => handlers.GetTaskRewardReq!({ taskId: 2 }, player)).toThrow();
  often(Type.TaskType_Mount, 3);
  often(Type.TaskType_DailyBoss, 1);
  progress(player, Type.TaskType_Treasure, 3);
  progress(player, Type.TaskType_TreasureBox);
  often(Type.TaskType_Strengthen, 5);
  // Param 6 is the stage reported at the start, carried over to task 106.
  expect(info).toEqual({ taskId: 106, param: 6, unawardTaskId: [1, 3, 4, 5, 6, 7, 8, 101, 102, 103, 104, 105] });
  progress(player, Type.TaskType_Stage, 12);
  often(Type.TaskType_WorldBoss, 1);
  often(Type.TaskType_Arena, 1);
  progress(player, Type.TaskType_Guild, 1);
  often(Type.TaskType_DailyBoss, 1);
  progress(player, Type.TaskType_Level, 40);
  // With no task left the id is -1; the rewards still waiting are not compared here.
  expect(info).toMatchObject({ taskId: -1, param: 0 });
});

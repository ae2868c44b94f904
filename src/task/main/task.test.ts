/*
 * Pushes task records through the test server and checks what the client reports back, when the
 * guide stops, and what TaskMgr answers without a task.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { Clock } from '../../platform/Clock';
import { GuideMgr } from '../guide/GuideMgr';
import { TaskMgr } from './TaskMgr';

const AUTO_BATTLE = 6;
const push = (taskId: number, unawardTaskId: number[] = []): void => server.push('TaskInfoNty', { taskInfo: { taskId, param: 0, unawardTaskId } });

test('only the client sees that the role fights by itself, and says so until the task is done', () => {
  const stop = vi.spyOn(GuideMgr.ins(), 'stopGuide');
  const fights = vi.spyOn(GuajiTrigger.ins(), 'getAutoFight').mockReturnValue(false);
  push(AUTO_BATTLE);
  expect(server.sent).toEqual([]);
  fights.mockReturnValue(true);
  push(AUTO_BATTLE);
  push(AUTO_BATTLE);
  // Now the task waits for its reward, so this push sends no report and instead starts the 300 ms
  // wait for stopGuide.
  push(AUTO_BATTLE, [AUTO_BATTLE]);
  expect(server.sent.map(({ name, message }) => [name, message.taskId])).toEqual([
    ['ClientActionReq', AUTO_BATTLE],
    ['ClientActionReq', AUTO_BATTLE],
  ]);
  Clock.ins().advance(299);
  expect(stop).not.toHaveBeenCalled();
  Clock.ins().advance(1);
  expect(stop).toHaveBeenCalledOnce();
});

test.each([
  ['before the server has spoken', undefined, [3, 8, -1]],
  ['without a task', { taskId: -1, param: 0, unawardTaskId: [] }, [-1, -1, -1]],
  ['without a record', null, [-1, -1, -1]],
])('%s every question has an answer, and nothing is reported without a task', (_what, info, answers) => {
  const task = TaskMgr.ins();
  if (info !== undefined) task.initTaskInfo(info);
  expect([task.getCurTaskId(), task.getCurTaskType(), task.get1stUnawardTask()]).toEqual(answers);
  task.notifyTaskClientAct(0);
  // Left alone, TaskMgr holds its starting task 3, whose report is sent; a task id of -1 and a
  // null record both give -1, which notifyTaskClientAct drops.
  expect(server.sent).toHaveLength(info === undefined ? 1 : 0);
});

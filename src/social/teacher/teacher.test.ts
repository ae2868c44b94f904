/*
 * Drives the teacher feature from outside: the tests push server messages, set the server time,
 * tap buttons and compare what is shown, which badges are lit and what was sent. Rows, badges and
 * buttons are checked together because they must agree on the same state in TeacherMgr. Times are
 * counted from one fixed midnight, with the relation beginning an hour after it.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { question, shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { sent, server } from '../../../testing/server';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BagMgr } from '../../common/item/BagMgr';
import { DAY, HOUR } from '../../common/timeUnits';
import * as dots from '../../dot/rules/teacher';
import { Panel_TeacherTransmitingUI } from '../../ids/panels';
import { Stage } from '../../platform/Stage';
import { SubTeacherUI } from './SubTeacherUI';
import { TeacherMgr } from './TeacherMgr';
import { StudentTaskItem_IR, TeacherTaskItem_IR } from './teacherRows';
import type { TeacherTransmitingUI } from './TeacherTransmitingUI';
import { TeacherUtil } from './TeacherUtil';

/** A midnight of the server. */
const MIDNIGHT = Date.parse('2024-03-05T00:00:00+08:00') / 1000;
/**
 * A relation begun at one o'clock. Tasks and the two transmission flags are left out unless a test
 * gives them.
 */
const bond = (more: object = {}): object => ({ roleId: 5, name: '陆长庚', career: 1, time: MIDNIGHT + HOUR, ...more });
/**
 * Each push replaces both the bond and the drawn tasks, so a call without a list also forgets what
 * was drawn before.
 */
const teach = (more: object = {}, taskList: number[] = []): void => server.push('TeacherMasterInfoNty', { master: bond(more), taskList });

/**
 * Puts the tab straight on the stage; the scene has to be entered first.
 */
function openTab(): SubTeacherUI {
  enterTestScene();
  const panel = new SubTeacherUI();
  Stage.ins().addChild(panel);
  return panel;
}

// The first day ends at the next midnight, 23 hours after a start at one o'clock. One day thus
// lasts until 23 hours later, three days until 23 hours and two days later. A minute before that
// something is left, at the very second nothing is.
test.each([
  [1, 23 * HOUR - 60, true],
  [1, 23 * HOUR, false],
  [3, 23 * HOUR + 2 * DAY - 60, true],
  [3, 23 * HOUR + 2 * DAY, false],
])('of a relation of %i days, begun an hour after midnight, %i seconds later something is left: %s', (days, later, left) => {
  vi.spyOn(TeacherMgr.ins(), 'getTotalLeaveTeacherDay').mockReturnValue(days);
  NetTimer.ins().setServerTime(MIDNIGHT + HOUR + later);
  expect(TeacherUtil.isRunning(MIDNIGHT + HOUR)).toBe(left);
});

// The item is checked before the number of students. Without it, or with two students, the tip
// comes at once and no request is sent. With one item and one student the request goes out, and
// its tip waits for the reply.
test.each([
  [0, 0, '拜师道具不足'],
  [1, 2, '最多收两名徒弟'],
  [1, 1, undefined],
])('with %i invitations and %i students', (items, students, tip) => {
  vi.spyOn(BagMgr.ins(), 'getItemCountByItemId').mockReturnValue(items);
  // All these students share one role id, which is enough because recruit looks only at their
  // number.
  server.push('TeacherDisciplesInfoNty', { disciples: Array.from({ length: students }, () => bond()) });
  TeacherUtil.recruit(9);
  expect([tips[0], server.sent.length]).toEqual([tip, tip ? 0 : 1]);
  if (tip) return;
  server.last('TeacherRecruitReq').reply({});
  expect(tips).toEqual(['收徒邀请已发出']);
});

// Rows fall into three groups: those that can be drawn, those still open, and those drawn. Within
// each group they stand here in the order of their ids.
test('what can be drawn is the first task, what was drawn the last; badge and button agree', () => {
  NetTimer.ins().setServerTime(MIDNIGHT + 2 * HOUR);
  FuncMgr.ins().isFuncOpen = () => true;
  server.push('RoleInfoNty', { id: 7, lv: 30 });
  const tasks = [
    { ck: 1, cv: 1 },
    { ck: 2, cv: 1 },
  ];
  // Task 1 is done and drawn, so it goes last. Task 2 also has a count of 1 but needs more, so
  // nothing can be drawn and the badge stays dark.
  teach({ tasks }, [1]);
  const panel = openTab();
  const ids = (): number[] => rowsOf(panel.taskScroller, TeacherTaskItem_IR).map(({ data }) => data.id);
  const badge = new dots.Dot_marryUI_subTeacherUI_myTeacherBtn_draw();
  expect([ids(), badge.checkActive()]).toEqual([[2, 4, 8, 9, 1], false]);
  // 7 is the player's own id from RoleInfoNty, so the progress lands in the bond with his teacher.
  // Task 4 is now done and moves to the top.
  server.push('TeacherTaskUpNty', { roleId: 7, taskInfo: { ck: 4, cv: 1 } });
  expect([ids(), badge.checkActive()]).toEqual([[4, 2, 8, 9, 1], true]);
  tap(rowsOf(panel.taskScroller, TeacherTaskItem_IR)[0]!.drawBtn);
  // The reply carries the whole list of drawn tasks, the old 1 included, since it replaces the
  // stored one.
  server.last('TeacherAwardGetReq').reply({ taskList: [1, 4] });
  expect([ids(), badge.checkActive()]).toEqual([[2, 8, 9, 1, 4], false]);
});

// Walks through the states in order: nothing passed on yet, passed on, taken, and the relation
// over. The first badge is lit only while the experience waits to be taken, the second only at the
// end.
test('the transmission can be taken until the time is up, then the student graduates', () => {
  NetTimer.ins().setServerTime(MIDNIGHT + 2 * HOUR);
  FuncMgr.ins().isFuncOpen = () => true;
  const badges = [new dots.Dot_marryUI_subTeacherUI_myTeacherBtn_receiveBtn(), new dots.Dot_marryUI_subTeacherUI_myTeacherBtn_perfectOutBtn()];
  const lit = (): boolean[] => badges.map((badge) => badge.checkActive());
  const panel = openTab();
  const { actBtn, timeLabel } = panel.teacherComp;
  teach();
  expect([actBtn.visible, actBtn.enabled, lit()]).toEqual([true, false, [false, false]]);
  teach({ isTransmit: true });
  expect([actBtn.enabled, lit()]).toEqual([true, [true, false]]);
  teach({ isTransmit: true, isReceive: true });
  expect([...shown(actBtn, timeLabel), lit()]).toEqual([false, true, [false, false]]);
  // Seven days after the midnight the relation is over, so the ways to graduate take the place of
  // the tasks.
  NetTimer.ins().setServerTime(MIDNIGHT + 7 * DAY);
  teach();
  expect([...shown(panel.taskGrp, panel.outGrp), lit()]).toEqual([false, true, [false, true]]);
  tap(panel.ordinaryOutBtn);
  tap(question().confirmBtn);
  tap(panel.perfectOutBtn);
  tap(question().confirmBtn);
  // Both ways out are tapped and confirmed, yet just one graduation request, of type 1, may be
  // sent.
  const graduations = server.sent.filter(({ name }) => name === 'TeacherGraduationReq');
  expect(graduations.map(({ message }) => message.type)).toEqual([1]);
});

// With one student the first place shows him and his tasks, the finished task 1 last. Choosing the
// empty second place clears the rows and shows the label instead; its link opens the invitations.
test('the place of a missing student leads to those who may fill it', () => {
  NetTimer.ins().setServerTime(MIDNIGHT + 2 * HOUR);
  server.push('TeacherDisciplesInfoNty', { disciples: [bond({ tasks: [{ ck: 1, cv: 1 }] })] });
  const panel = openTab();
  const ids = (): number[] => rowsOf(panel.studentTaskScroller, StudentTaskItem_IR).map(({ data }) => data.id);
  expect([...shown(panel.studentCompList[0], panel.studentCompList[1], panel.noTaskLabel), ids()]).toEqual([true, false, false, [2, 4, 8, 9, 1]]);
  tap(panel.studentBtn2);
  expect([panel.noTaskLabel.visible, ids()]).toEqual([true, []]);
  tap(panel.findLabelList[1]);
  expect(shown(panel.myStudentGrp, panel.inviteGrp)).toEqual([false, true]);
});

test('who leaves before the five seconds are over passes nothing on', () => {
  enterTestScene();
  const open = (): TeacherTransmitingUI => openPanel(Panel_TeacherTransmitingUI, { roleId: 5, type: 1 });
  const early = open();
  // 4.9 seconds at 20 per cent each make 98, just short of the request.
  early.update(4.9);
  expect(early.expLabel.text).toBe('98%');
  tap(early.bgComp.closeBtn!);
  expect(sent('TeacherTransmitReq')).toBe(0);
  const panel = open();
  panel.update(2.5);
  // 2.5 and 2.6 make 5.1 seconds, so this second step crosses the limit, sends the one request and
  // closes the panel.
  panel.update(2.6);
  expect([sent('TeacherTransmitReq'), UILayerMgr.ins().hasUILayer(Panel_TeacherTransmitingUI)]).toEqual([1, false]);
});

/*
 * Drives the dots between a student and their teacher. The three on the student's side go through
 * one helper that first makes sure there is a teacher, and split on whether the teaching time is
 * still running. The one on the teacher's side looks up a student by slot and needs no teacher.
 */
import { type Rule, rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_TeacherAwardGet, DotEvent_TeacherDisciplesInfo, DotEvent_TeacherMasterInfo } from '../../ids/dotEvents';
import { Func_Teacher } from '../../ids/functions';
import { TeacherCfg } from '../../social/teacher/TeacherCfg';
import { TeacherMgr } from '../../social/teacher/TeacherMgr';
import { TeacherUtil } from '../../social/teacher/TeacherUtil';

const withTeacher = (test: (teacher: TeacherMgr) => boolean, ...events: number[]): Rule => ({
  func: Func_Teacher,
  events: [DotEvent_TeacherMasterInfo, ...events],
  // The order matters: the inner test is reached only once a teacher exists, so it may read the
  // teacher's data without checking again.
  test: () => TeacherMgr.ins().hasTeacher() && test(TeacherMgr.ins()),
});
const isRunning = (teacher: TeacherMgr): boolean => TeacherUtil.isRunning(teacher.getTeacherTime());

/**
 * Shows between two moments: the teacher has transmitted, and the student has not received it yet.
 */
export const Dot_marryUI_subTeacherUI_myTeacherBtn_receiveBtn = rule(
  () => withTeacher((teacher) => isRunning(teacher) && teacher.isTeacherTransmit() && !teacher.isReceiveTransmit()),
  Badge.TeacherReceive,
);
/**
 * The exact opposite of the time condition in the two neighbouring rules, so it never shows
 * together with them.
 */
export const Dot_marryUI_subTeacherUI_myTeacherBtn_perfectOutBtn = rule(() => withTeacher((teacher) => !isRunning(teacher)), Badge.TeacherPerfectOut);
/** Once the time is up, the tasks give way to the graduation. */
export const Dot_marryUI_subTeacherUI_myTeacherBtn_draw = rule(
  () => withTeacher((teacher) => isRunning(teacher) && TeacherCfg.ins().getTaskIds().some(TeacherUtil.canDrawTask), DotEvent_TeacherAwardGet),
  Badge.TeacherDraw,
);
/** The student, by the dot type. */
const slots: Readonly<Record<number, number | undefined>> = { [Badge.StudentTransmit1]: 1, [Badge.StudentTransmit2]: 2 };
export const Dot_marryUI_subTeacherUI_myStudentBtn_transmit = rule(
  (dotType: number) => ({
    func: Func_Teacher,
    events: [DotEvent_TeacherDisciplesInfo],
    // A dot type that is not in the table asks for student 0. When no student comes back, the dot
    // stays dark.
    test: () => {
      const student = TeacherMgr.ins().getStudent(slots[dotType] ?? 0);
      return !!student && TeacherUtil.isRunning(student.time) && !student.isTransmit;
    },
  }),
  (dotType: number) => dotType,
);

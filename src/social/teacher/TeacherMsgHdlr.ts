/*
 * Connects the teacher messages to TeacherMgr. An entry under requests gives the message to send,
 * how the caller's parameters become its body, what the reply stores and, for two of them, a badge
 * event. An entry under pushes stores what the server sends unasked and names the event that makes
 * badges look again. Views never get the data from here; they read it from TeacherMgr.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { TeacherMgr } from './TeacherMgr';

/**
 * Holds the accessor and not its result, so the manager is fetched when a message is handled, not
 * when the module loads.
 */
const teacher = TeacherMgr.ins;
/** Raises a badge's event at once, and again when the reply has changed something. */
const raising = (event: number): { sent: () => void; dots: readonly DotEventArgs[] } => ({
  sent: () => MsgHdlr.raiseDots([[event]]),
  dots: [[event]],
});

export class TeacherMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_TEACHER_TeacherList]: request('TeacherListReq', undefined, ({ invite }) => teacher().initInviteInfos(invite)),
    [Net.NetMsg_TEACHER_TeacherRecruit]: request(
      'TeacherRecruitReq',
      (p: { roleId: number }) => p,
      ({ recruitList }) => teacher().initRecruitList(recruitList),
    ),
    [Net.NetMsg_TEACHER_TeacherTransmit]: request('TeacherTransmitReq', (p: { roleId: number }) => p),
    [Net.NetMsg_TEACHER_TeacherAccRecruit]: request(
      'TeacherAccRecruitReq',
      (p: { roleId: number; isAcc: boolean }) => p,
      undefined,
      raising(Dot.DotEvent_TeacherInviteInfo),
    ),
    [Net.NetMsg_TEACHER_onTeacherNotice]: request('TeacherNoticeReq'),
    [Net.NetMsg_TEACHER_onTeacherAwardGet]: request(
      'TeacherAwardGetReq',
      (p: { taskId: number }) => p,
      ({ taskList }) => teacher().initTaskList(taskList),
      raising(Dot.DotEvent_TeacherAwardGet),
    ),
    [Net.NetMsg_TEACHER_TeacherGraduation]: request('TeacherGraduationReq', (p: { type: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_TEACHER_TeacherMasterInfoNty]: push(
      'TeacherMasterInfoNty',
      ({ master, taskList }) => {
        // A null master is stored as it is, and hasTeacher then answers false. The list of drawn
        // tasks is replaced whole, not merged.
        teacher().initTeacherInfo(master);
        teacher().initTaskList(taskList);
      },
      [[Dot.DotEvent_TeacherMasterInfo]],
    ),
    [Net.NetMsg_TEACHER_TeacherDisciplesInfoNty]: push('TeacherDisciplesInfoNty', ({ disciples }) => teacher().initStudentInfos(disciples), [
      [Dot.DotEvent_TeacherDisciplesInfo],
    ]),
    /** A task that is done now has a reward to draw. */
    [Net.NetMsg_TEACHER_onTeacherTaskUpNty]: push(
      'TeacherTaskUpNty',
      ({ roleId, taskInfo }) => {
        // The player's own id updates the bond with his teacher, another id the student who has
        // it; an id that fits no student changes nothing.
        if (taskInfo) teacher().setTaskInfos(roleId, taskInfo);
      },
      [[Dot.DotEvent_TeacherMasterInfo]],
    ),
    [Net.NetMsg_TEACHER_TeacherInviteInfoNty]: push('TeacherInviteInfoNty', ({ invite }) => teacher().initTeacherInviteInfos(invite), [
      [Dot.DotEvent_TeacherInviteInfo],
    ]),
  };
}

/*
 * Fills the client with a staged teaching situation by pushing server messages. playTeacher sets
 * up the role first, then pushes a teacher, a student and two invitations, and the sample for the
 * transmitting panel uses it as its preparation.
 */
import * as Panel from '../../src/ids/panels';
import { NetTimer } from '../../src/app/NetTimer';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** A teacher who has passed on experience, one student, and an offer. */
export function playTeacher(): void {
  playRole();
  const time = Math.floor(NetTimer.ins().getServerTime());
  const tasks = [
    { ck: 1, cv: 1 },
    { ck: 2, cv: 2 },
  ];
  server.push('TeacherMasterInfoNty', {
    master: { roleId: 901, name: '陆长庚', career: 3, lv: 71, online: true, time, isTransmit: true, tasks },
    taskList: [1],
  });
  server.push('TeacherDisciplesInfoNty', { disciples: [{ roleId: 902, name: '叶知秋', career: 4, lv: 45, online: true, time, tasks }] });
  const invite = [
    { roleId: 903, name: '柳如是', lv: 66, isInvite: true },
    { roleId: 904, name: '白玉京', lv: 39 },
  ];
  server.push('TeacherInviteInfoNty', { invite });
}
/**
 * The data's roleId 901 is the teacher pushed above, so the two must change together.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_TeacherTransmitingUI]: { data: { roleId: 901, type: 2 }, prepare: playTeacher },
};

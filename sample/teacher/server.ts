/*
 * Plays the server side of teaching: offers, bonds between teacher and student, daily tasks,
 * passing on experience, and graduation. Requests come in through handlers and change the Bonds
 * kept for a role, then tell pushes the new state to that role's game lines. A relation between
 * two players is held twice, once under each role, so both copies have to change together. Ids
 * that nobody plays have no copy of their own, and timers of ANSWERS milliseconds act for them.
 * Entering, a new day and practised lessons arrive through the other exported functions.
 */
import type { Messages } from '../../src/ids/messages';
import { DAY } from '../../src/common/timeUnits';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { gain, take } from '../common/server';
import { type Deed, timesToday } from '../lilian/server';
import { mailTo } from '../mail/server';
import { actorOf, linesOf, personOf, roleOf, strangers } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import type { Fields, Player } from '../../sandbox/server/Player';
import { type Role, seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

/**
 * Makes roleId required, because bonds are found and compared by it.
 */
type Bond = Fields<Messages['TeacherBond']> & { roleId: number };
const EXP_ITEM = 4;
/** Milliseconds until a stranger answers, transmits or receives. */
const ANSWERS = 1000;

interface Bonds {
  master: Bond | null;
  students: Bond[];
  /** Tasks whose reward was drawn. */
  drawn: number[];
  /** Who offers to teach this role. */
  offers: Set<number>;
}
const all = new WeakMap<Role, Bonds>();
/**
 * Creates an empty record on first use, so callers need no check for a missing one. Asking
 * therefore leaves a record behind, which matters to entered.
 */
const bondsOf = (role: Role): Bonds => all.get(role) ?? all.set(role, { master: null, students: [], drawn: [], offers: new Set() }).get(role)!;

const TASKS = 'teacher_task';
/** The tasks of a student, and what fulfils them. */
const lessons: Readonly<Record<number, Deed>> = { 1: 'logIn', 2: 'boss', 4: 'team', 8: 'material', 9: 'escort' };
/** How far a student is today; strangers have logged in and beaten their bosses. */
function tasksOf(player: Player, studentId: number): { ck: number; cv: number }[] {
  const role = roleOf(player, studentId);
  const need = (id: number): number => number(TASKS, id, 'rewardTimes');
  // A played role's count is capped at what the task needs: 5 deeds where 3 are needed give 3. An
  // id that nobody plays has tasks 1 and 2 complete and 0 in the others.
  const times = (id: number): number => (role ? Math.min(timesToday(actorOf(player, role), lessons[id]!), need(id)) : id <= 2 ? need(id) : 0);
  return rowIds(TASKS).map((id) => ({ ck: id, cv: times(id) }));
}
/** What a task that is done brings the teacher. */
function payTeacher(teacher: Player, taskId: number): void {
  const [attrType, amount] = column<[number, number]>(TASKS, taskId, 'teacher_poins');
  changeAmount(teacher, attrType, amount);
}

/**
 * Copies the person's data as it is now. The bond's start, since, is in seconds, and an unknown id
 * is refused.
 */
function bond(player: Player, roleId: number, since = seconds()): Bond {
  const { name, career, lv, online } = personOf(player, roleId) ?? refuse('unmet');
  return { roleId, name, career, lv, online, time: since };
}

/** Those who want to teach the role, and the weaker ones, who may learn from it. */
function invitesOf(player: Player, role: Role): Fields<Messages['TeacherInvite']>[] {
  // Offers are listed only while the role has no teacher. Strangers below level 55 follow, without
  // those who are students already, and a missing level counts as 0. The last map cuts the entries
  // down to the four fields of the message.
  const { master, students, offers } = bondsOf(role);
  const own = [...(master ? [] : offers)].map((id) => ({ ...personOf(player, id), roleId: id, isInvite: true }));
  const taken = students.map(({ roleId }) => roleId);
  const weaker = strangers(player).filter(({ id, lv = 0 }) => lv < 55 && !taken.includes(id));
  return [...own, ...weaker.map((one) => ({ ...one, roleId: one.id, isInvite: false }))].map(({ roleId, name, lv, isInvite }) => ({
    roleId,
    name,
    lv,
    isInvite,
  }));
}
/**
 * Pushes to the lines of role, which need not be the player who caused the change; player serves
 * for the lookups.
 */
function tell(player: Player, role: Role): void {
  const { master, students, drawn } = bondsOf(role);
  for (const one of linesOf(player, role.roleId)) {
    if (one.line !== 'game') continue;
    // Without a teacher, spreading null adds nothing, so the message then has no master field at
    // all.
    one.push('TeacherMasterInfoNty', { ...(master && { master: { ...master, tasks: tasksOf(player, role.roleId) } }), taskList: drawn });
    one.push('TeacherDisciplesInfoNty', { disciples: students.map((student) => ({ ...student, tasks: tasksOf(player, student.roleId) })) });
    one.push('TeacherInviteInfoNty', { invite: invitesOf(player, role) });
  }
}
/** The same relation as the other side has it, if somebody plays that role. */
const seenBy = (player: Player, roleId: number, side: 'master' | 'students'): Bond | undefined => {
  // The result is undefined when nobody plays the id or no bond is found, and change accepts that.
  const role = roleOf(player, roleId);
  const bonds = role && bondsOf(role);
  return side === 'master' ? (bonds?.master ?? undefined) : bonds?.students.find((one) => one.roleId === player.role.roleId);
};
function change(player: Player, sides: (Bond | undefined)[], now: Partial<Bond>): void {
  // Changes the records in place, because the bonds hold these same objects. An absent side is
  // replaced by a throwaway object.
  for (const side of sides) Object.assign(side ?? {}, now);
  tell(player, player.role);
}
/** Does what the other side would do, a little later; another player does it himself. */
function later(player: Player, one: Bond, now: Partial<Bond>): void {
  if (!roleOf(player, one.roleId)) setTimeout(() => change(player, [one], now), ANSWERS);
}

function becomeStudent(player: Player, teacherId: number): void {
  // A set keeps insertion order, so this is the second offer that was made.
  const elder = Array.from(bondsOf(player.role).offers)[1];
  const master = bond(player, teacherId, seconds() - (teacherId === elder ? globals.teacher_total_day! * DAY : 0)); // with the second his time is up at once
  Object.assign(bondsOf(player.role), { master, drawn: [] });
  const teacher = roleOf(player, teacherId);
  if (teacher) {
    // The teacher gets a record of his own about the student, and from here on the relation exists
    // twice.
    bondsOf(teacher).students.push(bond(player, player.role.roleId));
    tell(player, teacher);
  }
  later(player, master, { isTransmit: true });
}
function recruit(player: Player, roleId: number): void {
  const { students } = bondsOf(player.role);
  const student = bond(player, roleId); // refuses an id that nobody has, before it costs anything
  const other = roleOf(player, roleId);
  // A standing offer and an existing student are both refused before the item is taken.
  const isAsked = other && bondsOf(other).offers.has(player.role.roleId);
  if (isAsked || students.some((one) => one.roleId === roleId)) refuse('unmet');
  take(player, globals.teacher_cost_item_id!, 1);
  if (other) {
    // A played role only receives the offer here; it becomes a student when it accepts.
    bondsOf(other).offers.add(player.role.roleId);
    return tell(player, other);
  }
  students.push(student);
  // A stranger is a student at once. The tasks that tasksOf reports as done for him, 1 and 2, are
  // paid to the teacher a second later.
  setTimeout(() => {
    for (const { ck, cv } of tasksOf(player, roleId)) if (cv) payTeacher(player, ck);
    tell(player, player.role);
  }, ANSWERS);
}
/**
 * As teacher the player gives, and isTransmit is set on both copies. As student he receives, which
 * needs isTransmit to be set already, and then isReceive is set on both. The experience comes from
 * the row of the player's own level, with a separate column for each side.
 */
function transmit(player: Player, roleId: number): void {
  const { master, students } = bondsOf(player.role);
  const student = students.find((one) => one.roleId === roleId);
  const { lv } = player.role;
  if (student) {
    change(player, [student, seenBy(player, roleId, 'master')], { isTransmit: true });
    gain(player, [[EXP_ITEM, number('teacher_exp', lv, 'teacher_exp')]]);
    later(player, student, { isReceive: true });
  } else if (master?.isTransmit && master.roleId === roleId) {
    change(player, [master, seenBy(player, roleId, 'students')], { isReceive: true });
    gain(player, [[EXP_ITEM, number('teacher_exp', lv, 'student_exp')]]);
  } else refuse('unmet');
  const other = roleOf(player, roleId);
  if (other) tell(player, other);
}

/** A teacher passes something on to each student once a day. */
export function dawned({ role }: Player): void {
  const { master, students } = bondsOf(role);
  bondsOf(role).drawn = [];
  // Resets this role's copies only; the other side's copies are reset when dawned runs for that
  // role.
  for (const one of [...(master ? [master] : []), ...students]) Object.assign(one, { isTransmit: false, isReceive: false });
}
/** The student has done something that may be a lesson. */
export function practised(player: Player): void {
  if (bondsOf(player.role).master) tell(player, player.role);
}
export const entered = (player: Player): void => {
  // Has to be asked before bondsOf, which would create the record. Strangers above level 65 thus
  // make their offers once, and a declined one does not return at the next entry while the record
  // lives.
  if (!all.has(player.role)) {
    const elders = strangers(player).filter(({ lv = 0 }) => lv > 65);
    for (const { id } of elders) bondsOf(player.role).offers.add(id);
  }
  tell(player, player.role);
};

export const handlers: Handlers = {
  TeacherListReq: (_message, player) => ({ invite: invitesOf(player, player.role) }),
  TeacherRecruitReq: ({ roleId }, player) => recruit(player, roleId),
  // becomeStudent looks at the offers, so the deletion has to come after it. Declining only
  // deletes.
  TeacherAccRecruitReq: ({ roleId, isAcc }, player) => {
    if (isAcc) becomeStudent(player, roleId);
    bondsOf(player.role).offers.delete(roleId);
    tell(player, player.role);
  },
  TeacherTransmitReq: ({ roleId }, player) => transmit(player, roleId),
  /** Everybody without a teacher hears who wants to teach. */
  TeacherNoticeReq: (_message, player) => {
    for (const { role } of player.everyone) {
      // Roles that have a teacher get no offer. Repeating the request adds no second one, since
      // offers is a set.
      if (role === player.role || bondsOf(role).master) continue;
      bondsOf(role).offers.add(player.role.roleId);
      tell(player, role);
    }
  },
  TeacherAwardGetReq: ({ taskId }, player) => {
    const { drawn, master } = bondsOf(player.role);
    const times = tasksOf(player, player.role.roleId).find(({ ck }) => ck === taskId)?.cv ?? 0;
    // A rewardTimes of 0 turns into Infinity, so such a task can never be drawn.
    if (!master || drawn.includes(taskId) || times < (number(TASKS, taskId, 'rewardTimes') || Infinity)) refuse('unmet');
    drawn.push(taskId);
    const teacher = roleOf(player, master.roleId);
    // Only a played teacher is paid; the student's experience comes in either case.
    if (teacher) payTeacher(actorOf(player, teacher), taskId);
    gain(player, [[EXP_ITEM, number('teacher_task_exp', player.role.lv, 'exp')]]);
    return { taskList: drawn };
  },
  TeacherGraduationReq: ({ type }, player) => {
    const { master } = bondsOf(player.role);
    if (!master) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number('teacher_out', type, 'gold_cost'));
    bondsOf(player.role).master = null;
    const teacher = roleOf(player, master!.roleId);
    if (teacher) {
      // Both copies of the bond must go, or the teacher would still list a student who has
      // graduated.
      bondsOf(teacher).students = bondsOf(teacher).students.filter(({ roleId }) => roleId !== player.role.roleId);
      mailTo(
        actorOf(player, teacher),
        column('teacher_out', type, 'teacher_reward'),
        '徒弟出师',
        `您的徒弟${player.role.roleName}已经出师，这是您的师父奖励。`,
      );
      tell(player, teacher);
    }
    tell(player, player.role);
    // A type without a student_reward gives nothing instead of failing.
    gain(player, column('teacher_out', type, 'student_reward') ?? []);
  },
};

import { SN } from '../boot/SN';
import type { Side } from './battleRecord';
import { RecordKind } from './unitKinds';

/** What a fighter's figure does. Side 1 is seen from behind, side 2 from the front. */
export enum ActSt {
  StandFront = 1,
  StandBack = 2,
  RunFront = 3,
  RunBack = 4,
  AttackFront = 5,
  AttackBack = 6,
  BeatkedFront = 7,
  BeatkedBack = 8,
  DieFront = 11,
  DieBack = 12,
  Attack2Front = 15,
  Attack2Back = 16,
}

const labels: Readonly<Record<ActSt, string>> = {
  [ActSt.StandFront]: 'standfront',
  [ActSt.StandBack]: 'standback',
  [ActSt.RunFront]: 'runfront',
  [ActSt.RunBack]: 'runback',
  [ActSt.AttackFront]: 'attackfront',
  [ActSt.AttackBack]: 'attackback',
  [ActSt.BeatkedFront]: 'beatkedfront',
  [ActSt.BeatkedBack]: 'beatkedback',
  [ActSt.DieFront]: 'diefront',
  [ActSt.DieBack]: 'dieback',
  [ActSt.Attack2Front]: 'attackfront2',
  [ActSt.Attack2Back]: 'attackback2',
};
const isFront = (state: ActSt): boolean => state % 2 === 1;
const isRun = (state: ActSt): boolean => state === ActSt.RunFront || state === ActSt.RunBack;

/** The clip's label for a state, of the figure of a kind of fighter. */
export const state2Str = (_kind: RecordKind, state: ActSt): string => labels[state] ?? 'standfront';
/** Riding figures are clips of their own with the same labels. */
export const state2Str_PLAYER_ON_MOUNT = (state: ActSt): string => state2Str(RecordKind.Player, state);
/** Mounts only stand and run; some have a second way to stand. */
export function state2Str_MOUNT(state: ActSt, secondStand: boolean): string {
  const front = isFront(state);
  if (isRun(state)) return front ? 'runfront' : 'runback';
  const stand = front ? 'standfront' : 'standback';
  return secondStand ? `${stand}1` : stand;
}
/** What of the mount is behind the rider. */
export function state2Str_MOUNT2(state: ActSt, secondStand: boolean): string {
  if (!isFront(state)) return state2Str_MOUNT(state, secondStand);
  return isRun(state) ? 'runfront2' : 'standfront2';
}
export const state2Str_WING = (state: ActSt): string => (isFront(state) ? 'standfront' : 'standback');
export const state2Str_WING_ON_MOUNT = state2Str_WING;
export const state2Str_LINGJIE = state2Str_WING;

const FRAME_RATE = 12;
/** Frames a second of a state. 0 keeps the clip's own: who stands breathes calmly at any speed of the battle. */
export const actStFrmRate = (_kind: RecordKind, state: ActSt): number => (state === ActSt.StandFront || state === ActSt.StandBack ? 0 : FRAME_RATE);
/** Frames a second of a skill's motion, 0 where it names none. */
export const getAtkFrmRate = (motionId: number): number => SN.CNFVAL('skillact', motionId, 'frm_rate') ?? 0;

/** Layers of a rider: side 1 is seen from behind. */
export const mountGrpOrder = (side: Side): number => (side === 1 ? 1 : 10);
export const mount2GrpOrder = (_side: Side): number => 0;
export const mount2GrpVisible = (side: Side): boolean => side === 2;
export const shenbingGrpOrder = (_protoId: number, side: Side): number => (side === 1 ? IN_HAND_BEHIND : IN_HAND);

const IN_HAND = 12;
const IN_HAND_BEHIND = 5;
type Frames = readonly [from: number, to: number, inside: number, outside: number];
const swing: Frames = [2, 4, IN_HAND_BEHIND, IN_HAND];
/** By body kind (base profession) and attack: on which frames the weapon is where. */
const weaponOrders: Readonly<Record<number, Partial<Record<ActSt, Frames>>>> = {
  1: { [ActSt.AttackBack]: swing, [ActSt.Attack2Back]: swing, [ActSt.Attack2Front]: swing },
  2: { [ActSt.AttackBack]: swing, [ActSt.AttackFront]: swing, [ActSt.Attack2Back]: [5, 7, IN_HAND_BEHIND, IN_HAND] },
  3: { [ActSt.AttackBack]: swing, [ActSt.AttackFront]: [1, 2, IN_HAND, IN_HAND_BEHIND], [ActSt.Attack2Front]: [4, 7, IN_HAND, IN_HAND_BEHIND] },
  4: { [ActSt.AttackBack]: swing, [ActSt.AttackFront]: [1, 2, IN_HAND, IN_HAND_BEHIND], [ActSt.Attack2Front]: [5, 7, IN_HAND, IN_HAND_BEHIND] },
};
/** Whether the weapon is drawn before or behind the body on a frame of an attack. */
export function attackShenbingZorder(bodyKind: number, state: ActSt, frame: number): number {
  const [from, to, inside, outside] = weaponOrders[bodyKind]?.[state] ?? [0, 0, IN_HAND, IN_HAND];
  return frame >= from && frame <= to ? inside : outside;
}

/** The clips of monsters begin with these. */
const modelWords: Readonly<Record<number, string>> = { 1: 'pet', 2: 'partner', 3: 'player' };
export const battleObjModelType2Str = (modelType: number): string => modelWords[modelType] ?? '';
/** Whether a skill that came with the change of profession is among a unit's skills. */
export const checkFMSkillActive = (skills: readonly number[], skillId: number): boolean => skills.includes(skillId);

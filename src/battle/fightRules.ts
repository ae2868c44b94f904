import { FightType_Guanqia } from '../ids/fightTypes';
import { single } from '../platform/single';
import { withProps } from '../platform/withProps';
import { BattleCalculator } from './BattleCalculator';
import type { Ally } from './sim/SimActorData';
import type { FightEnd } from './stage/results';

/** Challenges the next stage by itself; the playback switches it by wins and failures. */
export interface AutoChallenge {
  set(on: boolean): void;
  /** After the last stage a win switches it off. */
  allPassed?: () => boolean;
}
/** A fight that many watch, with their messages flying over it. */
export interface Barrage {
  isWatched(): boolean;
  /** Speed level, 1 to 4. */
  speed(): number;
  /** Server time in seconds at which the fight started. */
  startTick(): number;
}
interface Tournament {
  isInViewBarrage(fightType: number): boolean;
  /** Server time in seconds. */
  getBattleStartTime(): number;
}
/** Everybody watches at the same speed. */
const WATCHED_SPEED = 2;
export const watchedFight = (fightType: number, ins: () => Tournament): Barrage => ({
  isWatched: () => ins().isInViewBarrage(fightType),
  speed: () => WATCHED_SPEED,
  startTick: () => ins().getBattleStartTime(),
});

/** What an attack wears down besides its defenders. */
export interface Wall {
  /** Of its name, in "ui/meishuzi". */
  picture: string;
  hp: number;
  maxHp: number;
}
/** Whom the first unit of the other side is shown as. */
export interface ShownOpponent {
  career: number;
  name: string;
  skins: readonly { ck: number; cv: number }[];
}

/** What a feature says about one of its kinds of fight; battle itself knows none of them. */
export interface FightRules {
  /** What follows when its result panel closes; `again` false: without another attempt. */
  followUp?: (param1: number, again: boolean) => void;
  autoChallenge?: AutoChallenge;
  /** It may be skipped from the first round on, whatever the table says. */
  skipAtOnce?: (param1: number) => boolean;
  barrage?: Barrage;
  /** It is only looked at again, so it can be left at any time. */
  isReplay?: () => boolean;
  /** What the player himself has done to a boss that many hurt. */
  ownHurt?: () => { hurt: string; rank: number };
  wall?: () => Wall | undefined;
  /** Seconds until the event ends in which it is fought. */
  timeLeft?: () => number;
  /** Its playback begins; `rounds` is their number. */
  onEnter?: (rounds: number) => void;
  /** Shows by itself how it ended. True: there is no other result panel. */
  showResult?: (end: FightEnd) => boolean;
  /** While it runs, no fight may be asked for. */
  isRunning?: () => boolean;
  /** It may be asked for while the role is in a team. */
  inTeam?: true;
  /** False while the role is in a team for it; tells the player which one. */
  checkNotInTeam?: () => boolean;
  /** Of fights in stages: the one that the role has reached, `undefined` when all are passed. */
  nextStage?: () => number | undefined;
  /** How often the role has asked for help with it, and given some. */
  helpCounts?: () => { asked: number; given: number };
  /** The opponent that the player chose. */
  opponent?: () => ShownOpponent | undefined;
  /** The name of an opponent that the client itself puts on the field. */
  opponentName?: (protoId: number) => string;
  /** The item that stands for a captured opponent. */
  prize?: (protoId: number) => number;
  /** A title that this fight gives a player, 0 for none. */
  titleOf?: (roleId: number) => number;
  /** A player's grade in it, from 1; 0 for none. */
  danOf?: (roleId: number) => number;
}

/** Who fights beside the player where the client computes the fight. */
export type Allies = () => readonly Ally[];

const all = single((): Record<number, FightRules> => ({}));
const helpers = single((): Allies[] => []);

export function regFights(rules: Record<number, FightRules> = {}, allies?: Allies): void {
  withProps(all(), rules);
  if (allies) helpers().push(allies);
}
export const allFightRules = (): FightRules[] => Object.values(all());
/** Of a fight type as it was received, compound ones too. */
export const fightRules = (fightType: number): FightRules => all()[fightType] ?? all()[BattleCalculator.calcFightType(fightType)] ?? {};
/** The stage of the main line that comes next, 0 when all are passed. */
export const nextStage = (): number => fightRules(FightType_Guanqia).nextStage?.() ?? 0;
export const allAllies = (): Ally[] => helpers().flatMap((ask) => ask());

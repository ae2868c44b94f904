import { DAY } from '../../src/common/timeUnits';
import type { SimActorData } from '../../src/battle/sim/SimActorData';
import type { ReplyTo } from '../../src/boot/MsgHdlr';
import type { Messages } from '../../src/ids/messages';
import { Status_Code9 } from '../../src/ids/statuses';
import { type Fields, later, type Player } from './Player';
import { book } from '../ledger';
import { residents } from '../people';
import { at, type Role, seconds, startOfToday } from './state';

export type RequestName = Extract<keyof Messages, `${string}Req`>;
/** Request name to what the server does with it; it returns the fields of the reply. */
export type Handlers = { [Req in RequestName]?: (message: Messages[Req], player: Player) => Fields<ReplyTo<Req>> | void };

/** The three servers: one has just opened, one was merged from others, one celebrates a festival. */
export type ServerKind = 'opening' | 'merged' | 'festival';
/** What runs on each kind of server; a pair names another plan than the first. */
type Season = Partial<Record<ServerKind, readonly (number | readonly [activityId: number, plan: number])[]>>;
type Prizes = readonly (readonly [itemId: number, count: number])[];
/** Rewards for what a role has done. What it has earned and not claimed when the activity ends comes by mail. */
export interface Goals {
  table: string;
  /** How often the role has earned the row by now; true for once. */
  earned: (player: Player, cfgId: number) => boolean | number;
  /** The same when the activity ends, where more is due then: an offer that pays by the day pays the rest at once. */
  atEnd?: (player: Player, cfgId: number) => boolean | number;
  /** The column of the prizes, or what else they are; "reward" if left out. */
  prizes?: string | ((player: Player, cfgId: number) => Prizes);
  /** The goals are those of a day: each night what is left comes by mail, and they begin anew. */
  daily?: true;
  /** The claim itself is what earns the reward, so nothing of it is sent. */
  forfeits?: true;
  /** What is bought here pays on after the activity has ended. */
  lasts?: true;
  /** Where the client hears of a claim by a push, that comes before the answer. */
  tell?: (player: Player) => void;
}
/** A race of an activity, which pays its places by mail when it ends. */
export interface Race {
  table: string;
  /** The role's place, 0 for none, and what it has reached. */
  standing: (player: Player) => readonly [place: number, value: number];
  /** The column of what a place asks for besides. */
  need?: string;
  /** The column of the prizes; "reward" if left out. */
  prizes?: string;
}
interface OwnClaim {
  table: string;
  claim: (player: Player, id: number) => void;
}
/** Claims of an activity that have a request of their own. What they would still bring when it ends comes by mail. */
export type OwnClaims = Record<number, OwnClaim | readonly OwnClaim[]>;
/** What a claim brings: goals, or whatever happens then, such as a purchase. */
type Reward = Goals | ((player: Player, cfgId: number) => void);

/** How an activity draws: from which table, and what for. Ids of items and prices stand in global constants. */
export interface DrawRules {
  /** The table of the prizes: rows with `item_id` and `item_count`, perhaps a `plan` and a `position`. */
  table: string;
  /** The item that pays for a draw before gold does. */
  ticket?: string;
  /** The most draws that it pays for at once; any number if left out. */
  ticketDraws?: number;
  /** The item that pays for a draw before bound gold does. */
  boundTicket?: string;
  /** Prices in gold of so many draws. */
  gold?: (count: number, player: Player) => number | undefined;
  goldBind?: (count: number, player: Player) => number | undefined;
  /** Takes something else, or refuses. */
  take?: (player: Player, count: number) => void;
  /** Takes a free draw, or refuses. */
  free?: (player: Player) => void;
  /** The prizes, in place of rows of the table. `param1` is what the draw asks for beside its count. */
  prizes?: (player: Player, count: number, param1: number) => [itemId: number, count: number][];
  /** Keeps the prizes in a place of their own, in place of the player's bag. */
  keep?: (player: Player, prizes: [itemId: number, count: number][]) => void;
  /** The place for pushes about its progress. */
  drawn?: (player: Player, count: number) => void;
}

/** The fights of a feature: whom one meets in them, and what follows. Each of these may refuse. */
export interface Opponent {
  name: string;
  career?: number;
  skins?: { ck?: number; cv?: number }[];
}
export interface FightHost {
  /** The monsters of the stage, their leader first. */
  foes: (player: Player, stage: number) => readonly number[];
  /** The player as whom their leader is shown, or several for the first of them. */
  opponent?: (player: Player, stage: number) => Opponent | readonly Opponent[] | undefined;
  /** Others on the player's side. */
  friends?: (player: Player) => readonly SimActorData[];
  /** What a win brings. */
  prizes: (player: Player, stage: number) => Prizes;
  /** What a defeat brings all the same. */
  consolation?: (player: Player, stage: number) => Prizes;
  /** Numbers that the notice of the gains tells besides, by key. */
  extras?: (player: Player, stage: number, won: boolean) => { ck: number; cv: number }[];
  /** The fight is on its way to the client: the place for progress and the pushes about it. */
  fought: (player: Player, stage: number, won: boolean) => void;
  /** What a sweep brings; `costType` when the player pays for it. */
  swept?: (player: Player, count: number, costType: number) => Prizes;
  /** One more challenge is bought: how many there are now, and how many were bought. */
  bought?: (player: Player) => { count: number; buyCount: number };
  /** What a claimed box or stage brings. */
  claimed?: (player: Player, id: number) => Prizes;
}

export type Attribute = readonly [attrType: number, value: number];

/** What `sample/<feature>/server.ts`, or a file in a folder `server/`, may export. */
interface FeatureFile {
  handlers?: Handlers;
  /** A role has entered the world: the place for the pushes with its data. */
  entered?: (player: Player) => void;
  /** The last second of a day, which everybody on the server sees, whoever is away too: the place to pay by mail what the day has brought. */
  dayEnded?: (player: Player) => void;
  /** A new day has begun for the role: the place to give back what it has each day. `entered` follows, and tells it. */
  dawned?: (player: Player) => void;
  /** A role has left the world. */
  left?: (player: Player) => void;
  /** What the feature adds to the role's own attributes; after a change it calls `attrsChanged` of `sample/role/server/role.ts`. */
  roleAttrs?: (player: Player) => readonly Attribute[];
  /** The gold that a product brings in an offer of the feature, which the payment uses up; 0 without one. */
  multiplied?: (player: Player, rechargeId: number) => number;
  /** A product has been paid with money: the place for what it brings beside its gold. */
  paid?: (player: Player, rechargeId: number) => void;
  /** The role has done something that counts for the day: the place to tell how far it is. */
  practised?: (player: Player) => void;
  /** Gold has been spent, for whatever, or, less than none, comes back. */
  spent?: (player: Player, gold: number) => void;
  /** The switches have changed through `/control`. */
  switched?: (player: Player) => void;
  /** The feature has daily events, and `entered` also runs when one of them begins or ends. */
  isDaily?: true;
  /** The activities of the feature, by kind of server. */
  runs?: Season;
  /** What claims of the feature's activities bring, by activity. */
  rewards?: Record<number, Reward>;
  ownClaims?: OwnClaims;
  races?: Record<number, Race | readonly Race[]>;
  /** Claims that wait for the player today; what is left of them at midnight comes by mail. */
  dailyClaims?: (player: Player) => readonly (() => void)[];
  /** Activities whose rows can be claimed again; their own rules say when. */
  repeats?: readonly number[];
  /** How the feature's activities draw prizes, by activity. */
  draws?: Record<number, DrawRules>;
  /** The fights that the feature hosts, by fight type. */
  fights?: Record<number, FightHost>;
}

/** What a refused role lacks, with the status that says so; its text is "status_601" and the like. */
const reasons = {
  gold: Status_Code9,
  items: 601,
  /** Of the day, of the activity, or in stock. */
  tries: 602,
  boundGold: 605,
  coins: 606,
  contribution: 607,
  /** Money of a single shop. */
  points: 611,
  /** A condition is unmet, or what the request names is not there. */
  unmet: 608,
  /** Not a lack: the thing can't rise any further. */
  top: 609,
  closed: 610,
  name: 612,
} as const;

class Refusal {
  constructor(readonly status: number) {}
}
/** Ends a handler: the client gets this status instead of a reply. */
export function refuse(reason: keyof typeof reasons | number): never {
  throw new Refusal(typeof reason === 'number' ? reason : reasons[reason]);
}

/** Refuses a name that a player has typed when it is blank, or when somebody has it. */
export function checkName(name: string, others: readonly string[]): void {
  if (!name.trim() || others.includes(name)) refuse('name');
}

/** What gives back all that the request of the moment has taken, the last thing first. */
let returns: (() => void)[] | undefined;
/** Something was taken from a role: a request that is refused after that gives it back. */
export const ifRefused = (giveBack: () => void): void => void returns?.unshift(giveBack);
/** Does all of something or takes nothing for it. */
function whole<Result>(run: () => Result): Result {
  const outer = returns;
  const taken = (returns = []);
  try {
    const result = run();
    outer?.unshift(...taken);
    return result;
  } catch (error) {
    returns = undefined;
    for (const giveBack of taken as (() => void)[]) giveBack();
    throw error;
  } finally {
    returns = outer;
  }
}
/** Runs something that may be refused, and swallows the refusal. */
export function attempt(run: () => void): void {
  try {
    whole(run);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}

const files = Object.values(
  import.meta.glob<FeatureFile>(['../../sample/*/server.ts', '../../sample/*/server/*.ts', '!**/*.test.ts'], { eager: true }),
);
const unknown = new Set<string>();
/** The requests that have an answer, file by file. */
export const answered = (): string[] => files.flatMap(({ handlers = {} }) => Object.keys(handlers));

export const featureAttrs = (player: Player): Attribute[] => files.flatMap(({ roleAttrs }) => roleAttrs?.(player) ?? []);

export function enterWorld(player: Player): void {
  passNights(player);
  greet(player);
  tellAll('on entering the world', ({ entered }) => entered?.(player));
  awaitMidnight(player);
}
/** The day in which each role lives, and the one of which each player has heard. */
const lastDays = new WeakMap<Role, number>();
const toldDays = new WeakMap<Player, number>();
/** True when the player had not heard of this day. */
function greet(player: Player): boolean {
  const isNew = toldDays.get(player) !== player.state.days;
  toldDays.set(player, player.state.days);
  if (isNew) book(player, 'logins', 1);
  return isNew;
}
/** The first who comes on a new day lets the nights pass for all of the server, so that whoever acts later finds yesterday settled. */
function passNights(player: Player): void {
  const { state } = player;
  for (const one of residents(player)) {
    const last = lastDays.get(one.role) ?? state.days;
    lastDays.set(one.role, state.days);
    for (let day = last + 1; day <= state.days; day++) passNight(one, state.midnight(day));
  }
}
/** Each day ends and begins with its own clock, also if several have passed at once. */
function passNight(player: Player, midnight: number): void {
  at(midnight - 1, () => tellAll('at the end of a day', ({ dayEnded }) => dayEnded?.(player)));
  at(midnight, () => tellAll('on a new day', ({ dawned }) => dawned?.(player)));
}
function awaitMidnight(player: Player): void {
  later(player, startOfToday() + DAY - seconds() + 1, () => {
    tellSwitched(player);
    awaitMidnight(player);
  });
}
export function leaveWorld(player: Player): void {
  player.left();
  if (player.inWorld && player.line === 'game') tellAll('on leaving the world', ({ left }) => left?.(player));
}
export const tellEvents = (player: Player): void => tellAll('on a daily event', ({ isDaily, entered }) => isDaily && entered?.(player));
export const tellPaid = (player: Player, rechargeId: number): void => tellAll('on a payment', ({ paid }) => paid?.(player, rechargeId));
/** The gold of a product by the first offer that multiplies it; 0 for none. */
export function multipliedGold(player: Player, rechargeId: number): number {
  for (const { multiplied } of files) {
    const gold = multiplied?.(player, rechargeId);
    if (gold) return gold;
  }
  return 0;
}
export const tellPractised = (player: Player): void => tellAll('on a deed of the day', ({ practised }) => practised?.(player));
export const tellSpent = (player: Player, gold: number): void => tellAll('on spending gold', ({ spent }) => spent?.(player, gold));

/** A switch or midnight has changed what runs. Activities that begin with it tell how far the role is. */
export function tellSwitched(player: Player): void {
  passNights(player);
  const isNewDay = greet(player);
  if (isNewDay) player.push('ZeroPointNty');
  tellAll('on a switch', ({ switched, runs, dayEnded, dawned, entered }) => {
    switched?.(player);
    if ((!switched && runs) || (isNewDay && (dayEnded || dawned))) entered?.(player);
  });
}
/** The activities of all features for a kind of server, with their plans. */
export const planned = (kind: ServerKind): [activityId: number, plan: number][] =>
  files.flatMap(({ runs }) => (runs?.[kind] ?? []).map((run): [number, number] => (typeof run === 'number' ? [run, 1] : [...run])));
export const rewardOf = (activityId: number): Reward | undefined => files.find(({ rewards }) => rewards?.[activityId])?.rewards?.[activityId];
export const ownClaimsOf = (activityId: number): OwnClaim[] => files.flatMap(({ ownClaims }) => ownClaims?.[activityId] ?? []);
export const racesOf = (activityId: number): Race[] => files.flatMap(({ races }) => races?.[activityId] ?? []);
export const dailyClaimsOf = (player: Player): (() => void)[] => files.flatMap(({ dailyClaims }) => dailyClaims?.(player) ?? []);
export const isRepeated = (activityId: number): boolean => files.some(({ repeats }) => repeats?.includes(activityId));
export const drawRulesOf = (activityId: number): DrawRules | undefined => files.find(({ draws }) => draws?.[activityId])?.draws?.[activityId];

export const fightHostOf = (fightType: number): FightHost | undefined => files.find(({ fights }) => fights?.[fightType])?.fights?.[fightType];

function tellAll(when: string, tell: (file: FeatureFile) => void): void {
  for (const file of files) {
    try {
      tell(file);
    } catch (error) {
      console.error('sandbox:', when, error);
    }
  }
}

/** Does what the request asks and answers it, unless the client wants no answer. */
export function answer(player: Player, name: string, message: object, sequence: number): void {
  const { refuse: refused, stall } = player.state.switches;
  if (stall.includes('*') || stall.includes(name as RequestName)) return;
  const reply = name.replace(/Req$/, 'Res');
  const status = refused[name as RequestName] ?? refused['*'];
  const result = status ? new Refusal(status) : run(player, name, message);
  if (!sequence) return;
  if (result instanceof Refusal) player.wire.refuse(reply, sequence, result.status);
  else player.wire.send(reply, result, sequence);
}

function run(player: Player, name: string, message: object): object {
  const handler = handlerOf(name as RequestName);
  if (!handler) tellOnce(name);
  try {
    return whole(() => handler?.(message as never, player)) ?? {};
  } catch (error) {
    if (error instanceof Refusal) return error;
    console.error('sandbox:', name, error);
    return new Refusal(1);
  }
}
/** Looked up when it is needed: a feature's file may still be loading while this one runs. */
function handlerOf(name: RequestName): ((message: never, player: Player) => object | void) | undefined {
  return files.findLast(({ handlers }) => handlers?.[name])?.handlers?.[name];
}
function tellOnce(name: string): void {
  if (!unknown.has(name)) console.log(`sandbox: ${name} has no handler, so it gets an empty success`);
  unknown.add(name);
}

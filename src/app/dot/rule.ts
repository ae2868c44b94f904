import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { LimitActivityMgr } from '../../activity/base/LimitActivityMgr';
import type { Badge } from '../../ids/badges';
import {
  DotEvent_ActivityLimitTime,
  DotEvent_ActivityOpenChange,
  DotEvent_Aux2Change,
  DotEvent_Aux2Upgrade,
  DotEvent_AuxUpgrade,
  DotEvent_AuxUpgradeSkill,
  DotEvent_BagItemChange,
  DotEvent_EquipBagChange,
  DotEvent_ShopCondChange,
  DotEvent_ShopListChange,
  DotEvent_subTeamFubenUI_challenge,
} from '../../ids/dotEvents';
import type { Erased } from '../../platform/untyped';
import { FuncMgr } from '../FuncMgr';
import { Dot_Base } from './Dot_Base';
import { unlockEvents } from './unlockEvents';

/** What decides a badge. Guards and `test` only read; a `test` that lacks its data answers false. */
export interface Rule {
  /** Functions that must be unlocked. */
  func?: number | readonly number[];
  /** An activity that must run, and who knows: the general list without a word. */
  act?: number | readonly [activity: number, by: 'kaifu' | 'listed' | 'limit'];
  /** What may change the answer; bag changes come with `items`. */
  events?: readonly number[];
  /** Bag changes count for these items only. As a function for items that depend on the current state. */
  items?: readonly number[] | (() => readonly (number | undefined)[]);
  /** Events about one of many things count for this one: an aux type with a member or skill, an equipment kind, a shop, a fight type. */
  own?: readonly [thing: number, part?: number];
  /** What the other filters can't say. */
  refuse?(event: number, p1: number, p2: number): boolean;
  test(): boolean;
}

type DotTypeOf<Args extends unknown[]> = Badge | ((...args: Args) => number);

/**
 * A rule class from what is its own. Its constructor takes the dot type and then the parameters of `make`;
 * with `type` (a number, or made from the parameters) the parameters alone.
 */
export function rule<Args extends unknown[]>(make: (...args: Args) => Rule): new (type: number, ...args: Args) => Dot_Base;
export function rule<Args extends unknown[]>(make: (...args: Args) => Rule, type: DotTypeOf<Args>): new (...args: Args) => Dot_Base;
export function rule<Args extends unknown[]>(make: (...args: Args) => Rule, type?: DotTypeOf<Args>): new (...args: Erased[]) => Dot_Base {
  return class extends RuleDot {
    constructor(...given: Erased[]) {
      const args = (type === undefined ? given.slice(1) : given) as Args;
      super(typeof type === 'function' ? type(...args) : (type ?? given[0]), make(...args));
    }
  };
}

class RuleDot extends Dot_Base {
  constructor(
    type: number,
    private readonly rule: Rule,
  ) {
    super(type);
    const unlocks = rule.func === undefined && rule.act === undefined ? [] : unlockEvents;
    for (const event of [...(rule.events ?? []), ...unlocks, ...runEvents]) this.regEvent(event);
    if (rule.items) this.regEvent(DotEvent_BagItemChange);
  }

  override checkActive(): boolean {
    const { func = [], act } = this.rule;
    const open = (typeof func === 'number' ? isOpen(func) : func.every(isOpen)) && (act === undefined || isRunning(act));
    if (!open) this.markDirty(); // perhaps no event comes when it opens
    return open && this.rule.test();
  }

  override hasEventReg(event: number, p1 = 0, p2 = 0, p3 = 0): boolean {
    return super.hasEventReg(event, p1, p2, p3) && this.#concerns(event, p1, p2) && !this.rule.refuse?.(event, p1, p2);
  }
  #concerns(event: number, p1: number, p2: number): boolean {
    const { items, own } = this.rule;
    if (event === DotEvent_BagItemChange && items) return (typeof items === 'function' ? items() : items).includes(p1);
    if (!own || !aboutOne.has(event)) return true;
    const isWhole = own[1] === undefined || !aboutPart.has(event) || !p2; // a line-up, pills, fly looks
    return p1 === own[0] && (isWhole || p2 === own[1]);
  }
}

/** Activities have begun or ended. Every rule hears it, since `test` may ask for one, and no badge outlives its activity. */
const runEvents: readonly number[] = [DotEvent_ActivityOpenChange, DotEvent_ActivityLimitTime];
/** Events that name the thing they are about, and those that also name its part. */
const aboutPart: ReadonlySet<number> = new Set([DotEvent_AuxUpgradeSkill, DotEvent_Aux2Change, DotEvent_Aux2Upgrade]);
const aboutOne: ReadonlySet<number> = new Set([
  ...aboutPart,
  DotEvent_AuxUpgrade,
  DotEvent_EquipBagChange,
  DotEvent_subTeamFubenUI_challenge,
  DotEvent_ShopListChange,
  DotEvent_ShopCondChange,
]);

const isOpen = (funcId: number): boolean => FuncMgr.ins().isFuncOpen(funcId);

function isRunning(act: NonNullable<Rule['act']>): boolean {
  if (typeof act === 'number') return ActivityMgr.ins().isActivityOpen(act);
  const [id, by] = act;
  if (by === 'kaifu') return KaifuActivityMgr.ins().isActivityOpen(id);
  if (by === 'limit') return LimitActivityMgr.ins().isActivityOpen(id);
  return ActivityListUtil.checkActivityOpen(id);
}

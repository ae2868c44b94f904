/*
 * Turns one recorded attack into queues of timed states for everybody in it. The constructor sorts
 * the record's hits, buffs and passive changes by unit, then works out where the attacker strikes
 * and how long its rush, strike and return last. After that, play queues the attacker, its copies,
 * the units hit and those merely affected, with the reactions timed to the strike. Buffs and
 * changes leave their maps as they are handed out, so a plan serves for one play and the order of
 * its steps matters.
 */
import { withProps } from '../../platform/withProps';
import { getAtkFrmRate } from '../actStates';
import * as Rec from '../battleRecord';
import { BuffCfg } from '../BuffCfg';
import type { BattleObject } from '../object/BattleObject';
import { BattleObjSTData as State } from '../object/BattleObjSTData';
import { playedOnce } from '../object/buffTypes';
import { MAX_STATE_TIME, REVIVE_TICK, SUMMON_MC_ANIM_TIME } from '../object/values';
import { MotionType, SkillActCfg } from '../SkillActCfg';
import type { Point } from '../standGrid';
import { RecordKind } from '../unitKinds';
import type { BattleLayer } from './BattleLayer';
import { before, copyGoesHome, homeTime, queue, rest, rushTime, speedFor } from './queues';
import * as V from './values';

/** How the kinds of attack differ. */
interface AttackForm {
  /** In warnings. */
  name: string;
  /** The attacker runs up to its target, and home again. */
  closes?: true;
  /** Copies of it run to the other targets. */
  clones?: true;
  /** The attacker is only there for its attack. */
  fades?: true;
}
const close: AttackForm = { name: 'playAction_ATTACK_CLOSE', closes: true };
export const attackForms: Readonly<Partial<Record<MotionType, AttackForm>>> = {
  [MotionType.Close]: close,
  [MotionType.Close3]: close,
  [MotionType.Close4]: close,
  [MotionType.Remote]: { name: 'playAction_ATTACK_REMOTE' },
  [MotionType.Clone]: { name: 'playAction_ATTACK_CLONE', closes: true, clones: true },
  [MotionType.Faxiang]: { name: 'playAction_ATTACK_REMOTE_FAXIANG', fades: true },
  [MotionType.Heti]: { name: 'playAction_ATTACK_REMOTE_HETI', fades: true },
};
/** A plain remote attack uses the second attack animation, unless the attacker is a role. */
export const isSecondAct = (attacker: BattleObject, { closes, fades }: AttackForm): boolean =>
  !closes && !fades && attacker.getType() !== RecordKind.Player;

/** One attack: what everybody who takes part in it does, and when. Times are in seconds at normal speed. */
export class AttackPlan {
  /**
   * By the id of the unit hit, in the order of the first hits. A unit keeps its first hit and its
   * latest one: a third takes the place of the second.
   */
  private readonly hits = new Map<number, [first: Rec.BattleRecorder_DefData, second?: Rec.BattleRecorder_DefData]>();
  private readonly buffs = new Map<number, Rec.BattleRecorder_BuffData[]>();
  /**
   * The first change of each unit; further ones hang on it through next.
   */
  private readonly changes = new Map<number, Rec.BattleRecorder_PSkillAttrChangeData>();
  private readonly summon: Rec.Summon;
  private readonly second: boolean;
  private readonly atkTime: number;
  /** What the motion lasts longer than its animation. */
  private readonly fill: number;
  /** Where the attacker strikes. */
  private readonly spot: Point;
  private readonly rush: number;
  private readonly home: number;

  constructor(
    private readonly stage: BattleLayer,
    private readonly attacker: BattleObject,
    private readonly action: Rec.BattleRecorder_Action_ATTACK,
    private readonly motionId: number,
    private readonly form: AttackForm,
    summon: Rec.Summon,
  ) {
    this.summon = form.fades ? Rec.Summon.None : summon;
    // Has to come before targets is read below, since that getter works from the sorted hits.
    this.sortByUnit();
    this.second = isSecondAct(attacker, form);
    const rate = getAtkFrmRate(motionId);
    this.atkTime = this.second ? attacker.getSpAtk2ActTime(rate, motionId) : attacker.getSpAtkActTime(rate, motionId);
    // Tops the strike up to the motion's minimum: with a minimum of 1.2 and an animation of 0.9 it
    // is 0.3, and with a longer animation it is 0.
    this.fill = Math.max(SkillActCfg.ins().getMinTime(motionId) - this.atkTime, 0);
    // Without a target to run to, be it a remote form, no_rush_2_tar or nobody left in targets,
    // the attacker strikes from where it stands and the rush takes no time.
    const [target] = form.closes && !action.no_rush_2_tar ? this.targets : [];
    this.spot = target ? before(attacker, target) : attacker.getPos();
    this.rush = target ? rushTime(attacker, this.spot) : 0;
    // Depends on the spot, so it is worked out after it. It doesn't ask whether there was a rush.
    this.home = form.closes && !action.no_reset_2_ori ? homeTime(attacker, this.spot) : 0;
  }
  private sortByUnit(): void {
    const { hits, buffs, changes, action, form, summon } = this;
    for (const def of action.def_list) {
      // Written into the record's own entry, where playDefEff of the stage later reads it to shift
      // the numbers of a summoned fighter.
      def.summon_flag = summon;
      const known = hits.get(def.def_id);
      hits.set(def.def_id, known ? [known[0], def] : [def]);
    }
    for (const buff of action.buff_list) buffs.set(buff.instId, [...(buffs.get(buff.instId) ?? []), buff]);
    for (const change of action.pskillattrchange_list) {
      // The chain is built on the record's own objects. Links from an earlier plan for the same
      // record must go first, or the search for the last change could follow them and even run in
      // a circle.
      change.next = undefined;
      // Fading forms build no chain: a later change of the same unit replaces the one before.
      const last = form.fades ? undefined : lastOf(changes.get(change.instId));
      if (last) last.next = change;
      else changes.set(change.instId, change);
    }
  }
  /** Whom a close attacker can run to. A faxiang can be hit, but has no place on the field between its attacks. */
  private get targets(): BattleObject[] {
    // Units that are no longer on the stage drop out here. The order stays that of the hits, which
    // decides who is the attacker's own target and who is left to the copies.
    const hit = [...this.hits.keys()].flatMap((id) => this.stage.getBattleObject(id) ?? []);
    return hit.filter((target) => target !== this.attacker && target.getType() !== RecordKind.Faxiang);
  }

  /** Gives back how long the attacker is busy. */
  play(): number {
    const { form, summon, rush, atkTime, fill } = this;
    // Goes first, because the attack state takes the attacker's own buffs and change out of the
    // maps. The hits then take theirs, and queueOthers finds what remains.
    this.queueAttacker();
    // The first target is the attacker's own. With targets A, B and C, copy 0 runs to B and copy 1
    // to C.
    if (form.clones) this.targets.slice(1).forEach((target, i) => this.queueCopy(target, i));
    // A summoned attacker queues no reactions of others; it carries the hits in its own attack
    // state instead.
    if (summon !== Rec.Summon.IsCalled) {
      this.queueTargets();
      this.queueOthers();
    }
    // Counts neither the ready and prepare states nor the return and the end, so the attacker's
    // queue lasts longer than this. A rush of 0.4, a strike of 0.9 and a fill of 0.3 without a
    // summon give 1.6.
    return rush + (summon ? SUMMON_MC_ANIM_TIME : 0) + atkTime + fill;
  }

  private queueAttacker(): void {
    const { attacker, action, form, summon, rush, fill, home } = this;
    // The states stand in playing order, and a condition that fails puts false in the place of its
    // state. Everything before the attack has to match ready and reaction, or the targets flinch
    // at the wrong moment. An attacker without hp doesn't run home.
    queue(
      attacker,
      !!form.fades && attacker.getType() === RecordKind.Faxiang && State.createState_FADEIN(V.FADE_TIME),
      State.createState_IDLE(V.READY_TIME),
      summon === Rec.Summon.Calls && State.createState_SUMMON(SUMMON_MC_ANIM_TIME),
      summon === Rec.Summon.IsCalled && State.createState_SUMMONED(SUMMON_MC_ANIM_TIME),
      !!form.clones && State.createState_PREPARE(V.PREPARE_TIME),
      rush > 0 && State.createState_RUSH(rush, this.spot),
      this.attackState(),
      fill > 0 && State.createState_IDLE(fill),
      !!form.fades && State.createState_FADEOUT(V.FADE_TIME),
      isDefRevive(action.def_list) && State.createState_IDLE(REVIVE_TICK),
      home > 0 && attacker.hp > 0 && State.createState_RUSHBACK(home),
      State.createState_ENDATTACK(hasHpBombBuff(action.buff_list) ? V.BOMB_END_TIME : V.END_TIME),
      !!form.fades && !onlyToAttack.includes(attacker.getType()) && State.createState_FADEIN(V.FADE_TIME),
      (action.last_act || !!form.fades) && rest(),
    );
  }
  private attackState(): State {
    const { attacker, action, summon } = this;
    const buffs = take(this.buffs, attacker.id);
    const change = take(this.changes, attacker.id);
    // One hit for each unit, the first; the list stays empty unless the attacker was called.
    const called = summon === Rec.Summon.IsCalled ? Array.from(this.hits.values(), ([first]) => first) : [];
    return State.createState_ATTACK(this.atkTime, action, buffs, change, this.delay, this.second, called);
  }
  private get delay(): number {
    return SkillActCfg.ins().getBeatkedDelay(this.motionId);
  }
  /** Seconds until the targets feel it. */
  private get reaction(): number {
    // Adds up what the attacker does before its blow lands. In a plain close attack with a rush of
    // 0.4 and a delay of 0.3, the targets react 0.7 after READY_TIME.
    return this.ready + (this.form.clones ? V.PREPARE_TIME : 0) + this.rush + this.delay;
  }
  /** Seconds before the attacker moves. The targets of a remote attack don't wait for its summon clip. */
  private get ready(): number {
    return V.READY_TIME + (this.form.closes && this.summon ? SUMMON_MC_ANIM_TIME : 0);
  }

  /** A copy steps out of the attacker and strikes one of the others at the same time. */
  private queueCopy(target: BattleObject, index: number): void {
    const { stage, attacker, action, rush, fill, home } = this;
    // Copies are kept by index, so a second attack with two copies finds both and creates none.
    const copy = stage.getFenshenObj(attacker.id, index) ?? stage.createFenshenObj(attacker);
    if (!copy) return;
    // A copy used before may still stand elsewhere, and its way is measured from here, so it has
    // to move before its spot is worked out.
    copy.moveTo(attacker.x, attacker.y);
    const spot = before(copy, target);
    // The copy gets hits alone, without buffs or changes; those are handed out with the attacker
    // and the units themselves.
    const own = onlyAgainst(target.id, action);
    queue(
      copy,
      State.createState_IDLE(this.ready),
      State.createState_VISIBLE(0, true),
      State.createState_PREPARE(V.PREPARE_TIME),
      State.createState_RUSH(rush, spot, speedFor(copy, spot, rush)),
      State.createState_ATTACK(this.atkTime, own, [], undefined, this.delay, this.second),
      fill > 0 && State.createState_IDLE(fill),
      ...(action.no_reset_2_ori ? [] : copyGoesHome(copy, spot, home)),
      rest(),
    );
  }

  private queueTargets(): void {
    // The hp is looked at while the queue is built, not when the blow lands: whoever has none left
    // by then gets the dying state after the hit.
    for (const [id, [first, second]] of this.hits) {
      const target = this.stage.getBattleObject(id);
      if (!target) console.warn(`${this.form.name} def_obj is null`, id);
      else if (target === this.attacker) console.warn(`${this.form.name} atk_obj.id == def_obj.id`, id);
      else queue(target, ...this.hit(id, first, second), target.hp > 0 ? rest() : State.createState_DIE(MAX_STATE_TIME));
    }
  }
  /** Units that get buffs or passive changes without being hit. */
  private queueOthers(): void {
    // A set of its own, since hit removes entries from both maps during the loop, and a unit with
    // both buffs and a change must be queued once.
    for (const id of new Set([...this.buffs.keys(), ...this.changes.keys()])) {
      const unit = this.stage.getBattleObject(id);
      if (unit && unit !== this.attacker) queue(unit, ...this.hit(id));
    }
  }
  /**
   * Waits for the blow, then reacts to it. Without a first hit the same state carries just the
   * buffs and the change.
   */
  private hit(id: number, first?: Rec.BattleRecorder_DefData, second?: Rec.BattleRecorder_DefData): State[] {
    const buffs = take(this.buffs, id);
    const change = take(this.changes, id);
    return [State.createState_IDLE(this.reaction), State.createState_BEATKED(V.BEATKED_TIME, this.action, first, buffs, change, second)];
  }
}

/** These are not seen between their attacks. */
const onlyToAttack: readonly RecordKind[] = [RecordKind.Faxiang, RecordKind.Heti];
const isDefRevive = (defs: readonly Rec.BattleRecorder_DefData[]): boolean => defs.some((def) => def.dead_revive || def.dead_actskill);
const hasHpBombBuff = (buffs: readonly Rec.BattleRecorder_BuffData[]): boolean =>
  buffs.some(({ buffid }) => playedOnce.includes(BuffCfg.ins().getType(buffid)));
/** The same motion with one of its targets. */
function onlyAgainst(
  id: number,
  { att_id, skill_id, skill_level, skill_act_id, def_list }: Rec.BattleRecorder_Action_ATTACK,
): Rec.BattleRecorder_Action_ATTACK {
  const attack = new Rec.BattleRecorder_Action_ATTACK(att_id, skill_id, skill_level);
  // Both hits stay if the target was hit twice.
  return withProps(attack, { skill_act_id, def_list: def_list.filter(({ def_id }) => def_id === id) });
}
/**
 * Follows next to the end of the chain; no change at all gives undefined.
 */
function lastOf(change?: Rec.BattleRecorder_PSkillAttrChangeData): Rec.BattleRecorder_PSkillAttrChangeData | undefined {
  return change?.next ? lastOf(change.next) : change;
}
/**
 * Hands a value out once: a second call for the same id gives undefined, which keeps buffs and
 * changes from being queued twice.
 */
function take<Value>(map: Map<number, Value>, id: number): Value | undefined {
  const value = map.get(id);
  map.delete(id);
  return value;
}

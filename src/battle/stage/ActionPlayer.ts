/*
 * Plays recorded actions on a stage: it finds the fighters by id, applies the recorded changes of
 * hit points, queues states for them and tells the track how long to wait. playAction is the entry
 * for single actions and branches by their kind; attacks go on to an AttackPlan, the other kinds
 * are handled here. Numbers are applied before anything is shown, so that bars and deaths follow
 * from the final values. The methods for the start and end of a round don't touch a track but
 * return seconds.
 */
import { BaseParam } from '../../boot/BaseParam';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { getAtkFrmRate } from '../actStates';
import * as Rec from '../battleRecord';
import { BuffCfg } from '../BuffCfg';
import type { BattleObject } from '../object/BattleObject';
import { BattleObjSTData as State } from '../object/BattleObjSTData';
import { Type_Huashen } from '../object/buffTypes';
import { playback } from '../object/playback';
import * as O from '../object/values';
import { MotionType, SkillActCfg } from '../SkillActCfg';
import { motionOf } from '../skillSources';
import { attackForms, AttackPlan } from './AttackPlan';
import type { BattleLayer } from './BattleLayer';
import { copiesOf, copyGoesHome, homeTime, queue, rest } from './queues';
import type { Track } from './Track';
import * as V from './values';

/** Turns what a record says into what the fighters on a stage do. */
export class ActionPlayer {
  constructor(private readonly stage: BattleLayer) {}

  /** One action; its track waits for it. One that can't be played costs a moment. */
  playAction(track: Track, action: Rec.BattleRecorder_Action, summon = Rec.Summon.None): void {
    // Set before all else, because a capture and the early return below set no other wait. The
    // branches that know their time call wait again.
    track.wait(V.MAX_ROUND_TICK);
    if (!BaseParam.ENTER_MAIN_SCENE && !PlatformUtil.isBEditorMode()) return;
    try {
      this.play(track, action, summon);
    } catch (error) {
      // Nothing is rolled back: hit points changed and states queued before the error stay as they
      // are.
      console.warn('BattlePlayer.playAction', action, error);
      track.wait(V.FAILED_TICK);
    }
  }
  private play(track: Track, action: Rec.BattleRecorder_Action, summon: Rec.Summon): void {
    const { speed } = playback();
    // Attacks leave before the passive changes are played, because attrChange applies their list
    // itself. Calling both would count those changes twice.
    if (action.type === Rec.ActionKind.Attack) return this.playAction_ATTACK(track, action, summon);
    this.playPSkillChanges(action.pskillattrchange_list);
    if (action.type === Rec.ActionKind.PetCapture) return this.playAction_PET_CAPTURE(action);
    // The queued states get the full time, the track gets it divided by the playback speed: 1.2 at
    // speed 2 is a wait of 0.6.
    if (action.type === Rec.ActionKind.RushBack) return track.wait(this.playAction_RUSHBACK(action.att_id) / speed);
    if (action.type === Rec.ActionKind.EnterStage) return track.wait(this.playAction_ENTERSTAGE(action.actors) / speed);
    if (action.type === Rec.ActionKind.Summoned) for (const actor of action.actors) this.stage.createBattleObject(actor)?.preloadAttackAct(true);
    track.wait(0);
  }

  private playAction_ATTACK(track: Track, action: Rec.BattleRecorder_Action_ATTACK, summon: Rec.Summon): void {
    // Comes before the checks on the attacker, so the targets end up with the recorded hit points
    // even if the attacker is missing or dead.
    this.attrChange(action);
    // Remains in force on each early return below, and when the plan gives back no time.
    track.wait(0);
    const attacker = this.stage.getBattleObject(action.att_id);
    if (!attacker) return console.error('BattlePlayer_playAction_ATTACK invalid atkObj', action);
    if (attacker.isDead) return;
    const motionId = motionOf(action);
    const called = attacker.isSummonObjFlag();
    // A summoned attacker uses the remote form whatever its motion says. For others the type of
    // the motion decides, and a type without a form leads to showOnlyHits.
    const form = attackForms[called ? MotionType.Remote : SkillActCfg.ins().getType(motionId)!];
    if (!form) return this.showOnlyHits(action, motionId);
    const time = new AttackPlan(this.stage, attacker, action, motionId, form, called ? Rec.Summon.IsCalled : summon).play();
    // With a time, the track is tied to the attacker, with the longest round as its limit.
    if (time) track.setTickByObj(V.MAX_ROUND_TICK, attacker);
  }
  /** Nobody knows how the attack looks; what it does is seen all the same. */
  private showOnlyHits(action: Rec.BattleRecorder_Action_ATTACK, motionId: number): void {
    console.warn('BattlePlayer.playAction_ATTACK invalid skill_act_cnf.type', motionId);
    for (const def of action.def_list) this.stage.getBattleObject(def.def_id)?.beAtked(action, def);
  }

  private playAction_RUSHBACK(attId: number): number {
    const actor = this.stage.getBattleObject(attId);
    // An unknown id gives 0, so the track doesn't wait for it.
    return actor ? this._playAction_RUSHBACK(actor) : 0;
  }
  private _playAction_RUSHBACK(actor: BattleObject): number {
    const time = homeTime(actor, actor);
    // The copies get the time of the original, so that all of them arrive together.
    for (const copy of copiesOf(this.stage, actor)) queue(copy, ...copyGoesHome(copy, copy, time), rest());
    // If the actor is already home, time is 0 and false stands in for the way back; the end of the
    // attack and the rest still follow.
    queue(actor, time > 0 && State.createState_RUSHBACK(time), State.createState_ENDATTACK(V.END_TIME), rest());
    return time;
  }
  private playAction_ENTERSTAGE(actors: readonly Rec.BattleRecorder_Actor[]): number {
    // Distance by speed is the same for each actor, so one number covers them all, also when none
    // could be created.
    const time = O.ENTERSTAGE_DIST / O.ENTERSTAGE_SPEED;
    for (const actor of actors) {
      const obj = this.stage.createBattleObject(actor);
      if (!obj) continue;
      queue(obj, State.createState_ENTERSTAGE(time), rest());
      this.stage.greet(obj);
    }
    return time;
  }
  private playAction_PET_CAPTURE(action: Rec.BattleRecorder_Action_PET_CAPTURE): void {
    const catcher = this.stage.getBattleObject(action.att_id);
    if (!catcher) return console.error('BattlePlayer_playAction_PET_CAPTURE atk_obj invalid', action);
    const motionId = O.PET_CAPTURE_SKILL_ACT_ID;
    const time = catcher.getSpAtkActTime(getAtkFrmRate(motionId), motionId);
    // Fills up to the shortest time of the motion: if that is 1.5 and the act takes 1.2, an idle
    // state of 0.3 follows. At 0 or below there is none.
    const fill = SkillActCfg.ins().getMinTime(motionId) - time;
    queue(
      catcher,
      State.createState_IDLE(V.READY_TIME),
      State.createState_PET_CAPTURE(time, action),
      fill > 0 && State.createState_IDLE(fill),
      State.createState_ENDATTACK(V.END_TIME),
      rest(),
    );
    for (const { def_id } of action.def_list) {
      const pet = this.stage.getBattleObject(def_id);
      // The catcher is skipped as its own target, as it would otherwise get the states of a victim
      // behind those just queued for it.
      if (!pet) console.warn('playAction_PET_CAPTURE def_obj is null', def_id);
      else if (pet === catcher) console.warn('playAction_PET_CAPTURE atk_obj.id == def_obj.id', def_id);
      else queue(pet, State.createState_IDLE(V.CAPTURE_HIT_TIME), State.createState_BEATKEDACT(O.MAX_STATE_TIME));
    }
  }

  /** Buffs and changes before the first action. Gives back the seconds that they need. */
  playRoundStartSkillAct(list: readonly (Rec.BattleRecorder_Action_ROUND_START_SKILL | Rec.BattleRecorder_Action_BATTLE_START_SKILL)[]): number {
    let time = 0;
    for (const { buff_list, pskillattrchange_list } of list) {
      // The longest time counts, not the sum, because the buffs of all entries start together.
      // Dead units get theirs too, hence true.
      time = Math.max(time, this.changeBuffs(buff_list, true));
      this.playPSkillChanges(pskillattrchange_list);
    }
    return time;
  }
  /** Changes that belong to no attack are seen at once. */
  private playPSkillChanges(list: readonly Rec.BattleRecorder_PSkillAttrChangeData[]): void {
    // All changes are applied before the first one is shown. A unit that is listed twice is
    // therefore judged by its final hit points from the start.
    this.attrChangeByPSkillAttrChangeList(list);
    for (const change of list) {
      const obj = this.stage.getBattleObject(change.instId);
      if (!obj) continue;
      obj.playPSkillAttrChangeEff(change);
      this.settleHp(obj);
    }
  }
  playEndRoundAct(action?: Rec.BattleRecorder_EndRoundAction): number {
    if (!action) return 0;
    // Applied in a pass of its own for the same reason: the loop below draws bars and deaths from
    // finished values.
    this.attrChangeByDefList(action.def_list);
    for (const def of action.def_list) {
      const obj = this.stage.getBattleObject(def.def_id);
      if (!obj) continue;
      this.stage.playDefEff(def, obj.createNumOffset());
      this.settleHp(obj);
    }
    // Comes after the deaths above, and with false, so a unit that has just died gets no buff any
    // more.
    return this.changeBuffs(action.buff_list, false);
  }
  private settleHp(obj: BattleObject): void {
    obj.refreshHpBar();
    // Checked after the bar is refreshed, so the bar shows the last value before the unit dies.
    if (obj.hp <= 0) obj.die(undefined, true);
  }
  /** Gives back the seconds of a change of shape, whether its unit is there or not. */
  private changeBuffs(buffs: readonly Rec.BattleRecorder_BuffData[], alsoDead: boolean): number {
    for (const buff of buffs) {
      const obj = this.stage.getBattleObject(buff.instId);
      if (obj && (alsoDead || !obj.isDead)) obj.changeBuff(buff);
    }
    // One fixed time, however many units change their shape, since they do it at once.
    return buffs.some(({ buffid }) => BuffCfg.ins().getType(buffid) === Type_Huashen) ? O.HUASHEN_MC_ANIM_TIME : 0;
  }

  private attrChange(action: Rec.BattleRecorder_Action_ATTACK): void {
    this.attrChangeByDefList(action.def_list);
    this.attrChangeByPSkillAttrChangeList(action.pskillattrchange_list);
  }
  attrChangeByPSkillAttrChangeList(list: readonly Rec.BattleRecorder_PSkillAttrChangeData[]): void {
    for (const change of list) {
      const obj = this.stage.getBattleObject(change.instId);
      // A missing unit is reported here, but the rest of the list is still applied.
      if (obj) Rec.applyHpChanges(obj, change.def_attr_change);
      else console.error('BattlePlayer.attrChangeByPSkillAttrChangeList defObj invalid', change);
    }
  }
  private attrChangeByDefList(list: readonly Rec.BattleRecorder_DefData[]): void {
    for (const { def_id, def_attr_change } of list) {
      const obj = this.stage.getBattleObject(def_id);
      // Here a missing target is passed over without a message.
      if (obj) Rec.applyHpChanges(obj, def_attr_change);
    }
  }
}

import { MathUtil } from '../../engine/MathUtil';
import { AttrType_HpLmt } from '../../ids/attrTypes';
import { FightType_PetCapture } from '../../ids/fightTypes';
import { single } from '../../platform/single';
import { BattleRecorder } from '../BattleRecorder';
import { ATTR_HP, BattleRecorder_Actor, BattleRecorder_DefData, type BattleRecorder_Result, type Side } from '../battleRecord';
import { BuffCfg } from '../BuffCfg';
import { HitState } from '../hitStates';
import { activeSkillRow } from '../skillSources';
import { SimKind, sActorType2rActorType } from '../unitKinds';
import { BattleSimulatorActor } from './BattleSimulatorActor';
import { BattleSimulatorUtil } from './BattleSimulatorUtil';
import type { SimActorData, SimSkill, Substitutes } from './SimActorData';
import { damageOf, FAXIANG_ATK_SKILL, faxiangBaseHp, strikeRate, targetCount } from './skillEffects';

/** How a fight ended. */
export enum SimResult {
  None = 0,
  OutOfRounds = 1,
  SideADead = 2,
  SideBDead = 3,
}
/** A faxiang acts before everyone, with that chance in per cent. */
const FAXIANG_SPEED = 1_000_000;
const FAXIANG_CHANCE = 30;
/** In per cent, for each target of a faxiang's buff. */
const BUFF_CHANCE = 10;
/** The id of the attack buff, which leaves no trace in a simulated fight, and the type of healing buffs. */
const BUFF_ATK = 256;
const BUFF_TYPE_HP = 402;

/** Computes a whole fight at once and writes it into a record like any other. */
export class BattleSimulator {
  static ins = single(() => new BattleSimulator());
  /** What a unit without skills does. */
  static readonly DEF_SKILL_ID = 1;
  static readonly DEF_SKILL_LV = 1;
  /** From here on a skill hits the whole side. */
  static readonly MAX_TAR_CNT = 10;
  static readonly DEF_MAX_ROUND = 15;

  fight_type = 0;
  round = 0;
  battle_result_type = SimResult.None;
  alternate_actors_grp_a_data: Substitutes = new Map();
  alternate_actors_grp_b_data: Substitutes = new Map();
  /** The living, by id. */
  readonly act_actors = new Map<number, BattleSimulatorActor>();
  readonly dead_actors = new Map<number, BattleSimulatorActor>();
  readonly backup_actors = new Map<number, BattleSimulatorActor>();
  act_sequence: number[] = [];
  #maxRound = BattleSimulator.DEF_MAX_ROUND;
  #recorder: BattleRecorder | null = null;

  /** Each fight writes with a new one. */
  get recorder(): BattleRecorder {
    return (this.#recorder ??= new BattleRecorder());
  }
  getMaxRound = (): number => this.#maxRound;
  setMaxRound = (rounds: number): void => void (this.#maxRound = rounds);

  init(): void {
    this.clear();
    this.setMaxRound(BattleSimulator.DEF_MAX_ROUND);
  }
  clear(): void {
    this.fight_type = this.round = 0;
    this.battle_result_type = SimResult.None;
    this.act_sequence = [];
    this.#recorder = null;
    this.alternate_actors_grp_a_data = new Map();
    this.alternate_actors_grp_b_data = new Map();
    for (const store of [this.act_actors, this.dead_actors, this.backup_actors]) {
      for (const actor of store.values()) actor.release();
      store.clear();
    }
  }

  simulateBattle(
    fightType: number,
    param1: number,
    sideA: readonly SimActorData[],
    sideB: readonly SimActorData[],
    substitutesA: Substitutes = new Map(),
    substitutesB: Substitutes = new Map(),
  ): BattleRecorder_Result {
    this.init();
    this.alternate_actors_grp_a_data = copy(substitutesA);
    this.alternate_actors_grp_b_data = copy(substitutesB);
    this.begin(fightType, param1, sideA, sideB);
    for (this.round = 1; this.round <= this.#maxRound && !this.hasBattleResult(); this.round++) this.startRound();
    if (!this.hasBattleResult()) this.markBattleResult(SimResult.OutOfRounds);
    return this.finish(this.battle_result_type === SimResult.SideBDead);
  }
  /** One round; whether the capture succeeds is the server's word. */
  simulatePetCaptureBattle(
    fightType: number,
    sideA: readonly SimActorData[],
    sideB: readonly SimActorData[],
    petId: number,
    isSuc: boolean,
  ): BattleRecorder_Result {
    this.init();
    this.setMaxRound(1);
    this.begin(FightType_PetCapture, petId, sideA, sideB);
    this.fight_type = fightType;
    this.round = 1;
    this.startPetCaptureRound();
    return this.finish(isSuc);
  }

  private begin(fightType: number, param1: number, sideA: readonly SimActorData[], sideB: readonly SimActorData[]): void {
    this.fight_type = fightType;
    this.recorder.setFightType(fightType);
    this.recorder.setParam1(param1);
    this.recorder.setMaxRound(this.#maxRound);
    for (const data of sideA) this.recorder.addBattleObjGrpA(BattleSimulator.simulatorToRecorderActor(this.addActActor(data), false));
    for (const data of sideB) this.recorder.addBattleObjGrpB(BattleSimulator.simulatorToRecorderActor(this.addActActor(data), false));
  }
  private finish(won: boolean): BattleRecorder_Result {
    this.recorder.setWinGrp(won ? 1 : 2);
    const record = this.recorder.getResult();
    record.recv_all_round = true;
    return record;
  }

  static simulatorToRecorderActor(actor: BattleSimulatorActor, entersStage: boolean): BattleRecorder_Actor {
    const made = new BattleRecorder_Actor(
      actor.getId(),
      sActorType2rActorType(actor.getType()),
      actor.getLevel(),
      actor.getGroup(),
      actor.getPosition(),
      actor.getMaxHp(),
      actor.getHp(),
      actor.getProtoId(),
      actor.getName(),
      actor.getSkinData(),
      actor.getShenyinId(),
      0,
      actor.getZhuanZhi2ActSkills(),
    );
    made.enter_stage = entersStage;
    return made;
  }

  hasBattleResult = (): boolean => this.battle_result_type !== SimResult.None;
  markBattleResult = (result: SimResult): void => void (this.battle_result_type = result);
  getEnemyGrp = (side: Side): Side => (side === 1 ? 2 : 1);
  getActActorById = (id: number): BattleSimulatorActor | undefined => this.act_actors.get(id);
  /** Those who stand on a side, ascending by id as all walks over the living. A faxiang only appears for its attack: nobody can hit it, and no side lives on by it. */
  getActActorListByGrp = (side: Side): BattleSimulatorActor[] =>
    this.living().filter((actor) => actor.getGroup() === side && actor.getType() !== SimKind.Faxiang);
  isGrpAllDead = (side: Side): boolean => !this.getActActorListByGrp(side).length;
  private living(): BattleSimulatorActor[] {
    return [...this.act_actors.values()].sort((a, b) => a.getId() - b.getId());
  }
  addActActor(data: SimActorData): BattleSimulatorActor {
    const actor = new BattleSimulatorActor();
    actor.init(this, data);
    this.act_actors.set(data.id, actor);
    return actor;
  }

  startRound(): void {
    this.recorder.createRound();
    this.calcActSequence();
    for (const id of this.act_sequence) if (!this.hasBattleResult()) this.startAtkAction(id);
  }
  startPetCaptureRound(): void {
    this.recorder.createRound();
    const side = this.getActActorListByGrp(1);
    const wild = this.getActActorListByGrp(2);
    const catcher = side.find((actor) => actor.getType() === SimKind.Player) ?? side[0];
    const targets = wild.map((pet) => new BattleRecorder_DefData(pet.getId(), HitState.Silent));
    this.recorder.createAction_PET_CAPTURE(catcher?.getId() ?? 0, targets);
  }

  calcActSequence(): void {
    const speed = (actor: BattleSimulatorActor): number => actor.getFinalSpeed() + (actor.getType() === SimKind.Faxiang ? FAXIANG_SPEED : 0);
    this.act_sequence = this.living()
      .filter((actor) => actor.getType() !== SimKind.Faxiang || this.faxiangActs(actor))
      .sort((a, b) => speed(b) - speed(a))
      .map((actor) => actor.getId());
  }
  private faxiangActs(faxiang: BattleSimulatorActor): boolean {
    return faxiang.getFaxiangAtkRound() === this.round && MathUtil.randInRange(0, 100) < FAXIANG_CHANCE;
  }

  startAtkAction(actorId: number): void {
    const actor = this.getActActorById(actorId);
    if (!actor) return; // it died earlier in the round
    const enemies = this.getEnemyGrp(actor.getGroup());
    const skill: SimSkill = actor.getCurrentSkillData() ?? { skill_id: BattleSimulator.DEF_SKILL_ID, skill_lv: BattleSimulator.DEF_SKILL_LV };
    this.recorder.createAction_ATTACK(actorId, skill.skill_id, skill.skill_lv);
    const dead: BattleSimulatorActor[] = [];
    for (const target of this.getSkillTargetList(actor.getType(), enemies, skill.skill_id)) {
      this.simulateAtkTarget(actor, target, skill.skill_id, skill.skill_lv, dead);
      this.checkAlternate(dead);
      if (!this.isGrpAllDead(enemies)) continue;
      this.markBattleResult(enemies === 1 ? SimResult.SideADead : SimResult.SideBDead);
      break;
    }
    for (const target of this.getSkillBuffTargetList(actor, skill.skill_id)) this.simulateBuff(actor, target, skill.skill_id, skill.skill_lv);
  }

  getSkillTarCnt = (_kind: SimKind, skillId: number): number => targetCount(skillId);
  getSkillTargetList(kind: SimKind, side: Side, skillId: number): BattleSimulatorActor[] {
    if (kind === SimKind.Faxiang && skillId !== FAXIANG_ATK_SKILL) return [];
    return pick(this.getActActorListByGrp(side), this.getSkillTarCnt(kind, skillId));
  }
  getSkillBuffTargetList(actor: BattleSimulatorActor, skillId: number): BattleSimulatorActor[] {
    if (actor.getType() !== SimKind.Faxiang) return [];
    const { atk_buff, defend_buff } = activeSkillRow(skillId);
    if (!atk_buff?.length && !defend_buff?.length) return [];
    const side = atk_buff?.length ? actor.getGroup() : this.getEnemyGrp(actor.getGroup());
    return pick(this.getActActorListByGrp(side), this.getSkillTarCnt(SimKind.Faxiang, skillId));
  }

  simulateAtkTarget(attacker: BattleSimulatorActor, defender: BattleSimulatorActor, skillId: number, lv: number, dead: BattleSimulatorActor[]): void {
    if (!this.testHit(attacker, defender)) return this.recorder.pushDefData(defender.getId(), HitState.Dodged);
    const crit = this.testCrit(attacker, defender);
    const strike = this.strikeState(attacker, defender, skillId, lv);
    const damage = this.calcFinalDmg(attacker, defender, skillId, lv, crit);
    if (!damage) return;
    defender.beAtked(damage);
    if (defender.isDead()) this.bury(defender, dead);
    this.recorder.pushDefData(defender.getId(), crit ? HitState.Crit : strike, [{ attr_id: ATTR_HP, attr_value: null, delta_value: -damage }]);
  }
  private strikeState(...hit: Parameters<BattleSimulator['testMagic']>): HitState {
    if (this.testMagic(...hit)) return HitState.Magic;
    return this.testXian(...hit) ? HitState.Xian : HitState.Plain;
  }
  private bury(actor: BattleSimulatorActor, dead: BattleSimulatorActor[]): void {
    dead.push(actor);
    this.act_actors.delete(actor.getId());
    this.dead_actors.set(actor.getId(), actor);
  }

  testHit(attacker: BattleSimulatorActor, defender: BattleSimulatorActor): boolean {
    return MathUtil.randInRangeFloat(0, 1) < BattleSimulatorUtil.calcFinalHit(attacker.getFinalHit(), defender.getFinalDodge());
  }
  testCrit(attacker: BattleSimulatorActor, defender: BattleSimulatorActor): boolean {
    return MathUtil.randInRangeFloat(0, 1) < BattleSimulatorUtil.calcFinalCrit(attacker.getFinalCrit(), defender.getFinalCritDef());
  }
  /** Whether the hit shows as a xian or as a magic strike; the damage does not ask. */
  testXian(attacker: BattleSimulatorActor, defender: BattleSimulatorActor, skillId: number, lv: number): boolean {
    return this.calcSkillDmgRate(skillId, lv) > 0 && attacker.getFinalXianAtk() > defender.getFinalXianDef();
  }
  testMagic(attacker: BattleSimulatorActor, _defender: BattleSimulatorActor, skillId: number, lv: number): boolean {
    return this.calcSkillDmgRate(skillId, lv) > 0 && attacker.getFinalMagicAtk() > 0;
  }
  calcSkillDmgRate = strikeRate;

  calcFinalDmg(attacker: BattleSimulatorActor, defender: BattleSimulatorActor, skillId: number, lv: number, crit: boolean): number {
    const skill = damageOf(skillId, lv);
    if (!skill) return 0;
    const { rate, added } = skill;
    const factor = crit ? this.calcFinalCritFactor(attacker, defender) : 1;
    return (
      BattleSimulatorUtil.calcFinalDmg(attacker.getFinalAtk(), defender.getFinalDef(), factor, rate, added, 0, 0) +
      BattleSimulatorUtil.calcFinalXian(attacker.getFinalXianAtk(), attacker.getFinalXianAtk0(), defender.getFinalXianDef(), rate) +
      BattleSimulatorUtil.calcFinalMagic(attacker.getFinalMagicAtk(), attacker.getFinalMagicHit(), defender.getFinalMagicDodge(), rate)
    );
  }
  calcFinalCritFactor(attacker: BattleSimulatorActor, defender: BattleSimulatorActor): number {
    return BattleSimulatorUtil.calcFinalCritFactor(attacker.getFinalCritAdd(), defender.getFinalCritDel());
  }

  /** For each pet of side 1 among the dead, the next one in line. The list is that of the whole action, so one pet may bring on several. */
  checkAlternate(dead: readonly BattleSimulatorActor[]): void {
    for (const actor of dead) {
      if (actor.getType() !== SimKind.Pet || actor.getGroup() !== 1) continue;
      const next = this.alternate_actors_grp_a_data.get(SimKind.Pet)?.shift();
      if (!next) continue;
      const pet = this.addActActor(next);
      this.recorder.createAction_ENTERSTAGE(pet.getId(), [BattleSimulator.simulatorToRecorderActor(pet, true)]);
    }
  }

  simulateBuff(actor: BattleSimulatorActor, target: BattleSimulatorActor, skillId: number, lv: number): void {
    if (actor.getType() !== SimKind.Faxiang) return;
    const { atk_buff, defend_buff, param2, param3 } = activeSkillRow(skillId);
    const buff = atk_buff?.length ? atk_buff : defend_buff;
    this.simulateBuffEffect(actor, target, buff?.[1] ?? 0, lv, param2, param3);
  }
  simulateBuffEffect(
    actor: BattleSimulatorActor,
    target: BattleSimulatorActor,
    buffId: number,
    lv: number,
    param2: number[] = [],
    param3: number[] = [],
  ): void {
    if (!buffId || buffId === BUFF_ATK || MathUtil.randInRange(0, 100) > BUFF_CHANCE) return;
    const type = BuffCfg.ins().getType(buffId);
    if (type !== BUFF_TYPE_HP && type !== AttrType_HpLmt) return this.recorder.pushBuffData(target.getId(), 0, buffId, 0, 0, 0, 0);
    const amount = faxiangBaseHp(actor.getProtoId()) * (param2[lv - 1] ?? 1) + (param3[lv - 1] ?? 0);
    this.recorder.pushDefData(target.getId(), HitState.Gain, [{ attr_id: ATTR_HP, attr_value: target.getHp() + amount, delta_value: -amount }]);
  }
}

const copy = (substitutes: Substitutes): Substitutes => new Map(Array.from(substitutes, ([kind, list]) => [kind, [...list]]));

/** So many of them, each once and in a random order; from a certain number on all as they stand. */
function pick(candidates: BattleSimulatorActor[], count: number): BattleSimulatorActor[] {
  if (count >= BattleSimulator.MAX_TAR_CNT) return candidates;
  const left = [...candidates];
  const picked: BattleSimulatorActor[] = [];
  while (left.length && picked.length < count) picked.push(...left.splice(MathUtil.randInRange(0, left.length - 1), 1));
  return picked;
}

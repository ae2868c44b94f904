/*
 * Turns the server's battle messages into one record in which the player's own side is group 1. A
 * start message replaces both the recorder and the per-battle state; the later handlers append to
 * that recorder, so they need a start before them. A finished record is announced with a local
 * message after its end has arrived, while a battle in fragments is announced as soon as enough
 * rounds are there and hands its further rounds straight to BattlePlayer. A battle joined late is
 * first run forward by BattleCalculator to the point it has reached.
 */
import { GmUI } from '../app/GmUI';
import { NetTimer } from '../app/NetTimer';
import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { SN } from '../boot/SN';
import { sameId } from '../engine/ids';
import { AuxType_title } from '../ids/auxTypes';
import * as Fight from '../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../ids/localMessages';
import type { Messages } from '../ids/messages';
import { NetMsg_BATTLE_BattleEndNtf } from '../ids/netMessages';
import { Clock } from '../platform/Clock';
import { forThisLogin, single } from '../platform/single';
import { withProps } from '../platform/withProps';
import { RoleMgr } from '../role/RoleMgr';
import { RoleUtil } from '../role/RoleUtil';
import { SkillCfg } from '../role/skill/SkillCfg';
import * as assembly from './assembly';
import type { Soldier } from './assembly';
import { BattleCalculator } from './BattleCalculator';
import { BattlePlayer } from './BattlePlayer';
import { ActionKind, BattleRecorder_Actor, type BattleRecorder_Result, type Side } from './battleRecord';
import { BattleRecorder } from './BattleRecorder';
import { getCurStateTick, isInViewBarrage } from './challenge';
import { FightTypeCfg } from './FightTypeCfg';
import { fightRules } from './fightRules';
import { gameObjType2RecorderActorType, ServerKind } from './unitKinds';

/** Fights of these kinds last longer when players meet. */
const LONG_PVP: readonly number[] = [
  Fight.FightType_CQZD,
  Fight.FightType_KuafuBoss,
  Fight.FightType_XLSL,
  Fight.FightType_JZWD,
  Fight.FightType_BLCX,
];
const PVP_ROUNDS = 30;
/** So long that they play while their rounds still arrive. */
const IN_FRAGMENTS: readonly number[] = [
  Fight.FightType_HurtRankBoss,
  Fight.FightType_KuafuBoss,
  Fight.FightType_GuildBoss,
  Fight.FightType_KuafuFisheryBoss,
];
/** These are announced some time after their end has arrived. */
const STARTS_LATE: readonly number[] = [Fight.FightType_LateStart29, Fight.FightType_LateStart68];
const LATE_START_MS = 3000;

/** What belongs to one battle; a new start replaces all of it. */
const newBattle = () => ({
  _fight_type: 0,
  /** The own units are on the server's first side. */
  _self_in_grp_a: true,
  /** A player's own figure, by role id. */
  _uid_2_soldiers: new Map<string, Soldier>(),
  /** An arena opponent who is shown with the look of another race. */
  _arena_robot_inst_id: 0,
  _arena_robot_race_old: 0,
  _arena_robot_race_new: 0,
  /** Server seconds at which a battle joined late began, 0 for one received from its start. */
  _incomplete_start_tick: 0,
});

/** Makes a battle record, as the player sees it, from the server's battle messages. */
export class BattleAssembler {
  static ins = single(() => new BattleAssembler());
  static reaction_2_hit_state = assembly.reaction_2_hit_state;
  static pos_2_grp = assembly.pos_2_grp;
  static gameObjType2RecorderActorType = gameObjType2RecorderActorType;
  static genSkinData = assembly.genSkinData;
  static isReactionDeadRevive = assembly.isReactionDeadRevive;
  static isReactionDeadActSkill = assembly.isReactionDeadActSkill;
  /**
   * Compares the base type, so compounds count as well: a received 20007 is looked up as 7.
   */
  static isRecvFlagRoundAndPlay = (fightType: number): boolean => IN_FRAGMENTS.includes(BattleCalculator.calcFightType(fightType));

  recorder?: BattleRecorder;
  #battle = newBattle();

  /**
   * Makes new objects instead of emptying the old ones, because the previous record may still be
   * playing or waiting for its delayed start.
   */
  init(): BattleRecorder {
    this.#battle = newBattle();
    return (this.recorder = new BattleRecorder());
  }
  getPosIntervar = (): number => assembly.POS_INTERVAR;
  _getPSkillPassiveType = assembly.getPSkillPassiveType;

  onBattleStart(msg: Messages['BattleStartNty']): void {
    const recorder = this.init();
    const { fightType = 0, param1 = 0, soldierList = [], startedAt = 0, hurtRanks = [], suppressor = 0 } = msg.initData ?? {};
    // Has to be set before the soldiers are taken: dressUp picks its rules by this fight type.
    withProps(this.#battle, { _fight_type: fightType, _incomplete_start_tick: startedAt });
    recorder.setFightType(fightType);
    recorder.setParam1(param1);
    recorder.setMaxRound(LONG_PVP.includes(fightType) && this.isPvpBattle(msg) ? PVP_ROUNDS : FightTypeCfg.ins().getMaxRound(fightType, param1));
    this.takeSoldiers(recorder, soldierList);
    recorder.getResult().hurt_ranks = hurtRanks;
    // Needs the own side, which takeSoldiers has just worked out. A suppressor of 0 means none and
    // leaves the field unset.
    if (suppressor) recorder.getResult().suppressor = this.ownView(suppressor);
    // A battle joined late waits for its end even if its kind plays in fragments, since the place
    // to join is computed from the complete record.
    recorder.getResult().recv_frag_round_and_play = !startedAt && BattleAssembler.isRecvFlagRoundAndPlay(fightType);
  }
  /** Whether both sides have players. */
  isPvpBattle(msg: Messages['BattleStartNty']): boolean {
    const players = (msg.initData?.soldierList ?? []).filter((soldier) => soldier.type === ServerKind.Player);
    // Passing true keeps the server's own numbering; only the number of different sides matters.
    // Two players on the same side give a set of size 1, so that is no PvP.
    return new Set(players.map(({ pos }) => assembly.pos_2_grp(pos, true))).size === 2;
  }

  private takeSoldiers(recorder: BattleRecorder, soldiers: readonly Soldier[]): void {
    const { _uid_2_soldiers } = this.#battle;
    const own = soldiers.find(({ ownerId }) => sameId(ownerId, RoleMgr.ins().getRoleId()));
    // When none of the units belongs to the player, as in a watched fight, the server's first side
    // stays group 1.
    this.#battle._self_in_grp_a = !own || own.pos <= assembly.POS_INTERVAR;
    // Collects the players in a pass of its own, so that a unit listed before its owner still
    // finds him below. The id becomes a string here and at the lookup, and both must agree.
    for (const soldier of soldiers) if (soldier.type === ServerKind.Player) _uid_2_soldiers.set(String(soldier.ownerId), soldier);
    for (const soldier of soldiers) {
      const actor = this.soldierToRecorderActor(soldier, _uid_2_soldiers.get(String(soldier.ownerId)), false);
      if (actor.group === 1) recorder.addBattleObjGrpA(actor);
      else recorder.addBattleObjGrpB(actor);
    }
  }

  /**
   * The owner only matters for the skin data. A unit without soldierProp gets 0 hit points, and
   * the skill list is copied so that the actor doesn't share it with the message.
   */
  soldierToRecorderActor(soldier: Soldier, owner: Soldier | undefined, entersStage: boolean, summonInstId = 0): BattleRecorder_Actor {
    const actor = new BattleRecorder_Actor(
      soldier.instId,
      gameObjType2RecorderActorType(soldier.type),
      soldier.lv,
      assembly.pos_2_grp(soldier.pos, this.#battle._self_in_grp_a),
      assembly.pos_2_stand(soldier.pos),
      soldier.soldierProp?.hpLmt ?? 0,
      soldier.soldierProp?.hp ?? 0,
      soldier.cfgId,
      soldier.name,
      assembly.genSkinData(soldier, owner),
      soldier.shenyinId,
      soldier.ownerId,
      [...(soldier.zhuanZhi2ActSkills ?? [])],
    );
    actor.enter_stage = entersStage;
    actor.summonInstId = summonInstId;
    // Comes last because it may overwrite the name, protoId and skin data that the constructor was
    // given.
    this.dressUp(actor, soldier);
    return actor;
  }
  /** What some kinds of fight change about a unit's look. */
  private dressUp(actor: BattleRecorder_Actor, soldier: Soldier): void {
    const rules = fightRules(this.#battle._fight_type);
    const title = soldier.type === ServerKind.Player ? rules.titleOf?.(soldier.ownerId) : 0;
    if (title) actor.skin_data[AuxType_title] = title;
    // Only the unit at position 1 of the opposing group is replaced, and only in fights whose
    // rules name an opponent.
    const opponent = actor.group === 2 && actor.position === 1 ? rules.opponent?.() : undefined;
    if (!opponent) return;
    withProps(actor, { protoId: opponent.career, name: opponent.name, skin_data: assembly.kv2SkinData(opponent.skins) });
    // Taken from the soldier, as the actor's protoId already holds the career of the shown
    // opponent.
    const was = RoleUtil.profession2Race(soldier.cfgId);
    const shown = RoleUtil.profession2Race(opponent.career);
    // With equal races the fields keep their 0, which shownSkill reads as "leave the skills
    // alone".
    if (was !== shown) withProps(this.#battle, { _arena_robot_inst_id: soldier.instId, _arena_robot_race_old: was, _arena_robot_race_new: shown });
  }

  onBattleStartSkill(msg: Messages['BattleStartSkillNty']): void {
    const recorder = this.writer('onBattleStartSkill');
    if (!recorder) return;
    for (const { attackerInstId, buffList } of msg.actionMsg)
      recorder.createAction_BATTLE_START_SKILL(attackerInstId, buffList.map(assembly.toBuffData));
  }

  onNewRound(msg: Messages['BattleNewRoundNty']): void {
    const recorder = this.writer('onNewRound');
    if (!recorder) return;
    recorder.createRound(msg.curWave, msg.hetiInstId1, msg.hetiInstId2);
    // Newcomers share one action under the id of the first of them. It follows createRound so that
    // it belongs to the new round; without newcomers there is no action.
    if (msg.msgs.length) recorder.createAction_ENTERSTAGE(msg.msgs[0].instId, this.entering(msg.msgs));
  }
  /**
   * Unlike the units of the start, these get no owner for their skin data and aren't added to
   * _uid_2_soldiers.
   */
  private entering(soldiers: readonly Soldier[]): BattleRecorder_Actor[] {
    return soldiers.map((soldier) => this.soldierToRecorderActor(soldier, undefined, true, soldier.summonerInstId));
  }

  onRoundStartSkill(msg: Messages['BattleRoundStartSkillNty']): void {
    const recorder = this.writer('onRoundStartSkill');
    if (!recorder) return;
    for (const { attackerInstId, skillId, buffList, hurtList } of msg.actionMsg) {
      // This message carries no skill level, so 1 is recorded.
      const changes = hurtList.map((hurt) => assembly.toPSkillChange(hurt, attackerInstId, skillId, 1));
      // An entry with neither buffs nor changes would be an empty action and is left out.
      if (buffList.length || changes.length) recorder.createAction_ROUND_START_SKILL(attackerInstId, buffList.map(assembly.toBuffData), changes);
    }
  }

  /** One action of the current round. */
  onAction(msg: Messages['BattleActionNty']): void {
    const recorder = this.writer('onAction');
    if (!recorder) return;
    const { attackerInstId } = msg;
    // The kind decides which fields of the message are used: hurtList for attacks and captures,
    // msgs for units that come in. An unknown kind is logged and dropped, and the round goes on
    // without it.
    if (msg.kind === ActionKind.Attack) this.onAttack(recorder, msg);
    else if (msg.kind === ActionKind.RushBack) recorder.createAction_RUSHBACK(attackerInstId);
    else if (msg.kind === ActionKind.EnterStage) recorder.createAction_ENTERSTAGE(attackerInstId, this.entering(msg.msgs));
    else if (msg.kind === ActionKind.PetCapture) recorder.createAction_PET_CAPTURE(attackerInstId, msg.hurtList.map(assembly.toDefData));
    else if (msg.kind === ActionKind.Summoned) recorder.createAction_SUMMONED(attackerInstId, this.entering(msg.msgs));
    else if (msg.kind === ActionKind.SummonEnd) recorder.createAction_SUMMONEND(attackerInstId);
    else console.warn('BattleAssembler.onAction invalid kind', msg.kind);
  }
  private onAttack(recorder: BattleRecorder, msg: Messages['BattleActionNty']): void {
    const passiveType = msg.pskillId ? assembly.getPSkillPassiveType(msg.pskillId) : 0;
    const first = msg.comboIndex === 0;
    // With a comboCount of 3, index 0 is the first hit and index 2 the last. A count of 0 or 1
    // makes a single hit both.
    const last = msg.comboIndex + 1 >= msg.comboCount;
    const attack = recorder.createAction_ATTACK(
      msg.attackerInstId,
      this.shownSkill(msg.attackerInstId, msg.skillId),
      msg.skillLv,
      msg.pskillId,
      msg.pskillLv,
      passiveType,
      first,
      last,
      msg.stays,
      msg.remains,
      msg.comboIndex,
    );
    attack.def_list = msg.hurtList.map(assembly.toDefData);
    attack.buff_list = msg.buffList.map(assembly.toBuffData);
    // Entries without a hurt have nothing to change and are skipped.
    for (const { hurt, ownerInstId, skillId, skillLv } of msg.pskillHurtList)
      if (hurt) attack.pskillattrchange_list.push(assembly.toPSkillChange(hurt, ownerInstId, skillId, skillLv));
  }
  /** A shown opponent uses the skills of the race that is seen. */
  private shownSkill(instId: number, skillId: number): number {
    const { _arena_robot_inst_id, _arena_robot_race_new } = this.#battle;
    return _arena_robot_race_new && _arena_robot_inst_id === instId ? SkillCfg.ins().getSkillOfRace(skillId, _arena_robot_race_new) : skillId;
  }

  onEndRound(msg: Messages['BattleEndRoundNty']): void {
    const recorder = this.writer('onEndRound');
    if (!recorder) return;
    recorder.endRound(msg.hurtList.map(assembly.toDefData), msg.buffList.map(assembly.toBuffData));
    const record = recorder.getResult();
    // Other battles are announced from onBattleEnd, once they are complete.
    if (!record.recv_frag_round_and_play) return;
    // With a threshold of 3, rounds 1 and 2 are only recorded and the end of round 3 announces the
    // record. Rounds from the fourth on are pushed one by one; the comparison below is strict
    // because round 3 is already in the announced record and would otherwise play twice. A battle
    // that ends sooner is announced by onBattleEnd.
    if (recorder.getRoundCnt() === BattlePlayer.RECV_FRAG_ROUND_CNT) announce(record);
    if (record.in_playing && recorder.getRoundCnt() > BattlePlayer.RECV_FRAG_ROUND_CNT)
      BattlePlayer.ins().pushRound(record.id, recorder.getCurRound());
  }

  onBattleEnd(msg: Messages['BattleEndNty']): void {
    const recorder = this.writer('onBattleEnd');
    if (!recorder) return;
    const winner = this.ownView(msg.winId);
    recorder.setGainTipsNty(msg.winAwardTips);
    recorder.setWinGrp(winner);
    const record = recorder.getResult();
    // BattlePlayer shows a result only for a record with this flag; without it, it waits for more
    // rounds and then gives up.
    record.recv_all_round = true;
    // The player copied winner and gains when it entered the battle, before they were known, so
    // they are handed over separately.
    if (record.recv_frag_round_and_play && record.in_playing) BattlePlayer.ins().setBattleResult(record.id, msg.winAwardTips, winner);
    // another battle may start meanwhile: what is due is for this one
    const { _fight_type, _incomplete_start_tick } = this.#battle;
    // If the record already plays in fragments, the announcement at the end of this call does
    // nothing.
    const start = forThisLogin(() => play(record, _fight_type, _incomplete_start_tick));
    Clock.ins().after(STARTS_LATE.includes(_fight_type) ? LATE_START_MS : 0, start);
  }

  /** A side as the server numbers them, 1 or another, as the player sees it. */
  private ownView(side: number): Side {
    // Side 2 is group 1 when the own units aren't on the first side (false === false), and group 2
    // when they are.
    return (side === 1) === this.#battle._self_in_grp_a ? 1 : 2;
  }
  /**
   * Undefined until the first battle start; each handler then drops its message after this error
   * is logged.
   */
  private writer(caller: string): BattleRecorder | undefined {
    if (!this.recorder) console.error(`BattleAssembler.${caller} the writer is missing`);
    return this.recorder;
  }
}

/** A complete record begins to play; one that was joined late from where it stands by now. */
function play(record: BattleRecorder_Result, fightType: number, startedAt: number): void {
  // Never below 0, even if the server time read here lies before the tick: tick 105 at time 103
  // gives 0.
  const elapsedSince = (tick: number): number => Math.max(NetTimer.ins().getServerTime() - tick, 0);
  const calculator = BattleCalculator.ins();
  const join = (elapsed: number): void => {
    // Must run before calcBattleLive, which just returns the state that this call has stored.
    // BattlePlayer then begins at the round found in battle_live.
    calculator.enterBattle(record, elapsed);
    record.battle_live = calculator.calcBattleLive();
  };
  // Here the time counts from the state of the challenge, not from the battle's own start, and a
  // time past the end simply leads to the last round.
  if (isInViewBarrage(fightType) && !GmUI.IS_IN_BARRAGE) join(elapsedSince(getCurStateTick(fightType)));
  else if (startedAt > 0) {
    const elapsed = elapsedSince(startedAt);
    // A battle that is over by now isn't shown at all: 40 seconds elapsed of a record that plays
    // 35 only sends the end notification.
    if (elapsed > calculator.calcBattleResultTime(record)) return NetMsgHdlr.ins().notifyMsg(NetMsg_BATTLE_BattleEndNtf);
    join(elapsed);
  }
  announce(record);
}

/** Once for each record. */
function announce(record: BattleRecorder_Result): void {
  if (record.in_playing) return;
  // Set before the message goes out, so that a listener leading back here can't start the record
  // twice. onEndRound and onBattleEnd also read it to know whether the player needs to be told.
  record.in_playing = true;
  SN.DLM(LocalMsg_Battle_Start, record);
}

import * as Fight from '../ids/fightTypes';
import { single } from '../platform/single';
import { withProps } from '../platform/withProps';
import {
  ActionKind,
  applyHpChanges,
  type BattleLive,
  type BattleRecorder_Action,
  BattleRecorder_Actor,
  type BattleRecorder_DefData,
  type BattleRecorder_PSkillAttrChangeData,
  type BattleRecorder_Result,
  type BattleRecorder_Round,
} from './battleRecord';
import { calcPlaySpeedFactor } from './playSpeed';
import { SkillActCfg } from './SkillActCfg';
import { motionOf } from './skillSources';

/** Fights that the client computes; they are no compounds of 1, 2 and 3. */
const CLIENT_FIGHTS: readonly number[] = [Fight.FightType_Guaji, Fight.FightType_PetCapture, Fight.FightType_GuanqiaClient];
const COMPOUND = 10000;
/** Seconds that actions take at normal speed, about: an attack at least, and any other one. */
const ATTACK_TIME = 1.2;
const ACTION_TIME = 0.5;

type HpChange = BattleRecorder_DefData | BattleRecorder_PSkillAttrChangeData;

/** Runs a record forward without playing it, to join a battle that is under way. */
export class BattleCalculator {
  static ins = single(() => new BattleCalculator());
  #live: BattleLive = { battle_objs_grp_a: [], battle_objs_grp_b: [], round_idx: 0 };

  /** The base type of a fight type as received: mine fights add a multiple of 10000, those of the fishery a multiple of 100. */
  static calcFightType(fightType: number): number {
    if (BattleCalculator.isFisheryFight(fightType)) return Fight.FightType_KuafuFishery34;
    return CLIENT_FIGHTS.includes(fightType) ? fightType : fightType % COMPOUND;
  }
  static isFisheryFight(fightType: number): boolean {
    return fightType % 100 === Fight.FightType_KuafuFishery34;
  }

  /** After so many seconds of its playing time. The round that plays then is shown from its beginning, the last one in any case. */
  enterBattle(record: BattleRecorder_Result, elapsed: number): void {
    const rounds = record.battle_round_list;
    const units = new Map([...record.battle_objs_grp_a, ...record.battle_objs_grp_b].map((actor) => [actor.id, copy(actor)]));
    let left = elapsed * calcPlaySpeedFactor(record.fight_type);
    let index = 0;
    for (; index < rounds.length - 1 && left >= roundTime(rounds[index]); index++) {
      left -= roundTime(rounds[index]);
      playRound(units, rounds[index]);
    }
    const standing = [...units.values()].filter(({ hp }) => hp > 0);
    this.#live = {
      battle_objs_grp_a: standing.filter(({ group }) => group === 1),
      battle_objs_grp_b: standing.filter(({ group }) => group === 2),
      round_idx: index,
    };
  }
  calcBattleLive(): BattleLive {
    return this.#live;
  }
  /** Seconds that the whole record plays. */
  calcBattleResultTime(record: BattleRecorder_Result): number {
    return record.battle_round_list.reduce((sum, round) => sum + roundTime(round), 0) / calcPlaySpeedFactor(record.fight_type);
  }
}

const copy = (actor: BattleRecorder_Actor): BattleRecorder_Actor => withProps(Object.create(BattleRecorder_Actor.prototype), actor);

function actionTime(action: BattleRecorder_Action): number {
  return action.type === ActionKind.Attack ? Math.max(ATTACK_TIME, SkillActCfg.ins().getMinTime(motionOf(action))) : ACTION_TIME;
}
const roundTime = (round: BattleRecorder_Round): number => round.battle_action_list.reduce((sum, action) => sum + actionTime(action), 0);

/** Only hit points and who stands there: buffs are drawn again as they come. */
function playRound(units: Map<number, BattleRecorder_Actor>, round: BattleRecorder_Round): void {
  for (const action of round.battle_action_list) {
    if ('actors' in action) for (const actor of action.actors) units.set(actor.id, withProps(copy(actor), { enter_stage: false }));
  }
  for (const change of hpChangesOf(round)) {
    const unit = units.get('def_id' in change ? change.def_id : change.instId);
    if (unit) applyHpChanges(unit, change.def_attr_change);
  }
}
/** In the order in which they happen. */
function hpChangesOf({ round_start_skill_act_list, battle_action_list, end_round_action }: BattleRecorder_Round): HpChange[] {
  const ofAction = (action: BattleRecorder_Action): HpChange[] =>
    action.type === ActionKind.Attack ? [...action.def_list, ...action.pskillattrchange_list] : action.pskillattrchange_list;
  return [
    ...round_start_skill_act_list.flatMap((action) => action.pskillattrchange_list),
    ...battle_action_list.flatMap(ofAction),
    ...(end_round_action?.def_list ?? []),
  ];
}

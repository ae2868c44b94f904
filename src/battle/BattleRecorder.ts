import * as Rec from './battleRecord';
import { HitState } from './hitStates';

/**
 * The only writer of battle records. In this order: the result's fields and both sides, what happens at the start of the battle;
 * each round with its start skills, actions and end; the winner.
 */
export class BattleRecorder {
  cur_result = new Rec.BattleRecorder_Result();
  cur_round?: Rec.BattleRecorder_Round;
  cur_action?: Rec.BattleRecorder_Action;

  init(): void {
    this.cur_result = new Rec.BattleRecorder_Result();
    this.cur_round = this.cur_action = undefined;
  }
  getResult = (): Rec.BattleRecorder_Result => this.cur_result;

  addBattleObjGrpA = (actor: Rec.BattleRecorder_Actor): void => void this.cur_result.battle_objs_grp_a.push(actor);
  addBattleObjGrpB = (actor: Rec.BattleRecorder_Actor): void => void this.cur_result.battle_objs_grp_b.push(actor);
  setFightType = (fightType: number): void => void (this.cur_result.fight_type = fightType);
  setParam1 = (param1: number): void => void (this.cur_result.param1 = param1);
  setMaxRound = (rounds: number): void => void (this.cur_result.max_round = rounds);
  setWinGrp = (side: Rec.Side): void => void (this.cur_result.win_grp = side);
  setGainTipsNty = (notice?: Rec.GainTipsNty | null): void => void (this.cur_result.gainTipsNty = notice);

  createRound(cur_wave = 0, hetiInstId1 = 0, hetiInstId2 = 0): void {
    this.cur_round = new Rec.BattleRecorder_Round(cur_wave, hetiInstId1, hetiInstId2);
    this.cur_result.battle_round_list.push(this.cur_round);
  }
  getRoundCnt = (): number => this.cur_result.battle_round_list.length;
  getCurRound = (): Rec.BattleRecorder_Round => this.cur_round!;
  /** What comes before any round has no place in the record. */
  private inRound(what: string, add: (round: Rec.BattleRecorder_Round) => void): void {
    if (this.cur_round) add(this.cur_round);
    else console.error('BattleRecorder left out what came before any round:', what);
  }
  endRound(def_list: Rec.BattleRecorder_DefData[], buff_list: Rec.BattleRecorder_BuffData[]): void {
    this.inRound('an end', (round) => (round.end_round_action = new Rec.BattleRecorder_EndRoundAction(def_list, buff_list)));
  }

  createAction_ATTACK(...args: ConstructorParameters<typeof Rec.BattleRecorder_Action_ATTACK>): Rec.BattleRecorder_Action_ATTACK {
    return this.act(new Rec.BattleRecorder_Action_ATTACK(...args));
  }
  createAction_RUSHBACK(att_id: number): void {
    this.act(new Rec.BattleRecorder_Action_RUSHBACK(att_id));
  }
  createAction_ENTERSTAGE(att_id: number, actors: Rec.BattleRecorder_Actor[]): void {
    this.act(new Rec.BattleRecorder_Action_ENTERSTAGE(att_id, actors));
  }
  createAction_PET_CAPTURE(att_id: number, targets: Rec.BattleRecorder_DefData[]): void {
    this.act(new Rec.BattleRecorder_Action_PET_CAPTURE(att_id, targets));
  }
  createAction_SUMMONED(att_id: number, actors: Rec.BattleRecorder_Actor[]): void {
    this.act(new Rec.BattleRecorder_Action_SUMMONED(att_id, actors));
  }
  createAction_SUMMONEND(att_id: number): void {
    this.act(new Rec.BattleRecorder_Action_SUMMONEND(att_id));
  }
  private act<A extends Rec.BattleRecorder_Action>(action: A): A {
    this.inRound(`action ${action.type}`, (round) => round.battle_action_list.push(action));
    this.cur_action = action;
    return action;
  }

  createAction_BATTLE_START_SKILL(att_id: number, buff_list: Rec.BattleRecorder_BuffData[]): void {
    this.cur_result.battle_start_skill_act_list.push(new Rec.BattleRecorder_Action_BATTLE_START_SKILL(att_id, buff_list));
  }
  createAction_ROUND_START_SKILL(att_id: number, buffs: Rec.BattleRecorder_BuffData[], changes: Rec.BattleRecorder_PSkillAttrChangeData[]): void {
    const skill = new Rec.BattleRecorder_Action_ROUND_START_SKILL(att_id, buffs, changes);
    this.inRound('a start skill', (round) => round.round_start_skill_act_list.push(skill));
  }

  /** What is pushed belongs to the current attack; after any other action it is dropped. */
  pushDefData(...args: ConstructorParameters<typeof Rec.BattleRecorder_DefData>): void {
    this.attack?.def_list.push(new Rec.BattleRecorder_DefData(...args));
  }
  pushBuffData(...args: ConstructorParameters<typeof Rec.BattleRecorder_BuffData>): void {
    this.attack?.buff_list.push(new Rec.BattleRecorder_BuffData(...args));
  }
  /** Hit state 13 is kept whatever the current action is. */
  pushPSkillAttrChangeData(...args: ConstructorParameters<typeof Rec.BattleRecorder_PSkillAttrChangeData>): void {
    const change = new Rec.BattleRecorder_PSkillAttrChangeData(...args);
    const action = change.hit_status === HitState.Hit13 ? this.cur_action : this.attack;
    action?.pskillattrchange_list.push(change);
  }
  private get attack(): Rec.BattleRecorder_Action_ATTACK | undefined {
    return this.cur_action instanceof Rec.BattleRecorder_Action_ATTACK ? this.cur_action : undefined;
  }
}

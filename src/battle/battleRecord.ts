import type { Messages } from '../ids/messages';
import { keepStatics } from '../platform/single';
import type { HitState } from './hitStates';
import type { RecordKind } from './unitKinds';

/** 1 is always the player's own side. */
export type Side = 1 | 2;
export type GainTipsNty = Messages['GainTipsNty'];
/** What a unit wears: kind of look -> look. */
export type SkinData = Record<number, number>;

/** The hit points, the only attribute whose changes anybody applies. */
export const ATTR_HP = 1;
export interface AttrChange {
  attr_id: number;
  /** The value after the change, where the writer knows it; it holds over the change. */
  attr_value?: number | null;
  delta_value: number;
}
/** The signed changes of hit points among them. */
export const hpDeltas = (changes: readonly AttrChange[]): number[] =>
  changes.filter(({ attr_id }) => attr_id === ATTR_HP).map(({ delta_value }) => delta_value);
export function applyHpChanges(unit: { hp: number }, changes: readonly AttrChange[]): void {
  for (const { attr_id, attr_value, delta_value } of changes) if (attr_id === ATTR_HP) unit.hp = attr_value ?? unit.hp + delta_value;
}

export class BattleRecorder_Actor {
  /** It comes on during the battle. */
  enter_stage = false;
  /** Who summons it, 0 for nobody. */
  summonInstId = 0;

  constructor(
    /** Unique in the battle; everything else names units by it. */
    public id: number,
    public type: RecordKind,
    public lv: number,
    public group: Side,
    /** Stand position on its side, from 1. */
    public position: number,
    public maxHp: number,
    public hp: number,
    /** The profession, or the id of the monster, pet, partner ... */
    public protoId: number,
    public name = '',
    public skin_data: SkinData = {},
    public shenyinId = 0,
    /** Role id of the player whose unit it is, 0 in fights that the client computes. */
    public ownerId = 0,
    /** Active skills that came with the change of profession. */
    public zhuanZhi2ActSkills: number[] = [],
  ) {}
}

export class BattleRecorder_BuffData {
  constructor(
    public instId: number,
    /** What happens to the buff, as the server says it; 0 adds it. */
    public status: number,
    public buffid: number,
    public reserved: number,
    public value: number,
    /** Of a shield: its limit, and what it still holds. */
    public tipsValue1: number,
    public tipsValue2: number,
  ) {}
}

/** The part that an attacker has in a summon. */
export enum Summon {
  None = 0,
  Calls = 1,
  IsCalled = 2,
}

export class BattleRecorder_DefData {
  /** The playback sets it. */
  summon_flag = Summon.None;

  constructor(
    /** The unit that is hit. */
    public def_id: number,
    public hit_status: HitState,
    public def_attr_change: AttrChange[] = [],
    /** It dies and revives, or casts a skill as it dies. */
    public dead_revive = false,
    public dead_actskill = false,
  ) {}
}

/** What a passive skill changes on a unit. */
export class BattleRecorder_PSkillAttrChangeData {
  /** The playback chains the changes of one unit. */
  next?: BattleRecorder_PSkillAttrChangeData;

  constructor(
    public instId: number,
    public hit_status: HitState,
    public def_attr_change: AttrChange[],
    public pskill_owner_id: number,
    public pskill_id: number,
    public pskill_lv: number,
    public passive_type: number,
    public dead_revive = false,
    public dead_actskill = false,
  ) {}
}

export enum ActionKind {
  Attack = 1,
  RushBack = 2,
  EnterStage = 3,
  PetCapture = 4,
  BattleStartSkill = 5,
  RoundStartSkill = 6,
  Summoned = 7,
  SummonEnd = 8,
}

/** What every action has. */
abstract class ActionBase {
  abstract readonly type: ActionKind;
  pskillattrchange_list: BattleRecorder_PSkillAttrChangeData[] = [];
  /** `att_id`: who acts. */
  constructor(public att_id: number) {}
}

export class BattleRecorder_Action_ATTACK extends ActionBase {
  readonly type = ActionKind.Attack;
  /** The motion of an attack without a skill: a row of "skillact". */
  skill_act_id = 0;
  def_list: BattleRecorder_DefData[] = [];
  buff_list: BattleRecorder_BuffData[] = [];
  /** Passive skills that show their names. */
  pskillact_list: number[] = [];

  constructor(
    att_id: number,
    public skill_id: number,
    public skill_level: number,
    /** The passive skill that comes with the attack, 0 for none. */
    public pskill_id = 0,
    public pskill_lv = 0,
    public passive_type = 0,
    /** The first and the last of a run of attacks by the same unit. */
    public first_act = true,
    public last_act = true,
    /** It does not run to its target, or not back. */
    public no_rush_2_tar = false,
    public no_reset_2_ori = false,
    public combo_index = 0,
  ) {
    super(att_id);
  }
}

/** Back to its stand position. */
export class BattleRecorder_Action_RUSHBACK extends ActionBase {
  readonly type = ActionKind.RushBack;
}

export class BattleRecorder_Action_ENTERSTAGE extends ActionBase {
  readonly type = ActionKind.EnterStage;
  constructor(
    att_id: number,
    public actors: BattleRecorder_Actor[],
  ) {
    super(att_id);
  }
}

export class BattleRecorder_Action_PET_CAPTURE extends ActionBase {
  readonly type = ActionKind.PetCapture;
  constructor(
    att_id: number,
    public def_list: BattleRecorder_DefData[],
  ) {
    super(att_id);
  }
}

/** The actions up to the next SUMMONEND run beside those of the summoner. */
export class BattleRecorder_Action_SUMMONED extends ActionBase {
  readonly type = ActionKind.Summoned;
  constructor(
    att_id: number,
    /** Who comes. */
    public actors: BattleRecorder_Actor[],
  ) {
    super(att_id);
  }
}

export class BattleRecorder_Action_SUMMONEND extends ActionBase {
  readonly type = ActionKind.SummonEnd;
}

export class BattleRecorder_Action_BATTLE_START_SKILL extends ActionBase {
  readonly type = ActionKind.BattleStartSkill;
  constructor(
    att_id: number,
    public buff_list: BattleRecorder_BuffData[],
  ) {
    super(att_id);
  }
}

export class BattleRecorder_Action_ROUND_START_SKILL extends ActionBase {
  readonly type = ActionKind.RoundStartSkill;
  constructor(
    att_id: number,
    public buff_list: BattleRecorder_BuffData[],
    public override pskillattrchange_list: BattleRecorder_PSkillAttrChangeData[],
  ) {
    super(att_id);
  }
}

/** What a round plays one after the other. */
export type BattleRecorder_Action =
  | BattleRecorder_Action_ATTACK
  | BattleRecorder_Action_RUSHBACK
  | BattleRecorder_Action_ENTERSTAGE
  | BattleRecorder_Action_PET_CAPTURE
  | BattleRecorder_Action_SUMMONED
  | BattleRecorder_Action_SUMMONEND;

export class BattleRecorder_EndRoundAction {
  constructor(
    public def_list: BattleRecorder_DefData[],
    public buff_list: BattleRecorder_BuffData[],
  ) {}
}

export class BattleRecorder_Round {
  battle_action_list: BattleRecorder_Action[] = [];
  /** Before the first action. */
  round_start_skill_act_list: BattleRecorder_Action_ROUND_START_SKILL[] = [];
  end_round_action?: BattleRecorder_EndRoundAction;

  constructor(
    /** 0 where enemies don't come in waves. */
    public cur_wave = 0,
    /** Heti that fade in as it starts, 0 for none. */
    public hetiInstId1 = 0,
    public hetiInstId2 = 0,
  ) {}
}

/** How a battle stands that was joined while it ran. */
export interface BattleLive {
  battle_objs_grp_a: BattleRecorder_Actor[];
  battle_objs_grp_b: BattleRecorder_Actor[];
  /** The round to go on from, an index. */
  round_idx: number;
}

/** A whole battle, as the player sees it. */
export class BattleRecorder_Result {
  static AUTO_GEN_ID = 0;
  /** What arrives during the playback names its record by it. */
  readonly id = ++BattleRecorder_Result.AUTO_GEN_ID;
  /** As received: perhaps a base type and a multiple of 10000. */
  fight_type = 0;
  /** Of the challenge: the stage, the boss, the opponent ... */
  param1 = 0;
  max_round = 0;
  /** The side that wins, 0 while unknown. */
  win_grp: Side | 0 = 0;
  battle_objs_grp_a: BattleRecorder_Actor[] = [];
  battle_objs_grp_b: BattleRecorder_Actor[] = [];
  battle_round_list: BattleRecorder_Round[] = [];
  battle_start_skill_act_list: BattleRecorder_Action_BATTLE_START_SKILL[] = [];
  gainTipsNty?: GainTipsNty | null;
  /** It may play before all rounds are here. */
  recv_frag_round_and_play = false;
  recv_all_round = false;
  /** Its playback was announced; that happens once. */
  in_playing = false;
  battle_live?: BattleLive;
  /** Of a boss that many hurt: what each has done to it before this fight. */
  hurt_ranks: readonly Messages['BattleHurtRank'][] = [];
  /** The side whose xingjun suppress those of the other, 0 for none. */
  suppressor: Side | 0 = 0;
}
keepStatics(BattleRecorder_Result);

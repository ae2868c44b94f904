import { MotionType, SkillActCfg } from '../SkillActCfg';
import { getSkillActId } from '../skillSources';
import type { Point } from '../standGrid';
import type { BattleObject } from './BattleObject';
import { BattleObjST, type BattleObjSTData } from './BattleObjSTData';
import type { BattleObjState } from './BattleObjState';
import * as V from './values';

/** What a state does; `time` is in seconds at normal speed. */
export interface StateRule {
  enter(obj: BattleObject, data: BattleObjSTData, state: BattleObjState): void;
  update?(obj: BattleObject, data: BattleObjSTData, state: BattleObjState, time: number): void;
  exit?(obj: BattleObject, data: BattleObjSTData, state: BattleObjState): void;
}

/** After so long an attacker stands before its target. */
const ARRIVED = 0.3;

const attack: StateRule = {
  enter(obj, { of }, state) {
    const { round_data, beatked_delay = 0, attack2_act, summoned_atk_def_list = [] } = of;
    state.beatked_tick = 0;
    state.beatked_delay = beatked_delay;
    state.beatked_flag = true;
    state.skill_id = round_data?.skill_id || -1;
    state.skill_act_type = state.skill_id > 0 ? (SkillActCfg.ins().getType(getSkillActId(state.skill_id)) ?? -1) : -1;
    obj.attack(round_data!, undefined, undefined, attack2_act);
    for (const def of summoned_atk_def_list) obj.getBattleLayer().getBattleObject(def.def_id)?.beAtked(round_data!, def);
  },
  update(obj, data, state, time) {
    if (state.skill_act_type !== MotionType.Remote && state.duration - state.left > ARRIVED) obj.zOffset = V.ATTACK_ZOFFSET;
    if (state.beatked_flag && (state.beatked_tick += time) > state.beatked_delay) takeOwnChanges(obj, data, state);
  },
  exit(obj, data, state) {
    obj.zOffset = 0;
    if (state.beatked_flag) takeOwnChanges(obj, data, state);
    obj.finishSkillAct();
    obj.refreshHpBar();
    if (obj.hp <= 0) obj.die(undefined, true);
  },
};
function takeOwnChanges(obj: BattleObject, { of }: BattleObjSTData, state: BattleObjState): void {
  state.beatked_flag = false;
  for (const buff of of.buff_data_list ?? []) obj.changeBuff(buff);
  obj.playPSkillAttrChangeEff(of.pskillattrchange_data);
}

/** Runs to a place and stands there when the time is over. */
const run = (to: (obj: BattleObject, data: BattleObjSTData) => Point, usual: number): StateRule => ({
  enter: (obj) => obj.runAct(),
  update: (obj, data, _state, time) => obj.approach(to(obj, data), (data.of.speed ?? usual) * time),
  exit(obj, data) {
    const { x, y } = to(obj, data);
    obj.moveTo(x, y);
    obj.standAct();
  },
});
const home = (obj: BattleObject): Point => obj.getOriPos();
const stand: StateRule = { enter: (obj) => obj.standAct() };

export const stateRules: Readonly<Record<BattleObjST, StateRule>> = {
  [BattleObjST.IDLE]: stand,
  [BattleObjST.ATTACK]: attack,
  [BattleObjST.BEATKED]: { enter: takeHit },
  [BattleObjST.RUSH]: run((_obj, data) => data.of.target!, V.RUSH_SPEED),
  [BattleObjST.RUSHBACK]: run(home, V.RUSH_SPEED),
  [BattleObjST.DIE]: { enter: (obj) => obj.dead_actskill || obj.die(undefined, true) },
  [BattleObjST.ENDATTACK]: { enter: (obj) => obj.onAtkEnd() },
  [BattleObjST.VISIBLE]: { enter: (obj, { of }) => void (obj.visible = !!of.visible) },
  [BattleObjST.PREPARE]: stand,
  [BattleObjST.ENTERSTAGE]: run(home, V.ENTERSTAGE_SPEED),
  [BattleObjST.PET_CAPTURE]: {
    enter: (obj, { of }) => obj.playSkillAct(V.PET_CAPTURE_SKILL_ACT_ID, of.capture!),
    exit: (obj) => obj.finishSkillAct(),
  },
  [BattleObjST.BEATKEDACT]: { enter: (obj) => obj.beAtkedAct() },
  [BattleObjST.FADEIN]: { enter: (obj, data) => obj.fadeIn(data.st_time) },
  [BattleObjST.FADEOUT]: { enter: (obj, data) => obj.fadeOut(data.st_time) },
  [BattleObjST.SUMMONED]: { enter: (obj) => obj.summoned() },
  [BattleObjST.SUMMON]: { enter: (obj) => obj.summon() },
};
function takeHit(obj: BattleObject, { of }: BattleObjSTData): void {
  obj.beAtked(of.round_data!, of.def_data, of.buff_data_list, of.pskillattrchange_data, of.def_data2);
}

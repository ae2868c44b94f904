/*
 * Goes through the actions of a round ahead of playback and asks for the pictures they will need.
 * Ordinary attacks and pet captures take the same path: fighters are asked directly for the
 * movements they will make, while effect keys are gathered in one map shared by the whole round.
 * Only after the last action are the gathered effects requested, so a key used by several attacks
 * is requested once.
 */
import { SN } from '../../boot/SN';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Rec from '../battleRecord';
import { clipPlaces } from '../object/spActs';
import { DEF_MCEFF_ANIM, PET_CAPTURE_SKILL_ACT_ID } from '../object/values';
import { SkillActCfg } from '../SkillActCfg';
import { motionOf } from '../skillSources';
import { attackForms, isSecondAct } from './AttackPlan';
import { attempt } from './attempt';
import type { BattleLayer } from './BattleLayer';

type Aimed = Rec.BattleRecorder_Action_ATTACK | Rec.BattleRecorder_Action_PET_CAPTURE;
/** By key: whether it is a movie clip, else a particle system. */
type Effects = Map<string, boolean>;

/** What a round will show begins to load. */
export function preloadRoundRes(stage: BattleLayer, { battle_action_list }: Rec.BattleRecorder_Round): void {
  const effects: Effects = new Map();
  for (const action of battle_action_list) attempt('BattlePlayer.preloadRoundRes', () => preloadActionRes(stage, action, effects));
  // An action without an effect leaves an empty key in the map, which is passed over here.
  for (const [key, isClip] of effects) if (key) preloadEffect(key, isClip);
  IntfcProxy.getPSFtry().recycle(); // those of earlier rounds; a large fight uses more than a pool likes
}
/**
 * Other kinds of action load nothing. A capture names no motion of its own, so a fixed one stands
 * in for it.
 */
function preloadActionRes(stage: BattleLayer, action: Rec.BattleRecorder_Action, effects: Effects): void {
  if (action.type === Rec.ActionKind.Attack) preloadActionRes_ATTACK(stage, action, motionOf(action), effects);
  if (action.type === Rec.ActionKind.PetCapture) preloadActionRes_ATTACK(stage, action, PET_CAPTURE_SKILL_ACT_ID, effects);
}
function preloadActionRes_ATTACK(stage: BattleLayer, action: Aimed, motionId: number, effects: Effects): void {
  const cfg = SkillActCfg.ins();
  const attacker = stage.getBattleObject(action.att_id);
  const form = attackForms[cfg.getType(motionId)!];
  // An attacker that is gone or dead, or a motion whose type has no attack form, ends the work
  // before targets and effects are looked at.
  if (!attacker || attacker.isDead || !form) return;
  attacker.preloadAttackAct(isSecondAct(attacker, form));
  if (form.closes) attacker.preloadRunAct();
  for (const { def_id } of action.def_list) stage.getBattleObject(def_id)?.preloadBeAtkedAct();
  effects.set(cfg.getBeAtkedParticle(motionId), false);
  // Where the effect is placed decides its kind: places listed in clipPlaces take movie clips,
  // others particle systems. A key met twice keeps the kind that was set last.
  for (const [, placement, key] of cfg.getParticles(motionId, attacker.group)) effects.set(String(key || ''), clipPlaces.includes(Number(placement)));
}
/** Particles load their picture when they are first drawn. */
function preloadEffect(key: string, isClip: boolean): void {
  if (isClip) SN.MCC(key).loadMCData(DEF_MCEFF_ANIM);
  else SN.PSC(key).getRenderNode();
}

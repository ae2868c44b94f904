import { SN } from '../../boot/SN';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Rec from '../battleRecord';
import { DEF_MCEFF_ANIM } from '../object/values';
import { SkillActCfg } from '../SkillActCfg';
import { motionOf } from '../skillSources';
import { attackForms, isSecondAct } from './AttackPlan';
import { attempt } from './attempt';
import type { BattleLayer } from './BattleLayer';

/** Placements whose effect is a movie clip. */
const CLIPS: readonly unknown[] = [8, 9, 10];

/** What a round will show begins to load. */
export function preloadRoundRes(stage: BattleLayer, { battle_action_list }: Rec.BattleRecorder_Round): void {
  const effects = new Map<string, boolean>();
  for (const action of battle_action_list)
    if (action.type === Rec.ActionKind.Attack) attempt('BattlePlayer.preloadRoundRes', () => preloadActionRes_ATTACK(stage, action, effects));
  for (const [key, isClip] of effects) if (key) preloadEffect(key, isClip);
  IntfcProxy.getPSFtry().recycle(); // those of earlier rounds; a large fight uses more than a pool likes
}
function preloadActionRes_ATTACK(stage: BattleLayer, action: Rec.BattleRecorder_Action_ATTACK, effects: Map<string, boolean>): void {
  const [cfg, motionId] = [SkillActCfg.ins(), motionOf(action)];
  const attacker = stage.getBattleObject(action.att_id);
  const form = attackForms[cfg.getType(motionId)!];
  if (!attacker || attacker.isDead || !form) return;
  attacker.preloadAttackAct(isSecondAct(attacker, form));
  if (form.closes) attacker.preloadRunAct();
  for (const { def_id } of action.def_list) stage.getBattleObject(def_id)?.preloadBeAtkedAct();
  effects.set(cfg.getBeAtkedParticle(motionId), false);
  for (const [, placement, key] of cfg.getParticles(motionId, attacker.group)) effects.set(String(key || ''), CLIPS.includes(placement));
}
/** Particles load their picture when they are first drawn. */
function preloadEffect(key: string, isClip: boolean): void {
  if (isClip) SN.MCC(key).loadMCData(DEF_MCEFF_ANIM);
  else SN.PSC(key).getRenderNode();
}

import { Look_ExcNeidan } from '../common/model/slots';
import * as Aux from '../ids/auxTypes';
import type { Messages } from '../ids/messages';
import * as Rec from './battleRecord';
import { HitState } from './hitStates';
import { pskillId2FirstType } from './skillOwners';
import { skillSources } from './skillSources';
import { gameObjType2RecorderActorType, RecordKind } from './unitKinds';

// Converts the parts of the server's battle messages into those of a record.

export type Soldier = Messages['BattleSoldier'];
type Hurt = Messages['BattleHurt'];

/** The server numbers its two sides one after the other, with so many positions each. */
export const POS_INTERVAR = 15;
/** From here on positions are special and keep their number. */
const SPECIAL_POS = 100;

const hitStates: Readonly<Record<number, HitState>> = {
  1: HitState.Crit,
  3: HitState.Dodged,
  4: HitState.Plain,
  5: HitState.Gain,
  6: HitState.Hit5,
  7: HitState.Change6,
  8: HitState.Soul,
  10: HitState.Silent,
  11: HitState.Xian,
  12: HitState.Other,
  13: HitState.Drain,
  14: HitState.Magic,
  15: HitState.Hit13,
  16: HitState.Hit14,
  17: HitState.Delayed,
  18: HitState.Change16,
  19: HitState.Gain17,
};
const MARK = 100;
const MARK_REVIVE = 1;
const MARK_ACTSKILL = 2;

/** A reaction is a base code, and 100 or 200 more for a unit that dies and revives or casts a skill as it dies. */
export function reaction_2_hit_state(reaction: number): HitState {
  const state = hitStates[reaction % MARK];
  if (!state) console.warn('reaction_2_hit_state invalid reaction', reaction);
  return state ?? HitState.Plain;
}
export const isReactionDeadRevive = (reaction: number): boolean => Math.floor(reaction / MARK) === MARK_REVIVE;
export const isReactionDeadActSkill = (reaction: number): boolean => Math.floor(reaction / MARK) === MARK_ACTSKILL;

/** The side in the player's view. */
export const pos_2_grp = (pos: number, self_in_grp_a: boolean): Rec.Side => (pos <= POS_INTERVAR === self_in_grp_a ? 1 : 2);
/** The stand position on its side: the same numbers for both. */
export const pos_2_stand = (pos: number): number => (pos > POS_INTERVAR && pos < SPECIAL_POS ? pos - POS_INTERVAR : pos);

/** What companions show of their owner's look. */
const sharedLooks: Partial<Record<RecordKind, readonly number[]>> = {
  [RecordKind.Pet]: [Aux.AuxType_tongling, Aux.AuxType_shouhun, Look_ExcNeidan],
  [RecordKind.Partner]: [Aux.AuxType_fazhen, Aux.AuxType_xianwei],
  [RecordKind.Tiannv]: [Aux.AuxType_tiannv],
};
export const kv2SkinData = (skins: readonly { ck: number; cv: number }[] = []): Rec.SkinData =>
  Object.fromEntries(skins.map(({ ck, cv }) => [ck, cv]));
export function genSkinData(soldier: Soldier, owner?: Soldier): Rec.SkinData {
  const shared = sharedLooks[gameObjType2RecorderActorType(soldier.type)] ?? [];
  const ofOwner = (owner?.skins ?? []).filter(({ ck }) => shared.includes(ck));
  return { ...kv2SkinData(ofOwner), ...kv2SkinData(soldier.skins) };
}

/** The passive type as the owner of the skill says it. */
export const getPSkillPassiveType = (pskillId: number): number => skillSources()[pskillId2FirstType(pskillId)]?.passiveType?.(pskillId) ?? 0;

const hpChange = ({ curHp, hp }: Hurt): Rec.AttrChange[] => [{ attr_id: Rec.ATTR_HP, attr_value: curHp, delta_value: -hp }];
export const toDefData = (hurt: Hurt): Rec.BattleRecorder_DefData =>
  new Rec.BattleRecorder_DefData(
    hurt.instId,
    reaction_2_hit_state(hurt.reaction),
    hpChange(hurt),
    isReactionDeadRevive(hurt.reaction),
    isReactionDeadActSkill(hurt.reaction),
  );
export const toBuffData = (buff: Messages['BattleBuff']): Rec.BattleRecorder_BuffData =>
  new Rec.BattleRecorder_BuffData(buff.instId, buff.status, buff.buffid, 0, buff.value, buff.tipsValue1, buff.tipsValue2);
export const toPSkillChange = (hurt: Hurt, owner: number, pskillId: number, pskillLv: number): Rec.BattleRecorder_PSkillAttrChangeData =>
  new Rec.BattleRecorder_PSkillAttrChangeData(
    hurt.instId,
    reaction_2_hit_state(hurt.reaction),
    hpChange(hurt),
    owner,
    pskillId,
    pskillLv,
    getPSkillPassiveType(pskillId),
    isReactionDeadRevive(hurt.reaction),
    isReactionDeadActSkill(hurt.reaction),
  );

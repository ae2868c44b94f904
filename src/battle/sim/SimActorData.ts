import type { Side, SkinData } from '../battleRecord';
import type { SimKind } from '../unitKinds';

/** Base attributes by column word; what is left out is 0. */
export type BaseAttrs = Partial<Record<AttrWord, number>>;
export type AttrWord =
  | 'hp'
  | 'atk'
  | 'defense'
  | 'speed'
  | 'hit'
  | 'dodge'
  | 'crit'
  | 'crit_def'
  | 'crit_add'
  | 'crit_del'
  | 'xian_atk'
  | 'xian_atk0'
  | 'xian_defense'
  | 'magic_atk'
  | 'magic_hit'
  | 'magic_dodge';

export interface SimSkill {
  skill_id: number;
  skill_lv: number;
}

/** A unit as it enters a fight that the client computes. */
export interface SimActorData {
  /** Unique in the fight. */
  id: number;
  type: SimKind;
  group: Side;
  /** Stand position on its side, from 1. */
  position: number;
  /** The profession, or the id of the monster, pet ... */
  protoId: number;
  name: string;
  base_val_data?: BaseAttrs;
  /** They are used in turn, one a round. */
  skill_list: readonly SimSkill[];
  lv?: number;
  skin_data?: SkinData;
  shenyinId?: number;
  zhuanZhi2ActSkills?: number[];
  /** Of a faxiang: the only round in which it may act. */
  faxiangAtkRound?: number;
}
/** Who waits outside the field, by kind and first in line first. */
export type Substitutes = Map<SimKind, SimActorData[]>;

/** A fighter of the player's own side, before it has its place there. */
export interface Ally extends Omit<SimActorData, 'id' | 'group' | 'position'> {
  /** It comes on when another one of its kind has died. */
  waits?: boolean;
}

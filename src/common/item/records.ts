import type { Messages } from '../../ids/messages';
import type { SceneNode } from '../../platform/SceneNode';
import type { Group, Image, Label } from '../../platform/ui/controls';

/** One stack or piece in a bag. */
export type BagItem = Messages['ItemRecord'];
/** A bag entry, a piece of equipment or a thing in a mail or reward: of most only a few fields are known. */
export type ItemRecord = Partial<BagItem> & { itemId: number };
/** What a fight or a push gives: its type says how `data` is meant. */
export interface TypedReward {
  type: number;
  data: ItemRecord;
}
/** Pairs of item id and count, as the tables have them; some rows add a third number. */
export type RewardList = readonly (readonly number[])[];

/** What fillers write of a cell. A skin leaves out what it does not show. */
export interface ItemParts {
  iconImg?: Image;
  /** The quality frame over the icon. */
  bgImg?: Image;
  baseImg?: Image;
  nameLabel?: Label;
  cntLabel?: Label;
  lvLabel?: Label;
  lvLabel2?: Label;
  stageLabel?: Label;
  gotImg?: Image;
  /** Holds the animated frame. */
  mcGrp?: Group;
  /** In place of frame and base for awakened god equipment. */
  baseImg2?: Image;
}
/** Any component with such parts: the standard cell, a list row. */
export type ItemCellLike = SceneNode & ItemParts;
/** A row that draws its own record. */
export type ItemRow<T = { itemId: number; count?: number }> = ItemCellLike & { data: T };

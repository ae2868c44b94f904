/*
 * Adapts the engraving of an artifact to the shared reroll shape `XilianLine` and builds the
 * message for a roll. Attributes and prices are functions that read the manager and the tables
 * when called, so a panel can switch its artifact without building the line again. The caller
 * supplies the id and the action that sends the roll.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import { singlePerRole } from '../../../platform/single';
import { RowLocks } from '../xilian/RowLocks';
import type { XilianLine } from '../xilian/XilianLine';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';
import { Xilian_Gold, Xilian_Item } from './steps';

/** The locked rows of each artifact, which both panels share. */
const locks = singlePerRole(() => new RowLocks());
const pairs = (rows: readonly { ck: number; cv: number }[]): AttrPair[] => rows.map(({ ck, cv }) => [ck, cv]);

/** The engraving of an artifact as something that can be rolled anew. */
export const keyinXilian = (id: () => number, roll: XilianLine['roll']): XilianLine => ({
  table: ShengqiCfg.ins(),
  locks,
  id,
  attrs: () => pairs(ShengqiMgr.ins().getXilianAttrs(id())),
  newAttrs: () => pairs(ShengqiMgr.ins().getXilianUpdateAttrs(id())),
  itemId: () => ShengqiCfg.ins().getKeyinXilianItemId(),
  itemCost: () => 1,
  goldCost: () => ShengqiCfg.ins().getXilianGoldCost(),
  lossTip: 'tianming_shengqi_xilian_tip',
  roll,
});
/**
 * The locks go along with either way of paying; `byGold` decides only between type 2 and type 1.
 */
export const rollRequest = (
  shengqiId: number,
  byGold: boolean,
  lockType: number[],
): { shengqiId: number; lockType: number[]; xilianType: number } => ({
  shengqiId,
  lockType,
  xilianType: byGold ? Xilian_Gold : Xilian_Item,
});

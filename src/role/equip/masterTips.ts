/*
 * Builds the data for the tip of a master, a bonus that depends on many slots at once. There are
 * two sources: the levels of all slots in one growth kind, and the number of worn gold pieces at
 * or above a level. Both work out a current and a next level, either of which may be missing, and
 * pass them to toMasterTip, which alone decides how a missing level is shown. Everything is read
 * from the managers anew at each call.
 */
import { SN } from '../../boot/SN';
import { lettering } from '../../common/picture';
import { EquipCfg } from './EquipCfg';
import type { MasterAttr, MasterTip } from './EquipMasterTipUI';
import { EquipMgr, type GrowthKind } from './EquipMgr';
import { GoldEquipMasterTipCfg } from './GoldEquipMasterTipCfg';
import { growthTabs } from './growthTabs';
import { EquipmentTypeList } from './slots';

/** One level of a master. */
interface Level {
  desc: string;
  attrs: readonly MasterAttr[];
  /**
   * The capacity that the level gives as a whole, not its gain over the level before.
   */
  fc: number;
}
/**
 * Stands in for a missing level, so that the tip has a text, an empty list and a capacity of 0 to
 * work with.
 */
const none = (): Level => ({ desc: SN.GS('wu'), attrs: [], fc: 0 });

interface Master {
  title: string;
  icon: string;
  lvStr: string;
  progress: readonly [reached: number, needed: number];
  /**
   * Undefined while no level has been reached; the tip then gets the inactive icon.
   */
  cur: Level | undefined;
  /**
   * Undefined at the top; this alone sets isMaxLv.
   */
  next: Level | undefined;
}
/**
 * The gain is next minus current, held at 0 or above. With 300 now and 500 next it is 200; at the
 * top it would be 0 − 300, which becomes 0.
 */
export function toMasterTip({ title, icon, lvStr, progress, cur, next }: Master): MasterTip {
  const now = cur ?? none();
  const then = next ?? none();
  return {
    titleIcon: lettering(title),
    activeIcon: cur ? '06yijihuo' : '06weijihuo',
    kingIcon: icon,
    curDesc: now.desc,
    lvStr,
    upLvStr: `(${progress.join('/')})`,
    curAttrs: now.attrs,
    isMaxLv: !next,
    nxtDesc: then.desc,
    nxtAttrs: then.attrs,
    upFightStr: SN.GS('equip_up_fc').replace('FC', String(Math.max(then.fc - now.fc, 0))),
  };
}

/** The master of one way of strengthening, which counts the levels of all slots. */
export function growthMasterTip(kind: GrowthKind): MasterTip {
  const growth = EquipMgr.ins().getGrowth(kind);
  const { cfg, masterLv } = growth;
  // Levels outside 1 to maxMasterLv give undefined. So master level 0 has no current level, and
  // the highest one has no next.
  const level = (lv: number): Level | undefined =>
    lv > 0 && lv <= cfg.maxMasterLv
      ? {
          desc: SN.GS('equip_master_need').replace('LV', String(cfg.getMasterActiveLv(lv))),
          attrs: cfg.getMasterAttrs(lv).map(([k, v]) => ({ k, v })),
          fc: growth.getMasterFcByLv(lv),
        }
      : undefined;
  return toMasterTip({
    title: `${kind}dashi`,
    icon: Object.values(growthTabs).find((tab) => tab.kind === kind)!.masterImg,
    lvStr: `${masterLv}${SN.GS('jie')}`,
    progress: [growth.getOverallLv(), growth.getMasterGoal()],
    cur: level(masterLv),
    next: level(masterLv + 1),
  });
}

/** Worn gold pieces of at least this level. */
function goldPieces(level: number): number {
  // An empty slot, or one whose piece is not gold, yields an empty list and drops out in flatMap.
  const worn = EquipmentTypeList.flatMap((slot) => EquipMgr.ins().getGoldEquipedByType(slot) ?? []);
  // Counted are grades, not raw levels. A piece whose level has no grade is left out as well.
  const grades = worn.flatMap(({ itemId }) => GoldEquipMasterTipCfg.ins().getGoldEquipLevelGrade(EquipCfg.ins().getEquipmentLv(itemId)) ?? []);
  // A piece counts for its own grade and for each lower one, so strong pieces also help towards
  // weaker goals.
  return grades.filter((grade) => grade >= level).length;
}
/** The best row that the worn gold pieces reach, 0 for none. */
function goldMasterRow(): number {
  const cfg = GoldEquipMasterTipCfg.ins();
  // For each level the number of pieces that reach it selects a row, and levels without a fitting
  // row fall away.
  const reached = cfg.getGoldEquipAllLevel().flatMap((level) => cfg.getGoldEquipMasterInfo(level, goldPieces(level)) ?? []);
  // The last row found wins, which is the best one only while getGoldEquipAllLevel lists its
  // levels in rising order.
  return reached.at(-1)?.id ?? 0;
}
/** The master that counts gold pieces. */
export function goldMasterTip(): MasterTip {
  const cfg = GoldEquipMasterTipCfg.ins();
  const ids = cfg.getGoldEquipMasterAllIds();
  const row = goldMasterRow();
  // Row 0 is not among the ids, so indexOf gives −1 and the first id comes next. With ids 1, 2, 3
  // and row 3, the index runs past the end and there is no next row.
  const nextRow = ids[ids.indexOf(row) + 1];
  // At the top there is no next row, so the progress goes on showing what the reached row asks
  // for.
  const [{ nextNum, nextLv }] = cfg.getNextActiveInfo(nextRow ?? row);
  // The level shown is the place in the list and not the id: −1 + 1 = 0 when no row is reached.
  return toMasterTip({
    title: 'jinzhuangdashi',
    icon: '107jinzhuangdashi',
    lvStr: `${ids.indexOf(row) + 1}${SN.GS('jie')}`,
    progress: [goldPieces(nextLv), nextNum],
    cur: goldLevel(row),
    next: goldLevel(nextRow),
  });
}
function goldLevel(row: number | undefined): Level | undefined {
  // Covers both absent cases: 0 for no row reached and undefined for no row after the last.
  if (!row) return undefined;
  const cfg = GoldEquipMasterTipCfg.ins();
  // Called with the row being described, this gives the number and level that the row itself asks
  // for.
  const [{ nextNum, nextLv }] = cfg.getNextActiveInfo(row);
  return {
    desc: SN.GS('equip_gold_master_need').replace('NUM', String(nextNum)).replace('LV', String(nextLv)),
    attrs: [
      { k: cfg.getGoldEquipMasterAttrType1(row), v: cfg.getGoldEquipMasterAttrVal1(row) },
      { k: cfg.getGoldEquipMasterAttrType2(row), v: cfg.getGoldEquipMasterAttrVal2(row) },
    ],
    fc: cfg.getGoldEquipActiveFc(row),
  };
}

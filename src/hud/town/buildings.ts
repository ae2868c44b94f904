/*
 * Keeps one table of the town's halls and marks their buildings from it. Both refresh functions
 * walk the whole table and look up the building on the town by its `img`, so a new hall needs only
 * a row here and its parts in `TownParts`. They read a missing `funcIds` differently: for the
 * opening day it means no function, for the reward carnival every function the carnival covers.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { MARK_DOUBLE, MARK_EXCLUSIVE, RewardCarnivalUtil } from '../../activity/hefu/lists/RewardCarnivalUtil';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { setAttention } from '../attention';
import type { PartName } from '../HudPanel';
import { HALL_CROSS_SERVER, HALL_OWN_SERVER } from '../values';
import type { TownParts } from './TownParts';

/** A hall of the game. */
interface Building {
  img: 'bossImg' | 'fubenImg' | 'arenaImg' | 'adventureImg' | 'kuafuImg' | 'activityImg';
  panel: number;
  /**
   * Tells apart the two halls that share one panel: own server and cross server.
   */
  data?: object;
  /**
   * Each badge listed here counts as reachable in `places`, with no condition, since a building is
   * not hidden like an icon.
   */
  dots: readonly number[];
  /** Its badges stand there, where the skin has it. */
  plate: PartName<TownParts>;
  /** What a reward carnival can double there; none: whatever it covers. */
  funcIds?: readonly number[];
  /** Where the mark of doubled rewards stands on the building. */
  mark: readonly [x: number, y: number];
}

export const buildings: readonly Building[] = [
  {
    img: 'bossImg',
    panel: Panel.Panel_BossUI,
    dots: [Badge.Boss],
    plate: 'bossNameGrp',
    funcIds: [Func.Func_DailyBoss, Func.Func_Lilian39, Func.Func_Boss73, Func.Func_TreasureLeader, Func.Func_LDLH],
    mark: [20, 26],
  },
  {
    img: 'fubenImg',
    panel: Panel.Panel_FubenUI,
    dots: [Badge.Fuben],
    plate: 'fubenNameGrp',
    funcIds: [Func.Func_MaterialFuben, Func.Func_LongWang, Func.Func_XiaoLeiYinSi, Func.Func_EightyOne, Func.Func_Demon, Func.Func_XingjunDazhen],
    mark: [10, 20],
  },
  {
    img: 'arenaImg',
    panel: Panel.Panel_ArenaUI,
    dots: [Badge.Arena],
    plate: 'arenaNameGrp',
    funcIds: [Func.Func_HefuArenaRank, Func.Func_TXDY, Func.Func_KingFight, Func.Func_MijiFight, Func.Func_TTBZ, Func.Func_FlyUpFight],
    mark: [58, 42],
  },
  {
    img: 'adventureImg',
    panel: Panel.Panel_AdventureUI,
    dots: [Badge.Adventure],
    plate: 'adventureNameGrp',
    funcIds: [Func.Func_TSLX, Func.Func_Expedition, Func.Func_Lingmai, Func.Func_Yaowangta],
    mark: [80, 30],
  },
  {
    img: 'kuafuImg',
    panel: Panel.Panel_ActivityHallUI,
    data: HALL_CROSS_SERVER,
    dots: [Badge.CrossServerHall],
    plate: 'kuafuNameGrp',
    funcIds: [Func.Func_TeamFuben, Func.Func_PlayActivityOpenNotice, Func.Func_JindiBoss],
    mark: [38, 142],
  },
  {
    img: 'activityImg',
    panel: Panel.Panel_ActivityHallUI,
    data: HALL_OWN_SERVER,
    dots: [Badge.WeekendMonopoly, Badge.FishingRecharge],
    plate: 'activityNameGrp',
    mark: [90, 100],
  },
];

/** A hall shines on the server day on which one of its functions opens. */
export function refreshSysFirstOpenDay(town: TownParts): void {
  const today = KaifuActivityMgr.ins().getOpenServerDays();
  // Both must hold: a function whose day is today but which is still closed for this player does
  // not count.
  const opensToday = (funcId: number): boolean => FuncUtil.getOpenDay(funcId) === today && FuncMgr.ins().isFuncOpen(funcId);
  // Every building is set, to true or to false, so yesterday's shine is switched off as well. A
  // hall without `funcIds` gets false, because `some` on an empty list is false.
  for (const { img, funcIds = [] } of buildings) setAttention(town[img], funcIds.some(opensToday));
}

/** The exclusive mark stands that much above the other. */
const EXCLUSIVE_ABOVE = 20;

export function refreshHefuKuanghuanImg(town: TownParts): void {
  for (const { img, funcIds = RewardCarnivalUtil.getAllFuncids(), mark } of buildings) {
    const [x, y] = mark;
    RewardCarnivalUtil.addMainFanbeiImg(town[img], funcIds, MARK_DOUBLE, x, y);
    // A smaller y is higher up: for the boss hall the double mark is at 20, 26 and this one at 20,
    // 6.
    RewardCarnivalUtil.addMainZhuanshuImg(town[img], funcIds, MARK_EXCLUSIVE, x, y - EXCLUSIVE_ABOVE);
  }
}

import { RewardCarnivalUtil } from '../../../activity/hefu/RewardCarnivalUtil';
import * as Func from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { townDots } from '../../dot/townDots';
import type { TownParts } from './TownParts';

type Place = readonly [x: number, y: number];
/** A hall of the game. */
export interface Building {
  img: 'bossImg' | 'fubenImg' | 'arenaImg' | 'adventureImg' | 'kuafuImg' | 'activityImg';
  panel: number;
  data?: object;
  dot?: number;
  /** What a carnival after a merge of servers can double there; none: whatever it covers. */
  funcIds?: readonly number[];
  /** Where its two marks stand on the building. */
  marks: readonly [double: Place, exclusive: Place];
}
const OWN_SERVER = { tabType: 320 };
const CROSS_SERVER = { tabType: 321 };

export const buildings: readonly Building[] = [
  {
    img: 'bossImg',
    panel: Panel.Panel_BossUI,
    dot: townDots.boss,
    funcIds: [Func.Func_DailyBoss, Func.Func_Lilian39, Func.Func_Boss73, Func.Func_TreasureLeader, Func.Func_LDLH],
    marks: [
      [20, 26],
      [20, 6],
    ],
  },
  {
    img: 'fubenImg',
    panel: Panel.Panel_FubenUI,
    dot: townDots.fuben,
    funcIds: [Func.Func_MaterialFuben, Func.Func_LongWang, Func.Func_XiaoLeiYinSi, Func.Func_EightyOne, Func.Func_Demon, Func.Func_XingjunDazhen],
    marks: [
      [10, 20],
      [10, 0],
    ],
  },
  {
    img: 'arenaImg',
    panel: Panel.Panel_ArenaUI,
    dot: townDots.arena,
    funcIds: [Func.Func_HefuArenaRank, Func.Func_TXDY, Func.Func_KingFight, Func.Func_MijiFight, Func.Func_TTBZ, Func.Func_FlyUpFight],
    marks: [
      [58, 42],
      [58, 22],
    ],
  },
  {
    img: 'adventureImg',
    panel: Panel.Panel_AdventureUI,
    dot: townDots.adventure,
    funcIds: [Func.Func_TSLX, Func.Func_Expedition, Func.Func_Lingmai, Func.Func_Yaowangta],
    marks: [
      [80, 30],
      [80, 10],
    ],
  },
  {
    img: 'kuafuImg',
    panel: Panel.Panel_ActivityHallUI,
    data: CROSS_SERVER,
    funcIds: [Func.Func_TeamFuben, Func.Func_PlayActivityOpenNotice, Func.Func_JindiBoss],
    marks: [
      [38, 142],
      [38, 122],
    ],
  },
  {
    img: 'activityImg',
    panel: Panel.Panel_ActivityHallUI,
    data: OWN_SERVER,
    marks: [
      [90, 100],
      [90, 80],
    ],
  },
];

const MARK_DOUBLE = '187biaoqian03';
const MARK_EXCLUSIVE = '353biaoqian';
export function refreshCarnivalMarks(town: TownParts): void {
  for (const { img, funcIds = RewardCarnivalUtil.getAllFuncids(), marks } of buildings) {
    RewardCarnivalUtil.addMainFanbeiImg(town[img], funcIds, MARK_DOUBLE, ...marks[0]);
    RewardCarnivalUtil.addMainZhuanshuImg(town[img], funcIds, MARK_EXCLUSIVE, ...marks[1]);
  }
}

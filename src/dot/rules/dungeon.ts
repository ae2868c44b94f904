/*
 * Decides when the dungeon dots light: main line rewards, untouched material dungeons, star boxes
 * and the happy challenge. A rule pairs a test with the events after which its answer may differ,
 * and the tests read the managers afresh instead of keeping state here.
 */
import { rule } from '../../app/dot/rule';
import { HappyChallengeCfg } from '../../activity/wonderful/happy/HappyChallengeCfg';
import { Activity_HappyChallenge } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import {
  DotEvent_DragonDungeonInfo,
  DotEvent_DragonGet,
  DotEvent_FubenPassChange,
  DotEvent_GuanqiaAward,
  DotEvent_KaifuTime,
  DotEvent_mainTownUI_happyChallengeBtn,
  DotEvent_PlayerUpgrade,
} from '../../ids/dotEvents';
import { Func_HappyActivity, Func_LongWang, Func_MaterialFuben } from '../../ids/functions';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { LongWangMgr, mapOf } from '../../pve/dungeon/LongWangMgr';
import { MaterialFubenCfg } from '../../pve/dungeon/MaterialFubenCfg';
import { RoleMgr } from '../../role/RoleMgr';

/**
 * The unlock level is inclusive: a dungeon that unlocks at 30 counts for a role of level 30. A
 * single challenge takes it out again.
 */
const isFree = (fubenId: number): boolean =>
  MaterialFubenCfg.ins().getUnlockLv(fubenId) <= RoleMgr.ins().getLv() && DungeonMgr.ins().getMaterialFubenChallengeCnt(fubenId) === 0;

/** Rewards of the main line wait in the panel of the maps. */
export const Dot_mainBattleUI_mapImg = rule(
  () => ({ events: [DotEvent_GuanqiaAward], test: () => DungeonMgr.ins().getRewardGuanqiaIds().length > 0 }),
  Badge.MapImg,
);
export const Dot_fubenUI_subMaterialFubenUI_fubenScroller = rule(
  () => ({
    func: Func_MaterialFuben,
    events: [DotEvent_FubenPassChange, DotEvent_PlayerUpgrade],
    // One free dungeon among those displayed is enough, and an empty list leaves the dot dark.
    test: () => MaterialFubenCfg.ins().getDisplayFubenIds().some(isFree),
  }),
  Badge.MaterialFubenSweep,
);
export const Dot_fubenUI_subLongWangUI_draw = rule(
  () => ({
    func: Func_LongWang,
    events: [DotEvent_PlayerUpgrade, DotEvent_DragonDungeonInfo, DotEvent_DragonGet],
    test: () => LongWangMgr.ins().hasAnyRewardDraw(1, mapOf(LongWangMgr.ins().getCurGuanqiaId())),
  }),
  Badge.LongWangDraw,
);
export const Dot_mainTownUI_happyChallengeBtn = rule(
  () => ({
    func: Func_HappyActivity,
    act: [Activity_HappyChallenge, 'kaifu'],
    events: [DotEvent_KaifuTime, DotEvent_mainTownUI_happyChallengeBtn],
    test: () => {
      // Without the check for `top > 0`, an empty table with a top of 0 would light the dot at
      // layer 0, since 0 <= 0. With a top of 7, layer 7 is lit and layer 8 is not.
      const top = HappyChallengeCfg.ins().getMaxGuanqia();
      return top > 0 && DungeonMgr.ins().getHappyChallengeCurLayer() <= top;
    },
  }),
  Badge.HappyChallenge,
);

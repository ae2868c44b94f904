/*
 * Declares the icons in town that lead to the draw activities, each tying a group on the screen to
 * its activity and the panel it opens. Most name a fixed panel; the first works out its target
 * through a function, since the same icon stands for two activities shown in different places.
 */
import { icon, type Target, type TownIcons } from '../../../hud/town/townIcons';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_FaxiangTreasure } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { QiShouTreasureMgr } from '../../misc/treasure/QiShouTreasureMgr';
import { Tab_Xiyou } from '../../wonderful/wonderfulTabs';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
/** The wheel's panel. Only the activity of the server's opening has one of its own; the others are tabs of hubs. */
const xiyou = (): Target =>
  KaifuActivityMgr.ins().isActivityOpen(Act.Activity_KaifuXiyouTreasure)
    ? [Panel.Panel_XiyouTreasureUI]
    : [Panel.Panel_WonderfulActivityUI, { tabType: Tab_Xiyou }];

/**
 * The first icon passes `undefined` for the panel because `target` chooses it. If both its
 * activities run, the opening's own panel wins over the hub tab. `target` and `hides` are
 * functions, so they ask the managers when called, not when this module loads.
 */
export const townIcons: TownIcons = {
  draws: [
    icon('xiyouTreasureGrp', [Act.Activity_KaifuXiyouTreasure, Act.Activity_BgXiyouTreasure], undefined, { target: xiyou }),
    icon('turnTreasureGrp', Act.Activity_KaifuTurnTreasure, Panel.Panel_TurnTreasureUI, { dot: Badge.TurnTreasure }),
    icon('faxiangTreasureGrp', Act.Activity_TreasureFaxiangTreasure, Panel.Panel_FaxiangTreasureUI, {
      func: Func_FaxiangTreasure,
      dot: Badge.FaxiangTreasureDraw,
    }),
    icon('qishouDialGrp', Act.Activity_TreasureQiShouTreasure, Panel.Panel_QishouDialUI, { hides: () => !QiShouTreasureMgr.ins().isOpen() }),
    icon('hetiTreasureGrp', Act.Activity_KaifuHeTiTreasure, Panel.Panel_HetiTreasureUI),
  ],
};

import type { Feature } from '../../../app/Feature';
import { watchedFight } from '../../../battle/fightRules';
import { openPanel } from '../../../common/openPanel';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import { Panel_ArenaUI, Panel_KfbzBetUI } from '../../../ids/panels';
import { Tab_KFBZ } from '../../arena/arenaTabs';
import { KfbzBetUI } from './KfbzBetUI';
import { KfbzMgr } from './KfbzMgr';
import { KfbzMsgHdlr } from './KfbzMsgHdlr';

/** From a watched game back to its match. */
function comeBack(): boolean {
  const resultIdx = KfbzMgr.ins().endWatching();
  if (!resultIdx) return false;
  openPanel(Panel_ArenaUI, { tabType: Tab_KFBZ });
  KfbzBetUI.doOpen(resultIdx);
  return true;
}

export const kfbz = {
  panels: { [Panel_KfbzBetUI]: KfbzBetUI },
  handlers: [KfbzMsgHdlr],
  fights: {
    [FightType_BattleChat]: {
      barrage: watchedFight(FightType_BattleChat, KfbzMgr.ins),
      isReplay: () => !KfbzMgr.ins().getShowResult(FightType_BattleChat),
      showResult: comeBack,
    },
  },
} satisfies Feature;

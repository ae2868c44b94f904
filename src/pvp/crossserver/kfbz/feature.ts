/*
 * Registers the season with the app: its panels, message handler, fight rules, entry in the
 * activities and dots. The fight rules tie a fight back to KfbzMgr, both for the player's own
 * match and for a watched game, which end differently.
 */
import type { Feature } from '../../../app/Feature';
import { watchedFight } from '../../../battle/fightRules';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/kfbz';
import { Activity_KuafuKFBZ } from '../../../ids/activities';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import { LocalMsg_SwitchToBattleScene } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Tab_KFBZ } from '../../arena/arenaTabs';
import { KfbzBetUI } from './KfbzBetUI';
import { KfbzMatchUI } from './KfbzMatchUI';
import { KfbzMgr } from './KfbzMgr';
import { KfbzMsgHdlr } from './KfbzMsgHdlr';
import { KfbzRankRewardUI } from './KfbzRankRewardUI';
import { KfbzUtil } from './KfbzUtil';

const openTab = (): void => openPanel(Panel.Panel_ArenaUI, { tabType: Tab_KFBZ });
/** Leads from a watched game back to its match. */
function comeBack(): boolean {
  // Without a watched match this was the player's own fight, and false leaves the usual result
  // panel to open.
  const resultIdx = KfbzMgr.ins().endWatching();
  if (!resultIdx) return false;
  openTab();
  KfbzBetUI.doOpen(resultIdx);
  return true;
}

export const kfbz = {
  panels: {
    [Panel.Panel_KfbzBetUI]: KfbzBetUI,
    [Panel.Panel_KfbzRankRewardUI]: KfbzRankRewardUI,
    [Panel.Panel_KfbzMatchUI]: KfbzMatchUI,
  },
  handlers: [KfbzMsgHdlr],
  fights: {
    [FightType_BattleChat]: {
      barrage: watchedFight(FightType_BattleChat, KfbzMgr.ins),
      isReplay: () => !KfbzMgr.ins().getShowResult(FightType_BattleChat),
      onEnter: () => {
        if (KfbzMgr.ins().isChallenge()) SN.DLM(LocalMsg_SwitchToBattleScene); // wherever the player has gone since the match
      },
      showResult: () => {
        // Must happen for either kind of fight: while the flag is set, the tab seeks no further
        // match, by tap or by itself.
        KfbzMgr.ins().setIsChallenge(false);
        return comeBack();
      },
      followUp: openTab,
    },
  },
  playActivities: {
    [Activity_KuafuKFBZ]: {
      // State 0 means that nothing is known yet, which is kept apart from a season that isn't
      // open; both count as closed.
      isOpen: () => KfbzMgr.ins().getState() > 0 && !KfbzUtil.isInNotOpenState(),
      // In state 5 this is true until the role has enrolled; after that isKfbzTipVisible decides
      // alone.
      isUnlocked: () => (KfbzUtil.isCanEnroll() && !KfbzMgr.ins().hasEnroll()) || KfbzMgr.ins().isKfbzTipVisible(),
      enter: openTab,
    },
  },
  dots,
} satisfies Feature;

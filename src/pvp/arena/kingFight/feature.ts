/*
 * Registers the king fight with the app: its panels by id, its message handler, its badge rules
 * and the hooks of its one fight type. The manager's battle flag is the state these hooks share.
 * It makes the fight count as running, showing the result takes it down, and the follow-up leads
 * back to the king fight tab of the arena.
 */
import type { Feature } from '../../../app/Feature';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/kingFight';
import { FightType_LateStart29 } from '../../../ids/fightTypes';
import { LocalMsg_SwitchToBattleScene } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Tab_KingFight } from '../arenaTabs';
import { KingFightKuafuKingUI } from './KingFightKuafuKingUI';
import { KingFightLastWeekRewardUI } from './KingFightLastWeekRewardUI';
import { KingFightMgr } from './KingFightMgr';
import { KingFightMsgHdlr } from './KingFightMsgHdlr';
import { KingFightRankUI } from './KingFightRankUI';
import { KingFightWinUI } from './KingFightWinUI';

export const kingFight = {
  panels: {
    [Panel.Panel_KingFightWinUI]: KingFightWinUI,
    [Panel.Panel_KingFightRankUI]: KingFightRankUI,
    [Panel.Panel_KingFightKuafuKingUI]: KingFightKuafuKingUI,
    [Panel.Panel_KingFightLastWeekRewardUI]: KingFightLastWeekRewardUI,
  },
  handlers: [KingFightMsgHdlr],
  fights: {
    [FightType_LateStart29]: {
      isRunning: () => KingFightMgr.ins().getIsBattleFlag(),
      onEnter: () => SN.DLM(LocalMsg_SwitchToBattleScene),
      showResult: ({ fightType, param1, won: win, gainTipsNty }) => {
        // The flag falls before the win panel opens, so isRunning already answers false while the
        // result is on screen.
        KingFightMgr.ins().setIsBattleFlag(false);
        openPanel(Panel.Panel_KingFightWinUI, { fightType, param1, win, gainTipsNty });
        return true;
      },
      followUp: () => openPanel(Panel.Panel_ArenaUI, { tabType: Tab_KingFight }),
    },
  },
  dots,
} satisfies Feature;

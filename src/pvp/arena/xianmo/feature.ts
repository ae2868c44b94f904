/*
 * Registers the camp fight with the app: its ranking panel, its message handler and what happens
 * around its fight. Entering switches to the battle scene, and the follow-up opens the arena on
 * the tab of this fight.
 */
import type { Feature } from '../../../app/Feature';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { FightType_LateStart68 } from '../../../ids/fightTypes';
import { LocalMsg_Battle_End, LocalMsg_SwitchToBattleScene } from '../../../ids/localMessages';
import { Panel_ArenaUI, Panel_XianmoRankUI } from '../../../ids/panels';
import { Tab_Xianmo } from '../arenaTabs';
import { XianmoMgr } from './XianmoMgr';
import { XianmoMsgHdlr } from './XianmoMsgHdlr';
import { XianmoRankUI } from './XianmoRankUI';

export const xianmo = {
  panels: { [Panel_XianmoRankUI]: XianmoRankUI },
  handlers: [XianmoMsgHdlr],
  fights: {
    [FightType_LateStart68]: {
      onEnter: () => SN.DLM(LocalMsg_SwitchToBattleScene),
      followUp: () => openPanel(Panel_ArenaUI, { tabType: Tab_Xianmo }),
    },
  },
  start: () =>
    LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_End, ({ fight_type }) => {
      // The message tells the end of fights of other types too; without the check, one of those
      // would lower the flag while a match is still running.
      if (fight_type === FightType_LateStart68) XianmoMgr.ins().setIsBattleFlag(false);
    }),
} satisfies Feature;

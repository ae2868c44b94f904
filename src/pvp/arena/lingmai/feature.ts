/*
 * Ties the lingmai panels, message handler, list cell and fight hooks into the app's feature
 * table. When such a fight ends, the outcome goes into LingmaiMgr, and the follow-up opens the
 * adventure panel on the lingmai tab.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { FightType_Lingmai } from '../../../ids/fightTypes';
import { Panel_AdventureUI, Panel_LingmaiConfirmUI, Panel_LingmaiRank } from '../../../ids/panels';
import { Tab_Lingmai } from '../../../pve/adventure/adventureTabs';
import { LingmaiConfirmUI } from './LingmaiConfirmUI';
import { LingmaiMgr } from './LingmaiMgr';
import { LingmaiMsgHdlr } from './LingmaiMsgHdlr';
import { LingmaiRankUI } from './LingmaiRankUI';
import { VeinCell } from './SubLingmaiUI';

export const lingmai = {
  panels: { [Panel_LingmaiConfirmUI]: LingmaiConfirmUI, [Panel_LingmaiRank]: LingmaiRankUI },
  handlers: [LingmaiMsgHdlr],
  cells: { VeinCell },
  fights: {
    [FightType_Lingmai]: {
      showResult: ({ won }) => {
        LingmaiMgr.ins().setIsBattleWin(won);
        return false; // the ordinary panel shows it
      },
      // The mountain count is read when the follow-up runs, not when this table is built, so it
      // belongs to the latest fight.
      followUp: () => openPanel(Panel_AdventureUI, { tabType: Tab_Lingmai, lastBattleMountainCount: LingmaiMgr.ins().getLastBattleMountainCount() }),
    },
  },
} satisfies Feature;

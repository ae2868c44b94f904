/*
 * Gathers what the tower adds to the app into one object: panels by id, message handler, cells,
 * shop progress, rules for its fights, and dots. The functions in it ask TSLXMgr and TSLXCfg when
 * they are called, so they answer with the state of that moment.
 */
import type { Feature } from '../../../app/Feature';
import { stageOfFight } from '../../../battle/FightTypeCfg';
import type { FightEnd } from '../../../battle/stage/results';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/tslx';
import { FightType_TSLX } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Shop_TSLX } from '../../../ids/shops';
import { Tab_TSLX } from '../adventureTabs';
import { BuffOfferCell } from './BuffOfferCell';
import { TSLXBoxUI } from './TSLXBoxUI';
import { TSLXBuffUI } from './TSLXBuffUI';
import { Stage_Recovery, TSLXCfg } from './TSLXCfg';
import { TSLXDifficultyCell } from './TSLXDifficultyCell';
import { TSLXMgr } from './TSLXMgr';
import { TSLXMonsterUI } from './TSLXMonsterUI';
import { TSLXMsgHdlr } from './TSLXMsgHdlr';
import { TSLXPlayerUI } from './TSLXPlayerUI';
import { TSLXPrepareUI } from './TSLXPrepareUI';
import { TSLXRecoveryUI } from './TSLXRecoveryUI';
import { TSLXRecoveryWinUI } from './TSLXRecoveryWinUI';
import { TSLXShopUI } from './TSLXShopUI';
import { TSLXStageCell } from './TSLXStageCell';
import { TSLXSweepRewardUI } from './TSLXSweepRewardUI';
import { TSLXSweepSettingUI } from './TSLXSweepSettingUI';
import { TSLXTeamUI } from './TSLXTeamUI';

/** A won fight that heals has a result of its own. */
function showRecovery({ fightType, param1, won, gainTipsNty }: FightEnd): boolean {
  // A lost fight stops at `won`, so its stage is not looked up. The returned value tells whether
  // the result has been shown here: on false the ordinary one appears, as the test with `param1`
  // 10003 expects.
  const healed = won && TSLXCfg.ins().getGuanqiaType(stageOfFight(param1)) === Stage_Recovery;
  if (healed) openPanel(Panel.Panel_TSLXRecoveryWinUI, { fightType, param1, gainTipsNty });
  return healed;
}

/**
 * `satisfies` checks the shape but keeps the exact type of the object. The cells are entered by
 * shorthand, so renaming one of these classes changes its key too.
 */
export const tslx = {
  panels: {
    [Panel.Panel_TSLXBox]: TSLXBoxUI,
    [Panel.Panel_TSLXBuffUI]: TSLXBuffUI,
    [Panel.Panel_TSLXMonsterUI]: TSLXMonsterUI,
    [Panel.Panel_TSLXPlayer]: TSLXPlayerUI,
    [Panel.Panel_TSLXPrepare]: TSLXPrepareUI,
    [Panel.Panel_TSLXRecoveryUI]: TSLXRecoveryUI,
    [Panel.Panel_TSLXRecoveryWinUI]: TSLXRecoveryWinUI,
    [Panel.Panel_TSLXShopUI]: TSLXShopUI,
    [Panel.Panel_TSLXSweepReward]: TSLXSweepRewardUI,
    [Panel.Panel_TSLXSweepSettingUI]: TSLXSweepSettingUI,
    [Panel.Panel_TSLXTeamUI]: TSLXTeamUI,
  },
  handlers: [TSLXMsgHdlr],
  cells: { BuffOfferCell, TSLXDifficultyCell, TSLXStageCell },
  shops: { [Shop_TSLX]: { progress: () => TSLXMgr.ins().getMaxGuanqiaId() } },
  fights: {
    [FightType_TSLX]: {
      // The limit is the best stage before the reset, not that of this run. With 10 there, stage
      // 10 still qualifies and stage 11 does not.
      skipAtOnce: (param1) => stageOfFight(param1) <= TSLXMgr.ins().getLastMaxGuanqiaId(),
      showResult: showRecovery,
      // Brings the player back to the tower's tab, not to the first tab of the adventures.
      followUp: () => openPanel(Panel.Panel_AdventureUI, { tabType: Tab_TSLX }),
    },
  },
  dots,
} satisfies Feature;

/*
 * Registers the tournament's panel, message handler, dots and rules for watched fights with the
 * app. When a watched game ends, comeBack leads through the arena hall to the match it belonged
 * to.
 */
import type { Feature } from '../../../app/Feature';
import { watchedFight } from '../../../battle/fightRules';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/txdy';
import { FightType_TXDYWatch } from '../../../ids/fightTypes';
import { Panel_ArenaUI, Panel_TXDYBetUI } from '../../../ids/panels';
import { Tab_TXDY } from '../../arena/arenaTabs';
import { TXDYBetUI } from './TXDYBetUI';
import { TXDYMgr } from './TXDYMgr';
import { TXDYMsgHdlr } from './TXDYMsgHdlr';

/** Leads from a watched game back to its match. */
function comeBack(): boolean {
  const resultIdx = TXDYMgr.ins().endWatching();
  if (resultIdx) openPanel(Panel_ArenaUI, { tabType: Tab_TXDY, resultIdx });
  // True only if there was a match to go back to; with index 0 no panel has been opened.
  return resultIdx > 0;
}

export const txdy = {
  panels: { [Panel_TXDYBetUI]: TXDYBetUI },
  handlers: [TXDYMsgHdlr],
  fights: {
    [FightType_TXDYWatch]: {
      barrage: watchedFight(FightType_TXDYWatch, TXDYMgr.ins),
      skipAtOnce: () => !TXDYMgr.ins().isInViewBarrage(FightType_TXDYWatch), // what was recorded
      showResult: comeBack,
    },
  },
  dots,
} satisfies Feature;

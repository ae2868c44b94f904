/*
 * Registers the event with the app: its panels, message handler, cell, fight types and entry among
 * the play activities. Both fight types share one way of ending, which tells a replay from a fight
 * of one's own by the match number kept in TTBZMgr.
 */
import type { Feature } from '../../../app/Feature';
import type { FightRules } from '../../../battle/fightRules';
import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuTTBZ } from '../../../ids/activities';
import { FightType_TTBZ49, FightType_TTBZ50 } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Scene_TTBZ } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { ChampionsCell } from './ChampionsCell';
import { TTBZRewardFinalUI, TTBZRewardUI } from './resultPanels';
import { TTBZBetUI } from './TTBZBetUI';
import { TTBZMatchUI } from './TTBZMatchUI';
import { TTBZMgr } from './TTBZMgr';
import { TTBZMsgHdlr } from './TTBZMsgHdlr';
import { TTBZRankRewardUI } from './TTBZRankRewardUI';
import { TTBZRecordUI } from './TTBZRecordUI';
import { TTBZYazhuUI } from './TTBZYazhuUI';

/** A replay, unlike a fight of one's own, brings nothing; from there the way leads back to the match. */
const fight: FightRules = {
  // The flag falls first, whichever kind of fight it was. A replay of match 41 then opens the
  // bracket with 41 and returns true. Without a watched match, or with gainTipsNty present, it
  // returns false and the usual result panel follows, as after any own fight.
  showResult({ gainTipsNty }) {
    TTBZMgr.ins().setIsBattleFlag(false);
    // endWatching also clears the number, so one replay leads back only once.
    const resultIdx = gainTipsNty ? 0 : TTBZMgr.ins().endWatching();
    if (resultIdx) openPanel(Panel.Panel_TTBZYazhuUI, { resultIdx });
    return resultIdx > 0;
  },
};

/**
 * The state is read through functions, so TTBZMgr is first asked when a value is needed and not
 * while this object is built.
 */
export const ttbz = {
  panels: {
    [Panel.Panel_TTBZRankRewardUI]: TTBZRankRewardUI,
    [Panel.Panel_TTBZMatchUI]: TTBZMatchUI,
    [Panel.Panel_TTBZYazhuUI]: TTBZYazhuUI,
    [Panel.Panel_TTBZRecordUI]: TTBZRecordUI,
    [Panel.Panel_TTBZBetUI]: TTBZBetUI,
    [Panel.Panel_TTBZRewardUI]: TTBZRewardUI,
    [Panel.Panel_TTBZRewardFinalUI]: TTBZRewardFinalUI,
  },
  handlers: [TTBZMsgHdlr],
  cells: { ChampionsCell },
  fights: {
    [FightType_TTBZ49]: { ...fight, inTeam: true, isRunning: () => TTBZMgr.ins().getIsBattleFlag() },
    [FightType_TTBZ50]: fight,
  },
  playActivities: {
    [Activity_KuafuTTBZ]: { isOpen: () => TTBZMgr.ins().isOpen(), enter: intoScene(Scene_TTBZ), hasFinals: () => !TTBZMgr.ins().isFirstDayOpen() },
  },
} satisfies Feature;

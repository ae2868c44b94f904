import type { Feature } from '../../../app/Feature';
import type { FightRules } from '../../../battle/fightRules';
import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuTTBZ } from '../../../ids/activities';
import { FightType_TTBZ49, FightType_TTBZ50 } from '../../../ids/fightTypes';
import { Panel_TTBZBetUI, Panel_TTBZYazhuUI } from '../../../ids/panels';
import { Scene_TTBZ } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { TTBZBetUI } from './TTBZBetUI';
import { TTBZMgr } from './TTBZMgr';
import { TTBZMsgHdlr } from './TTBZMsgHdlr';
import { TTBZYazhuUI } from './TTBZYazhuUI';

/** A replay, unlike a fight of one's own, brings nothing; from there the way leads back to the match. */
const fight: FightRules = {
  showResult({ gainTipsNty }) {
    const resultIdx = gainTipsNty ? 0 : TTBZMgr.ins().endWatching();
    if (resultIdx) openPanel(Panel_TTBZYazhuUI, { resultIdx });
    return resultIdx > 0;
  },
};

export const ttbz = {
  // pending: `isRunning` of `FightType_TTBZ49`
  panels: { [Panel_TTBZYazhuUI]: TTBZYazhuUI, [Panel_TTBZBetUI]: TTBZBetUI },
  handlers: [TTBZMsgHdlr],
  fights: { [FightType_TTBZ49]: { ...fight, inTeam: true }, [FightType_TTBZ50]: fight },
  playActivities: {
    [Activity_KuafuTTBZ]: { isOpen: () => TTBZMgr.ins().isOpen(), enter: intoScene(Scene_TTBZ), hasFinals: () => !TTBZMgr.ins().isFirstDayOpen() },
  },
} satisfies Feature;

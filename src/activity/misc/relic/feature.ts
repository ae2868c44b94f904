/*
 * Registers the ruins with the app: both panels, the message handler, the map cell that the skin
 * uses, the town icon and the badge rules. The town icon opens the main panel without data, while
 * the step after a fight opens it with a quarter.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/relic';
import { Activity_BgRelicExplor, Activity_KaifuRelicExplor } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { FightType_RelicExplor } from '../../../ids/fightTypes';
import { Panel_RelicExplorLogUI, Panel_RelicExplorUI } from '../../../ids/panels';
import { RelicExplorLogUI } from './RelicExplorLogUI';
import { RelicExplorMsgHdlr } from './RelicExplorMsgHdlr';
import { RelicExplorUI } from './RelicExplorUI';
import { RelicMapItem } from './RelicMapItem';

/**
 * The follow-up receives the quarter's row, such as 201, and the panel finds the area from it.
 */
export const relic = {
  panels: { [Panel_RelicExplorUI]: RelicExplorUI, [Panel_RelicExplorLogUI]: RelicExplorLogUI },
  handlers: [RelicExplorMsgHdlr],
  cells: { RelicMapItem },
  fights: { [FightType_RelicExplor]: { followUp: (quarterId) => openPanel(Panel_RelicExplorUI, { quarterId }) } },
  townIcons: {
    draws: [icon('relicExplorGrp', [Activity_KaifuRelicExplor, Activity_BgRelicExplor], Panel_RelicExplorUI, { dot: Badge.RelicExplor })],
  },
  dots,
} satisfies Feature;

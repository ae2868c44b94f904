import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/mineFight';
import { FightType_MineFightBeRob, FightType_MineFightRob } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { MineCell, MineFightAreaUI } from './MineFightAreaUI';
import { MineFightBeRobLogUI } from './MineFightBeRobLogUI';
import { MineFightDigPlanUI } from './MineFightDigPlanUI';
import { MineFightDigRewardUI } from './MineFightDigRewardUI';
import { MineFightExplainUI } from './MineFightExplainUI';
import { MineFightInTeamUI } from './MineFightInTeamUI';
import { MineFightMgr } from './MineFightMgr';
import { MineFightMsgHdlr } from './MineFightMsgHdlr';
import { MineFightRobTargetUI } from './MineFightRobTargetUI';
import { MineFightRobUI, RobPlaceCell } from './MineFightRobUI';
import { MineFightSetTeamUI } from './MineFightSetTeamUI';
import { MineKindCell } from './MineFightUI';

export const mineFight = {
  panels: {
    [Panel.Panel_MineFightAreaUI]: MineFightAreaUI,
    [Panel.Panel_MineFightBeRobLogUI]: MineFightBeRobLogUI,
    [Panel.Panel_MineFightDigPlanUI]: MineFightDigPlanUI,
    [Panel.Panel_MineFightDigRewardUI]: MineFightDigRewardUI,
    [Panel.Panel_MineFightExplainUI]: MineFightExplainUI,
    [Panel.Panel_MineFightInTeamUI]: MineFightInTeamUI,
    [Panel.Panel_MineFightRobTarget]: MineFightRobTargetUI,
    [Panel.Panel_MineFightRobUI]: MineFightRobUI,
    [Panel.Panel_MineFightSetTeam]: MineFightSetTeamUI,
  },
  handlers: [MineFightMsgHdlr],
  cells: { MineCell, MineKindCell, RobPlaceCell },
  fights: {
    [FightType_MineFightRob]: { followUp: () => openPanel(Panel.Panel_MineFightRobUI, { type: MineFightMgr.robType }) },
    [FightType_MineFightBeRob]: { followUp: () => openPanel(Panel.Panel_MineFightBeRobLogUI) },
  },
  dots,
} satisfies Feature;

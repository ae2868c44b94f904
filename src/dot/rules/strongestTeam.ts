/*
 * Shows the team leader a dot while applications to join are waiting and have not been looked at.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_StrongestTeamApplyFor } from '../../ids/dotEvents';
import { Func_StrongestTeam } from '../../ids/functions';
import { StrongestTeamJoinTeamApplyForUI } from '../../pvp/arena/strongestTeam/StrongestTeamJoinTeamApplyForUI';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';

/** The leader has not seen yet who would like to join. */
export const Dot_ZQZDUI_subTeamMemberInfoUI_draw = rule(
  () => ({
    func: Func_StrongestTeam,
    events: [DotEvent_StrongestTeamApplyFor],
    // The seen flag sits on the UI class itself, not on an instance, so this rule depends on
    // whatever code sets and clears it there.
    test: () => !StrongestTeamJoinTeamApplyForUI.isSee && StrongestTeamMgr.ins().isLeader() && StrongestTeamMgr.ins().getStApplicantInfo().length > 0,
  }),
  Badge.StrongestTeamApplications,
);

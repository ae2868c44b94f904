/*
 * Hooks the guild elite contest into the app: one object gives the panels by id, the cells, the
 * message handler, the shop, the fights, the play activity and the badge rules. It holds no state
 * of its own; whatever changes during play is a function that asks the single `GuildEliteMgr` at
 * the moment of the call. Both fight types take their rules from `watchable`, and only the
 * players' own fight is marked as one in a team as well. `satisfies Feature` checks the shape but
 * leaves the object its exact type.
 */
import type { Feature } from '../../app/Feature';
import { type FightRules, watchedFight } from '../../battle/fightRules';
import { openPanel } from '../../common/openPanel';
import * as dots from '../../dot/rules/guildElite';
import { Activity_GuildElite } from '../../ids/activities';
import { FightType_GuildElite } from '../../ids/fightTypes';
import { Func_GuildElite } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { Shop_GuildElite } from '../../ids/shops';
import { GuildUtil } from '../GuildUtil';
import { EliteMemberCell } from './EliteMemberCell';
import { GuildEliteAppointUI } from './GuildEliteAppointUI';
import { GuildEliteCfg } from './GuildEliteCfg';
import { GuildEliteCheerUI } from './GuildEliteCheerUI';
import { GuildEliteMemDetailUI } from './GuildEliteMemDetailUI';
import { GuildEliteMemListUI } from './GuildEliteMemListUI';
import { FightType_GuildEliteWatched, GuildEliteMgr } from './GuildEliteMgr';
import { GuildEliteMsgHdlr } from './GuildEliteMsgHdlr';
import { GuildEliteRecordUI } from './GuildEliteRecordUI';
import { GuildEliteRewardPreviewUI } from './GuildEliteRewardPreviewUI';
import { GuildEliteRewardUI } from './GuildEliteRewardUI';
import { GuildEliteTeamListUI } from './GuildEliteTeamListUI';
import { GuildEliteUI } from './GuildEliteUI';
import { EliteFighterCell, GuildEliteViewBattleUI } from './GuildEliteViewBattleUI';

/** The rules of a fight that can be watched; a viewer sees no result. */
const watchable = (fightType: number): FightRules => ({
  barrage: watchedFight(fightType, GuildEliteMgr.ins),
  // Asked anew at each call: the same fight type serves a finished battle and one that is still
  // running, and `watchBattle` sets which of the two it is.
  isReplay: () => GuildEliteMgr.ins().isInViewReport(),
  // Ends the watching by the same call that `watchBattle` hands over as its callback, so both ways
  // out leave the manager in one state.
  showResult: () => GuildEliteMgr.ins().endWatching(),
});

export const guildElite = {
  panels: {
    [Panel.Panel_GuildEliteUI]: GuildEliteUI,
    [Panel.Panel_GuildEliteTeamListUI]: GuildEliteTeamListUI,
    [Panel.Panel_GuildEliteMemListUI]: GuildEliteMemListUI,
    [Panel.Panel_GuildEliteRecordUI]: GuildEliteRecordUI,
    [Panel.Panel_GuildEliteMemDetailUI]: GuildEliteMemDetailUI,
    [Panel.Panel_GuildEliteCheerUI]: GuildEliteCheerUI,
    [Panel.Panel_GuildEliteViewBattleUI]: GuildEliteViewBattleUI,
    [Panel.Panel_GuildEliteAppointUI]: GuildEliteAppointUI,
    [Panel.Panel_GuildEliteRewardUI]: GuildEliteRewardUI,
    [Panel.Panel_GuildEliteRewardPreviewUI]: GuildEliteRewardPreviewUI,
  },
  cells: { EliteFighterCell, EliteMemberCell },
  handlers: [GuildEliteMsgHdlr],
  shops: { [Shop_GuildElite]: { cfg: GuildEliteCfg.ins } },
  fights: {
    [FightType_GuildElite]: { inTeam: true, ...watchable(FightType_GuildElite) },
    [FightType_GuildEliteWatched]: watchable(FightType_GuildEliteWatched),
  },
  playActivities: {
    [Activity_GuildElite]: {
      isOpen: () => GuildEliteMgr.ins().isOpen(),
      // A false from `checkGuildClick` needs no further word here: for a role without a guild it
      // has already given a tip or asked a question.
      enter: () => {
        if (GuildUtil.checkGuildClick(Func_GuildElite)) openPanel(Panel.Panel_GuildEliteUI);
      },
      // The manager answers the opposite question, hence the negation.
      hasFinals: () => !GuildEliteMgr.ins().isOpenTwoDays(),
    },
  },
  dots,
} satisfies Feature;

import type { Feature } from '../../app/Feature';
import { openPanel } from '../../common/openPanel';
import type { RewardAsk, RewardState } from '../../common/reward/rewardKinds';
import { RewardType_Assist } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/team';
import { Tab_GuildTeamFuben } from '../../guild/guildTabs';
import {
  FightType_GuildTeamFuben,
  FightType_KuafuTeamFuben,
  FightType_Liudaolunhui,
  FightType_Yaoshendian,
  FightType_Yaowangta,
} from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { Assist_FlyTrail, Assist_Liudaolunhui, Assist_Yaoshendian, Assist_Yaowangta } from './assists';
import { TeamFubenMgr } from './TeamFubenMgr';
import { TeamFubenMsgHdlr } from './TeamFubenMsgHdlr';
import { TeamFubenUI } from './TeamFubenUI';
import { TeamGroup } from './TeamGroup';
import { TeamLeaderChangeUI } from './TeamLeaderChangeUI';
import { TeamListUI } from './TeamListUI';
import { TeamMemberCell } from './TeamMemberCell';
import { TeamRowCell } from './TeamRowCell';
import { TeamSlotCell } from './TeamSlotCell';
import { TeamUI } from './TeamUI';
import { FlyTrailCfg } from './trial/FlyTrailCfg';

const assisted: Readonly<Record<number, number>> = {
  [Assist_Yaoshendian]: FightType_Yaoshendian,
  [Assist_Yaowangta]: FightType_Yaowangta,
  [Assist_Liudaolunhui]: FightType_Liudaolunhui,
};
/** What helping in a stage brings. */
function assistReward({ assistType = 0, rewardId }: RewardAsk): RewardState {
  if (assistType === Assist_FlyTrail) return { rewardDate: FlyTrailCfg.ins().getAssistReward(rewardId) };
  return { rewardDate: TeamFubenMgr.ins().getCfg(assisted[assistType])?.getAssistReward(rewardId) ?? [] };
}

export const team = {
  panels: {
    [Panel.Panel_TeamFubenUI]: TeamFubenUI,
    [Panel.Panel_TeamLeaderChangeUI]: TeamLeaderChangeUI,
    [Panel.Panel_TeamListUI]: TeamListUI,
    [Panel.Panel_TeamUI]: TeamUI,
  },
  smallPanels: [Panel.Panel_TeamListUI, Panel.Panel_TeamLeaderChangeUI],
  cells: { TeamGroup, TeamMemberCell, TeamRowCell, TeamSlotCell },
  handlers: [TeamFubenMsgHdlr],
  dots,
  rewards: { [RewardType_Assist]: assistReward },
  fights: {
    [FightType_KuafuTeamFuben]: { inTeam: true, followUp: () => openPanel(Panel.Panel_TeamFubenUI) },
    [FightType_GuildTeamFuben]: { inTeam: true, followUp: () => openPanel(Panel.Panel_GuildUI, { tabType: Tab_GuildTeamFuben }) },
  },
} satisfies Feature;

import { UILayerMgr } from '../app/UILayerMgr';
import * as Panel from '../ids/panels';
import { GuildMgr } from './GuildMgr';

/** The panels that only a member sees. */
const ofMembers = [
  Panel.Panel_GuildUI,
  Panel.Panel_GuildListUI,
  Panel.Panel_GuildNoticeEditUI,
  Panel.Panel_GuildRenameUI,
  Panel.Panel_GuildLogUI,
  Panel.Panel_GuildDonateUI,
  Panel.Panel_GuildConvertUI,
  Panel.Panel_GuildActiveUI,
  Panel.Panel_GuildRewardDetailUI,
  Panel.Panel_GuildApplicantUI,
  Panel.Panel_GuildMergeApplyUI,
  Panel.Panel_GuildBenefitUI,
  Panel.Panel_GuildBenefitDetailShowUI,
  Panel.Panel_GuildEliteUI,
  Panel.Panel_GuildEliteMemListUI,
  Panel.Panel_GuildEliteAppointUI,
];

/** The role is out of its guild, whether it wished to or not. */
export function leaveGuild(): void {
  GuildMgr.ins().clearInitInfo();
  for (const id of ofMembers) UILayerMgr.ins().releaseUILayerById(id);
}

/*
 * Draws the third guild war map with the ranking data of the first one and a fixed line of
 * information; the rest of its behaviour is inherited from GuildWarOverlay.
 */
import { SN } from '../../boot/SN';
import { GuildWarMgr, type GuildWarRank } from '../../guild/war/GuildWarMgr';
import { GuildWarOverlay } from './GuildWarOverlay';
import type { OverlayGroups } from './SpecialMapOverlay';

/** The fight for the summit. */
export class MainGuildWar3UI extends GuildWarOverlay {
  readonly pskinName = 'mainGuildWar3UISkin';

  protected groups(): OverlayGroups {
    const { guildRankGrp, infoGrp, leftSysGrp, taskGrp, rightSysGrp } = this;
    return {
      right: [rightSysGrp, infoGrp],
      bottom: [leftSysGrp, taskGrp, rightSysGrp],
      hidden: [guildRankGrp, infoGrp, leftSysGrp, taskGrp, rightSysGrp],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    // Set once, since neither a tick nor a redraw here changes the text; the base set-up has run
    // by then.
    this.infoLabel.text = SN.GS('guild_war_shending_info');
  }
  /** The ranking of the first map goes on. */
  protected rankInfo(place: number): GuildWarRank | undefined {
    return GuildWarMgr.ins().getGuildRankInfo1(place);
  }
  protected myRankInfo(): GuildWarRank | undefined {
    return GuildWarMgr.ins().getMyGuildRankInfo1();
  }
}

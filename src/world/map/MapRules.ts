import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import { MapLayer } from '../../engine/map/MapLayer';
import { GuildMgr } from '../../guild/GuildMgr';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { RoleMgr } from '../../role/RoleMgr';

/** What kind of map this is, and which marks its players carry. These are the world map's answers; special maps give their own. */
export class MapRules extends MapLayer {
  /** The main player strolls about by itself. */
  canAutoMove(): boolean {
    return true;
  }
  /** The server streams what stands on the map. */
  isAoiMap(): boolean {
    return false;
  }
  /** Players of several servers meet here. */
  isKuafuMap(): boolean {
    return false;
  }
  isTeamFubenMap(): boolean {
    return false;
  }
  /** Players of other guilds have red names. */
  isDiffGuildDiffNameCol(): boolean {
    return false;
  }
  isShowGuildElite(): boolean {
    return false;
  }
  isShowCamp(): boolean {
    return false;
  }
  isShowDan(): boolean {
    return StrongestTeamMgr.ins().getIsShowDan();
  }
  isInZQZDActivity(): boolean {
    return false;
  }
  /** The main player lies dead from the start. */
  isMainPlayerDie(): boolean {
    return false;
  }

  /** On maps with camps, the camp. */
  getCurPlayerGuildId(): number {
    return GuildMgr.ins().getGuildId();
  }
  getCurPlayerZQZDTeamId(): number {
    return StrongestTeamMgr.ins().getSTeamId();
  }
  getCurPlayerZQZDDanId(): number {
    return StrongestTeamMgr.ins().getLastSeasonDanId();
  }
  /** The leader first. */
  getCurTeamMemberIds(): number[] {
    return [];
  }
  isMainPlayerId(id: number): boolean {
    return sameId(id, RoleMgr.ins().getRoleId());
  }
  /** Whether the main player may act for its team: it leads it, or has none. */
  isTeamLeaderOpOnly(): boolean {
    const [leader] = this.getCurTeamMemberIds();
    return leader === undefined || this.isMainPlayerId(leader);
  }
  /** The same, and the player is told if not. */
  checkTeamLeaderOpOnly(): boolean {
    if (this.isTeamLeaderOpOnly()) return true;
    SN.AMTK('guild_war_you_are_not_leader');
    return false;
  }
}

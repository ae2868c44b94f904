/*
 * Overlay classes for maps with one great boss, built in layers that each add a piece of the
 * screen. The first wires the way back and the check boxes, the second adds a ranking that folds
 * away, and the third fills one ranking of roles and one of guilds. Setup climbs through
 * initCommon, where a layer calls its parent before doing its own wiring. Concrete overlays supply
 * `checks` and `mgr`, and the rankings are read from `mgr` again at each redraw. showShield stands
 * outside the classes and works on whatever overlay is passed as its parts.
 */
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { serverOf } from '../../common/rank/person';
import { bindBossChecks, type BossChecks } from './bossChecks';
import { fillRows, leaveSpecialMap, setHpBar } from './overlayParts';
import { SpecialMapOverlay } from './SpecialMapOverlay';

interface Shielded {
  getBossShieldHp(): number;
  getBossMaxShieldHp(): number;
}
/** The parts of an overlay whose boss may have a shield. */
interface ShieldParts {
  bossShieldGrp: Group;
  bossShieldHpBar: ProgressBar;
  bossShieldHpLabel: Label;
  checkGrp: Group;
}

/** The shield's bar shows while there is a shield; otherwise the check boxes move into its place. */
export function showShield(parts: ShieldParts, mgr: Shielded, checkY: { shielded: number; bare: number }): void {
  // With 300 of 1000 points left the bar is drawn at 300 of 1000 and the check boxes stand at
  // `checkY.shielded`. At 0 the group is hidden, the boxes go to `checkY.bare`, and the bar keeps
  // its last values unseen.
  const hasShield = mgr.getBossShieldHp() > 0;
  parts.bossShieldGrp.visible = hasShield;
  parts.checkGrp.y = hasShield ? checkY.shielded : checkY.bare;
  if (hasShield) setHpBar(parts.bossShieldHpBar, parts.bossShieldHpLabel, mgr.getBossShieldHp(), mgr.getBossMaxShieldHp());
}

/** What the maps with one great boss have in common: its bar, the four check boxes and the way back. */
export abstract class BossOverlay extends SpecialMapOverlay {
  declare leftSysGrp: Group;
  declare descBtn: Button;
  declare rightSysGrp: Group;
  declare returnBtn: Button;
  declare infoGrp: Group;
  declare hideBossCheck: CheckBox;
  declare hidePlayerCheck: CheckBox;
  declare autoChallengeCheck: CheckBox;
  declare autoReviveCheck: CheckBox;
  declare bossGrp: Group;
  declare bossHpBar: ProgressBar;
  declare bossHpLabel: Label;
  /**
   * Read while initCommon runs, so a subclass must have assigned it by then; a field initialiser
   * does that.
   */
  protected abstract readonly checks: BossChecks;

  /**
   * A subclass that overrides this has to call super, or the return button and the check boxes are
   * left without handlers.
   */
  protected override initCommon(): void {
    this.initSubCollectingUI();
    this.bindTap(this.returnBtn, leaveSpecialMap);
    this.initInfoGrp();
  }
  private initInfoGrp(): void {
    bindBossChecks(this, this.checks);
  }
}

/** With a ranking that can be folded away. */
export abstract class RankedBossOverlay extends BossOverlay {
  declare rankBtn: Button;
  declare rankInfoGrp: Group;
  declare openRankImg: Image;
  declare closeRankImg: Image;
  /**
   * Kept in this instance alone, so a new overlay starts with the ranking unfolded.
   */
  private rankOpenFlag = true;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.openRankImg, () => this.setRankOpen(true), false);
    this.bindTap(this.closeRankImg, () => this.setRankOpen(false), false);
    // Brings the two images in line with the flag before the first tap; without it both could show
    // at once.
    this.refreshRankInfoVisible();
  }
  private setRankOpen(open: boolean): void {
    this.rankOpenFlag = open;
    this.refreshRankInfoVisible();
  }
  refreshRankInfoVisible(): void {
    // The list and the image that closes it share one value, and the opening image takes the
    // opposite, so one of the two images is there to be tapped in either state.
    this.rankInfoGrp.visible = this.closeRankImg.visible = this.rankOpenFlag;
    this.openRankImg.visible = !this.rankOpenFlag;
  }
}

interface TwoRankings {
  getPersonalRanks(): readonly { rank: number; name: string; roleId: number }[];
  getGuildRanks(): readonly { rank: number; guildName: string; guildId: number }[];
}

/** With one ranking of roles and one of guilds. */
export abstract class TwoRankingsBossOverlay extends RankedBossOverlay {
  declare RBSysGrp: Group;
  declare personalRankLabelList: Parts<Label, 3>;
  declare personalServerLabelList: Parts<Label, 3>;
  declare guildRankLabelList: Parts<Label, 3>;
  declare guildServerLabelList: Parts<Label, 3>;
  protected abstract readonly mgr: TwoRankings;

  protected override initCommon(): void {
    super.initCommon();
  }
  protected override refresh(): void {
    this.refreshPersonalRank();
    this.refreshGuildRank();
  }
  refreshPersonalRank(): void {
    const columns = [this.personalRankLabelList, this.personalServerLabelList];
    // The texts are returned in the order of `columns`: rank 2 with the name Ann gives `2.Ann` for
    // the first column, and the server found from the role's id goes to the second. Change both
    // orders together.
    fillRows(columns, this.mgr.getPersonalRanks(), ({ rank, name, roleId }) => [`${rank}.${name}`, serverOf(roleId)]);
  }
  refreshGuildRank(): void {
    const columns = [this.guildRankLabelList, this.guildServerLabelList];
    fillRows(columns, this.mgr.getGuildRanks(), ({ rank, guildName, guildId }) => [`${rank}.${guildName}`, serverOf(guildId)]);
  }
}

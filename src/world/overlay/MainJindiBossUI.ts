/*
 * Draws a boss fight in which one role at a time holds the boss: the own role's card, the owner's
 * card, the bars for health and shield, and the time left. JindiBossMgr holds the data, and this
 * class adds only the folded state of the owner's card. The health push redraws the bars alone,
 * while an owner or scene push redraws everything. Folding the card and challenging the owner both
 * depend on hasOwner.
 */
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import { toSecondTimeStr } from '../../common/timeTexts';
import * as UIUtil from '../../common/UIUtil';
import { serverOf } from '../../common/rank/person';
import { sameId } from '../../engine/ids';
import { FightType_JindiBoss46 } from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_JindiBossBuffUI, Panel_SysDescUI } from '../../ids/panels';
import type { Button, Group, Label, ProgressBar } from '../../platform/ui/controls';
import { JindiBossMgr } from '../../pve/mapBoss/JindiBossMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { BossOverlay, showShield } from './BossOverlay';
import type { HeadComp } from './HeadComp';
import { openTeam, percentOf, refuseNonLeader, secondsUntil, setHpBar } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';

/** The jindi boss belongs to one role until another one beats that owner. */
export class MainJindiBossUI extends BossOverlay {
  /** Where the check boxes stand with a shield, and without one. */
  static readonly CHECK_GRP_y1 = 0;
  static readonly CHECK_GRP_y2 = 30;
  readonly pskinName = 'mainJindiBossUISkin';
  declare buffBtn: Button;
  declare roleComp: HeadComp;
  declare roleFcLabel: Label;
  declare openOwnerBtn: Button;
  declare closeOwnerBtn: Button;
  declare ownerGrp: Group;
  declare ownerComp: HeadComp;
  declare ownerNameLabel: Label;
  declare ownerHpBar: ProgressBar;
  declare ownerHpLabel: Label;
  declare challengeBtn: Button;
  declare RBSysGrp: Group;
  declare teamBtn: Button;
  declare ownerNameLabel1: Label;
  declare remainTimeLabel: Label;
  declare checkGrp: Group;
  declare bossShieldGrp: Group;
  declare bossShieldHpBar: ProgressBar;
  declare bossShieldHpLabel: Label;
  /** The owner's card is unfolded. */
  private openState = true;
  /**
   * Must stay above checks, whose initialiser reads it; fields are filled in the order they are
   * written.
   */
  private readonly mgr = JindiBossMgr.ins();
  protected readonly checks = {
    mgr: this.mgr,
    hideBoss: Local.LocalMsg_JINDIBOSS_HideBossChange,
    hidePlayer: Local.LocalMsg_JINDIBOSS_HidePlayerChange,
    prefix: 'jindi_boss',
    costKey: 'jindi_boss_revive_cost',
  };

  /**
   * infoGrp hangs on a closing time above 0, so no countdown is shown while none is set.
   */
  protected groups(): OverlayGroups {
    const { leftSysGrp, rightSysGrp, RBSysGrp, bossGrp, infoGrp } = this;
    return {
      right: [rightSysGrp, RBSysGrp],
      centre: [infoGrp, bossGrp],
      bottom: [RBSysGrp, bossGrp],
      hidden: [leftSysGrp, rightSysGrp, RBSysGrp, bossGrp],
      conditional: [[infoGrp, () => this.mgr.getCloseTime() > 0]],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'jindi_boss_desc' });
    this.bindPanel(this.buffBtn, Panel_JindiBossBuffUI);
    this.bindTap(this.teamBtn, () => openTeam(FightType_JindiBoss46));
    this.bindTap(this.challengeBtn, () => this.onChallengeBtnTab());
    this.bindTap(this.openOwnerBtn, () => this.setOwnerOpen(true));
    this.bindTap(this.closeOwnerBtn, () => this.setOwnerOpen(false));
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_Player_ChangeFC, () => this.refreshRoleGrp());
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([Net.NetMsg_JINDIBOSS_onJindiBossHpInfoNty], () => this.refreshBossGrp());
    // refresh leaves out the labels with the last owner's name and the time, so refreshRemainTime
    // is called as well; otherwise the old name would stand until the next tick.
    this.redrawOn([Net.NetMsg_JINDIBOSS_onJindiBossOwnerNty, Net.NetMsg_JINDIBOSS_onJindiBossSceneNty], () => {
      this.refresh();
      this.refreshRemainTime();
    });
  }

  protected override refresh(): void {
    this.refreshRoleGrp();
    this.refreshOwnerGrp();
    this.refreshBossGrp();
  }
  protected override refreshTimeTick(): void {
    this.refreshRemainTime();
  }
  private refreshRoleGrp(): void {
    this.roleComp.iconImg.source = RoleCfg.ins().getHeadUrlByProfession(RoleMgr.ins().getProfession());
    this.roleFcLabel.text = UIUtil.getFcValueStr(RoleMgr.ins().getFinalFC());
  }
  refreshBossGrp(): void {
    setHpBar(this.bossHpBar, this.bossHpLabel, this.mgr.getSceneBossHp(), this.mgr.getSceneBossMaxHp());
    showShield(this, this.mgr, { shielded: MainJindiBossUI.CHECK_GRP_y1, bare: MainJindiBossUI.CHECK_GRP_y2 });
  }
  refreshRemainTime(): void {
    this.ownerNameLabel1.text = `${SN.GS('jindi_boss_last_owner')} : ${this.ownerNameStr}`;
    this.remainTimeLabel.text = toSecondTimeStr(secondsUntil(this.mgr.getCloseTime()));
  }

  private hasOwner(): boolean {
    return this.mgr.getOwnerRoleId() > 0;
  }
  /**
   * getOwnerInfo is read only behind hasOwner, here and in refreshOwnerGrp, so its fields are not
   * touched while the owner id is 0.
   */
  private get ownerNameStr(): string {
    return this.hasOwner() ? this.mgr.getOwnerInfo().name : SN.GS('wu');
  }
  /**
   * The state outlives a change of owner: a folded card stays folded for the next one, because
   * refresh does not touch openState.
   */
  private setOwnerOpen(open: boolean): void {
    this.openState = open;
    this.refreshOwnerGrp();
  }
  refreshOwnerGrp(): void {
    // With an owner, either the card with its closing button or the opening button shows, never
    // both; without one, neither does.
    this.ownerGrp.visible = this.closeOwnerBtn.visible = this.hasOwner() && this.openState;
    this.openOwnerBtn.visible = this.hasOwner() && !this.openState;
    if (!this.hasOwner()) return;
    const { name, career, roleId, hp, maxHp } = this.mgr.getOwnerInfo();
    // The button goes when the owner is the own role.
    this.challengeBtn.visible = !sameId(roleId, RoleMgr.ins().getRoleId());
    this.ownerComp.iconImg.source = RoleCfg.ins().getHeadUrlByProfession(career);
    this.ownerNameLabel.text = name + serverOf(roleId);
    // The bar gets no label, as the text is written below as a percentage. That is rounded up, so
    // 1 of 1000 reads 1% and not 0%.
    setHpBar(this.ownerHpBar, undefined, hp, maxHp);
    this.ownerHpLabel.text = `${Math.ceil(percentOf(hp, maxHp))}%`;
  }
  onChallengeBtnTab(): void {
    // The owner is asked for again at the tap, since he may have gone since the button was drawn;
    // the message would otherwise carry an id that belongs to nobody.
    if (refuseNonLeader(FightType_JindiBoss46) || !this.hasOwner()) return;
    SN.DLM(Local.LocalMsg_JINDIBOSS_ChallengeOwner, { entity_id: this.mgr.getOwnerRoleId() });
  }
}

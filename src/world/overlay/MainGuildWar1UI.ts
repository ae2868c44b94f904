/*
 * Draws the first guild war map: the ranking with its head counts, the score, the way to the
 * second map and the state of the monsters. The base class supplies the ranking and the waiting
 * state, so the overrides for set-up, messages, redraw and tick call super first and then add
 * their own part. GuildWarMgr holds what is shown, and no copy is kept here. Taps ask the same
 * manager before they send the role on.
 */
import { SN } from '../../boot/SN';
import { toSecondTimeStr } from '../../common/timeTexts';
import * as UIUtil from '../../common/UIUtil';
import { GuildWarCfg } from '../../guild/war/GuildWarCfg';
import { GuildWarMgr, type GuildWarRank } from '../../guild/war/GuildWarMgr';
import { GuildWarUtil } from '../../guild/war/GuildWarUtil';
import { FightType_GuildWar3Team } from '../../ids/fightTypes';
import { LocalMsg_GUILDWAR_GotoMonster } from '../../ids/localMessages';
import { NetMsg_GUILDWAR_onGuildWarMonsterCdNty } from '../../ids/netMessages';
import { Scene_GuildWar2 } from '../../ids/scenes';
import type { Group, Label, Parts } from '../../platform/ui/controls';
import { intoScene } from '../../task/play/playActivities';
import type { GuildWarMonsterComp } from './GuildWarMonsterComp';
import { WaitingGuildWarOverlay } from './GuildWarOverlay';
import { READY_CLIP, refuseNonLeader, secondsUntil } from './overlayParts';
import type { OverlayGroups } from './SpecialMapOverlay';

/** Four monsters bring the score that opens the second map. */
export class MainGuildWar1UI extends WaitingGuildWarOverlay {
  readonly pskinName = 'mainGuildWar1UISkin';
  declare enterCountLabelList: Parts<Label, 3>;
  declare myGuildCountLabel: Label;
  declare enterGrp: Group;
  declare myScoreLabel: Label;
  declare monsterGrp: Group;
  declare monsterCompList: Parts<GuildWarMonsterComp, 4>;

  /**
   * tipGrp is missing from hidden because its place is under conditional, with isWaiting handed
   * over uncalled so that it can be asked again.
   */
  protected groups(): OverlayGroups {
    const { guildRankGrp, infoGrp, leftTopSysGrp, monsterGrp, leftSysGrp, taskGrp, rightSysGrp, tipGrp } = this;
    return {
      right: [rightSysGrp, infoGrp],
      centre: [tipGrp, monsterGrp],
      bottom: [leftSysGrp, taskGrp, rightSysGrp, monsterGrp],
      hidden: [guildRankGrp, infoGrp, leftTopSysGrp, monsterGrp, leftSysGrp, taskGrp, rightSysGrp],
      conditional: [[tipGrp, this.isWaiting]],
    };
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.enterGrp, () => this.onEnterGrpTab());
    this.initMonster();
  }
  private initMonster(): void {
    this.monsterCompList.forEach((comp, i) => this.bindTap(comp, () => this.onMonsterCompTab(i), false));
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_GUILDWAR_onGuildWarMonsterCdNty, () => this.refreshMonsterGrp());
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshInfoGrp();
    this.refreshLeftTopGrp();
    this.refreshMonsterGrp();
  }
  protected override refreshTimeTick(): void {
    super.refreshTimeTick();
    this.refreshMonsterTimeTick();
  }

  protected rankInfo(place: number): GuildWarRank | undefined {
    return GuildWarMgr.ins().getGuildRankInfo1(place);
  }
  protected myRankInfo(): GuildWarRank | undefined {
    return GuildWarMgr.ins().getMyGuildRankInfo1();
  }
  /**
   * The extra column goes last, and rankTexts adds enterMemCnt in the same last place; change the
   * order of both together.
   */
  protected override rankColumns(): (readonly Label[])[] {
    return [...super.rankColumns(), this.enterCountLabelList];
  }
  protected override rankTexts(guild: GuildWarRank): (string | number)[] {
    return [...super.rankTexts(guild), guild.enterMemCnt];
  }
  /**
   * Without a guild the label is emptied; a count of 0 still reads 0, since ?? replaces null and
   * undefined only.
   */
  protected override showOwnGuild(guild: GuildWarRank | undefined): void {
    super.showOwnGuild(guild);
    this.myGuildCountLabel.text = String(guild?.enterMemCnt ?? '');
  }

  /** How many are on the second map already. */
  refreshInfoGrp(): void {
    const mgr = GuildWarMgr.ins();
    this.infoLabel.text = `${SN.GS('guild_war_enter_count')} ${mgr.getEnterScene2Member()}/${mgr.getEnterScene2Cnt()}`;
  }
  refreshLeftTopGrp(): void {
    const score = GuildWarMgr.ins().getScore();
    const need = GuildWarMgr.ins().getEnterScene2Score();
    this.myScoreLabel.text = `${score}/${need}`;
    // Reaching the mark is enough: with need at 100, a score of 100 is green and 99 is red.
    this.myScoreLabel.textColor = score >= need ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    if (score >= need) UIUtil.addMcToGrp(this.enterGrp, READY_CLIP, 0, 0, READY_CLIP);
  }
  onEnterGrpTab(): void {
    const mgr = GuildWarMgr.ins();
    if (refuseNonLeader(FightType_GuildWar3Team)) return;
    const needsScore = mgr.getEnterScene2Member() > mgr.getEnterScene2Cnt();
    // A low score turns the role away only together with needsScore. intoScene returns a function,
    // and the second pair of brackets runs it.
    if (needsScore && mgr.getScore() < mgr.getEnterScene2Score()) SN.AMTK('guild_war_score_not_enough');
    else intoScene(Scene_GuildWar2)();
  }

  refreshMonsterGrp(): void {
    const cfg = GuildWarCfg.ins();
    this.monsterCompList.forEach(({ monsterNameLabel, typeImg, scoreLabel }, i) => {
      monsterNameLabel.text = cfg.getMonsterName(i + 1);
      UIUtil.underline(monsterNameLabel);
      typeImg.source = GuildWarUtil.getMonsterTypeImgStr(i + 1);
      scoreLabel.text = `${SN.GS('guild_war_score')}*${cfg.getMonsterScore(i + 1)}`;
    });
    // Draws the revival state right away instead of leaving it to the next tick.
    this.refreshMonsterTimeTick();
  }
  refreshMonsterTimeTick(): void {
    const mgr = GuildWarMgr.ins();
    this.monsterCompList.forEach(({ reviveTimeLabel, reviveTimeImg }, i) => {
      // isMonsterLive and getReviveTick take the index from 0, while the config calls in
      // refreshMonsterGrp count monsters from 1.
      const lives = mgr.isMonsterLive(i);
      reviveTimeImg.visible = lives;
      // Emptied for a living monster, or the last countdown would stay on view.
      reviveTimeLabel.text = lives ? '' : `${SN.GS('guild_war_monster_revive')}:${toSecondTimeStr(secondsUntil(mgr.getReviveTick(i)))}s`;
    });
  }
  /**
   * Takes the index from 0 but sends the number from 1: index 2 asks isMonsterLive(2) and goes to
   * entity_id 3.
   */
  onMonsterCompTab(index: number): void {
    if (refuseNonLeader(FightType_GuildWar3Team)) return;
    if (GuildWarMgr.ins().isMonsterLive(index)) SN.DLM(LocalMsg_GUILDWAR_GotoMonster, { entity_id: index + 1 });
    else SN.AMTK('guild_war_monster_not_revive');
  }
}

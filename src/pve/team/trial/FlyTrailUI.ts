/*
 * Puts one boss on show together with either the role's remaining counts or its present team,
 * depending on whether it is in a team. The drawing turns on bossId, which the arrows step and
 * which followRole moves when the server names a new current boss. Server messages lead to a full
 * refresh, while the update each second renews just the countdown. A fight is started for the
 * team's own boss, which may differ from the one on show, and the battle's start message then
 * leads over to the battle.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { MonsterCfg } from '../../../battle/MonsterCfg';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { switchToBattleOn } from '../../../common/event/switchToBattleOn';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import { DEF_FRAME_RATE } from '../../../common/model/values';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { DAY } from '../../../common/timeUnits';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../../../ids/activities';
import { FightType_FlyTrail } from '../../../ids/fightTypes';
import { LocalMsg_FLYTRAIL_LEADER_TIP } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_CommonRewardUI, Panel_FlyTrailTeamListUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, ProgressBar, Scroller } from '../../../platform/ui/controls';
import { FuliMoonCardMgr } from '../../../shop/card/FuliMoonCardMgr';
import { RewardType_Assist } from '../../../common/reward/rewardKinds';
import { largeLook } from '../../BossRow';
import { Assist_FlyTrail } from '../assists';
import type { TeamFubenBaseMgr } from '../TeamFubenBaseMgr';
import { TeamFubenMgr } from '../TeamFubenMgr';
import type { TeamMemberCell } from '../TeamMemberCell';
import { FlyTrailBossRewardItem_IR, type TrailReward } from './FlyTrailBossRewardItem_IR';
import { FlyTrailCfg } from './FlyTrailCfg';
import { FlyTrailMgr } from './FlyTrailMgr';
import { memberTip, tellWhoIsMissing } from './trailTips';

const fightType = FightType_FlyTrail;
const REWARDS = { irsn: 'flytrail_reward_item01', gap: 8, centre: [6, 84, 8] } as const;
const FIRST_BOSS_REWARDS = 'resource/ui/meishuzi/bossjianglimeishuzi1.png';
const ASSIST_REWARDS = 'resource/ui/meishuzi/xiezhujianglimeishuzi1.png';
/**
 * Tags a whole reward list at once, so that lists with and without the month card mark can be
 * joined in one strip.
 */
const toEntries = (list: RewardList, isMonthCard = false): TrailReward[] => list.map((item) => ({ item, isMonthCard }));
const showRewards = (scroller: Scroller, rewards: TrailReward[]): void =>
  rewardStrip(scroller, rewards, { ir: FlyTrailBossRewardItem_IR, ...REWARDS });
/**
 * Adds the shared prefix: "assist_count" reads "feishengshilian_assist_count", the same value from
 * which FlyTrailMgr reckons the assists left.
 */
const limit = (key: string): number => GlobalUtil.ins().getValue(`feishengshilian_${key}`);

/** The fly trail: the bosses one after the other, and the role's team. */
export class FlyTrailUI extends PanelUILayer {
  readonly pskinName = 'flyTrailUISkin';
  protected override readonly descKey = 'flytrail_desc';
  /**
   * The month card message is among these because the number of teams a role may create depends on
   * the card.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty,
    Net.NetMsg_DUNGEON_onFeishengshilianInfoNty,
    Net.NetMsg_DUNGEON_onFeishengshilianActInfoNty,
    Net.NetMsg_WELFARE_onWelfareMonthCardNty,
  ];
  declare bgComp: BgComp;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare mcGrp: Group;
  declare hpBar: ProgressBar;
  declare hpLabel: Label;
  declare timeLabel: Label;
  declare timeBgImg: Image;
  declare cntLabel: Label;
  /** Shown while the player is in no team. */
  declare challengeGrp: Group;
  declare assistCntLabel: Label;
  declare createCntLabel: Label;
  declare challengeCntLabel: Label;
  declare bossRewardScroller: Scroller;
  declare assistRewardLabel: Label;
  declare assistBtn: Button;
  declare teamGrp: Group;
  declare memItemList: Parts<TeamMemberCell>;
  declare rewardTitleImg: Image;
  declare rewardScroller: Scroller;
  declare exitTeamBtn: Button;
  declare callBtn: Button;
  declare startBtn: Button;
  private readonly ids = FlyTrailCfg.ins().getGuanqiaIds();
  /** The boss that the role has come to, and the one on show. */
  private current = 0;
  /**
   * Needs ids to be set first, so the order of these fields matters. An empty table gives 0.
   */
  private bossId = this.ids[0] ?? 0;

  private get team(): TeamFubenBaseMgr {
    return TeamFubenMgr.ins().getMgr(fightType)!;
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.preBtn, () => this.step(-1));
    this.bindTap(this.nextBtn, () => this.step(1));
    this.bindPanel(this.assistBtn, Panel_FlyTrailTeamListUI);
    this.bindLink(this.assistRewardLabel, () =>
      openPanel(Panel_CommonRewardUI, { rewardType: RewardType_Assist, assistType: Assist_FlyTrail, rewardId: this.bossId }),
    );
    this.initTeamGrp();
  }
  /** The leader alone starts this fight. */
  private initTeamGrp(): void {
    const { team } = this;
    team.setAutoStartFlag(false);
    team.setAutoFullMemStartFlag(false);
    // The team id is read on the tap, as the role can change teams while the panel stays open.
    this.bindTap(this.exitTeamBtn, () => this.requestOnce(Net.NetMsg_TEAMFUBEN_ExitTeam, { fightType, teamId: team.getCurTeamId() }));
    this.bindTap(this.callBtn, () => this.requestMsg(Net.NetMsg_TEAMFUBEN_CallPerson, undefined));
    this.bindTap(this.startBtn, () => askWhile(this, () => this.startOfFight()));
    // The index is fixed here, and refreshTeamGrp puts member i into cell i, so kick(i) hits the
    // member shown there. Both sides must keep the same order.
    this.memItemList.forEach(({ kickBtn }, i) => this.bindTap(kickBtn, () => this.kick(i)));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BATTLE_onBattleStartNty, (start) => {
      // Start messages of other fights also arrive here; the tip is for this fight type, and it is
      // given before the switch to the battle.
      if (start.initData?.fightType === fightType) this.tellMember();
      switchToBattleOn([fightType])(start);
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_FLYTRAIL_LEADER_TIP, ({ status }) => tellWhoIsMissing(status, this.team));
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // Besides moving the countdown on, this hides it when the trial opens, even if no message
    // arrives then.
    this.refreshTimeTick();
  }

  private step(by: number): void {
    // Past either end the lookup gives undefined and the boss stays: with ids 1, 2, 3 and boss 3,
    // a step of 1 reads ids[3] and keeps 3.
    this.bossId = this.ids[this.ids.indexOf(this.bossId) + by] ?? this.bossId;
    this.refresh();
  }
  protected override refresh(): void {
    // Has to come first, since the arrows, the boss and the rewards below are drawn from bossId.
    this.followRole();
    const at = this.ids.indexOf(this.bossId);
    this.preBtn.visible = at > 0;
    this.nextBtn.visible = at < this.ids.length - 1;
    this.refreshBoss();
    this.refreshCounts();
    this.refreshTimeTick();
    const inTeam = this.team.isInTeam();
    this.teamGrp.visible = inTeam;
    this.challengeGrp.visible = !inTeam;
    // Ends here outside a team, because the rest draws team members and the rewards shown beside
    // them.
    if (!inTeam) return this.refreshChallengeInfo();
    this.refreshTeamGrp();
    this.refreshRewardScroller();
  }
  private followRole(): void {
    const current = FlyTrailMgr.ins().getCurGuanqiaId();
    // Compares with the last current boss, not with the one on show, so browsing survives a
    // redraw. If the role is at 3 and looks at 5, another message with 3 leaves 5 on show, while
    // one with 4 moves to 4. A 0 means that no boss is known yet and changes nothing.
    if (current && current !== this.current) this.bossId = this.current = current;
  }
  private refreshBoss(): void {
    const cfg = FlyTrailCfg.ins();
    const { bossId } = this;
    // The boss table holds just a monster id; the model's key comes from the monster table.
    const key = MonsterCfg.ins().getResKey(cfg.getMonsterId(bossId));
    this.nameLabel.text = cfg.getMonsterName(bossId);
    this.lvLabel.text = cfg.getMonsterLv(bossId) + SN.GS('ji');
    showcase(this.mcGrp, { model: largeLook(key) }, { frameRate: DEF_FRAME_RATE });
    this.refreshHpBar();
  }
  private refreshHpBar(): void {
    const mgr = FlyTrailMgr.ins();
    // The manager gives a maximum of at least 1, so this never divides by zero. 250 of 1000 gives
    // 25.
    const share = (mgr.getBossHp() / mgr.getBossMaxHp()) * 100;
    let text = '100';
    // A full bar stands for a boss that is neither defeated nor the current one.
    let value = 100;
    // Tested before the current boss, so a defeated one shows as empty even while the server still
    // names it as current.
    if (mgr.checkHasChallenge(this.bossId)) {
      text = '0';
      value = 0;
    } else if (this.bossId === mgr.getCurGuanqiaId()) {
      // Rounded up so that a boss with a little health left does not read as 0: a share of 0.4
      // shows "1%". The bar takes the unrounded share.
      text = `${Math.ceil(share)}%`;
      value = share;
    }
    this.hpLabel.text = SN.GS('flytrail_remain_hp_desc').replace('HP', text);
    this.hpBar.maximum = 100;
    this.hpBar.value = value;
  }
  private refreshCounts(): void {
    const mgr = FlyTrailMgr.ins();
    const challenges = `${mgr.getRemainTime()}/${limit('challenge_time')}`;
    const assists = `${mgr.getAssistTimes()}/${limit('assist_count')}`;
    this.challengeCntLabel.text = challenges;
    // Once the challenges are used up, this label turns to the assists: 0 of 2 challenges and 3 of
    // 5 assists show the assist text with "3/5".
    this.cntLabel.text = mgr.getRemainTime() > 0 ? SN.GS('flytrail_challenge_cnt') + challenges : SN.GS('flytrail_assist_cnt') + assists;
  }
  private refreshChallengeInfo(): void {
    const mgr = FlyTrailMgr.ins();
    // The card changes the limit after the slash; the number before it comes from the server's
    // info, or is 1 until that arrives.
    const teams = limit(FuliMoonCardMgr.ins().hasMoonCard() ? 'has_mooncard_cnt' : 'not_mooncard_cnt');
    this.assistCntLabel.text = `${mgr.getAssistTimes()}/${limit('assist_count')}`;
    this.createCntLabel.text = `${mgr.getChallengeCnt()}/${teams}`;
    showRewards(this.bossRewardScroller, this.bossRewards);
  }
  /** Counts down to the next start, perhaps that of tomorrow. */
  private refreshTimeTick(): void {
    const mgr = FlyTrailMgr.ins();
    // Without this check for slots, the unknown times, which read as 0, would give a false
    // countdown.
    const waits = mgr.hasSlots() && !mgr.getIsOpen();
    this.timeLabel.visible = this.timeBgImg.visible = waits;
    if (!waits) return;
    const now = NetTimer.ins().getServerTime();
    const isOver = now > mgr.getEndTimeByActivityId(Activity_PlayFlyTrail2);
    // After the end of the second activity, today's first start is moved on by a day: with a start
    // at 12:00 and now 22:00, 12 + 24 - 22 leaves 14 hours. Earlier in the day the manager picks
    // whichever of the two starts is due.
    const left = isOver ? mgr.getStartTimeByActivityId(Activity_PlayFlyTrail) + DAY - now : mgr.getOpenRemainTime();
    this.timeLabel.text = SN.GS('flytrail_nextopen_time').replace('TIME', toCountDownTimeStr_Detail(left));
  }
  private refreshTeamGrp(): void {
    const { team } = this;
    const leads = team.isSelfTeamLeader();
    // Cells go by seat, and an empty seat hides its cell. For a filled seat the second argument is
    // true just when the viewer leads and this member does not, so leaders are not offered it for
    // themselves.
    this.memItemList.forEach((cell, i) => {
      const member = team.getTeamMemberInfoByIndex(i);
      cell.visible = !!member;
      cell.show(member, leads && !member?.leader);
    });
    this.startBtn.visible = this.callBtn.visible = leads;
  }
  private get bossRewards(): TrailReward[] {
    const cfg = FlyTrailCfg.ins();
    const { bossId } = this;
    // The month card rewards are listed for players without a card too, and their mark tells them
    // apart.
    return [...toEntries(cfg.getPassReward(bossId)), ...toEntries(cfg.getMonthCardReward(bossId), true)];
  }
  /** Shows the rewards of a challenge; for a player without any left, those of helping. */
  private refreshRewardScroller(): void {
    // Uses the same test as cntLabel, so the count and the rewards on show speak of the same
    // thing.
    const challenges = FlyTrailMgr.ins().getRemainTime() > 0;
    this.rewardTitleImg.source = challenges ? FIRST_BOSS_REWARDS : ASSIST_REWARDS;
    showRewards(this.rewardScroller, challenges ? this.bossRewards : toEntries(FlyTrailCfg.ins().getAssistReward(this.bossId)));
  }

  private kick(index: number): void {
    const member = this.team.getTeamMemberInfoByIndex(index);
    // The seat may have been emptied since the cell was drawn.
    if (!member) return;
    const params = { fightType, teamId: this.team.getCurTeamId(), memberId: member.id };
    this.requestOnce(Net.NetMsg_TEAMFUBEN_KickMember, params);
  }
  /** The team may lose a member while the leader thinks. */
  private startOfFight(): Question | void {
    // Returns a question when the fight can be asked for, otherwise shows a tip. The checks run in
    // order and the first that fails gives the tip: the team must be full, its boss undefeated,
    // and the leader must have a challenge left.
    const mgr = FlyTrailMgr.ins();
    // The team's boss, not the one on show, which the arrows may have changed. The confirmation
    // sends this same id, so what was checked is what gets fought.
    const fubenId = this.team.getCurFubenId();
    if (!this.team.isFullMemCnt()) return SN.AMTK('flytrail_member_not_enough_tip');
    if (mgr.checkHasChallenge(fubenId)) return SN.AMTK('flytrail_boss_has_be_defeated');
    if (mgr.getRemainTime() <= 0) return SN.AMTK('flytrail_remain_time_not_enough');
    // With a limit of 2 and 1 left, TIME1 becomes 2 wherever it stands in the text, and the first
    // TIME2 becomes 1.
    const msg = SN.GS('flytrail_challenge_tip')
      .replaceAll('TIME1', String(limit('challenge_time')))
      .replace('TIME2', String(mgr.getRemainTime()));
    return { msg, confirmFunc: () => BattleUtil.reqTeamFubenChallenge(fightType, fubenId) };
  }
  private tellMember(): void {
    // The leader has just answered the question and gets an empty tip, which shows nothing; for a
    // member the tip depends on the team's boss.
    const tip = this.team.isSelfTeamLeader() ? '' : memberTip(this.team.getCurFubenId());
    if (tip) SN.AMTK(tip);
  }
}

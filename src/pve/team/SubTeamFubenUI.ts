import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { rewardStrip } from '../../common/item/rewardStrip';
import { fontTag } from '../../common/uiRichText';
import { FightType_GuildTeamFuben, FightType_KuafuTeamFuben } from '../../ids/fightTypes';
import { NetMsg_DUNGEON_DungeonCleanout, NetMsg_GUILD_onGuildAttrNty } from '../../ids/netMessages';
import type { Label, Scroller } from '../../platform/ui/controls';
import { KuafuUtil } from '../mapBoss/KuafuUtil';
import { TeamFubenRewardAuxItem_IR, TeamFubenRewardItem_IR } from './rewardItems';
import { TeamFubenBossItem_IR, unlockingLv } from './TeamFubenBossItem_IR';
import { TeamFubenMgr } from './TeamFubenMgr';
import { autoJoinOf } from './TeamGroup';
import { TeamFubenStagePanel } from './TeamFubenStagePanel';

const REWARD_ITEM_GAP = 8;
const GREEN = '0b951b';

/** The dungeons for teams of all servers, and those of a guild. */
export class SubTeamFubenUI extends TeamFubenStagePanel<{ fight_type: number; big_id?: number }> {
  readonly pskinName = 'subTeamFubenUISkin';
  protected override readonly redrawsOn = [NetMsg_DUNGEON_DungeonCleanout, NetMsg_GUILD_onGuildAttrNty];
  /** Wins of today that still bring something. */
  declare rewardCntLabel: Label;
  declare lvNameLabel: Label;
  declare rewardScroller: Scroller;
  declare tipLabel: Label;
  /** Says that a win brings more now. */
  declare doubleLabel: Label;
  protected readonly fightType = this.data.fight_type;
  protected readonly bossItem = { ir: TeamFubenBossItem_IR, irsn: 'teamfuben_bossitem01' };
  protected readonly progress = 'TeamfubenInfoNty';
  protected readonly autoJoin = autoJoinOf(this.fightType);
  private readonly cfg = TeamFubenMgr.ins().getCfg(this.fightType)!;

  protected getFubenIds(): readonly number[] {
    return this.cfg.getIds();
  }
  protected getAutoSelFubenId(): number {
    return this.cfg.getFubenIdByLv(unlockingLv(this.fightType));
  }

  protected refreshFuben(): void {
    const shown = this.mgr.isInTeam() ? this.mgr.getCurFubenId() : this.fubenId;
    this.refreshFubenLvNameLabel(shown);
    this.refreshRewardScroller();
    this.refreshTipLabel();
  }
  private refreshFubenLvNameLabel(fubenId: number): void {
    this.lvNameLabel.text = this.cfg.getUnlockLv(fubenId) + SN.GS('teamfuben_name');
  }
  private refreshRewardScroller(): void {
    const rewards = this.cfg.getDisplayRandReward(this.fubenId);
    const gap = REWARD_ITEM_GAP;
    if (this.fightType === FightType_KuafuTeamFuben)
      rewardStrip(this.rewardScroller, rewards, { ir: TeamFubenRewardAuxItem_IR, irsn: 'reward_auxitem01', gap });
    else rewardStrip(this.rewardScroller, rewards, { ir: TeamFubenRewardItem_IR, irsn: 'reward_item05', gap });
  }
  private refreshTipLabel(): void {
    const { mgr } = this;
    const ofGuild = this.fightType === FightType_GuildTeamFuben;
    const max = GlobalUtil.ins().getValue(ofGuild ? 'guild_teamfuben_reward_cnt' : 'kuafu_teamfuben_reward_cnt');
    this.rewardCntLabel.text = `${Math.max(mgr.getCurrentAvaiableCount(), 0)}/${max}`;
    this.refreshDoubleLabel();
    this.tipLabel.htmlText = ofGuild ? this.assistTip() : SN.GS(isFirstDay() ? 'kuafu_teamfuben_kaifu_first_day_tip' : 'kuafu_teamfuben_tip');
  }
  private refreshDoubleLabel(): void {
    this.doubleLabel.visible = this.fightType === FightType_KuafuTeamFuben && KuafuUtil.isKuafuTeamFubenDoubleReward();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshDoubleLabel();
  }
  private assistTip(): string {
    const count = `(${this.mgr.getAssistCnt()}/${GlobalUtil.ins().getValue('guild_teamfuben_assist_cnt')})`;
    return `${SN.GS('guild_teamfuben_tip')} ${fontTag(GREEN, count)}`;
  }
}
const isFirstDay = (): boolean => KaifuActivityMgr.ins().getOpenServerDays() === 1;

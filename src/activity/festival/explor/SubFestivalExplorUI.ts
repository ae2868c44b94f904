/*
 * Builds the page on which a player picks a stage, unlocks it with gold and joins teams for it, on
 * top of the shared team stage panel. What a stage looks like and which controls show both follow
 * from its status in HolidayAdventureMgr, while costs, names and rewards come from the configs.
 * Automatic joining is a static switch of the manager, so it outlives the page; refreshFuben turns
 * it off whenever the chosen stage isn't open.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { FightType_FestivalExplor } from '../../../ids/fightTypes';
import { NetMsg_FESTIVALEXPLOR_onHolidayAdventureNty, NetMsg_FESTIVALEXPLOR_UnlockAdventureGuanqia } from '../../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import type { Button, Group, Label, Scroller } from '../../../platform/ui/controls';
import type { Mode } from '../../../pve/ChallengeClock';
import { TeamFubenRewardItem_IR } from '../../../pve/team/rewardItems';
import { TeamBossItem_IR } from '../../../pve/team/TeamBossItem_IR';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { TeamFubenStagePanel } from '../../../pve/team/TeamFubenStagePanel';
import { payGold } from '../../../shop/pay';
import type { TabData } from '../../base/activityTabs';
import { explorActivity } from './explorActivity';
import { HolidayAdventureCfg } from './HolidayAdventureCfg';
import { HolidayAdventureMgr, Stage_Locked, Stage_Open, Stage_Passed, Stage_Unlockable } from './HolidayAdventureMgr';

/** Pixels between two rewards. */
const REWARD_ITEM_GAP = 8;
const statusOf = (id: number): number => HolidayAdventureMgr.ins().getGuanqiaStatus(id);
/**
 * Statuses without an entry, open and passed, show no condition text.
 */
const conditions: Readonly<Record<number, string>> = {
  [Stage_Locked]: 'festivalexplor_locked',
  [Stage_Unlockable]: 'festivalexplor_unlockable',
};

/** A stage in the strip. */
export class FestivalExplorBossItem extends TeamBossItem_IR {
  protected look(id: number): ReturnType<TeamBossItem_IR['look']> {
    const status = statusOf(id);
    return {
      name: HolidayAdventureCfg.ins().getName(id),
      monsterId: TeamFubenMgr.ins().getCfg(FightType_FestivalExplor)!.getMonsterId(id),
      caption: status === Stage_Open ? SN.GS('festivalexplor_open') : '',
      condition: conditions[status] ? SN.GS(conditions[status]) : '',
      done: status === Stage_Passed,
    };
  }
}

/** The festival's exploration: stages that are unlocked one by one, and won in teams. */
export class SubFestivalExplorUI extends TeamFubenStagePanel<TabData | void> {
  readonly pskinName = 'subFestivalExplorUISkin';
  declare timeTickLabel: Label;
  declare rewardDesLabel: Label;
  declare rewardScroller: Scroller;
  declare superScroller: Scroller;
  /** How often the role has helped others. */
  declare assistCntLabel: Label;
  declare unlockGrp: Group;
  declare costLabel: Label;
  declare unlockBtn: Button;
  /** Says what a locked stage waits for. */
  declare lockedLabel: Label;
  protected readonly fightType = FightType_FestivalExplor;
  protected readonly bossItem = { ir: FestivalExplorBossItem, irsn: 'festivalexplor_bossitem01' };
  protected readonly progress = NetMsg_FESTIVALEXPLOR_onHolidayAdventureNty;
  /**
   * A full bag doesn't keep the player from joining here.
   */
  protected override readonly needsRoom = false;
  protected readonly autoJoin: Mode = {
    isOn: () => HolidayAdventureMgr.isAutoChallenge,
    // Switching on takes effect only while the chosen stage is open; for a passed or locked one
    // the value stays false.
    set: (on) => void (HolidayAdventureMgr.isAutoChallenge = on && statusOf(this.fubenId) === Stage_Open),
  };
  /**
   * Field initialisers run from top to bottom, so fightType has to stand above this line. The
   * config must be registered by then, as the result isn't checked for undefined.
   */
  private readonly cfg = TeamFubenMgr.ins().getCfg(this.fightType)!;

  protected getFubenIds(): readonly number[] {
    return this.cfg.getIds();
  }
  /** The stage that is chosen at first: that of the own team, else the one that comes next. */
  protected getAutoSelFubenId(): number {
    const ids = this.getFubenIds();
    // 0 stands for no team, which makes the search below go by status instead.
    const own = this.mgr.isInTeam() ? this.mgr.getCurFubenId() : 0;
    // With stages 7, 8 and 9 and only 7 passed, this gives 8; once all are passed it gives the
    // last, 9, and 0 if the plan has no stages.
    return ids.find((id) => (own ? id === own : statusOf(id) !== Stage_Passed)) ?? ids.at(-1) ?? 0;
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.assistLabel, () => this.showAssistRewards());
    this.bindTap(this.unlockBtn, () => this.unlock());
  }
  private showAssistRewards(): void {
    const rewardData = HolidayAdventureCfg.ins().getDisplayPassRewards(this.fubenId, explorActivity().id);
    openPanel(Panel_FireworksGiftPreViewUI, { rewardData, titleSrc: SN.GS('festivalexplor_assist_reward') });
  }
  private unlock(): void {
    // The id is taken beforehand, so the request names the stage whose cost was read even if the
    // choice changes before the callback runs.
    const { fubenId } = this;
    payGold(HolidayAdventureCfg.ins().getCost(fubenId), () => this.requestOnce(NetMsg_FESTIVALEXPLOR_UnlockAdventureGuanqia, { fubenId }));
  }

  protected override refresh(): void {
    super.refresh();
    this.assistCntLabel.text = String(HolidayAdventureMgr.ins().getAssistTime());
    rewardStrip(this.superScroller, [HolidayAdventureCfg.ins().getSuperReward(explorActivity().id)], { irsn: 'reward_item05' });
    this.countdown(
      this.timeTickLabel,
      () => explorActivity().endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected refreshFuben(): void {
    const id = this.fubenId;
    const status = statusOf(id);
    const passed = status === Stage_Passed;
    if (status !== Stage_Open) HolidayAdventureMgr.isAutoChallenge = false;
    this.rewardDesLabel.text = SN.GS(passed ? 'festivalexplor_rand_reward' : 'teamfuben_first_pass_reward');
    // A first win and later wins have different lists, so the caption above and the list here must
    // go by the same flag.
    const rewards = passed ? this.cfg.getDisplayRandReward(id) : this.cfg.getFirstPassReward(id);
    rewardStrip(this.rewardScroller, rewards, { ir: TeamFubenRewardItem_IR, irsn: 'reward_item05', gap: REWARD_ITEM_GAP });
    this.refreshUnlockGrp(status);
  }
  /** Stands in place of the teams until they can be joined. */
  private refreshUnlockGrp(status: number): void {
    // A member of a team sees it even if the stage is still locked for the role. Otherwise an
    // unlockable stage shows the button and the cost, and a locked one the label alone.
    const canPlay = status === Stage_Open || status === Stage_Passed || this.mgr.isInTeam();
    show(canPlay, this.teamGrp);
    show(!canPlay, this.unlockGrp);
    show(status === Stage_Unlockable, this.unlockBtn, this.costLabel);
    show(status === Stage_Locked, this.lockedLabel);
    // A stage without a cost gets an empty text instead of the word undefined.
    this.costLabel.text = String(HolidayAdventureCfg.ins().getCost(this.fubenId) ?? '');
  }
}

/*
 * Lets the player look through the bosses, see their model and rewards, and enter the map of the
 * chosen one. The choice is held in bossId, and selBoss is the one place that changes it, for taps
 * on tabs, for the arrows and for the first choice alike. It then updates tabs, model, rewards,
 * arrows and scroll position. Server messages redraw the tabs and the reward counts without
 * changing the choice.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import { MonsterCfg } from '../../battle/MonsterCfg';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { GlobalUtil } from '../../common/GlobalUtil';
import { rewardStrip } from '../../common/item/rewardStrip';
import { openPanel } from '../../common/openPanel';
import { Activity_KuafuLingjieBoss } from '../../ids/activities';
import { Map_LingjieBoss } from '../../ids/maps';
import {
  NetMsg_LINGJIEBOSS_onLingjieBossRewardNty,
  NetMsg_LINGJIEBOSS_onLingjieBossSimpleNty,
  NetMsg_MAP_EnterScene,
  NetMsg_WELFARE_onWelfareWeiduanWeekCardNty,
} from '../../ids/netMessages';
import { Panel_LingjieBossRank } from '../../ids/panels';
import { ArrayCollection, type Button, type Group, type Label, type List, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { RoleMgr } from '../../role/RoleMgr';
import { FuliWeiDuanWeekCardMgr } from '../../shop/card/FuliWeiDuanWeekCardMgr';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { SceneUtil } from '../../world/scene/SceneUtil';
import { largeLook, showBossModel } from '../BossRow';
import { LingjieBossCfg } from './LingjieBossCfg';
import { LingjieBossItem_IR, type LingjieBossTab } from './LingjieBossItem_IR';
import { LingjieBoss_Alive, LingjieBoss_Dead, LingjieBoss_NotOpen, LingjieBossMgr } from './LingjieBossMgr';

/** Pixels from one tab to the next. */
const TAB_WIDTH = 130;
const limit = (key: string): number => GlobalUtil.ins().getValue(key);

/** Rewards of a kind that the role can still have. */
const left = (max: number, taken: number): number => Math.max(max - taken, 0);

/** The hall before the spirit world: its bosses, one of which the player chooses. */
export class LingjieBossEnterUI extends PanelUILayer {
  readonly pskinName = 'lingjieBossEnterUISkin';
  /**
   * These two change just the counts and the card text, for which refresh is enough. The push with
   * boss states and levels has its own handler below, because it can change the model too.
   */
  protected override readonly redrawsOn = [NetMsg_LINGJIEBOSS_onLingjieBossRewardNty, NetMsg_WELFARE_onWelfareWeiduanWeekCardNty];
  declare bgComp?: BgComp;
  declare bossScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare mcGrp: Group;
  declare rewardScroller: Scroller;
  declare rankCntLabel: Label;
  declare killCntLabel: Label;
  declare attributionCntLabel: Label;
  declare weekCardLabel: Label;
  declare timeLabel: Label;
  declare rankGrp: Group;
  declare goBtn: Button;
  protected override readonly descKey = 'lingjie_boss_desc';
  private readonly tabs = new ArrayCollection<LingjieBossTab>();
  private list?: List;
  /** The chosen boss, 0 for none. */
  private bossId = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.timeLabel.text = PlayActivityCfg.ins().getTimeStr(Activity_KuafuLingjieBoss);
    // The arrows count on boss ids without gaps; selBoss turns down an id that does not exist.
    this.bindTap(this.preBtn, () => this.selBoss(this.bossId - 1));
    this.bindTap(this.nextBtn, () => this.selBoss(this.bossId + 1));
    this.bindTap(this.rankGrp, () => this.openRank());
    this.bindTap(this.goBtn, () => this.onGoBtnTab());
    // Hidden until a boss is chosen, since refreshArrows runs only with a choice.
    this.preBtn.visible = this.nextBtn.visible = false;
    this.initBosses();
  }
  /**
   * The list must be bound and laid out before the first choice, because selBoss ends in
   * scrollToBoss, which reads the list and its content width.
   */
  private initBosses(): void {
    this.tabs.source = this.toTabs();
    const layout = new HorizontalLayout({ gap: 5 });
    const picked = ({ id }: LingjieBossTab): void => this.selBoss(id);
    this.list = this.bindList(this.bossScroller, { dp: this.tabs, ir: LingjieBossItem_IR, irsn: 'lingjie_bossitem', layout, picked });
    this.bossScroller.validateNow(); // to scroll to the choice
    this.selBoss(this.getAutoSelBossId());
  }
  private toTabs(): LingjieBossTab[] {
    return LingjieBossCfg.ins()
      .getAllBossIds()
      .map((id) => ({ id, sel: id === this.bossId }));
  }

  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_LINGJIEBOSS_onLingjieBossSimpleNty, () => {
      this.refresh();
      // A new boss level can lead to another monster, and so to another model.
      this.refreshModel();
    });
  }
  protected override refresh(): void {
    // A tab holds just id and choice. Dead or alive is read by the renderer from the manager, so
    // the tabs are replaced even when their own values are the same.
    this.tabs.replaceAll(this.toTabs());
    // With bossId 0 the arrow to the previous boss would show, as 0 is not 1.
    if (this.bossId) this.refreshArrows();
    const { rankCount, killCount, attributionCount } = LingjieBossMgr.ins().getDrawRewardCountInfo();
    const withCard = limit('lingjieboss_attribution_reward_count_week_card');
    const normal = limit('lingjieboss_attribution_reward_count');
    const show = (label: Label, max: number, taken: number): void => {
      label.text = `${left(max, taken)}/${max}`;
    };
    show(this.rankCntLabel, limit('lingjieboss_rank_reward_count'), rankCount);
    show(this.killCntLabel, limit('lingjieboss_kill_reward_count'), killCount);
    // With a limit of 3, or 5 with the card, and 2 rewards taken, the label reads 1/3 without the
    // card and 3/5 with it. The card text below then names the difference, 2.
    show(this.attributionCntLabel, FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard() ? withCard : normal, attributionCount);
    this.weekCardLabel.visible = FuncUtil.canShowFuliWeiDuanWeekCard();
    this.weekCardLabel.text = `*${SN.GS('lingjie_boss_week_card_tip').replace('NUM', String(withCard - normal))}*`;
  }

  /** The recommended boss, else the strongest that the role can fight now. */
  getAutoSelBossId(): number {
    const cfg = LingjieBossCfg.ins();
    const isReady = (id: number): boolean =>
      LingjieBossMgr.ins().getBossStateByBossId(id) === LingjieBoss_Alive && isLvReached(id) && isDayReached(id);
    // A recommended boss wins without a look at its state; selBoss still checks its day and level.
    // Otherwise the last ready id is taken, and boss 1 if none is ready.
    return cfg.getRecommendBossId() || cfg.getAllBossIds().findLast(isReady) || 1;
  }
  private selBoss(bossId: number): void {
    const cfg = LingjieBossCfg.ins();
    // An unknown id or a boss whose day has not come is passed over in silence; a level that is
    // too low gets a message.
    if (!cfg.getAllBossIds().includes(bossId) || !isDayReached(bossId)) return;
    if (!isLvReached(bossId)) return SN.AMT(SN.GS('lingjie_boss_role_lv_not_enough').replace('LV', String(cfg.getMonsterLv(bossId))));
    if (bossId === this.bossId) return;
    // Only the tab that loses the choice and the one that gains it are replaced. On the first
    // choice the old id is 0, which matches no tab.
    const changed = [this.bossId, bossId];
    this.bossId = bossId;
    // The index fits because toTabs keeps the order in which the list was filled. bossId must be
    // set before, as toTabs derives sel from it.
    this.toTabs().forEach((tab, i) => changed.includes(tab.id) && this.tabs.replaceItemAt(tab, i));
    this.refreshModel();
    this.refreshRewards();
    this.refreshArrows();
    this.scrollToBoss();
  }
  private refreshModel(): void {
    // The level picks the stage row of the boss, the stage gives the monster, and the monster
    // gives the model.
    const lv = LingjieBossMgr.ins().getBossLvByBossId(this.bossId);
    const key = MonsterCfg.ins().getResKey(LingjieBossCfg.ins().getGuanqiaMonsterId(this.bossId, lv));
    showBossModel(this.mcGrp, largeLook(key));
  }
  private refreshRewards(): void {
    const rewards = LingjieBossCfg.ins().getPreviewRewardById(this.bossId);
    // The gaps between the cells, spread evenly over all cells: 3 rewards have 2 gaps of 35, so 70
    // / 3, about 23.3 each. Without rewards the division by zero is avoided.
    const gap = rewards.length ? (35 * (rewards.length - 1)) / rewards.length : 0;
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item01', gap: 35, centre: [5, 92, gap] });
  }
  private refreshArrows(): void {
    const next = this.bossId + 1;
    this.preBtn.visible = this.bossId !== 1;
    // The last boss has no next one, and the level and day of the next are asked only if there is
    // one.
    this.nextBtn.visible = this.bossId !== this.tabs.length && isLvReached(next) && isDayReached(next);
  }
  /**
   * Scrolls just far enough to bring the chosen tab into view. With a view of 400 at position 0,
   * boss 5 ends at 650, so the list moves to 250. Going back to boss 2, which begins at 130, moves
   * it to 130. The limits keep the position between 0 and the end of the content.
   */
  private scrollToBoss(): void {
    const { list, bossScroller } = this;
    const edge = this.bossId * TAB_WIDTH;
    if (edge > bossScroller.width + list!.scrollH) list!.scrollH = Math.min(list!.contentWidth - bossScroller.width, edge - bossScroller.width);
    if (list!.scrollH > edge - TAB_WIDTH) list!.scrollH = Math.max(0, edge - TAB_WIDTH);
  }

  private openRank(): void {
    if (this.bossId) openPanel(Panel_LingjieBossRank, { bossId: this.bossId });
  }
  private onGoBtnTab(): void {
    const { bossId } = this;
    if (!bossId) return;
    // A boss the server has not told of counts as not open, so it ends at the first message.
    const state = LingjieBossMgr.ins().getBossStateByBossId(bossId);
    if (state === LingjieBoss_NotOpen) return SN.AMTK('lingjie_boss_no_open');
    if (state === LingjieBoss_Dead) return SN.AMTK('lingjie_boss_dead_tip');
    if (SceneUtil.isInGuildBossScene()) return SN.AMTK('guildboss_join_tip');
    if (!BattleUtil.checkCanBattle()) return;
    // This only informs; the request to enter follows in any case, and the panel closes in its
    // callback.
    warnOfTaken();
    this.requestOnce(NetMsg_MAP_EnterScene, { sceneId: Map_LingjieBoss, layer: bossId }, () => this.close());
  }
}

/**
 * These constants stand below the class that uses them. That works because they are read when
 * methods run, after the module has loaded.
 */
const isLvReached = (bossId: number): boolean => RoleMgr.ins().getLv() >= LingjieBossCfg.ins().getMonsterLv(bossId);
const isDayReached = (bossId: number): boolean => KaifuActivityMgr.ins().getOpenServerDays() >= LingjieBossCfg.ins().getMonsterOpenDay(bossId);

/** Says which rewards the fight can't bring any more. */
function warnOfTaken(): void {
  const { rankCount, killCount, attributionCount } = LingjieBossMgr.ins().getDrawRewardCountInfo();
  const max = limit('lingjie_boss_draw_reward_count');
  // The order of the three counts must match the tip numbers: 1 for rank, 2 for kill, 3 for
  // attribution. A kind with something left adds an empty text.
  const used = [rankCount, killCount, attributionCount].map((taken, i) => (left(max, taken) ? '' : SN.GS(`lingjie_boss_reward_type_tip${i + 1}`)));
  // If nothing is used up, the cut of an empty text is still empty and no message appears.
  const kinds = used.join('').slice(1); // each begins with a comma
  if (kinds) SN.AMT(SN.GS('lingjie_boss_cnt_not_enough_tip').replace('PARAM1', kinds).replace('PARAM2', kinds));
}

/*
 * Shows the round ranking of the weekend monopoly: who leads and what the first place wins, the
 * later places as a list, and the player's own place and rounds. Entering the tab sends the rank
 * request, and refresh then reads everything from WeekendMonopolyMgr, which has to hold the reply
 * by then. The list gets only config rows; each SubWMRankItem looks up the holder of its place
 * itself while it draws. The rewards of the first place depend on config alone, so they are filled
 * in once at setup.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillMarkup } from '../../../common/fillMarkup';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { McCompGrp } from '../../../common/McCompGrp';
import { openPanel } from '../../../common/openPanel';
import { userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { AuxJinglingCfg } from '../../../growth/aux1/AuxJinglingCfg';
import { Activity_PlayWeekendMonopoly } from '../../../ids/activities';
import { LocalMsg_WEEKENDMONOPOLY_CloseRank } from '../../../ids/localMessages';
import { NetMsg_WEEKENDMONOPOLY_Rank } from '../../../ids/netMessages';
import { Panel_ActivityRankUI } from '../../../ids/panels';
import { ArrayCollection, type Group, type Image, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { type MonopolyRank, WeekendMonopolyCfg } from './WeekendMonopolyCfg';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

const FIGURE_SCALE = 1.2;
/** The colours of the places; from the fourth on they have the first of these. */
const colours = [0xab5222, 0xab5222, 0xd600e3, 0x1681be];
/** How far the words of a band of places are moved down to the middle of the row. */
const BAND_DOWN = 25;

export class WM_SingleRewardItem extends ItemRenderer<readonly number[]> {
  declare iconImg: Image;

  protected override onUIComplete(): void {
    this.iconImg.aett(() => loadCommonItemTip(this.data[0]!));
  }
  override dataChanged(): void {
    setRewardAuxItem(this, this.data);
  }
}

/** What a place wins, and who holds it. */
export class SubWMRankItem extends ItemRenderer<MonopolyRank> {
  declare rankLab: Label;
  declare grpPlayer: Group;
  declare nameLab: Label;
  declare loopLab: Label;
  declare condDescLab: Label;
  declare itemScr: Scroller;
  private labelY = 0;

  protected override onUIComplete(): void {
    // Keeps the label's y from the skin, so that dataChanged can set the position afresh each
    // time. Adding BAND_DOWN to the current y instead would push a reused row 25 further down with
    // every redraw.
    this.labelY = this.rankLab.y;
  }
  override dataChanged(): void {
    const { id, cond_desc, reward } = this.data;
    // Either preRank is set, for a band, or name and loop are, for a single place with a holder.
    // If the row before has id 3, the row with id 10 gets preRank 4 and reads "4~10".
    const { preRank, name, loop } = WeekendMonopolyMgr.ins().getRankInfoForList(id);
    // The id is the index: 2 takes 0xd600e3 and 3 takes 0x1681be, while 10 lies past the end and
    // falls back to the first entry.
    this.rankLab.textColor = colours[id] ?? colours[0]!;
    this.rankLab.text = fillMarkup(SN.GS('weekendmonopoly_rank'), [preRank ? `${preRank}~${id}` : id]);
    this.rankLab.y = this.labelY + (preRank ? BAND_DOWN : 0);
    this.grpPlayer.visible = !preRank;
    // A single place that nobody holds gets the waiting text. A band gets it too, having no name,
    // but its grpPlayer is hidden.
    this.nameLab.text = name ?? SN.GS('weekendmonopoly_rank_wait');
    // Compared with undefined, so that a holder with 0 rounds would still have the number shown.
    this.loopLab.text = loop === undefined ? '' : fillMarkup(SN.GS('weekendmonopoly_loop_num'), [loop]);
    this.condDescLab.htmlText = cond_desc;
    rewardStrip(this.itemScr, reward, { irsn: 'reward_auxitem04', gap: 6, ir: WM_SingleRewardItem });
  }
}

/** Who has made the most rounds on the weekend's board. */
export class SubWMRankUI extends PanelUILayer {
  readonly pskinName = 'subWMRankUISkin';
  protected override readonly redrawsOn = [NetMsg_WEEKENDMONOPOLY_Rank];
  declare bgComp: BgComp;
  declare viewRankLab: Label;
  declare mcGrp: Group;
  declare firstRewardList: Parts<ItemCell, 1, 0>;
  declare firstNameLab: Label;
  declare firstLoopLab: Label;
  declare rankList: Scroller;
  declare myRankLab: Label;
  declare myLoopLab: Label;
  declare leftTimeLab: Label;
  private readonly places = new ArrayCollection<MonopolyRank>();
  private readonly figure = new McCompGrp();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp, () => SN.DLM(LocalMsg_WEEKENDMONOPOLY_CloseRank));
    this.bindLink(this.viewRankLab, () => openPanel(Panel_ActivityRankUI, { activityId: Activity_PlayWeekendMonopoly }));
    this.figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI5, AuxJinglingCfg.JINGLING_OFFSET_Y_UI5);
    this.figure.standIn(this.mcGrp, FIGURE_SCALE);
    this.showFirstRewards();
    this.bindList(this.rankList, { dp: this.places, ir: SubWMRankItem, irsn: 'sub_wm_rank_item', layout: new VerticalLayout({ gap: 6 }) });
  }
  /** On the other tabs the player makes more rounds. */
  override onSubTabIn(): void {
    this.requestMsg(NetMsg_WEEKENDMONOPOLY_Rank, {});
  }
  /**
   * Called once, from initCommon, so the tap handlers are bound a single time. Without a config
   * row of id 1 the list is empty and all cells are hidden.
   */
  private showFirstRewards(): void {
    const rewards = WeekendMonopolyCfg.ins().getRankCnf(1)?.reward ?? [];
    this.firstRewardList.forEach((cell, i) => {
      const reward = rewards[i];
      // Cells beyond the number of rewards disappear: with two rewards only the cells at index 0
      // and 1 stay, and the rest leave before anything is bound to them.
      cell.visible = !!reward;
      if (!reward) return;
      setRewardAuxItem(cell, reward);
      show(false, cell.nameLabel);
      this.bindTap(cell.iconImg, () => loadCommonItemTip(reward[0]!), false);
    });
  }
  protected override refresh(): void {
    const mgr = WeekendMonopolyMgr.ins();
    const first = mgr.getRankInfo(1);
    const { myRank, myLoop } = mgr.getMyRankInfo();
    this.firstNameLab.text = first?.name ?? SN.GS('weekendmonopoly_rank_wait');
    this.firstLoopLab.text = String(first?.loop ?? '---');
    // The first place is left out because it has its own labels and figure. The config rows are
    // the same on each refresh, but the holders are not part of them, so the rows are handed over
    // again.
    this.places.replaceAll(mgr.get2stLaterCnfs());
    // An unranked player's myRank is an empty string, which falls through to the "not listed"
    // text.
    this.myRankLab.text = String(myRank || SN.GS('rank_not_listed'));
    this.myLoopLab.text = String(myLoop);
    this.refreshFigure();
    // The end time is passed as a function, not a value, so it can be read again if the manager
    // receives new times. Fractions of a second are cut off before formatting.
    this.countdown(
      this.leftTimeLab,
      () => mgr.getActivityEndTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  /**
   * Uses the full UserInfo of the leader, which the manager stores apart from the ranking rows;
   * those give only name and rounds for the labels. Without a leader the figure is hidden, or the
   * last one drawn would stay on view.
   */
  private refreshFigure(): void {
    const first = WeekendMonopolyMgr.ins().getFirstRankInfo();
    this.figure.visible = !!first;
    if (!first) return;
    this.figure.setProfession(first.career);
    this.figure.refresh(userInfo2RoleSkinDatas(first));
  }
}

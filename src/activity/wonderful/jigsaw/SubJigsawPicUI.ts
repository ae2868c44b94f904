/*
 * Shows the pictures of the current plan in a horizontal list, one per screen width, with counts,
 * reward and buttons for the one in view. Scrolling sets currIndex, from which cfgId and puzzleId
 * are derived, and refreshInfo redraws the surroundings from JigsawMgr and JigsawCfg. A push from
 * the server refreshes list and surroundings but leaves the position alone. The index is also
 * stored in JigsawMgr, so that the page can return to the same picture when it is built again.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { showClaim } from '../../../common/claim/showClaim';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { bindArrows, type PreAndNextBtn } from '../../../common/lists/PreAndNextBtn';
import { openPanel } from '../../../common/openPanel';
import { getFcValueStr } from '../../../common/uiFormat';
import { skinFcOfItem } from '../../../growth/aux1/skinFcOfItem';
import { LocalMsg_JIGSAW_changeTabType } from '../../../ids/localMessages';
import { NetMsg_JIGSAW_GetPuzzleReward, NetMsg_JIGSAW_onLianChongPuzzleNty } from '../../../ids/netMessages';
import { Panel_FireworksGiftPreViewUI, Panel_JigsawBuQianBuyUI } from '../../../ids/panels';
import { Ev_Scroll } from '../../../platform/events';
import { ArrayCollection, type Button, type Image, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { JigsawCfg } from './JigsawCfg';
import { JigsawMgr } from './JigsawMgr';
import { JigsawPicItem_IR } from './JigsawPicItem_IR';
import { Tab_JigsawTask } from './jigsawTabs';

const cfg = (): JigsawCfg => JigsawCfg.ins();
const mgr = (): JigsawMgr => JigsawMgr.ins();

/** One picture at a time, and what it brings. */
export class SubJigsawPicUI extends PanelUILayer {
  readonly pskinName = 'subJigsawPicUISkin';
  protected override readonly redrawsOn = [NetMsg_JIGSAW_onLianChongPuzzleNty];
  declare picScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** How many pieces are lit. */
  declare countLabel: Label;
  /** Pieces that can be lit now, and that can still be bought. */
  declare activationLabel: Label;
  declare buqianLabel: Label;
  declare fcLabel: Label;
  declare addBtn: Button;
  declare previewBtn: Button;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare goBtn: Button;
  declare hasDrawImg: Image;
  private readonly pictures = new ArrayCollection<{ cfgId: number }>();
  private list!: List<{ cfgId: number }>;
  private arrows!: PreAndNextBtn;
  private currIndex = 0;

  /**
   * Row ids in the order of the table; currIndex counts within this list.
   */
  private get ids(): number[] {
    return cfg().getPuzzleIds(mgr().getPlanId());
  }
  /** The picture that is shown; 0 without any. */
  private get cfgId(): number {
    return this.ids[this.currIndex] ?? 0;
  }
  private get puzzleId(): number {
    return cfg().getPuzzleId(this.cfgId);
  }

  protected override initCommon(): void {
    // The puzzle id is read at the tap, so the button acts on the picture that is in view then.
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_JIGSAW_GetPuzzleReward, { puzzleId: this.puzzleId }));
    this.bindTap(this.addBtn, () => openPanel(Panel_JigsawBuQianBuyUI, { puzzleId: this.puzzleId }));
    // JigsawUI listens for this and switches to the tasks.
    this.bindTap(this.goBtn, () => SN.DLM(LocalMsg_JIGSAW_changeTabType, { tabType: Tab_JigsawTask, currIndex: this.currIndex }));
    this.bindTap(this.previewBtn, () => openPanel(Panel_FireworksGiftPreViewUI, { rewardData: cfg().getPuzzleReward(this.cfgId) }));
    this.initPictures();
  }
  private initPictures(): void {
    const rows = { ir: JigsawPicItem_IR, irsn: 'jigsaw_pic_item', layout: new HorizontalLayout({ gap: 0 }) };
    this.pictures.source = this.ids.map((cfgId) => ({ cfgId }));
    this.list = this.bindList(this.picScroller, { dp: this.pictures, ...rows });
    // Scroll bars are switched off in both directions.
    this.picScroller.scrollPolicyH = this.picScroller.scrollPolicyV = 'off';
    for (const arrow of [this.preBtn, this.nextBtn]) this.addDotImg(arrow);
    this.arrows = bindArrows(this, this.preBtn, this.nextBtn, this.picScroller, { refreshDots: () => this.refreshArrowDots() });
    // The list needs its layout before a scroll position can be set, so the scroller is validated
    // first.
    this.picScroller.validateNow();
    // The remembered index may no longer fit the plan: with two pictures an index of 3 becomes 1.
    // Without pictures the upper limit is -1, which Math.max lifts to 0.
    this.currIndex = Math.max(Math.min(mgr().getCurrIndex(), this.ids.length - 1), 0);
    this.list.scrollH = this.currIndex * this.picScroller.width;
    // The nearest picture counts as shown: at a width of 600 an offset of 290 still gives 0, and
    // 310 gives 1. The listener is added after the starting position has been set.
    this.list.on(Ev_Scroll, () => this.selPicture(Math.round(this.list.scrollH / this.picScroller.width)));
  }
  private selPicture(index: number): void {
    // Scroll events come many times during one swipe; those that stay on the same picture are
    // dropped here.
    if (index === this.currIndex) return;
    this.currIndex = index;
    mgr().setCurrIndex(index);
    this.refreshInfo();
  }
  protected override refresh(): void {
    // Fresh row objects make the pictures draw themselves with the new counts.
    this.pictures.replaceAll(this.ids.map((cfgId) => ({ cfgId })));
    this.refreshInfo();
  }

  private refreshInfo(): void {
    const { cfgId, puzzleId } = this;
    const reward = cfg().getPuzzleReward(cfgId);
    // Both numbers need the table id; with 2 of 4 pieces lit the text is "(2/4)".
    this.countLabel.text = `(${mgr().getLightPuzzleNum(cfgId)}/${cfg().getDebrisIds(cfgId).length})`;
    this.activationLabel.text = String(mgr().getCanActivationCount2(puzzleId));
    this.buqianLabel.text = String(mgr().getBuqianCount(puzzleId));
    // The value belongs to the item of the first reward; without rewards item 0 is asked for.
    this.fcLabel.text = getFcValueStr(skinFcOfItem(reward[0]?.[0] ?? 0));
    rewardStrip(this.rewardScroller, reward, { irsn: 'reward_auxitem06', ir: RewardAuxItem_IR, gap: 8, centre: [4, 84, 8] });
    // A claimed reward wins over the other states. Of the rest, a picture is ready once all its
    // pieces are lit, and until then it counts as locked, which shows goBtn.
    const state = mgr().isGotPuzzleReward(puzzleId) ? 'taken' : mgr().isCanDrawPuzzleReward(cfgId) ? 'ready' : 'locked';
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, notYet: this.goBtn, dot: this.dotImg }, state);
    // Comes after currIndex has changed, because the arrow of the shown picture must not have a
    // badge.
    this.arrows.refreshPreAndNextBtn();
  }
  /** The badges of the two arrows, each of which stands for one picture. */
  private refreshArrowDots(): void {
    [this.preBtn, this.nextBtn].forEach((arrow, i) => {
      // preBtn stands for the first picture and nextBtn for the second. While the first is shown,
      // just nextBtn can have a badge; with a single picture the second id is undefined and gives
      // none.
      const id = this.ids[i];
      const canLight = id !== undefined && mgr().getCanActivationCount2(cfg().getPuzzleId(id)) > 0;
      this.switchDotImg(arrow, i !== this.currIndex && canLight);
    });
  }
}

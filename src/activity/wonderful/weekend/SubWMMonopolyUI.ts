/*
 * Draws a round board on which a piece walks cell by cell and takes what lies there. A throw or a
 * jump goes to the server through move(), the reply gives the cell to reach, and pathTo turns it
 * into a list of cells. For a cell, hopTo gives the steps it costs and arrive moves the piece,
 * lets the find fly up and counts the steps. pos, step and pos2SpecialId hold what is drawn, which
 * during a walk can lag behind the manager; redraw() brings them level again.
 */
import { SN } from '../../../boot/SN';
import { RoleCfg } from '../../../boot/RoleCfg';
import { tapMeans } from '../../../boot/tapMeans';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { onRewardList2Notify } from '../../../common/item/uiItemTip';
import { fillWords } from '../../../common/fillMarkup';
import { askWhile } from '../../../common/tip/confirm';
import { playFloatUpOrDownEff, stageTween } from '../../../common/uiMotion';
import { Badge } from '../../../ids/badges';
import { LocalMsg_WEEKENDMONOPOLY_SelTab } from '../../../ids/localMessages';
import { Item_Gold } from '../../../ids/moneyItems';
import * as Net from '../../../ids/netMessages';
import { Panel_WMMonopolyCircleRewardUI } from '../../../ids/panels';
import type { SceneNode } from '../../../platform/SceneNode';
import { backOut, Tween } from '../../../platform/Tween';
import { type Group, Image, type Label, type Parts } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { payGold } from '../../../shop/pay';
import { DiceBoardUI } from '../../base/dice/DiceBoardUI';
import { AppearItemGapT, FadeOutT, HeadGrpYGap, ItemFadeInT, PosNum, ScrollTime, Tab_Rank, WalkSpeed } from './values';
import { WeekendMonopolyCfg } from './WeekendMonopolyCfg';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

const PaidBy_Item = 1;
const PaidBy_Gold = 3;
/** The idle piece: pixels and milliseconds. */
const BOB = { dy: -10, ms: 600 };
/** How far what the piece takes flies up, and how much larger it is while rewards are doubled. */
const FLIES_UP = 70;
const DOUBLED = 1.6;

/** The round board: each cell that the piece passes gives what lies on it. */
export class SubWMMonopolyUI extends DiceBoardUI {
  readonly pskinName = 'subWMMonopolyUISkin';
  declare itemGrpList: Parts<Group, 1, 0>;
  declare itemImgList: Parts<Image, 1, 0>;
  declare splGrpList: Parts<Group, 24, 0>;
  declare splImgList: Parts<Image, 24, 0>;
  declare headGrp: Group;
  declare headImg?: Image;
  declare stepLab: Label;
  declare doubleGrp: Group;
  declare doubleStepLab: Label;
  declare throwBtn: SceneNode;
  declare throwCostImg: Image;
  declare throwCostLab: Label;
  declare freeLab: Label;
  declare jumpBtn: SceneNode;
  declare jumpCostImg: Image;
  declare jumpCostLab: Label;
  declare diceGrp: Group;
  /** The six faces, for a player who may choose the throw. */
  declare selDiceGrp: Group;
  declare diceImgList: Parts<Image>;
  declare closeSelImg: SceneNode;
  declare skipAniGrp: Group;
  declare skipAniImg?: Image;
  declare autoThrowGrp: Group;
  declare autoThrowImg: Image;
  declare loopAwardImg: SceneNode;
  declare viewRankLab: Label;
  protected readonly rollTime = ScrollTime;
  protected readonly walkSpeed = WalkSpeed;
  /** The steps as they were drawn last. */
  private step = 0;
  /**
   * Remembered from the last drawing, so that refreshStep can tell when doubling begins.
   */
  private isDouble = false;
  /**
   * The special finds by cell as they were drawn last, to be compared with those of the manager.
   */
  private pos2SpecialId: ReadonlyMap<number, number> = new Map();

  private get mgr(): WeekendMonopolyMgr {
    return WeekendMonopolyMgr.ins();
  }
  protected override initCommon(): void {
    if (this.headImg) this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(RoleMgr.ins().getProfession());
    this.showFace(1);
    this.showOrHideSelDiceGrp(false);
    this.refreshToggles();
    this.bindTap(this.throwBtn, () => this.isCanHandle() && this.throw());
    this.bindTap(this.jumpBtn, () => this.onJumpClick());
    this.bindTap(this.diceGrp, () => this.isCanHandle() && this.showOrHideSelDiceGrp(true));
    this.bindTap(this.closeSelImg, () => this.showOrHideSelDiceGrp(false));
    // The pictures count from 0 and the faces from 1, so the first picture asks for a 1.
    this.diceImgList.forEach((face, i) => this.bindTap(face, () => this.onFaceClick(i + 1)));
    this.bindTap(this.skipAniGrp, () => this.toggleSkip());
    this.bindTap(this.autoThrowGrp, () => this.toggleAuto());
    this.bindPanel(this.loopAwardImg, Panel_WMMonopolyCircleRewardUI);
    this.bindLink(this.viewRankLab, () => SN.DLM(LocalMsg_WEEKENDMONOPOLY_SelTab, Tab_Rank));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_WEEKENDMONOPOLY_onInfosNty, () => this.playback.redraw());
    // An item count matters to the jump button but not to the board, so the board isn't drawn
    // again.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshBtn());
  }
  protected override regDots(): void {
    this.regDot(Badge.WeekendMonopolyLoops, this.loopAwardImg);
  }
  protected override refresh(): void {
    this.playback.redraw();
  }

  /**
   * The order matters. refreshItems makes all icons visible and refreshPos then hides those behind
   * the piece. dropSpecials must compare with the old finds before refreshSpecialItemAppear shows
   * the new ones and remembers them.
   */
  protected redraw(): void {
    this.refreshItems();
    this.refreshPos();
    this.refreshStep();
    this.dropSpecials();
    this.refreshSpecialItemAppear();
    this.refreshBtn();
  }
  /** `appear`: the cells light up one after another. Icons that come or go end that first. */
  private refreshItems(appear = false): void {
    const items = this.mgr.getItems();
    this.itemImgList.forEach((icon, cell) => {
      // A cell without an item shows the gold icon.
      icon.source = BagCfg.ins().getItemIconUrl(items[cell]?.id ?? Item_Gold);
      icon.visible = true;
      // An icon in the middle of a fade keeps it, and just its picture is brought up to date.
      if (!appear && Tween.isTweening(icon)) return;
      Tween.removeTweens(icon);
      icon.alpha = appear ? 0 : 1;
      if (appear)
        stageTween(icon)
          .wait(cell * AppearItemGapT)
          .to({ alpha: 1 }, ItemFadeInT);
    });
  }
  /**
   * Without a cell the piece rests where the manager has it and starts to bob. With one, it is put
   * down there in the course of a walk, and the bobbing is left out.
   */
  private refreshPos(cell?: number, moving = false): void {
    const at = cell ?? this.mgr.getPos();
    const rests = cell === undefined && !moving;
    if (rests) Tween.removeTweens(this.headGrp);
    withProps(this.headGrp, this.spotOf(at));
    this.pos = at;
    // With the piece on cell 5, the icons of cells 1 to 5 are gone and those from 6 on remain. The
    // start keeps its icon, and an icon that is still fading stays until its tween hides it.
    this.itemImgList.forEach((icon, i) => (icon.visible = i === 0 || i > at || Tween.isTweening(icon)));
    if (rests) playFloatUpOrDownEff(this.headGrp, BOB.dy, BOB.ms);
  }
  private refreshStep(total = this.mgr.getStep(), animate = false): void {
    const target = this.mgr.getNextStepNum(total);
    const wasDouble = this.isDouble;
    // At a target of 50, a total of 120 reads 20/50. A total of 50 or 100 reads 50/50 instead of
    // falling back to 0, while a total of 0 still reads 0/50.
    this.stepLab.text = `${total >= target && total % target === 0 ? target : total % target}/${target}`;
    this.step = total;
    this.isDouble = this.mgr.isInDoubleAward(total);
    this.doubleGrp.visible = this.isDouble;
    if (!this.isDouble) return;
    this.doubleStepLab.htmlText = fillWords(SN.GS('weekendmonopoly_double_left_step'), { STEP: this.mgr.getLeftDoubleStep(total) });
    // The fade belongs to the step on which doubling begins; later steps just change the number.
    if (!animate || wasDouble) return;
    Tween.removeTweens(this.doubleGrp);
    this.doubleGrp.alpha = 0;
    stageTween(this.doubleGrp).to({ alpha: 1 }, FadeOutT);
  }
  /** Removes the special finds that lie there no more. */
  private dropSpecials(): void {
    const specials = this.mgr.getPos2SpecialId();
    this.splGrpList.forEach((badge, cell) => {
      // Equal also covers a cell that had no find and has none now. A find that was replaced by
      // another is hidden too, so that the new one can pop up.
      if (specials.get(cell) === this.pos2SpecialId.get(cell)) return;
      Tween.removeTweens(badge);
      withProps(badge, { visible: false, alpha: 1 });
    });
  }
  private refreshSpecialItemAppear(): void {
    const specials = this.mgr.getPos2SpecialId();
    const badges = this.splGrpList;
    const icons = this.splImgList;
    for (const [cell, id] of specials) {
      const badge = badges[cell];
      // A badge that is visible was drawn before and must not pop up again. Cells outside the
      // board's list are passed over.
      if (!badge || badge.visible) continue;
      withProps(badge, { visible: true, alpha: 1, scaleX: 0, scaleY: 0 });
      stageTween(badge).to({ scaleX: 1, scaleY: 1 }, ItemFadeInT, backOut);
      icons[cell]!.source = BagCfg.ins().getItemIconUrl(WeekendMonopolyCfg.ins().getSpecialItemId(id));
    }
    // A copy, so that changes the manager makes to its own map don't reach the record of what was
    // drawn.
    this.pos2SpecialId = new Map(specials);
  }
  private refreshBtn(): void {
    const cfg = WeekendMonopolyCfg.ins();
    const free = this.mgr.getFreeTimes();
    const jumpItem = cfg.getJumpCostItemId();
    // Jump items are used before gold, so the price in gold appears once none are left.
    const jumps = this.countJumps();
    this.jumpCostImg.source = jumps > 0 ? BagCfg.ins().getItemIconUrl(jumpItem) : BagCfg.ins().getMoneyIconUrl(Item_Gold);
    this.jumpCostLab.text = jumps > 0 ? `x${jumps}` : String(cfg.getJumpCostGold() ?? '');
    tapMeans(this.jumpBtn, jumps > 0);
    tapMeans(this.throwBtn, free > 0);
    show(free > 0, this.freeLab);
    show(free <= 0, this.throwCostImg, this.throwCostLab);
    this.freeLab.text = fillWords(SN.GS('weekendmonopoly_free_throws'), { NUM: free });
    this.throwCostLab.text = String(cfg.getThrowCost() ?? '');
  }
  private refreshToggles(): void {
    show(this.isSkipAni, this.skipAniImg);
    show(this.isAutoThrow, this.autoThrowImg);
  }
  private countJumps(): number {
    return BagMgr.ins().getItemCountByItemId(WeekendMonopolyCfg.ins().getJumpCostItemId());
  }

  protected price(): { free: number; gold: number | undefined } {
    return { free: this.mgr.getFreeTimes(), gold: WeekendMonopolyCfg.ins().getThrowCost() };
  }
  protected override autoInterval(): number {
    return WeekendMonopolyCfg.ins().getAutoThrowInterval();
  }
  protected spotOf(cell: number): { x: number; y: number } {
    // A cell without a group falls back to the place of the start.
    const { x, y } = this.itemGrpList[cell] ?? this.itemGrpList[0];
    return { x, y: y + HeadGrpYGap };
  }
  /**
   * The start counts as the cell after the last one: were PosNum 24, going from 22 to 0 would be 2
   * steps. It reads pos, so it must be asked before arrive moves the piece.
   */
  protected hopTo(cell: number): number {
    return cell === 0 ? PosNum - this.pos : cell - this.pos;
  }
  protected arrive(cell: number, hop: number): void {
    // Comes first for two reasons: at the start the icons get new pictures right after, and
    // refreshStep raises step, so adding the hop later would count it twice.
    this.flyItem(cell, this.step + hop);
    this.refreshPos(cell, true);
    this.refreshOneItemDisappearOrAllRefresh(cell);
    this.refreshStep(this.step + hop, true);
  }
  /** Lets a find rise from its cell and vanish. */
  private flyItem(cell: number, step: number): void {
    const icon = this.itemImgList[cell];
    if (!icon) return;
    const { x, y } = this.spotOf(cell);
    // The find is a copy, because the icon itself stays in its cell to fade or to be filled again.
    const flying = withProps(new Image(), { source: icon.source, width: icon.width, height: icon.height, x: x + icon.x, y: y + icon.y });
    // Otherwise the picture could catch taps meant for the board below it.
    flying.touchEnabled = false;
    // Cell positions are relative to the parent of the groups, so the copy has to be placed in
    // that same parent.
    this.itemGrpList[0].parent?.addChild(flying);
    const scale = this.mgr.isInDoubleAward(step) ? DOUBLED : 1;
    stageTween(flying)
      .to({ y: flying.y - FLIES_UP, alpha: 0, scaleX: scale, scaleY: scale }, ItemFadeInT * 2)
      .call(() => flying.removeSelf());
  }
  private refreshOneItemDisappearOrAllRefresh(cell: number): void {
    // Reaching the start opens a new round, so all cells fill again instead of one emptying.
    if (cell === 0) this.refreshItems(true);
    else fadeAway(this.itemImgList[cell]);
    const badge = this.splGrpList[cell];
    if (!badge?.visible) return;
    fadeAway(badge);
    const isSame = this.mgr.getPos2SpecialId().get(cell) === this.pos2SpecialId.get(cell); // else the server has put another one there
    // Tells the manager that the find is taken, so that the next redraw doesn't bring it back. A
    // different find on the cell is left for that redraw to show.
    if (isSame) this.mgr.setSpecialIdDisappear(cell);
  }

  private showOrHideSelDiceGrp(shown: boolean): void {
    this.selDiceGrp.visible = shown;
  }
  private onFaceClick(point: number): void {
    // The faces close even when the item is missing or the throw can't be made.
    this.showOrHideSelDiceGrp(false);
    if (BagMgr.ins().getItemCountByItemId(WeekendMonopolyCfg.ins().getSelDicePointItemId()) < 1) return SN.AMTK('item_not_enough');
    // Asked again, since a move may have begun while the faces were open.
    if (this.isCanHandle()) this.sendThrow(point);
  }
  private onJumpClick(): void {
    if (!this.isCanHandle()) return;
    // An item is spent if there is one. Otherwise payGold handles the price, and the jump waits in
    // its callback.
    if (this.countJumps() > 0) this.jump(PaidBy_Item);
    else payGold(WeekendMonopolyCfg.ins().getJumpCostGold(), () => this.jump(PaidBy_Gold));
  }
  private toggleSkip(): void {
    this.isSkipAni = !this.isSkipAni;
    this.refreshToggles();
  }
  private toggleAuto(): void {
    // Switching off needs no check, so the player can stop the automatic throws in the middle of a
    // walk.
    if (this.isAutoThrow) return this.setAutoThrow(false);
    if (!this.isCanHandle()) return;
    const confirmFunc = (): void => {
      // The board may have become busy while the question was open, so the check is repeated on
      // the answer.
      if (!this.isCanHandle()) return;
      this.setAutoThrow(true);
      this.throw();
    };
    const ask = (): string => fillWords(SN.GS('weekendmonopoly_auto_confirm'), { NUM: this.price().gold ?? 0 });
    // The text is built when asked for, so it names the price of that moment. A page that is no
    // longer shown gives undefined, hence no question.
    askWhile(this, () => (this.shown ? { msg: ask(), confirmFunc } : undefined));
  }
  /**
   * Overridden so that the tick follows the switch wherever it is set, also from within the base
   * class.
   */
  protected override setAutoThrow(on: boolean): void {
    super.setAutoThrow(on);
    this.refreshToggles();
  }

  protected sendThrow(point: number): void {
    this.move(
      Net.NetMsg_WEEKENDMONOPOLY_Trow,
      { point },
      {
        atOnce: point > 0,
        // The path is worked out on the reply and starts from pos, the cell where the piece is
        // drawn.
        move: ({ point: face, site, event }) => {
          this.tellEvent(event);
          return { face, path: this.pathTo(site) };
        },
        gains: ({ itemList }) => onRewardList2Notify(itemList),
      },
    );
  }
  private tellEvent(event: number): void {
    const { itemId, itemCount, desc } = WeekendMonopolyCfg.ins().getRandEvent(event);
    // An event without an item or with a count of 0 passes in silence.
    if (itemId && itemCount) SN.AMT(desc);
  }
  /** Jumps to the start, over all the cells that are left of the round. */
  private jump(costType: number): void {
    this.move(
      Net.NetMsg_WEEKENDMONOPOLY_Jump,
      { costType },
      { atOnce: true, move: ({ site }) => ({ path: this.pathTo(site) }), gains: ({ itemList }) => onRewardList2Notify(itemList) },
    );
  }
  /** Cell by cell; behind the last one comes the start. Who flies there from the start itself goes all the way round. */
  private pathTo(site: number): number[] {
    // Were PosNum 24, a piece on 22 bound for 1 would pass 23, 0 and 1. Adding PosNum keeps the
    // remainder from going negative. A remainder of 0 means that the piece already stands on the
    // goal, and it becomes a full round of 24 cells.
    const cells = (site - this.pos + PosNum) % PosNum || PosNum;
    return Array.from({ length: cells }, (_, i) => (this.pos + i + 1) % PosNum);
  }
}

function fadeAway(node: SceneNode | undefined): void {
  if (!node) return;
  Tween.removeTweens(node);
  // refreshPos may just have hidden the icon, so it is shown again in full before it fades.
  withProps(node, { visible: true, alpha: 1 });
  stageTween(node)
    .to({ alpha: 0 }, ItemFadeInT)
    .call(() => withProps(node, { visible: false, alpha: 1 }));
}

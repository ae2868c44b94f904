/*
 * Shows one tree of talents on the page in use and lets the player switch trees, open or change
 * pages, and reset a tree. Two fields steer it: page, which follows FlyMgr at each refresh, and
 * type, which changes only when a tree button is tapped. Points, buttons and cells are all drawn
 * from this pair. Actions that cost something or undo something ask first, then send a request
 * whose reply calls refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { askWhile, confirm, type Question } from '../../../common/tip/confirm';
import * as Net from '../../../ids/netMessages';
import { Panel_FlyTalentDetailUI } from '../../../ids/panels';
import type { Button, Label, Parts } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { payGold, type Sale, sellWhile } from '../../../shop/pay';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';
import type { TalentCell, TalentLineCell, TalentPageCell } from './talentCells';
import { Type_Count } from './talents';

const typeName = (type: number): string => SN.GS(`flyup_talent_typename${type}`);

/** Three pages of talents, one of them in use; each has three trees on which its points are spent. */
export class SubFlyTalentUI extends PanelUILayer {
  readonly pskinName = 'subFlyTalentUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_FLY_TalentUp, Net.NetMsg_FLY_FeishengLvUp, Net.NetMsg_FLY_onFeishengInfoNty];
  declare pageCompList: Parts<TalentPageCell, 3>;
  declare type1Btn: Button;
  declare type2Btn: Button;
  declare type3Btn: Button;
  declare skillCompList: Parts<TalentCell, 15>;
  declare lineCompList: Parts<TalentLineCell, 10>;
  /** Points spent on the shown tree, in two places. */
  declare useLabel: Label;
  declare useLabel2: Label;
  declare remainLabel: Label;
  declare resetBtn: Button;
  declare freeResetBtn: Button;
  declare srcLabel: Label;
  private page = FlyMgr.ins().getCurTalentPage();
  /**
   * Has to stand after page, since field initialisers run in order and this one reads it.
   */
  private type = firstType(this.page);

  private get typeBtns(): Button[] {
    return [this.type1Btn, this.type2Btn, this.type3Btn];
  }
  private get spent(): number {
    return FlyMgr.ins().getTalentUseCount(this.page, this.type);
  }

  protected override initCommon(): void {
    // Lists count from 0, but types, pages and slots count from 1, hence i + 1 here and in the
    // lines below.
    this.typeBtns.forEach((button, i) => this.bindTap(button, () => this.showType(i + 1)));
    this.pageCompList.forEach((cell, i) => this.bindTap(cell, () => this.onPageTab(i + 1)));
    this.skillCompList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.openTalent(i + 1)));
    this.bindTap(this.resetBtn, () => sellWhile(this, () => this.paidReset()));
    this.bindTap(this.freeResetBtn, () => askWhile(this, () => this.freeReset()));
    this.bindLink(this.srcLabel, () => SN.AMTK('flyup_talent_src_tip'));
  }
  protected override refresh(): void {
    // Picks up a page switch confirmed by the server. The type is left alone, so the player stays
    // on the chosen tree.
    this.page = FlyMgr.ins().getCurTalentPage();
    this.refreshDetail();
    this.refreshTypeBtns();
    this.pageCompList.forEach((cell, i) => cell.refresh(i + 1));
    this.refreshTree();
  }
  private refreshDetail(): void {
    for (const label of [this.useLabel, this.useLabel2]) label.text = String(this.spent);
    this.remainLabel.text = String(FlyMgr.ins().getTalentRemainCount(this.page));
    // Just one of the two reset buttons shows: the free one as long as no reset has been made, the
    // paid one afterwards.
    const free = FlyMgr.ins().getResetCount() === 0;
    show(free, this.freeResetBtn);
    show(!free, this.resetBtn);
  }
  private refreshTypeBtns(): void {
    this.typeBtns.forEach((button, i) => {
      button.label = `${typeName(i + 1)}(${FlyMgr.ins().getTalentUseCount(this.page, i + 1)})`;
      // The button of the shown tree is disabled, which marks it and keeps it from being tapped
      // again.
      button.enabled = i + 1 !== this.type;
    });
  }
  private refreshTree(): void {
    const cfg = FlyCfg.ins();
    const lines = this.lineCompList;
    // All lines are hidden first because the loop only ever shows them; lines of the tree shown
    // before would otherwise stay.
    show(false, ...lines);
    this.skillCompList.forEach((cell, i) => {
      const talentId = cfg.getFlyTalentId(this.type, i + 1);
      show(!!talentId, cell);
      // A slot without a talent in this tree ends here, with its cell hidden and no line drawn.
      if (!talentId) return;
      cell.refresh(this.page, talentId);
      // Line numbers count from 1: number 3 is lines[2]. A number of 0 gives lines[-1], which is
      // undefined, and the optional call below then does nothing.
      const line = lines[cfg.getFlySkillLine(talentId) - 1];
      show(true, line);
      line?.refresh(this.page, talentId);
    });
  }

  private showType(type: number): void {
    this.type = type;
    this.refresh();
  }
  private openTalent(slot: number): void {
    openPanel(Panel_FlyTalentDetailUI, { talentPage: this.page, talentId: FlyCfg.ins().getFlyTalentId(this.type, slot) });
  }

  private onPageTab(page: number): void {
    const mgr = FlyMgr.ins();
    // Three cases: a closed page leads to the question about opening it, an open page that is not
    // in use to a question about switching, and the page in use to nothing.
    if (!mgr.getActivePages().includes(page)) askWhile(this, () => this.opening(page));
    else if (page !== mgr.getCurTalentPage()) {
      const change = (): void => this.requestOnce(Net.NetMsg_FLY_TalentPageSwitch, { page }, () => this.refresh());
      confirm({ msg: fillWords(SN.GS('flyup_talent_change_tip'), { NAME: page }), confirmFunc: change });
    }
  }
  private opening(page: number): Question | void {
    // Gives no question once the page is open, as there is nothing left to buy.
    if (FlyMgr.ins().getActivePages().includes(page)) return;
    const gold = FlyCfg.ins().getPageOpenCost(page);
    const vip = FlyCfg.ins().getPageOpenVip(page);
    const open = (): void => this.requestOnce(Net.NetMsg_FLY_TalentPageOpen, { page }, () => this.refresh());
    const confirmFunc = (): void => {
      // The rank is checked on confirming, before any payment starts, so the player can read the
      // terms of the page without meeting them.
      if (RoleMgr.ins().getVip() < vip) SN.AMTK('role_vip_not_enough');
      else payGold(gold, open);
    };
    return { msg: fillWords(SN.GS(`flyup_talent_open_tip${page}`), { NAME: page, GOLD: gold ?? '', PARAM: vip }), confirmFunc };
  }

  private paidReset(): Sale {
    const price = GlobalUtil.ins().getPrice('fly_talent_reset_cost');
    const words = { GOLD: price ?? '', NAME: typeName(this.type), COUNT: this.spent };
    // The request is passed along as send and not made here, so asking and paying come before it.
    // An unknown price leaves a blank in the words.
    return { ask: fillWords(SN.GS('flyup_talent_reset_tip'), words), price, send: () => this.reset() };
  }
  /** The question before a reset that is free: only the first one is. */
  private freeReset(): Question | void {
    // Once a reset has been made there is no free one to offer, even if the button was tapped
    // while it still showed.
    if (FlyMgr.ins().getResetCount()) return;
    if (!this.spent) return SN.AMTK('flyup_talent_not_learn');
    return { msg: SN.GS('flyup_talent_free_reset_tip'), confirmFunc: () => this.reset() };
  }
  private reset(): void {
    // The paid way has not checked the points before this; for the free way it is a second check,
    // made after the question was answered.
    if (!this.spent) return SN.AMTK('flyup_talent_not_learn');
    this.requestOnce(
      Net.NetMsg_FLY_TalentReset,
      { page: this.page, type: this.type },
      () => {
        SN.AMTK('flyup_talent_has_reset');
        this.refresh();
      },
      'reset',
    );
  }
}

/** The type of talents with the most points; a later one must be ahead by more than its place. */
function firstType(page: number): number {
  let best = 1;
  let most = -Infinity;
  for (let type = 1; type <= Type_Count; type++) {
    // Taking off the type favours earlier trees: points of 5, 6 and 6 become 4, 4 and 3, and type
    // 1 wins because a tie does not replace it. With 5, 6 and 9 the results are 4, 4 and 6, so
    // type 3 wins. With no points at all it is type 1.
    const points = FlyMgr.ins().getTalentUseCount(page, type) - type;
    if (points > most) {
      best = type;
      most = points;
    }
  }
  return best;
}

/*
 * Ties the five tabs of the faxiang panel together: level, star, stage, books and battle.
 * createTabs describes each tab with its button, guard, badge and refresh, and the base classes
 * work from that list; star and stage are drawn by FaxiangLineTabs, the battle tab is a page of
 * its own, and the book tab is handled here. The chosen faxiang, auxIdSel, is shared by all of
 * them. The chosen book, selBookId, comes in through a local message, is shown by
 * refreshUpskillGrp, and is cleared when another faxiang is selected or the book has been learnt.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { attrLine } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import type { Bill } from '../../../common/growth/payment';
import { BagCfg } from '../../../common/item/BagCfg';
import { draw, show, write } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Atk, AttrType_Crit, AttrType_CritAdd, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { LocalMsg_FAXIANG_SelSkillBook } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Aux2SkillTip2UI } from '../Aux2SkillTip2UI';
import { Aux2Util } from '../Aux2Util';
import type { CompanionTab } from '../CompanionPanel';
import * as Kind from './FaxiangItem_IR';
import { FaxiangLineTabs } from './FaxiangLineTabs';
import * as Tab from './FaxiangUtil';
import { FaxiangUtil } from './FaxiangUtil';
import { levelLine } from './lines';
import { SubFaxiangBattleUI } from './SubFaxiangBattleUI';

/** The forms of a role: their level, star and stage, the books that they learn, and the slots from which they help in fights. */
export class FaxiangUI extends FaxiangLineTabs {
  readonly pskinName = 'faxiangUISkin';
  declare tabGrp: Group;
  declare faxiangTabBtn: Button;
  declare starTabBtn: Button;
  declare stageTabBtn: Button;
  declare bookTabBtn: Button;
  declare battleTabBtn: Button;
  /** The mark of the slot in which the chosen faxiang stands. */
  declare slotImg: Image;
  declare attrLabel: Label;
  declare totalAttrLabel: Label;
  declare pillBtn: Button;
  declare detailBtn: Button;
  declare actSkillComp: ItemCell;
  declare faxiangSkillCompList: Parts<ItemCell, 6>;
  declare upskillGrp: Group;
  declare bookFcComp: FcCell;
  declare bookLvLabel: Label;
  declare upskillCompList: Parts<ItemCell, 6>;
  declare selBookComp: ItemCell;
  declare selBookLabel: Label;
  declare studyBtn: Button;

  protected readonly levels = levelLine;
  protected override readonly levelType = FaxiangUtil.tabType2UpType(Tab.Tab_Faxiang)!;
  protected readonly cell = { ir: Kind.FaxiangItem_IR, irsn: 'faxiang_item01' };
  /** The book to be learnt; 0 for none. */
  private selBookId = 0;

  protected override get levelTakesGold(): boolean {
    return true;
  }
  protected createTabs(): readonly CompanionTab[] {
    const { cfg, mgr } = this;
    // Keeps an inactive faxiang off the star and stage tabs: it gives the reason as a tip and
    // returns false. The other tabs have no such guard.
    const guard = (): boolean => {
      if (!this.isActive) SN.AMTK('faxiang_not_active');
      return this.isActive;
    };
    return [
      { id: Tab.Tab_Faxiang, button: this.faxiangTabBtn, dot: Badge.FaxiangUpgrade, kind: Kind.Faxiang_Level, descKey: 'faxiang_upgrade_desc' },
      {
        id: Tab.Tab_FaxiangStar,
        button: this.starTabBtn,
        guard,
        kind: Kind.Faxiang_Star,
        descKey: 'faxiang_upstar_desc',
        grp: this.upstarGrp,
        noStrip: true,
        refresh: () => this.refreshUpstarGrp(),
        // The items are given as functions, as they depend on the faxiang chosen at the time of
        // the call.
        items: () => [cfg.getActItemId(this.auxIdSel)],
      },
      {
        id: Tab.Tab_FaxiangStage,
        button: this.stageTabBtn,
        guard,
        kind: Kind.Faxiang_Stage,
        descKey: 'faxiang_upstage_desc',
        grp: this.upstageGrp,
        noStrip: true,
        refresh: () => this.refreshUpstageGrp(),
        items: () => [mgr.getUpstageItemId(), mgr.getUpstageBreakItemId()],
      },
      {
        id: Tab.Tab_FaxiangBook,
        button: this.bookTabBtn,
        dot: Badge.FaxiangUpskill,
        kind: Kind.Faxiang_Book,
        descKey: 'faxiang_upskill_desc',
        grp: this.upskillGrp,
        refresh: () => this.refreshUpskillGrp(),
        items: () => mgr.getAllBookItems().map(({ itemId }) => itemId),
      },
      {
        id: Tab.Tab_FaxiangBattle,
        button: this.battleTabBtn,
        dot: Badge.FaxiangBattle,
        kind: Kind.Faxiang_Level,
        descKey: 'faxiang_battle_desc',
        // A factory, so the page is not built together with the tab list.
        page: () => new SubFaxiangBattleUI(),
      },
    ].map((tab) => ({ ...tab, title: FaxiangUtil.tabType2TitleUrlStr(tab.id) }));
  }

  protected override initCommon(): void {
    this.initLineTabs();
    this.bindPanel(this.pillBtn, Panel.Panel_Aux2PillUI, { auxType: this.auxType });
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_FaxiangDetailUI, { typeId: this.auxIdSel }));
    this.bindTap(this.actSkillComp, () => this.openActSkillTip());
    // The position is captured for each cell, and the book in it is looked up when it is tapped,
    // because the books change while the cells stay.
    this.faxiangSkillCompList.forEach((place, i) => this.bindTap(place, () => this.openBookTip(i)));
    this.bindTap(this.selBookComp, () => openPanel(Panel.Panel_FaxiangSkillSelUI, { typeId: this.auxIdSel }));
    this.bindTap(this.studyBtn, () => this.study());
    for (const part of [this.starTabBtn, this.selBookComp]) this.addDotImg(part);
    this.addDotImg(this.stageTabBtn, -10, 20);
    // Runs last, so that the step buttons are bound and the dot images are in place before the
    // base class starts its own work.
    super.initCommon();
  }
  /** The two tabs that fill the screen lead back to the first one. */
  protected override bindFrame(frame: BgComp | undefined): void {
    // Closing from the star or stage tab goes back to the level tab; from the others it closes the
    // panel. The tab is examined when the close is asked for, not when the frame is bound.
    super.bindFrame(frame, () => (this.tab.noStrip ? this.selTab(Tab.Tab_Faxiang) : this.close()));
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Slot, book and treasure messages all end in the same changed() call, since each may alter
    // what the tabs show.
    for (const id of [Net.NetMsg_AUX2_onFaxiangZhanweiInfoNty, Net.NetMsg_AUX2_onFaxiangBookNty, Net.NetMsg_FAXIANGTREASURE_onXunbaoNty])
      this.addNetMsgHdlr(id, () => this.changed());
  }
  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    this.addLocalMsgListener(LocalMsg_FAXIANG_SelSkillBook, ({ bookId }) => this.selBook(bookId));
  }
  protected isMemberLit(typeId: number): boolean {
    // Follows the open tab: the same faxiang can be lit on the book tab and dark on the level tab.
    return DotUtil.isFaxiangDotActive(typeId, this.tab.kind);
  }
  protected override levelCost(): Bill {
    const [[itemId, need]] = levelLine.price(this.auxIdSel);
    return { itemId, need, buy: 'gold' };
  }
  protected override select(typeId: number): void {
    // Cleared before the base class selects, so that a redraw set off by it can't show the book
    // picked for the previous faxiang.
    this.selBookId = 0;
    super.select(typeId);
  }

  protected override refresh(): void {
    super.refresh();
    // The tab strip gives way when a full-screen tab is open and the faxiang is active. For an
    // inactive one it stays, so there is a way to the other tabs.
    show(!(this.tab.noStrip && this.isActive), this.tabGrp);
    this.refreshOwnDots();
  }
  protected override onDotsChanged(): void {
    super.onDotsChanged();
    // These dots depend on the chosen faxiang, so they are renewed here as well as in refresh.
    this.refreshOwnDots();
  }
  /** The badges of what can be done with the chosen faxiang. */
  private refreshOwnDots(): void {
    const parts = [
      [this.starTabBtn, Kind.Faxiang_Star],
      [this.stageTabBtn, Kind.Faxiang_Stage],
      [this.selBookComp, Kind.Faxiang_Book],
    ] as const;
    // The study dot sits on the book cell and not on a tab, as the book tab has a badge of its own
    // in createTabs.
    for (const [part, kind] of parts) this.switchDotImg(part, DotUtil.isFaxiangDotActive(this.auxIdSel, kind));
  }
  protected override refreshDetailGrp(): void {
    super.refreshDetailGrp();
    const { auxIdSel: id, mgr, cfg } = this;
    UIUtil.setFcComp(this.fcComp, mgr.getFaxiangFc(id));
    this.slotImg.source = FaxiangUtil.battleIdx2ImgUrl(mgr.getBattlePos(id));
    this.attrLabel.htmlText = this.attrs.map((attr) => attrLine(attr, { sep: '+' })).join('\n');
    this.totalAttrLabel.text = `+${cfg.getUpgradeTotalAttr(id, mgr.getLv(id))}%`;
    const skillId = cfg.getActSkillId(id);
    draw(this.actSkillComp, { icon: cfg.getActSkillIconUrl(skillId), frame: Aux2Util.getFaxiangActiveBg(cfg.getQuality(id)), base: '' });
    // A faxiang without a skill level yet is shown at Lv.1 instead of Lv.0; openActSkillTip
    // applies the same minimum, so the cell and its tip agree.
    write(this.actSkillComp.lvLabel, `Lv.${Math.max(mgr.getActSkillLv(id), 1)}`);
    const places = this.faxiangSkillCompList;
    // Places are matched by position, and a place with book id 0 is drawn as an empty frame
    // without an icon.
    mgr.getFaxiangBookInfo(id).forEach(({ ck: bookId }, i) => {
      const frame = bookId ? Aux2Util.getFaxiangActiveBg(cfg.getBookQuality(bookId)) : '67weikaiqijineng';
      draw(places[i], { icon: bookId ? cfg.getBookIconUrl(bookId) : '', frame, base: '' });
    });
  }
  /** The bare faxiang, raised by its stage. */
  private get attrs(): AttrPair[] {
    const { auxIdSel: id, mgr, cfg, isActive } = this;
    // An active faxiang gets the stage percentage, rounded down: a base of 250 at 15% gives 287.5
    // and shows 287. An inactive one shows its plain base value.
    const raised = (value: number): number => (isActive ? Math.floor(value * (1 + mgr.getUpstageTotalUpAttr(id) / 100)) : value);
    return [
      [AttrType_Hp, raised(cfg.getBaseHp(id))],
      [AttrType_Atk, raised(cfg.getBaseAtk(id))],
      [AttrType_Defense, raised(cfg.getBaseDef(id))],
      [AttrType_Crit, isActive ? mgr.getUpCrit(id) : cfg.getBaseCrit(id)],
      [AttrType_CritAdd, isActive ? mgr.getUpCritAdd(id) : cfg.getBaseCritAdd(id)],
    ];
  }
  private openActSkillTip(): void {
    const { auxIdSel: id, mgr, cfg } = this;
    openPanel(Panel.Panel_Aux2SkillTip2UI, Aux2SkillTip2UI.genTipData(this.auxType, cfg.getActSkillId(id), Math.max(mgr.getActSkillLv(id), 1), id));
  }
  private openBookTip(place: number): void {
    // Relies on the book info having an entry for each place that can be tapped; an empty place is
    // an entry with ck 0 and gets a tip instead of a panel.
    const { ck: bookId, cv: bookLv } = this.mgr.getFaxiangBookInfo(this.auxIdSel)[place];
    if (!bookId) return SN.AMTK('faxiang_not_upskill_tip');
    openPanel(Panel.Panel_FaxiangSkillTipUI, { bookId, bookLv, typeId: this.auxIdSel });
  }

  private refreshUpskillGrp(): void {
    const { auxIdSel: id, mgr } = this;
    UIUtil.setFcComp(this.bookFcComp, mgr.getFaxiangFc(id));
    this.bookLvLabel.text = String(mgr.getLv(id));
    const places = this.upskillCompList;
    mgr.getFaxiangBookInfo(id).forEach(({ ck, cv }, i) => this.drawBook(places[i], ck, cv));
    // Level 0 leaves the level text empty, since a book from the bag has no level with this
    // faxiang yet.
    this.drawBook(this.selBookComp, this.selBookId, 0);
    // Has to follow drawBook, which draws an empty cell for id 0; this then puts the plus sign on
    // it as an invitation to pick a book.
    if (!this.selBookId) draw(this.selBookComp, { icon: 'plus', base: '65baidi' });
    this.selBookLabel.text = this.selBookId ? this.cfg.getBookName(this.selBookId) : '';
  }
  private drawBook(cell: ItemCell, bookId: number, lv: number): void {
    const { cfg } = this;
    write(cell.lvLabel, lv ? lv + SN.GS('ji') : '');
    if (!bookId) return draw(cell, { icon: '', frame: '65baikuang', base: '65daojukuangdi' });
    const quality = cfg.getBookQuality(bookId);
    // The book id is also its item id in the bag, which is why the frame can come from BagCfg
    // while the icon comes from the faxiang config.
    draw(cell, { icon: cfg.getBookIconUrl(bookId), frame: BagCfg.ins().getItemQualityImg(bookId), base: UIUtil.getQualityBaseImg(quality) });
  }
  private selBook(bookId: number): void {
    this.selBookId = bookId;
    // A full refresh redraws the cell, its caption and the dots in one go.
    this.refresh();
  }
  /** Learns the chosen book, or raises it. */
  private study(): void {
    // Both ids are fixed before the request, so the callback compares against the book that was
    // sent and not against whatever is chosen by then.
    const { selBookId: bookId, auxIdSel: typeId } = this;
    const refusal = this.refusalOf(bookId);
    if (refusal) return SN.AMTK(refusal);
    // The selection is emptied only if it still holds the book that was sent. If the player picked
    // another one in the meantime, or switched faxiang, that newer state is left alone.
    this.requestOnce(Net.NetMsg_AUX2_FaxiangComprehend, { typeId, bookId }, () => this.selBookId === bookId && this.selBook(0));
  }
  /**
   * Returns the key of the tip that says why the book can't be learnt or raised, or undefined when
   * the request may go out.
   */
  private refusalOf(bookId: number): string | undefined {
    const { cfg, mgr } = this;
    if (!bookId) return 'faxiang_selnull_book_tip';
    // Empty places have ck 0 and would distort both the type comparison and the count below.
    const learnt = mgr.getFaxiangBookInfo(this.auxIdSel).filter(({ ck }) => ck > 0);
    for (const { ck, cv } of learnt) {
      // The same book again means raising it, which is possible up to the configured maximum
      // level.
      if (ck === bookId && cv >= GlobalUtil.ins().getValue('faxiang_upskill_max_lv')) return 'faxiang_upskill_maxlv_tip';
      // A different book of a type already learnt is refused, so a faxiang doesn't get two books
      // of one type.
      if (ck !== bookId && cfg.getBookType(ck) === cfg.getBookType(bookId)) return 'faxiang_has_study_same_skill_tip';
    }
    // A full set blocks new books but not raises: with every place taken, a book that is among the
    // learnt ones still passes, while any other gets the tip.
    const isFull = learnt.length >= FaxiangUtil.SKILL_COMP_COUNT && learnt.every(({ ck }) => ck !== bookId);
    return isFull ? 'faxiang_skill_max_tip' : undefined;
  }
}

/*
 * Runs the card album as three pages over one list: activating, raising stars and taking apart.
 * Page, category and album type decide which ids `cardIds` returns; `makeEntries` turns them into
 * rows, and `refreshTab` redraws the list with the group that belongs to the page. The selected
 * card is kept in `TujianMgr`, and the cells announce a new one by a local message. Taking apart
 * first plays a show and then sends the request; until the answer, category and album stay fixed
 * and the page is not redrawn.
 */
import { FuncCfg } from '../../../app/FuncCfg';
import { FuncMgr } from '../../../app/FuncMgr';
import { type Tab, TabHubUI } from '../../../app/TabHubUI';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { addParticleToGrp } from '../../../common/uiEffect';
import { attrName, toAttrValStr } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import { LocalMsg_TUJIAN_SelCard } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_TujianJibanUI, Panel_TujianRewardUI, Panel_TujianSuitTipUI } from '../../../ids/panels';
import { forThisLogin } from '../../../platform/single';
import { ArrayCollection, type Button, type Group, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { type AlbumCell, isAlbumLit } from './AlbumCell';
import { Tab_Album, Tab_Decompose, Tab_UpStar } from './tabs';
import { type CardEntry, TujianCardItem_IR } from './TujianCardItem_IR';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';
import { TujianTypeOrdinaryList, TujianTypeRareList, TujianUtil } from './TujianUtil';
import { DECOMPOSE_TICK, DECOMPOSE_UI_129_TICK } from './values';

/** Attributes that a suit may give, in the order in which the panel goes through them. */
export const TujianSuitAttrTypeList: readonly number[] = Array.from({ length: 18 }, (_, i) => i + 1);
const COLUMNS = { requestedColumnCount: 3, horizontalGap: 10, verticalGap: 10 };
/** What a card's place depends on, the weightiest first. */
const ORDER = { todo: 1e8, active: 1e7, quality: 1e6 };

/** The album of cards: activating them, raising their stars, taking spare copies apart. */
export class TujianCardUI extends TabHubUI {
  readonly pskinName = 'tujianCardUISkin';
  /**
   * Bag changes are among these, so a redraw can come in the middle of the decompose show;
   * `refresh` allows for that.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_TUJIAN_TuJianActive,
    Net.NetMsg_TUJIAN_TuJianUpgrade,
    Net.NetMsg_TUJIAN_onTuJianInfoNty,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare tujianBtn: Button;
  declare upStarBtn: Button;
  declare decomposeBtn: Button;
  declare rareGroup: Group;
  declare ordinaryBtn: Button;
  declare rareBtn: Button;
  declare typeItemList: Parts<AlbumCell, 5>;
  declare cardScroller: Scroller;
  declare noneLabel: Label;
  declare attrGrp: Group;
  declare upStarGrp: Group;
  declare decomposeGrp: Group;
  declare attrTitleLabel: Label;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare suitAttrTypeLabel1: Label;
  declare suitAttrValLabel1: Label;
  declare viewSuitAttrLabel: Label;
  declare jibanBtn: Button;
  declare tujianRewardLabel: Label;
  declare gainLabel: Label;
  declare oneKeyDecomposeBtn: Button;
  declare UI_129_Grp: Group;
  private readonly cards = new ArrayCollection<CardEntry>();
  /**
   * Always one of the two shared lists and never a copy, since the category is recognised by
   * identity.
   */
  private albums = TujianTypeOrdinaryList;
  private type = TujianTypeOrdinaryList[0];
  /** A request to decompose cards is not answered yet. */
  private decomposing = false;
  /** Seconds that are left of the show. */
  private decomposeTick = 0;

  protected override get firstTab(): number {
    return Tab_Album;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Album, button: this.tujianBtn },
      { id: Tab_UpStar, button: this.upStarBtn },
      { id: Tab_Decompose, button: this.decomposeBtn, guard: mayDecompose },
    ];
  }
  protected override initCommon(): void {
    const layout = new TileLayout(COLUMNS);
    this.bindList(this.cardScroller, { dp: this.cards, ir: TujianCardItem_IR, irsn: 'tujian_carditem01', layout });
    this.bindTap(this.ordinaryBtn, () => this.selCategory(TujianTypeOrdinaryList));
    this.bindTap(this.rareBtn, () => this.selCategory(TujianTypeRareList));
    // The album is looked up at the tap, not at binding, because the cells change their meaning
    // with the category.
    this.typeItemList.forEach((item, i) => this.bindTap(item, () => this.selTujianType(this.albums[i])));
    this.bindLink(this.viewSuitAttrLabel, () => this.openSuits());
    this.bindPanel(this.jibanBtn, Panel_TujianJibanUI);
    this.bindLink(this.tujianRewardLabel, () => openPanel(Panel_TujianRewardUI));
    this.bindTap(this.oneKeyDecomposeBtn, () => this.onOneKeyDecomposeBtnTab());
    super.initCommon();
    // Needs the current page to build the entries, so it follows the set-up of the tabs.
    this.selectFirst();
  }
  protected override regDots(): void {
    super.regDots();
    this.regDot(Badge.TujianJiban, this.jibanBtn);
    this.regDot(Badge.TujianReward, this.tujianRewardLabel);
    // These buttons have no badge of their own. They get a mark here, and `onDotsChanged` switches
    // it.
    for (const button of [this.ordinaryBtn, this.rareBtn, ...this.tabs.map((tab) => tab.button)]) this.addDotImg(button);
    this.onDotsChanged();
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_TUJIAN_SelCard, ({ selectId }) => this.selCard(selectId));
  }

  override selTab(tabType: number): void {
    super.selTab(tabType);
    this.refreshTab();
    this.scrollUp();
  }
  protected override refresh(): void {
    show(TujianUtil.tujianRareFuncOpen(), this.rareGroup);
    this.refreshTypeItems();
    // During the show the list must stay as it is: new entries would start at full brightness and
    // without the running effect. Another page may be redrawn, as its cells ignore the fading.
    if (!this.decomposing || this.tabType !== Tab_Decompose) this.refreshTab();
  }
  private refreshTab(): void {
    show(this.tabType === Tab_Album, this.attrGrp);
    show(this.tabType === Tab_UpStar, this.upStarGrp);
    show(this.tabType === Tab_Decompose, this.decomposeGrp);
    this.refreshCardList();
    if (this.tabType === Tab_Album) this.refreshAttrGrp();
    if (this.tabType === Tab_Decompose) this.refreshDecomposeGrp();
    this.onDotsChanged();
  }

  private selCategory(albums: readonly number[]): void {
    if (this.decomposing || albums === this.albums) return;
    // Opens the first album of the category that is unlocked. If there is none, the player is told
    // what the first one needs and nothing changes.
    const first = albums.find(isAlbumOpen);
    if (first === undefined) return this.tellClosed(albums[0]);
    this.albums = albums;
    // This call does the redraw, but only for a type other than the current one, so the two
    // categories must not share a type.
    this.selTujianType(first);
  }
  private selTujianType(type: number): void {
    if (this.decomposing || type === this.type) return;
    if (!isAlbumOpen(type)) return this.tellClosed(type);
    this.type = type;
    // The selection is set before the list is redrawn, so the new cells can show the frame at
    // once.
    this.selectFirst();
    this.refreshTypeItems();
    this.refreshTab();
    this.scrollUp();
  }
  private selectFirst(): void {
    // Takes the first entry in display order. An empty page leaves the former selection.
    const [first] = this.makeEntries();
    if (first) TujianMgr.ins().setSelectCardId(first.id);
  }
  private scrollUp(): void {
    if (this.cardScroller.viewport) this.cardScroller.viewport.scrollV = 0;
  }
  private tellClosed(type: number): void {
    const func = TujianUtil.tujianType2FuncId(type);
    const text = SN.GS('tujian_open_tip').replace('LV', String(FuncCfg.ins().getOpenLv(func)));
    SN.AMT(text.replace('DAY', String(FuncCfg.ins().getOpenDay(func))));
  }
  private refreshTypeItems(): void {
    this.typeItemList.forEach((item, i) => item.refreshTypeItem(this.albums[i], this.albums[i] === this.type));
    this.ordinaryBtn.enabled = this.albums !== TujianTypeOrdinaryList;
    this.rareBtn.enabled = this.albums !== TujianTypeRareList;
  }
  protected override onDotsChanged(): void {
    this.typeItemList.forEach((item, i) => item.refreshTypeItemDot(this.albums[i], this.tabType));
    this.refreshCategoryBtnsDot();
    const all = [...TujianTypeOrdinaryList, ...TujianTypeRareList];
    // A tab looks at the albums of both categories, while a category button looks only at its own
    // albums on the current page. So a lit tab leads on to a lit category and from there to an
    // album.
    for (const { id, button } of this.tabs) if (button) this.switchDotImg(button, isAnyLit(all, id));
  }
  private refreshCategoryBtnsDot(): void {
    this.switchDotImg(this.ordinaryBtn, isAnyLit(TujianTypeOrdinaryList, this.tabType));
    this.switchDotImg(this.rareBtn, isAnyLit(TujianTypeRareList, this.tabType));
  }

  /**
   * With `decompose` set, each new entry carries the flag that makes its cell play the effect
   * once.
   */
  private refreshCardList(decompose?: boolean): void {
    this.cards.source = this.makeEntries(decompose);
    show(!this.cards.length, this.noneLabel);
  }
  private makeEntries(tmpDecompose?: boolean): CardEntry[] {
    const { tabType } = this;
    // On the other pages -1 stands in, which matches no card, so no activation effect is played
    // there.
    const tmpActiveCardId = tabType === Tab_Album ? TujianMgr.ins().getTmpActiveCardId() : -1;
    const entries = this.cardIds().map((id) => ({ id, tabType, order: orderOf(id, tabType), tmpActiveCardId, tmpDecompose, alpha: 1 }));
    // The order is negated to put the highest number first. The decompose page keeps the manager's
    // own order.
    return tabType === Tab_Decompose ? entries : sortBy(entries, ({ order }) => -order);
  }
  private cardIds(): readonly number[] {
    // The album page lists inactive cards too; the star page has only active ones.
    if (this.tabType === Tab_Album) return TujianCfg.ins().getTujianIdsByType(this.type);
    return this.tabType === Tab_UpStar ? TujianMgr.ins().getActIdsByType(this.type) : TujianMgr.ins().getDecomposeIdsByType(this.type);
  }
  private selCard(cardId: number): void {
    // Read before it is overwritten: the former card has to be redrawn as well, or it would keep
    // its frame.
    const before = TujianMgr.ins().getSelectCardId();
    TujianMgr.ins().setSelectCardId(cardId);
    for (const entry of this.cards.source) if (entry.id === before || entry.id === cardId) this.cards.itemUpdated(entry);
  }

  private refreshAttrGrp(): void {
    const mgr = TujianMgr.ins();
    this.attrTitleLabel.text = TujianUtil.getAttrTitle(this.type);
    this.hpLabel.text = `+${mgr.getTotalHpByType(this.type)}`;
    this.atkLabel.text = `+${mgr.getTotalAtkByType(this.type)}`;
    this.defLabel.text = `+${mgr.getTotalDefenseByType(this.type)}`;
    this.refreshSuitLine();
  }
  /** One line for one attribute: the last that the suit gives, or the last of the first suit before there is any. */
  private refreshSuitLine(): void {
    const ahead = TujianCfg.ins().getSuitAttrList(TujianCfg.ins().get1stSuitIdByType(this.type)).at(-1);
    const attrs = TujianMgr.ins().getCurSuitAttrs(this.type);
    // With values for types 2 and 5, type 5 is shown. With none, the line falls back to the last
    // attribute of the first suit, at +0.
    const given = TujianSuitAttrTypeList.findLast((attrType) => attrs[attrType]);
    const attrType = given ?? ahead?.attrType;
    // Without a given attribute or one ahead, both labels are emptied so that no text of another
    // album remains.
    this.suitAttrTypeLabel1.text = attrType ? attrName(attrType) : '';
    this.suitAttrValLabel1.text = attrType ? `+${toAttrValStr(attrType, attrs[attrType] ?? 0)}` : '';
  }
  private openSuits(): void {
    openPanel(Panel_TujianSuitTipUI, { tujianType: this.type });
  }

  private refreshDecomposeGrp(): void {
    this.gainLabel.text = String(TujianMgr.ins().countFragments(this.cardIds()));
  }
  private onOneKeyDecomposeBtnTab(): void {
    // A copy, because the request goes out only after the show and must name the cards that were
    // on the page at the tap.
    const cardIds = [...this.cardIds()];
    if (this.decomposing || !cardIds.length) return;
    this.decomposing = true;
    this.decomposeTick = DECOMPOSE_TICK;
    this.refreshCardList(true);
    this.after(DECOMPOSE_UI_129_TICK * 1000, () => addParticleToGrp(this.UI_129_Grp, GROUP_FLARE, 0, 0, GROUP_FLARE).setScaleTime(1.2));
    // Used for success and failure alike. The flag is cleared first, since `refresh` would
    // otherwise skip the list.
    const over = (): void => {
      this.decomposing = false;
      this.refresh();
    };
    const ask = (): void => this.requestMsg(Net.NetMsg_TUJIAN_TuJianDecompose, { cardIds }, over, over);
    const fading = this.after(DECOMPOSE_TICK * 1000, ask);
    // If the panel closes during the show, the request is sent at once instead of being lost. Once
    // the timer has fired, `running` is false and nothing is sent twice.
    this.onClose(forThisLogin(() => fading.running && ask())); // the player has seen them go
  }
  /** The cards fade while they are taken apart. */
  override update(dt: number): void {
    super.update(dt);
    if (this.decomposeTick <= 0) return;
    // Stops at 0, so the last pass sets the cards fully transparent, and later frames return
    // early.
    this.decomposeTick = Math.max(this.decomposeTick - dt, 0);
    for (const entry of this.cards.source) {
      // The share of the show that is left: at half time the cards stand at 0.5.
      entry.alpha = this.decomposeTick / DECOMPOSE_TICK;
      this.cards.itemUpdated(entry);
    }
  }
}

/**
 * This and the helpers below are used only inside methods, which run after the module has loaded.
 * A static initialiser in the class could not read them yet.
 */
const GROUP_FLARE = 'UI-129-1';
const isAlbumOpen = (type: number): boolean => FuncMgr.ins().isFuncOpen(TujianUtil.tujianType2FuncId(type));
const isAnyLit = (types: readonly number[], tabType: number): boolean => types.some((type) => isAlbumLit(type, tabType, true));
/**
 * Guard of the decompose tab: it tells the player why the page stays shut before it refuses.
 */
function mayDecompose(): boolean {
  if (TujianMgr.ins().canDecompose()) return true;
  SN.AMTK('tujian_no_decompose');
  return false;
}
/** First what can be done now, then active cards, then the better ones. */
function orderOf(cardId: number, tabType: number): number {
  const mgr = TujianMgr.ins();
  // The decompose page also gets the star check here, without effect, as its entries are not
  // sorted.
  const todo = tabType === Tab_Album ? mgr.canTujianActive(cardId) : mgr.canTujianUpStar(cardId);
  // A card of quality 2 with id 102 that can be activated gets 101999898; an active one of quality
  // 5 with id 101 and nothing to do gets 14999899 and stands behind it. Among equals the lower id
  // comes first. The ranks stay apart while qualities are below 10 and ids below a million.
  return (todo ? ORDER.todo : 0) + (mgr.isTujianActive(cardId) ? ORDER.active : 0) + TujianCfg.ins().getQuality(cardId) * ORDER.quality - cardId;
}

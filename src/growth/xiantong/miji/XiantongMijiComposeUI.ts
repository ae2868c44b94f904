/*
 * Shows the books that can be made, the fragments of the selected one and the fights left for
 * winning more. Almost everything hangs on `mijiIdSel`: a pick in the strip goes through
 * `selMiji`, which stores the choice and redraws, and composing, quick fights and fragment taps
 * then work on that book. `MijiFightMgr` holds what must outlive the panel, namely the book list,
 * the counts, the way the player came and the place to return to after a battle. Pushes from the
 * server refill the strip before the rest is drawn.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { Log_MijiFight } from '../../../common/record/CommonRecord_IR';
import { toTimeHMS } from '../../../common/timeTexts';
import { confirm } from '../../../common/tip/confirm';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { LocalMsg_MIJIFIGHT_CntRecover } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Image, Label, Parts, Scroller } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { XiantongUtil } from '../XiantongUtil';
import { askQuickFight, buyChallenge, buyLimit, challengePrice, Privilege_QuickFight } from './challenges';
import { Dot_ComposeAny } from './dotKinds';
import type { MijiFragCell } from './MijiFragCell';
import { MijiFightCfg } from './MijiFightCfg';
import { MijiFightMgr } from './MijiFightMgr';
import { MijiFightUtil } from './MijiFightUtil';
import { isMijiLit, XiantongMijiComposeItem_IR } from './XiantongMijiComposeItem_IR';
import { XiantongMijiCfg } from './XiantongMijiCfg';
import { RECORD_DOTS } from './XiantongMijiFightMsgHdlr';

/** Seconds until the question about missing fragments confirms itself. */
const ASKS = 3;

/** Books are made of fragments here, and fragments are won from other players. */
export class XiantongMijiComposeUI extends PanelUILayer {
  readonly pskinName = 'xiantongMijiComposeUISkin';
  protected override readonly descKey = 'xiantong_mijifight_desc';
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange];
  protected override readonly redrawsOnLocal = [LocalMsg_MIJIFIGHT_CntRecover];
  declare bgComp?: BgComp;
  declare mijiScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare mijiImg: Image;
  declare mijiNameLabel: Label;
  declare mijiTypeLabel: Label;
  declare mijiFragCompList: Parts<MijiFragCell, 8>;
  /** Protected from plunder for so long. */
  declare avoidWarLabel: Label;
  declare avoidWarBtn: Button;
  declare recordBtn: Button;
  declare tujianBtn: Button;
  declare cntLabel: Label;
  declare recoverLabel: Label;
  declare buyLabel: Label;
  declare addBtn: Button;
  declare quickFightBtn: Button;
  declare composeBtn: Button;
  private mijiIdSel = 0;
  private strip!: IconStrip<{ id: number; sel: boolean }>;

  /**
   * Decides which record badge and which compose dot are used; the quick fight gets a dot only on
   * the way by the xiantong.
   */
  private get isFromArena(): boolean {
    return MijiFightMgr.ins().getIsFromArena();
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindPanel(this.avoidWarBtn, Panel.Panel_XiantongMijiAvoidWarUI);
    this.bindPanel(this.tujianBtn, Panel.Panel_XiantongMijiTujianUI);
    this.bindTap(this.recordBtn, () => this.openRecord());
    this.bindTap(this.composeBtn, () => this.compose());
    this.bindTap(this.quickFightBtn, () => askQuickFight(this.mijiIdSel));
    this.bindTap(this.addBtn, () => buyChallenge(this, () => this.buy()));
    this.bindTap(this.mijiImg, () => UIUtil.loadCommonItemTip(this.mijiIdSel), false);
    this.addDotImg(this.composeBtn);
    // The cell is asked for its fragment when it is tapped, because `refresh` puts other fragments
    // into the same cells for each book.
    for (const cell of this.mijiFragCompList) cell.iconImg.aett(() => this.openFrag(cell.itemId));
    this.initStrip();
  }
  private initStrip(): void {
    this.strip = new IconStrip(this, {
      scroller: this.mijiScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: XiantongMijiComposeItem_IR,
      irsn: 'xiantong_miji_item01',
      item: (id, sel) => ({ id, sel }),
      // The strip reports an id while `selMiji` takes a place, so the id is looked up in the order
      // shown at that moment.
      picked: (id) => this.selMiji(this.strip.ids.indexOf(id)),
      lit: isMijiLit,
    });
    // Must come before the selection, which looks its book up in the ids of the strip.
    this.refreshStrip();
    const mgr = MijiFightMgr.ins();
    // A fight started from the list of opponents sets the flag, so the player comes back to the
    // book he was fighting for; otherwise the first one is chosen.
    this.selMiji(mgr.getIsAfterBattle() ? mgr.getSelMijiIndex() : 0);
    this.strip.scrollTo(this.mijiIdSel);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_XIANTONGMIJIFIGHT_onChestFightInfoNty, () => {
      // The selection is kept by id, so a new order of the strip does not move it to another book.
      this.refreshStrip();
      this.refresh();
    });
  }
  protected override regDots(): void {
    this.regDot(this.isFromArena ? Badge.ArenaMijiRecord : Badge.XiantongMijiRecord, this.recordBtn);
    if (!this.isFromArena && VipUtil.hasPrivilege(Privilege_QuickFight)) this.regDot(Badge.XiantongMijiFight, this.quickFightBtn);
  }
  protected override onDotsChanged(): void {
    // The ids stay the same; showing them again makes the strip ask `isMijiLit` afresh for its
    // books.
    this.strip.show(this.strip.ids);
    this.refreshComposeDot();
  }
  private refreshComposeDot(): void {
    const kind = this.isFromArena ? Dot_ComposeAny.arena : Dot_ComposeAny.xiantong;
    this.switchDotImg(this.composeBtn, DotUtil.isXiantongMijiDotActive(this.mijiIdSel, kind));
  }

  /** The best books first, of one quality those of attributes. */
  private refreshStrip(): void {
    const cfg = XiantongMijiCfg.ins();
    // Quality outweighs type, and type outweighs id. A book with id 300, type 1 and quality 5 gets
    // 300 + 10,000 + 5,000,000 = 5,010,300. Ids that differ by less than 10,000 cannot upset the
    // order of the types.
    const order = (id: number): number => id + 10_000 * cfg.getMijiType(id) + 1_000_000 * cfg.getMijiQuality(id);
    this.strip.show(sortBy(MijiFightMgr.ins().getMijiIds(), (id) => -order(id)));
  }
  private selMiji(index: number): void {
    // A place that does not exist, such as the -1 of a failed search, falls back to the first
    // book, and an empty strip to 0.
    const mijiId = this.strip.ids[index] ?? this.strip.ids[0] ?? 0;
    // Choosing the same book again redraws nothing, so a caller whose data has changed must call
    // `refresh` itself.
    if (mijiId === this.mijiIdSel) return;
    this.mijiIdSel = this.strip.selected = mijiId;
    // The place is stored, not the id, so coming back after a battle relies on the strip having
    // the same order then.
    MijiFightMgr.ins().setSelMijiIndex(this.strip.ids.indexOf(mijiId));
    // Used up by the first selection; without this, later openings would also start at the
    // remembered place.
    MijiFightMgr.ins().setIsAfterBattle(false);
    this.refresh();
    this.refreshComposeDot();
  }

  protected override refresh(): void {
    tapMeans(this.composeBtn, this.mijiIdSel); // after each composing the first book is chosen
    const cfg = XiantongMijiCfg.ins();
    const frags = cfg.getMijiFragItems(this.mijiIdSel) ?? [];
    const places = MijiFightUtil.getMijiPosArray(frags.length);
    const canFight = MijiFightMgr.ins().getCurrentAvaiableCount() > 0;
    this.mijiFragCompList.forEach((cell, i) => {
      // Cells without a place are hidden. With places for 4 fragments, cells 0 to 3 are filled and
      // 4 to 7 disappear.
      show(!!places[i], cell);
      if (!places[i]) return;
      [cell.x, cell.y] = places[i];
      // Places and fragments share their index, so `getMijiPosArray` must not give more places
      // than the length it was asked for.
      cell.showFrag(frags[i]![0]!, frags[i]![1]!, canFight);
    });
    this.mijiImg.source = MijiFightCfg.ins().getMijiIconUrl(this.mijiIdSel);
    this.mijiNameLabel.text = cfg.getMijiName(this.mijiIdSel);
    this.mijiNameLabel.textColor = MijiFightUtil.getMijiQualityColor(cfg.getMijiQuality(this.mijiIdSel));
    this.mijiTypeLabel.text = SN.GS(XiantongUtil.getMijiTypeNameStr(cfg.getMijiType(this.mijiIdSel)));
    this.refreshCounts();
  }
  private refreshCounts(): void {
    const mgr = MijiFightMgr.ins();
    const max = GlobalUtil.ins().getValue('chest_fight_cnt_challenge');
    const recovers = mgr.getCurrentAvaiableCount() < max;
    this.cntLabel.text = `${mgr.getCurrentAvaiableCount()}/${max}`;
    this.buyLabel.text = `${mgr.getChallengeBuy()}/${buyLimit()}`;
    this.countdown(
      this.recoverLabel,
      () => (recovers ? mgr.getRecoveryTick() : 0),
      (left) => (left > 0 ? toTimeHMS(left) : SN.GS('xiantong_miji_fight_full')),
    );
    this.countdown(
      this.avoidWarLabel,
      () => mgr.getAvoidWarEndTime(),
      (left) => (left > 0 ? toTimeHMS(left) : SN.GS('xiantong_miji_fight_not_avoiding')),
    );
  }

  private openRecord(): void {
    // The closing lasts until the next log push, whose handler cancels it for both dots.
    for (const dot of RECORD_DOTS) this.closeDotForever(dot);
    this.refreshDots();
    openPanel(Panel.Panel_CommonRecordUI, { logType: Log_MijiFight });
  }
  /** A missing fragment leads to those who have it. */
  private openFrag(itemId: number): void {
    // What is missing is worked out at the tap, for the book selected then; a fragment that the
    // player has enough of only shows its tip.
    const isMissing = MijiFightUtil.missingFrags(this.mijiIdSel).some(([id]) => id === itemId);
    if (isMissing) openPanel(Panel.Panel_XiantongMijiFightUI, { itemId });
    else UIUtil.loadCommonItemTip(itemId);
  }
  private compose(): void {
    const missing = MijiFightUtil.missingFrags(this.mijiIdSel).map(([itemId]) => itemId);
    if (missing.length) {
      // Only one fragment can be fought for at a time, so the lowest id is taken: with 1203 and
      // 1201 missing, the panel opens for 1201.
      const confirmFunc = (): void => openPanel(Panel.Panel_XiantongMijiFightUI, { itemId: Math.min(...missing) });
      return confirm({ msg: SN.GS('xiantong_miji_fight_frag_not_enough'), confirmFunc, tick: ASKS });
    }
    // Reached only when no fragment is missing; a refusal here ends the matter before a request is
    // sent.
    if (!MijiFightUtil.checkMijiCanCompose(this.mijiIdSel)) return;
    this.requestOnce(Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightMerge, { chestId: this.mijiIdSel }, () => {
      this.refreshStrip();
      this.selMiji(0);
      // Not covered by `selMiji(0)`, which returns early if the first book was the selected one.
      // Its fragments have been spent, so they and the dot must be drawn again in that case too.
      this.refresh();
      this.refreshComposeDot();
    });
  }
  private buy(): void {
    // Read before the request, so that the success text names the price as it stood before this
    // purchase was counted.
    const price = String(challengePrice());
    this.requestOnce(Net.NetMsg_XIANTONGMIJIFIGHT_ChestFightBuy, undefined, () => {
      SN.AMT(SN.GS('xiantong_miji_fight_buy_cnt_success').replace('GOLD', price));
      this.refresh();
    });
  }
}

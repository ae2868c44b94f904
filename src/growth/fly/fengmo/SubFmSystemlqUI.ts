/*
 * Shows one chosen qishu as a page of points with its attributes and price, beside a list for
 * choosing another. The chosen id and the count of its lit points decide everything drawn. An
 * upgrade runs through the steps object: it asks bill for the price, which also refuses with a
 * hint, then calls send, and is told through replied whether the step worked. After a success the
 * panel is redrawn and the newly lit point flashes.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { flash } from '../../../common/growth/flash';
import { isCovered } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_FMSYSTEM_LqUp } from '../../../ids/netMessages';
import { Sound_BtnTap } from '../../../ids/sounds';
import {
  ArrayCollection,
  type Button,
  type CheckBox,
  type Group,
  type Image,
  type Label,
  type Parts,
  type Scroller,
} from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import { type AttrVal, toAttrPairs } from '../../aux2/attrVals';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemlqItem_IR, type QishuChoice } from './FmSystemlqItem_IR';
import { FmSystemMgr } from './FmSystemMgr';
import type { LingqiaoPointCell } from './LingqiaoPointCell';
import { lingqiaoLine, pointsToWaitFor } from './lines';
import { buyingRun, stepBill } from './payment';

const LIT = 'UI_jingmai-dianji';
const NAME_COLOUR = '6A3705';
const VALUE_COLOUR = '0B9F00';

/** Lingqiao: the points of each qishu are lit one by one, and no qishu may run far ahead. */
export class SubFmSystemlqUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemlqUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange, 'FmSystemNty'];
  declare linkImgList: Parts<Image, 6>;
  declare pointCompList: Parts<LingqiaoPointCell, 7>;
  declare curAttrLabelList: Parts<Label, 3>;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare limitTipLabel: Label;
  declare maxTipLabel: Label;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare upBtn: Button;
  declare autoBuyCheck: CheckBox;
  declare fcComp: FcCell;
  declare itemScroller: Scroller;
  private readonly upgradeItemId = FmSystemCfg.ins().getLingqiaoUpgradeItemId();
  /**
   * How many points make a page. The skin has seven places and six links, so a larger number would
   * leave points without a place.
   */
  private readonly perPage = FmSystemMgr.ins().getLingqiaoMapStarNum();
  private readonly qishus = new ArrayCollection<QishuChoice>();
  /**
   * The first qishu is chosen at the start; -1 stands for none when the config lists no qishu.
   */
  private mIdSel = FmSystemCfg.ins().getLingqiaoQishuIds()[0] ?? -1;
  /**
   * Needs upgradeItemId, so it must stay below that field: fields are set from top to bottom. The
   * callbacks read the chosen qishu when they are called, so a later choice is respected.
   */
  private readonly steps = buyingRun(this.upgradeItemId, {
    panel: this,
    bill: () => this.bill(),
    send: (costType, replied) => this.send(costType, replied),
  });

  protected override initCommon(): void {
    this.bindTap(this.upBtn, () => this.steps.up());
    this.steps.payment.bindAutoBuy(this.autoBuyCheck);
    this.addDotImg(this.upBtn);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(this.upgradeItemId);
    const padding = { paddingLeft: 2, paddingRight: 2, paddingTop: 2, paddingBottom: 2 };
    this.bindList(this.itemScroller, {
      dp: this.qishus,
      ir: FmSystemlqItem_IR,
      irsn: 'fmSystemlq_item02',
      layout: new TileLayout({ requestedColumnCount: 2, horizontalGap: 336, verticalGap: 2, ...padding }),
      picked: (_, index) => this.selList(index),
    });
    // Scrolling is off both ways, so cells that don't fit in the scroller's box can't be reached.
    this.itemScroller.scrollPolicyH = this.itemScroller.scrollPolicyV = 'off';
  }
  protected override onDotsChanged(): void {
    // Dots appear in the list's cells, so the points and the price need no redraw.
    this.refreshList();
  }

  private selList(index: number): void {
    const { id } = this.qishus.source[index];
    SN.playEffect(Sound_BtnTap);
    // The sound comes before this test, so tapping the chosen qishu is heard but redraws nothing.
    if (id === this.mIdSel) return;
    this.mIdSel = id;
    this.refresh();
  }
  private refreshList(): void {
    // New row objects are made each time because the selected flag is a copy; changing mIdSel
    // alone would leave the old row marked.
    this.qishus.source = FmSystemCfg.ins()
      .getLingqiaoQishuIds()
      .map((id) => ({ id, sel: id === this.mIdSel }));
  }
  protected override refresh(): void {
    const points = lingqiaoLine.lv(this.mIdSel);
    const isTop = points >= lingqiaoLine.top(this.mIdSel);
    this.refreshPoints(points, isTop);
    this.refreshAttrs(points, isTop);
    this.refreshCost(isTop);
    // Last comes the list, whose cells show the count of lit points and so change with each
    // upgrade too.
    this.refreshList();
  }
  /** The page with the next point; at the top the last one there is. */
  private refreshPoints(points: number, isTop: boolean): void {
    const { perPage } = this;
    // With seven to a page, 10 lit points give ceil(11 / 7) - 1 = 1, the second page, with 10 % 7
    // = 3 lit. At 7 points the page turns: ceil(8 / 7) - 1 = 1 with none lit. At a top of 14 the
    // extra point is left out, so ceil(14 / 7) - 1 = 1 keeps the last page, fully lit. The lower
    // bound of 0 covers a top of 0 points.
    const page = Math.max(Math.ceil((isTop ? points : points + 1) / perPage) - 1, 0);
    const lit = isTop ? perPage : points % perPage;
    // A link joins two neighbours and shows once both are lit: with 3 lit, links 0 and 1 show.
    this.linkImgList.forEach((link, i) => show(i < lit - 1, link));
    this.pointCompList.forEach((place, i) => {
      // Points are numbered from 1 across pages, so with seven to a page the first place on page 1
      // is point 8.
      const isBook = FmSystemCfg.ins().getIsLingqiaoStarBook(this.mIdSel, page * perPage + i + 1);
      place.showPoint(isBook, i < lit);
      show(i < perPage, place);
    });
  }
  private refreshAttrs(points: number, isTop: boolean): void {
    const cfg = FmSystemCfg.ins();
    const now = cfg.getLingqiaoAttrsByLv(this.mIdSel, points);
    const next = isTop ? [] : cfg.getLingqiaoAttrsByLv(this.mIdSel, points + 1);
    const top = UIUtil.fontTag(VALUE_COLOUR, SN.GS('aux_skill_maxlv'));
    this.curAttrLabelList.forEach((label, i) => void (label.htmlText = lineOf(now[i])));
    // At the top the text for it goes just into rows that have a present attribute; the others
    // stay blank, since lineOf gives an empty string for a missing one.
    this.nextAttrLabelList.forEach((label, i) => void (label.htmlText = isTop && now[i] ? top : lineOf(next[i])));
    UIUtil.setFcComp(this.fcComp, fcOfEach(toAttrPairs(now)));
  }
  private refreshCost(isTop: boolean): void {
    const price = lingqiaoLine.price(this.mIdSel);
    const waits = pointsToWaitFor(this.mIdSel);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(this.upgradeItemId), price[0][1]);
    this.limitTipLabel.text = SN.GS('fm_system_lingqiao_limit_tip').replace('PARAM1', String(waits));
    show(isTop, this.maxTipLabel);
    show(waits > 0, this.limitTipLabel);
    // The price gives way to either message: the top-level tip, or the one that tells how many
    // points the others lack.
    show(!isTop && !waits, this.costGrp);
    // While the other qishu are behind, the button keeps its colour, and a tap then brings the
    // hint from bill.
    UIUtil.setGrey(this.upBtn, isTop);
    this.switchDotImg(this.upBtn, !isTop && isCovered(price));
  }

  /** The price of the next point; nothing, and a hint, at the top or while the other qishu are behind. */
  private bill(): Bill | undefined {
    // Undefined means that there is nothing to pay for, and the reason has already been told. The
    // top is tested first, so a finished qishu gets that message even if others are behind.
    const waits = pointsToWaitFor(this.mIdSel);
    if (lingqiaoLine.lv(this.mIdSel) >= lingqiaoLine.top(this.mIdSel)) SN.AMTK('aux_skill_maxlv');
    else if (waits) SN.AMT(SN.GS('fm_system_lingqiao_limit_tip2').replace('PARAM1', String(waits)));
    else return stepBill(lingqiaoLine.price(this.mIdSel)[0]);
    return undefined;
  }
  private send(costType: number, replied: (goOn: boolean) => void): void {
    // Kept for the reply, because the player may choose another qishu while the request is under
    // way.
    const qishuId = this.mIdSel;
    const done = (): void => {
      replied(true);
      this.refresh();
      const points = lingqiaoLine.lv(qishuId);
      // The last lit point, as a place on its page: with seven to a page and 10 points lit, (10 -
      // 1) % 7 = 2, the third place. It flashes only if the qishu it belongs to is still the one
      // on show.
      const place = this.pointCompList[(points - 1) % this.perPage];
      if (place && qishuId === this.mIdSel) flash(place, LIT);
    };
    // A failed request reports false, so that the run learns of it as well.
    this.requestMsg(NetMsg_FMSYSTEM_LqUp, { qishuId, costType }, done, () => replied(false));
  }
}

function lineOf(attr: AttrVal | undefined): string {
  if (!attr) return '';
  // The line is built with the full-width colon and split at the same sign, so that name and value
  // can get different colours. The two separators must stay the same, or the value would be
  // missing.
  const [name, value] = attrLine([attr.attrType, attr.attrVal], { sep: '：' }).split('：');
  return UIUtil.fontTag(NAME_COLOUR, `${name}：`) + UIUtil.fontTag(VALUE_COLOUR, value);
}

/*
 * Adds a points shop to the common dial and lets it run under either of two activities. The id is
 * worked out on each read, and the choice to hide vouchers follows from it, so both change
 * together. Prices, draws and prizes are left to DialUI; this class supplies the table, the rules
 * key and the voucher. The points beside the buttons are filled in once, at setup.
 */
import { GlobalUtil } from '../../../common/GlobalUtil';
import { getAttrTypeImg } from '../../../common/item/uiPrice';
import { Activity_TreasureLuckyDial, Activity_WonderfulLuckyDial } from '../../../ids/activities';
import { AttrType_ShenyinDialPoints } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { Panel_Shop } from '../../../ids/panels';
import { Shop_ShenyinDial } from '../../../ids/shops';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopTab_ShenyinDial } from '../../../shop/base/playShopTabs';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { act } from '../act';
import { DialUI } from './DialUI';
import { LuckyDialCfg } from './LuckyDialCfg';
import { TreasureMgr } from './TreasureMgr';

/** The lucky dial, whose draws also bring points for its shop. */
export class SubLuckyDialUI extends DialUI {
  readonly pskinName = 'subLuckyDialUISkin';
  declare shopBtn: Button;
  /** Points that come with ten draws for bound gold, with one and with ten for gold. */
  declare jifen1Img: Image;
  declare jifen2Img: Image;
  declare jifen3Img: Image;
  declare jifenLabelList: Parts<Label, 3>;
  protected readonly cfg = LuckyDialCfg.ins();
  protected readonly rulesKey = 'lucky_dial_desc';

  /**
   * A getter and not a fixed field, so that a page already built follows act() when its choice
   * changes.
   */
  get activityId(): number {
    return act(Activity_WonderfulLuckyDial, Activity_TreasureLuckyDial).id;
  }
  protected override get voucherId(): number {
    return TreasureMgr.ins().getShenyinVoucherId();
  }
  /**
   * Vouchers are shown only under the treasure activity; under the wonderful one they are hidden.
   */
  protected override get hidesVouchers(): boolean {
    return this.activityId !== Activity_TreasureLuckyDial;
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindPanel(this.shopBtn, Panel_Shop, { tabType: ShopTab_ShenyinDial });
    ShopUtil.reqDataAndCallback(Shop_ShenyinDial);
    for (const img of [this.jifen1Img, this.jifen2Img, this.jifen3Img]) img.source = getAttrTypeImg(AttrType_ShenyinDialPoints);
    // The order must match the labels: index 0 reads lucky_dial_goldbind_jifen_count, index 1 the
    // points for one gold draw, index 2 those for ten.
    for (const [i, draws] of ['goldbind', 'goldone', 'goldten'].entries())
      this.jifenLabelList[i]!.text = String(GlobalUtil.ins().getValue(`lucky_dial_${draws}_jifen_count`));
  }
  protected override regDots(): void {
    this.regDot(Badge.LuckyDialDraw, this.treasureGoldOneBtn);
    this.regDot(Badge.ShopShenyinDial, this.shopBtn);
  }
}

/*
 * Lets the player pick a kind of fire, then a fire of that kind, and asks the server to make it
 * from lesser ones. The state that matters is the pair of selected ids; the material, its count in
 * the bag and the price are derived from them at each reading. Choices go through selFire and
 * selSynthetic to refresh, which redraws the panel, and redrawsOn names the bag and coin messages
 * that call for the same. The same count and price are tested in make before the request is sent.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagMgr } from '../../../common/item/BagMgr';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { Panel_CoinNotEnough, Panel_StrangeFireTipUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { ArrayCollection, type Button, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import type { FireCell } from './FireCell';
import type { KunChoice } from './KunChoice_IR';
import { canMakeSome, FIRES_FOR_ONE } from './lines';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireClassItem_IR } from './StrangeFireClassItem_IR';
import { StrangeFireSyntheticItem_IR } from './StrangeFireSyntheticItem_IR';

/** The frame of a place whose fire is missing. */
const EMPTY = '65pinjielv';

/** Makes a better strange fire of three lesser ones. */
export class StrangeFireSyntheticUI extends PanelUILayer {
  readonly pskinName = 'strangeFireSyntheticUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange, Net.NetMsg_PLAYER_onCoinChange];
  declare bgComp?: BgComp;
  declare fireScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare syntheticScroller: Scroller;
  declare upBtn: Button;
  declare downBtn: Button;
  /** The fire to be made, and what it is made of. */
  declare itemComp: FireCell;
  declare itemCompList: Parts<FireCell, 3>;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare syntheticBtn: Button;
  protected override readonly descKey = 'strangefire_synthetic_desc';
  protected override readonly descSound = Sound_BtnTap;

  private readonly synthetics = new ArrayCollection<StrangeFireSyntheticItem_IR['data']>();
  private kinds!: IconStrip<KunChoice>;
  private fireIdSel = StrangeFireCfg.ins().getFireIds()[0] ?? -1;
  /**
   * Must stay below fireIdSel: initialisers run in order, and the syntheticIds getter reads that
   * field. An empty list gives -1.
   */
  private syntheticIdSel = this.syntheticIds[0] ?? -1;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.kinds = new IconStrip(this, {
      scroller: this.fireScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: StrangeFireClassItem_IR,
      irsn: 'theKun_item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.selFire(id),
      lit: canMakeSome,
    });
    this.bindList(this.syntheticScroller, {
      dp: this.synthetics,
      ir: StrangeFireSyntheticItem_IR,
      irsn: 'strangeFireSynthetic_item',
      picked: ({ id }) => this.selSynthetic(id),
    });
    this.bindTap(this.upBtn, () => UIUtil.scrollDirV(this.syntheticScroller, UIUtil.SCROLL_DIR_UP));
    this.bindTap(this.downBtn, () => UIUtil.scrollDirV(this.syntheticScroller, UIUtil.SCROLL_DIR_DOWN));
    this.bindTap(this.itemComp, () => openPanel(Panel_StrangeFireTipUI, { itemId: this.syntheticIdSel }));
    this.itemCompList.forEach((place, i) => this.bindTap(place, () => this.openMaterial(i)));
    this.bindTap(this.srcLabel, () => SysFuncSkipUtil.skipByItemId(this.materialId, true));
    this.bindTap(this.syntheticBtn, () => this.make(), false);
  }
  private get syntheticIds(): number[] {
    return StrangeFireCfg.ins().getSyntheticIdsByFireId(this.fireIdSel);
  }
  private get materialId(): number {
    return StrangeFireCfg.ins().getMaterialIdBySyntheticId(this.syntheticIdSel);
  }
  private get held(): number {
    return BagMgr.ins().getItemCountByItemId(this.materialId);
  }

  /** Chooses the fire and keeps the place in the list when the kind changes. */
  private selFire(fireId: number): void {
    // Looks the place up before fireIdSel changes, since syntheticIds then gives the list of the
    // new kind. From place 2, a new list of five selects its third fire, while a list of two has
    // no such place and falls back to its first; -1 stands for an empty list.
    const place = this.syntheticIds.indexOf(this.syntheticIdSel);
    this.fireIdSel = fireId;
    this.selSynthetic(this.syntheticIds[place] ?? this.syntheticIds[0] ?? -1);
  }
  private selSynthetic(itemId: number): void {
    this.syntheticIdSel = itemId;
    this.refresh();
  }
  private openMaterial(place: number): void {
    // Only a filled place answers a tap: with one fire held, place 0 opens the tip and places 1
    // and 2 do nothing.
    if (place < this.held) openPanel(Panel_StrangeFireTipUI, { itemId: this.materialId });
  }

  protected override refresh(): void {
    const { materialId, held, syntheticIdSel } = this;
    this.kinds.show(StrangeFireCfg.ins().getFireIds(), this.fireIdSel);
    this.synthetics.source = this.syntheticIds.map((id) => ({ id, sel: id === syntheticIdSel }));
    this.itemComp.showFire(syntheticIdSel);
    this.itemCompList.forEach((place, i) => {
      place.showFire(materialId);
      // With two held, places 0 and 1 keep the look from showFire, and place 2 gets the empty
      // frame and turns grey. The frame is set after showFire so that it is the one that stays.
      if (i >= held) place.bgImg.source = EMPTY;
      UIUtil.setGrey(place, i >= held);
    });
    UIUtil.underlineByItemId(materialId, this.srcLabel);
    this.refreshCoin();
  }
  private get coin(): number {
    return StrangeFireCfg.ins().getMaterialMoneyBySyntheticId(this.syntheticIdSel);
  }
  private refreshCoin(): void {
    const have = RoleMgr.ins().getCoin();
    this.costLabel.text = `${UIUtil.getValueStr(have)}/${UIUtil.getValueStr(this.coin)}`;
    // Exactly the price is enough, as in make, which refuses only when the coin is below it.
    this.costLabel.textColor = have >= this.coin ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
  }

  /**
   * Goes no further without a material, then tests the fires before the coin, so a player short of
   * both is told of the fires. The request is sent only when both suffice, and its callback
   * redraws the panel.
   */
  private make(): void {
    if (!this.materialId) return;
    if (this.held < FIRES_FOR_ONE) SN.AMTK('the_kun_fire_material_short');
    else if (RoleMgr.ins().getCoin() < this.coin) openPanel(Panel_CoinNotEnough);
    else this.requestOnce(Net.NetMsg_THEKUN_StrangeFireUnion, { cfgId: this.syntheticIdSel }, () => this.refresh());
  }
}

/*
 * Shows the sum of what the ascension gives: its level, the fighting capacity, the player's figure
 * and a list of attributes in two columns. FlyUtil gathers the numbers from level, soul power,
 * talents and avatars; the panel just lays them out again after each rise of the level.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { standOwnFigure } from '../../../common/model/ownFigure';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_FLY_FeishengLvUp } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Group, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import type { AttrVal } from '../../aux2/attrVals';
import { FlyMgr } from './FlyMgr';
import { FlyUtil } from './FlyUtil';

/** One attribute of the whole ascension; shares are hundredths of a per cent. */
export class flyAttrItem_IR extends ItemRenderer<AttrVal> {
  declare nameLabel: Label;
  declare valueLabel: Label;

  override dataChanged(): void {
    const { attrType, attrVal } = this.data;
    this.nameLabel.text = `${SN.GS(`attr_type_${attrType}`)}:`;
    // Shares are scaled down and kept to one decimal: 1250 becomes 12.5%, and 1200 becomes 12.0%.
    // Other values are printed unchanged.
    this.valueLabel.text = UIUtil.checkAttrTypeProportion(attrType) ? `${(attrVal * 0.01).toFixed(1)}%` : String(attrVal);
  }
}

/** All that the ascension has given the player. */
export class FlyUpDetailUI extends PanelUILayer {
  readonly pskinName = 'flyUpDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_FLY_FeishengLvUp];
  declare bkImg: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrScroller: Scroller;
  private readonly attrs = new ArrayCollection<AttrVal>();
  /**
   * Set in initCommon and called by refresh, so initCommon has to run first.
   */
  private refreshModel!: () => void;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    this.refreshModel = standOwnFigure(this.mcGrp);
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 6 });
    this.bindList(this.attrScroller, { dp: this.attrs, ir: flyAttrItem_IR, irsn: 'fly_attritem01', layout });
  }
  protected override refresh(): void {
    this.lvLabel.text = String(FlyMgr.ins().getLv());
    // Attributes that add up to 0 are already left out of this list; with nothing gained it is
    // simply empty.
    this.attrs.replaceAll(FlyUtil.getAllFlyAttrs());
    // The capacity is worked out from the same merged attributes as the rows above, so the two
    // agree.
    UIUtil.setFcComp(this.fcComp, FlyUtil.getAllFlyFc());
    this.refreshModel();
  }
}

/*
 * Lists the ways to grow of one page, whose number comes in with the panel's data. `initCommon`
 * sets the title and binds the scroller to a collection that is still empty; `refresh` then puts
 * the sorted ids into that same collection, so a redraw needs no new binding. The rows get bare
 * ids as their data.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { sortBy } from '../../common/lists/sortBy';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_PLAYER_onPlayerUpgrade } from '../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { Tab_Rewards, Tab_Strengthen } from './adviceTabs';
import { StrengthenCfg } from './StrengthenCfg';
import { StrengthenItem02_IR } from './StrengthenItem02_IR';
import { StrengthenItem_IR } from './StrengthenItem_IR';
import { StrengthenUtil } from './StrengthenUtil';

/** Sort weight that puts recommended ways first. */
const RECOMMENDED = -100000;
const ORDER = 1000;

/** A page of ways to grow. */
export class SubStrengthenUI extends PanelUILayer<{ strengthenType?: number } | void> {
  readonly pskinName = 'subStrengthenUISkin';
  protected override readonly redrawsOn = [NetMsg_PLAYER_onPlayerUpgrade];
  declare titleLabel: Label;
  declare itemScroller: Scroller;
  /**
   * A missing type and a type of 0 both lead to the first page.
   */
  private readonly page = this.data?.strengthenType || Tab_Strengthen;
  private readonly ways = new ArrayCollection<number>();

  protected override initCommon(): void {
    const withRewards = this.page === Tab_Rewards;
    this.titleLabel.text = UIUtil.getTitleStr(StrengthenUtil.getTitleImgStr(this.page));
    this.bindList(this.itemScroller, {
      dp: this.ways,
      ir: withRewards ? StrengthenItem02_IR : StrengthenItem_IR,
      irsn: withRewards ? 'strengthen_item02' : 'strengthen_item',
    });
  }
  protected override refresh(): void {
    const cfg = StrengthenCfg.ins();
    // The lowest weight comes first: id 6 with order 9 weighs 9006, and -90994 while it is
    // recommended. The id settles only equal orders, as long as ids differ by less than ORDER.
    this.ways.source = sortBy(cfg.getIds(this.page), (id) => id + ORDER * cfg.getOrder(id) + (cfg.isInRecDays(id) ? RECOMMENDED : 0));
  }
}

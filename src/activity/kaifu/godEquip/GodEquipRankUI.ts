/*
 * Shows the running activities around god equipment as tabs of one hub. The tab ids come from the
 * shared config and the order from GodEquipRankUtil.
 */
import { LocalMsg_CDLR_SwitchTab } from '../../../ids/localMessages';
import { RankFamilyUI } from '../rank/RankFamilyUI';
import { GodEquipRankConfig, Tab_GodEquipRank } from './GodEquipRankConfig';
import { GodEquipRankUtil } from './GodEquipRankUtil';

/** The activities around god equipment. */
export class GodEquipRankUI extends RankFamilyUI {
  protected readonly family = GodEquipRankConfig;

  override get pskinName(): string {
    return 'consumeRankUISkin';
  }
  protected override getActivityIds(): number[] {
    return GodEquipRankUtil.getOpenedActivityIds();
  }
  /**
   * Opened without data, the hub begins with the race; data without a tabType leaves the choice to
   * the base class.
   */
  protected override askedTab(): number {
    return this.data ? (this.data.tabType ?? super.askedTab()) : Tab_GodEquipRank;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_CDLR_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
}

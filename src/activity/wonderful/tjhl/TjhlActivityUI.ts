/*
 * Supplies the shared hub with what is particular to this panel: its id, its title picture, the
 * class of its button rows and the activities to list. The ids are asked from ActivityMgr at each
 * call and are not kept here.
 */
import { Panel_TjhlActivityUI } from '../../../ids/panels';
import { ActivityMgr } from '../../base/ActivityMgr';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { RankBaseTitleItem_IR } from '../../base/RankBaseTitleItem_IR';

export class TjhlActivityTitleItem_IR extends RankBaseTitleItem_IR {}

/** Good things from heaven: an exchange, rewards for recharging and spending, and four shops. */
export class TjhlActivityUI extends CommonActivityHubUI {
  protected readonly hub = Panel_TjhlActivityUI;

  protected getTitleImg(): string {
    return 'tianjianghaoli';
  }
  protected override getBtnListItemIR(): new () => TjhlActivityTitleItem_IR {
    return TjhlActivityTitleItem_IR;
  }
  protected getActivityIds(): number[] {
    return ActivityMgr.ins().getTjhlActivityIds();
  }
}

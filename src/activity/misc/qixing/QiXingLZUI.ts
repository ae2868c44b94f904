/*
 * Fills the shared activity hub with the title and tabs of the seven stars: QiXingLZUtil tells
 * which activities run, and a local message can switch the tab from elsewhere.
 */
import { LocalMsg_QIXingLZ_SwitchTab } from '../../../ids/localMessages';
import { Func_QiXingLZ } from '../../../ids/functions';
import { Panel_QiXingLZUI } from '../../../ids/panels';
import { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { CommonActivityUtil } from '../../base/CommonActivityUtil';
import { QiXingLZUtil } from './QiXingLZUtil';

/** The game of the seven stars, and the race for who draws most often in it. */
export class QiXingLZUI extends CommonActivityHubUI {
  protected readonly hub = Panel_QiXingLZUI;
  protected override readonly keepsOrder = true;

  protected getTitleImg(): string {
    return CommonActivityUtil.getTitleImgByFuncId(Func_QiXingLZ);
  }
  protected getActivityIds(): number[] {
    // While Func_QiXingLZ is closed there are no tabs at all, even if the ranking activity runs by
    // itself.
    return QiXingLZUtil.checkOpen() ? QiXingLZUtil.getOpenActivityIds() : [];
  }
  protected override initCommon(): void {
    super.initCommon();
    this.addLocalMsgListener(LocalMsg_QIXingLZ_SwitchTab, ({ tabType }) => this.selTab(tabType));
  }
}

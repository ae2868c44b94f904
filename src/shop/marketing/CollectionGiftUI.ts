import { FuncCfg } from '../../app/FuncCfg';
import { FuncUtil } from '../../app/FuncUtil';
import { openInTurn } from '../../app/popups';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { Func_CollectionGift } from '../../ids/functions';
import { NetMsg_ACTIVITY_AfterCreateQuick } from '../../ids/netMessages';
import { Panel_ClickCollectionUI } from '../../ids/panels';
import { singlePerLogin } from '../../platform/single';
import { RoleMgr } from '../../role/RoleMgr';
import { MarketingActivityMgr } from './MarketingActivityMgr';

const reported = singlePerLogin(() => ({ done: false }));

/** What the HUD does for the gifts that keep the game at hand. */
export class CollectionGiftUI {
  /** Notes that a shortcut exists when the game was started from one. `atStart`: the HUD has just been built. */
  static reqAfterCreateQuickByLaunchScene(atStart: boolean): void {
    if (!atStart || reported().done || !PlatformUtil.isStartedByShortcut()) return;
    reported().done = true;
    NetMsgHdlr.ins().requestMsg(NetMsg_ACTIVITY_AfterCreateQuick, undefined);
  }
  /** The level that unlocks the favourites' gift also shows it. */
  static checkOpenByLv(): void {
    const isNew = RoleMgr.ins().getLv() === FuncCfg.ins().getOpenLv(Func_CollectionGift);
    if (isNew && FuncUtil.canFuncShowInSdk(Func_CollectionGift) && !MarketingActivityMgr.ins().isDrawCollectionGift())
      openInTurn(Panel_ClickCollectionUI);
  }
}

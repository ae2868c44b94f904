import { QuickUseOffers } from '../../common/quickuse/QuickUseOffers';
import * as Local from '../../ids/localMessages';
import { PanelUILayer } from '../PanelUILayer';

/** The bottom bar. pending: all but the offers of new items */
export class MainUI extends PanelUILayer {
  readonly pskinName = 'mainUISkin';
  private readonly quickUse = new QuickUseOffers(this);

  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_OPEN, (gained) => this.quickUse.offer(gained));
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_CLOSE, () => this.quickUse.close());
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_PAUSE, () => this.quickUse.pause());
    this.addLocalMsgListener(Local.LocalMsg_QUICKUSE_CHECK_CACHE, () => this.quickUse.checkCache());
  }
}

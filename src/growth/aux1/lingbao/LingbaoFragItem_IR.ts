/*
 * Draws one fragment row from the id it is given and lets the player act on it. Each redraw asks
 * LingbaoMgr how the fragment stands and shows it as taken, ready or locked. A tap then either
 * asks the server to activate the fragment or skips to the source that its config names. The row
 * stores no state of its own, so a change shows when it is next redrawn from the manager.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { showClaim } from '../../../common/claim/showClaim';
import * as UIUtil from '../../../common/uiColors';
import { NetMsg_LINGBAO2_LingbaoInfoActive } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { LingbaoCfg } from './LingbaoCfg';
import { Lingbao_Fragment } from './lingbaoKinds';
import { LingbaoMgr } from './LingbaoMgr';

/** A fragment of a lingbao, by its id: its task, and the way there until that is done. */
export class LingbaoFragItem_IR extends PanelRow<number> {
  declare nameLabel: Label;
  declare descLabel: Label;
  declare activeBtn: Button;
  declare goBtn: Button;
  declare activeImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.activeBtn, () => this.activate());
    this.bindTap(this.goBtn, () => this.go());
  }
  override dataChanged(): void {
    const cfg = LingbaoCfg.ins();
    const mgr = LingbaoMgr.ins();
    const id = this.data;
    const isActive = mgr.isActive(id, Lingbao_Fragment);
    const isReady = mgr.canActive(id, Lingbao_Fragment);
    this.nameLabel.text = cfg.getFragName(id);
    this.descLabel.text = cfg.getFragTitle(id);
    // canActive turns false once the fragment is active, so both flags are needed to keep a
    // finished one green.
    this.descLabel.textColor = isActive || isReady ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    const parts = { draw: this.activeBtn, taken: this.activeImg, notYet: this.goBtn, dot: this.dotImg };
    showClaim(parts, isActive ? 'taken' : isReady ? 'ready' : 'locked');
  }

  private activate(): void {
    this.requestOnce(NetMsg_LINGBAO2_LingbaoInfoActive, { id: this.data, type: Lingbao_Fragment }, () => SN.AMTK('aux_active_success'));
  }
  private go(): void {
    SysFuncSkipUtil.skipBySource(LingbaoCfg.ins().getFragSkipId(this.data));
  }
}

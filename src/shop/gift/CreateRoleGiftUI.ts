import { PanelUILayer } from '../../app/PanelUILayer';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { PhpStatisticsUtil } from '../../boot/stat/PhpStatisticsUtil';
import { CoinEffMgr } from '../../common/CoinEffMgr';
import { showcase } from '../../common/model/showcase';
import { NetMsg_CREATEROLEGIFT_CreateRoleGift } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { CreateRoleGiftCfg } from './CreateRoleGiftCfg';

const FIGURE = 3102;
/** The coins of bound gold that fly to their counter, and from where. */
const COINS = { kind: 1, count: 15, x: 260, y: 620, width: 250, height: 150 };

/** Bound gold for a new role; any tap takes it. */
export class CreateRoleGiftUI extends PanelUILayer {
  readonly pskinName = 'createRoleGiftUISkin';
  declare bgImg: Image;
  declare mcGrp: Group;
  declare goldLabel: Label;
  declare enterBtn: Button;
  declare closeBtn: Button;
  private taken = false;

  protected override initCommon(): void {
    const picture = PlatformUtil.getCreateRoleGiftBgImg();
    if (picture) this.bgImg.source = picture;
    showcase(this.mcGrp, { model: CreateRoleGiftCfg.ins().getResKey(FIGURE) });
    this.goldLabel.text = String(CreateRoleGiftCfg.ins().getGoldbind());
    for (const control of [this.bgImg, this.enterBtn, this.closeBtn]) this.bindTap(control, () => this.take());
  }
  /** A tap on a button may reach the picture too. */
  private take(): void {
    if (this.taken) return;
    this.taken = true;
    this.requestMsg(NetMsg_CREATEROLEGIFT_CreateRoleGift, undefined);
    PhpStatisticsUtil.post_DrawCreateRoleGift();
    const { kind, count, x, y, width, height } = COINS;
    CoinEffMgr.ins().play(kind, count, x, y, width, height);
    this.close();
  }
}

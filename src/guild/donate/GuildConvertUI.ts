import { PanelUILayer } from '../../app/PanelUILayer';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import type { BgComp } from '../../boot/ui/BgComp';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { NetMsg_GUILD_GuildConvert, NetMsg_GUILD_GuildConvertList, NetMsg_PLAYER_onRoleAttrChangedNty } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { type Sale, sellWhile } from '../../shop/pay';
import { Guild2Mgr, type GuildGoods } from '../Guild2Mgr';
import { GuildConvertItem_IR } from './GuildConvertItem_IR';

/** Milliseconds after the end of the old goods by which the server surely has the new ones. */
const RENEWED = 1000;

/** Goods for what the guild's land yields; others come with time, or for gold. */
export class GuildConvertUI extends PanelUILayer {
  readonly pskinName = 'guildConvertUISkin';
  protected override readonly redrawsOn = [NetMsg_GUILD_GuildConvertList, NetMsg_GUILD_GuildConvert, NetMsg_PLAYER_onRoleAttrChangedNty];
  declare bgComp: BgComp;
  declare bkImg?: Image;
  declare goodsScroller: Scroller;
  declare refreshBtn: Button;
  declare costLabel: Label;
  declare leftLabel: Label;
  declare timeLabel: Label;
  private readonly goods = new ArrayCollection<GuildGoods>();
  /** Seconds until other goods come. */
  private laveTime = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 2, verticalGap: 2, paddingTop: 1 });
    this.bindList(this.goodsScroller, { dp: this.goods, ir: GuildConvertItem_IR, irsn: 'guild_convert_item', layout });
    this.bindTap(this.refreshBtn, () => sellWhile(this, () => this.renewal(), 'guild_convert'));
    this.requestMsg(NetMsg_GUILD_GuildConvertList, { isCost: false });
  }
  protected override refresh(): void {
    const guild = Guild2Mgr.ins();
    this.goods.source = [...(guild.getProductList() ?? [])];
    this.costLabel.text = String(guild.getConvertRefreshCost() ?? '');
    this.leftLabel.text = String(guild.getConvertLave());
    tapMeans(this.refreshBtn, guild.getConvertLave()); // each time for other goods, and perhaps without a question
    this.laveTime = guild.getConvertEndTime() - NetTimer.ins().getServerTime();
    this.timeLabel.text = toCountDownTimeStr(Math.floor(Math.max(this.laveTime, 0)));
  }
  /** Counts down. At the end the last text stays until the server has told the new goods. */
  override update(dt: number): void {
    super.update(dt);
    if (this.laveTime <= 0) return;
    this.laveTime -= dt;
    if (this.laveTime > 0) this.timeLabel.text = toCountDownTimeStr(Math.floor(this.laveTime));
    else this.after(RENEWED, () => this.requestMsg(NetMsg_GUILD_GuildConvertList, { isCost: false }));
  }

  private renewal(): Sale | void {
    const price = Guild2Mgr.ins().getConvertRefreshCost();
    if (price === undefined) return;
    const send = (): void => this.requestOnce(NetMsg_GUILD_GuildConvertList, { isCost: true }, () => SN.AMTK('guild_convert_refresh_success'));
    return { ask: SN.GS('guild_convert_refresh_tip').replace('CNT', String(price)), price, send };
  }
}

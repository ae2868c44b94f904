import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_GUILD_GetGuildLog } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { type GuildLog, GuldLogItem_IR, newestFirst } from '../guildLogs';

export class GuildLogUI extends PanelUILayer {
  readonly pskinName = 'guildLogUISkin';
  declare bgComp: BgComp;
  declare logScroller: Scroller;
  private readonly logs = new ArrayCollection<GuildLog>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.logScroller, { dp: this.logs, ir: GuldLogItem_IR, irsn: 'guildlog_item01' });
    this.requestMsg(NetMsg_GUILD_GetGuildLog, undefined, ({ logTraces }) => (this.logs.source = newestFirst(logTraces)));
  }
}

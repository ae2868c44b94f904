import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { openPanel } from '../../../common/openPanel';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import type { Button, Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { guildFight } from './guildFight';

export class KaifuGuildFight_IR extends ClaimRow_IR {
  declare gotoBtn: Button;
  /** A button that skins of this look have for rewards that can't be claimed. */
  declare notDrawBtn: Button;
  declare goBtn?: undefined;
  protected override get notYet(): Button {
    return this.gotoBtn;
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.notDrawBtn.visible = false;
  }
}

/** Rewards for what the player does in the guild fights of the server's opening. */
export class SubKaifuGuildFightUI extends ClaimTab {
  declare detailLabel: Label;
  protected readonly line = guildFight;
  protected override readonly redrawsOn: readonly number[] = [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet, Net.NetMsg_KAIFUACTIVITY_Nty30589];

  protected override getSkinName(): string {
    return 'subKaifuGuildFightUISkin';
  }
  protected override getItemIR(): new () => KaifuGuildFight_IR {
    return KaifuGuildFight_IR;
  }
  protected override getItemSkinName(): string {
    return 'continuousconsume_item01';
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  /** In the order of the list. */
  getAllId(): number[] {
    return this.getRows().map(({ id }) => id);
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.detailLabel, () => openPanel(Panel_SysDescUI, { key: 'guild_fight_desc' }));
  }
}

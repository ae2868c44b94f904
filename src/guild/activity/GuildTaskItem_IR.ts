/*
 * Shows one activity task with its count, its gain and a button that leads to where it is done.
 * The row's data is the task number, which serves both for the table lookups and as the key into
 * places.
 */
import { GameApp } from '../../app/GameApp';
import { PanelRow } from '../../app/PanelRow';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { LocalMsg_GUILD_SwitchTab } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { Tab_OwnServer } from '../../task/play/hallTabs';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { Tab_GuildIncense, Tab_GuildTeamFuben } from '../guildTabs';

/** The daily events that everybody has. */

const toBosses = (): void => openPanel(Panel.Panel_GuildTaskGotoUI);
const toGuildMap = (): void => GameApp.ins().loadGuildScene();
/** The guild's hub may lie open behind this panel. */
function toHub(tabType: number): void {
  // The activity panel is released first so that it does not stay over the hub. An open hub is
  // told to change its tab; otherwise a new one gets the same tabType as its data.
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_GuildActiveUI);
  if (UILayerMgr.ins().hasUILayer(Panel.Panel_GuildUI)) SN.DLM(LocalMsg_GUILD_SwitchTab, { tabType });
  else openPanel(Panel.Panel_GuildUI, { tabType });
}
/** Where each task is done. */
const places: Readonly<Record<number, () => void>> = {
  1: () => openPanel(Panel.Panel_ActivityHallUI, { tabType: Tab_OwnServer }),
  2: toBosses,
  3: toBosses,
  4: toBosses,
  5: toGuildMap,
  6: () => toHub(Tab_GuildIncense),
  7: () => toHub(Tab_GuildTeamFuben),
  8: toGuildMap,
};

/** Something that counts for the guild's activity. */
export class GuildTaskItem_IR extends PanelRow<number> {
  declare nameLabel: Label;
  declare countLabel: Label;
  declare expLabel: Label;
  declare passImg: Image;
  declare goBtn: Button;

  protected override onUIComplete(): void {
    // Looks the task up at the time of the tap; a number without an entry in places does nothing.
    this.bindTap(this.goBtn, () => places[this.data]?.());
  }
  override dataChanged(): void {
    const cfg = GuildCfg.ins();
    const done = Guild2Mgr.ins().getActiveTaskTimes(this.data);
    const limit = cfg.getGuildActiveTimes(this.data);
    this.nameLabel.text = cfg.getGuildActiveContent(this.data);
    this.countLabel.text = `${done}/${limit}`;
    this.expLabel.text = String(cfg.getGuildActivePerExp(this.data));
    // Image and button exclude each other: at 3/5 the button shows, at 5/5 the image. A limit of 0
    // counts as done.
    this.passImg.visible = done >= limit;
    this.goBtn.visible = done < limit;
  }
}

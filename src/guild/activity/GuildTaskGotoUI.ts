/*
 * Offers three buttons, each of which closes this panel and opens the boss panel on its own tab.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { openPanel } from '../../common/openPanel';
import { Panel_BossUI } from '../../ids/panels';
import type { Button } from '../../platform/ui/controls';
import { Tab_DailyBoss, Tab_WildBoss, Tab_WorldBoss } from '../../pve/boss/bossTabs';

/** The bosses that count for the guild. */
export class GuildTaskGotoUI extends PanelUILayer {
  readonly pskinName = 'guildTaskGotoUISkin';
  declare bgComp: BgComp;
  declare dailyBossBtn: Button;
  declare worldBossBtn: Button;
  declare wildBossBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.dailyBossBtn, () => this.goTo(Tab_DailyBoss));
    this.bindTap(this.worldBossBtn, () => this.goTo(Tab_WorldBoss));
    this.bindTap(this.wildBossBtn, () => this.goTo(Tab_WildBoss));
  }
  /**
   * The tab travels as tabType in the data for the boss panel. Closing first keeps this chooser
   * from staying open beside the panel it leads to.
   */
  private goTo(tabType: number): void {
    this.close();
    openPanel(Panel_BossUI, { tabType });
  }
}

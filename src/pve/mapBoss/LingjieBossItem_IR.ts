/*
 * Draws one tab in the row of bosses. The tab data carries just the id and whether it is chosen;
 * name, level and opening day come from the config, the boss's state from the manager at the time
 * of drawing. A new state therefore shows when the tab's data is set again.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { SN } from '../../boot/SN';
import { setGrey } from '../../common/uiTouch';
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { LingjieBossCfg } from './LingjieBossCfg';
import { LingjieBoss_Dead, LingjieBossMgr } from './LingjieBossMgr';

export interface LingjieBossTab {
  id: number;
  sel: boolean;
}

/** A boss to choose. */
export class LingjieBossItem_IR extends ItemRenderer<LingjieBossTab> {
  declare bgImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare recommendImg: Image;
  declare notOpenLabel: Label;
  declare deadLabel: Label;

  override dataChanged(): void {
    const { id, sel } = this.data;
    const cfg = LingjieBossCfg.ins();
    const notOpen = cfg.getMonsterOpenDay(id) > KaifuActivityMgr.ins().getOpenServerDays();
    this.bgImg.source = sel ? '60anniu051' : '60anniu050';
    this.nameLabel.text = notOpen ? '' : cfg.getMonsterName(id);
    this.lvLabel.text = cfg.getMonsterLv(id) + SN.GS('ji');
    // With no recommended boss the config gives 0, which equals no boss id.
    this.recommendImg.visible = id === cfg.getRecommendBossId();
    this.notOpenLabel.visible = notOpen;
    // Called with false as well, so that a tab drawn grey before gets its colours back.
    setGrey(this, notOpen);
    this.deadLabel.visible = !notOpen && LingjieBossMgr.ins().getBossStateByBossId(id) === LingjieBoss_Dead;
  }
}

import { bindTap } from '../../boot/touch';
import { CommonShowGrpItem_IR, type ShowEntry } from '../../common/lists/CommonShowGrpItem_IR';
import { refreshPreAndNextBtnVisible, SCROLL_DIR_LEFT, SCROLL_DIR_RIGHT, scrollDirH } from '../../common/uiScroll';
import { Ev_RemovedFromStage, Ev_Scroll } from '../../platform/events';
import { single } from '../../platform/single';
import { Activity_KaifuDailyRechargeSelectReward, Activity_WonderfulDailyRechargeSelectReward } from '../../ids/activities';
import { bindList } from '../../platform/ui/bindList';
import { ArrayCollection, type Button, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { CommonGiftCfg } from '../../shop/gift/CommonGiftCfg';
import { SubDailyRechargeCfg } from '../wonderful/recharge/SubDailyRechargeCfg';

interface Strip {
  records: ArrayCollection<ShowEntry>;
  refreshArrows: () => void;
}
const made = single(() => new Map<number, CommonShowGrpUtil>());

/** Their packs are lines of rewards, one of which the player chooses. */
const withLines: readonly number[] = [Activity_WonderfulDailyRechargeSelectReward, Activity_KaifuDailyRechargeSelectReward];

/** A row of models or particles that an activity puts on show. */
export class CommonShowGrpUtil {
  /** The strip of the panel that is open. */
  private strip?: Strip;
  private arrowsAreOld = false;

  private constructor(private readonly activityId: number) {}

  static ins(activityId: number): CommonShowGrpUtil {
    const known = made().get(activityId) ?? new CommonShowGrpUtil(activityId);
    made().set(activityId, known);
    return known;
  }

  initShowGrp(showScroller: Scroller, preBtn: Button | undefined, nextBtn: Button | undefined): void {
    const records = new ArrayCollection<ShowEntry>();
    const list = bindList(showScroller, { dp: records, ir: CommonShowGrpItem_IR, irsn: 'common_showitem', layout: new HorizontalLayout({ gap: 0 }) });
    const refreshArrows = (): void => refreshPreAndNextBtnVisible(showScroller, preBtn, nextBtn);
    list.on(Ev_Scroll, refreshArrows);
    if (preBtn) bindTap(preBtn, () => scrollDirH(showScroller, SCROLL_DIR_LEFT));
    if (nextBtn) bindTap(nextBtn, () => scrollDirH(showScroller, SCROLL_DIR_RIGHT));
    const strip = { records, refreshArrows };
    this.strip = strip;
    showScroller.on(Ev_RemovedFromStage, () => {
      if (this.strip === strip) this.strip = undefined; // it would keep the whole panel
    });
  }
  refreshShowScroller(records: readonly ShowEntry[]): void {
    this.strip?.records.replaceAll([...records]);
    this.arrowsAreOld = true;
  }
  /** The row knows its width a frame after it was filled. */
  delayUpdate(_dt: number): void {
    if (!this.arrowsAreOld) return;
    this.arrowsAreOld = false;
    this.strip?.refreshArrows();
  }

  private get cfg(): Pick<SubDailyRechargeCfg | CommonGiftCfg, 'getModelList' | 'getParticleList' | 'getYOffset'> {
    return withLines.includes(this.activityId) ? SubDailyRechargeCfg.ins() : CommonGiftCfg.ins();
  }
  /** What a pack of the activity shows; none for a pack that shows a single thing. */
  getShowListDatas(id: number): ShowEntry[] {
    const { activityId, cfg } = this;
    const models = cfg.getModelList(id, activityId);
    if (models.length > 0) return models.map((model) => ({ activityId, id, model }));
    return cfg.getParticleList(id, activityId).map((particle) => ({ activityId, id, particle }));
  }
  /** By how much an entry's model stands lower than the bottom of its group. */
  getYOffset(id: number): number {
    return this.cfg.getYOffset(id, this.activityId);
  }
}

/*
 * Lets the player pick a blessing from a list and send it, and shows the prizes, today's count and
 * the time left. The list is filled and the last choice marked once in initCommon; refresh then
 * redraws the count, the button and the prizes from NationalDayBlessMgr and NationalDayBlessCfg. A
 * tap sends the row id of the marked line, and redrawsOn names the messages that bring the next
 * refresh. Opening the page also clears the static isOnce and raises the dot event for it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { DotMgr } from '../../../app/dot/DotMgr';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_FestivalNationalDayBless } from '../../../ids/activities';
import { DotEvent_festivalUI_subNationalDayBless_login } from '../../../ids/dotEvents';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onGuoqingZhufuNty } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import { keepStaticsOfRole } from '../../../platform/single';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { NationalDayBlessCfg } from './NationalDayBlessCfg';
import { NationalDayBlessMgr } from './NationalDayBlessMgr';

/** How much higher a row is than its text. */
const ROOM = 16;

/** A blessing. */
export class SubNationalDayBlessUI_IR extends ItemRenderer<number> {
  declare bgImg: Image;
  declare descLabel: Label;

  override dataChanged(): void {
    this.descLabel.text = NationalDayBlessCfg.ins().getStatementsById(this.data);
    // The text has to be set first, since its measured height gives the row's: 40 high makes the
    // row and its background 56.
    this.height = this.bgImg.height = this.descLabel.textHeight + ROOM;
  }
}

/** Once a day the player gives a blessing, and wins one of the prizes. */
export class SubNationalDayBlessUI extends PanelUILayer<TabData | void> {
  /** The page has not been looked at yet. */
  static isOnce = true;
  readonly pskinName = 'subNationalDayBlessUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onGuoqingZhufuNty, NetMsg_ACTIVITY_ActivityGet];
  declare timeTickLabel: Label;
  declare blessScroller: Scroller;
  declare rewardScroller: Scroller;
  declare viewDescLabel: Label;
  declare countLabel: Label;
  declare blessBtn: Button;
  declare gotImg: Image;
  private readonly activity = act(this.data?.activityId || Activity_FestivalNationalDayBless);
  private readonly lines = new ArrayCollection<number>();
  private list!: List<number>;

  protected override initCommon(): void {
    const cfg = NationalDayBlessCfg.ins();
    const { activity } = this;
    this.list = this.bindList(this.blessScroller, {
      dp: this.lines,
      ir: SubNationalDayBlessUI_IR,
      irsn: 'nationalDayBless_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
    this.lines.source = cfg.getCnfIds(activity.plan());
    // Follows the filling of the list, whose rows it points at. The stored choice counts from 1
    // and the list from 0, so choice 3 marks index 2, and no choice yet marks the first.
    this.list.selectedIndex = NationalDayBlessMgr.ins().getSelectIdx() - 1;
    this.bindLink(this.viewDescLabel, () => openPanel(Panel_SysDescUI, { key: cfg.getSysDescKey(activity.plan(), activity.id) }));
    this.bindTap(this.blessBtn, () => this.bless());
    // Cleared before the event, so that a dot check run by it already finds the page seen.
    SubNationalDayBlessUI.isOnce = false;
    DotMgr.ins().triggerDotEvent(DotEvent_festivalUI_subNationalDayBless_login);
  }
  private bless(): void {
    // With nothing selected the index finds no id, and no request is sent.
    const cfgId = this.lines.source[this.list.selectedIndex];
    if (!cfgId) return;
    this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: this.activity.id, cfgId }, () => SN.AMTK('n_send_success'), 'bless');
  }

  protected override refresh(): void {
    const { activity } = this;
    const used = NationalDayBlessMgr.ins().getUsedCount();
    this.countLabel.text = String(used);
    // One blessing is enough to swap the button for the got mark.
    show(!used, this.blessBtn);
    show(used > 0, this.gotImg);
    rewardStrip(this.rewardScroller, NationalDayBlessCfg.ins().getRewards(activity.plan(), activity.id), { irsn: 'reward_auxitem08', gap: 8 });
    this.countdown(this.timeTickLabel, activity.endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
}
keepStaticsOfRole(SubNationalDayBlessUI);

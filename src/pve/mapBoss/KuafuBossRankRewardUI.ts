/*
 * Shows the rewards of the boss event in a window with two tabs, one page for guilds and one for
 * single roles. Each page gets its row ids from KuafuBossCfg and hands the bare ids to a scroller;
 * the row renderer looks up texts and rewards by id. The guild page splits one id list over two
 * scrollers by the sign of the id.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { ArrayCollection, type Button, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { KuafuBossCfg } from './KuafuBossCfg';
import { KuafuBossPreviewRewardItem1_IR, KuafuBossRankRewardItem_IR } from './kuafuBossRows';

const Tab_Preview = 153;
const Tab_Rank = 154;

/** What the guilds win, and who strikes the great blows. */
export class SubKuafuBossRewardPreviewUI extends PanelUILayer {
  readonly pskinName = 'subKuafuBossRewardPreviewUISkin';
  declare rankScroller: Scroller;
  declare specialScroller: Scroller;

  protected override initCommon(): void {
    const ids = KuafuBossCfg.ins().getGuildRankRewardIds();
    // Both lists use the same renderer and skin; the row itself tells a place from a special
    // reward by its id.
    const fill = (scroller: Scroller, rows: number[]): unknown =>
      this.bindList(scroller, {
        dp: new ArrayCollection(rows),
        ir: KuafuBossPreviewRewardItem1_IR,
        irsn: 'kuafubossreward_item01',
        layout: new VerticalLayout({ gap: 2 }),
      });
    fill(
      this.rankScroller,
      ids.filter((id) => id >= 1),
    );
    // Ids of 0 and below are no places. They are shown from the highest down, so ids -1, 0, 1, 2
    // give 0, -1 here and 1, 2 in the list above.
    fill(this.specialScroller, ids.filter((id) => id <= 0).toReversed());
  }
}

/** What the roles win. */
export class SubKuafuBossRankRewardUI extends PanelUILayer {
  readonly pskinName = 'subKuafuBossRankRewardUISkin';
  declare rewardScroller: Scroller;

  protected override initCommon(): void {
    const dp = new ArrayCollection(KuafuBossCfg.ins().getPersonalRankRewardIds());
    const layout = new VerticalLayout({ gap: 1 });
    this.bindList(this.rewardScroller, { dp, ir: KuafuBossRankRewardItem_IR, irsn: 'kuafubossreward_item02', layout });
  }
}

export class KuafuBossRankRewardUI extends TabHubUI {
  readonly pskinName = 'kuafuBossRankRewardUISkin';
  declare previewBtn: Button;
  declare rankBtn: Button;
  protected readonly firstTab = Tab_Preview;

  /**
   * The pages are given as functions, so building the tabs does not yet create a page.
   */
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_Preview, button: this.previewBtn, page: () => new SubKuafuBossRewardPreviewUI(), tellAgain: true },
      { id: Tab_Rank, button: this.rankBtn, page: () => new SubKuafuBossRankRewardUI(), tellAgain: true },
    ];
  }
}

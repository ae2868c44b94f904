import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { Guild2Mgr } from '../Guild2Mgr';
import { GuildCfg } from '../GuildCfg';
import { GuildRewardItem02_IR } from './GuildRewardItem02_IR';

/** What the levels of the guild's activity bring, around the one that it has. */
export class GuildRewardDetailUI extends PanelUILayer {
  /** How many levels are shown on either side of the present one. */
  static readonly REWARD_DETAILED_NUM = 20;
  readonly pskinName = 'guildRewardDetailUISkin';
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: -2, paddingLeft: 1, paddingTop: 1 });
    const dp = new ArrayCollection(this.levels());
    this.bindList(this.rewardScroller, { dp, ir: GuildRewardItem02_IR, irsn: 'guildreward_item02', layout });
  }
  private levels(): number[] {
    const around = GuildRewardDetailUI.REWARD_DETAILED_NUM;
    const centre = Math.max(Guild2Mgr.ins().getActiveLv(), around);
    return GuildCfg.ins()
      .getGuildActiveLvIds()
      .filter((lv) => lv > centre - around && lv <= centre + around);
  }
}

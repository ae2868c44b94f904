/*
 * Lists the daily rewards level by level in a scroller. The list data is bare level ids from the
 * table, and each row looks up its own rewards from its id.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ArrayCollection, type Image, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { GuildBenefitDetail_IR } from './GuildBenefitDetail_IR';
import { GuildBenefitDetailCfg } from './GuildBenefitDetailCfg';

/** What the benefit is at each level of the guild. */
export class GuildBenefitDetailShowUI extends PanelUILayer {
  readonly pskinName = 'guildBenefitEveryDayDetailUISkin';
  /**
   * Declared optional, so bindFrame may be handed undefined here.
   */
  declare bgComp?: BgComp;
  declare bkImg: Image;
  declare levelScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    const dp = new ArrayCollection(GuildBenefitDetailCfg.ins().getAllIds());
    this.bindList(this.levelScroller, { dp, ir: GuildBenefitDetail_IR, irsn: 'guildBenefit_item', layout: new VerticalLayout({ gap: 0 }) });
  }
}

/*
 * Lists the draws made on one dial, in a panel of its own. The activity id given on opening picks
 * both the title and the log that is asked for. Each refresh requests the log again and puts the
 * answer into the collection behind the list, and an award message triggers such a refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { getTitleStr } from '../../../common/UIUtil';
import { Activity_TreasureGodPetDial, Activity_WonderfulRechargeLuxuryGift } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_onTreasureAward, NetMsg_ACTIVITY_TreasureInfo } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { GodPetDialLogItem_IR } from './TreasureLogItem_IR';

const titles: Readonly<Record<number, string>> = {
  [Activity_TreasureGodPetDial]: 'lianyaojilu',
  [Activity_WonderfulRechargeLuxuryGift]: 'zhongjiangjilu',
};

/** Who drew what from a dial that has no room for its log. */
export class GodPetDialLogUI extends PanelUILayer<{ activityId: number } | void> {
  readonly pskinName = 'godPetDialLogUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onTreasureAward];
  /**
   * These declarations create no fields, so they cannot overwrite parts that the base class has
   * set. The optional ones may be absent from a skin.
   */
  declare bgComp?: BgComp;
  declare bgImg?: SceneNode;
  declare titleLabel?: Label;
  declare logScroller: Scroller;
  /**
   * Opened without data, the panel shows the log of the god pet dial.
   */
  private readonly activityId = this.data?.activityId ?? Activity_TreasureGodPetDial;
  private readonly log = new ArrayCollection<Messages['TreasureLogEntry']>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bgImg);
    if (this.titleLabel) this.titleLabel.text = getTitleStr(titles[this.activityId] ?? '');
    this.bindList(this.logScroller, { dp: this.log, ir: GodPetDialLogItem_IR, irsn: 'treasuregodpetlog_item' });
  }
  protected override refresh(): void {
    // The collection stays the same object and only its content changes, because the list was
    // bound to it once in initCommon.
    this.requestMsg(NetMsg_ACTIVITY_TreasureInfo, { activityId: this.activityId }, ({ record }) => this.log.replaceAll([...record]));
  }
}

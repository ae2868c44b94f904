/*
 * Lets the player pick one type of prize for each quality and sends the picks together. The map of
 * choices is filled from OptionalTreasureMgr, shared with the rows, and changed only by the
 * listener that hears each row's local message. Nothing reaches the server until the OK button
 * sends the map; the other two buttons close the panel and drop the picks.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { Activity_FestivalOptionalTreasure_5017 } from '../../../ids/activities';
import { LocalMsg_OPTIONALTREASURE_SelChange } from '../../../ids/localMessages';
import { NetMsg_FESTIVALSCHOOLOPEN_KaixueZixuanLottryType } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { OptionalTreasureCfg } from './OptionalTreasureCfg';
import { OptionalTreasureMgr } from './OptionalTreasureMgr';
import { OptionTreasureItem_IR } from './OptionTreasureItem_IR';

const QUALITIES = [1, 2, 3];

/** Chooses what a draw may bring: one type of each quality. */
export class OptionalTreasureChooseUI extends PanelUILayer<{ activityId?: number } | void> {
  readonly pskinName = 'resource/custom_skins/optionalTreasureChooseUISkin.exml';
  declare closeBtn: Button;
  declare returnBtn: Button;
  declare okBtn: Button;
  declare chooseScroller: Scroller;
  private readonly activityId = this.data?.activityId ?? Activity_FestivalOptionalTreasure_5017;
  private readonly choice = new Map<number, number>();

  protected override initCommon(): void {
    leaveWith(this, act(this.activityId));
    for (const button of [this.closeBtn, this.returnBtn]) this.bindTap(button, () => this.close());
    this.bindTap(this.okBtn, () => this.send());
    // Bound before the list, because a row announces its type as soon as it gets its data, not
    // only when the player changes it. Ids of 0 are ignored, so a row without a valid type can't
    // overwrite a choice.
    this.addLocalMsgListener(LocalMsg_OPTIONALTREASURE_SelChange, ({ quality, id }) => {
      if (QUALITIES.includes(quality) && id > 0) this.choice.set(quality, id);
    });
    const { activityId, choice } = this;
    const rows = QUALITIES.map((id) => ({ id, actIds: OptionalTreasureCfg.ins().getTypesByQuality(id, activityId), activityId, choice }));
    const dp = new ArrayCollection(rows.filter(({ actIds }) => actIds.length > 0));
    // Filled for all rows up front, so OK sends a full set even if the player touches nothing.
    for (const { id } of dp.source) choice.set(id, OptionalTreasureMgr.ins().getChosenType(id, activityId));
    this.bindList(this.chooseScroller, {
      dp,
      ir: OptionTreasureItem_IR,
      irsn: 'festival_optional_treasure_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
  }
  private send(): void {
    // Goes in the order of QUALITIES, whatever order the player picked in. A quality without a
    // choice is left out: with types for 1 and 3 only, two ids are sent.
    const lottryTypes = QUALITIES.flatMap((quality) => this.choice.get(quality) ?? []);
    NetMsgHdlr.ins().requestMsg(NetMsg_FESTIVALSCHOOLOPEN_KaixueZixuanLottryType, { lottryTypes, actId: this.activityId });
    this.close();
  }
}

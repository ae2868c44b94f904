/*
 * Shows the end of a CQZD event from the one message the panel is opened with: the role's own
 * rewards go to the base panel through result, and the holder of the summit is drawn here as a
 * name and a figure.
 */
import { type EventResult, EventResultUI, toRewards } from '../../../common/event/EventResultUI';
import { McCompGrp } from '../../../common/McCompGrp';
import { serverName } from '../../../common/rank/person';
import { userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import { shownWidth } from '../../../common/uiLayout';
import type { Messages } from '../../../ids/messages';
import type { Group, Image, Label } from '../../../platform/ui/controls';

/** How much wider than the name its ground is. */
const NAME_MARGIN = 5;

/** How the CQZD event ended: who holds the summit, and what the role has won. */
export class CQZDRewardUI extends EventResultUI<{ cqzd_end_nty: Messages['CqzdEndNty'] }> {
  override readonly pskinName = 'cqzdRewardUISkin';
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare nameBgImg: Image;
  private readonly figure = new McCompGrp();

  protected override initCommon(): void {
    super.initCommon();
    this.figure.standIn(this.mcGrp);
  }
  protected override result(): EventResult {
    return { rewards: [toRewards(this.data.cqzd_end_nty.myRewards)] };
  }
  protected override refresh(): void {
    super.refresh();
    const { top1Info } = this.data.cqzd_end_nty;
    // Both a missing record and one with id 0 mean that nobody holds the summit.
    const top1 = top1Info?.id ? top1Info : undefined;
    this.nameLabel.text = top1 ? serverName(top1.name, top1.id) : '';
    this.nameBgImg.visible = !!top1;
    // The width is measured from the label, so the name has to be set before.
    this.nameBgImg.width = shownWidth(this.nameLabel) + NAME_MARGIN;
    // Without a holder there is no career and no look to dress the figure in.
    if (!top1) return;
    this.figure.setProfession(top1.career);
    this.figure.refresh(userInfo2RoleSkinDatas(top1));
  }
}

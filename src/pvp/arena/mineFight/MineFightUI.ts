/*
 * The entry to the mine fight: one cell for each kind of mine, and a button to rob others. Cells
 * and kinds are matched by position in MineFightBattleType, both when taps are bound and when
 * refresh sets the dots from MineFightMgr.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { openPanel } from '../../../common/openPanel';
import { DotEvent_MineFightRefresh } from '../../../ids/dotEvents';
import { LocalMsg_MINEFIGHT_DigRewardDrawn } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { type Button, Component, type Group, type Label, type Parts } from '../../../platform/ui/controls';
import { MineFightMgr } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';
import { MineFightBattleType } from './mineKinds';

/** The way to the mines of one kind. */
export class MineKindCell extends Component {
  declare nameLabel: Label;
  /** Says that a cart is on its way. */
  declare diggingGrp: Group;
}

/** The mines of all kinds, and the way to rob others. */
export class MineFightUI extends PanelUILayer {
  readonly pskinName = 'mineFightUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_MINEFIGHT_Nty30477, Net.NetMsg_MINEFIGHT_Nty30479];
  protected override readonly redrawsOnLocal = [LocalMsg_MINEFIGHT_DigRewardDrawn];
  declare mineCompList: Parts<MineKindCell, 3>;
  declare explainBtn: Button;
  declare robBtn: Button;

  protected override initCommon(): void {
    this.mineCompList.forEach((place, i) => {
      const kind = MineFightBattleType[i];
      // Relies on each kind in MineFightBattleType having an entry in MineFightUtil's table.
      place.nameLabel.text = MineFightUtil.getMineNameByType(kind)!;
      this.bindTap(place, () => openPanel(Panel.Panel_MineFightAreaUI, { mineFightType: kind }));
      this.addDotImg(place);
    });
    this.addDotImg(this.robBtn);
    this.bindPanel(this.explainBtn, Panel.Panel_MineFightExplainUI);
    this.bindPanel(this.robBtn, Panel.Panel_MineFightRobUI);
  }
  protected override refresh(): void {
    const mgr = MineFightMgr.ins();
    this.mineCompList.forEach((place, i) => {
      const kind = MineFightBattleType[i];
      place.diggingGrp.visible = mgr.isHasDiggingkByType(kind);
      // Lights up when an unlocked cart at home has room in its team and some candidate is in no
      // digging team.
      this.switchDotImg(place, mgr.isHasOtherPersonsCanUPByType(kind) && mgr.isHasCarBackByType(kind));
    });
    // Counts attempts that have come back but are not yet booked, as this panel does not book them
    // itself.
    this.switchDotImg(this.robBtn, mgr.isHasRobTimes());
    // Needed for redraws without a push, such as the one after a plan is chosen, which brings no
    // dot event of its own.
    DotMgr.ins().triggerDotEvent(DotEvent_MineFightRefresh);
  }
}

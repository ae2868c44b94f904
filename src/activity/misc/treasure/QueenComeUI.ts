/*
 * Presents one fixed partner with her model, skill and strength, counts down to the end of the
 * activity and leads on to the treasure panel. Nearly all that is shown follows from the constants
 * below; the icon address and the end time are looked up. Each button goes through leave, which
 * plays the sound and closes the panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { McCompGrp } from '../../../common/McCompGrp';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import { Activity_KaifuQueenCome } from '../../../ids/activities';
import { AuxType_partner } from '../../../ids/auxTypes';
import { Panel_QueenTreasureUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, Group, Label } from '../../../platform/ui/controls';
import type { PartnerSkillCell } from '../../../pet/partner/PartnerStarCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';

/** The queen on show: her look and her skill have the same number. */
const QUEEN = 2011;
const QUEEN_STAR = 1;
/**
 * A ready text, not worked out from the partner: it stays the same when QUEEN or QUEEN_STAR
 * changes.
 */
const QUEEN_FC = '184400';
const SCALE = 1.4;

/** A partner whom the treasure may bring while she is here, and the way to it. */
export class QueenComeUI extends PanelUILayer {
  readonly pskinName = 'QueenComeUISkin';
  declare mcGrp: Group;
  declare fcLabel: Label;
  declare leftTimeLabel: Label;
  declare detailSkillComp: PartnerSkillCell;
  declare closeBtn: Button;
  declare returnBtn: Button;
  declare goTreasureBtn: Button;

  protected override initCommon(): void {
    leaveWith(this, act(Activity_KaifuQueenCome));
    for (const button of [this.closeBtn, this.returnBtn]) this.bindTap(button, () => this.leave(), false);
    this.bindTap(
      this.goTreasureBtn,
      () => {
        // The panel is told to close before the treasure opens, and leave has then already played
        // the tap sound.
        this.leave();
        openPanel(Panel_QueenTreasureUI);
      },
      false,
    );
    const queen = new McCompGrp(RoleMgr.ins().getOldProfession());
    queen.standIn(this.mcGrp, SCALE);
    // Only the partner is given a look here.
    queen.refresh({ [AuxType_partner]: QUEEN });
    this.fcLabel.text = QUEEN_FC;
    this.detailSkillComp.iconImg.source = Aux2Mgr.ins().getCfg(AuxType_partner).getActSkillIconUrl(QUEEN);
    this.detailSkillComp.showStar(QUEEN_STAR);
    // The end time is passed as a function, so it can be asked for afresh. Seconds are cut to
    // whole ones: 59.8 shows as 59.
    this.countdown(
      this.leftTimeLabel,
      () => act(Activity_KaifuQueenCome).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private leave(): void {
    SN.playEffect(Sound_BtnTap);
    this.close();
  }
}

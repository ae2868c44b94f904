import { CommonGiftUI } from '../../activity/base/CommonGiftUI';
import { McCompGrp } from '../../common/McCompGrp';
import { showcase } from '../../common/model/showcase';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { AuxType_tiannv } from '../../ids/auxTypes';
import { RoleMgr } from '../../role/RoleMgr';

/** The look that the packs are about. */
const TIANNV_SKIN = [1, 4703] as const;

/** Packs around the looks of the heavenly maid. */
export class TiannvSkinGiftUI extends CommonGiftUI {
  protected override refreshDafult(): void {
    const figure = new McCompGrp(RoleMgr.ins().getProfession());
    figure.setLarge(true);
    figure.refresh({ [AuxType_tiannv]: AuxUtil.calcCompSkinId(...TIANNV_SKIN) });
    showcase(this.mcGrp, { figure });
  }
}

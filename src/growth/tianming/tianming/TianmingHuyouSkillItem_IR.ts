import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { setGrey } from '../../../common/uiTouch';
import { Panel_TianmingHuyouSkillTipUI } from '../../../ids/panels';
import type { Image, Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../../aux2/Aux2Util';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

/** A skill of the guard, or the level that unlocks it. */
export class TianmingHuyouSkillItem_IR extends PanelRow<number> {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare unlockImg: Image;
  declare unlockLabel: Label;
  declare lvImg: Image;
  declare lvLabel: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.iconImg, () => openPanel(Panel_TianmingHuyouSkillTipUI, { skillId: this.data }));
  }
  override dataChanged(): void {
    const [cfg, id] = [TianmingCfg.ins(), this.data];
    const unlockLv = cfg.getHuyouSkillActiveLv(id);
    const locked = TianmingMgr.ins().getHuyouLv() < unlockLv;
    this.iconImg.source = cfg.getHuyouSkillIconUrl(id);
    this.bgImg.source = Aux2Util.getPassiveBg(cfg.getHuyouSkillQualityLv(id));
    this.typeImg.source = '67beidong';
    setGrey(this.iconImg, locked);
    show(locked, this.unlockImg, this.unlockLabel);
    show(!locked, this.lvImg, this.lvLabel);
    this.unlockLabel.text = unlockLv + SN.GS('ji') + SN.GS('system_jiesuo');
    this.lvLabel.text = `Lv.${TianmingMgr.ins().getHuyouSkillLv(id)}`;
  }
}

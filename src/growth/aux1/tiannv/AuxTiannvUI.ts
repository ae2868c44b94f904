/*
 * Shows the page of one kind of tiannv by narrowing the common AuxUI page. It keeps the selection
 * on the stage reached, hides the controls for paging and dressing, and draws the skills that
 * TiannvUtil lists for the kind. The figure depends on shared state: a skin worn by the first kind
 * replaces the look on the pages of the other kinds too.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { TabHubUI } from '../../../app/TabHubUI';
import { openPanel } from '../../../common/openPanel';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { Func_TiannvStarPower } from '../../../ids/functions';
import { Panel_TiannvSkillUI } from '../../../ids/panels';
import { AuxMgr } from '../AuxMgr';
import { AuxUI } from '../AuxUI';
import { Look_Skin } from '../auxTypes';
import { AuxUtil } from '../AuxUtil';
import { showTNSkill } from './tnSkills';
import { TiannvUtil } from './TiannvUtil';
import { Tab_StarPower } from './tabs';

/** One of the four kinds of tiannv. All of them show the skin that the first one wears. */
export class AuxTiannvUI extends AuxUI {
  /**
   * The first kind's manager, whichever kind the page is for, because the worn skin is read from
   * there.
   */
  private readonly tiannv = AuxMgr.ins().getMgr(AuxType_tiannv);
  private skillComp1PosX = 0;

  protected override initCommon(): void {
    // Read before anything else, since refreshSkill may move this cell and its place in the layout
    // would then be lost.
    this.skillComp1PosX = this.skillCompList[0].x;
    super.initCommon();
    this.bindTap(this.shouhuBtn, () => this.openStarPower());
  }
  private openStarPower(): void {
    // Star power is a sibling tab, so the jump works only while the page sits in a tab hub.
    if (this.parent instanceof TabHubUI && FuncUtil.checkFuncOpen(Func_TiannvStarPower)) this.parent.selTab(Tab_StarPower);
  }

  /** Without arrows: only the present stage is shown. */
  protected override refresh(): void {
    const lv = this.auxBaseMgr.getLv();
    // The selection must catch up before the base class draws: after a rise from 1 to 2 it would
    // otherwise still draw stage 1.
    if (this.lvSel !== lv) this.forceSelAux(lv);
    super.refresh();
  }
  protected override refreshMC(): void {
    const worn = this.tiannv.getSkinType() === Look_Skin;
    // The two cases use different keys: a worn skin goes under the first kind's key, a stage under
    // the key of this page's kind.
    const looks = worn ? { [AuxType_tiannv]: AuxUtil.calcCompSkinId(Look_Skin, this.tiannv.getSkinId()) } : { [this.auxType]: this.selLook };
    this.mcCompGrp.clear();
    this.mcCompGrp.refresh(looks);
  }
  protected override refreshPreNextBtn(): void {
    this.preBtn.visible = this.nextBtn.visible = false;
  }
  /** Without the button that wears a look: her stages can only be looked at. */
  protected override refreshDressBtn(): void {
    this.hadDressImg.visible = this.dressBtn.visible = false;
  }
  protected override refreshUpFcLabel(): void {
    this.upFcLabel.visible = false;
  }
  protected override onNetMsg_AUX_huanhuaSkin(): void {
    this.refreshDressBtn();
    this.refreshMC();
  }
  protected override onUpgradeAndHuanhua(): void {
    // After a rise the first kind stops here and keeps its look; the others go on to the base
    // class, which asks for the new stage to be worn.
    if (this.auxType !== AuxType_tiannv) super.onUpgradeAndHuanhua();
  }

  protected override getSkillIds(): number[] {
    return TiannvUtil.getSkillIds(this.auxType);
  }
  protected override refreshSkill(): void {
    const ids = this.getSkillIds();
    this.skillCompList.forEach((comp, i) => {
      comp.visible = i < ids.length;
      if (comp.visible) showTNSkill(comp, ids[i]);
    });
    // Starts from the stored x and not the cell's present one, so repeated refreshes give the same
    // place. With the outer places at 124 and 424 the cell lands at 274.
    if (ids.length === 1) this.skillCompList[0].x = (this.skillComp1PosX + this.skillCompList.at(-1)!.x) / 2; // the middle of all places
  }
  /**
   * The index counts the cells, which refreshSkill fills from the same list, so cell and skill id
   * match.
   */
  protected override onAuxSkillCompTab(index: number): void {
    openPanel(Panel_TiannvSkillUI, { skillId: this.getSkillIds()[index] });
  }
}

/*
 * Runs the panel in which a pet's exclusive neidan is put on and raised in level and stage. The
 * shared base class handles the two tabs and asks this class for the worn neidan, the stage text
 * and the requests to send. While nothing is worn, a group with the pet's own item and an equip
 * button is shown instead. All three actions go out as one message that differs only in `opType`,
 * and the panel redraws itself when the inset list, the bag or a resolve message arrives.
 */
import type { Tab } from '../../app/TabHubUI';
import { SN } from '../../boot/SN';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import type { ItemCell } from '../../common/item/ItemCell';
import { standFigure } from '../../common/model/standFigure';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { type GradeParts, showGrade } from '../gradeMarks';
import { Tab_ExcNeidanStage, Tab_ExcNeidanUpgrade } from '../tabs';
import { excNeidanLooks } from './excNeidanLooks';
import type { Neidan } from './NeidanBaseCfg';
import { NeidanRaiseUI } from './NeidanRaiseUI';
import { canWearExcNeidan, wornExcNeidan } from './neidanSteps';
import { showNeidan } from './neidanTexts';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';
import { Exc_Inset, Exc_Up, Exc_Upgrade } from './PetNeidanMsgHdlr';

/** The neidan that only this pet can wear. It changes the pet's figure and gives it a skill. */
export class PetExcNeidanUI extends NeidanRaiseUI<{ typeId: number; tabType?: number } | void> implements GradeParts {
  readonly pskinName = 'petExcNeidanUISkin';
  declare mcGrp: Group;
  declare nameBgImg: Image;
  declare jipinImg: Image;
  declare godImg: Image;
  declare qualityLabel: Label;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare skillLabel: Label;
  declare detailBtn: Button;
  declare fenjieBtn: Button;
  /** Puts the neidan on; shown until the pet wears it. */
  declare equipGrp: Group;
  declare neidanComp: ItemCell;
  declare neidanNameLabel: Label;
  declare equipBtn: Button;
  protected readonly cfg = PetExcNeidanCfg.ins();
  /**
   * Taken from the data once, while the object is being built, so later changes to the data don't
   * reach it. It is -1 when the panel is opened without data.
   */
  private readonly typeId = this.data?.typeId ?? -1;

  protected createTabs(): readonly Tab[] {
    return [
      { id: Tab_ExcNeidanUpgrade, button: this.lvTabBtn },
      { id: Tab_ExcNeidanStage, button: this.stageTabBtn },
    ];
  }
  protected get firstTab(): number {
    // Only the stage tab can be asked for: a missing or unknown `tabType` falls back to the level
    // tab.
    return this.data?.tabType === Tab_ExcNeidanStage ? Tab_ExcNeidanStage : Tab_ExcNeidanUpgrade;
  }
  protected get neidan(): Neidan | undefined {
    return wornExcNeidan(this.typeId);
  }
  private get ownItemId(): number {
    // This is the item that the config assigns to the pet, whether or not the pet wears or the
    // player holds it. `neidan` above is the worn one.
    return Aux2Mgr.ins().getCfg(AuxType_pet).getExcNeidanId(this.typeId);
  }

  protected override initCommon(): void {
    const { typeId } = this;
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_PetExcNeidanDetailUI, { typeId }));
    this.bindPanel(this.fenjieBtn, Panel.Panel_PetExcNeidanFenjie);
    this.bindTap(this.equipBtn, () => this.equip());
    this.addDotImg(this.equipBtn);
    standFigure(this.mcGrp, excNeidanLooks(typeId));
    super.initCommon();
  }
  protected override regNetMsgHdlrs(): void {
    // The insets decide whether the equip group shows, and the bag holds the level, the stage and
    // the number held, so a change in either has to redraw both the group and the skill. The name
    // and the grade depend on the pet alone and are left as they are.
    for (const id of [Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty, Net.NetMsg_BAG_onItemChange, Net.NetMsg_PETNEIDAN_PetNeidanResolve])
      this.addNetMsgHdlr(id, () => {
        this.refreshGrp();
        this.refreshSkill();
      });
  }
  protected override refresh(): void {
    this.nameLabel.text = Aux2Mgr.ins().getMgr(AuxType_pet).getName(this.typeId);
    UIUtil.initAuxColourItemName(this.nameLabel, this.typeId, AuxType_pet, true);
    showGrade(this, this.typeId);
    this.refreshSkill();
  }
  private refreshSkill(): void {
    const shown = PetExcNeidanMgr.ins().getShownNeidan(this.typeId);
    // With `||`, an empty description falls back to the same text as a pet without an exclusive
    // neidan.
    this.skillLabel.text = (shown && this.cfg.getNeidanSkillDescByStage(shown.itemId, shown.stage)) || SN.GS('wu');
  }
  protected override refreshGrp(): void {
    super.refreshGrp();
    // The equip group needs both conditions: a pet that wears its neidan has nothing to put on,
    // and one without an own item has nothing to offer.
    show(!this.neidan && this.ownItemId > 0, this.equipGrp);
    if (this.equipGrp.visible) this.refreshEquipGrp();
    // The fc isn't zero just because nothing is worn: the manager then reckons with the pet's own
    // neidan at its lowest level and stage.
    UIUtil.setFcComp(this.fcComp, PetExcNeidanMgr.ins().getExcNeidanFc(this.typeId));
  }
  private refreshEquipGrp(): void {
    const { cfg, ownItemId: itemId } = this;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    const name = UIUtil.fontTag(UIUtil.getQualityColorLCBGStr(cfg.getNeidanQuality(itemId)), cfg.getNeidanName(itemId));
    showNeidan(this.neidanComp, cfg, itemId);
    // The count is green as soon as one piece is held and red without any: three held pieces read
    // (3/1) in green, none reads (0/1) in red.
    this.neidanNameLabel.htmlText = name + UIUtil.fontTag(held ? UIUtil.GREEN_COLOR1_STR : UIUtil.RED_COLOR1_STR, `(${held}/1)`);
    this.switchDotImg(this.equipBtn, canWearExcNeidan(this.typeId));
  }

  protected stageLines({ itemId, stage }: Neidan): readonly string[] {
    return [this.cfg.getNeidanSkillDescByStage(itemId, stage)];
  }
  protected sendUpgrade(): void {
    this.requestOnce(Net.NetMsg_PETNEIDAN_PetExcNeidanUpgrade, { petId: this.typeId, opType: Exc_Upgrade });
  }
  protected sendUp(): void {
    this.requestOnce(Net.NetMsg_PETNEIDAN_PetExcNeidanUpgrade, { petId: this.typeId, opType: Exc_Up });
  }
  private equip(): void {
    // One piece of the pet's own item must pass `holds` before the request is sent.
    if (this.holds([[this.ownItemId, 1]])) this.requestOnce(Net.NetMsg_PETNEIDAN_PetExcNeidanUpgrade, { petId: this.typeId, opType: Exc_Inset });
  }
}

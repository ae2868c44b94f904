/*
 * Lays out a talisman tip from three values that a subclass supplies: an item id, attribute pairs
 * and skill ids. The parts are filled from top to bottom, and each part that needs more room
 * enlarges the background and pushes down what lies below it. Heights and positions are added to
 * those already set, so the layout has to run once on fresh parts.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { TalismanCfg } from './TalismanCfg';
import type { TalismanIconCell } from './TalismanIconCell';
import { TalismanUtil } from './TalismanUtil';

const FABAO_TO_BGIMG_HEIGHT = 25;
const BELOW_SKILLS = 50;
const VALUE_COLOUR = 'a0e2f0';

/** Tells of a talisman: its attributes, and up to three skills below them. The tip grows with what it says. */
export abstract class FabaoTypeTipUI<Data> extends PanelUILayer<Data> {
  /** Of a skill: for each further line of its text, and with one line. */
  static readonly SKILL_DESC_ADD_HEIGHT = 26;
  static readonly SKILL_MIN_HEIGHT = 72;

  declare baseImg: Image;
  declare tipLable: Label;
  declare nameLabel: Label;
  declare qualityLabel: Label;
  declare fabaoComp: TalismanIconCell;
  declare fcLabel: Label;
  declare attrType1Label: Label;
  declare attrType2Label: Label;
  declare attrType3Label: Label;
  declare skillGrp: Group;
  declare skillGrpList: Parts<Group, 3>;
  declare skillNameLabelList: Parts<Label, 3>;
  declare skillDescLabelList: Parts<Label, 3>;

  protected abstract readonly itemId: number;
  protected abstract readonly skillIds: readonly number[];
  protected abstract readonly attrs: readonly AttrPair[];
  protected get nameText(): string {
    return TalismanCfg.ins().getFabaoName(this.itemId);
  }

  protected override initCommon(): void {
    this.showLooks();
    const labels = [this.attrType1Label, this.attrType2Label, this.attrType3Label];
    fillAttrs(labels, this.attrs, { sep: ':  ', colour: VALUE_COLOUR, valueText: (_, value) => String(value), keepPlace: true });
    this.fcLabel.text = String(fcOfEach(this.attrs));
    // The skin has room for one attribute line, so three attributes add 2 * 25 = 50. Math.max
    // keeps an empty list at 0 instead of shrinking the tip by 25.
    const more = (Math.max(this.attrs.length, 1) - 1) * FABAO_TO_BGIMG_HEIGHT;
    this.baseImg.height += more;
    this.skillGrp.y += more;
    this.tipLable.y += more;
    show(this.skillIds.length > 0, this.skillGrp);
    if (this.skillIds.length) this.showSkills();
  }
  private showLooks(): void {
    const quality = TalismanCfg.ins().getFabaoQuality(this.itemId);
    this.nameLabel.text = this.nameText;
    this.qualityLabel.text = SN.GS(TalismanUtil.quality2Str(quality));
    this.nameLabel.textColor = this.qualityLabel.textColor = getQualityColorDCBG(quality);
    this.fabaoComp.showTalisman(this.itemId);
  }
  private showSkills(): void {
    const names = this.skillNameLabelList;
    const texts = this.skillDescLabelList;
    let height = 0;
    this.skillGrpList.forEach((block, i) => {
      const skill = this.skillIds[i];
      // Hidden blocks leave before the height is touched, so they take up no room.
      show(!!skill, block);
      if (!skill) return;
      block.y = height;
      names[i].text = TalismanUtil.getSkillName(skill);
      texts[i].htmlText = TalismanUtil.getSkillTypeDesc(skill) + TalismanUtil.getSkillDescByLv(skill, 1);
      names[i].textColor = texts[i].textColor = TalismanUtil.getSkillQualityColor(skill);
      // numLines depends on the text, so htmlText must be set before this. A text of three lines
      // gives 2 * 26 + 72 = 124.
      block.height = (texts[i].numLines - 1) * FabaoTypeTipUI.SKILL_DESC_ADD_HEIGHT + FabaoTypeTipUI.SKILL_MIN_HEIGHT;
      height += block.height;
    });
    // Skills of one and three lines give 72 + 124 = 196, so the background and the label below
    // both move on by 246.
    this.baseImg.height += height + BELOW_SKILLS;
    this.tipLable.y += height + BELOW_SKILLS;
  }
}

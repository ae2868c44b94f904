/*
 * Shows one formation, chosen by the type id the panel was opened with: its figure, name, level,
 * own attributes, team attribute and fighting capacity. The figure is set up once, as it is drawn
 * from the id alone, while all that depends on the level is read again on each refresh. Both the
 * background and the frame are optional in the skin.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { setFcComp } from '../../../common/uiFormat';
import { centerHorzLabelList } from '../../../common/uiCenter';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Group, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { exactForm } from './attrTexts';
import { MagicCfg } from './MagicCfg';
import { MagicMgr } from './MagicMgr';
import { showZhenfa, teamAttr, zhenfaAttrs } from './zhenfaTexts';

/** What one formation gives. */
export class MagicZhenfaDetailUI extends PanelUILayer<{ typeId: number }> {
  readonly pskinName = 'magicZhenfaDetailUISkin';
  declare bkImg?: SceneNode;
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare teamLabel: Label;
  declare teamValLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg);
    showZhenfa(this.mcGrp, this.data.typeId, 0.7);
  }
  protected override refresh(): void {
    const { typeId } = this.data;
    const lv = MagicMgr.ins().getMagicZhenfaLv(typeId);
    const { name, value } = teamAttr(typeId, lv);
    this.nameLabel.text = MagicCfg.ins().getMagicZhenfaName(typeId);
    this.lvLabel.text = String(lv);
    fillAttrs(this.attrLabelList, zhenfaAttrs(typeId, lv, false), exactForm(': '));
    this.teamLabel.text = `${name}:`;
    this.teamValLabel.text = value;
    // This has to follow the two texts above, because centring the pair depends on how wide they
    // have become. Done earlier, it would use the widths of the former texts.
    centerHorzLabelList([this.teamLabel, this.teamValLabel], 0, 1);
    setFcComp(this.fcComp, MagicMgr.ins().getMagicZhenfaFc(typeId));
  }
}

/*
 * Lists the star totals of one xingjun, a row for each skill's attribute. The config gives the
 * order of the rows and XjSbFulingMgr the sums over all parts, both read once when the window is
 * set up.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import { attrName } from '../../../common/uiFormat';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Label, Parts } from '../../../platform/ui/controls';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { XjSbFulingMgr } from './XjSbFulingMgr';

/** The stars of all spirits of one xingjun, by attribute. */
export class XingjunShenbingFulingStarAllUI extends PanelUILayer<{ xingjunId: number }> {
  readonly pskinName = 'xingjunShenbingFulingStarAllUISkin';
  declare bkImg: SceneNode;
  declare attrNameLabelList: Parts<Label>;
  declare attrValLabelList: Parts<Label>;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    const cfg = XjSbFulingCfg.ins();
    const types = cfg.getSkillIds().map((skillId) => cfg.getSkillTypeById(skillId));
    const values = this.attrValLabelList;
    this.attrNameLabelList.forEach((label, i) => {
      const type = types[i];
      // There is no type when the skin has more rows than there are skills, or when a skill has no
      // attribute (0). Name and value are hidden together then.
      show(!!type, label, values[i]);
      if (!type) return;
      label.text = `${attrName(type)}:`;
      values[i].text = String(XjSbFulingMgr.ins().getStarValueSumByParams(this.data.xingjunId, type));
    });
  }
}

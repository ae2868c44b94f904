/*
 * Shows up to three champions, with name and figure, in the places that the skin provides. The
 * three lists run in parallel: the same index means the same champion. Figures are made when first
 * needed and kept by their area, so a repeated show changes their looks instead of stacking new
 * ones.
 */
import { McCompGrp } from '../../../common/McCompGrp';
import { userInfo2RoleSkinDatas } from '../../../common/roleLooks';
import { AuxJinglingCfg } from '../../../growth/aux1/AuxJinglingCfg';
import { Component, type Group, type Label, type Parts } from '../../../platform/ui/controls';
import type { UserInfo } from '../../../role/UserInfo';

/** The three who have won the finals as a team. */
export class ChampionsCell extends Component {
  declare championGrpList: Parts<Group, 3>;
  declare mcGrpList: Parts<Group, 3>;
  declare nameLabelList: Parts<Label, 3>;
  private readonly figures = new Map<Group, McCompGrp>();

  show(champions: readonly UserInfo[]): void {
    const areas = this.mcGrpList;
    const names = this.nameLabelList;
    this.championGrpList.forEach((holder, i) => {
      const champion = champions[i];
      holder.visible = !!champion;
      // With fewer than three champions the places left over are hidden, and whatever they showed
      // before stays in them unseen.
      if (!champion) return;
      names[i]!.text = champion.name;
      const figure = this.figureIn(areas[i]!);
      figure.setProfession(champion.career);
      figure.refresh(userInfo2RoleSkinDatas(champion));
    });
  }
  /**
   * Gives the area's figure, setting it up and placing it just the first time.
   */
  private figureIn(area: Group): McCompGrp {
    const figure = this.figures.get(area) ?? new McCompGrp();
    if (this.figures.has(area)) return figure;
    figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI2, AuxJinglingCfg.JINGLING_OFFSET_Y_UI2);
    figure.standIn(area);
    this.figures.set(area, figure);
    return figure;
  }
}

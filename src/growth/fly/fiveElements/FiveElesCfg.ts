/*
 * Reads which elements there are, which item each takes and how each is shown; levels, prices and
 * attributes come through FilledLevelsCfg from the table named in levels.
 */
import { single } from '../../../platform/single';
import { FilledLevelsCfg } from './FilledLevelsCfg';
import { aboutElement } from './WxlbUtil';

const ELEMENTS = 'lingbao';
const ICONS = ['201jinyuansu', '201muyuansu', '201shuiyuansu', '201huoyuansu', '201tuyuansu'];

/** The five elements: metal, wood, water, fire and earth are 1 to 5. */
export class FiveElesCfg extends FilledLevelsCfg {
  static ins = single(() => new FiveElesCfg());
  protected readonly levels = 'lingbao_upgrade';

  getAllEleIds(): number[] {
    return this.ids(ELEMENTS);
  }
  getCostItemId(eleId: number): number {
    return this.col(ELEMENTS, eleId, 'item_id', 0);
  }
  getEleExp(lv: number): number {
    return this.expOf(lv);
  }
  getIconUrl(eleId: number): string {
    // Ids start at 1 and the array at 0: element 3 takes ICONS[2], and an id outside 1 to 5 gives
    // an empty string.
    return ICONS[eleId - 1] ?? '';
  }
  getElePowerName(eleId: number): string {
    return aboutElement('five_eles_power', eleId);
  }
  getEleInfoName(eleId: number): string {
    return aboutElement('lingbao_info', eleId);
  }
}

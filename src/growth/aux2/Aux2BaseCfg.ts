import { TableCfg } from '../../common/TableCfg';
import * as UIUtil from '../../common/uiQuality';
import { auxType2Str } from '../aux1/auxTypes';

/** The tables of one companion line; all their names begin with the line's stem. pending: all but looks and chips */
export class Aux2BaseCfg extends TableCfg {
  protected readonly stem: string;
  constructor(readonly auxType: number) {
    super();
    this.stem = auxType2Str(auxType);
  }

  getName(typeId: number): string {
    return this.col(this.stem, typeId, 'name', '');
  }
  getIconUrl(typeId: number): string {
    return this.image('item', this.col(this.stem, typeId, 'icon'));
  }
  getQuality(typeId: number): number {
    return this.col(this.stem, typeId, 'quality', 1);
  }
  getQualityColor(typeId: number): number {
    return UIUtil.getPartnerQualityColor2(this.getQuality(typeId));
  }
  getQualityImg(typeId: number): string {
    return UIUtil.getPartnerQualityImg(this.getQuality(typeId));
  }
  getQualityBaseImg(typeId: number): string {
    return UIUtil.getPartnerQualityBaseImg(this.getQuality(typeId));
  }

  /** The movie clip of its figure. */
  getResKey(typeId: number): string {
    return this.clip(this.col(this.stem, typeId, 'res_id', 0));
  }
  getFlyResKey(flyAttrId: number): string {
    return this.clip(this.col(`${this.stem}_fly`, flyAttrId, 'res_id', 0));
  }
  private clip(resId: number): string {
    return resId ? `${this.stem}_${resId}` : '';
  }
  /** The item that activates it. */
  getActItemId(typeId: number): number {
    return this.col(this.stem, typeId, 'act_item_id', 0);
  }
  getTypeIdByActItemId(itemId: number): number {
    return this.getAllBaseCnfIds().find((id) => this.getActItemId(id) === itemId) ?? 0;
  }
  /** What its fly look is, 0 for one that has none. */
  getFlyAttrId(typeId: number): number {
    return this.col(this.stem, typeId, 'fly_attr_id', 0);
  }

  getAllComposeCnfIds(): number[] {
    return this.ids(`${this.stem}_compound`);
  }
  getComposeChipId(composeId: number): number {
    return this.col(`${this.stem}_compound`, composeId, 'chip_id', 0);
  }
  getComposeChipDesc(composeId: number): string {
    return this.col(`${this.stem}_compound`, composeId, 'desc', '');
  }
  /** The compose row that uses the chip, 0 for none. */
  getComposeIdByChipId(chipId: number): number {
    return this.getAllComposeCnfIds().find((id) => this.getComposeChipId(id) === chipId) ?? 0;
  }
  getComposeChipNum(composeId: number): number {
    return this.col(`${this.stem}_compound`, composeId, 'chip_num', 0);
  }
  /** All type ids, in table order. */
  getAllBaseCnfIds(): number[] {
    return this.ids(this.stem);
  }
  /** The souls of the line that has them. */
  getAllYingHunIds(): number[] {
    return [];
  }

  /** The model of its look. */
  getResId = (typeId: number): number => this.col(this.stem, typeId, 'res_id', 0);
  /** Lines of dialogue that a pet or partner may say in a fight. */
  getEnterDlg = (typeId: number): readonly number[] => this.col(this.stem, typeId, 'enter_dlg', []);
  getAtkDlg = (typeId: number): readonly number[] => this.col(this.stem, typeId, 'atk_dlg', []);
  getBeAtkedDlg = (typeId: number): readonly number[] => this.col(this.stem, typeId, 'beatked_dlg', []);
  getDieDlg = (typeId: number): readonly number[] => this.col(this.stem, typeId, 'die_dlg', []);
  /** The skill of its second passive table, and those of the first. */
  getPassiveSkillId = (typeId: number): number => this.col(this.stem, typeId, 'passive_skill', 0);
  getPassiveSkillList = (typeId: number): readonly number[] => this.col(this.stem, typeId, 'passive_skills', []);
  getPSkillBattleNameUrl = (skillId: number): string => this.image('battlename', this.col(`${this.stem}_passiveskill`, skillId, 'battlename'));
  getPSkillBattleNameUrl2 = (skillId: number): string => this.image('battlename', this.col(`${this.stem}_passiveskill2`, skillId, 'battlename'));
}

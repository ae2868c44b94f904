import { fromTables } from '../../common/cnfRows';
import { rowByThreshold } from '../../common/rowBy';
import * as UIUtil from '../../common/uiQuality';
import { getNameTextFlowByQuality } from '../../common/uiRichText';
import { Aux2LevelCfg } from './Aux2LevelCfg';

/** The tables of one companion line: pets, partners, faxiang ... */
export class Aux2BaseCfg extends Aux2LevelCfg {
  /** Activation item → companion. */
  private readonly byActItem = fromTables(() => new Map(this.getAllBaseCnfIds().map((typeId) => [this.getActItemId(typeId), typeId])));

  /** All companions, in the order of the table. */
  getAllBaseCnfIds(): number[] {
    return this.ids(this.stem);
  }
  getName(typeId: number): string {
    return this.kind(typeId, 'name', '');
  }
  /** The companion's name in the colour of its quality, as markup. */
  getColorName(typeId: number): string {
    return getNameTextFlowByQuality(this.getName(typeId), this.getQuality(typeId));
  }
  getIconUrl(typeId: number): string {
    return this.image('item', this.kind(typeId, 'icon', ''));
  }
  getQuality(typeId: number): number {
    return this.kind(typeId, 'quality', 1);
  }
  /** The word for the companion's quality. */
  getQualityString(typeId: number): string {
    return this.kind(typeId, 'quality_str', '');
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
  isPrecious(typeId: number): boolean {
    return !!this.kind(typeId, 'precious', 0);
  }
  isGod(typeId: number): boolean {
    return !!this.kind(typeId, 'god', 0);
  }
  /** The smaller, the further ahead in lists. */
  getOrder(typeId: number): number {
    return this.kind(typeId, 'order', 0);
  }

  /** The model of its look. */
  getResId(typeId: number): number {
    return this.kind(typeId, 'res_id', 0);
  }
  /** The movie clip of its figure. */
  getResKey(typeId: number): string {
    return this.clip(this.getResId(typeId));
  }
  getFlyResKey(flyId: number): string {
    return this.clip(this.fly(flyId, 'res_id', 0));
  }
  private clip(resId: number): string {
    return resId ? `${this.stem}_${resId}` : '';
  }

  /** The item that activates it. */
  getActItemId(typeId: number): number {
    return this.kind(typeId, 'act_item_id', 0);
  }
  /** 0 for an item that activates nothing of this line. */
  getTypeIdByActItemId(itemId: number): number {
    return (itemId && this.byActItem().get(itemId)) || 0;
  }
  /** What the companion brings, as markup: shown when it has been activated. */
  getActiveContributeTip(typeId: number): string {
    return this.kind(typeId, 'act_tip', '') || this.getColorName(typeId);
  }
  getBaseHp(typeId: number): number {
    return this.kind(typeId, 'hp', 0);
  }
  getBaseAtk(typeId: number): number {
    return this.kind(typeId, 'atk', 0);
  }
  getBaseDef(typeId: number): number {
    return this.kind(typeId, 'defense', 0);
  }

  /** Lines of dialogue that a pet or partner may say in a fight. */
  getEnterDlg(typeId: number): readonly number[] {
    return this.kind(typeId, 'enter_dlg', []);
  }
  getAtkDlg(typeId: number): readonly number[] {
    return this.kind(typeId, 'atk_dlg', []);
  }
  getBeAtkedDlg(typeId: number): readonly number[] {
    return this.kind(typeId, 'beatked_dlg', []);
  }
  getDieDlg(typeId: number): readonly number[] {
    return this.kind(typeId, 'die_dlg', []);
  }

  /** The top level of active skills. */
  getActSkillMaxLv(): number {
    return this.global('_actskill_max_lv');
  }
  /** The gold that keeps so many skills in a reroll. */
  getXilianLockGold(locked: number): number {
    return this.col(`${this.stem}_xilian_lock`, locked, 'gold', 0);
  }

  /** What so many rerolls are worth, in stars. */
  getXilianStar(count: number): number {
    return rowByThreshold(`${this.stem}_xilian_star`, 'count', count)?.id ?? 0;
  }

  getAllComposeCnfIds(): number[] {
    return this.ids(`${this.stem}_compound`);
  }
  getComposeChipId(composeId: number): number {
    return this.compose(composeId, 'chip_id', 0);
  }
  getComposeChipNum(composeId: number): number {
    return this.compose(composeId, 'chip_num', 0);
  }
  /** Where the chips come from: a row of "sysfunc_skip". */
  getComposeChipSrc(composeId: number): number {
    return this.compose(composeId, 'src', 0);
  }
  getComposeChipDesc(composeId: number): string {
    return this.compose(composeId, 'desc', '');
  }
  /** The compose row that uses the chip, 0 for none. */
  getComposeIdByChipId(chipId: number): number {
    return this.getAllComposeCnfIds().find((id) => this.getComposeChipId(id) === chipId) ?? 0;
  }

  /** What one pill of a kind gives: hp, attack and defence. */
  getPillAttrs(kind: 1 | 2): readonly [hp: number, atk: number, def: number] {
    const [hp, atk, def] = ['hp', 'atk', 'defense'].map((column) => this.col(`${this.stem}pill`, kind, column, 0));
    return [hp, atk, def];
  }
  /** The line has a second kind of pill. */
  hasSuperPill(): boolean {
    return this.row(`${this.stem}pill`, 2) !== undefined;
  }

  /** The souls (yinghun) of the line that has them. */
  getAllYingHunIds(): number[] {
    return [];
  }

  getTujianIds(): number[] {
    return this.ids(`${this.stem}_tujian`);
  }
  getIdsByTujianId(tujianId: number): readonly number[] {
    return this.col(`${this.stem}_tujian`, tujianId, 'type_ids', []);
  }
  getTujianDesc(tujianId: number): string {
    return this.col(`${this.stem}_tujian`, tujianId, 'desc', '');
  }
  getTujianSkipId(tujianId: number): number {
    return this.col(`${this.stem}_tujian`, tujianId, 'skip_id', 0);
  }

  /** The companion's fly look, 0 for none. */
  getFlyAttrId(typeId: number): number {
    return this.kind(typeId, 'fly_attr_id', 0);
  }
  hasFlyAttr(typeId: number): boolean {
    return this.getFlyAttrId(typeId) > 0;
  }
  getFlyMaxLv(flyId: number): number {
    return this.fly(flyId, 'max_lv', 0);
  }
  /** The skill of a fly look: `index` counts from 1, kind 1 is an active skill. */
  getFlySkillTypeAndId(flyId: number, index: number): readonly [kind: number, skillId: number] {
    return this.fly<readonly (readonly [number, number])[]>(flyId, 'skills', [])[index - 1] ?? [0, 0];
  }
  getFlyUpHp(lv: number): number {
    return this.flyLevel(lv, 'hp', 0);
  }
  getFlyUpAtk(lv: number): number {
    return this.flyLevel(lv, 'atk', 0);
  }
  getFlyUpDef(lv: number): number {
    return this.flyLevel(lv, 'defense', 0);
  }
  getFlyUpExp(lv: number): number {
    return this.flyLevel(lv, 'exp', 0);
  }
  getFlyPerHp(lv: number): number {
    return this.flyLevel(lv, 'per_hp', 0);
  }
  getFlyPerAtk(lv: number): number {
    return this.flyLevel(lv, 'per_atk', 0);
  }
  getFlyPerDef(lv: number): number {
    return this.flyLevel(lv, 'per_def', 0);
  }
  getFlyUpItemCost(lv: number): readonly [itemId: number, count: number] {
    return this.flyLevel(lv, 'item_cost', [0, 0]);
  }
  getFlyUpCoinCost(lv: number): number {
    return this.flyLevel(lv, 'coin_cost', 0);
  }

  private compose<T>(composeId: number, column: string, none: T): T {
    return this.col(`${this.stem}_compound`, composeId, column, none);
  }
  private fly<T>(flyId: number, column: string, none: T): T {
    return this.col(`${this.stem}_fly`, flyId, column, none);
  }
  private flyLevel<T>(lv: number, column: string, none: T): T {
    return this.col(`${this.stem}_flyupgrade`, lv, column, none);
  }
}

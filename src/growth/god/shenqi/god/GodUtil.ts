import type { AttrPair } from '../../../../common/growth/fcSums';
import { held } from '../../../../common/item/BagMgr';
import type { Messages } from '../../../../ids/messages';
import { singlePerLogin } from '../../../../platform/single';
import { GodCfg, type MedicineRow } from './GodCfg';

type Records = Messages['UseGodMedicineRes']['medicineRecords'];
/** Points of one stage; the step after the last is the breakthrough. */
export const POINTS_OF_STAGE = 8;

const state = singlePerLogin(() => ({ medicineRecords: [] as Records, meridian: { stage: 1, lv: 0 } }));
function sumOf(lists: readonly (readonly AttrPair[])[]): Record<number, number> {
  const sums: Record<number, number> = {};
  for (const [attrType, value] of lists.flat()) sums[attrType] = (sums[attrType] ?? 0) + value;
  return sums;
}

/** What the role has eaten of the divine pills, and how far its meridians are open. */
export class GodUtil {
  /** The icon of the pill in this place, from 0 on. */
  static getIconImgUrl(index: number): string {
    return `13danyao${index + 1}`;
  }
  /** The wished type, or the first one that the bag holds; the first type with 0 when there is none. */
  static getHasMedicine(wished = 0): { type: number; itemNum: number } {
    const has = (type: number): boolean => GodUtil.getHasMedicineByType(type).itemNum > 0;
    const types = GodUtil.getMedicineItemIds().map((id) => GodUtil.getMedicineCnf(id)!.type);
    const type = [wished, ...types].find(has) ?? 1;
    return { type, itemNum: GodUtil.getHasMedicineByType(type).itemNum };
  }
  static getHasMedicineByType(type: number): { itemId: number; itemNum: number } {
    const itemId = GodUtil.getMedicineItemIds().find((id) => GodUtil.getMedicineCnf(id)?.type === type) ?? 0;
    return { itemId, itemNum: held(itemId) };
  }
  static getMedicineCnf(itemId: number): MedicineRow | undefined {
    return GodCfg.ins().getMedicine(itemId);
  }
  static getMedicineUseRecordById(itemId: number): number {
    return state().medicineRecords.find(({ ck }) => ck === itemId)?.cv ?? 0;
  }
  static initMedicineUseRecord(records: Records): void {
    state().medicineRecords = records;
  }
  /** What all pills that were eaten give. */
  static analyseTotalMedicineAttrib(): Record<number, number> {
    const { medicineRecords } = state();
    return sumOf(medicineRecords.map(({ ck, cv }) => medicineAttrs(GodUtil.getMedicineCnf(ck)).map(([attrType, value]) => [attrType, value * cv])));
  }
  static getMedicineItemIds(): number[] {
    return GodCfg.ins().getMedicineIds();
  }

  static getMeridianInfo(): { stage: number; lv: number } {
    return state().meridian;
  }
  static getMeridianStage(): number {
    return GodUtil.getMeridianInfo().stage;
  }
  /** Open points of the present stage. */
  static getMeridianLv(): number {
    return GodUtil.getMeridianInfo().lv;
  }
  static getMeridianMaxStage(): number {
    return GodCfg.ins().getMaxStage();
  }
  static getMeridianItemId(stage: number, lv: number): number {
    return GodCfg.ins().getPointCost(stage, lv)[0];
  }
  static getMeridianItemNum(stage: number, lv: number): number {
    return GodCfg.ins().getPointCost(stage, lv)[1];
  }
  static getMeridianTupoItemId(): number {
    return GodUtil.getMeridianItemId(GodUtil.getMeridianStage(), POINTS_OF_STAGE + 1);
  }
  static getMeridianItemIds(): number[] {
    return GodCfg.ins().getPointItemIds();
  }
  static checkIsTupo(): boolean {
    return GodUtil.getMeridianLv() >= POINTS_OF_STAGE;
  }
  static initMeridianInfo({ stage, lv }: { stage: number; lv: number }): void {
    state().meridian = { stage: Math.max(stage, 1), lv };
  }
  /** The next step would leave the last stage. */
  static isMeridianTop(): boolean {
    return GodUtil.checkIsTupo() && GodUtil.getMeridianStage() >= GodUtil.getMeridianMaxStage();
  }
  static canUpMeridian(): boolean {
    const { stage, lv } = GodUtil.getMeridianInfo();
    const util = GodUtil;
    const need = util.getMeridianItemNum(stage, lv + 1);
    return !util.isMeridianTop() && need > 0 && held(util.getMeridianItemId(stage, lv + 1)) >= need;
  }
  /** What all points that have ever been opened give, and the breakthroughs. */
  static analyseTotalMrdAttrib(): Record<number, number> {
    const { stage, lv } = GodUtil.getMeridianInfo();
    const finished = Array.from({ length: Math.min(stage - 1, GodUtil.getMeridianMaxStage()) }, (_, i) => pointsOf(i + 1, POINTS_OF_STAGE + 1));
    return sumOf([...finished.flat(), ...pointsOf(stage, lv)]);
  }
  /** What the points of the present stage give. */
  static getMrdAttrib(): Record<number, number> {
    const { stage, lv } = GodUtil.getMeridianInfo();
    return sumOf(pointsOf(stage, lv));
  }
  /** The picture of a point, from 0 on. */
  static GetMrdCompRecource(node: number, lit: boolean): string {
    return `13xuewei${node + 1}${lit ? '' : '_hui'}`;
  }
}

export const medicineAttrs = (row: MedicineRow | undefined): AttrPair[] =>
  row ? [[row.attrtype1, row.attrval1], ...(row.attrtype2 && row.attrval2 ? [[row.attrtype2, row.attrval2] as const] : [])] : [];
const pointsOf = (stage: number, lv: number): AttrPair[][] =>
  Array.from({ length: Math.min(lv, POINTS_OF_STAGE + 1) }, (_, i) => GodCfg.ins().getPointAttrs(stage, i + 1));

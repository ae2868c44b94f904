import { PetNeidanCfg } from './PetNeidanCfg';
import { neidanFc } from './neidanSteps';
import { ORANGE_QUALITY } from './values';

/** The numbers of the pictures of each type. */
const pictures: Readonly<Record<number, number>> = { 1: 1, 2: 2, 3: 5, 4: 4, 5: 3, 6: 6 };
/** What a pet's quality is called, and the best quality of the neidans that it may wear: the one of the same name. */
const grades: Readonly<Record<number, readonly [nameKey: string, best: number]>> = {
  1: ['pet_neidan_lv', 2],
  2: ['pet_neidan_lan', 3],
  3: ['pet_neidan_zi', 4],
  4: ['pet_neidan_zi', 4],
  5: ['pet_neidan_cheng', 5],
  6: ['pet_neidan_hong', 6],
  7: ['pet_neidan_cai', 7],
};

export class PetNeidanUtil {
  static readonly ORANGE_QUALITY = ORANGE_QUALITY;

  static calcPetNeidanFc(itemId: number, lv: number, stage: number): number {
    return neidanFc(PetNeidanCfg.ins(), { itemId, lv, stage });
  }
  /** The picture of an empty slot. */
  static getPetNeidanDefImgStr(type: number): string {
    return pictures[type] ? `67neidantype${pictures[type]}` : '';
  }
  static getQualityNameStr(petQuality: number): string {
    return grades[petQuality]?.[0] ?? 'lv';
  }
  static mayWear(petQuality: number, neidanQuality: number): boolean {
    return neidanQuality <= (grades[petQuality]?.[1] ?? petQuality);
  }
}

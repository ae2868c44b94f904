import { SN } from '../../../boot/SN';
import { fillMarkup } from '../../../common/fillMarkup';
import { fontTag } from '../../../common/uiRichText';

interface Camp {
  name: string;
  /** The name of the camp in one word. */
  short: string;
  /** Small, on small maps; large; and the flag over a town. */
  image: string;
  bigImage: string;
  flag: string;
  /** The marks on a small map: of others, and of the role itself. */
  marker: string;
  ownMarker: string;
}
const campOf = (key: string, word: string, ownMarker: string): Camp => ({
  name: `kuafufight_${key}_camp`,
  short: `kuafufight_${key}`,
  image: `158${word}1`,
  bigImage: `158${word}2`,
  flag: `158${word}11`,
  marker: `158${word}3`,
  ownMarker,
});
const camps: readonly (Camp | undefined)[] = [
  undefined,
  campOf('people', 'ren', '158wodeweizhi2'),
  campOf('immortal', 'xian', '158wodeweizhi3'),
  campOf('demon', 'mo', '158wodeweizhi'),
];
interface Town {
  name: string;
  /** Where the town lies, in words; the royal city has none. */
  place: string;
  /** The camp that had the town at first, 0 for none. */
  camp: number;
  /** The number of the thing that stands for the town on the map. */
  collection: number;
}
const towns: readonly (Town | undefined)[] = [
  undefined,
  { name: 'wangcheng', place: '', camp: 0, collection: 1004 },
  ...[3, 3, 2, 2, 1, 1].map((camp, i) => ({ name: `biancheng${i + 1}`, place: `zuobiao${i + 1}`, camp, collection: 1005 + i })),
];

const CAMP_COLOUR = '0b9f00';

/** Names and pictures of the three camps and their towns; 0 is no camp. */
export class KuafuFightUtil {
  static readonly ROYAL_CITY = 1;

  static getCampNameStr = (camp: number): string => camps[camp]?.name ?? '';
  static getCampNameStr2 = (camp: number): string => camps[camp]?.short ?? '';
  static getCampImgStr = (camp: number): string => camps[camp]?.image ?? '';
  static getBigCampImgStr = (camp: number): string => camps[camp]?.bigImage ?? '';
  static getTownCampImgStrByCamp = (camp: number): string => camps[camp]?.flag ?? '';
  static getMiniMapPlayerImgStr = (camp: number): string => camps[camp]?.marker ?? '';
  static getMiniMapSelfPlayerImgStr = (camp: number): string => camps[camp]?.ownMarker ?? '';

  static getTownCompNameImgStr = (town: number): string => towns[town]?.name ?? '';
  static getPosImgStr = (town: number): string => towns[town]?.place ?? '';
  static getCampIdByTownId = (town: number): number => towns[town]?.camp ?? 0;
  /** The flag of the camp that a town belongs to. */
  static getTownCampImgStr = (town: number): string => KuafuFightUtil.getTownCampImgStrByCamp(KuafuFightUtil.getCampIdByTownId(town));
  static getCollectId = (town: number): number => towns[town]?.collection ?? 1005;

  /** A line of the log, as markup: what somebody did in the fight for a town. */
  static logFormat(camp: number, name: string, round: number, hurt: number): string {
    const text = SN.GS('kuafufight_record_desc').replace('PARAM1', fontTag(CAMP_COLOUR, 'PARAM1'));
    return fillMarkup(text, [SN.GS(KuafuFightUtil.getCampNameStr2(camp)), `${name} `, round, hurt]);
  }
}

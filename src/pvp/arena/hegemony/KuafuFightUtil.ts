interface Camp {
  name: string;
  /** Small, on flags and small maps. */
  image: string;
  /** On a small map: others, and the role itself. */
  marker: string;
  ownMarker: string;
}
const camps: readonly (Camp | undefined)[] = [
  undefined,
  { name: 'kuafufight_people_camp', image: '158ren1', marker: '158ren3', ownMarker: '158wodeweizhi2' },
  { name: 'kuafufight_immortal_camp', image: '158xian1', marker: '158xian3', ownMarker: '158wodeweizhi3' },
  { name: 'kuafufight_demon_camp', image: '158mo1', marker: '158mo3', ownMarker: '158wodeweizhi' },
];
interface Town {
  name: string;
  /** Where it lies, in words; the royal city has none. */
  place: string;
  /** Whose it was at first, 0 for nobody's. */
  camp: number;
  /** What stands for it on the map. */
  collection: number;
}
const towns: readonly (Town | undefined)[] = [
  undefined,
  { name: 'wangcheng', place: '', camp: 0, collection: 1004 },
  ...[3, 3, 2, 2, 1, 1].map((camp, i) => ({ name: `biancheng${i + 1}`, place: `zuobiao${i + 1}`, camp, collection: 1005 + i })),
];

/** Names and pictures of the three camps and their towns; 0 is no camp. pending: other pictures of the camps, and the record's lines */
export class KuafuFightUtil {
  static readonly ROYAL_CITY = 1;

  static getCampNameStr = (camp: number): string => camps[camp]?.name ?? '';
  static getCampImgStr = (camp: number): string => camps[camp]?.image ?? '';
  static getMiniMapPlayerImgStr = (camp: number): string => camps[camp]?.marker ?? '';
  static getMiniMapSelfPlayerImgStr = (camp: number): string => camps[camp]?.ownMarker ?? '';

  static getTownCompNameImgStr = (town: number): string => towns[town]?.name ?? '';
  static getPosImgStr = (town: number): string => towns[town]?.place ?? '';
  static getCampIdByTownId = (town: number): number => towns[town]?.camp ?? 0;
  static getCollectId = (town: number): number => towns[town]?.collection ?? 1005;
}

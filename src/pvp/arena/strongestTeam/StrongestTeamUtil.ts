import { isListed } from '../../../common/rank/place';

/** The pictures and colours of the grades, the lowest first. */
const grades: readonly (readonly [image: string, color: number])[] = [
  ['285_9cainiaorumen', 0x8cc284],
  ['285_8zhanduixinxiu', 0x79c5c1],
  ['285_7shouwangxianfeng', 0xd19f64],
  ['285_6zhanchangyongshi', 0x54a9e5],
  ['285_5zhixuzhanjiang', 0x8d92ff],
  ['285_4yongyaojingy', 0xf74cb4],
  ['285_3yonghengdashi', 0xef7a41],
  ['285_2aoshizongshi', 0xd25aff],
  ['285_1buxiuchuanshuo', 0xff282a],
];

/** How grades and places are shown. */
export class StrongestTeamUtil {
  static getDanImgSource = (dan: number): string => grades[dan - 1]?.[0] ?? '';
  static getDanLableColor = (dan: number): number => grades[dan - 1]?.[1] ?? 0;
  static getRankImgSource = (place: number): string => (isListed(place, 3) ? `150paiming${place}` : '');
}

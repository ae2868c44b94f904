/** From the lowest grade to the highest. */
const danImages = [
  '285_9cainiaorumen',
  '285_8zhanduixinxiu',
  '285_7shouwangxianfeng',
  '285_6zhanchangyongshi',
  '285_5zhixuzhanjiang',
  '285_4yongyaojingy',
  '285_3yonghengdashi',
  '285_2aoshizongshi',
  '285_1buxiuchuanshuo',
];

/** pending: all but the pictures of grades */
export class StrongestTeamUtil {
  static getDanImgSource(dan: number): string {
    return danImages[dan - 1] ?? '';
  }
}

const PASSIVE_BGS = ['65pinjiebai', '65pinjielv', '65pinjielan', '65pinjiezi', '65pinjiecheng', '65pinjiehong', '65pinjiehuang'];

/** pending: all but the frames of passive skills */
export class Aux2Util {
  static getPassiveBg(quality: number): string {
    return PASSIVE_BGS[quality - 1] ?? PASSIVE_BGS[0];
  }
}

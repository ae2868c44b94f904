const memberImages: Readonly<Record<number, string>> = { 1: '305xianfeng', 2: '305junshi', 3: '305dajiang', 4: '305tibu' };

/** pending: all but the lettering of ranks */
export class GuildEliteUtil {
  static memberTypeToImgStr(type: number): string {
    return memberImages[type] ?? '';
  }
}

export class LingjieUtil {
  /** The picture of a ring that is not active yet. */
  static getLingjieDefImgUrl(id: number): string {
    return `resource/ui/slot/lingjie${id}.png`;
  }
}

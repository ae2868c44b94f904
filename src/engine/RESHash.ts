/** pending: content hashes */
export class RESHash {
  static USE_HASH = false;
  getResPath(path: string): string {
    return path;
  }
}

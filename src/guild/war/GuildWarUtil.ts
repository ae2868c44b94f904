const difficulties = ['146jiandan', '146putong', '146kunnan', '146diyu'];

/** pending: the rewards and the bar of the war's stages */
export class GuildWarUtil {
  /** How hard a monster of the first map is, by its number. */
  static getMonsterTypeImgStr(monster: number): string {
    return difficulties[monster - 1] ?? '';
  }
}

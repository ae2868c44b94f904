/** pending: all but the skills of a kind */
export class TiannvUtil {
  static getSkillIds(_auxType: number): number[] {
    return [];
  }
}

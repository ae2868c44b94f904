/** pending: all but the cards of the professions */
export class KingFightUtil {
  static ProfessionId2ImgUrl(profession: number): string {
    return `resource/ui/bg/kapian${profession}.png`;
  }
}

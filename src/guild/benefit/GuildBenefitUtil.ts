/*
 * Offers the shared level-to-text conversion under the benefit's own class.
 */
import { lvNumToBitString } from '../../common/numerals';

export class GuildBenefitUtil {
  static readonly lvNumToBitString = lvNumToBitString;
}

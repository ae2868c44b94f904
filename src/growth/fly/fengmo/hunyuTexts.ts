import { SN } from '../../../boot/SN';
import { TalismanUtil } from '../../tianming/talisman/TalismanUtil';

/** The quality of a hunyu in a word. */
export const gradeText = (quality: number): string => `${SN.GS('jibie')}:${SN.GS(TalismanUtil.quality2Str(quality))}`;

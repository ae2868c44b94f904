import { SN } from '../../boot/SN';
import type { Image, Label } from '../../platform/ui/controls';
import { RANK_COL1, RANK_COL2, RANK_COL3, RANK_COL_OTHER } from '../uiColors';

/** "第4名". */
export const ordinal = (place: number): string => SN.GS('di') + place + SN.GS('ming');

interface Listed {
  /** The last place that the ranking lists. */
  to: number;
  /** "第4名" in place of "4", and the matching words for who is not listed. */
  ordinal?: boolean;
}
export const isListed = (place: number | undefined, to: number): place is number => place !== undefined && place >= 1 && place <= to;

/** The role's own place. */
export function placeText(place: number | undefined, { to, ordinal: asOrdinal }: Listed = { to: Infinity }): string {
  if (!isListed(place, to)) return SN.GS(asOrdinal ? 'rank_out_of_rank' : 'rank_not_listed');
  return asOrdinal ? ordinal(place) : String(place);
}

/** Text colours of the places 1, 2, 3 and the others. */
export type PlaceColors = readonly [first: number, second: number, third: number, others: number];
export const RANK_COLORS: PlaceColors = [RANK_COL1, RANK_COL2, RANK_COL3, RANK_COL_OTHER];
/** In tables of what places win. */
export const REWARD_COLORS: PlaceColors = [0xd02200, 0xd600e3, 0x1681be, 0x6a3705];

interface PlaceParts {
  bgImg?: Image;
  /** The medal of the first three; without it their numbers are written. */
  rankImg?: Image;
  rankLabel?: Label;
  nameLabel?: Label;
}
interface PlaceLook {
  colors?: PlaceColors;
  text?: (place: number) => string;
  /** What the stripes go by, else the place. */
  stripe?: number;
}

/** A row of a ranking: its stripe, the medal or the number of the place, and their colour for place and name. */
export function paintPlace({ bgImg, rankImg, rankLabel, nameLabel }: PlaceParts, place: number, look: PlaceLook = {}): void {
  const { colors = RANK_COLORS, text = String, stripe = place } = look;
  const hasMedal = !!rankImg && isListed(place, 3);
  if (bgImg) bgImg.source = stripe % 2 ? '86baidi' : '86huangdi';
  if (rankImg) {
    rankImg.visible = hasMedal;
    rankImg.source = hasMedal ? `150paiming${place}` : '';
  }
  if (rankLabel) rankLabel.text = hasMedal ? '' : text(place);
  for (const label of [rankLabel, nameLabel]) if (label) label.textColor = colors[place - 1] ?? colors[3];
}

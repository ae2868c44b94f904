import type { Image, Label } from '../../platform/ui/controls';

/** Four stars in a row, and one beside a number for more than that. */
export interface StarParts {
  starImg0?: Image;
  starImg1?: Image;
  starImg2?: Image;
  starImg3?: Image;
  /** Where the skin has none, one of the four stands beside the number. */
  starImg4?: Image;
  starLabel?: Label;
}
const ROW = 4;

/** Up to four stars in the middle of their row; more than `most` as their number. `width`: of one star. */
export function drawStars(parts: StarParts, count: number, width = parts.starImg0?.width ?? 0, most = ROW): void {
  const { starImg0, starImg1, starImg2, starImg3, starImg4, starLabel } = parts;
  const row = [starImg0, starImg1, starImg2, starImg3];
  const beside = starImg4 ?? starImg2;
  for (const part of [...row, starImg4, starLabel]) if (part) part.visible = false;
  if (count > most) return drawNumber(beside, starLabel, count, width);
  row.slice(0, Math.max(count, 0)).forEach((star, i) => {
    if (!star) return;
    star.visible = true;
    star.x = ((ROW - count) / 2 + i) * width;
  });
}
function drawNumber(star: Image | undefined, label: Label | undefined, count: number, width: number): void {
  if (!star || !label) return;
  star.visible = label.visible = true;
  label.text = String(count);
  star.x = (ROW * width - width - label.textWidth) / 2;
  label.x = star.x + width;
}

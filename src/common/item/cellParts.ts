import type { SceneNode } from '../../platform/SceneNode';
import type { Label } from '../../platform/ui/controls';
import { addMcToGrp, addParticleToGrp, particlesIn, removeMcFromGrp } from '../uiEffect';
import { COMMON_COLOUR_QUALITY, DEF_PET_COLOUR_MC, getQualityBaseImg, itemPalette, type Palette } from '../uiQuality';
import type { ItemCellLike, ItemParts } from './records';

/** The name of the particles that make a reward sparkle. */
export const REWARD_EFFECT_KEY = 'REWARD_EFFECT_KEY';

/** What a filler changes of a cell; parts that the skin leaves out and values that are not given stay as they are. */
interface Drawn {
  icon?: string;
  frame?: string;
  base?: string;
  name?: string;
  nameColor?: number;
  count?: number | string;
}
export function draw(cell: ItemParts, { icon, frame, base, name, nameColor, count }: Drawn): void {
  if (icon !== undefined && cell.iconImg) cell.iconImg.source = icon;
  if (frame !== undefined && cell.bgImg) cell.bgImg.source = frame;
  if (base !== undefined && cell.baseImg) cell.baseImg.source = base;
  if (name !== undefined) write(cell.nameLabel, name);
  if (nameColor !== undefined && cell.nameLabel) cell.nameLabel.textColor = nameColor;
  if (count !== undefined) write(cell.cntLabel, count);
}
export function write(label: Label | undefined, text: string | number): void {
  if (label) label.text = String(text);
}
export function show(visible: boolean, ...parts: (SceneNode | undefined)[]): void {
  for (const part of parts) if (part) part.visible = visible;
}

/** The particles that make a cell sparkle, none without a key. Endless ones play on, for cells are filled again with every change of the bag. */
export function sparkle(group: SceneNode, key: string, { dx = 0, dy = 0, scale }: { dx?: number; dy?: number; scale?: number } = {}): void {
  const old = particlesIn(group, REWARD_EFFECT_KEY);
  const stays = old?.key === key && old.oriCycle;
  if (!stays) old?.removeSelf();
  if (!key) return;
  const sparks = stays ? old : addParticleToGrp(group, key, 0, 0, REWARD_EFFECT_KEY);
  sparks.x = group.width / 2 + dx;
  sparks.y = group.height / 2 + dy;
  sparks.scaleX = scale ?? sparks.oriScaleX;
  sparks.scaleY = scale ?? sparks.oriScaleY;
}

/** Frame and base; the many-coloured quality has an animation in place of the frame, where the skin has room for one. */
export function drawQuality(cell: ItemCellLike, quality: number, palette: Palette = itemPalette): void {
  if (quality === COMMON_COLOUR_QUALITY && cell.mcGrp) {
    removeMcFromGrp(cell, DEF_PET_COLOUR_MC);
    return initColourItem(cell);
  }
  resetFrame(cell);
  draw(cell, { frame: palette.frame(quality), base: palette.base(quality) });
}

/** The look of the many-coloured quality. */
export function initColourItem(cell: ItemCellLike): void {
  addColourMc(cell.mcGrp ?? cell);
  initColourItemBaseImg(cell);
  show(false, cell.bgImg);
}
export function initColourItemBaseImg(cell: ItemParts): void {
  draw(cell, { base: getQualityBaseImg(COMMON_COLOUR_QUALITY) });
}
export function addColourMc(group: ItemCellLike): void {
  addMcToGrp(group, DEF_PET_COLOUR_MC, ...iconOffset(group), DEF_PET_COLOUR_MC, -1, false); // one that is there plays on
}
/** Brings back the frame picture in place of the colour animation, which lies in `mcGrp` or on the cell itself. */
export function resetFrame(cell: ItemCellLike): void {
  removeMcFromGrp(cell, DEF_PET_COLOUR_MC);
  removeMcFromGrp(cell.mcGrp, DEF_PET_COLOUR_MC);
  show(true, cell.bgImg);
}

/** The offset from the middle of a cell to the middle of its icon, where frame effects belong. A name below the icon makes them differ. */
export function iconOffset(cell: ItemCellLike): [dx: number, dy: number] {
  const { iconImg } = cell;
  if (iconImg?.parent !== cell || !iconImg.width) return [0, 0];
  return [iconImg.x + (iconImg.width - cell.width) / 2, iconImg.y + (iconImg.height - cell.height) / 2];
}

import { type Zippable, zipSync } from 'fflate';
import { sampleTables } from '../data/tables';
import { Ground } from '../pictures/Ground';

interface City {
  res_id: number;
  width: number;
  height: number;
}
/** Map pixels along the edge of a piece. */
const PIECE = 512;
const MINI_MAP_SCALE = 1 / 8;
const DEFAULT = { width: 5 * PIECE, height: 3 * PIECE };

const cities = (): Record<string, City> => (sampleTables().city ?? {}) as Record<string, City>;
const grounds = new Map<number, Ground>();
/** The land that a map's pictures show. */
function groundOf(resId: number): Ground {
  const { width, height } = Object.values(cities()).find((city) => city.res_id === resId) ?? DEFAULT;
  const ground = grounds.get(resId) ?? new Ground(resId, width, height);
  grounds.set(resId, ground);
  return ground;
}

/** Columns and rows count from 1. */
export const mapPiece = (resId: number, column: number, row: number): Buffer =>
  groundOf(resId).picture((column - 1) * PIECE, (row - 1) * PIECE, PIECE, PIECE);

export function piecePaths(resId: number): string[] {
  const { width, height } = groundOf(resId);
  const counted = (length: number): number[] => Array.from({ length: Math.ceil(length / PIECE) }, (_, i) => i + 1);
  return counted(height).flatMap((row) => counted(width).map((column) => `map/${resId}/${column}X${row}.jpg`));
}

export function miniMap(resId: number): Buffer {
  const ground = groundOf(resId);
  return ground.picture(0, 0, ground.width, ground.height, MINI_MAP_SCALE);
}
/** A file a map: where its trees, ponds and houses stand. */
export function collisionTiles(): Uint8Array {
  const files = Object.entries(cities()).map(([id, { res_id }]) => [`${id}.tile`, groundOf(res_id).tiles()]);
  return zipSync(Object.fromEntries(files) as Zippable);
}

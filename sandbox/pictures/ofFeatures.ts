import type { Drawing } from './draw';
import type { KitPart } from './kit';

/** Pictures that are named by path; `draw` gets the file's name without its ending. */
export type Family = [path: RegExp, width: number, height: number, draw: (name: string) => Drawing];

/** What `sample/<feature>/pictures.ts` may export: how the feature's own sample data looks. */
interface FeaturePictures {
  /** These come before the common ones. */
  families?: Family[];
  /** Parts of the sheet "items", for skins and for images that panels set in code. */
  parts?: Record<string, KitPart>;
  /** What a lettering says, by its file's name. */
  words?: Record<string, string>;
}
const files = Object.values(import.meta.glob<FeaturePictures>('../../sample/*/pictures.ts', { eager: true }));

export const ownFamilies = files.flatMap(({ families = [] }) => families);
export const ownParts: Record<string, KitPart> = Object.assign({}, ...files.map(({ parts }) => parts));
export const ownWords: Record<string, string> = Object.assign({}, ...files.map(({ words }) => words));

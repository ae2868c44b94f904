import type { Drawing } from './draw';
import type { KitPart } from './kit';

/** Pictures that are named by path; `draw` gets the file's name without its ending. */
export type Family = [path: RegExp, width: number, height: number, draw: (name: string) => Drawing];

/** What `sample/<feature>/pictures.ts` may export: how the feature's own sample data looks. */
interface FeaturePictures {
  /** These come before the common ones. */
  families?: Family[];
  /** On a sheet of the feature's own, for skins and for images that panels set in code. */
  parts?: Record<string, KitPart>;
  /** What a lettering says, by its file's name. */
  words?: Record<string, string>;
  /** What a small mark on a card says, which stands on a red flag. */
  tags?: Record<string, string>;
}
const byFile = import.meta.glob<FeaturePictures>('../../sample/*/pictures.ts', { eager: true });
const files = Object.values(byFile);

export const ownFamilies = files.flatMap(({ families = [] }) => families);
/** By the names of their sheets: "petParts". */
export const featureParts = Object.fromEntries(
  Object.entries(byFile).flatMap(([file, { parts }]) => (parts ? [[`${file.split('/').at(-2)}Parts`, parts]] : [])),
);
export const ownWords: Record<string, string> = Object.assign({}, ...files.map(({ words }) => words));
export const ownTags: Record<string, string> = Object.assign({}, ...files.map(({ tags }) => tags));

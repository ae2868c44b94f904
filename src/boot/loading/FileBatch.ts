/*
 * Drops repeated paths and those without a wanted ending, starts the rest together and counts the
 * answers until all are in; a batch left empty is complete at once.
 */
import { AssetAdapter } from '../ui/AssetAdapter';

/** Files that are loaded side by side, each once. One that fails has answered too. */
export class FileBatch {
  started = false;
  readonly #files: readonly string[];
  #answered = 0;

  constructor(paths: readonly string[], endings: readonly string[]) {
    // The ending may stand anywhere after the first character, so a.png?v=1 is kept for .png.
    this.#files = [...new Set(paths)].filter((path) => endings.some((ending) => path.indexOf(ending) > 0));
  }
  get length(): number {
    return this.#files.length;
  }
  get complete(): boolean {
    return this.#answered === this.length;
  }
  get share(): number {
    return this.#answered / this.length;
  }
  start(onAnswer: (data: unknown, url: string) => void): void {
    this.started = true;
    for (const path of this.#files) {
      AssetAdapter.getAssetByUrl(path, (data, url) => {
        // Counted before the callback, so that complete and share are up to date inside it.
        this.#answered++;
        onAnswer(data, url);
      });
    }
  }
}

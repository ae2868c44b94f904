import { Resources } from '../platform/res/Resources';
import { Zip } from '../platform/zip';

/** Reads from a loaded archive and frees it. A missing or damaged one is logged and gives nothing; loading it again may mend it. */
export function readArchive<T>(resKey: string, missing: string, read: (zip: Zip) => T): T | undefined {
  const bytes = Resources.ins().getRes(resKey);
  if (!bytes) {
    console.warn(missing, resKey);
    return undefined;
  }
  try {
    return read(new Zip(bytes));
  } catch (error) {
    console.error('archive', resKey, error);
    return undefined;
  } finally {
    Resources.ins().destroyRes(resKey);
  }
}

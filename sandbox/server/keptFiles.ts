import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { GlobalFonts } from '@napi-rs/canvas';
import { sampleTables } from '../data/tables';

/**
 * What has once been drawn is there for other processes and later runs, too. It lies in a folder named after all that it was drawn with,
 * so that a changed drawing, text or font is never answered with an old picture.
 */
const KEPT = path.resolve('node_modules/.cache/drawn');
let folder = '';

export function readKept(name: string): Uint8Array | undefined {
  try {
    return readFileSync(fileOf(name));
  } catch {
    return undefined; // it is drawn for the first time
  }
}
/** Whole or not at all: others may read it at this moment. */
export function keep(name: string, body: Uint8Array): void {
  const unfinished = `${fileOf(name)}.${process.pid}`;
  try {
    mkdirSync(folder, { recursive: true });
    writeFileSync(unfinished, body);
    renameSync(unfinished, fileOf(name));
  } catch (error) {
    console.warn('sandbox: a drawing is not kept,', (error as Error).message); // the disk is full, or another version has just emptied the folder
  }
}
const fileOf = (name: string): string => path.join((folder ||= findFolder()), encodeURIComponent(name));

function findFolder(): string {
  const files = drawingFiles();
  const hash = createHash('sha256').update(JSON.stringify([sampleTables(), GlobalFonts.families]));
  for (const file of files) hash.update(readFileSync(file));
  const started = Date.now() - process.uptime() * 1000;
  if (files.some((file) => statSync(file).mtimeMs > started)) hash.update(String(started)); // this process may still draw as before the change
  const found = path.join(KEPT, hash.digest('hex').slice(0, 16));
  if (!existsSync(found)) rmSync(KEPT, { recursive: true, force: true });
  return found;
}

/** The source files that draw, with all that they import, and the versions of the packages. */
function drawingFiles(): string[] {
  const features = readdirSync('sample').map((feature) => path.join('sample', feature, 'pictures.ts'));
  const found = new Set(['package-lock.json', path.join('sandbox', 'server', 'resources.ts'), ...features.filter((file) => existsSync(file))]);
  // What is added meanwhile gets its turn.
  for (const file of found)
    for (const [, imported] of readFileSync(file, 'utf8').matchAll(/^(?:import|export|\}) (?!type ).*from '(\..+)';$/gm)) {
      const source = path.join(path.dirname(file), imported);
      found.add(path.extname(source) ? source : `${source}.ts`);
    }
  return [...found];
}

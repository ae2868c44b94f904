import { features } from '../../src/app/features';
import type { Feature } from '../../src/app/Feature';

const files = import.meta.glob<Record<string, unknown>>(['../../src/**/feature.ts', '../../src/app/shell.ts'], { eager: true });

/** "pet", or with its own name "growth/magic/ring (magicRing)". */
function titleOf(feature: Feature): string {
  for (const [file, all] of Object.entries(files)) {
    const name = Object.keys(all).find((one) => all[one] === feature);
    const folder = file.slice('../../src/'.length, file.lastIndexOf('/'));
    if (name) return folder.endsWith(name) ? folder : `${folder} (${name})`;
  }
  throw new Error('a feature stands in no feature.ts');
}
/** Every feature by its folder and name, so that `-t` finds its tests by either. */
export const featuresByTitle: Readonly<Record<string, Feature>> = Object.fromEntries(features.map((feature) => [titleOf(feature), feature]));

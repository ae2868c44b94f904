import { features } from '../../src/app/features';
import type { Feature } from '../../src/app/Feature';

const files = import.meta.glob<Record<string, unknown>>('../../src/**/{feature,shell}.ts', { eager: true });

/** Every feature by its folder: "pet", "growth/aux1". */
export const featuresByFolder: Readonly<Record<string, Feature>> = Object.fromEntries(
  features.map((feature, i) => {
    const [file] = Object.entries(files).find(([, all]) => Object.values(all).includes(feature)) ?? [`../../src/feature ${i}/`];
    return [file.slice('../../src/'.length, file.lastIndexOf('/')), feature];
  }),
);

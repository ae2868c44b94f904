import { expect, test } from 'vitest';
import { answered } from '../sandbox/server/handlers';
import { sampleFiles } from './samples';
import { featuresByFolder } from './sweeps/features';

const skins = import.meta.glob('../content/skins/**/*.exml');
const features = Object.values(featuresByFolder);
const handlers = features.flatMap((feature) => feature.handlers ?? []);
const keys = (records: (object | undefined)[]): string[] => records.flatMap((record) => Object.keys(record ?? {}));

test.each([
  ['panel, by its number in src/ids/panels.ts', keys(features.map(({ panels }) => panels))],
  ['request, by its number in src/ids/netMessages.ts', keys(handlers.map(({ requests }) => requests))],
  ['notification, by its number in src/ids/netMessages.ts', keys(handlers.map(({ notifies }) => notifies))],
  ['push', handlers.flatMap(({ pushes, namedPushes }) => [...Object.values(pushes), ...namedPushes]).map(({ message }) => message)],
  ['answer of the sandbox', answered()],
  ["panel's sample, by its number in src/ids/panels.ts", keys(Object.values(sampleFiles).map(({ samples }) => samples))],
  ['skin', Object.keys(skins).map((file) => file.slice(file.lastIndexOf('/') + 1))],
])('no %s is there twice, where one would silently replace the other', (_what, names) => {
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});

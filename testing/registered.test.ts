/*
 * Checks the tables that features and samples contribute to by key. The first test collects the
 * keys or names of each kind from all features, samples and skins and expects none of them twice;
 * the second compares the exports of the badge rules with the names that the features list in
 * their dots.
 */
import { expect, test } from 'vitest';
import { answered } from '../sandbox/server/handlers';
import { sampleFiles } from './samples';
import { featuresByTitle } from './sweeps/features';

/**
 * Only the paths are used, so the skins are not loaded. The badge rules below are loaded at once,
 * because their export names are needed.
 */
const skins = import.meta.glob('../sample/*/skins/*.exml');
const badges = import.meta.glob<object>(['../src/dot/rules/*.ts', '!**/*.test.ts'], { eager: true });
const features = Object.values(featuresByTitle);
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
  // Keeps each name whose first place is an earlier one, so 7, 9, 7 leaves 7 and the failure shows
  // which name is double.
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});

test('every badge rule and builder is named in the `dots` of a feature', () => {
  const known = new Set(keys(features.flatMap(({ dots }) => dots ?? [])));
  // Exports that begin with neither Dot_ nor reg_ are passed over as helpers.
  expect(keys(Object.values(badges)).filter((name) => /^(Dot|reg)_/.test(name) && !known.has(name))).toEqual([]);
});

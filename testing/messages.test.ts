/*
 * Sweeps the features that have message handlers, one test for each, with the three kinds of
 * content named below; a fresh Faults per test keeps their findings apart.
 */
import { describe, test } from 'vitest';
import { Faults } from './sweeps/Faults';
import { featuresByTitle } from './sweeps/features';
import { sweepMessages } from './sweeps/messages';
import { holdSteady } from './sweeps/steady';

describe.each(Object.entries(featuresByTitle).filter(([, { handlers }]) => handlers))('%s', (_title, feature) => {
  test('pushes and replies break nothing, whatever they hold', { timeout: 300_000 }, () => {
    holdSteady();
    const faults = new Faults();
    sweepMessages(faults, feature, ['no', 'random', 'unknown']);
    faults.expectNone();
  });
});

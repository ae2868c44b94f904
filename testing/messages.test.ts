import { describe, test } from 'vitest';
import { Faults } from './sweeps/Faults';
import { featuresByFolder } from './sweeps/features';
import { sweepMessages } from './sweeps/messages';
import { holdSteady } from './sweeps/steady';

describe.each(Object.entries(featuresByFolder).filter(([, { handlers }]) => handlers))('%s', (_folder, feature) => {
  test('pushes and replies break nothing, whatever they hold', { timeout: 300_000 }, () => {
    holdSteady();
    const faults = new Faults();
    for (const way of ['no', 'unknown', 'random'] as const) sweepMessages(faults, feature, way);
    faults.expectNone();
  });
});

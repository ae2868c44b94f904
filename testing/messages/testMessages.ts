import { describe, test } from 'vitest';
import { Faults } from '../sweeps/Faults';
import { featuresByTitle } from '../sweeps/features';
import { sweepMessages } from '../sweeps/messages';
import { holdSteady } from '../sweeps/steady';

const PARTS = 3;
const withMessages = Object.entries(featuresByTitle).filter(([, { handlers }]) => handlers);

/** The messages of every third feature: a file for each part, so that several workers share them. */
export function testMessages(part: number): void {
  const mine = withMessages.filter((_feature, i) => i % PARTS === part - 1);
  describe.each(mine)('%s', (_title, feature) => {
    test('pushes and replies break nothing, whatever they hold', { timeout: 300_000 }, () => {
      holdSteady();
      const faults = new Faults();
      sweepMessages(faults, feature, ['no', 'random', 'unknown']);
      faults.expectNone();
    });
  });
}

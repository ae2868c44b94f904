import { test } from 'vitest';
import { sceneMaps } from '../src/app/sceneMaps';
import { Faults } from './sweeps/Faults';
import { checkLabels, wearCheckedSkins } from './sweeps/looks';
import { emptyTables, watchReads } from './sweeps/reads';
import { holdSteady } from './sweeps/steady';
import { World } from './sweeps/world';

test.each([
  ['in the sample game, which has what they need', true],
  ['with empty tables', false],
])('the HUD and every scene run %s', { timeout: 60_000 }, (_case, complete) => {
  holdSteady();
  const faults = new Faults();
  const prepare = (): void => {
    wearCheckedSkins(faults);
    if (complete) watchReads(faults);
    else emptyTables();
  };
  let world: World;
  faults.watch('the world', () => {
    world = new World(prepare).logIn();
    world.run(3000);
    checkLabels(faults);
    for (const scene of Object.keys(sceneMaps)) {
      faults.during(`scene ${scene}`, () => {
        world.enterScene(Number(scene));
        world.run(3000);
        checkLabels(faults);
      });
    }
  });
  faults.expectNone();
});

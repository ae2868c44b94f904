import { test } from 'vitest';
import { sceneMaps } from '../src/app/sceneMaps';
import { Faults } from './sweeps/Faults';
import { checkLabels, wearCheckedSkins } from './sweeps/looks';
import { emptyTables } from './sweeps/reads';
import { holdSteady } from './sweeps/steady';
import { World } from './sweeps/world';

test.each([
  ['in the sample game', () => {}],
  ['with empty tables', emptyTables],
])('the HUD and every scene run %s', { timeout: 60_000 }, (_case, harm) => {
  holdSteady();
  const faults = new Faults();
  const prepare = (): void => {
    wearCheckedSkins(faults);
    harm();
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

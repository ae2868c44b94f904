/*
 * Opens the book of pets on a made-up table and checks how its groups are stacked, from the config
 * through the panel to the positions of the nodes.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../testing/client';
import { wearSampleSkins } from '../../testing/skins';
import { IntfcProxy } from '../engine/IntfcProxy';
import { Panel_PetTujianUI } from '../ids/panels';
import { PetGroupUI } from './PetGroupUI';
import type { PetTujianUI } from './PetTujianUI';
import type { SubTujianUI } from './SubTujianUI';
import { Tab_Tujian } from './tabs';

test('groups of pets stand below each other; an empty one takes no room', () => {
  // The ids run from 1 to 6 and then start again, so 11 pets are 1 to 6 followed by 1 to 5.
  const pets = (count: number): number[] => Array.from({ length: count }, (_, i) => 1 + (i % 6));
  IntfcProxy.getCnfMgr().registerTables({
    pet_tujian: {
      1: { type_ids: pets(6), skip_id: 1 },
      2: { type_ids: [] },
      3: { type_ids: pets(5), skip_id: 6 },
      5: { type_ids: pets(11), skip_id: 1 },
    },
  });
  wearSampleSkins();
  enterTestScene();
  const page = openPanel<PetTujianUI>(Panel_PetTujianUI)._subLayers.get(Tab_Tujian) as SubTujianUI;
  const groups = page.groupScroller.viewport!.children.filter((node) => node instanceof PetGroupUI);
  // Each y is the sum of the heights above it: 295 + 180 = 475.
  expect(groups.map(({ y, height, srcLabel }) => [y, height, srcLabel.visible])).toEqual([
    [0, 295, true],
    [295, 180, false],
    [475, 410, true],
  ]);
});

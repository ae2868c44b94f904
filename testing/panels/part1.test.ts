/*
 * Runs share 1 of the panel sweeps: features 0, 4, 8 and so on.
 */
import { testPanels } from './testPanels';

testPanels(1);

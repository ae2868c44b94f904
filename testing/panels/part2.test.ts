/*
 * Runs share 2 of the panel sweeps: features 1, 5, 9 and so on.
 */
import { testPanels } from './testPanels';

testPanels(2);

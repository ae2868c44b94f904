/*
 * Runs share 3 of the panel sweeps: features 2, 6, 10 and so on.
 */
import { testPanels } from './testPanels';

testPanels(3);

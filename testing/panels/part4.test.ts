/*
 * Runs share 4 of the panel sweeps: features 3, 7, 11 and so on.
 */
import { testPanels } from './testPanels';

testPanels(4);

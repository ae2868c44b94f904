/*
 * Takes the features with handlers at indices 0, 3, 6...
 */
import { testMessages } from './testMessages';

testMessages(1);

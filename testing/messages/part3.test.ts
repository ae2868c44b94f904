/*
 * Takes the features with handlers at indices 2, 5, 8...
 */
import { testMessages } from './testMessages';

testMessages(3);

/*
 * Takes the features with handlers at indices 1, 4, 7...
 */
import { testMessages } from './testMessages';

testMessages(2);

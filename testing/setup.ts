import { beforeEach } from 'vitest';
import { startClient } from './client';

beforeEach(() => startClient());

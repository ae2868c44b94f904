// npm run format [-- FOLDER ...]: puts the lines in order.
import { spawnSync } from 'node:child_process';
import { folders } from './folders.mjs';

process.exitCode = spawnSync('node_modules/.bin/oxfmt', folders, { stdio: 'inherit' }).status ?? 1;

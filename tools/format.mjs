// npm run format [-- FOLDER ...]: puts the lines in order.
import { spawnSync } from 'node:child_process';
import { folders } from './folders.mjs';
import { scriptOf } from './scriptOf.mjs';

process.exitCode = spawnSync(process.execPath, [scriptOf('oxfmt'), ...folders], { stdio: 'inherit' }).status ?? 1;

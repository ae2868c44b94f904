// npm start: everything from a fresh clone to an address to open.
import { setUp } from './setup.mjs';

setUp();
const { build } = await import('vite');
const { importTypeScript } = await import('./ownBuild.mjs');
await build({ logLevel: 'warn' });
const { startSandbox, drawAhead } = await importTypeScript('./sandbox/main.ts');
const sandbox = await startSandbox({ port: Number(process.env.PORT) || 8300 });
console.log(`\n  The game is at ${sandbox.url}  (Ctrl+C ends it)\n`);
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(0));
await drawAhead();

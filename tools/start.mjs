// npm start: everything from a fresh clone to an address to open.
import { setUp } from './setup.mjs';

setUp();
const { build, runnerImport } = await import('vite');
await build({ logLevel: 'warn' });
const { module } = await runnerImport('./sandbox/main.ts');
const sandbox = await module.startSandbox({ port: Number(process.env.PORT) || 8300 });
console.log(`\n  The game is at ${sandbox.url}  (Ctrl+C ends it)\n`);
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(0));
await module.drawAhead();

import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

const HOST = '127.0.0.1';
const TRIES = 5;

export interface OwnServer {
  host: string;
  port: number;
  process: ChildProcess;
}

/** Starts the server of the documents with the game in a folder, on two ports that nobody uses. */
export async function startOwnServer(folder: string): Promise<OwnServer> {
  for (let i = 0; i < TRIES; i++) {
    const port = 20_000 + Math.floor(Math.random() * 10_000);
    const server = spawn(process.execPath, ['docs/server.mjs', folder, String(port)], { stdio: ['ignore', 'pipe', 'pipe'] });
    server.stderr.on('data', (text) => console.error(String(text)));
    const runs = await Promise.race([once(server.stdout, 'data').then(() => true), once(server, 'exit').then(() => false)]);
    if (runs) return { host: HOST, port, process: server };
  }
  throw new Error('docs/server.mjs does not start');
}

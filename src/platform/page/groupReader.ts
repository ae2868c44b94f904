import type { HeldFile } from '../outside';
import { bytesOf, type Group, readGroup } from '../res/readGroup';
import type { Answer, Question } from './groupWorker';

/** Milliseconds that a question waits for a worker to start. */
const PATIENCE = 3000;
/** Milliseconds after which a worker without work ends: it holds as much memory as the files that it has read. */
const IDLE = 3000;

const waiting = new Map<number, (answer: Answer) => void>();
/** Nothing where workers are forbidden. */
let running: Promise<Worker | null> | null = null;
let lastId = 0;
let rest: ReturnType<typeof setTimeout> | undefined;

/** Reads a large file beside the main thread, or on it where the page may have no workers. */
export async function readAside(file: HeldFile, entry: string): Promise<Group> {
  clearTimeout(rest);
  const worker = await Promise.race([startReader(), new Promise<null>((done) => setTimeout(done, PATIENCE, null))]);
  if (!worker) return readGroup(await bytesOf(file), entry);
  const { group, error } = await new Promise<Answer>((done) => {
    const question: Question = { id: ++lastId, file, entry };
    waiting.set(question.id, done);
    worker.postMessage(question);
  });
  if (!waiting.size) rest = setTimeout(() => end(worker), IDLE);
  if (!group) throw new Error(error);
  return group;
}

/** Ahead of the first file, so that nothing waits for the worker. */
export function startReader(): Promise<Worker | null> {
  return (running ??= new Promise((done) => {
    const fail = (error: unknown): void => {
      console.warn('no worker', error);
      for (const [id, tell] of waiting) tell({ id, error: 'the worker has ended' });
      waiting.clear();
      running = Promise.resolve(null);
      done(null);
    };
    try {
      const worker = new Worker(new URL('./groupWorker.ts', import.meta.url), { type: 'module' });
      worker.onerror = ({ message }) => fail(message);
      worker.onmessage = ({ data }: MessageEvent<Answer>) => {
        done(worker);
        waiting.get(data.id)?.(data);
        waiting.delete(data.id);
      };
    } catch (error) {
      fail(error);
    }
  }));
}
function end(worker: Worker): void {
  worker.terminate();
  running = null;
}

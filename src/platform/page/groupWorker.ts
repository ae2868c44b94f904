import type { HeldFile } from '../outside';
import { bytesOf, packGroup, readGroup } from '../res/readGroup';

/** What the page asks: `id` comes back with the answer. */
export interface Question {
  id: number;
  file: HeldFile;
  entry: string;
}
export interface Answer {
  id: number;
  group?: ReturnType<typeof packGroup>;
  /** Why the file can't be read. */
  error?: string;
}

const answer = (message: Answer, transfer: ArrayBuffer[] = []): void => postMessage(message, { transfer });

addEventListener('message', async ({ data: { id, file, entry } }: MessageEvent<Question>) => {
  try {
    const group = packGroup(readGroup(await bytesOf(file), entry));
    answer(
      { id, group },
      Object.values(group).flatMap((bytes) => bytes?.buffer ?? []),
    );
  } catch (error) {
    answer({ id, error: String(error) });
  }
});
answer({ id: 0 }); // it has started

import { setOutside } from '../src/platform/outside';

type Form = Record<string, string>;
interface Post {
  url: string;
  form: Form;
}
/** What a service answers: a record, or nothing when it can't be reached. */
type Service = object | null | ((form: Form) => object | null);

/** The web services by a part of their address; the others can't be reached. Gives back what was posted, in order. */
export function serveServices(services: Record<string, Service>): Post[] {
  const posts: Post[] = [];
  const post = async (url: string, body: string): Promise<{ ok: boolean; status: number; text: string }> => {
    const form = Object.fromEntries(new URLSearchParams(body));
    posts.push({ url, form });
    const service = Object.entries(services).find(([part]) => url.includes(part))?.[1];
    const answer = typeof service === 'function' ? service(form) : service;
    return answer ? { ok: true, status: 200, text: JSON.stringify(answer) } : { ok: false, status: 0, text: '' };
  };
  setOutside({ post });
  return posts;
}

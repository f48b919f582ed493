import type { ServerResponse } from 'node:http';
import type { ViteDevServer } from 'vite';

/** Answers what it knows among the addresses of the development server, and says whether it did. */
type Answer = (path: string, response: ServerResponse) => Promise<boolean>;

/** An address that makes no sense, or an answer that fails, is the business of who asked: the server goes on. */
export function answer(server: ViteDevServer, answerTo: Answer): void {
  server.middlewares.use((request, response, next) => {
    const path = decoded(request.url ?? '');
    if (path === null) response.writeHead(400).end();
    else answerTo(path.slice(1), response).then(isAnswered => isAnswered || next(), next);
  });
}

function decoded(address: string): string | null {
  try {
    return URL.canParse(address, 'http://localhost') ? decodeURIComponent(address.split('?')[0]!) : null;
  } catch {
    return null;
  }
}

/** What the operator of a deployment sets, in the file .env or in the environment of the build. */
const env = import.meta.env;

const list = (text: string | undefined) => (text ?? '').split(',').filter(Boolean);

export const deployment = {
  /** The hosts of all pages. The address of a page may name one of these as its backend, and no other. */
  hosts: [env.VITE_HOST_LIVE, env.VITE_HOST_TEST1, env.VITE_HOST_TEST2, env.VITE_HOST_TEST3, env.VITE_HOST_TEST4]
    .filter(Boolean)
    .concat(list(env.VITE_MORE_HOSTS)),
  /** Backend of a page that names none. */
  fallbackHost: env.VITE_HOST_FALLBACK ?? 'localhost',
  socketPassword: env.VITE_SOCKET_PASSWORD ?? '',
};

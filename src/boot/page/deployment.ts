/** What the operator of a deployment sets; see the file .env. */
import { baseIn, hostIn } from '../../core/address';

const env: Record<string, string | undefined> = import.meta.env;

const { VITE_HOST_LIVE, VITE_HOST_TEST1, VITE_HOST_TEST2, VITE_HOST_TEST3, VITE_HOST_TEST4, VITE_MORE_HOSTS } = env;
const hosts = [VITE_HOST_LIVE, VITE_HOST_TEST1, VITE_HOST_TEST2, VITE_HOST_TEST3, VITE_HOST_TEST4, VITE_MORE_HOSTS];

export const deployment = {
  /** The backends of all pages. */
  hosts: hosts
    .join(',')
    .split(/[\s,;]+/)
    .map(hostIn)
    .filter(Boolean),
  /** Its port is fixed. */
  fallbackHost: hostIn(env.VITE_HOST_FALLBACK || 'localhost').replace(/:\d+$/, ''),
  socketPassword: env.VITE_SOCKET_PASSWORD ?? '',
  reportSalt: env.VITE_REPORT_SALT ?? '',
  reportStore: {
    url: baseIn(env.VITE_REPORT_STORE ?? ''),
    appId: env.VITE_REPORT_STORE_ID ?? '',
    appKey: env.VITE_REPORT_STORE_KEY ?? '',
  },
};

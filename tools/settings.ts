import { loadEnv } from 'vite';

/** What the game server is told by whoever runs it. Its time zone is the town's. */
export const SERVER_SETTINGS = ['PORT', 'PAGE_HOSTS', 'INSTANT_GAME_SECRET', 'TZ'];

/** He looks for their place beside the settings of the pages. What the environment says holds over the file. */
export const serverSettings = (): Record<string, string> => loadEnv('', '.', SERVER_SETTINGS);

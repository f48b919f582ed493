/** What the operator of a deployment sets for its channels; see the file .env. */
import { baseIn } from '../core/address';

const env: Record<string, string | undefined> = import.meta.env;

export const settings = {
  /** Tells the place of an address. */
  placeLookup: baseIn(env['VITE_PLACE_LOOKUP'] ?? ''),
  /** The same for the world; apps ask it when the first one knows no city. */
  worldPlaceLookup: baseIn(env['VITE_WORLD_PLACE_LOOKUP'] ?? ''),
  /** Where mini-games find what is not in their package. */
  resourceRoot: baseIn(env['VITE_MINI_GAME_RESOURCES'] ?? ''),
  /** The stage of an instant game's rewarded videos. */
  videoPlacement: env['VITE_INSTANT_GAME_VIDEO'] ?? '',
  /** "application,product,channel,key" of the third channel's mini-game. */
  miniGame: (env['VITE_MINI_GAME_IDS'] ?? '').split(/\s*,\s*/),
};

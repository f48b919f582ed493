/** The server on which somebody plays can be told from his id. */

const FIRST_ID = 10_000_000;
const PLAYERS_A_SERVER = 500_000;

export const firstIdOn = (serverId: number): number => FIRST_ID + (serverId - 1) * PLAYERS_A_SERVER;

export const getPlayerServerId = (playerId: number): number => Math.floor((playerId - FIRST_ID) / PLAYERS_A_SERVER) + 1;

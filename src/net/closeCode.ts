/** Why the game server ends a connection, where the player must learn of it. */
export const closeCode = {
  /** Somebody has logged in with the same account. */
  ELSEWHERE: 4001,
};

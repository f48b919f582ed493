import { createHmac, timingSafeEqual } from 'node:crypto';
import { complain } from '../../src/core/complain';

const INSTANT_GAMES = 'fb';

/**
 * Shared with the host of instant games; without it nobody comes in from there. Not everybody who reads a file of settings
 * takes off its quotes, and one that holds a secret alone often ends with a new line.
 */
const secret = () => (process.env['INSTANT_GAME_SECRET'] ?? '').replace(/^[\s"']+|[\s"']+$/g, '');

interface Claim {
  platform?: string;
  userName?: string;
  /** "signature.payload", both in Base64. */
  token?: string;
}

/** Instant games sign who their player is. The other channels check their own accounts. */
export function isGenuine({ platform, userName, token = '' }: Claim): boolean {
  // A list of one text reads like the text, but names no account.
  if (platform !== INSTANT_GAMES) return true;
  const [signature = '', payload = ''] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const right = createHmac('sha256', secret()).update(payload).digest();
  if (!secret() || given.length !== right.length || !timingSafeEqual(given, right)) {
    // With the wrong secret nobody gets in, and players only read that their login has failed.
    complain("game server: refused a player of an instant game, whose signature doesn't fit INSTANT_GAME_SECRET");
    return false;
  }
  return JSON.parse(Buffer.from(payload, 'base64url').toString()).player_id === userName;
}

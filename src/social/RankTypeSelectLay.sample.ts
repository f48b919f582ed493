import { rankType } from '../core/enums/social';
import { hold, players } from './sampleBoards';

export default (): void => hold('rankList', rankType.GOLD_SPEED, players(3.52e8));

import { battleLogType } from '../../core/enums/rivals';
import { Mask, part } from '../../engine';
import { color, Icon, PAPER, Piece, type Place, RedPoint, Rich, Row } from '../../ui/kit';
import { ConsortiumSingleBattleInfo } from './ConsortiumSingleBattleInfo';

const { CONSORTIUM, RICH } = battleLogType;

/** The newest victory, on the tabs of the business war and of the rich area. */
export const Ticker = ({ state = CONSORTIUM, ...place }: Place & { state?: number }) => (
  <Piece look="pill" width={PAPER} height={46} {...place} parts={[part(ConsortiumSingleBattleInfo, { state })]}>
    <Icon icon="rumour" size={36} x={30 - PAPER / 2} />
    <node width={PAPER - 80} height={40} x={26} parts={[part(Mask)]}>
      <Row anchorX={0} room={PAPER - 84} x={40 - PAPER / 2}>
        <Rich
          name="newsRit"
          text={state === RICH ? '席位上风平浪静' : '商界还没有大新闻'}
          size={23}
          color={color.text.onDark}
        />
      </Row>
    </node>
    <RedPoint name="red" x={PAPER / 2 - 8} y={16} />
  </Piece>
);

import { prefab } from '../engine';
import { CONTENT, color, Icon, Label, List, Piece, Popup, PrimaryButton, Row, Stage } from '../ui/kit';
import { ChangeLocationLay } from './ChangeLocationLay';

/** Where the player is at home: provinces at the left, their towns at the right. */
export default prefab('prefabs/DW_changeLocation', () => (
  <Popup component={ChangeLocationLay} title="titleLab" text="修改城市" close="guanbiBut" height={1084}>
    <Piece name="topPanel" look="row-1" width={CONTENT} height={88}>
      <Icon icon="location" size={54} x={-270} y={2} />
      <Label name="label" size={31} align="left" x={-230} y={2} width={520} />
    </Piece>
    <Row width={CONTENT} height={712} gap={14} align="start">
      <Piece look="well" width={232} height={712}>
        <List name="provinces" width={216} height={692} ground={color.panel.well}>
          <Stage width={216} height={80}>
            <Piece name="ground" look="seg" width={208} height={72}>
              <Label name="label" size={27} width={190} />
            </Piece>
          </Stage>
        </List>
      </Piece>
      <List name="cities" width={392} height={712}>
        <Stage width={392} height={98}>
          <Piece name="ground" look="row" width={388} height={90}>
            <Label name="label" size={29} align="left" x={-166} y={2} width={270} />
            <Piece name="gouSpr" look="tick" width={50} height={50} x={152} y={2} active={false} />
          </Piece>
        </Stage>
      </List>
    </Row>
    <Label text="*每个账号只能修改一次" size={23} color={color.bad.onLight} />
    <PrimaryButton name="okBtn" text="修 改" width={320} height={88} />
  </Popup>
));

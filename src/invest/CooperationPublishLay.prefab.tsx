/*
 * Lays out the screen on which a company is offered: its card, a switch for publishing all at
 * once, two buttons for the kind of addressee, and the button that sends. CooperationPublishLay
 * finds the pieces by their names, so a name changed here must change there too. Both buttons come
 * from Mode and hold a chosenSpr each, which is why that one is looked up under its button.
 */
import { Button, part, prefab } from '../engine';
import {
  Chosen,
  CONTENT,
  CompanyCard,
  color,
  Head,
  Heading,
  Icon,
  Input,
  Label,
  Piece,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  Stage,
  Switch,
} from '../ui/kit';
import { CooperationPublishLay } from './CooperationPublishLay';

/** To whom the offer goes. */
const Mode = ({ name, icon, text }: { name: string; icon: string; text: string }) => (
  <Piece name={name} look="row" width={310} height={104} parts={[part(Button, { pressScale: 0.97 })]}>
    <Icon icon={icon} size={62} x={-110} y={2} />
    <Label text={text} size={26} x={34} y={2} width={210} />
    <Chosen name="chosenSpr" width={310} height={104} />
  </Piece>
);

/**
 * serverLay and playerLay share one stage, and setState shows one of them at a time. The six heads
 * are decoration with fixed pictures.
 */
export default prefab('prefabs/ZLHZ_faqihezuoLay', () => (
  <Popup component={CooperationPublishLay} text="investLay_faqihezuoBut_faqihezuoLab" height={806}>
    <CompanyCard />
    <Stage height={48}>
      <Heading text="ZLHZ_fabuduixiangLab" x={-312} />
      <Switch name="allTog" text="一键发布" x={198} width={236} />
    </Stage>
    <Row width={CONTENT} height={110} gap={18}>
      <Mode name="serverBut" icon="globe-showing-asia-australia" text="ZLHZ_quanfuSpr_quanfuLab" />
      <Mode name="playerBut" icon="friends" text="ZLHZ_zhidingSpr_zhidingLab" />
    </Row>
    <Stage height={132}>
      <Piece name="serverLay" look="well" width={CONTENT} height={124} active={false}>
        <Row height={92} gap={12}>
          {[3, 8, 12, 17, 21, 26].map(player => (
            <Head side={88} path={`myGui/head/${player}`} />
          ))}
        </Row>
      </Piece>
      <Stage name="playerLay">
        <Input name="nameInput" hint="请输入玩家的昵称" width={630} x={0} y={26} />
        <Rich name="friendRit" text="<u>好友列表</u>" size={25} color={color.link.onLight} y={-44} />
      </Stage>
    </Stage>
    <PrimaryButton name="publishBut" text="ZLHZ_fabuLab" scale="large" width={340} />
  </Popup>
));

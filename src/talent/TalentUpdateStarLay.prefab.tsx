/*
 * Lays out a screen with two layers under one root: a panel that offers the next star with its
 * price, and a full-size party layer that starts inactive. The layout holds no logic;
 * TalentUpdateStarLay, attached to the root, finds the nodes by the names given here, fills their
 * labels and switches between the layers. Renaming a node here therefore has to go together with a
 * change in its bindings.
 */
import { at, Button, part, prefab } from '../engine';
import {
  AllStars,
  Better,
  CONTENT,
  Column,
  GainButton,
  GoodsCell,
  Heading,
  Hero,
  Label,
  ListRow,
  PAPER,
  Panel,
  PanelHead,
  Party,
  Picture,
  Piece,
  type Place,
  Plate,
  PrimaryButton,
  Row,
  Stage,
} from '../ui/kit';
import { UiEx } from '../ui/UiEx';
import { TalentUpdateStarLay } from './TalentUpdateStarLay';

/**
 * Given to both the panel and its head, so that the two agree in size. The column of the offer
 * takes its height from it as well: 1040 - 120 = 920, moved down by 30.
 */
const OFFER = { width: PAPER, height: 1040 };
const LEVEL_CAP = 'RC_tupoLay_tupobgSpr_dengjiLab1';

/** A star, and how far it lets one learn. */
const Rank = ({ look, text, number, ...place }: RankProps) => (
  <Piece look={look} width={294} height={136} {...place}>
    <Label text={text} size={24} soft align="left" x={-126} y={30} />
    <Label name={`starLab${number}`} style="number" size={32} align="right" x={126} y={30} width={130} />
    <Label text={LEVEL_CAP} size={24} soft align="left" x={-126} y={-26} />
    <Label name={`levelLab${number}`} style="number" size={32} align="right" x={126} y={-26} width={130} />
  </Piece>
);
interface RankProps extends Place {
  look: 'row' | 'row-own';
  text: string;
  /**
   * Completes the label names: 1 gives starLab1 and levelLab1, which the script fills for the
   * present star, 2 gives starLab2 and levelLab2 for the next.
   */
  number: 1 | 2;
}

/**
 * The names repeat in the three cells of the row, so showPrice looks them up under one cell at a
 * time. Three cells also limit the offer to three prices; a fourth entry would not be drawn.
 */
const Price = () => (
  <node width={180} height={190}>
    <GoodsCell name="cell" side={112} y={36} />
    <Label name="nameLab" size={23} y={-38} width={176} />
    <Label name="countLab" style="number" size={25} y={-70} width={176} />
  </node>
);

/** What a further star brings, and what it takes. */
const Offer = () => (
  <Column width={CONTENT} height={OFFER.height - 120} y={-30} gap={16} justify="start">
    <Hero name="heroSpr" quality={4} width={CONTENT} height={360} light={-140}>
      <Picture name="bodySpr" width={290} height={329} x={-150} y={-14} />
      <Picture name="badgeSpr" x={150} y={96} scaleX={1.3} scaleY={1.3} />
      <Plate lab="nameLab" width={260} height={62} size={36} x={150} y={26} />
      <AllStars side={50} x={150} y={-54} />
    </Hero>
    <Stage height={138}>
      <Rank look="row" text="RC_tupoLay_tupobgSpr_pinzhiLab1" number={1} x={-172} />
      <Piece look="arrow" width={36} height={48} />
      <Rank look="row-own" text="RC_tupoLay_tupobgSpr_pinzhiLab2" number={2} x={172} />
    </Stage>
    <ListRow height={272}>
      <Heading text="RC_tupoLay_baseLay_xiaohaoSpr_xiaohaoLab" x={-295} y={104} />
      <Row name="prices" width={600} height={190} gap={14} y={-24}>
        <Price />
        <Price />
        <Price />
      </Row>
    </ListRow>
    <GainButton name="tupoBut" text="RC_tupoLay_baseLay_tupoBut_tupoLab" scale="large" width={340} />
  </Column>
);

/**
 * The Button on updateCompletedLay lets a tap on the party itself close the screen, besides
 * quedingBut.
 */
export default prefab('prefabs/RC_tupoLay', () => (
  <node
    name="TalentUpdateStarLay"
    width={750}
    height={1334}
    parts={[part(UiEx, { closeBut: at('baseLay/closeBut') }), part(TalentUpdateStarLay)]}
  >
    <Panel name="baseLay" {...OFFER}>
      <Offer />
      <PanelHead text="RC_tupoLay_baseLay_biaotiLab" close="closeBut" {...OFFER} />
    </Panel>
    <node name="updateCompletedLay" width={750} height={1334} active={false} parts={[part(Button)]}>
      <Party
        text="RC_tupoLay_updateCompletedLay_biaotiLab"
        crest={<Picture name="talentSpr" width={290} height={329} y={52} />}
        height={520}
        gap={18}
      >
        <AllStars name="earnedStars" side={84} />
        <Better text={LEVEL_CAP} lab="levelLab" />
        <Better text="RC_tupoLay_updateCompletedLay_zhishangLab" lab="starLab" />
        <PrimaryButton name="quedingBut" text="touxiangxuanzeLay_quedingBut_Lab" scale="large" width={300} />
      </Party>
    </node>
  </node>
));

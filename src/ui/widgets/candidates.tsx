import type { Children } from '../../engine/jsx/jsx-runtime';
import {
  Chosen,
  color,
  List,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Row,
  SecondaryButton,
  TalentCard,
  Well,
} from '../kit';
import { Segments } from './pieces';

/** Low enough for the third row to look out at the end of the list. */
const CELL = { width: 208, height: 286 };
const CARD = { width: 188, height: 222 };

/** What tabs by quality are called, all of them first. */
export const QUALITY_TABS = [5, 1, 2, 3, 4].map(button => `TZ_xuanzerencaiLay_But${button}_Lab`);

/** Talents to choose from, below tabs by profession or quality. The cell is a `Candidate`. */
export const Candidates = ({ tabs, height, children }: CandidatesProps) => (
  <>
    <Segments texts={tabs} />
    <Well height={height}>
      <List
        name="talents"
        width={3 * CELL.width}
        height={height - 20}
        ground={color.panel.well}
        empty={{ icon: 'staff', text: '暂无人才' }}
      >
        {children}
      </List>
    </Well>
  </>
);
interface CandidatesProps {
  tabs: string[];
  height: number;
  children: Children;
}

/** One of them, with room for two lines below the card: y -104 and -131. */
export const Candidate = ({ refusals = [], over, children }: CandidateProps) => (
  <node name="modelNode" {...CELL}>
    <TalentCard name="card" {...CARD} y={24}>
      <Picture name="jobSpr" size={44} x={30 - CARD.width / 2} y={CARD.height / 2 - 62} />
      {over}
      {refusals.length > 0 && <Piece name="greySpr" look="veil" {...CARD} active={false} zOrder={2} />}
      {refusals.map(([name, text]) => (
        <Plate name={name} text={text} quality={0} width={150} height={46} size={25} active={false} zOrder={3} />
      ))}
      <Chosen {...CARD} />
    </TalentCard>
    {children}
  </node>
);
interface CandidateProps {
  /** Why somebody can't be chosen, under a pale veil: names and texts of the plates. */
  refusals?: [name: string, text: string][];
  /** On the card. */
  over?: Children;
  children: Children;
}

/** Sends everybody away, or goes on with those who were chosen. */
export const ChoiceButtons = ({
  name,
  text,
  none = 'xiazhenBut',
  noneText = 'SZ_zhenrongbianjiLay_xiazhenLab',
}: ChoiceProps) => (
  <Row gap={28} height={88}>
    <SecondaryButton name={none} text={noneText} width={260} />
    <PrimaryButton name={name} text={text} width={260} />
  </Row>
);
interface ChoiceProps {
  name: string;
  text: string;
  none?: string;
  noneText?: string;
}

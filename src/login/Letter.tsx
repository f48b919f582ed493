import type { ComponentClass } from '../engine';
import { color, Label, Popup, Rich, Scroll, Well } from '../ui/kit';

const TEXT_WIDTH = 580;

/** A popup with a date and a long text: the notice and the agreement. */
export const Letter = ({ component, title, date = '', text = '' }: LetterProps) => (
  <Popup component={component} height={1000} title="titleLab" text={title} close="guanbiBut" gap={10}>
    <Label name="shijianLab" text={date} style="caption" soft />
    <Well height={830}>
      <Scroll name="gonggaoScv" width={TEXT_WIDTH} height={790} ground={color.panel.well}>
        <Rich name="contentRit" width={TEXT_WIDTH} text={text} />
      </Scroll>
    </Well>
  </Popup>
);
interface LetterProps {
  component: ComponentClass;
  /** Without one the screen writes it, and its plate grows with it. */
  title?: string;
  date?: string;
  text?: string;
}

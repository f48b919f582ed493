/*
 * Builds the parts of the building screen that take turns with its base cards or lie over them.
 * Each root node carries the component that runs it, and the names further down are how such
 * components find their labels and buttons. Nothing here decides what is in view: BuildingLay
 * switches the locked face and the dispatch page by the state of the building, while the panel of
 * looks starts inactive and waits to be opened. The layout for a locked plot repeats one kind of
 * line for its conditions on speed, missions and price.
 */
import { Button, part } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import {
  Card,
  CONTENT,
  Column,
  color,
  Deal,
  Facts,
  Grid,
  Label,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Rich,
  RoundButton,
  Row,
  SecondaryButton,
} from '../ui/kit';
import { DispatchPage } from './DispatchPage';
import { LockedFace } from './LockedFace';
import { LooksPanel } from './LooksPanel';
import { TalentRow } from './TalentSlots';

/** The building screen beside its first page: an empty plot, the talents, and the looks of all levels. */

export const Locked = () => (
  <node name="lockedFace" width={CONTENT} height={574} parts={[part(LockedFace)]}>
    <Column height={574} gap={28} justify="start">
      <Card text="JZ_jianzhuLay_jianzaotiaojianLab" height={406}>
        <Column y={-26} height={300} gap={12} justify="start">
          <Requirement name="speedCondition" text="JZ_jianzhuLay_lockStrLay_chanjinsuduLab" />
          <Requirement name="missionCondition" text="JZ_jianzhuLay_lockStrLay_tianshitouziLab">
            <SecondaryButton name="missionBut" text="前往" scale="small" />
          </Requirement>
          <Requirement name="priceCondition" caption="priceLab" text="JZ_jianzhuLay_lockStrLay_xiaohaojinbiLab" />
        </Column>
      </Card>
      <PrimaryButton name="jianzaoBut" text="建造" scale="large" width={320} />
    </Column>
  </node>
);

/** A line of the conditions: a tick or a cross, what is asked for, and how much of it. */
const Requirement = ({ name, text, caption, children }: RequirementProps) => (
  <Piece name={name} look="well" width={590} height={92}>
    <Piece name="metSpr" look="tick" x={-258} />
    <Piece name="unmetSpr" look="cross" x={-258} />
    <Label name={caption} text={text} size={28} align="left" x={-224} />
    <Row anchorX={1} x={274} height={72} gap={16}>
      <Label name="lab" style="number" size={32} />
      {children}
    </Row>
  </Piece>
);
/**
 * The name goes to the line's own node, while the nodes within are called metSpr, unmetSpr and lab
 * in each of them. They therefore have to be looked up under their condition, not from the whole
 * face.
 */
interface RequirementProps {
  name: string;
  text: string;
  /** Name of the text's node. */
  caption?: string;
  /**
   * Stands to the right of the number, in a row anchored at its right end, as the button of the
   * mission condition does.
   */
  children?: Children;
}

/**
 * The cards' heights and the gap make up the page: 250 + 18 + 220 = 488, so a change to one must
 * be carried into the other. The bonus text and its help sign lie inside one button, which makes
 * the whole strip of 340 by 72 answer a tap and not just the small sign.
 */
export const Dispatch = () => (
  <node name="dispatchPage" width={CONTENT} height={488} parts={[part(DispatchPage)]}>
    <Column gap={18}>
      <Card text="JZ_xuanzerencaiLay_paiqianSpr_Lab" height={250}>
        <Label name="skillLab" size={24} color={color.good.onLight} align="right" x={295} y={89} />
        <TalentRow name="slots" y={-22} />
      </Card>
      <Card text="JZ_extra_add_rate" height={220}>
        <Facts gap={-6}>
          <Rich name="countRit" size={24} />
          <node name="bonusBut" width={340} height={72} anchorX={0} parts={[part(Button)]}>
            <Row anchorX={0} gap={12}>
              <Rich name="bonusRit" size={24} />
              <Piece look="round-blue" width={36} height={38}>
                <Piece look="i-help" width={22} height={22} y={1} />
              </Piece>
            </Row>
          </node>
          <Rich name="qualityRit" size={24} />
        </Facts>
        <Deal>
          <PrimaryButton name="pinqingBut" text="派遣" scale="large" redPoint />
        </Deal>
      </Card>
    </Column>
  </node>
);

/** Lies over everything below the hero. */
export const Looks = () => (
  <Card
    name="looksPanel"
    text="外观"
    width={656}
    height={596}
    y={-184}
    active={false}
    parts={[part(LooksPanel), part(Button, { pressScale: 1 })]}
  >
    <Grid name="looks" width={580} y={-22} gap={10}>
      {[1, 2, 3, 4].map(() => (
        <node width={285} height={250}>
          <Picture name="lookSpr" size={230} y={14} />
          <Plate lab="lookLab" width={96} height={36} y={-104} />
        </node>
      ))}
    </Grid>
    <RoundButton name="looksBackBut" glyph="back" tone="gold" x={266} y={246} />
  </Card>
);

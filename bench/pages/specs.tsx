/*
 * Builds the prefabs that the screen benchmarks open: two popups of one layout that differ in
 * their number of lines, and a list with a single row as its pattern. The specs are made once,
 * when the module loads, and `screens.ts` registers each under its path before opening it. That
 * page finds `nameLab`, `valueLab` and `list` by name, so a renamed node has to change there too.
 */
import { Component, type Prefab } from '../../src/engine';
import { Column, Label, List, ListRow, Piece, Popup, Row, Stage } from '../../src/ui/kit';

export class Rows extends Component {}

/**
 * Each line adds six nodes, one of them a text, and the rest stays the same: 22 lines give 132
 * nodes and 17 give 102, which is the whole difference between 150 and 120.
 */
const popupOf = (path: string, lines: number): Prefab => ({
  path,
  spec: (
    <Popup component={Rows} title="titleLab" text="分店" height={1180}>
      <Column width={638} height={1040} gap={3}>
        {Array.from({ length: lines }, (_, i) => (
          <ListRow height={42}>
            <Piece look="cell-2" width={36} height={36} x={-290}>
              <Piece look="i-plus" width={24} height={24} />
            </Piece>
            <Label text={`第${i + 1}家分店`} size={24} align="left" x={-250} />
            <Piece look="btn-blue" width={90} height={36} x={150} />
            <Piece look="btn-green" width={90} height={36} x={250} />
          </ListRow>
        ))}
        <Label name="sumLab" text="合计 22 家" />
        <Label name="hintLab" text="生意兴隆" />
        <Row>
          {['i-plus', 'i-plus', 'i-plus', 'i-plus'].map(look => (
            <Piece look={look} width={24} height={24} />
          ))}
        </Row>
      </Column>
    </Popup>
  ),
});

/** 150 nodes, 25 of them texts. */
export const popup = popupOf('prefabs/popup', 22);

/** 120 nodes. */
export const smallPopup = popupOf('prefabs/smallPopup', 17);

/** A list with the row of a rank board. */
export const board: Prefab = {
  path: 'prefabs/board',
  spec: (
    <Popup component={Rows} title="titleLab" text="排行榜" height={1180}>
      <List name="list" width={638} height={1040}>
        <Stage width={638} height={120}>
          <ListRow height={112}>
            <Piece look="head" width={84} height={84} x={-240} />
            <Label name="nameLab" align="left" x={-170} />
            <Label name="valueLab" style="number" align="right" x={290} />
          </ListRow>
        </Stage>
      </List>
    </Popup>
  ),
};

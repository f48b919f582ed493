/*
 * Lays out one letter as a row with a fixed title and its read marks. The button covers the whole
 * row, and its node must be called `row`, where `mailItem` listens for the tap.
 */
import { Button, part, prefab } from '../engine';
import { CONTENT, Label, ListRow } from '../ui/kit';
import { mailItem } from './mailItem';
import { ReadMarks } from './ReadMarks';

export default prefab('prefabs/YJ_youjianItem', () => (
  <node name="mailItem" width={CONTENT} height={118} parts={[part(mailItem)]}>
    <node name="row" width={CONTENT} height={118} parts={[part(Button)]}>
      <ListRow height={118}>
        <Label text="标题" size={28} align="left" x={-284} width={440} y={2} />
        <ReadMarks />
      </ListRow>
    </node>
  </node>
));

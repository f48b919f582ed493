import { prefab } from '../engine';
import { Icon, Label, List, MemberRow, Popup, Row } from '../ui/kit';
import { UnionMemberLay } from './UnionMemberLay';

/** Everybody in the union, and when its master loses his post. */
export default prefab('prefabs/JIAZ_chengyuanLay', () => (
  <Popup component={UnionMemberLay} title="titleLab" text="商会成员" height={1150}>
    <Row height={44} gap={8}>
      <Icon icon="staff" size={38} />
      <Label name="countLab" size={27} />
    </Row>
    <List name="list" height={918}>
      <MemberRow />
    </List>
    <Label text="*会长超过7天未登陆，商会自动转让给历史贡献最高的老成员" size={22} soft width={630} />
  </Popup>
));

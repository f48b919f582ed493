import { part, ScrollView } from '../../engine';
import { Full } from '../../ui/kit';
import { Mansion } from './Mansion';
import { RandomEvents } from './RandomEvents';
import { TownMap } from './TownMap';

/** The map with everything that stands and moves on it. */
export const Town = () => (
  <Full name="mainBuildLay" parts={[part(TownMap)]}>
    <node name="buildSrv" width={750} height={1334} parts={[part(ScrollView)]}>
      <node name="view" width={750} height={1334}>
        <node name="content" width={750} height={1334}>
          <node name="bgList" />
          <node name="buildList" />
          <node name="mansionLay" parts={[part(Mansion)]} />
          <node name="peopleBgList" />
          <node name="personList" />
          <node name="compList" />
          <node name="buildEventList" parts={[part(RandomEvents)]} />
        </node>
      </node>
    </node>
    <node name="floatLay" />
  </Full>
);

/*
 * Builds the node tree of the town: ground, cars, buildings, the signs over them, events and
 * wishes. The plots are listed once, and from that list come three layers with a building, a sign
 * and a shop mark for each plot id. The components attached here find their nodes by name, so a
 * renamed node has to be renamed in them too. Signs, marks, visitors and the bubble over the next
 * plot start inactive, and TownMap, NextPlot and RandomEvents switch them on.
 */
import { Button, Outline, part, ScrollView, Skeleton, Sprite, type Vec2 } from '../../engine';
import { anchorOf, reaching } from '../../ui/anchors';
import { Bubble, Countdown, Full, filled, Icon, Label, Picture, PlotPill } from '../../ui/kit';
import { Ground, Woods } from './Ground';
import { Landmarks } from './Landmarks';
import { MapCar } from './MapCarLay.prefab';
import { NextPlot } from './NextPlot';
import { LEFT, PLOTS, SPOTS } from './plots';
import { RandomEvents } from './RandomEvents';
import { TownMap } from './TownMap';
import { Wishes } from './Wishes';

/**
 * The id becomes a string name because TownMap looks for a plot's children by it.
 */
const plots = [...PLOTS].map(([id, place]) => ({ name: `${id}`, ...place }));

/** How large the buildings are drawn. */
const SCALE = 0.96;

/** Up to what stands on its roof. Its picture reaches further than that, since the next ones stand close. */
const TOUCHED = { width: 230, ...reaching(190, 60) };

/**
 * The building's picture has no path here: TownMap loads it into "spr" by level and empties it
 * again for a bare plot. The lamp and the button remain, so a bare plot can still be tapped.
 */
const Plot = (place: { name: string; x: number; y: number }) => (
  <node {...place} {...TOUCHED} parts={[part(Button, { pressScale: 0.97 })]}>
    <Picture name="spr" scaleX={SCALE} scaleY={SCALE} {...anchorOf('building')} />
    <Picture path="town/lamp" x={100} y={-62} {...anchorOf('lamp')} />
  </node>
);

/**
 * This list has no position of its own, and neither has compList. That is why TownMap and NextPlot
 * may use a building's x and y unchanged for the bubble and the finger.
 */
export const Plots = () => (
  <node name="buildList">
    {plots.map(plot => (
      <Plot {...plot} />
    ))}
  </node>
);

/** Below the left wall of its building, or further along it where buttons would cover it. */
function signPlace({ x, y }: Vec2): Vec2 {
  // Signs are 144 wide and hang by their middle, so 76 leaves four units between the sign's edge
  // and LEFT.
  const left = x - 112;
  // Zero where the sign is clear of the buttons already, otherwise just as much as it lacks.
  const shift = Math.max(0, LEFT + 76 - left);
  // The wall falls by one for three to the right: a sign that lacks 30 moves 30 right and 10
  // further down.
  return { x: left + shift, y: y - 62 - shift / 3 };
}

/** What is written over the buildings. */
export const Signs = () => (
  <node name="compList">
    {plots.map(({ name, ...place }) => (
      <node
        name={name}
        {...signPlace(place)}
        width={144}
        height={44}
        active={false}
        parts={[part(Button, { pressScale: 1 })]}
      >
        <PlotPill />
      </node>
    ))}
    <node name="buildToolSpf" width={184} height={90} active={false} parts={[part(Button), part(NextPlot)]}>
      <Bubble>
        <Icon name="icon" icon="gold" size={44} x={-58} y={2} />
        <Label name="lab" style="number" size={26} x={23} y={3} width={116} parts={[part(Outline, { width: 1.5 })]} />
      </Bubble>
      <node name="waitLay" x={-30} y={54} active={false}>
        <Countdown name="waitLab" />
      </node>
    </node>
  </node>
);

/** What happens in the shops. */
export const Marks = () => (
  <>
    {plots.map(({ name, x, y }) => (
      <node
        name={`Mark_${name}`}
        x={Math.max(x - 70, LEFT + 36)}
        y={y + 130}
        active={false}
        parts={[part(Sprite, { path: 'town/question' }), part(Button)]}
      />
    ))}
  </>
);

/** And who comes to see the player. */
const Events = () => (
  <node name="buildEventList" parts={[part(RandomEvents)]}>
    <Marks />
    {SPOTS.map((place, index) => (
      <node
        name={`${index + 1}`}
        {...place}
        width={90}
        height={150}
        anchorY={0.1}
        active={false}
        parts={[part(Button)]}
      >
        <Picture name="personSpr" y={30} />
        <Picture name="Mark" path="town/visit" y={85} />
      </node>
    ))}
  </node>
);

/**
 * One car for each road in MapCarLay, counted from 1. A number without a road there would throw as
 * soon as the car sets off.
 */
const CARS = [1, 2, 3, 4, 5, 6, 7, 8];

/**
 * The fragment adds no node, so the cars are direct children of bgList and the corners of their
 * roads count from its origin.
 */
const Cars = () => (
  <>
    {CARS.map(road => (
      <MapCar road={road} />
    ))}
  </>
);

/**
 * Lies outside the scroll view, so it stays put while the map moves over it.
 */
export const Grass = () => <Full color="#A5DC62" parts={[filled]} />;

/** Where the next shop may stand. */
export const Site = () => <Picture name="siteSpr" path="town/site" active={false} {...anchorOf('site')} />;

/** The map with everything that stands and moves on it. */
export const Town = () => (
  <Full name="mainBuildLay" parts={[part(TownMap)]}>
    <Grass />
    <Full name="buildSrv" parts={[part(ScrollView)]}>
      <Full name="view">
        <node name="content" width={750} height={1600} anchorY={1}>
          <node name="bgList">
            <Ground />
            <Site />
            <Cars />
            <Woods />
          </node>
          <Landmarks />
          <Plots />
          <Signs />
          <Events />
          <node name="floatLay" />
        </node>
      </Full>
    </Full>
    <node name="wishLay" zOrder={1} parts={[part(Wishes)]}>
      <node name="dianzanSpi" active={false} parts={[part(Skeleton, { path: 'dianzan/dianzan' })]} />
      <node name="yaoyanSpi" active={false} parts={[part(Skeleton, { path: 'yaoyan/yaoyan' })]} />
    </node>
  </Full>
);

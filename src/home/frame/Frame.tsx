import { Button, part } from '../../engine';
import { color, Full, filled, Icon, PrimaryButton, Rich, Streets } from '../../ui/kit';
import { Curtains } from '../../ui/layout/Curtains';
import { Bars } from './Bars';
import { OwnTown } from './OwnTown';
import { Visit } from './Visit';

/** Each holds the panel of a feature, which comes when its tab is first chosen, in place of the town. */
export const HOSTS = ['investLay', 'richLay', 'consortiumLay', 'missionLay', 'talentLay'];

export const Host = ({ name }: { name: string }) => (
  <Full name={name} active={false} parts={[part(Curtains, { reach: Number.POSITIVE_INFINITY })]}>
    <Streets />
  </Full>
);

const Lock = () => (
  <Full name="lockLay" active={false} parts={[part(Button, { pressScale: 1 })]}>
    <Full color={color.background.dim} opacity={230} parts={[filled]} />
    <Icon name="lockSpf" icon="locked" size={150} y={130} />
    <Rich name="descRit" size={30} align="center" />
    <PrimaryButton name="gotoBut" lab="Label" scale="large" y={-110} />
  </Full>
);

/** What lies over the map: the player's own overlay or that of a visited town, the features, and what all share. */
export const Frame = () => (
  <>
    <Visit />
    <OwnTown />
    {HOSTS.map(name => (
      <Host name={name} />
    ))}
    <Lock />
    <Bars />
  </>
);

import badgePercent from '@lucide/icons/icons/badge-percent';
import heart from '@lucide/icons/icons/heart';
import plus from '@lucide/icons/icons/plus';
import type { ReactNode } from 'react';
import type { Pictures } from './groups';
import {
  At,
  ana,
  Badge,
  Calendar,
  Clipboard,
  coral,
  eva,
  luis,
  marco,
  Person,
  Plant,
  pedro,
  rosa,
  scene,
  sun,
  Writing,
} from './parts';
import { Bubble, Glass, Heart, Padlock } from './things';

const doctor = (beside: ReactNode, who = eva) =>
  scene(
    <>
      <Plant x={48} y={212} />
      <Person {...who} x={132} size={1.5} left="hip" right="wave" />
      {beside}
    </>,
  );

const search = doctor(<Glass x={214} y={140} size={1.2} />, marco);
const favourites = doctor(<Heart x={222} y={140} size={1.3} />);
const none = scene(
  <>
    <Person {...marco} x={92} size={1.3} left="rest" right="rest" />
    <Person {...eva} x={168} size={1.3} left="rest" right="rest" />
    <Plant x={236} y={212} size={0.9} />
  </>,
);

export default {
  EmpyDoctorAdd: doctor(<Badge icon={plus} x={222} y={140} size={1.3} />),
  EmpyDoctors: favourites,
  FavoritesDoctorsIcon: favourites,
  EmpyDoctorsSearch: search,
  NoFindDoctor: search,
  NoDoctors: none,
  Medico: doctor(<Calendar x={190} y={110} />),
  NoDiscount: doctor(<Badge icon={badgePercent} color={sun} x={222} y={140} size={1.6} />, marco),
  FamiliaAmigos: scene(
    <>
      <Person {...pedro} x={66} size={1.15} left="rest" />
      <Person {...rosa} x={214} size={1.15} right="rest" />
      <Person {...ana} x={140} size={1.3} left="rest" right="rest" />
      <Person {...luis} x={180} size={0.85} left="rest" right="rest" />
      <Badge icon={heart} color={coral} x={104} y={40} />
    </>,
  ),
  NoAdminPermission: scene(
    <>
      <Person {...ana} x={70} size={1.2} right="rest" />
      <Person {...pedro} x={210} size={1.2} left="rest" />
      <Bubble x={104} y={30} w={72} h={64}>
        <At x={36} y={26}>
          <Padlock />
        </At>
      </Bubble>
    </>,
  ),
  NoSpecialityMedical: scene(
    <>
      <Plant x={52} y={212} />
      <Clipboard x={94} y={54} size={1.6}>
        <Writing x={16} y={26} rows={[34, 26, 34, 18]} />
      </Clipboard>
      <Glass x={196} y={150} size={1.3} />
    </>,
  ),
} satisfies Pictures<'doctors'>;

// What the home needs until it can be used. In the browser these modules travel as one file: see scripts/splitBundle.mjs.
export const homeModules = () => [
  require('@/navigation/drawer/DrawerNavigation'),
  require('@/features/home/screens/Home/HomeScreen'),
  require('@/features/account/data/useCases'),
  require('@/features/family/data/useCases'),
  require('@/features/appointments/data/useCases'),
  require('@/features/treatments/data/useCases'),
  require('@/features/priority/data/useCases'),
];

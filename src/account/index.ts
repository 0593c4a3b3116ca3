export { OutsidePage } from './screens/pages/OutsidePage';
export { passVersionGate } from './versionGate';

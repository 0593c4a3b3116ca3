import { UsagePermissions } from './UsagePermissions';
import { useUsagePermissionsAction } from './useUsagePermissionsAction';

export default function UsagePermissionsScreen() {
  return <UsagePermissions {...useUsagePermissionsAction()} />;
}

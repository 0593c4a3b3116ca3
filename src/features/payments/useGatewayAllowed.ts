import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Constant } from '@/core/settings';
import { showDangerMsg } from '@/ui/dialogs/flash';

/** Leaves the screen of a gateway that the billing data have switched off. Returns whether it stays. */
export function useGatewayAllowed(allowed: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    if (allowed) return;
    showDangerMsg(Constant.noPermissionPay);
    navigation.goBack();
  }, [allowed, navigation]);
  return allowed;
}

import { useState } from 'react';
import { isWebAddress } from '@/core/checks';
import { useHiddenFromRecording } from '@/session/tracking';
import { useParamsGuard } from '@/session/useParamsGuard';
import { useSelector } from '@/store/hooks';
import { selectPayment } from '@/store/payments/selectors';
import { OutsidePage } from '@/ui/frames/OutsidePage';

/** The gateway's own page. It stands right above the home, and tells the app nothing of the outcome. */
export default function PlaceToPayScreen() {
  const [address] = useState(useSelector(selectPayment).processUrl ?? '');
  useHiddenFromRecording();
  return useParamsGuard(isWebAddress(address)) && <OutsidePage address={address} title="PlaceToPay" />;
}

import { NoPermission } from '@/features/family/parts/NoPermission';
import { EmptyState } from '@/ui/frames/EmptyState';

export const EmptyPurchasedPromotions = ({
  tienePermisoAdmin,
  title,
}: {
  tienePermisoAdmin: boolean;
  title: string;
}) => (tienePermisoAdmin ? <EmptyState drawing="EmptyPromotions" title={title} /> : <NoPermission />);

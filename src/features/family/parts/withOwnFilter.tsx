import { type ComponentType, useLayoutEffect, useState } from 'react';
import { initiateFilterPacience } from '@/store/family/actions';
import { useDispatch } from '@/store/hooks';

/**
 * For every list that offers the patient filter, of which the store has only one: the list begins with the user and no
 * dates, and what was chosen for it goes when it does.
 */
export const withOwnFilter = <Props extends object>(List: ComponentType<Props>) =>
  function WithOwnFilter(props: Props) {
    const dispatch = useDispatch();
    // Drawn at once, the list would ask for the records of another one's patient.
    const [cleared, setCleared] = useState(false);
    useLayoutEffect(() => {
      const clear = () => void dispatch(initiateFilterPacience());
      clear();
      setCleared(true);
      return clear;
    }, [dispatch]);
    return cleared && <List {...props} />;
  };

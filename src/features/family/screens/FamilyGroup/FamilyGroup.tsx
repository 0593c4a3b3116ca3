import { useState } from 'react';
import { QueryStatus } from '@/session/QueryStatus';
import { TaskStatus } from '@/session/TaskStatus';
import { shortNameOf } from '@/store/family/selectors';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { HalboConfirmation } from '@/ui/dialogs/HalboConfirmation';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { List } from '@/ui/lists/List';
import { PageTitle } from '@/ui/text/headings';
import type { Familiar } from '../../data/records';
import { PersonRow } from '../../parts/PersonRow';
import type { FamilyGroupProps } from './useFamilyGroupAction';

export function FamilyGroup(props: FamilyGroupProps) {
  const { relatives, query, task, handleDelete } = props;
  const [toDelete, setToDelete] = useState<Familiar | null>(null);

  const remove = () => {
    setToDelete(null);
    if (toDelete) handleDelete(toDelete.idRelacion);
  };

  return (
    <Page scroll={false} footer={<HalboButton text="Agregar" handleButtonClick={props.navigateToAddFamiliar} />}>
      <List
        items={query.loading || (query.error && !relatives.length) ? undefined : relatives}
        keyOf={({ idRelacion }) => idRelacion}
        header={<PageTitle title="Familia y amigos" />}
        empty={<EmptyState drawing="FamiliaAmigos" title={'Aún no tienes personas\nagregadas'} />}
        footer={<QueryStatus query={query} />}
        renderItem={(item) => (
          <PersonRow
            person={item}
            onPress={() => props.navigateToEditFamiliar(item)}
            onDelete={() => setToDelete(item)}
          />
        )}
      />
      <HalboConfirmation
        isVisible={!!toDelete}
        title="Eliminar Familiar"
        subtitle={`¿Deseas eliminar a ${shortNameOf(toDelete ?? {})} de tu lista?`}
        onCancel={() => setToDelete(null)}
        onConfirm={remove}
      />
      <TaskStatus task={task} />
    </Page>
  );
}

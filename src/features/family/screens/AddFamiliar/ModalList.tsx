import { capitalizeFirstWord } from '@/core/texts';
import { QueryStatus } from '@/session/QueryStatus';
import type { Query } from '@/session/useQuery';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { Choices } from '@/ui/pickers/Choices';
import type { Kinship } from '../../data/records';

type Props = {
  isVisible: boolean;
  title: string;
  kinships: Query<Kinship[]>;
  onSelect: (kinship: Kinship) => void;
  onClose: () => void;
};

/** Asks in which way somebody is related. */
export const ModalList = ({ isVisible, title, kinships, onSelect, onClose }: Props) => (
  <Dialog
    isVisible={isVisible}
    list
    title={title}
    onBack={onClose}
    onBackdrop={onClose}
    buttons={
      <>
        {kinships.data ? (
          <Choices
            choices={kinships.data.map((value) => ({ value, text: capitalizeFirstWord(value.descripcion) }))}
            chosen={-1}
            onChoose={onSelect}
          />
        ) : (
          <QueryStatus query={kinships} />
        )}
        <HalboButton text="Cancelar" buttonType={HalboButtonType.TERCIARY} handleButtonClick={onClose} {...wide} />
      </>
    }
  />
);

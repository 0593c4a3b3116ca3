import type { ComponentProps } from 'react';
import { capitalizeFirstWord } from '@/core/texts';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Dialog, wide } from '@/ui/dialogs/Dialog';
import { Unread } from '@/ui/loaders/Unread';
import { Choices } from '@/ui/pickers/Choices';
import type { Kinship } from '../../data/records';

type Props = {
  isVisible: boolean;
  title: string;
  kinships: { parentescos: Kinship[] } & ComponentProps<typeof Unread>;
  onSelect: (kinship: Kinship) => void;
  onClose: () => void;
};

/** Asks in which way somebody is related. */
export const ModalList = ({ isVisible, title, kinships: { parentescos, ...reading }, onSelect, onClose }: Props) => (
  <Dialog
    isVisible={isVisible}
    list
    title={title}
    onBack={onClose}
    onBackdrop={onClose}
    buttons={
      <>
        {parentescos.length ? (
          <Choices
            choices={parentescos.map((value) => ({ value, text: capitalizeFirstWord(value.descripcion) }))}
            chosen={-1}
            onChoose={onSelect}
          />
        ) : (
          <Unread {...reading} />
        )}
        <HalboButton text="Cancelar" buttonType={HalboButtonType.TERCIARY} handleButtonClick={onClose} {...wide} />
      </>
    }
  />
);

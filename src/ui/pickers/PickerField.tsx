import { type ComponentProps, type ReactNode, type Ref, useContext, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Dialog } from '@/ui/dialogs/Dialog';
import { Drawing } from '@/ui/drawings/Drawing';
import { InputRow, InvalidField, invalidHint } from '@/ui/inputs/InputRow';
import { HalboText } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import type { Font } from '@/ui/theme/fonts';

type Props = Omit<ComponentProps<typeof InputRow>, 'children' | 'focused'> & {
  /** Its `focus` opens the dialog: that is where "next" on the keyboard leads. */
  ref?: Ref<{ focus: () => void }>;
  /** The button that closes the dialog without a choice. */
  closeText?: string;
  hasNoLabel?: boolean;
  /** The heading of the dialog; the label unless told otherwise. */
  title?: string;
  text?: string;
  placeholder?: string;
  disabled?: boolean;
  font?: Font;
  /** What stands in the dialog. */
  children: (close: () => void) => ReactNode;
};

/** The closed field of all pickers, and the dialog that it opens. */
export function PickerField({
  ref,
  closeText = 'Aceptar',
  label = '',
  hasNoLabel = false,
  title,
  text,
  placeholder = '',
  disabled = false,
  font = 'book',
  children,
  ...row
}: Props) {
  const [focused, setFocused] = useState(false);
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ focus: () => setOpen(!disabled) }));
  const invalid = useContext(InvalidField) || row.invalid;
  const name = [...new Set([label || title || placeholder, text || placeholder])].join(': ');
  const heading = title || label || placeholder;
  return (
    <InputRow {...row} label={hasNoLabel ? '' : label} focused={focused || open} invalid={invalid}>
      <Pressable
        role="button"
        aria-label={invalid ? `${name}. ${invalidHint}` : name}
        aria-expanded={open}
        disabled={disabled}
        onPress={() => setOpen(true)}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.field}
      >
        <HalboText text={text || placeholder} textType={font} textStyle={[styles.text, !text && styles.placeholder]} />
        <Drawing
          name="IconDown"
          width={18}
          height={10}
          color={disabled ? Colors.HalboTextoIconoPlomo : Colors.HalboCeleste}
        />
      </Pressable>
      <Dialog
        isVisible={open}
        list
        title={heading.replace(/\s*\*$/, '')}
        titleStyle={styles.title}
        onBack={close}
        onBackdrop={close}
        buttons={
          <>
            {children(close)}
            <HalboButton
              text={closeText}
              buttonType={closeText === 'Aceptar' ? 'primary' : 'terciary'}
              handleButtonClick={close}
              style={styles.button}
            />
          </>
        }
      />
    </InputRow>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingVertical: 10,
    paddingHorizontal: 6,
    // The row around it shows the focus.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  text: { fontSize: 16 },
  placeholder: { color: Colors.HalboPlomoLabel },
  title: { fontSize: 18 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});

import { useState } from 'react';
import { Pressable } from 'react-native';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboTextInput, type HalboTextInputProps } from './HalboTextInput';

/** A `HalboTextInput` whose text is hidden until somebody presses the eye. */
export function PasswordInput(props: HalboTextInputProps) {
  const [hidden, setHidden] = useState(true);
  return (
    <HalboTextInput
      autoComplete="current-password"
      autoCorrect={false}
      {...props}
      secureTextEntry={hidden}
      hasIcon
      renderIcon={
        <Pressable
          role="button"
          aria-label={hidden ? 'Mostrar contraseña' : 'Ocultar contraseña'}
          onPress={() => setHidden(!hidden)}
          style={{ padding: 5, marginRight: -5 }}
        >
          <Drawing name={hidden ? 'SeePassword' : 'HidePassword'} width={35} height={35} />
        </Pressable>
      }
    />
  );
}

import { useFormPage } from '@/session/useFormPage';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { IdentificationFields, identityCard } from '@/ui/inputs/IdentificationFields';
import { RecoveryPage } from '../../parts/RecoveryPage';

const empty = { tipoIdentificacion: identityCard, numeroIdentificacion: '' };

export function ForgotPassword({ submit }: { submit: (account: typeof empty) => Promise<void> }) {
  const { form, page } = useFormPage(empty, submit);
  return (
    <RecoveryPage {...page} text="Recibirás un código a tu correo electrónico para recuperar tu contraseña">
      <IdentificationFields
        form={form}
        autoComplete="username"
        onTypeChange={() => form.setValue('numeroIdentificacion', '')}
      />
      <HalboButton text="Enviar" handleButtonClick={form.submit} />
    </RecoveryPage>
  );
}

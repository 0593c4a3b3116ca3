import { URL_TERMS_AND_CONDITIONS } from '@/core/settings';
import { AcceptancePage } from '../../parts/AcceptancePage';

export default function TermsConditionsScreen() {
  return <AcceptancePage address={URL_TERMS_AND_CONDITIONS} title="Términos y condiciones" />;
}

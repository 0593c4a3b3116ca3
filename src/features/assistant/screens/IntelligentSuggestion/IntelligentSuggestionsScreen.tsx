import { fullPatientName } from '@/core/texts';
import { AgreementRefusal } from '@/features/booking/parts/Obstacles';
import { TaskStatus } from '@/session/TaskStatus';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { Carousel } from '@/ui/lists/Carousel';
import { TabBar } from '@/ui/lists/TabBar';
import { AssistantPage } from '../../parts/frames';
import { TypewriterTextBox } from '../../parts/TypewriterTextBox';
import { SuggestionCard } from './SuggestionCard';
import { useIntelligentSuggestionsActions } from './useIntelligentSuggestionsActions';

export default function IntelligentSuggestionsScreen() {
  const { relative, specialty, tabs, tab, ...actions } = useIntelligentSuggestionsActions();
  const { primerNombre, segundoNombre, primerApellido, segundoApellido } = relative ?? {};
  return (
    <AssistantPage>
      <TypewriterTextBox
        title="Citas generadas con"
        subtitle="inteligencia artificial"
        lightText="Elegí estas citas tomando en cuenta tu interacción con Halbo"
        icon={<Drawing name="IATextbox" width={22} height={22} />}
      />
      {tabs.length > 0 && (
        <>
          <TabBar flush tabs={tabs.map((key) => ({ key, title: key }))} selected={tab} onSelect={actions.selectTab} />
          <Carousel
            key={tab}
            label="Citas sugeridas"
            items={actions.shown}
            scrollTo={actions.firstRevealed}
            keyOf={(one, index) => one.idIntervalo ?? index}
            renderItem={(one) => (
              <SuggestionCard
                sugerencia={one}
                specialtyName={specialty?.nombreEspecialidad}
                patientName={fullPatientName(primerNombre, segundoNombre, primerApellido, segundoApellido)}
                onChoose={() => actions.handleSelectSuggestion(one)}
              />
            )}
          />
        </>
      )}
      <HalboButton
        buttonType={HalboButtonType.PRIMARYIA}
        text="Ver más sugerencias"
        icon={<Drawing name="IAWhite" width={20} height={20} />}
        innerStyle={{ flexDirection: 'row', alignItems: 'center' }}
        handleButtonClick={actions.showMore}
      />
      <HalboButton
        buttonType={HalboButtonType.TERCIARYIA}
        text="Prefiero elegir los datos"
        handleButtonClick={actions.openForm}
      />
      <TaskStatus task={actions.task} />
      <AgreementRefusal refusal={actions.refusal} onClose={actions.closeRefusal} />
    </AssistantPage>
  );
}

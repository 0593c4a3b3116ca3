import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { LeaveQuestion } from '@/features/booking/parts/LeaveQuestion';
import { useLeaving } from '@/features/booking/parts/leaving';
import { reduxState } from '@/store/access';
import { useDispatch } from '@/store/hooks';
import { setPositionListTheraiesSelected } from '@/store/treatments/multipleTherapies';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Badge } from '@/ui/cards/labels';
import { Drawing } from '@/ui/drawings/Drawing';
import { illustrationHeight } from '@/ui/frames/EmptyState';
import { ResultPage } from '@/ui/frames/ResultPage';
import { Row } from '@/ui/frames/Row';

/** Stands between the hours of two therapies, in the place of the doctor screen. */
export default function MultipleTherapiesProgressScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const leaving = useLeaving();
  // Read once, so that a second tap can't skip a therapy.
  const [{ positionListTheraiesSelected, sizeTheapiesSelected }] = useState(
    () => reduxState.getState().multipleTherapies,
  );
  const booked = (positionListTheraiesSelected ?? 0) + 1;
  const total = sizeTheapiesSelected ?? 0;
  const last = booked >= total;

  const handleButtonContinuar = () => {
    if (!navigation.isFocused()) return;
    if (!last) dispatch(setPositionListTheraiesSelected(booked));
    // Replaces this screen, and is the kind of step before which `useLeaving` doesn't ask.
    navigation.dispatch(StackActions.popTo(last ? 'CheckYourDataList' : 'ChooseDoctor'));
  };

  return (
    <ResultPage
      picture={
        <Row justify="center">
          <Badge text={`${booked} de ${total}`} />
        </Row>
      }
      title="¡Listo!"
      text={last ? 'Ahora, revisa y confirma los datos de la cita' : 'Elige tu siguiente cita'}
      buttons={<HalboButton text={last ? 'Revisar' : 'Continuar'} handleButtonClick={handleButtonContinuar} />}
    >
      <Row justify="center">
        <Drawing name="Masajista" height={illustrationHeight} />
      </Row>
      <LeaveQuestion leaving={leaving} />
    </ResultPage>
  );
}

import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useScreenTracking } from '@/session/tracking';
import { setNavbar } from '@/store/home/actions';
import { useDispatch } from '@/store/hooks';
import { keepTypeExam } from '@/store/results/actions';
import { MenuCard } from '@/ui/cards/MenuCard';
import { Page } from '@/ui/frames/Page';

export default function ResultExamsScreen() {
  useScreenTracking('Resultados');
  const navigation = useNavigation();
  const dispatch = useDispatch();
  useFocusEffect(useCallback(() => void dispatch(setNavbar('ResultExams')), [dispatch]));

  const open = (typeExam: string) => {
    dispatch(keepTypeExam(typeExam));
    navigation.navigate('ListExams');
  };

  return (
    <Page title="Resultados" subtitle="¿Qué resultados deseas ver?">
      <MenuCard drawing="Microscopio" title="Laboratorio" onPress={() => open('LAB')} />
      <MenuCard drawing="RayosX" title="Imágenes y procedimientos" onPress={() => open('PROC,IMG')} />
    </Page>
  );
}

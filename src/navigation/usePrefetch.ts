import { useEffect } from 'react';
import { whenIdle } from '@/core/http';
import type { RouteName } from '@/session/routes';
import { loadScreen } from './Screen';

/** Where a patient most likely goes from a screen. */
const nextScreens: Partial<Record<RouteName, RouteName[]>> = {
  SplashScreen: ['SignIn'],
  Intro: ['SignIn'],
  SignIn: ['RiVuzur', 'Home'],
  RiVuzur: ['Meeting', 'MyTreatmentsScreen', 'ResultExams', 'Delivery'],
  Meeting: ['ChoosePatient', 'MyAppointments'],
  ChoosePatient: ['AppointmentData'],
  AppointmentData: ['ChooseDoctor'],
  ChooseDoctor: ['CheckYourData'],
  CheckYourData: ['Payment', 'SuccessNew'],
  // The end of a payment must be shown even where the connection is lost right after it.
  Payment: ['PayNuvei', 'Success', 'SuccessNew'],
};

/** Fetches the likely next screens, one after the other, once the screen's own requests are done. */
export function usePrefetch(current: RouteName | undefined) {
  useEffect(() => {
    let left = false;
    const prefetch = async () => {
      for (const name of (current && nextScreens[current]) || []) {
        await whenIdle();
        if (!left) await loadScreen(name);
      }
    };
    // Without a connection, each screen fetches its own code.
    const timer = setTimeout(() => prefetch().catch(() => undefined), 700);
    return () => {
      left = true;
      clearTimeout(timer);
    };
  }, [current]);
}

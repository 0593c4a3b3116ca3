import { expect, type Page } from '@playwright/test';
import { press } from './screen';

export const orderCard = (page: Page, code: number) =>
  page.getByRole('article', { name: `Orden externa laboratorio / ${code}` });

export const answer = async (page: Page, text: string | RegExp, name = 'Aceptar') => {
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText(text);
  await dialog.getByRole('button', { name, exact: true }).click();
};

export const newOrder = async (page: Page, atHome: 'Si' | 'No', patient: RegExp) => {
  await press(page, 'Agregar orden externa');
  await answer(page, '¿Deseas el servicio a domicilio?', atHome);
  await press(page, patient);
};

export const openCamera = async (page: Page) => {
  await press(page, /Añadir archivos/);
  await press(page, 'Imagen');
  await press(page, 'Cámara');
};

/** The camera sees a blue sheet whose upper left corner is red. */
export const fakeCamera = () => {
  navigator.mediaDevices.getUserMedia = async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 300, height: 400 });
    const pen = canvas.getContext('2d')!;
    setInterval(() => {
      pen.fillStyle = 'blue';
      pen.fillRect(0, 0, 300, 400);
      pen.fillStyle = 'red';
      pen.fillRect(0, 0, 150, 200);
    }, 30);
    return canvas.captureStream();
  };
};

export const pickSlot = async (page: Page, slot: string) => {
  await press(page, 'Agendar servicio');
  await answer(page, 'Horarios:', slot);
};

export const consent = (page: Page) =>
  page.getByRole('checkbox', { name: 'Estoy de acuerdo con la preparación previa' }).click();

/** From any screen with the bottom bar. */
export const openExternalOrders = async (page: Page) => {
  await page.getByRole('tab', { name: 'Citas', exact: true }).click();
  await press(page, 'Orden externa');
};

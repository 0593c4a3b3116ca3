import { Constant } from '@/core/settings';
import { scriptValue } from '@/platform/webview/bridge';
import { Colors } from '@/ui/theme/colors';

const library = `${Constant.baseURINuvei}ccapi/sdk/payment_stable.min`;

/** The gateway's widget fills the form. The card goes from there to the gateway, and never through the app. */
export const addCardPage = `<!doctype html>
<html lang="es">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
  <title>Datos de la tarjeta</title>
  <script src="${Constant.urlJQuery}"></script>
  <script src="${library}.js" charset="UTF-8"></script>
  <link href="${library}.css" rel="stylesheet">
  <style>
    * { box-sizing: border-box; }
    body { margin: 0; padding: 2px; background: ${Colors.HalboBackground}; font-family: system-ui, sans-serif; }
    .panel { padding: 16px; border-radius: 16px; background: #fff; box-shadow: 0 1px 3px ${Colors.line20}; }
    .payment-form input {
      height: 48px; border: 1px solid transparent; border-radius: 10px; outline: 0;
      background: ${Colors.HalboBackgroundInputDisabled}; color: ${Colors.HalboInputText};
    }
    .payment-form input::placeholder { color: ${Colors.HalboInputText}; }
    .payment-form input:focus { border-color: ${Colors.HalboInputText}; }
    .payment-form .icon svg { fill: ${Colors.HalboTextoIconoPlomo}; }
    button {
      width: 100%; height: 52px; margin-top: 16px; border: 0; border-radius: 10px;
      background: ${Colors.HalboCeleste}; color: #fff; font-size: 18px; font-weight: bold;
    }
  </style>
</head>
<body>
  <div class="panel">
    <form id="add-card">
      <div id="card" class="payment-form" data-capture-name="true"></div>
      <button id="pay" disabled>Pagar</button>
    </form>
  </div>
</body>
</html>`;

type Values = { applicationCode: string | null; applicationKey: string | null; user: string; email: string };

export const addCardScript = ({ applicationCode, applicationKey, user, email }: Values) => `
Payment.init(${[Constant.PAYMENTEZ_TYPE, applicationCode, applicationKey].map(scriptValue).join(', ')});
var widget = $('#card');
var button = document.getElementById('pay');
function setBusy(busy) {
  button.disabled = busy;
  button.textContent = busy ? 'Procesando pago...' : 'Pagar';
}
document.getElementById('add-card').addEventListener('submit', function (event) {
  event.preventDefault();
  var card = !button.disabled && widget.PaymentForm('card');
  if (!card) return;
  setBusy(true);
  Payment.addCard(
    ${scriptValue(user)},
    ${scriptValue(email)},
    card,
    function (answer) { post(JSON.stringify(answer)); setBusy(false); },
    function (answer) { post((answer && answer.error && answer.error.type) || ''); setBusy(false); }
  );
});
setBusy(false);`;

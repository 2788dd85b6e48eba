import { html, raw } from 'hono/html';
import type { Approval } from './Approvals';
import type { Operation } from './operations';

const MINUTES_TO_ANSWER = 15;

/**
 * Returns a time in the form "2024-03-05T14:07Z". Despite the "Z", this is the time in Paris, because
 * customers read it as it is written.
 */
const toMinute = (moment: Date) =>
  `${moment.toLocaleString('sv-SE', { timeZone: 'Europe/Paris' }).slice(0, 16).replace(' ', 'T')}Z`;

const common = ({ operation, askedAt }: Approval) => ({
  transactionType: operation.type,
  transactionDate: toMinute(askedAt),
});

const metaContext = (values: Record<string, string | undefined>) =>
  Object.entries(values).flatMap(([Key, Value]) => (Value === undefined ? [] : [{ Key, Value }]));

/** Returns an operation in the form in which the SDK lists it. */
export const toTransactionInfo = (approval: Approval) => {
  const { id, operation, status, askedAt } = approval;
  const deadline = new Date(askedAt.getTime() + MINUTES_TO_ANSWER * 60_000);
  const [first, second] = Object.values(operation.details);
  return {
    ...common(approval),
    transactionId: id,
    transactionTitle: operation.title,
    transactionStatus: status,
    sdkMetaContextList: metaContext({
      ligne2: first,
      ligne4: second,
      sea_transactionDateBegin: toMinute(askedAt),
      sea_transactionDateEnd: toMinute(deadline),
    }),
  };
};

/** Returns everything that the customer needs to know before deciding. */
export const toContext = (approval: Approval) => {
  const { contextId, operation, status } = approval;
  return {
    ...common(approval),
    contextId,
    context: Buffer.from((describe(operation) as string).trim()).toString('base64'),
    sdkMetaContextList: metaContext({ status, title: operation.title, sea_templateId: operation.template }),
  };
};

const describe = ({ details, hasOutcomes, isSuspicious }: Operation) => html`
  <style>
    body {
      margin: 0;
      color: #010035;
      font:
        16px/1.5 'Source Sans 3',
        system-ui,
        sans-serif;
    }
    td {
      padding: 4px 16px 4px 0;
      vertical-align: top;
    }
  </style>
  <table class="transaction_details">
    ${Object.entries(details).map(
      ([name, value]) =>
        html`<tr>
          <td>${name}</td>
          <td><strong>${value}</strong></td>
        </tr>`,
    )}
  </table>
  <div hidden>${hasOutcomes && OUTCOMES}${isSuspicious && SUSPICION}</div>
`;

const OUTCOMES = html`
  <div id="VALIDE">Votre commerçant a reçu la confirmation de votre paiement.</div>
  <div id="ANNULE">Votre paiement a été refusé. Vous n’en êtes pas à l’origine ?</div>
  <div id="SIGNALE">Pensez à bloquer votre carte depuis l’onglet « Cartes ».</div>
`;

/** The application looks for exactly this text. */
const SUSPICION = raw('<div id="MESSAGE_PREVENTION">MSG_MEFIANCE_APPEL_CONSEILLER_V2</div>');

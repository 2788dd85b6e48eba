/** Field by its name. A record adds the first value of a text field, or the choices of a list. */
type Field = string | Record<string, string | readonly string[]>;

export type BridgeTemplateSpec = {
  method: string;
  /** Fields in their order, or all parameters together as an example that the developer edits. */
  params: readonly Field[] | Record<string, string>;
  callbackSuccess?: string;
  callbackError?: string;
  /** Notes above the fields, in HTML. */
  helper?: readonly string[];
};

/** Scripts that turn the fields of the page into the text of the parameters. */
const READERS = {
  /** Takes the text of the only field. */
  whole: '([[, value]]) => value',
  /** Inserts records and lists as they were typed, and all other values in quotes. */
  byField: `(values) =>
    '{' + values.map(([name, value]) => '"' + name + '":' + (/^[{[]/.test(value) ? value : '"' + value + '"')) + '}'`,
};

/** Returns the test page for one method. */
export const template = ({
  method,
  params,
  callbackSuccess = 'dummySuccess',
  callbackError = 'dummyError',
  helper = [],
}: BridgeTemplateSpec): string => {
  const isWhole = !isList(params) || (params.length === 1 && params[0] === 'Array');
  return `<!doctype html>
<html lang="fr">
  <head>
    <meta charset="utf-8">
    <title>${method}</title>
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    ${STYLE}
    <script>
      const showResult = (value) => {
        document.getElementById('result').textContent = JSON.stringify(value, null, 2);
      };
      window.${callbackSuccess} = (value) => showResult(value);
      window.${callbackError} = (value) => showResult(value);
      window.native_interaction_method = null;
      window.setNativeInteractionMethod = (callApplication) => {
        window.native_interaction_method ??= callApplication;
      };
      const readParameters = ${isWhole ? READERS.whole : READERS.byField};
      const submit = () => {
        const fields = [...document.body.querySelectorAll('[name]')];
        const parameters = readParameters(fields.map(({ name, value }) => [name, value.trim()]));
        setTimeout(() => window.native_interaction_method('${method}', parameters), 500);
      };
    </script>
  </head>
  <body>
    ${helper.map((note) => `<div>${note}</div>`).join('\n    ')}
    ${isList(params) ? params.map(toField).join('\n    ') : labelled('JSON', (name) => `<textarea ${name} rows="10">${JSON.stringify(params)}</textarea>`)}
    <button onclick="submit()">Submit</button>
    <pre id="result" role="status"></pre>
  </body>
</html>`;
};

const isList = (params: BridgeTemplateSpec['params']): params is readonly Field[] => Array.isArray(params);

const toField = (field: Field): string => {
  const [name, value] = typeof field === 'string' ? [field, ''] : Object.entries(field)[0];
  return labelled(name, (named) =>
    typeof value === 'string'
      ? `<input ${named} value="${value}" autocapitalize="off" autocorrect="off" autocomplete="off">`
      : `<select ${named}>${['', ...value].map((choice) => `<option>${choice}</option>`).join('')}</select>`,
  );
};

const labelled = (name: string, control: (named: string) => string) =>
  `<label for="${name}">${name} :</label>${control(`id="${name}" name="${name}"`)}`;

const STYLE = `<style>
      body { margin: 16px; font: 16px/1.5 'Source Sans 3', 'Source Sans Pro', system-ui, sans-serif; color: #010035; }
      div, pre { overflow-wrap: anywhere; white-space: pre-wrap; }
      label { display: block; margin-top: 16px; }
      input, select, textarea { box-sizing: border-box; width: 100%; min-height: 44px; padding: 8px; font: inherit; }
      button { display: block; margin: 24px auto; min-height: 44px; padding: 0 32px; font: inherit; }
    </style>`;

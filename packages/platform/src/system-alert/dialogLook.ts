/**
 * Holds the styles that are copied onto the elements of a browser dialog, so the keys are style
 * properties in camel case. The cancel button extends the ordinary one. The message's negative
 * margin narrows the gap below the title to 20 - 12 = 8 pixels.
 */
const button = {
  display: 'block',
  width: '100%',
  minHeight: '48px',
  border: 'none',
  borderTop: '1px solid #d8d8dc',
  background: 'none',
  color: '#0a5bc4',
  font: 'inherit',
  cursor: 'pointer',
} as const;

/** Styles of the browser dialogs that replace those of a phone's system. */
export const dialogLook = {
  dialog: {
    boxSizing: 'border-box',
    width: 'min(320px, calc(100vw - 32px))',
    margin: 'auto',
    padding: '20px 0 0',
    border: 'none',
    borderRadius: '14px',
    background: '#fff',
    color: '#1c1c1e',
    textAlign: 'center',
    font: '17px/1.35 system-ui, sans-serif',
  },
  title: { margin: '0 20px 20px', font: 'inherit', fontWeight: '600' },
  message: { margin: '-12px 20px 20px', fontSize: '14px' },
  button,
  cancel: { ...button, fontWeight: '600' },
} as const;

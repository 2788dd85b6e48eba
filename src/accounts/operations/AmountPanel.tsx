import { LargeAmount } from '../LargeAmount';

type Props = { amount: number | null; currency: string };

/** Amount of an operation, in large digits above its details. */
export const AmountPanel = (props: Props) => <LargeAmount {...props} hasPositiveSymbol lineHeight={32} />;

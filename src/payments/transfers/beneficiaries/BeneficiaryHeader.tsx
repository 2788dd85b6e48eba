import { FloatingIconHeader, HeaderTitleWithIcon, getBankIcon } from '@zq/components';
import type { ComponentProps } from 'react';

type Props = { codeRib: string } & Omit<ComponentProps<typeof FloatingIconHeader>, 'children'>;

/** Above a beneficiary's detail: the sign of their bank. */
export const BeneficiaryHeader = ({ codeRib, ...props }: Props) => (
  <FloatingIconHeader {...props}>
    <HeaderTitleWithIcon iconSource={getBankIcon(codeRib)} iconStyle={iconStyle} />
  </FloatingIconHeader>
);

const iconStyle = { width: 44, height: 44, borderRadius: 8 };

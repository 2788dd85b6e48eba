import { FloatingIconHeader, HeaderTitleWithIcon, getBankIcon } from '@zq/components';
import type { ComponentProps } from 'react';

type Props = { codeRib: string } & Omit<ComponentProps<typeof FloatingIconHeader>, 'children'>;

/** Header of a beneficiary's details, with the logo of their bank. */
export const BeneficiaryHeader = ({ codeRib, ...props }: Props) => (
  <FloatingIconHeader {...props}>
    <HeaderTitleWithIcon iconSource={getBankIcon(codeRib)} iconStyle={iconStyle} />
  </FloatingIconHeader>
);

const iconStyle = { width: 44, height: 44, borderRadius: 8 };

import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { Paragraph, RowWrapper, useStackHeaderHeights } from '@zq/components';
import { useMemo, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScrollAnimation } from '@/home/scroll/useScrollAnimation';
import type { Operation, OperationsSection } from './models';

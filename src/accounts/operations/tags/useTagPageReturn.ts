import { ToastMessage } from '@zq/components';
import { useLatest } from '@zq/platform';
import { useEffect } from 'react';
import { TagDico } from '@/accounts/accountTexts';
import { useStores } from '@/shared/store/access';
import type { OperationCourante } from '../models';
import { getSplitedOpeInfos } from '../operationRules';
import type { Tag } from '../records';

export type TagPageReturn = {
  /** "success" or "failure". It comes from the tag page and is unchecked. */
  notificationType?: unknown;
  tagsAdded?: unknown;
  /** Removes the result from the route, so that it isn't shown again. */
  forgetReturn: () => void;
};

/** Shows the result of the tag page, and puts the new tags on the operation. */
export const useTagPageReturn = (operation: OperationCourante, tagPageReturn: TagPageReturn): void => {
  const updateTags = useOperationTags();
  const latest = useLatest({ operation, tagPageReturn, updateTags });

  const { notificationType } = tagPageReturn;
  useEffect(() => {
    if (!notificationType) {
      return;
    }
    const { operation, tagPageReturn, updateTags } = latest.current;
    tagPageReturn.forgetReturn();
    if (notificationType === 'failure') {
      ToastMessage.show({ type: 'error', text1: TagDico.MESSAGE_NOTIFICATION_ACTION_FAILURE });
    } else if (notificationType === 'success' && areTags(tagPageReturn.tagsAdded)) {
      ToastMessage.show({ type: 'success', text1: TagDico.MESSAGE_NOTIFICATION_ACTION_SUCCESS });
      updateTags(operation, tagPageReturn.tagsAdded);
    }
  }, [notificationType, latest]);
};

/** Returns a function that replaces the tags of an operation in the lists. */
const useOperationTags = () => {
  const { operationsStore } = useStores();
  return ({ idOpe }: OperationCourante, tags: Tag[]) => {
    if (getSplitedOpeInfos(idOpe).splittedIdOpe) {
      operationsStore.updateTagsOfOneCurrentOperation(idOpe, tags);
    }
  };
};

const areTags = (value: unknown): value is Tag[] =>
  Array.isArray(value) && value.every((tag: Partial<Tag> | null) => typeof tag?.label === 'string');

/*
 * Shows the actions of a document as a line of cards inside a titled section. DataFrame deals with
 * the states of the request and calls back with the reply, which is then sorted and drawn card by
 * card. Sorting keeps every entry, so the length of the unsorted reply still tells which card is
 * last.
 */
import { View } from 'react-native';

import type { DocumentActionHistoryEntry } from '../../../api/types/documents';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { rowKey } from '../../../components/row_key';
import { LabelConstants, TimelineCardVariant } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { Section } from '../Section';
import { sortHistory } from './action_history';
import { TimeLineCard } from './TimeLineCard';

/** All that was done with a document, the newest first. Without any action it takes no room. */
export const DocumentActionHistoryComponent = ({
  request,
}: {
  request: RequestView<DocumentActionHistoryEntry[]>;
}) => {
  // Only a finished request with nothing in it hides the section. While loading or after a failure
  // it has to stay, since DataFrame shows the progress or the retry there.
  if (request.status === 'ready' && !request.reply?.length) return null;
  return (
    <Section title={LabelConstants.DOCUMENT_HISTORY.DOCUMENT_HISTORY}>
      <DataFrame variant="section" request={request} loadingText={LabelConstants.LOADING_DOCUMENT_HISTORY}>
        {(history) => (
          <View>
            {sortHistory(history).map((entry, index) => (
              <TimeLineCard
                key={rowKey(index, entry.actionId)}
                variant={TimelineCardVariant.INBOX}
                data={entry}
                isLastCardItem={index === history.length - 1}
              />
            ))}
          </View>
        )}
      </DataFrame>
    </Section>
  );
};

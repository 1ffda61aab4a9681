/*
 * Loads the feedback topics and sends a message with the app's version, platform and device id
 * attached. The topics query runs as a hook, while the mutation goes straight through the host
 * client, so it can be called from a submit handler.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { appInfo, deviceId } from '@wren/device';
import type {
  CreateFeedbackMutation,
  CreateFeedbackMutationVariables,
  GetFeedbackTopicsQuery,
  GetFeedbackTopicsQueryVariables,
} from '#/core/graphql/host.generated';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';

const GET_FEEDBACK_TOPICS: TypedDocumentNode<GetFeedbackTopicsQuery, GetFeedbackTopicsQueryVariables> = gql`
  query GetFeedbackTopics {
    feedbackTopics {
      id
      title
      tag
    }
  }
`;

const CREATE_FEEDBACK: TypedDocumentNode<CreateFeedbackMutation, CreateFeedbackMutationVariables> = gql`
  mutation CreateFeedback($data: CreateFeedbackInput!) {
    createFeedback(data: $data) {
      errors {
        message
        code
      }
    }
  }
`;

export const useFeedbackTopicsQuery = () => useQuery(GET_FEEDBACK_TOPICS);

/** `topic` is the topic's title. Rejects unless the server has accepted the feedback. */
export const sendFeedback = async (topic: string, feedback: string) => {
  // Version 2.3.0 with build 45 is sent as "2.3.0 (45)".
  const { version, buildNumber, platform } = appInfo;
  const device = await deviceId.get();
  const { data } = await hostClient.mutate({
    mutation: CREATE_FEEDBACK,
    variables: { data: { topic, feedback, appVersion: `${version} (${buildNumber})`, platform, device } },
  });
  // A refusal arrives as `errors` inside a response that has itself succeeded, so awaiting the
  // mutation doesn't reveal it.
  throwIfRefused(data?.createFeedback);
};

import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetFaqCategoriesQuery,
  GetFaqCategoriesQueryVariables,
  GetFaqContentQuery,
  GetFaqContentQueryVariables,
} from '#/core/graphql/host.generated';

export const BILLING_CATEGORY_ID = 1;

export type FaqEntry = NonNullable<GetFaqContentQuery['faqContent']>[number];
export type FaqCategoryRecord = NonNullable<GetFaqCategoriesQuery['faqCategories']>[number];

const GET_FAQ_CONTENT: TypedDocumentNode<GetFaqContentQuery, GetFaqContentQueryVariables> = gql`
  query GetFaqContent {
    faqContent {
      id
      question
      body
      isTopQuestion
      categories {
        id
      }
    }
  }
`;

const GET_FAQ_CATEGORIES: TypedDocumentNode<GetFaqCategoriesQuery, GetFaqCategoriesQueryVariables> = gql`
  query GetFaqCategories {
    faqCategories {
      id
      title
      description
      icon
      ctaTile
      ctaName
      ctaHeader
      ctaSubHeader
      ctaContact
      ctaSecondaryName
      ctaSecondaryContact
    }
  }
`;

export const useFaqContentQuery = () => useQuery(GET_FAQ_CONTENT);

export const useFaqCategoryQuery = () => useQuery(GET_FAQ_CATEGORIES);

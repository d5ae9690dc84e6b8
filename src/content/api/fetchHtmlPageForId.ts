import { askContent } from '@/services/api/askContent';

/** A page that editors write in HTML; null without an id, and when there is none. */
export const fetchHtmlPageForId = async (pageId?: string | null) =>
  (pageId &&
    (await askContent<{ html: string | null }>('getDefaultHtmlPageForId', GET_PAGE, 'htmlPage', {
      pageId,
    }))) ||
  null;

const GET_PAGE = /* GraphQL */ `
  query getDefaultHtmlPageForId($pageId: String!) {
    Content {
      htmlPage(pageId: $pageId) {
        html
      }
    }
  }
`;

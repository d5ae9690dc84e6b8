/*
 * Fetches the tags of workouts, one tag with its sections, and a list page, each as a single field
 * of the root `Workouts`. Every fetcher hands `askForWorkouts` its query and the value that stands
 * for a missing field, so a caller can tell "nothing there" from a failed call, which gives null.
 * The queries are constants below the fetchers; that works because they are read only when a
 * fetcher is called, after the module has loaded.
 */
import { summaryFields } from '@/content/api/sectionFields';
import { askForWorkouts } from './askForWorkouts';

// The workouts tab as it was before its categories. Only pages that are written for it read this.

export type WorkoutTagSummary = { id: string; isDefault: boolean; name: string };

/**
 * The type nests children without end, but both queries stop at two levels below the card. A third
 * level would therefore be absent from the answer even where the server has one.
 */
export type WorkoutListCardData = {
  name: string;
  description?: string | null;
  trainer_id?: number | null;
  secondary_trainer_id?: number | null;
  difficulty?: string | null;
  number_of_weeks?: number | null;
  difficulties?: string[] | null;
  image?: string | null;
  is_new?: boolean | null;
  is_home_workout?: boolean | null;
  is_video_workout?: boolean | null;
  id: number;
  type_of_workout?: string | null;
  children?: WorkoutListCardData[] | null;
};

export type WorkoutListCard = { itemId: string; itemType: string; itemData: WorkoutListCardData };

export type WorkoutGridCard = {
  isHtmlCard: boolean;
  imageUrl: string;
  linkPageId: string;
  htmlPageId: string;
  title: string;
};

export type WorkoutTagSection = {
  title: string;
  subTitle: string;
  location: string;
  contentCardType: string;
  component: string;
  viewAllPageId: string;
  viewAllText: string;
  cardSize: string;
  displayStyle: string;
  gridCards: WorkoutGridCard[];
  listCards: WorkoutListCard[];
};

export type WorkoutTag = WorkoutTagSummary & { order: number; sections: WorkoutTagSection[] };

/**
 * When there is no such page the fetcher gives an empty array, which is truthy. A caller has to
 * tell it from a page by its shape, not by a plain truth test.
 */
export type WorkoutListPage = {
  id: string;
  name: string;
  description: string;
  isProgramsView: boolean;
  homeOnly: boolean;
  enableHomeOnlyToggler: boolean;
  contentItems: WorkoutListCard[];
};

export const fetchWorkoutTags = () =>
  askForWorkouts<WorkoutTagSummary[]>('tags', [], 'getWorkoutTags', GET_TAGS);

/**
 * Undefined means that the call went through without such a tag, null that it failed. A loose
 * comparison with null would take the two for one.
 */
export const fetchWorkoutTag = (id: string) =>
  askForWorkouts<WorkoutTag | undefined>('tag', undefined, 'getWorkoutTag', GET_TAG, { id });

/** An empty list when there is no such page. */
export const fetchWorkoutContentPage = (id: string) =>
  askForWorkouts<WorkoutListPage | []>('listPage', [], 'getWorkoutListPage', GET_LIST_PAGE, { id });

const GET_TAGS = `
  query getWorkoutTags {
    Workouts {
      tags { id isDefault name }
    }
  }
`;

/**
 * GraphQL has no recursive selection, so each level of children is written out. `summaryFields` is
 * pasted in as text and must stay a bare list of fields that is valid inside `itemData` and inside
 * `children`.
 */
const GET_TAG = `
  query getWorkoutTag($id: String!) {
    Workouts {
      tag(id: $id) {
        id
        isDefault
        name
        order
        sections {
          title
          subTitle
          location
          contentCardType
          component
          viewAllPageId
          viewAllText
          cardSize
          displayStyle
          gridCards { isHtmlCard imageUrl linkPageId htmlPageId title }
          listCards {
            itemId
            itemType
            itemData {
              ${summaryFields}
              description
              children {
                ${summaryFields}
                description
                children { ${summaryFields} description }
              }
            }
          }
        }
      }
    }
  }
`;

const GET_LIST_PAGE = `
  query getWorkoutListPage($id: String!) {
    Workouts {
      listPage(id: $id) {
        id
        name
        description
        isProgramsView
        homeOnly
        enableHomeOnlyToggler
        contentItems {
          itemId
          itemType
          itemData {
            ${summaryFields}
            children { ${summaryFields} children { ${summaryFields} } }
          }
        }
      }
    }
  }
`;

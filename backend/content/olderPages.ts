/*
 * Answers the older queries from the same data as the newer tab, by reshaping sections and items
 * into the older fields. The tags are reshaped once, when the module loads, while `listPage`
 * converts a page at each call. Since items are split by kind into two lists, the order between
 * cards of different kinds is not kept.
 */
import { contentScreen } from './contentPages';
import type { named, own } from './items';
import { allTags } from './workoutsTab';

/** The pages as an earlier form of the workouts tab asked for them. */
export const olderTypes = `
  extend type Workouts {
    tags: [OlderTag!]
    tag(id: String!): OlderTag
    listPage(id: String!): OlderPage
  }
  type OlderTag {
    id: ID!
    isDefault: Boolean
    name: String!
    order: Int
    sections: [OlderSection!]
  }
  type OlderSection {
    title: String
    subTitle: String
    location: String
    contentCardType: String
    component: String
    viewAllPageId: String
    viewAllText: String
    cardSize: String
    displayStyle: String
    gridCards: [OlderGridCard!]
    listCards: [OlderListCard!]
  }
  type OlderGridCard {
    isHtmlCard: Boolean
    imageUrl: String
    linkPageId: String
    htmlPageId: String
    title: String
  }
  type OlderListCard {
    itemId: String
    itemType: String
    itemData: BackendItemData
  }
  type OlderPage {
    id: ID!
    name: String!
    description: String
    isProgramsView: Boolean
    homeOnly: Boolean
    enableHomeOnlyToggler: Boolean
    contentItems: [OlderListCard!]
  }
`;

/**
 * Either form of item may turn up in a list, so the fields of both are optional and can be read
 * without first telling them apart.
 */
type Item = Partial<ReturnType<typeof named> & ReturnType<typeof own>>;
type Section = { title?: string; subtitle?: string; appearance?: string; items?: Item[] };

/**
 * Items without a `djangoItem`, such as the editors' own cards, are dropped by returning an empty
 * list. An item made by `named` stays, with null as its data.
 */
const listCards = (items: Item[] = []) =>
  items.flatMap(({ djangoItem }) =>
    djangoItem
      ? {
          itemId: djangoItem.djangoItemId,
          itemType: djangoItem.djangoItemType,
          itemData: 'djangoItemData' in djangoItem ? djangoItem.djangoItemData : null,
        }
      : [],
  );

/**
 * The counterpart of `listCards`: a title is what marks a card here. A card whose action opens
 * neither a page nor an HTML template, such as "Dinner", stays without a link.
 */
const gridCards = (items: Item[] = []) =>
  items.flatMap(({ title, imageUrl, clickAction }) =>
    title
      ? {
          title,
          imageUrl,
          linkPageId: clickAction?.contentScreenId,
          htmlPageId: clickAction?.customHtmlTemplateId,
          isHtmlCard: Boolean(clickAction?.customHtmlTemplateId),
        }
      : [],
  );

/**
 * Sections without `items` are left out, so "For you" keeps four of its six. `order` counts across
 * the categories: "On demand" gets 4, and only "For you" is the default.
 */
const tags = allTags.map(({ id, name, sections }, order) => ({
  id,
  name,
  order,
  isDefault: order === 0,
  sections: (sections as Section[])
    .filter(({ items }) => items)
    .map(({ title, subtitle, appearance, items }) => ({
      title,
      subTitle: subtitle,
      displayStyle: appearance,
      gridCards: gridCards(items),
      listCards: listCards(items),
    })),
}));

export const olderPages = {
  tags: () => tags,
  tag: ({ id }: { id: string }) => tags.find((tag) => tag.id === id) ?? null,
  listPage({ id }: { id: string }) {
    const page = contentScreen({ screenId: id });
    // A page that is not found is passed on as it came; otherwise only `contentItems` is added to
    // its fields.
    return page && { ...page, contentItems: listCards(page.items as Item[]) };
  },
};

/** What editors can put on a page: see `contentPages`. */
export const sectionTypes = `
  extend type Query {
    WorkoutsV2: WorkoutsV2!
  }
  extend type WorkoutsV2 {
    categories: [WorkoutCategory!]
    category(categoryId: String!): WorkoutCategory
    tag(tagId: String!): WorkoutTag
    searchScreen: BrowsePage
    contentScreen(screenId: String!): ContentPage
  }
  type WorkoutCategory {
    id: ID!
    name: String!
    isDefault: Boolean
    isTagged: Boolean
    order: Int
    tags: [WorkoutTag!]
    sections: [ContentSection!]
  }
  type WorkoutTag {
    id: ID!
    name: String!
    isDefault: Boolean
    sections: [ContentSection!]
  }
  type BrowsePage {
    sections: [ContentSection!]
  }
  type ContentPage {
    id: ID!
    name: String!
    description: String
    homeOnly: Boolean
    enableHomeOnlyToggler: Boolean
    items: [ContentItem!]
    sections: [ContentSection!]
  }
  type ContentSection {
    id: ID!
    title: String
    type: String!
    isEnabled: Boolean!
    buttonLabel: String
    bgColor: String
    buttonBgColor: String
    autoPlay: Boolean
    videoUrl: String
    subtitle: String
    actionLabel: String
    imageUrl: String
    location: String
    clickAction: ClickAction
    programs: [SectionProgram!]
    trainers: [SectionTrainer!]
    viewAll: ViewAllLink
    appearance: String
    items: [ContentItem!]
  }
  type SectionProgram {
    id: ID!
    programId: Int!
  }
  type SectionTrainer {
    id: ID!
    title: String
    isEnabled: Boolean!
    subtitle: String
    imageUrl: String
    clickAction: ClickAction
  }
  type ViewAllLink {
    id: ID
    isEnabled: Boolean!
    label: String
    labelColor: String
    clickAction: ClickAction
  }
  type ClickAction {
    id: ID
    type: String!
    workoutId: Int
    programId: Int
    trainerId: Int
    externalLink: String
    contentScreenId: String
    customHtmlTemplateId: String
    dietTypeId: String
    timeSlot: String
  }
  type ContentItem {
    id: ID!
    isEnabled: Boolean
    type: String
    djangoItem: BackendItem
    customItemType: String
    competitionChallenge: NamedItem
    eventChallenge: NamedItem
    title: String
    subtitle: String
    imageUrl: String
    clickAction: ClickAction
    featuredIcon: FeaturedIcon
    isFavourite: Boolean
    name: String
    cookingTime: Int
    preparationTime: Int
    servingSize: Int
    dietType: DietType
    isNew: Boolean
    allergyInformation: String
    methodSteps: [String!]
    calorieRange: CalorieRange
    timeSlot: String
    variations: [Meal!]
    totalCalories: Float
    totalProtein: Float
    totalCarbs: Float
    totalFat: Float
    ingredients: [MealIngredient!]
  }
  type NamedItem {
    name: String
  }
  type FeaturedIcon {
    id: ID
    bgColor: String!
    fillColor: String!
    icon: String!
  }
  type BackendItem {
    djangoItemType: String!
    djangoItemId: String!
    djangoItemData: BackendItemData
  }
  type BackendItemData {
    id: Int!
    name: String!
    description: String
    image: String
    trainer_id: Int
    secondary_trainer_id: Int
    trainer_ids: [Int!]
    difficulty: String
    difficulties: [String!]
    number_of_weeks: Int
    is_new: Boolean
    is_home_workout: Boolean
    is_video_workout: Boolean
    is_favourite: Boolean
    type_of_workout: String
    workout_frequency: String
    duration_workouts: Int
    duration_weeks: Int
    workout_length: WorkoutLength
    children: [BackendItemData!]
  }
  type WorkoutLength {
    min: Int
    max: Int
  }
`;

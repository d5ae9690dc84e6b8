// The search history is a part of `offlineData`.
export const catalogueSlices = {};

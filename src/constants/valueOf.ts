/** The values of a constant table. */
export type ValueOf<Table> = Table[keyof Table];

import { StyleSheet } from 'react-native';

/** Like `StyleSheet.create`, which in a browser takes so long for hundreds of styles that a start would feel it. */
export function madeWhenUsed<Table extends object>(table: Table) {
  const styles = {};
  for (const [name, style] of Object.entries(table)) {
    let made: { style: object } | undefined;
    const get = () => {
      made ??= StyleSheet.create({ style });
      return made.style;
    };
    Object.defineProperty(styles, name, { enumerable: true, get });
  }
  return styles as Readonly<Table>;
}

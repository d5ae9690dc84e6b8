/** A picture that the page holds as a part of a form. */
export async function formFile(path: string, name: string, type: string): Promise<Blob> {
  const picture = await fetch(path);
  return new File([await picture.blob()], name, { type });
}

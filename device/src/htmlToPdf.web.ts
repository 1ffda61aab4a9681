export const htmlToPdf = async (_html: string): Promise<Uint8Array<ArrayBuffer>> => {
  throw new Error('todo');
};

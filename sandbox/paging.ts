/**
 * Cuts one page out of a list, while totalCount still counts the whole list; without a limit the
 * page runs to the end.
 */
export interface Paging {
  limit?: number;
  offset?: number;
}

export const pageOf = <Item>(all: Item[], { limit = all.length, offset = 0 }: Paging) => ({
  items: all.slice(offset, offset + limit),
  totalCount: all.length,
});

import titles from './tables/titleskin.json';

/** Titles, as they stand above whoever wears them. */
export const words = Object.fromEntries(Object.values(titles).map(({ res_id, name }) => [res_id, name]));

/* The stories of this folder, in the order in which the gallery lists them. */

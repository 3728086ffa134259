/** The mode of the stress-relief toys, which brings a list of its own. */
export const TOY_MODE = 1032;

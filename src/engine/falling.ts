/** Whether bodies fall and push each other in this level. The physics themselves come with the levels that need them. */
export const falling = { isOn: false };

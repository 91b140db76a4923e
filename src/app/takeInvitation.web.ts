/** None: browsers have no store that could pass one on. */
export const takeInvitation = async (): Promise<string | undefined> => undefined;

import { api, get } from '@/lib/api';

/** The person whom the partner insurer's link brings. */
export const CovendaProfile = {
  /** Checks the link's message; the answer is the person's e-mail address. */
  async validate(message: string): Promise<string> {
    const { data } = await get(api`/api/users/covenda/message/${message}/validate.json`);
    return data;
  },
};

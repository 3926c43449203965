import { api, get } from '@/lib/api';

/** A person who comes to Brindlo through a link of Covenda, a partner insurance company. */
export const CovendaProfile = {
  /** Checks the `message` parameter of the link, and returns the person's email address. */
  async validate(message: string): Promise<string> {
    const { data } = await get(api`/api/users/covenda/message/${message}/validate.json`);
    return data;
  },
};

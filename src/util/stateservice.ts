import { api, send } from '@/lib/api';
import { whileLoading } from '@/lib/loading';
import { ErrorManager, metaOf } from '@/util/ErrorManager';

/** Changes a consultation's status on the server. If the server refuses, shows the error and rejects the promise. */
export class StateService {
  acceptThread(id: number | string): Promise<unknown> {
    return change(api`/api/stylers/me/threads/${id}/accept.json`);
  }

  rejectThread(id: number | string, rejectReason: string): Promise<unknown> {
    return change(api`/api/stylers/me/threads/${id}/reject.json`, { rejectReason });
  }

  requestEndThread(id: number | string): Promise<unknown> {
    return change(api`/api/stylers/me/threads/${id}/endrequest.json`);
  }

  finishThread(id: number | string): Promise<unknown> {
    return change(api`/api/users/me/threads/${id}/finish.json`);
  }

  rateThread(id: number | string, rating: number): Promise<unknown> {
    return change(api`/api/users/me/threads/${id}/rate/${rating}.json`);
  }
}

async function change(address: string, fields?: object): Promise<unknown> {
  try {
    return await whileLoading(send(address, fields, { method: 'GET' }));
  } catch (failure) {
    ErrorManager.renderErrors(metaOf(failure));
    throw failure;
  }
}

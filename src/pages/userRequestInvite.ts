import { RequestInvitationView } from '@/views/requestInvitation';

export default () => new RequestInvitationView({ kind: 'users' });

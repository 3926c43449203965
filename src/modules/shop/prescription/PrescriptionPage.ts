import { PrescriptionView } from './PrescriptionView';

export default () => new PrescriptionView();

export { FakeButton, Loading, LoadingButton } from './loading-button';

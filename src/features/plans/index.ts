export { useCheckFamilyMemberNewEntryPointAvailability } from './entry-point-check/use-check-availability';

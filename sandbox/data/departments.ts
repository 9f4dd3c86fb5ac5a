/*
 * Holds the practice's four departments with their time zones and finds one by its id.
 */
import type { DepartmentRecord } from '../../src/api/types/schedule';

/**
 * The order matters: patients.ts unpacks these by position.
 */
export const departments: Required<DepartmentRecord>[] = [
  {
    locationId: '101',
    locationName: 'Riverbend Main Street',
    timeZone: 'America/New_York',
    ehrSource: 'CORVIA',
  },
  {
    locationId: '102',
    locationName: 'Riverbend North Clinic',
    timeZone: 'America/New_York',
    ehrSource: 'CORVIA',
  },
  {
    locationId: '103',
    locationName: 'Prairie Health Center',
    timeZone: 'America/Chicago',
    ehrSource: 'CORVIA',
  },
  { locationId: '104', locationName: 'Desert View Clinic', timeZone: 'America/Phoenix', ehrSource: 'CORVIA' },
];

/**
 * An unknown id gives the first department, so callers need no check for undefined.
 */
export const departmentOf = (locationId: string) =>
  departments.find((department) => department.locationId === locationId) ?? departments[0]!;

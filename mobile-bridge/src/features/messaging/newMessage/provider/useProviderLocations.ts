import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { ternApi } from '../../../../careEngine/ternApi';
import { AppContextType, lineOfBusinessOf, useApp } from '../../../../contract';
import { usePatientAttributionData } from '../../../../queries/patient';

export interface ProviderLocation {
  departmentid: string;
  address?: string | null;
  address2?: string | null;
  city?: string | null;
  state?: string | null;
  zip?: string | null;
  imageurl?: string | null;
}

type DepartmentResponse = { data?: ProviderLocation | null };

const filterUniqueDepartments = (responses: DepartmentResponse[]) => [
  ...new Map(
    responses.flatMap(({ data }) => (data?.departmentid ? [[String(data.departmentid), data] as const] : [])),
  ).values(),
];

const failure = new Error('Failed to fetch locations');

/** Fetches the clinics by id. If one fails, or none is found, the whole query fails. */
export const useProviderLocations = ({ departmentIds }: { departmentIds: number[] }) => {
  const {
    appContext,
    environmentVariables: { TERN_API_URL },
  } = useApp();
  const tablespace = usePatientAttributionData().data?.patient?.attributionData?.tablespace;

  const fetchLocations = useCallback(async () => {
    const params = {
      system: 'athena',
      practice: appContext === AppContextType.wren ? 'wrenfamilypractice' : 'kestreloriolepractice',
      ...(tablespace && { practice_id: tablespace }),
      line_of_business: lineOfBusinessOf(appContext),
    };
    return filterUniqueDepartments(
      await Promise.all(
        departmentIds.map(id =>
          ternApi.get<DepartmentResponse>(`${TERN_API_URL}/v2/departments/${id}`, params),
        ),
      ),
    );
  }, [departmentIds, appContext, TERN_API_URL, tablespace]);

  const { data, loading, error } = useRequest(fetchLocations);
  return { locations: data ?? [], loading, error: error || data?.length === 0 ? failure : undefined };
};

import { useEffect, useState } from 'react';

import { photoPayload } from '../../../api/builders/patient';
import { APIManager } from '../../../api/transport';
import type { PatientSearchResult } from '../../../api/types/patient';
import { TraceNames } from '../../../telemetry/trace_names';
import { startTrace, stopTrace } from '../../../telemetry/traces';

/** Answers a patient's photo, or nothing when there is none to be had. */
export type LoadPhoto = (patient: PatientSearchResult) => Promise<string | undefined>;

const { PATIENT_SEARCH_LIST_PHOTO_LOAD } = TraceNames.PATIENT_SEARCH_WORKFLOW;

/** Fetches each photo of a list once, when its row is first drawn. */
export function openAlbum(): LoadPhoto {
  const photos = new WeakMap<PatientSearchResult, Promise<string | undefined>>();
  let awaited = 0;

  const download = async ({ patientId, patientPhotoId }: PatientSearchResult) => {
    if (awaited === 0) startTrace(PATIENT_SEARCH_LIST_PHOTO_LOAD);
    awaited += 1;
    try {
      const { image } = await APIManager.getBase64String(photoPayload(patientId, patientPhotoId), patientId);
      awaited -= 1;
      if (awaited === 0) stopTrace(PATIENT_SEARCH_LIST_PHOTO_LOAD);
      return image;
    } catch {
      // The initials stand in for it. The trace goes on: it times complete lists only.
      return undefined;
    }
  };

  return (patient) => {
    const photo = photos.get(patient) ?? download(patient);
    photos.set(patient, photo);
    return photo;
  };
}

export function usePhoto(patient: PatientSearchResult, load: LoadPhoto): string | undefined {
  const [photo, setPhoto] = useState<{ of: PatientSearchResult; image?: string }>();
  useEffect(() => {
    if (!patient.isPhotoAvailable) return undefined;
    let isWanted = true;
    void load(patient).then((image) => isWanted && setPhoto({ of: patient, image }));
    return () => void (isWanted = false);
  }, [patient, load]);
  return photo?.of === patient ? photo.image : undefined;
}

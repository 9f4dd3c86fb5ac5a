/**
 * What the chart can be asked for. A type marks its section as loading, starts a workflow, or both; some spellings are
 * odd, and fixed.
 */

// Allergies, problems, medications, vaccines and visits
export const GET_ALLERGIES = 'allergies/getAllergiesList';
export const GET_PROBLEMS = 'problems/getProblemsList';
export const RESET_PROBLEMS = 'problems/resetProblems';
export const GET_PREGNANCY_PROBLEMS = 'problems/getPregnancyProblemsList';
export const RESET_PREGNANCY_PROBLEMS = 'problems/resetPregnancyProblems';
/**
 * The part before the slash is the section's name and the rest is one of its handlers. Here
 * 'medications' and 'getMedicationsList' meet the request of the medications list, so this one
 * type raises the loading mark and also starts fetchMedicationsList.
 */
export const GET_MEDICATIONS = 'medications/getMedicationsList';
export const GET_HISTORICAL_MEDICATIONS = 'medications/getHistoricalMedicationsList';
export const GET_DENIED_MEDICATIONS = 'medications/getDeniedMedicationsList';
export const GET_DRUG_WARNINGS = 'medications/getDrugWarnings';
export const GET_DRUG_LOAD_WARNINGS = 'medications/getDrugLoadWarnings';
/**
 * This and the five resets below are the section's own reset handlers, one for each list. The
 * workflow step resetMedicationsData runs the same six, together with the reset of the history
 * events.
 */
export const RESET_MEDICATIONS = 'medications/resetMedications';
export const RESET_HISTORICAL_MEDICATIONS = 'medications/resetHistoricalMedications';
export const RESET_DENIED_MEDICATIONS = 'medications/resetDeniedMedications';
export const RESET_DRUG_WARNINGS = 'medications/resetDrugWarnings';
export const RESET_DRUG_LOAD_WARNINGS = 'medications/resetDrugLoadWarnings';
export const RESET_DOSAGE_RANGE_WARNINGS = 'medications/resetDosageRangeWarnings';
/**
 * Raises medicationHistoryEventLoading, not the loading mark that the other medication lists
 * share.
 */
export const GET_MEDICATION_HISTORY_EVENTS = 'medications/getMedicationHistoryEvents';
export const GET_DOSAGE_RANGE_WARNINGS = 'medications/getDosageRangeWarnings';
export const GET_VACCINES = 'vaccines/getVaccinesList';
export const GET_VISITS = 'visits/getVisitsList';

// Vital signs and measurements
export const GET_VITALS = 'vitals/getVitalsList';
export const GET_PATIENT_VITALS = 'vitals/getPatientVitalsList';
export const RESET_VITALS = 'vitals/resetVitals';
export const GET_VITALS_PREPROCEDURE = 'vitals/getVitalsPreProcedure';
export const GET_VITALS_POST_PROCEDURE = 'vitals/getVitalsPostProcedure';
export const GET_PATIENT_MEASUREMENTS = 'measurements/getPatientMeasurementsList';
export const GET_MEASUREMENTS = 'measurements/getMeasurementsList';

// The patient and the banner: care team, pharmacies, laboratories, imaging centres, insurances
export const GET_PATIENT_DETAILS = 'patientDetails/getPatientDetails';
export const GET_PATIENT_PHOTO = 'patientDetails/getPatientPhoto';
export const GET_PATIENT_CARETEAM = 'patientDetails/getPatientCareTeam';
/**
 * The value lacks a "t" in "Patien", and that is part of the type. Types are matched as whole
 * strings, so changing it here alone would part it from whatever answers to it.
 */
export const GET_PATIENT_LAB = 'patientDetails/getPatienLabDetail';
export const GET_PATIENT_PHARMACY_DETAILS = 'patientDetails/getPatientPharmacyDetails';
/**
 * Ends like the own request of the patientImaging section, but the prefix is patientDetails, so it
 * does not raise that section's mark.
 */
export const GET_PATIENT_IMAGING_DETAILS = 'patientDetails/getPatientImagingDetails';
/**
 * Differs from GET_PATIENT_CARETEAM only in the prefix. This one fills the careTeam section,
 * through fetchCareTeamMembersList.
 */
export const GET_CARE_TEAM_MEMBERS = 'careTeam/getPatientCareTeam';
/**
 * The section's own reset is resetPatientCareTeam, without "Members". This type therefore starts
 * the worker resetCareTeamMembersList and is not the reset itself. RESET_PHARMACY,
 * RESET_PATIENT_LABS and RESET_PATIENT_IMAGING stand apart from their sections' resets in the same
 * way.
 */
export const RESET_CARE_TEAM_MEMBERS = 'careTeam/resetPatientCareTeamMembers';
/**
 * The banner's pharmacy record imports the constant under this spelling, so a rename has to be
 * made in both places. The value is the pharmacy section's own request and raises its loading
 * mark.
 */
export const GET_PHARAMCY = 'pharmacy/getPatientPharmacyDetails';
export const RESET_PHARMACY = 'pharmacy/resetPatientPharmacyDetails';
export const GET_PATIENT_LABS = 'lab/getPatientLabDetail';
export const RESET_PATIENT_LABS = 'lab/resetPatientLabDetail';
/**
 * The handler part is the same as in GET_PATIENT_LABS, so only the prefix keeps the two apart. The
 * section's request is getPatientImagingDetails, which this does not match: it starts the worker
 * without raising the mark.
 */
export const GET_PATIENT_IMAGING = 'patientImaging/getPatientLabDetail';
export const RESET_PATIENT_IMAGING = 'patientImaging/resetPatientLabDetail';
export const GET_INSURANCE_DATA = 'insurances/getInsuranceData';
/**
 * The capital P matters, since types are compared letter by letter. The store key of this section
 * is written the same way.
 */
export const GET_PATIENT_INSURANCE_DETAILS = 'PatientInsurance/getPatientInsuranceData';

// Documents and letters
export const GET_DOCUMENTS = 'documents/getDocumentsDetails';
export const GET_SUBCLASS_DOCUMENTS = 'documents/getDocumentSubClassDetails';
export const GET_SUBCLASS_L3_DOCUMENTS = 'documents/getDocumentSubClassL3Details';
/**
 * One "s" separates this value from that of GET_DOCUMENTS: getDocumentDetails fills
 * documentDetails, getDocumentsDetails fills the documents list.
 */
export const GET_DOCUMENT_DETAILS = 'documents/getDocumentDetails';
/**
 * Not the request of its list, which is getDocumentSearchResultsDetails. This type starts the
 * search worker but does not itself raise documentsSearchResultsLoading.
 */
export const GET_DOCUMENTS_SEARCH_RESULTS = 'documents/getDocumentsSearchResults';
/**
 * Matches none of the section's reset handlers. It starts resetDocumentsData, which runs all six
 * of them, whereas RESET_DOCUMENT_DETAILS below is the own reset of a single list.
 */
export const RESET_DOCUMENTS = 'documents/resetDocuments';
export const RESET_DOCUMENT_DETAILS = 'documents/resetDocumentDetails';
export const GET_DOCUMENT_LETTER_ATTACHMENT_DETAILS = 'documents/getDocumentLetterAttachmentDetails';
export const RESET_DOCUMENT_LETTER_ATTACHMENT_DETAILS = 'documents/resetDocumentLetterAttachmentDetails';

// Results and orders
export const GET_IMAGING_RESULTS = 'results/getImagingResultList';
export const GET_IMAGING_RESULT_HISTORY = 'results/getImagingResultHistory';
export const GET_IMAGING_HISTORICAL_RESULTS = 'results/getImagingHistoricalResultsList';
export const GET_LABS_RESULTS = 'results/getLabsResultList';
export const GET_LABS_RESULT_HISTORY = 'results/getLabsResultHistory';
export const GET_LABS_HISTORICAL_RESULTS = 'results/getLabsHistoricalResultsList';
export const GET_PATIENT_SUPPLIED_RESULTS = 'patientSuppliedResults/getPatientSuppliedResultsList';
export const GET_PATIENT_SUPPLIED_RESULTS_HISTORY = 'patientSuppliedResults/getPatientSuppliedResultsHistory';
export const GET_PATIENT_SUPPLIED_HISTORICAL_RESULTS =
  'patientSuppliedResults/getPatientSuppliedHistoricalResultsList';
export const GET_RESULT_INTERPRETATIONS = 'interpretation/getResultInterpretationData';
export const GET_ATTACHMENT_DETAILS = 'attachment/getAttachmentDetails';
export const GET_ATTACHMENT = 'attachment/getAttachment';
/**
 * Imaging is spread over three prefixes: orders are under imaging, results under results, and the
 * banner's imaging centres under patientImaging.
 */
export const GET_IMAGING_ORDERS = 'imaging/getImagingOrderList';
export const GET_LAB_ORDERS = 'labOrders/getLabOrdersList';
export const GET_POCT_RESULTS = 'poct/getPOCTResultsDetails';
export const GET_POCT_INTERPRETATIONS = 'poct/getPOCTInterpretationsDetails';
export const GET_DATA = 'dataList/getDataList';

// Encounters and their notes
export const GET_ASSESSMENT_AND_PLAN = 'encounterSummary/getAssessmentAndPlan';
export const GET_ORDERS_AND_DIAGNOSIS = 'encounterSummary/getOrdersAndDiagnosis';
export const GET_PATIENT_GOALS = 'encounterSummary/getPatientGoals';
export const GET_FOLLOW_UP = 'encounterSummary/getFollowUp';
export const GET_ENCOUNTERS = 'encounterSummary/getEncounters';
export const GET_TOPIC_OF_DISCUSSIONS = 'encounterSummary/getTopicOfDiscussions';
export const GET_PATIENT_INFO = 'encounterSummary/getPatientInfo';
export const GET_ENCOUNTER_HTML_SUMMARY = 'encounterHtmlSummary/getEncounterHtmlSummary';
/**
 * Carries the patientDetails prefix like the patient requests further up, although the store keeps
 * chiefComplaint under a key of its own. Its handler name must therefore stay different from
 * theirs.
 */
export const GET_PATIENT_CHIEFCOMPLAINT = 'patientDetails/getChiefComplaintDetails';
export const GET_HPI = 'hpi/getHPIDetails';
export const GET_ROS = 'ros/getROSDetails';
export const GET_PE = 'pe/getPEDetails';

// Histories
export const GET_FAMILY_HISTORY = 'familyHistory/getFamilyHistoryList';
export const GET_SOCIAL_HISTORY = 'socialHistory/getSocialHistoryList';
export const GET_GENDER_IDENTITY_SOCIAL_HISTORY = 'socialHistory/getGenderIdentitySocialHistoryList';
export const GET_GYN_HISTORY = 'gynHistory/getGynHistoryList';
export const GET_OB_HISTORY = 'obHistory/getOBHistoryList';
export const GET_PAST_PREGNANCY = 'pastPregnancy/getPastPregnancyList';
export const GET_SURGICAL_HISTORY = 'surgicalHistory/getSurgicalHistoryList';
export const GET_PAST_MEDICAL_HISTORY = 'pastMedicalHistory/getPastMedicalHistoryList';
export const GET_IMPLANT_HISTORY = 'implantHistory/getImplantHistoryList';

// Procedures
export const GET_PROCEDURE_TIMES = 'procedureTimes/getProcedureTimesDetails';
export const GET_PROCEDURE_CHECKLIST = 'procedureChecklist/getProcedureChecklistDetails';
export const GET_SEDATION_ASSESSMENT = 'sedationAssessment/getSedationAssessmentDetails';
export const GET_PROCEDURE_DOCUMENTATION = 'procedureDocumentation/getProcedureDocumentationDetails';
/**
 * Easily confused with GET_PROCEDURE_DOCUMENTATION above. The two have different prefixes, and the
 * store holds procedureDocument and procedureDocumentation as separate sections.
 */
export const GET_PROCEDURE_DOCUMENT = 'procedureDocument/getProcedureDocumentDetails';
export const GET_PROCEDURE_OUTCOMES = 'procedureOutcomes/getProcedureOutcomesDetails';
/**
 * Addressed to procedureMedication and not to medications, so it leaves the marks of the
 * medication lists as they are.
 */
export const GET_MEDICATIONS_PREPROCEDURE = 'procedureMedication/getPreProcedureMedicationsList';

// Screenings and plan of care
export const GET_SCREENING = 'screenings/getScreeningsList';
export const GET_SCREENING_BACKGROUND = 'screenings/getScreeningsBackground';
/**
 * Has the screenings prefix, while the store has a separate screeningsDocument key. A prefix does
 * not always tell under which key to select.
 */
export const GET_SCREENING_DOCUMENT = 'screenings/getScreeningsDocument';
export const GET_PLAN_OF_CARE = 'planOfCare/getPlanOfCareList';
export const GET_PLAN_OF_CARE_GOALS_HISTORY = 'planOfCare/getGoalsHistory';

// Drawings and photos
export const GET_JOTTER_IMAGES = 'jotterImages/getJotterImagesDetails';
export const GET_JOTTER_IMAGE = 'jotterImages/getJotterImage';
export const GET_CAPTURE_IMAGES = 'captureImages/getCaptureImagesDetails';
export const GET_CAPTURE_IMAGE = 'captureImages/getCaptureImage';

// Practice
export const GET_PRACTITIONER_DATA = 'practitioner/getPractitionerData';
export const GET_LOCATIONS_DATA = 'locations/getLocationsData';

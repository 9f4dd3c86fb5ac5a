/*
 * Holds captured images and jotter drawings in two sections of like build, each pairing a
 * collection with one single `image`. Collection and image have separate requests and flags, so
 * fetching one image doesn't show the collection as loading. Requests for a single image are
 * marked `isImage`; those for the collections are not.
 */
import { initially } from '../../store/core/section';
import { workflow } from '../../store/core/workflow';
import { GET_CAPTURE_IMAGE, GET_CAPTURE_IMAGES, GET_JOTTER_IMAGE, GET_JOTTER_IMAGES } from '../action_types';
import type { SectionEntry } from '../shapes/chart_list';
import { onChartRequest } from '../shapes/chart_request';
import { chartSection, nothing } from '../shapes/chart_section';

export const captureImagesSlice = chartSection(
  'captureImages',
  { captureImages: nothing(), image: initially<unknown>(''), isImageLoading: false, loading: false },
  {
    captureImages: { request: 'getCaptureImagesDetails' },
    image: { request: 'getCaptureImage', flag: 'isImageLoading', wholeOnly: true },
  },
);

/**
 * Only the single image takes the latest request: when a second one is asked for before the first
 * has come, the first is dropped and can't replace it.
 */
export const watchCaptureImages = workflow(
  'watchCaptureImages',
  onChartRequest(captureImagesSlice, 'captureImages', {
    on: GET_CAPTURE_IMAGES,
    worker: 'fetchCaptureImagesDetails',
  }),
  onChartRequest(captureImagesSlice, 'image', {
    on: GET_CAPTURE_IMAGE,
    worker: 'fetchCaptureImage',
    takes: 'latest',
    isImage: true,
  }),
);

/** The drawings stand under their type; a request without one leaves no trace. */
export const jotterImagesSlice = chartSection(
  'jotterImages',
  {
    jotterImages: initially<Record<string, SectionEntry>>({}),
    image: initially<unknown>(''),
    isImageLoading: false,
    loading: {},
  },
  {
    jotterImages: { request: 'getJotterImagesDetails', byId: 'type', keepsFailure: true },
    image: { request: 'getJotterImage', flag: 'isImageLoading', wholeOnly: true },
  },
);

/**
 * Neither request asks for `takes: 'latest'`, unlike the single captured image. Drawings requested
 * under two types fill two entries.
 */
export const watchJotterImages = workflow(
  'watchJotterImages',
  onChartRequest(jotterImagesSlice, 'jotterImages', {
    on: GET_JOTTER_IMAGES,
    worker: 'fetchJotterImagesDetails',
  }),
  onChartRequest(jotterImagesSlice, 'image', {
    on: GET_JOTTER_IMAGE,
    worker: 'fetchJotterImage',
    isImage: true,
  }),
);

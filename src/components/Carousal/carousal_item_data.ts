import { Dimensions } from 'react-native';

export const CarousalVariant = { IMAGE_ONLY: 'template1_imageOnly' } as const;

export interface CarousalItemData {
  id: number | string;
  title?: string;
  subtitle?: string;
  /** Only the layout with a picture shows one; any other shows title and subtitle alone. */
  variant?: string;
  /** Used when the page has no drawing. */
  image_url?: string;
}

/** Read once, like all sizes of the app. */
export const PAGE_WIDTH = Dimensions.get('window').width;

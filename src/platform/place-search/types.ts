export interface PlacePrediction {
  placeId: string;
  primaryText: string;
  /** Empty for a place that lies in no larger one. */
  secondaryText: string;
}

export interface Place {
  name: string;
  location: { latitude: number; longitude: number };
}

interface PredictionOptions {
  /** Two letters. */
  country?: string;
  type?: 'regions';
}

/** Both questions reject when the service fails or stays silent. */
export interface PlaceSearch {
  /** The service bills the requests of one session, and the look-up that ends it, as one. */
  beginAutocompleteSession(): void;
  getPredictions(text: string, options?: PredictionOptions): Promise<PlacePrediction[]>;
  lookUpPlace(placeId: string): Promise<Place>;
  cancelAutocompleteSession(): void;
}

export interface PlacePrediction {
  placeId: string;
  primaryText: string;
  /** The larger place that contains this one; empty if there is none. */
  secondaryText: string;
}

export interface Place {
  name: string;
  location: { latitude: number; longitude: number };
}

interface PredictionOptions {
  /** A country code of two letters. */
  country?: string;
  type?: 'regions';
}

/** Both requests reject when the service fails or doesn't answer. */
export interface PlaceSearch {
  /** Begins a session: its requests, and the look-up that ends it, are billed as one. */
  beginAutocompleteSession(): void;
  getPredictions(text: string, options?: PredictionOptions): Promise<PlacePrediction[]>;
  lookUpPlace(placeId: string): Promise<Place>;
  cancelAutocompleteSession(): void;
}

import type { Picture as Contract } from './types';

export type * from './types';

export const Picture: Contract = ({ uri, resizeMode, priority, grayscale, onLoad, onError }) => (
  <img
    // Shows no old picture when a list reuses the row.
    key={uri}
    alt=""
    src={uri}
    draggable={false}
    decoding="async"
    loading={priority === 'high' ? 'eager' : 'lazy'}
    fetchPriority={priority === 'normal' ? 'auto' : priority}
    onLoad={onLoad}
    onError={onError}
    style={{
      position: 'absolute',
      inset: 0,
      width: '100%',
      height: '100%',
      objectFit: resizeMode,
      filter: grayscale ? 'grayscale(1)' : undefined,
    }}
  />
);

export const hapticTick = () => void navigator.vibrate?.(10);

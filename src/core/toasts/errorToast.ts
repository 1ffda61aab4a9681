export const errorToast = (content: string) => ({ content, icon: 'alert-circle', type: 'error' }) as const;

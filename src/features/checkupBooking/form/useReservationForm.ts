import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useForm } from '../../../components/form/useForm';
import { currentSession } from '../../../core/session';
import { useAppDispatch, useAppStore } from '../../../core/store/hooks';
import { keepDraftAction } from './bookingContentActions';
import type { FormValues, ReservationContent } from './bookingContentService';
import { doValidEmails, isEmailId, isValidEmail, valuesOf } from './formValues';

/**
 * What people fill in, beginning with what the service keeps. It outlives a look at another section, which takes the
 * screen down.
 */
export function useReservationForm(resvId: string | number, stored?: ReservationContent, resvDate?: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const form = useForm<Partial<FormValues>>({});
  const [hasWrongEmail, setWrongEmail] = useState(false);

  const draft = useRef(store.getState().bookingContent.draft);
  useLayoutEffect(() => {
    if (!stored) return;
    const values = { ...valuesOf(stored), ...(draft.current?.resvId === resvId && draft.current.values) };
    draft.current = null;
    form.set(values);
    setWrongEmail(!doValidEmails(values));
  }, [form, stored, resvId]);
  useLayoutEffect(() => form.set({ resvDate }), [form, stored, resvDate]);

  useEffect(() => {
    const session = currentSession();
    return () => {
      if (session === currentSession())
        dispatch(keepDraftAction(resvId, draft.current?.resvId === resvId ? draft.current.values : form.values));
    };
  }, [dispatch, form, resvId]);

  return {
    form,
    hasWrongEmail,
    /** The address edited last decides what is said of both. */
    onChange: (id: string, text: string) => {
      if (isEmailId(id)) setWrongEmail(!isValidEmail(text));
    },
  };
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { MineStorage } from '@/core/featureStorage';
import { Util } from '@/core/Util';
import { type MaxSize, showImagePicker } from '@/platform/ImagePicker';
import { ServiceIM } from '@/service/im/ServiceIM';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';

/** The user's own head picture, which is uploaded as soon as it is chosen. */
export function useHeadPicture(limit?: MaxSize) {
  const [id, setId] = useState('');
  const [picked, setPicked] = useState('');
  const [state, setState] = useState<'none' | 'running' | 'done' | 'failed'>('none');

  /** An upload that another one has followed, or that outlives its page, changes nothing. */
  const latest = useRef(0);
  useEffect(() => () => void latest.current++, []);

  const uploaded = useRef('');
  const running = useRef<Promise<void>>(undefined);

  /** Takes a file's path or an address. The id from before stays until the upload is through. */
  const upload = useCallback(async (path: string) => {
    latest.current += 1;
    const own = latest.current;
    setState('running');
    const reply = await new ServicePersonalInfo().callUserHeaderImageUpload([path]);
    if (own !== latest.current) return;
    const isDone = reply.success && reply.data !== '';
    setState(isDone ? 'done' : 'failed');
    if (!isDone) return;
    uploaded.current = reply.data;
    setId(reply.data);
    await MineStorage.setHeaderImgUri(reply.data);
    console.log('modifyProfile:', await ServiceIM.modifyProfile({ faceUrl: reply.data }));
  }, []);

  const choose = () =>
    showImagePicker(({ path, data }) => {
      setPicked(Util.ImageBase64Data(data));
      running.current = upload(path);
    }, limit);

  /** The id once the picture that was chosen last is through. */
  const finalId = async () => {
    await running.current;
    return uploaded.current;
  };

  return { id, picked, state, upload, choose, finalId };
}

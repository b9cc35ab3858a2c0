/*
 * Stores an official account's name under its code once checkContribution has let the name
 * through.
 */
import { ServiceWechatPublic } from '@/service/ServiceWechatPublic';
import { serve } from '../serve';
import { checkContribution } from '../world/contributions';
import { library } from '../world/library';

export default serve(ServiceWechatPublic, {
  UpsertWechatPublicInfo({ request: { code, name } }) {
    checkContribution(name, '请输入公众号名称');
    library.officialAccounts.put(code, { name });
  },
});

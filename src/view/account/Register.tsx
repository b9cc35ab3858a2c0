import { NavigationService } from '../../navigation/NavigationService';
import type { RegisterParam } from '../../navigation/params';
import type { ScreenProps } from '../../navigation/stack';
import { BackButton } from '../../widget/BackButton';
import { HeaderButton } from '../../widget/HeaderButton';
import { WhiteNavigationOptions } from '../../widget/navigationOptions';
import { useHeader } from '../../widget/useHeader';
import { AccountPage } from './AccountPage';
import { BindAccountForm } from './BindAccountForm';
import { RegisterForm } from './RegisterForm';

/** Opens an account, or ties a WeChat identity to one that exists. */
export default function Register({ route: { params } }: ScreenProps<RegisterParam>) {
  const isFromWeChat = params.whereRegister === '来自微信的注册';
  const isBinding = params.whereRegister === '来自微信绑定手机号码';

  useHeader({
    ...WhiteNavigationOptions,
    title: params.showRegisterOrBindPhone ? '绑定手机号' : '注册',
    left:
      isFromWeChat || isBinding ? null : (
        <HeaderButton text="登录" color="#333" onPress={NavigationService.gotoLogin} />
      ),
    right: isFromWeChat ? null : <BackButton picture="back.png" />,
  });

  return (
    <AccountPage>
      {isBinding ? <BindAccountForm {...params} /> : <RegisterForm {...params} />}
    </AccountPage>
  );
}

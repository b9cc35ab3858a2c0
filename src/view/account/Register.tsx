import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { RegisterParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { WhiteNavigationOptions } from '@/widget/page/navigationOptions';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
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
        <HeaderButton text="登录" color={Colors.text} onPress={NavigationService.gotoLogin} />
      ),
    right: isFromWeChat ? null : (
      <HeaderPicture
        label="返回"
        source={{ uri: `${ImageRoots.MINE_ICON}back.png` }}
        onPress={NavigationService.goBack}
      />
    ),
  });

  return (
    <AccountPage>
      {isBinding ? <BindAccountForm {...params} /> : <RegisterForm {...params} />}
    </AccountPage>
  );
}

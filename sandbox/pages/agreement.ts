/*
 * Serves a fixed user agreement at `/agreement`. Importing the module registers the path and
 * builds the sections once; a request only wraps them in a page.
 */
import { addPages } from '../pages';
import { htmlPage } from './shared/html';

/**
 * The order here is the order on the page. Headings and texts go into the HTML unescaped, so a `<`
 * or `&` in them would count as markup.
 */
const sections = {
  '一、服务内容':
    'Lumo 为您提供会员卡与优惠券的保管、分享与交易，代付与拼单，钱包，订单，聊天以及扫码互动等服务。部分服务由商家或其他用户提供，Lumo 为双方提供交易平台。',
  '二、账号':
    '您使用本人的手机号码注册并登录。账号仅限本人使用，请妥善保管登录密码、支付密码与短信验证码，不要告诉任何人。发现账号异常时，请立即修改密码并联系客服。',
  '三、用户行为':
    '您不得利用 Lumo 发布违法、侵权、骚扰或虚假信息，不得出售来源不明或已失效的会员权益，不得干扰服务的正常运行。违反约定的账号可能被限制功能或停用。',
  '四、交易与支付':
    '付款前请核对商品、金额与对方信息。交易发生争议时，双方可以在订单中提交凭证，Lumo 将依据凭证协助处理。',
  '五、个人信息':
    '我们只收集提供服务所需的信息，例如手机号码、昵称、头像，以及经您允许的位置与通讯录。未经您的同意，我们不会向第三方提供您的个人信息，法律另有规定的除外。',
  '六、协议变更与终止':
    '协议内容更新时，我们会在应用内提示。您可以随时停止使用服务；继续使用即表示您接受更新后的协议。',
};

const style = `
  body { margin: 0 auto; padding: 8px 20px 40px; max-width: 640px; color: #444;
    font-size: 15px; line-height: 1.8; }
  h1 { font-size: 20px; text-align: center; color: #222; }
  h2 { margin: 24px 0 4px; font-size: 16px; color: #222; }
  p { margin: 0; }
`;

const title = 'Lumo用户协议';
const text = Object.entries(sections).map(
  ([heading, content]) => `<h2>${heading}</h2><p>${content}</p>`,
);

addPages({
  '/agreement': () => htmlPage(title, style, `<h1>${title}</h1>${text.join('')}`),
});

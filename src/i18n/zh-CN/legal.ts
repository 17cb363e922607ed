import type {LegalDictionaryEnUS} from '../en-US/legal';
import type {Translation} from '../TextKey';

export const LegalDictionaryZhCN: Translation<typeof LegalDictionaryEnUS> = {
  'privacy_policy.title': '隐私政策',
  'privacy_policy.html': `<!DOCTYPE html>
<html lang="zh-CN">
  <head>
    <meta charset="UTF-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1.0" />
    <title>Orvanta隐私政策</title>
    <style>
      body { margin: 0; padding: 20px; font-family: Arial, sans-serif; color: {{color}}; }
      h1, h2, h3 { margin-top: 0; }
      p, li { margin-bottom: 1em; }
    </style>
  </head>
  <body>
    <h1>Orvanta隐私政策</h1>
    <p>更新日期：2026年1月1日<br />生效日期：2026年1月1日</p>

    <h2>一、前言</h2>
    <p>Orvanta app由Orvanta（以下简称“我们”）开发和运营。本政策说明app收集哪些信息、如何使用以及如何保护这些信息。请您在使用app前仔细阅读。</p>

    <h2>二、信息的收集和使用</h2>
    <p>只有当您使用相关功能时，app才会申请以下权限：</p>
    <ul>
      <li>相机<p>在您更换头像、扫描二维码开工或完工、拍照上传时申请。</p></li>
      <li>相册<p>在您保存图片时申请。</p></li>
      <li>外部存储<p>在安卓10及更早的系统中保存图片时申请。</p></li>
      <li>剪贴板<p>在您粘贴并识别服务器地址、复制文字时使用。</p></li>
    </ul>

    <h2>三、信息的共享和披露</h2>
    <p>我们不会与第三方共享您的个人信息，但以下情况除外：</p>
    <ul>
      <li>法律法规要求提供的；</li>
      <li>向协助我们提供服务、并承诺严格保护隐私的合作伙伴提供的；</li>
      <li>已获得您明确同意的。</li>
    </ul>

    <h2>四、信息安全</h2>
    <p>我们通过访问控制等技术和管理措施保护您的信息，防止信息丢失、被滥用或未经授权的访问。</p>
    <p>我们只在实现上述目的所需的期限内保留您的信息。您注销帐号后，我们将停止提供相应的服务，并删除您的个人信息或进行匿名化处理。</p>

    <h2>五、您的权利</h2>
    <p>您有权了解我们如何处理您的信息。如需咨询、更改或删除信息，或者进行投诉，请联系我们：</p>
    <ul>
      <li>客服邮箱：support@example.com</li>
      <li>客服电话：400-000-0000</li>
    </ul>

    <h2>六、适用范围</h2>
    <p>本政策适用于app的所有用户。个别功能可能另有说明，该说明与本政策同时适用。</p>

    <h2>七、更新和修改</h2>
    <p>当法律法规或业务发生变化时，我们会更新本政策。如有重大变更，我们会提前在app内或通过推送通知告知您。</p>

    <h2>八、其他</h2>
    <p>本政策的解释权归Orvanta所有。如发生争议，双方应先友好协商；协商不成的，提交有管辖权的人民法院处理。</p>

    <p>感谢您使用Orvanta！</p>
  </body>
</html>
`,
};

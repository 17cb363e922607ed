export const LegalDictionaryEnUS = {
  'privacy_policy.title': 'Privacy Policy',
  'privacy_policy.html': `<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="UTF-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1.0" />
    <title>Orvanta Privacy Policy</title>
    <style>
      body { margin: 0; padding: 20px; font-family: Arial, sans-serif; color: {{color}}; }
      h1, h2, h3 { margin-top: 0; }
      p, li { margin-bottom: 1em; }
    </style>
  </head>
  <body>
    <h1>Orvanta Privacy Policy</h1>
    <p>Updated: January 1, 2026<br />Effective: January 1, 2026</p>

    <h2>I. Preface</h2>
    <p>Orvanta ("we") makes and runs the Orvanta app. This policy says what information the app collects, what we use it for and how we protect it. Please read it before you use the app.</p>

    <h2>II. Information Collection and Use</h2>
    <p>The app asks for a permission only when you use a feature that needs it:</p>
    <ul>
      <li>Camera<p>Asked when you change your avatar, scan a QR code to start or complete work, or take photos to upload.</p></li>
      <li>Photo album<p>Asked when you save an image.</p></li>
      <li>External storage<p>Asked by Android 10 and older when you save an image.</p></li>
      <li>Clipboard<p>Used when you paste a server address for the app to recognize, or copy text.</p></li>
    </ul>

    <h2>III. Information Sharing and Disclosure</h2>
    <p>We do not share your personal information with third parties, except:</p>
    <ul>
      <li>when laws or regulations require it;</li>
      <li>with partners who help us provide the service and are bound to strict privacy protection;</li>
      <li>when you have given your explicit consent.</li>
    </ul>

    <h2>IV. Information Security</h2>
    <p>We protect your information against loss, misuse and unauthorized access with access control and other technical and organizational safeguards.</p>
    <p>We keep your information only as long as the purposes above need it. After you cancel your account, we stop the service that is based on it and delete your personal information or make it anonymous.</p>

    <h2>V. Your Rights</h2>
    <p>You have the right to know how we handle your information. To ask a question, change or delete your information, or make a complaint, please contact us:</p>
    <ul>
      <li>Customer service e-mail: support@example.com</li>
      <li>Customer service phone: 400-000-0000</li>
    </ul>

    <h2>VI. Scope of Application</h2>
    <p>This policy applies to all users of the app. Some features may come with notices of their own, which apply in addition.</p>

    <h2>VII. Updates and Modifications</h2>
    <p>We update this policy when the law or our business changes. We announce significant changes in advance, in the app or by push notification.</p>

    <h2>VIII. Others</h2>
    <p>Orvanta holds the right to interpret this policy. Disputes are first discussed in friendly consultation; if that fails, the competent people's court decides.</p>

    <p>Thank you for using Orvanta!</p>
  </body>
</html>
`,
} as const;

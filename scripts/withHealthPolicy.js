// Health Connect's permission sheet links to the app's privacy policy, and asks an activity of the app to show it.
// The package's own plugin names the main one, whose script is never told why it was opened.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const activity = 'HealthPolicyActivity';

const sourceOf = (javaPackage, address) => `package ${javaPackage};

import android.app.Activity;
import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.net.Uri;
import android.os.Bundle;
import android.widget.Toast;

public class ${activity} extends Activity {
  private static final String POLICY = ${JSON.stringify(address)};

  @Override
  protected void onCreate(Bundle state) {
    super.onCreate(state);
    try {
      startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse(POLICY)));
    } catch (ActivityNotFoundException noBrowser) {
      Toast.makeText(this, POLICY, Toast.LENGTH_LONG).show();
    }
    finish();
  }
}
`;

const named = (name, attributes) => ({ $: { 'android:name': name, ...attributes } });
const withEntry = (entries = [], entry) => [
  ...entries.filter(({ $ }) => $['android:name'] !== entry.$['android:name']),
  entry,
];

const untilAndroid13 = {
  ...named(`.${activity}`, { 'android:exported': 'true', 'android:theme': '@android:style/Theme.NoDisplay' }),
  'intent-filter': [{ action: [named('androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE')] }],
};
const fromAndroid14 = {
  ...named('ViewPermissionUsageActivity', {
    'android:exported': 'true',
    'android:targetActivity': `.${activity}`,
    'android:permission': 'android.permission.START_VIEW_PERMISSION_USAGE',
  }),
  'intent-filter': [
    {
      action: [named('android.intent.action.VIEW_PERMISSION_USAGE')],
      category: [named('android.intent.category.HEALTH_PERMISSIONS')],
    },
  ],
};

const declare = (project) => {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
  application.activity = withEntry(application.activity, untilAndroid13);
  application['activity-alias'] = withEntry(application['activity-alias'], fromAndroid14);
  return project;
};

const write = (address) => (project) => {
  const javaPackage = project.android.package;
  const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/java', ...javaPackage.split('.'));
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, `${activity}.java`), sourceOf(javaPackage, address));
  return project;
};

module.exports = (config, { address }) =>
  withDangerousMod(withAndroidManifest(config, declare), ['android', write(address)]);

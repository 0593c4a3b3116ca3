// Android's HTTP client sends a request again by itself when the connection breaks before the answer: a charge too.
// It never repeats a body that calls itself one-shot. Reads, and what `HttpClient.ask` marks, keep their second try.
const { writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withMainApplication } = require('expo/config-plugins');

const sourceOf = (javaPackage) => `package ${javaPackage};

import android.os.SystemClock;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.Map;
import java.util.concurrent.ConcurrentHashMap;
import okhttp3.Call;
import okhttp3.Connection;
import okhttp3.ConnectionPool;
import okhttp3.EventListener;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

public final class OneShotWrites {
  private static final String ONLY_ASKS = "X-Only-Asks";
  // Servers close idle connections after five seconds or more, and a request may be two seconds on its way.
  private static final long FRESH_MS = 2000;

  public static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(() -> {
      ConnectionPool pool = new ConnectionPool();
      Map<Connection, Long> lastUsed = new ConcurrentHashMap<>();
      return OkHttpClientProvider.createClientBuilder().connectionPool(pool).eventListener(new EventListener() {
        @Override public void connectionReleased(Call call, Connection connection) {
          lastUsed.put(connection, SystemClock.elapsedRealtime());
        }
      }).addInterceptor(chain -> {
        Request request = chain.request();
        if (request.method().equals("GET") || request.method().equals("HEAD")) return chain.proceed(request);
        if (request.header(ONLY_ASKS) != null)
          return chain.proceed(request.newBuilder().removeHeader(ONLY_ASKS).build());
        // With a single try, a write can't risk an idle connection that the server may have closed.
        long stale = SystemClock.elapsedRealtime() - FRESH_MS;
        if (lastUsed.values().stream().anyMatch(time -> time < stale)) {
          pool.evictAll();
          lastUsed.clear();
        }
        return chain.proceed(request.newBuilder().method(request.method(), oneShot(request.body())).build());
      }).build();
    });
  }

  // A DELETE comes without a body, and gets an empty one.
  private static RequestBody oneShot(RequestBody body) {
    return new RequestBody() {
      @Override public boolean isOneShot() { return true; }
      @Override public MediaType contentType() { return body == null ? null : body.contentType(); }
      @Override public long contentLength() throws IOException { return body == null ? 0 : body.contentLength(); }
      @Override public void writeTo(BufferedSink sink) throws IOException { if (body != null) body.writeTo(sink); }
    };
  }
}
`;

const install = 'OneShotWrites.install()';
const start = 'super.onCreate()'; // before React Native is loaded, and so before the first client is made

module.exports = (config) =>
  withMainApplication(config, (project) => {
    const application = project.modResults;
    if (!application.contents.includes(start)) throw new Error(`MainApplication has no ${start}`);
    if (!application.contents.includes(install))
      application.contents = application.contents.replace(start, `${start}\n    ${install}`);
    writeFileSync(join(dirname(application.path), 'OneShotWrites.java'), sourceOf(project.android.package));
    return project;
  });

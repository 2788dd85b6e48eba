const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const insertLine = require('./insertLine');

/**
 * Changes the phones' HTTP clients, and gives an iPhone the time to finish its requests. Neither client has a cache any
 * more, and all that an earlier version left in it is removed. The bank's answers hold accounts, balances and keys,
 * which would stay on the disk after a sign-out. On phones, `cache: 'no-store'` in a request has no effect.
 */
module.exports = (config) => withAppDelegate(withMainApplication(config, android), ios);

const android = (file) =>
  insertLine(insertLine(file, /(?<=super\.onCreate\(\))$/m, REPLACE_CLIENT), CLASS, SEND_ONCE);

const CLASS = /(?<=^class MainApplication : Application\(\), ReactApplication \{)$/m;

/**
 * The folder is the one of React Native's own client. The builder without arguments has no cache, but keeps
 * the cookies that the web views share.
 *
 * A connection can go silent when the phone changes its network, and without the ping every later request would
 * wait on it for ever. The client then sends what it can on a new connection.
 *
 * The bank closes idle connections, often while the customer types their code, and the client doesn't notice at
 * once. It repeats a request that fails for this reason, but never one with a body. So each of these gets a
 * connection that can't have been closed.
 *
 * A server can have several addresses. If one doesn't answer, the limit lets the client try the next one before
 * the application gives up. Later connections begin with the address that worked. Otherwise, each order would
 * wait for the silent one again.
 *
 * In a tunnel, no address answers until the signal is back. With the same limit, an order would fail there, although
 * the bank has received nothing. So a request with a body gets 45 seconds if its server was reached since the start.
 * Other requests only read, so the customer soon learns that they have failed, and can try again. The addresses share
 * the 45 seconds, because `limitRequests` ends the request after a minute. A silent address would otherwise use up that
 * time before the client tries one that works.
 *
 * `limitRequests` ends the program's own requests, but not those for pictures. Without a limit here, a keypad whose
 * picture never arrives would wait for ever, and never offer to try again.
 */
const REPLACE_CLIENT = `java.io.File(cacheDir, "http-cache").deleteRecursively()
    com.facebook.react.modules.network.OkHttpClientProvider.run {
      val reached = java.util.concurrent.ConcurrentHashMap<String, java.net.InetSocketAddress>()
      val addressCounts = java.util.concurrent.ConcurrentHashMap<String, Int>()
      val reachedFirst = object : okhttp3.Dns {
        override fun lookup(hostname: String) =
          okhttp3.Dns.SYSTEM.lookup(hostname)
            .sortedBy { it != reached[hostname]?.address }
            .also { addressCounts[hostname] = it.size }
      }
      setOkHttpClientFactory {
        val connections = okhttp3.ConnectionPool()
        createClientBuilder()
          .connectionPool(connections)
          .connectTimeout(10, java.util.concurrent.TimeUnit.SECONDS)
          .readTimeout(60, java.util.concurrent.TimeUnit.SECONDS)
          .dns(reachedFirst)
          .pingInterval(20, java.util.concurrent.TimeUnit.SECONDS)
          .addInterceptor { chain ->
            if (chain.request().body != null) connections.evictAll()
            chain.proceed(sendOnce(chain.request()))
          }
          .addInterceptor { chain ->
            val host = chain.request().url.host
            val isPatient = chain.request().body != null && reached.containsKey(host)
            val share = if (isPatient) 45_000 / (addressCounts[host] ?: 1) else 0
            chain
              .withConnectTimeout(maxOf(chain.connectTimeoutMillis(), share), java.util.concurrent.TimeUnit.MILLISECONDS)
              .proceed(chain.request())
          }
          .addNetworkInterceptor { chain ->
            chain.connection()?.let { reached[chain.request().url.host] = it.route().socketAddress }
            chain.proceed(chain.request())
          }
          .build()
      }
    }`;

/**
 * When a connection breaks, the client sends its requests again by itself, although the bank may have received
 * them. An order would be carried out twice. The client never repeats a body that can be read only once. This
 * includes redirects: the application gets their status 307 or 308, and treats it as a failure.
 */
const SEND_ONCE = `private fun sendOnce(request: okhttp3.Request): okhttp3.Request {
        val body = request.body ?: return request
        val bodyForOnce = object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            override fun isOneShot() = true
        }
        return request.newBuilder().method(request.method, bodyForOnce).build()
    }
`;

const ios = (file) =>
  insertLine(
    insertLine(file, /(?<=didFinishLaunchingWithOptions[^{]*\{)$/m, START),
    /(?<=^class AppDelegate: ExpoAppDelegate \{)$/m,
    FINISH_REQUESTS,
  );

const START = `URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)
    NotificationCenter.default.addObserver(
      self, selector: #selector(askForTime), name: UIApplication.didEnterBackgroundNotification, object: nil)
    NotificationCenter.default.addObserver(
      self, selector: #selector(returnTime), name: UIApplication.willEnterForegroundNotification, object: nil)`;

/**
 * An iPhone stops the program a few seconds after its customer has left it. An order would then get no answer, or
 * would not even be sent after its approval. After a long break, nothing would tell them. These lines ask for the time
 * that iOS grants, about half a minute.
 */
const FINISH_REQUESTS = `private var timeToFinish = UIBackgroundTaskIdentifier.invalid

  @objc private func askForTime() {
    returnTime()
    timeToFinish = UIApplication.shared.beginBackgroundTask { self.returnTime() }
  }

  @objc private func returnTime() {
    if timeToFinish != .invalid {
      UIApplication.shared.endBackgroundTask(timeToFinish)
      timeToFinish = .invalid
    }
  }
`;

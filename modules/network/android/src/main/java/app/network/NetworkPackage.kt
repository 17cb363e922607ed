package app.network

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.net.ProtocolException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool

/** Sends each request once. By itself, Android repeats one whose connection breaks while it waits for the answer. */
class NetworkPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context?): List<ApplicationLifecycleListener> =
    listOf(object : ApplicationLifecycleListener {
      override fun onCreate(application: Application?) {
        OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
          OkHttpClientProvider.createClientBuilder()
            // Servers close idle connections after some seconds: a request must not run into one.
            .connectionPool(ConnectionPool(5, 3, TimeUnit.SECONDS))
            // This stands behind the connecting, which may go on trying, and a protocol error is never followed by
            // another try.
            .addNetworkInterceptor { chain ->
              try {
                chain.proceed(chain.request())
              } catch (error: IOException) {
                throw ProtocolException(error.message)
              }
            }
            .build()
        })
      }
    })
}

#include "services/content_server/web_content_server.hpp"

#include <curl/curl.h>

namespace services {
namespace {

DownloadError GetKind(const engine::WebError& error) {
  if (error.status == 401 || error.status == 403) return DownloadError::AccessDenied;
  if (error.status != 0) return DownloadError::GenericHttpError;
  if (!engine::IsNetworkReachable()) return DownloadError::NoInternetConnection;
  switch (error.reason) {
    case CURLE_URL_MALFORMAT:
      return DownloadError::MalformedUrl;
    case CURLE_UNSUPPORTED_PROTOCOL:
      return DownloadError::UnsupportedProtocol;
    case CURLE_OUT_OF_MEMORY:
      return DownloadError::OutOfMemory;
    case CURLE_COULDNT_RESOLVE_PROXY:
      return DownloadError::CannotResolveProxy;
    case CURLE_COULDNT_RESOLVE_HOST:
      return DownloadError::CannotResolveHost;
    case CURLE_COULDNT_CONNECT:
      return DownloadError::CannotConnectToHost;
    case CURLE_OPERATION_TIMEDOUT:
      return DownloadError::RequestTimeout;
    case CURLE_TOO_MANY_REDIRECTS:
      return DownloadError::RedirectLimitExceeded;
    case CURLE_GOT_NOTHING:
      return DownloadError::NoDataReceived;
    case CURLE_SEND_ERROR:
      return DownloadError::FailedToTransmitData;
    case CURLE_RECV_ERROR:
    case CURLE_PARTIAL_FILE:
      return DownloadError::FailedToReceiveData;
    case CURLE_SSL_CONNECT_ERROR:
      return DownloadError::UnableToCompleteSslConnection;
    case CURLE_PEER_FAILED_VERIFICATION:
      return DownloadError::ErroneousSslCertificate;
    default:
      return DownloadError::UnknownError;
  }
}

}  // namespace

engine::Task<std::string> WebContentServer::Download(std::string address, ByteRange range,
                                                     std::function<void(int64_t)> onProgress, engine::Token token) {
  if (address.find("://") == std::string::npos) co_return co_await _inner->Download(address, range, onProgress, token);

  engine::WebRequest request{.address = address};
  if (range.from > 0 || range.count) {
    const std::string end = range.count ? std::to_string(range.from + *range.count - 1) : "";
    request.headers.emplace_back("Range", fmt::format("bytes={}-{}", range.from, end));
  }
  try {
    engine::WebResponse response = co_await _web.Send(std::move(request), token);
    // A server that knows no ranges sends the whole file.
    if (response.status != 206 && range.from <= int64_t(response.body.size()))
      response.body = response.body.substr(size_t(range.from), size_t(range.count.value_or(-1)));
    if (onProgress) onProgress(int64_t(response.body.size()));
    co_return std::move(response.body);
  } catch (const engine::WebError& error) {
    throw DownloadFailed(GetKind(error), error.what());
  }
}

void WebContentServer::SetRequestHook(std::function<void(engine::WebRequest&)> hook) {
  _web.onSend = hook;
  _inner->SetRequestHook(std::move(hook));
}

}  // namespace services

#pragma once

namespace services {

/// Why a download failed.
enum class DownloadError {
  RequestAborted,
  UnableToWriteData,
  MalformedUrl,
  OutOfMemory,
  NoInternetConnection,
  InvalidRedirect,
  CannotModifyRequest,
  UnsupportedProtocol,
  ErroneousSslCertificate,
  UnableToLoadSslCipher,
  SslCaCertificateError,
  UnrecognizedContentEncoding,
  RequestAlreadyTransmitted,
  InvalidHttpMethod,
  InvalidHeaderName,
  InvalidHeaderValue,
  CannotOverrideSystemHeaders,
  BackendInitializationError,
  CannotResolveProxy,
  CannotResolveHost,
  CannotConnectToHost,
  AccessDenied,
  GenericHttpError,
  UnableToReadData,
  RequestTimeout,
  HttpPostTransmissionError,
  UnableToCompleteSslConnection,
  RedirectLimitExceeded,
  NoDataReceived,
  HostDoesNotSupportSsl,
  FailedToTransmitData,
  FailedToReceiveData,
  LoginFailed,
  SslShutdownFailed,
  InvalidRedirectLimit,
  NotImplemented,
  DataProcessingError,
  UnknownError
};
BOOST_DESCRIBE_ENUM(DownloadError, RequestAborted, UnableToWriteData, MalformedUrl, OutOfMemory, NoInternetConnection,
                    InvalidRedirect, CannotModifyRequest, UnsupportedProtocol, ErroneousSslCertificate,
                    UnableToLoadSslCipher, SslCaCertificateError, UnrecognizedContentEncoding,
                    RequestAlreadyTransmitted, InvalidHttpMethod, InvalidHeaderName, InvalidHeaderValue,
                    CannotOverrideSystemHeaders, BackendInitializationError, CannotResolveProxy, CannotResolveHost,
                    CannotConnectToHost, AccessDenied, GenericHttpError, UnableToReadData, RequestTimeout,
                    HttpPostTransmissionError, UnableToCompleteSslConnection, RedirectLimitExceeded, NoDataReceived,
                    HostDoesNotSupportSsl, FailedToTransmitData, FailedToReceiveData, LoginFailed, SslShutdownFailed,
                    InvalidRedirectLimit, NotImplemented, DataProcessingError, UnknownError)

class DownloadFailed : public std::runtime_error {
 public:
  DownloadFailed(DownloadError error, const std::string& text) : std::runtime_error(text), error(error) {}
  DownloadError error;
};

/// Its fixed text, by which reports of crashes know it: "Request aborted".
std::string_view GetText(DownloadError error);

}  // namespace services

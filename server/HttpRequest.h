#pragma once
#include "Api.h"

#include <optional>

// A question as it travels.
struct HttpRequest {
    static constexpr int MOST_FIELDS = 20;

    // Of all that stands before its body; none when that is no HTTP, or leaves open where the body ends.
    static std::optional<HttpRequest> ReadHead(const QByteArray& head);

    QByteArrayList GetHeaders(const QByteArray& name) const;       // what stands behind it, in each of its lines
    QByteArray GetHeader(const QByteArray& name) const { return GetHeaders(name).value(0); }
    QHostAddress GetSender(const QHostAddress& connected) const;    // who asks, when a proxy asks for him
    std::optional<Api::Fields> ReadFields() const;                  // none when they are nonsense, or too many

    QByteArray Method, Query;
    QString Path;
    std::vector<std::pair<QByteArray, QByteArray>> Headers;         // names in small letters
    qint64 Length = 0;                                              // of the body
    QByteArray Body;
};

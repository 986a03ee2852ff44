#include "HttpRequest.h"
#include "Saved.h"

namespace {

// Asked before they are read: a million small ones take far more room than what they came in.
bool HasTooManyFields(const QByteArray& text, bool isJson) {
    if (!isJson) return text.count('&') >= HttpRequest::MOST_FIELDS;
    int quotes = 0;
    for (qsizetype i = 0; i < text.size(); ++i) {
        quotes += text[i] == '"';
        i += text[i] == '\\';
    }
    return quotes > 4 * HttpRequest::MOST_FIELDS;       // around each name and its text
}

QString Decoded(QByteArray text) { return QString::fromUtf8(QByteArray::fromPercentEncoding(text.replace('+', ' '))); }

Api::Fields ReadForm(const QByteArray& form) {
    Api::Fields fields;
    for (auto& field : form.split('&'))
        if (const auto end = field.indexOf('='); end >= 0) fields[Decoded(field.left(end))] = Decoded(field.mid(end + 1));
    return fields;
}

}

std::optional<HttpRequest> HttpRequest::ReadHead(const QByteArray& head) {
    HttpRequest request;
    const QByteArrayList lines = head.split('\n'), first = lines[0].trimmed().split(' ');
    if (first.size() != 3 || !first[2].startsWith("HTTP/1.")) return std::nullopt;
    const QByteArray path = first[1].split('?')[0];
    request.Method = first[0];
    request.Path = QString::fromUtf8(QByteArray::fromPercentEncoding(path));
    request.Query = first[1].mid(path.size() + 1);
    for (auto& line : lines.mid(1)) {
        const auto end = line.indexOf(':');
        if (end <= 0) return std::nullopt;
        request.Headers.emplace_back(line.left(end).toLower(), line.mid(end + 1).trimmed());
    }
    const QByteArrayList lengths = request.GetHeaders("content-length");
    bool isNumber = true;
    if (!lengths.isEmpty()) request.Length = lengths[0].toLongLong(&isNumber);
    if (!isNumber || request.Length < 0 || lengths.size() > 1 || !request.GetHeaders("transfer-encoding").isEmpty()) return std::nullopt;
    return request;
}

QByteArrayList HttpRequest::GetHeaders(const QByteArray& name) const {
    QByteArrayList found;
    for (auto& [header, value] : Headers)
        if (header == name) found += value;
    return found;
}

// A proxy on this computer tells last whom it asks for. Of several lines nobody knows which is its own: whoever sends more counts as one,
// and so does who can't be read.
QHostAddress HttpRequest::GetSender(const QHostAddress& connected) const {
    const QByteArrayList told = GetHeaders("x-forwarded-for");
    if (!connected.isLoopback() || told.isEmpty()) return connected;
    const QHostAddress client(QString::fromLatin1(told[0].split(',').last().trimmed()));
    return told.size() > 1 || client.isNull() ? QHostAddress::AnyIPv4 : client;
}

std::optional<Api::Fields> HttpRequest::ReadFields() const {
    const bool isInPath = Method == "GET", isJson = !isInPath && GetHeader("content-type") == "application/json";
    const QByteArray& text = isInPath ? Query : Body;
    if (HasTooManyFields(text, isJson)) return std::nullopt;
    if (!isJson) return ReadForm(text);
    Api::Fields fields;
    return SavedJson::Read(text, fields) ? std::optional(fields) : std::nullopt;
}

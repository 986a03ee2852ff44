// The other coaches: a world of a hundred clubs, and of everybody who joins. The game starts one for itself; started by hand it is
// there for friends.
#include "Api.h"
#include "Clock.h"
#include "RandomExtension.h"
#include "Saved.h"
#include "SaveManager.h"
#include "VoEngine.h"

#include <QCommandLineParser>
#include <QCoreApplication>
#include <QDir>

#include <httplib.h>
#include <malloc.h>

#include <iostream>
#include <semaphore>
#include <thread>

namespace {

// Clients keep a thread busy until they are dropped, the silent and the idle.
constexpr int THREADS = 256, SILENCE = 5, IDLE = 1;             // seconds
constexpr std::size_t LARGEST_QUESTION = 1 << 20, LARGEST_FILE = 16 << 20;      // a report with a whole game
constexpr std::size_t LONGEST_PATH = 200;
constexpr int MOST_FIELDS = 20;
constexpr const char* ANYTHING = R"([\s\S]*)";

// None when it is too long. It is heard to its end all the same, or the client would not hear the answer.
std::optional<QByteArray> Receive(const httplib::ContentReader& read, std::size_t longest) {
    QByteArray body;
    std::size_t length = 0;
    const bool isWhole = read([&](const char* data, std::size_t size) {
        length += size;
        if (length <= longest) body.append(data, qsizetype(size));
        return length <= LARGEST_FILE;
    });
    return isWhole && length <= longest ? std::optional(body) : std::nullopt;
}

// Asked before they are read: a million small ones take far more room than what they came in.
bool HasTooManyFields(const QByteArray& body, bool isJson) {
    if (!isJson) return body.count('&') >= MOST_FIELDS;
    int quotes = 0;
    for (qsizetype i = 0; i < body.size(); ++i) {
        quotes += body[i] == '"';
        i += body[i] == '\\';
    }
    return quotes > 4 * MOST_FIELDS;        // around each name and its text
}

Api::Fields ReadForm(const QByteArray& form) {
    Api::Fields fields;
    for (auto& field : form.split('&')) {
        const auto decoded = [](QByteArray text) { return QString::fromUtf8(QByteArray::fromPercentEncoding(text.replace('+', ' '))); };
        const auto end = field.indexOf('=');
        if (end >= 0) fields[decoded(field.left(end))] = decoded(field.mid(end + 1));
    }
    return fields;
}

// A proxy on this computer tells last whom it asks for. Of several lines nobody knows which is its own: whoever sends more counts as one,
// and so does who can't be read.
QHostAddress SenderOf(const httplib::Request& request) {
    constexpr auto TOLD = "X-Forwarded-For";
    const QHostAddress sender(QString::fromStdString(request.remote_addr));
    if (!sender.isLoopback() || !request.has_header(TOLD)) return sender;
    const QHostAddress client(QString::fromStdString(request.get_header_value(TOLD)).section(',', -1).trimmed());
    return request.get_header_value_count(TOLD) > 1 || client.isNull() ? QHostAddress::AnyIPv4 : client;
}

void Answer(Api& api, const httplib::Request& request, const Api::Fields& fields, httplib::Response& response) {
    const auto ticket = fields.find("sessionId");
    const QString header = QString::fromStdString(request.get_header_value("sessionId"));
    const auto answer = api.Ask(QString::fromStdString(request.matches[1]), fields, ticket == fields.end() ? header : ticket->second, SenderOf(request));
    response.status = answer.status;
    response.set_content(answer.json.toStdString(), "application/json");
}

// The library would take in all who come, until no record can be opened any more, and let the slow stay for ever. Here one has a thread or
// waits outside, and while all threads are busy, whoever has been told nothing for a second makes room.
class Visitors : public httplib::TaskQueue {
public:
    // Its versions differ in what they return here.
    auto enqueue(std::function<void()> visit) -> decltype(std::declval<httplib::TaskQueue>().enqueue(visit)) override {
        while (!room.try_acquire_for(std::chrono::milliseconds(100))) TurnOutSlow();
        return threads.enqueue([this, visit] { visit(), room.release(); });
    }
    void shutdown() override { threads.shutdown(); }

private:
    static void TurnOutSlow() {
        for (int file = 0; file < FD_SETSIZE; ++file) {
            tcp_info visitor;
            socklen_t size = sizeof visitor;
            if (getsockopt(file, IPPROTO_TCP, TCP_INFO, &visitor, &size) == 0 && visitor.tcpi_state == TCP_ESTABLISHED && visitor.tcpi_last_data_sent > 1000)
                ::shutdown(file, SHUT_RDWR);
        }
    }

    std::counting_semaphore<THREADS> room{THREADS};
    httplib::ThreadPool threads{THREADS};
};

void Listen(httplib::Server& server, Api& api) {
    server.new_task_queue = [] { return new Visitors; };
    server.set_tcp_nodelay(true);
    server.set_keep_alive_timeout(IDLE);
    server.set_keep_alive_max_count(1);         // what a question leaves unread would be the next one: behind a proxy, somebody else's
    server.set_read_timeout(SILENCE);
    server.set_write_timeout(SILENCE);
    server.set_payload_max_length(LARGEST_FILE);
    // The library would repeat the answer for each of a thousand ranges, make 16 MB of a packed question of 16 KB, and take a hundred bytes of
    // each thread's stack for each sign of a path.
    server.set_pre_routing_handler([](const httplib::Request& request, httplib::Response& response) {
        const bool isPlain = !request.has_header("Range") && !request.has_header("Content-Encoding");
        if (isPlain && request.path.size() <= LONGEST_PATH) return httplib::Server::HandlerResponse::Unhandled;
        response.status = 400;
        return httplib::Server::HandlerResponse::Handled;
    });
    server.Get("/api/(.+)", [&](const httplib::Request& request, httplib::Response& response) {
        Api::Fields fields;
        for (auto& [name, value] : request.params) fields[QString::fromStdString(name)] = QString::fromStdString(value);
        Answer(api, request, fields, response);
    });
    server.Post("/api/(.+)", [&](const httplib::Request& request, httplib::Response& response, const httplib::ContentReader& read) {
        const bool isFile = request.matches[1] == "backend/uploadFile" && api.IsLoggedIn(QString::fromStdString(request.get_header_value("sessionId")));
        const auto body = Receive(read, isFile ? LARGEST_FILE : LARGEST_QUESTION);
        const bool isJson = request.get_header_value("Content-Type") == "application/json";
        Api::Fields fields;
        if (!body || HasTooManyFields(*body, isJson)) response.status = 413;
        else if (!isJson) fields = ReadForm(*body);
        else if (!SavedJson::Read(*body, fields)) response.status = 400;
        if (response.status < 400) Answer(api, request, fields, response);
    });
    const auto refuse = [](const httplib::Request&, httplib::Response& response, const httplib::ContentReader& read) {
        Receive(read, 0);
        response.status = 404;
    };
    server.Post(ANYTHING, refuse).Put(ANYTHING, refuse).Patch(ANYTHING, refuse).Delete(ANYTHING, refuse);
}

}

int main(int argc, char** argv) try {
    mallopt(M_ARENA_MAX, 1);        // questions are answered one at a time: what each thread kept for itself would be lost
    QCoreApplication app(argc, argv);
    QCommandLineParser arguments;
    arguments.setApplicationDescription("The other coaches of Quindrel.");
    arguments.addOptions({{"data", "Where the world is kept.", "DIR", "quindrel-world"},
                          {"port", "Where it listens; without one, wherever there is room.", "N", "0"},
                          {"certificate", "Lets in other computers, by https alone.", "FILE"},
                          {"key", "The certificate's private key.", "FILE"},
                          {"newcomers", "How many new coaches may come from one address in a day.", "N", "20"},
                          {"with-game", "Ends when its input does."},
                          {"seed", "For tests: repeats chance.", "N"},
                          {"date", "For tests: when it is there, and stays.", "YYYY-MM-DDTHH:MM"}});
    arguments.addHelpOption();
    arguments.process(app);

    const QString folder = QDir().absoluteFilePath(arguments.value("data"));
    QDir().mkpath(folder);
    QFile::setPermissions(folder, QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
    qputenv("XDG_DATA_HOME", QFile::encodeName(folder));
    if (!SaveManager::Claim()) return qCritical("Another program keeps this world already"), 1;
    VoEngine::Start();

    if (arguments.isSet("seed")) RandomExtension::Seed(arguments.value("seed").toULongLong());
    if (arguments.isSet("date")) Clock::Set(QDateTime::fromString(arguments.value("date") + "Z", Qt::ISODate).toMSecsSinceEpoch());

    const bool isOpen = arguments.isSet("certificate");
    Api api(folder, !arguments.isSet("with-game"), arguments.value("newcomers").toInt());
    std::unique_ptr<httplib::Server> server;
    if (isOpen) server = std::make_unique<httplib::SSLServer>(arguments.value("certificate").toUtf8(), arguments.value("key").toUtf8());
    else server = std::make_unique<httplib::Server>();
    if (!server->is_valid()) return qCritical("The certificate and its key can't be used"), 1;
    Listen(*server, api);

    // By itself the library would share the port with a second world, and let five visitors wait at the door.
    int door = -1;
    server->set_socket_options([&](int socket) {
        const int isOn = 1;
        setsockopt(door = socket, SOL_SOCKET, SO_REUSEADDR, &isOn, sizeof isOn);
    });
    const std::string host = isOpen ? "0.0.0.0" : "127.0.0.1";
    int port = arguments.value("port").toInt();
    if (port == 0) port = server->bind_to_any_port(host);
    else if (!server->bind_to_port(host, port)) port = -1;
    if (port <= 0) return qCritical("Another program listens there already"), 1;
    listen(door, SOMAXCONN);
    std::cout << port << std::endl;

    if (arguments.isSet("with-game"))
        std::thread([] {
            while (std::cin.get() != EOF) {}
            SaveManager::Flush();
            std::_Exit(0);              // without waiting for clients: what was answered is on the disk
        }).detach();
    return server->listen_after_bind() ? 0 : 1;
} catch (const std::exception& error) {
    return qCritical("%s", error.what()), 1;
}

#pragma once
#include "JsonConverter.h"

#include <QCoro/QCoroTask>
#include <QObject>
#include <QProcess>

#include <memory>
#include <stdexcept>

// Where the other coaches are: at the address the user has set, or else on this computer. There a program of its own keeps them:
// it starts when somebody first asks for it, anew when it has died, and ends with the game.
class OnlineWorld : public QObject {
    Q_OBJECT
public:
    // Nobody is there, or he refuses.
    struct NoAnswer : std::runtime_error {
        explicit NoAnswer(const QString& message, int status = 0) : std::runtime_error(message.toStdString()), Status(status) {}
        int Status;                                     // of HTTP; 0: nobody is there
    };

    static OnlineWorld& Instance();

    QString GetAddress() const;                         // empty: this computer
    void SetAddress(const QString& address);            // one that IsSafe, however it is written; the user is somebody else there
    static bool IsSafe(const QString& address);         // https, or http to this computer
    QString KeyOf(const QString& record) const;         // of a record that belongs to this world alone

    // What the world answers, at "users/me" and the like, or NoAnswer.
    QCoro::Task<QByteArray> Get(QString path, QString sessionId);
    QCoro::Task<QByteArray> PostForm(QString path, std::vector<std::pair<QString, QString>> fields);
    QCoro::Task<QByteArray> PostJson(QString path, QString sessionId, QByteArray json);

    // One of its records. Throws when it is nonsense; names without end, which would stop the game wherever they are shown, are cut.
    template <class T> static T Read(const QByteArray& answer) {
        T record = JsonConverter::FromJson<T>(answer);
        CutTexts(savedType<T>, &record);
        return record;
    }

    void Close();                                       // the one on this computer; its coaches stay

    int AnswerTime = 20'000;                            // ms

signals:
    void Opened();                                      // or not

private:
    struct Request;
    static void CutTexts(const SavedType& type, void* value);
    static QString Tidy(const QString& address);
    QCoro::Task<QString> Open();                        // its API's address
    QCoro::Task<QByteArray> Send(std::shared_ptr<Request> request);
    void StartHere();

    std::unique_ptr<QProcess> program;
    int port = 0;                                       // 0: not yet, or not at all
};

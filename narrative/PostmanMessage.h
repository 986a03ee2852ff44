#pragma once
#include <QString>

// A letter or a piece of news in the user's inbox.
struct PostmanMessage {
    QString id;
    QString sender, subject, body;
    QString tag, tagId;                 // what it is about, and the id of the thing
    QString senderTeamId;
    bool IsRead = false, IsNews = false;
    bool CanReofferContract = false;
    double ContractMoney = 0;
    int ContractYears = 0;

    PostmanMessage() = default;
    PostmanMessage(const QString& id, const QString& sender, const QString& subject, const QString& body, const QString& tag,
                   const QString& tagId, const QString& senderTeamId, bool isNews);
    void SetHasReadIt() { IsRead = true; }
};

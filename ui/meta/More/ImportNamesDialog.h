#pragma once
#include "GameBottomSheet.h"

// Other names for players and clubs, from a list that somebody has put on the web.
class ImportNamesDialog : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString url MEMBER url NOTIFY Changed)
    Q_PROPERTY(QString problem MEMBER problem NOTIFY Changed)
    Q_PROPERTY(bool isLoading MEMBER isLoading NOTIFY Changed)
public:
    using GameBottomSheet::GameBottomSheet;

    Q_INVOKABLE void OnValidateClick();

private:
    QCoro::Task<QString> Import(QString address);       // what went wrong
    Background FetchPictures();

    QString url, problem;
    bool isLoading = false;
};
